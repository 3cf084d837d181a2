/*
 * Carries a free spin hit from the scatters to the start of the free game. PlayAnimation sets off
 * the scatter figures and returns at once, while PlayAnimationCoroutines does the timing: first
 * the imp's solo, then the wheel. A hit during a running free game ends after the solo, without a
 * wheel.
 */
using System.Collections;

namespace VELKRovav.dederavere;

/// <summary>
/// The scatters and the imp play. In the base game the wheel follows, and the free game begins from there.
/// </summary>
public class DederaVereFreeSpinHitPlayer : FreeSpinHitPlayerV2
{
    private static DederaVereHelper Helper => DederaVereHelper.Instance!;

    public override List<ItemImage> GetAnimationImagesAnyPostions() =>
        Reels?.FindItemImageList(Helper.IsSuperFree() ? DederaVereSymbols.SuperScatter : SCATTER_ID) ?? [];

    public override void PlayAnimation()
    {
        (ThemeControllerV2.Instance?.uiController as DederaVereNormalUIController)?.MapAddOne();
        Hush();
        foreach (var scatter in GetAnimationImagesAnyPostions())
        {
            scatter.GetFigure()?.SetAnimation(0, scatter.Item.symbol.AnimationName!, false);
        }
    }

    public override IEnumerator PlayAnimationCoroutines()
    {
        yield return Wait.Seconds(2);
        DederaVerePlayBarUIController.Instance?.ChangeRisingAni();
        yield return Wait.Seconds(DederaVerePlayBarUIController.SoloSeconds);
        if (Session.IsFreeSpin())
        {
            yield break;
        }
        yield return Wait.Seconds(GetAnimationTime());
        string name = Helper.IsSuperFree() ? "Super_wheel" : "Blast_wheel";
        var wheel = Helper.Copy(name, PlayBarUIControllerV2.Instance!.basePanel);
        wheel.Name = name;
        wheel.Get<Animator>()?.Speed = .8f;
        StartRoutine(
            wheel.Add<DederaVereWheelRotationController>().Init(((DederavereSpinResult)spinResult!).wheelSpins));
        HideSliderBar();
        // Nothing here removes the wheel. DederaVereTriggerFreeSpin destroys it during the fire,
        // so this wait lasts through all its stops and the start panel.
        yield return Wait.While(() => wheel != null);
    }
}
