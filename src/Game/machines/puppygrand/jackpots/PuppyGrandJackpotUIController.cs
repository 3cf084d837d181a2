/*
 * Places the jackpot bar below Top_Bar at start, and extends the inherited refresh so that the
 * ring is updated after the meters.
 */
using System.Numerics;

namespace VELKRovav.puppygrand;

/// <summary>The three jackpots under the top bar. The ring follows the bet with them.</summary>
public class PuppyGrandJackpotUIController : JackpotMeterBar
{
    private const float BarScale = .9f;

    public static PuppyGrandJackpotUIController? Instance => instance as PuppyGrandJackpotUIController;

    public override void RefreshJackpotBarOnBetChange()
    {
        base.RefreshJackpotBarOnBetChange();
        PuppyGrandJackpotBackController.Instance?.RefreshJackpotStripeOnBetChange();
    }

    public void ClearAddedCoins() => InitJackpotBarValue();

    public void ResetJackpot() => ResetJackpot(JackpotType.GRAND);

    public void ResetGUI()
    {
        float scale = PuppyGrandAssets.ReelScale * BarScale;
        var top = Scenes.Find("Top_Bar")!;
        // Lower edge of the top bar: with height 100 and pivot .5 it lies 50 below the bar's
        // position.
        float edge = top.ToWorld(new Vector2(0, -top.Size.Y * top.Pivot.Y)).Y;
        GameObject.Scale = new Vector2(scale);
        // At ReelScale 1 the scale is .9 and the offset 30 / .9, about 33; a larger ReelScale gets
        // none.
        GameObject.WorldPosition = new Vector2(0, (scale <= BarScale ? 30 / scale : 0) + edge - GameObject.Size.Y / 2);
    }

    protected override void OnStart() => ResetGUI();

    protected override bool IsRefreshDue(int steps) => steps >= 5;
}
