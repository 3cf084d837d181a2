using System.Collections;

namespace VELKRovav;

/// <summary>Announces the respins over their cells, to which the chain has turned before.</summary>
public class LinkRespinChangePlayer : RespinChangePlayerV2
{
    protected static LinkStyle Style => LinkRovavClasses.CurrentStyle;

    public override IEnumerator WaitForSecond()
    {
        yield break;
    }

    public override void PlayAnimation()
    {
    }

    public override IEnumerator PlayAnimationCoroutines() => ShowStartPopup();

    protected IEnumerator ShowStartPopup()
    {
        if (LinkHelper.Instance is { } helper)
        {
            yield return helper.ShowPopup(Style.RespinStartPopup, LinkRovavClasses.Current.GetRespinStartPopup());
        }
    }

    /// <summary>Turns to the cells under cover of the machine's transition.</summary>
    public static IEnumerator SwitchToRespins()
    {
        if (LinkHelper.Instance is { } helper)
        {
            yield return helper.RespinTransitions();
        }
        LinkThemeController.Instance!.TurnToRespins();
    }
}
