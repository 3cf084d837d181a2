/*
 * Steps in between a spin's result and the shared controller. OnSpinResult keeps the result that
 * starts a respin series in the helper, and hands one with free spins to PlayLionAnimation, which
 * passes it on after the dance. The reset methods set the fish playing once the base has put a
 * result on the reels.
 */
using System.Collections;

namespace VELKRovav.duvidazodor;

/// <summary>Spins the reels. They turn on while the lion dances for free spins.</summary>
public class DuvidazOdorThemeController : HoldThemeController
{
    private const int FigureOrder = 17;

    public override void OnSpinResult(SpinResult? result)
    {
        if (result is not null && Session.IsHitRespin())
        {
            // The settlement needs this result to show the same reels again after the series.
            DuvidazOdorHelper.Instance?.respinHitResult = result;
        }
        if (result?.HasFreeSpin() == true)
        {
            StartRoutine(PlayLionAnimation(result));
        }
        else
        {
            base.OnSpinResult(result);
        }
    }

    public override void ResetGridResult(SpinResult result)
    {
        base.ResetGridResult(result);
        TwinFish.PlayAll();
    }

    public override void ResetClassicResult(SpinResult result)
    {
        base.ResetClassicResult(result);
        TwinFish.PlayAll();
    }

    private IEnumerator PlayLionAnimation(SpinResult result)
    {
        const float fireworks = 3.3f;
        const float dance = 2.433f;
        yield return Wait.Seconds(1);
        RovavMusicPlayer.Instance?.SetVolumn(.2f);
        var stage = new GameObject("lion_dance", PlayBarUIController.Instance?.TopView);
        stage.Scale = DynamicAdaptation.GetScaleUniform(stage, fixWidth: false);
        stage.Destroy(4);
        DuvidazOdorAssets.PlaySound("lion_animation_appear", stage);
        DuvidazOdorAssets.AddEffect("hou_yanhua", stage, fireworks);
        var lion = new GameObject("lion", stage);
        UGUIOrder.AddUGUIOrder(lion).SetOrder(FigureOrder);
        SpineAnimation.CreateSpineItem("duvidazodor_zhongjiangqianyao2", lion, loop: false);
        lion.Destroy(dance);
        DuvidazOdorAssets.AddEffect("qian_yanhuo", stage, fireworks);
        yield return Wait.Seconds(2.5f);
        RovavMusicPlayer.Instance?.SetVolumn(1);
        // The base gets the result only now, about 3.5 seconds late, and the reels turn until
        // then. The fireworks last 3.3 seconds from the start of the show, so they are still
        // burning at this point.
        base.OnSpinResult(result);
    }
}
