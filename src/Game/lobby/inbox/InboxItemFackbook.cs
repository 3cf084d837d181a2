using System.Globalization;
using VELKModel;
using VELKCom;

namespace VELKFunction.Lobby.Inbox;

/// <summary>An invitation to connect the account, which brings coins.</summary>
public sealed class InboxItemFackbook : InboxItemController
{
    protected override string GetLabelCoins() =>
        string.Create(CultureInfo.InvariantCulture, $"$ {coins:N0} FREE COINS");

    protected override void OnStart()
    {
        base.OnStart();
        button.GameObject.Add<FBLoginScript>();
    }

    protected override void ButtonOnClick()
    {
        base.ButtonOnClick();
        // Whoever turns the sign-in down may think better of it.
        button.IsInteractable = true;
        PlatformHelper.GetPlatformHelper()
            .SetUserEvent($"{UserData.user.Id}", EventParam.FACEBOOK_CLICK, EventPlace.INBOX);
    }
}
