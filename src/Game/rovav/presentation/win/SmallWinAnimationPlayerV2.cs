using System.Globalization;
using Rovav.Engine;

namespace VELKRovav;

/// <summary>A small win on the older framework.</summary>
public class SmallWinAnimationPlayerV2 : SmallWinShow
{
    public override float GetSmallWinTime() => 1.6f;

    /// <summary>A free game counts on from its total.</summary>
    public override void SetBaseValue(Text text)
    {
        if (Session.IsFreeSpin() && !Session.IsInRespin())
        {
            text.Value = (Session.TotalWins - spinResult!.TotalWins).ToString(CultureInfo.InvariantCulture);
        }
    }

    protected override void OnMinimumTime()
    {
        BottomBar?.RefreshButton(SpinBtnState.SPIN_ENABLE);
        BottomBar?.RefreshButton(false);
    }

    protected override void OnWaited()
    {
        if (UILogicController.Instance?.IsAutoSpin != true && !spinResult!.HasFreeSpin())
        {
            BottomBar?.RefreshButton(true);
        }
    }
}
