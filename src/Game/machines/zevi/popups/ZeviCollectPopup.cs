/*
 * Ties a collecting popup to the ZeviPrizePopup that draws it. A subclass calls Open, and closing
 * then runs its CloseAnimation.
 */
using System.Collections;

namespace VELKRovav.zevi;

/// <summary>An amount of a series, which the player collects.</summary>
public abstract class ZeviCollectPopup : CollectCoinsPopup
{
    private protected ZeviPrizePopup Body { get; private set; } = null!;

    public override void OnClick()
    {
        base.OnClick();
        Body.PlayClick();
    }

    public override void ClosePopup(bool IsClick)
    {
        base.ClosePopup(IsClick);
        StartRoutine(CloseAnimation());
    }

    protected void Open(string board, long coins, string sound)
    {
        // Body is null until here, so Open has to come before a click or the closing.
        Body = new ZeviPrizePopup(GameObject, board, coins);
        StartRoutine(Body.Open(sound));
    }

    /// <summary>Ends by destroying the popup.</summary>
    protected abstract IEnumerator CloseAnimation();
}
