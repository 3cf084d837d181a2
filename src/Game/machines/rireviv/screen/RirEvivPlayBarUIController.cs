using System.Globalization;
using System.Numerics;

namespace VELKRovav.rireviv;

/// <summary>Has no multiplier strip. Its counter of respins adds up the wallets when the series ends.</summary>
public class RirEvivPlayBarUIController : RaviduDudiPlayBarUIController
{
    private const int SeriesOrder = 100;

    private GameObject? respinfame;
    private long already;

    public static new RirEvivPlayBarUIController? Instance =>
        PlayBarUIController.Instance as RirEvivPlayBarUIController;

    protected override int FirstRespins =>
        (ThemeSession.Instance.SpinResultList as RirEvivSpinResultList)?.UICount ?? 0;

    public override void InitMultiManager()
    {
    }

    /// <summary>Lets the edges of the reels glitter during a series, and lifts the reels above that.</summary>
    public void ShowRespinFrame()
    {
        respinfame = ParticleManager.AddParticle(RirEviv.Effects + "respin_frame", GameObject.Parent!,
            new Vector2(-10, -20), isLocal: true)
            ?.GameObject;
        respinfame?.Scale = basePanel!.Scale;
        UGUIOrder.AddUGUIOrder(GameObject).SetOrder(SeriesOrder);
    }

    /// <summary>Turns the counter of respins into one of coins.</summary>
    public void GrowthAmountRemainInit()
    {
        foreach (string part in (string[])["bg/left", "bg/count", "bg/Image"])
        {
            RespinHint?.Find(part)?.Active = false;
        }
        RespinHint?.Find("bg/amount")?.Active = true;
        already = 0;
    }

    public void GrowthAmountRemain(long coins)
    {
        already += coins;
        RespinHint?.Find("bg/amount")?.Get<Text>()?.Value = already.ToString("N0", CultureInfo.InvariantCulture);
    }

    public override void EndRespin()
    {
        base.EndRespin();
        respinfame.OrNull()?.Destroy();
        Get<UGUIOrder>()?.Destroy();
    }
}
