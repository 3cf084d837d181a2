namespace VELKRovav;

/// <summary>A jackpot that a respin series has won. The bar starts it anew when the popup closes.</summary>
public class LinkCollectJackpotPopup : LinkRespinEndPopup
{
    public JackpotType jackpotType { get; private set; }

    protected override string OpeningSound => "popup_open";

    public void Init(long coins, JackpotType type)
    {
        jackpotType = type;
        if (Body.Root.Find("1_1")?.Get<Image>() is { } icon)
        {
            string key = LinkRovavClasses.CurrentStyle.JackpotPicture + type.ToString().ToLowerInvariant();
            ImageHelper.ReplaceSprite(icon, RovavResourcesLoader.GetSprite(key));
            icon.SetNativeSize();
        }
        Init(coins);
    }

    public override void ClosePopup(bool IsClick)
    {
        JackPotUIController.instance?.ResetJackpot(jackpotType);
        base.ClosePopup(IsClick);
    }
}
