namespace VELKRovav.vadavideza;

/// <summary>Columns that are as high as the player has chosen.</summary>
public class VadavIdezaRotationController : ClassicRotationController
{
    /// <summary>Builds the columns anew for the game that begins.</summary>
    public static void Rebuild()
    {
        Instance?.DestroyContainers();
        Instance?.Initialize();
    }

    public override void Initialize()
    {
        VadavIdeza.LoadBoards(ThemeSession.Instance.IsFreeSpin() ? VadavIdeza.Instance?.Free_Rows : null);
        VadavIdezaPlayingScene.Instance?.ScreenAdaptation();
        base.Initialize();
    }

    /// <summary>Gold scatters have won the free game as well.</summary>
    public override void ResetNormalHitFree() =>
        PlayFreeSpinScatters([.. FindItemImageList(0), .. FindItemImageList(VadavIdezaSymbols.GoldShift)]);
}
