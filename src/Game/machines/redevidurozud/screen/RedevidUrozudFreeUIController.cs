/*
 * Sets up the screen for free spins and decides once, in Init, whether they are a super game.
 * OnStart and the end popup in RedevidUrozudAnimationChain rely on that stored answer. The scenery
 * is made in OnStart and removed in OnDestroy, which allows for its never having been made.
 */
namespace VELKRovav.redevidurozud;

/// <summary>The free game and the super game, which pays at the average bet.</summary>
public class RedevidUrozudFreeUIController : FreeUIController
{
    private GameScenery? _scenery;

    /// <summary>This holds until the super game's end, although its last spin clears the record.</summary>
    public bool IsSuper { get; private set; }

    private static RedevidUrozudSpinRecord Record => RedevidUrozudHelper.Instance!.spinRecord;

    public override void Init()
    {
        base.Init();
        IsSuper = Record.IsSuperFree();
        if (IsSuper)
        {
            // A super game shows its bubbles at the last average bet. If that is zero or less, the
            // present total bet is used instead.
            GameScenery.LoadBubbles(Record.super_free_bubble_data,
                Record.GetLastAverageBet() is > 0 and var bet ? bet : Session.TotalBets);
        }
        else
        {
            GameScenery.LoadBubbles(Record.free_bubble_data);
        }
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        RovavMusicPlayer.Instance?.PlayFreeBGM();
    }

    protected override void OnStart()
    {
        base.OnStart();
        if (IsSuper)
        {
            BottomBarUIControllerV2.Instance?.EnterAveragebet();
        }
        _scenery = new GameScenery(GameObject);
        _scenery.Show("loop");
    }

    public override void OnSpinResult(SpinResult? result)
    {
        base.OnSpinResult(result);
        if (result is not null)
        {
            // Only a spin with a result may clear the record. IsSuper is not read from it again,
            // so the popup for the super game's end still finds true.
            Record.ClearAfterSuperGame();
        }
    }

    protected override void OnDestroy()
    {
        _scenery?.Remove();
        base.OnDestroy();
    }
}
