using System.Text.Json.Nodes;

namespace VELKRovav.vorozavada;

/// <summary>Ordinary free spins, and the super game with its door over the third reel.</summary>
public class VoroZavadaFreeUILogicController : FreeUILogicController
{
    /// <summary>Seconds until the first spin of a new game; one that is resumed waits as usual.</summary>
    private const float FirstSpinDelay = 2;

    /// <summary>The door is shut from the start, so the first spin needn't close it.</summary>
    private bool FirstSuperFreeSpin = true;

    public static void BeginSuperGame()
    {
        VoroZavadaController.Instance!.GameState = VoroZavadaState.SuperFreeGame;
        ThemeConfigPool.Instance.LoadThemeConfig(null, VoroZavadaAssets.Prefix + "vorozavada_superfreegame");
    }

    public override void Init()
    {
        base.Init();
        ShowAverageBet();
    }

    public override void InitFreespinLogic()
    {
        if (Session.FreeSpinLeft() > 0 && Session.FreeSpinLeft() == Session.FreeSpinCount())
        {
            CallLater(StartNewGame, FirstSpinDelay);
        }
        else
        {
            base.InitFreespinLogic();
        }
    }

    public override void OnRotationStart()
    {
        base.OnRotationStart();
        if (!FirstSuperFreeSpin)
        {
            VoroZavadaPlayBarUIController.Instance?.LongDoor?.PlayCloseDoor();
        }
        FirstSuperFreeSpin = false;
        ShowAverageBet();
    }

    /// <summary>A super game that is resumed needs its configuration before the screen is drawn from it.</summary>
    protected override void OnEnable()
    {
        if (Session._FreeSpinInfo.GetCurFreeSpinExtraData() is JsonObject extra && extra.ContainsKey("wild_multi"))
        {
            BeginSuperGame();
        }
        base.OnEnable();
    }

    private static void ShowAverageBet()
    {
        if (VoroZavadaController.IsSuperGame)
        {
            VoroZavadaBottomBarUIController.Instance?.EnterAveragebet();
        }
    }

    private void StartNewGame() => SpinWhenReady(() => Session.FreeSpinLeft() == Session.FreeSpinCount());
}
