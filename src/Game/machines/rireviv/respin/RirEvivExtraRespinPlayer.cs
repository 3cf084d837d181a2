namespace VELKRovav.rireviv;

/// <summary>Offers the pick when the counter has run out and the series goes on.</summary>
public class RirEvivExtraRespinPlayer : RaviduDudiExtraRespinPlayer
{
    public override bool IsReady() => ExtraRespins > 0
        && spinResult!.RespinLeft > 0
        && RirEvivPlayBarUIController.Instance is { } bar
        && bar.ReSpinLeft == bar.ReSpinCount;

    public override RaviduDudiSelectSpins GetCountSelectSpinsScript(GameObject panel) =>
        panel.Add<RirEvivSelectSpins>();
}
