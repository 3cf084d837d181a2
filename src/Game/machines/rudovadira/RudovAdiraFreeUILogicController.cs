using System.Collections;
using System.Globalization;
using System.Numerics;

namespace VELKRovav.rudovadira;

/// <summary>The free game begins on fresh reels.</summary>
public class RudovAdiraFreeUILogicController : RaraderirUzavFreeUILogicController
{
    protected override void PrepareReels()
    {
        RotationController.Instance?.DestroyContainers();
        RotationController.Instance?.Initialize();
    }

    // The game doesn't use what follows; the names are given.

    private const float PopSeconds = .3f;
    private const float ShownSeconds = 2;

    /// <summary>Tells of more free spins without holding the game up, as the common panel does.</summary>
    public static IEnumerator ShowExtraFree(SpinResult spinResult)
    {
        if (spinResult.FreeSpinCount <= 0
            || PlayBar?.FreeSpinRetriggerPanel?.Instantiate(PlayBar.basePanel) is not { } panel)
        {
            yield break;
        }
        panel.Find("times")?.Get<Text>()?.Value = spinResult.FreeSpinCount.ToString(CultureInfo.InvariantCulture);
        panel.Scale = Vector2.Zero;
        panel.ScaleTo(DynamicAdaptation.GetScaleUniform(panel, fixWidth: false), PopSeconds, Ease.InQuart);
        yield return Wait.Seconds(ShownSeconds);
        panel.Destroy();
    }
}
