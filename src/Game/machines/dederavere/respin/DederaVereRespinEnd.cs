/*
 * Shows the total of a respin series and removes itself once it is closed. It opens on its own as
 * soon as it is created, and the amount is written only after the opening animation has played.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;

namespace VELKRovav.dederavere;

/// <summary>What a series has won.</summary>
public class DederaVereRespinEnd : CollectCoinsPopup
{
    private const float ClosingSeconds = .5f;

    protected override void OnCreate()
    {
        base.OnCreate();
        StartRoutine(Open());
    }

    public override void ClosePopup(bool IsClick)
    {
        base.ClosePopup(IsClick);
        DederaVereHelper.Instance?.PopupClose(GameObject, ClosingSeconds, isJP: false);
        if (IsClick)
        {
            RovavSoundPlayer.Instance?.Play("click_btn", collect_btn?.GameObject);
        }
        // The object outlives the call by the same half second that PopupClose is given.
        GameObject.Destroy(ClosingSeconds);
    }

    private IEnumerator Open()
    {
        yield return DederaVerePanel.Open(GameObject, "win_respin_end", .3f, "value_bg", "collect");
        var amount = GameObject.Part("value_text");
        amount.Position -= new Vector2(0, 10);
        // The total comes from the session's result list; without a list it shows 0.
        amount.Get<Text>()!.Value =
            (ThemeSession.Instance.SpinResultList?.TotalWins ?? 0).ToString("N0", CultureInfo.InvariantCulture);
        RovavSoundPlayer.Instance?.Play("22_Respinpopupopen", collect_btn?.GameObject);
    }
}
