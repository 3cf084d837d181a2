using System.Collections;
using System.Numerics;
using System.Text.Json.Nodes;

namespace VELKRovav.zividazarezez;

/// <summary>Lives as long as the machine's screen, and holds what its games and features share.</summary>
public sealed class ZividazArezezHelper : Component
{
    private const string SuperBetKey = "zividazarezez_avg_bet";
    private const int TransitionOrder = 80;

    private static ZividazArezezHelper? _instance;
    private GameObject? jackpot_particle;

    public static ZividazArezezHelper? Instance => _instance.OrNull();

    /// <summary>The average bet as it stood when the last free game was won.</summary>
    public static long SuperBet => Settings.GetInt(SuperBetKey) is > 0 and var average ? average : Session.TotalBets;

    /// <summary>This holds until the super game's end, although its last spin clears the record.</summary>
    public static bool IsInSuperGame =>
        Session.IsFreeSpin() && UILogicController.Instance is ZividazArezezFreeUILogicController { isSuperFree: true };

    public SuperSpinRecord spinRecord { get; private set; } = null!;

    /// <summary>The chillies burn on after their step has ended.</summary>
    public List<ISymbolAnimation> jackpot_item_animation { get; } = [];

    private static ThemeSession Session => ThemeSession.Instance;

    /// <summary>The bet that the jackpots are shown for.</summary>
    public static long GetCurrentTotalBet() => IsInSuperGame ? SuperBet : Session.TotalBets;

    public static void CreateSuperBonusPanel()
    {
        var bar = PlayBarUIController.Instance!;
        var dial = ZividazArezezAssets.Create("super_free_panel", bar.basePanel, new Vector2(-362, 207));
        dial.SiblingIndex = bar.view_2!.SiblingIndex;
        dial.Add<ZividazArezezSuperBonusController>();
    }

    /// <summary>Sends a wall of fire across the screen, and ends while that still sweeps on.</summary>
    public static IEnumerator PlaySwitchScene()
    {
        var band = new GameObject("switch_scene", ZividazArezezAssets.Stage) { Position = new Vector2(950, 0) };
        band.Add<Transition>();
        band.SetOrder(TransitionOrder);
        // On a source of its own: the coins of the popup that has just closed still sound.
        RovavSoundPlayer.Instance?.Play("switch_scene", ZividazArezezAssets.Stage);
        var fire = new GameObject("fire", band) { Position = new Vector2(0, -360), Scale = new Vector2(1.66f) };
        fire.Scale = DynamicAdaptation.GetScaleUniform(fire, fixWidth: false);
        SpineAnimation.CreateSpineItem("lajiao_zhuanchang", fire, loop: true);
        ZividazArezezAssets.AddEffect("lajiao_zhuanchang_lizi", band, new Vector2(10, -47));
        band.MoveXTo(-1700, 3).OnDone(() => band.Destroy());
        yield return Wait.Seconds(1.43f);
    }

    public bool IsSuperFree() => spinRecord.IsSuperFree();

    /// <summary>
    /// Stores what there is to pick, and counts a paid spin. A super game is played at the average of those before it.
    /// </summary>
    public void TakeOver(ZividazArezezSpinResult result, JsonNode reply)
    {
        if (JsonUtil.Contains(reply, "choose_info"))
        {
            StoredPicks.Awards = result.choose_info;
        }
        if (Session.IsFreeSpin())
        {
            return;
        }
        ZividazArezezJackpotInfo.Current.FollowServer(reply, Session.TotalBets);
        if (result.FreeSpinCount > 0)
        {
            StoreSuperBet();
        }
        spinRecord.Count(result);
        FollowServer(reply, isInFreeGame: result.HasFreeSpin());
        if (result.HasFreeSpin())
        {
            StoredPicks.Begin();
        }
    }

    /// <param name="count">Of the chillies that have won the jackpot.</param>
    public void PlayJackpotHitAnimation(int count)
    {
        if (JackPotUIController.instance?.GameObject.Find($"jackpot_{count}") is { } plate)
        {
            jackpot_particle = ZividazArezezAssets.AddEffect("lajiao_jackpot_jiaqian", plate, new Vector2(92, 0));
            RovavSoundPlayer.Instance?.Play("jackpot_hit", jackpot_particle);
        }
    }

    public void DestoryJackpotAnimation() => jackpot_particle.OrNull()?.Destroy();

    protected override void OnCreate()
    {
        _instance = this;
        MachineVisit.Current.LineSeconds = 2;
        spinRecord = new SuperSpinRecord(ThemeConfigPool.GetCurrentConfig()!.PlayingName, leastBet: 0);

        // The last reply of a super game never came. Left full, the count would make the next game look super.
        if (IsSuperFree() && !Session.EnterFreeSpin())
        {
            spinRecord.ClearAllData();
        }
        FollowServer(Session.EnterThemeData, Session.EnterFreeSpin());
        ZividazArezezJackpotInfo.Current.FollowServer(Session.EnterThemeData, Session.AllBets);
        MachineSaver.Add(spinRecord.SaveDataOnExit);
    }

    private void FollowServer(JsonNode? reply, bool isInFreeGame)
    {
        spinRecord.TakeOverCount(reply, isInFreeGame);
        if (JsonUtil.Contains(reply, "avg_bet"))
        {
            StoreSuperBet();
        }
    }

    private void StoreSuperBet() => Settings.SetInt(SuperBetKey, int.CreateSaturating(spinRecord.GetAvarageBet()));
}
