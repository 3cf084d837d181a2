using System.Numerics;

namespace VELKRovav.vorozavada;

/// <summary>
/// Its bet buttons lock and unlock the collection bar. Rewards of the road show "Average" in place of the bet.
/// </summary>
public class VoroZavadaBottomBarUIController : BottomBarUIController
{
    private const float AverageScale = .7f;

    public static new VoroZavadaBottomBarUIController? Instance =>
        BottomBarUIController.Instance as VoroZavadaBottomBarUIController;

    /// <summary>A series is collected at its bet, some seconds after its celebration has opened the buttons.</summary>
    protected override bool IsBetFrozen => VoroZavadaController.IsMiniGame || Session.IsInRespin();

    private static CollectionBar? Collection => VoroZavadaPlayBarUIController.Instance?.Collection_Bonus;

    public override void TotalBet_PlusOnClick()
    {
        bool wasOpen = VoroZavadaMiniGame.IsOpen;
        base.TotalBet_PlusOnClick();
        if (!wasOpen && VoroZavadaMiniGame.IsOpen)
        {
            Collection?.PlayUnlock();
        }
    }

    public override void TotalBet_MinusOnClick()
    {
        bool wasOpen = VoroZavadaMiniGame.IsOpen;
        base.TotalBet_MinusOnClick();
        if (wasOpen && !VoroZavadaMiniGame.IsOpen)
        {
            Collection?.PlayLock();
        }
    }

    public new void EnterAveragebet()
    {
        label_total_Bet.Value = "Average";
        label_total_Bet.GameObject.Scale = new Vector2(AverageScale);
    }

    public new void ExitAveragebet()
    {
        label_total_Bet.GameObject.Scale = Vector2.One;
        ChangeTotalBet(FindBet());
    }

    /// <summary>The new level may bring the first bet that collects.</summary>
    public override void UnLockMaxBet_RefreshBtnState()
    {
        base.UnLockMaxBet_RefreshBtnState();
        Collection?.ChangeCollectBarState();
    }

    public override void EnterNormalGame()
    {
        label_total_Bet.GameObject.Scale = Vector2.One;
        base.EnterNormalGame();
    }
}
