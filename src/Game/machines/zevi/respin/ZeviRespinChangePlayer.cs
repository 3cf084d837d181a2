using System.Collections;

namespace VELKRovav.zevi;

/// <summary>Announces the respins, waits for the player, and turns to them under cover of the storm.</summary>
public class ZeviRespinChangePlayer : RespinChangePlayerV2
{
    public override void PlayAnimation()
    {
    }

    public override IEnumerator PlayAnimationCoroutines()
    {
        var helper = ZeviHelper.Instance!;
        var respin_start = helper.Copy("respin_spin_start", helper.TopView);
        var popup = new ZeviStartPopup(respin_start, "respin_1");
        yield return popup.Run("respinopen", "respinclose");
        LinkThemeController.Instance!.TurnToRespins();
        respin_start.Destroy();
        yield return Wait.While(() => respin_start != null);
        yield return ZeviPlayBarUIController.Instance!.ChangeRespinScene();
    }
}
