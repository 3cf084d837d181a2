using System.Collections;

namespace VELKRovav.dederavere;

/// <summary>The imp plays his solo, fire brings the grid, and a banner announces the respins.</summary>
public class DederaVereRespinChangePlayer : RespinChangePlayerV2
{
    public override void PlayAnimation() => DederaVerePlayBarUIController.Instance?.ChangeRisingAni();

    public override IEnumerator PlayAnimationCoroutines()
    {
        var helper = DederaVereHelper.Instance!;
        yield return Wait.Seconds(4);
        yield return helper.Fire_ZC(LinkThemeController.Instance!.TurnToRespins);
        var banner = SpineAnimation.CreateSpineItem("respin_start_popup", helper.TopView!, loop: false);
        yield return Wait.Seconds(1.5f);
        banner?.GameObject.Destroy();
    }
}
