using System.Collections;

namespace VELKRovav.vorozavada;

/// <summary>Behind the gates the columns come back, with the symbols that the series ended on.</summary>
public class VoroZavadaRespinEndV2 : RespinEndPlayerV2
{
    private const float ChangeSeconds = .7f;

    public override IEnumerator Play()
    {
        VorozavadaMakeTransation.Play();
        yield return Wait.Seconds(ChangeSeconds);
        VoroZavadaPlayBarUIController.Instance?.EndRespin();
        UILogicController.Instance?.SwitchRespinRotation(ThemeSession.Instance.SpinResult);
    }
}
