using System.Collections;

namespace VELKRovav.zerorizide;

/// <summary>The free game, which has bubbles of its own.</summary>
public class ZerorIzideFreeUIController : CountingFreeUIController
{
    protected override (string Bar, string Played, string All) Counter => ("collectbar", "left", "count");

    protected override void OnStart()
    {
        base.OnStart();
        ZerorIzideBubbleManager.Instance!.InitBubblePanel();
        ZerorIzideHelper.Instance!.isfinshchangescene = false;
    }

    /// <summary>The pick board has music of its own.</summary>
    protected override void StartMusic() => StartRoutine(PlatBgMusic());

    private IEnumerator PlatBgMusic()
    {
        yield return Wait.While(() => ZerorIzideThemeController.Instance?.isfinshselect == false);
        base.StartMusic();
    }
}
