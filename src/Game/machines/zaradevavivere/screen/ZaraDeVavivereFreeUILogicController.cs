/*
 * Ties the free game's screen to the mini games: both have to be ready before a spin, and the end
 * of a result goes through AfterSpin first. Whether it is the super game is read on each enabling
 * and decides the background and the frame's colour.
 */
namespace VELKRovav.zaradevavivere;

/// <summary>The free game and the super game. Their mini games spin by themselves.</summary>
public class ZaraDeVavivereFreeUILogicController : FreeUILogicController
{
    public bool isSuperFree { get; private set; }

    private static ZaraDeVavivereMiniGameController MiniGames => ZaraDeVavivereMiniGameController.Instance!;

    protected override void OnCreate()
    {
        base.OnCreate();
        ZaraDeVavivereHelper.InitZaraDeVavivere();
        ZaraDeVavivereMiniGameController.InitMiniGameController();
    }

    protected override void OnEnable()
    {
        // Has to be read before ReplaceBG, which goes by it.
        isSuperFree = ZaraDeVavivereHelper.Instance!.IsSuperFree();
        base.OnEnable();
        ReplaceBG();
    }

    public override bool IsReadyForSpin() => base.IsReadyForSpin() && MiniGames.IsReadyForSpin;

    public override void OnSpinResult(SpinResult? result)
    {
        base.OnSpinResult(result);
        // A missing result leaves the record as it is.
        if (result is not null)
        {
            ZaraDeVavivereHelper.Instance!.spinRecord.ClearAfterSuperGame();
        }
    }

    /// <summary>
    /// The base's ending is handed over as a callback, so it runs when AfterSpin calls it and not
    /// before.
    /// </summary>
    public override void OnResultAnimationFinished(SpinResult? result) =>
        StartRoutine(MiniGames.AfterSpin(result, () => base.OnResultAnimationFinished(result)));

    private void ReplaceBG()
    {
        if (isSuperFree && GameObject.Find("theme_bg")?.Get<Image>() is { } background)
        {
            background.OverrideSprite =
                RovavResourcesLoader.GetSprite(ZaraDeVavivereHelper.Keys + "base__bg_superfree");
        }
        ZaraDeVavivereHelper.ReplacebgFrameColor(isSuperFree ? "yellow" : "green");
    }
}
