/*
 * Runs the letter game from its entrance to its exit. OnCreate swaps the reels and starts the
 * entrance, and Init must follow before a respin stops, because it creates the ladder. Each stop
 * starts PlayAnimationChain, which plays the hits, climbs the ladder and then either starts the
 * next respin or shows the prize, gives the machine back and destroys the panel.
 * VovaFravoJackpotGameFrame decides when the series is over and waits for that destruction before
 * play goes on.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;
using VELKModel;

namespace VELKRovav.vovafravo;

/// <summary>
/// The letter game: five respins on reels of their own, whose numbers climb a tower of prizes. The player starts the
/// first respin, and the others follow by themselves.
/// </summary>
public class VovaFravoJackpotGameController : Component
{
    /// <summary>Above the machine, below its bars.</summary>
    private const int Order = 20;

    private const float StepSeconds = .5f;

    private static VovaFravoJackpotGameController? _instance;

    private readonly List<ISymbolAnimation> hit_animaiton = [];
    /// <summary>
    /// Filled by PlayHitLine and emptied before the next respin, so the coins stay on the symbols
    /// while the ladder climbs. An effect that couldn't be created is kept as null.
    /// </summary>
    private readonly List<GameObject?> hit_particles = [];

    private GameObject bg = null!;
    private GameObject view = null!;
    private Text sum_label = null!;
    private GameObject spin_hint = null!;
    private VovaFravoLadder _ladder = null!;
    /// <summary>
    /// The controller that Load replaces and Exit puts back.
    /// </summary>
    private RotationController? original_rotation_controller;

    /// <summary>The levels won so far, which the ladder may still be climbing.</summary>
    private int all_result_times;

    public static VovaFravoJackpotGameController? Instance => _instance.OrNull();

    /// <summary>Its reels are the machine's. That ends a moment before its panel does.</summary>
    public bool IsPlaying { get; private set; }

    /// <summary>The next respin may start.</summary>
    public bool AwaitsSpin { get; private set; }

    private static ThemeSession Session => ThemeSession.Instance;

    private static VovaFravoHelper Helper => VovaFravoHelper.Instance!;

    private static BottomBarUIController? BottomBar => BottomBarUIController.Instance;

    protected override void OnCreate()
    {
        // A living instance keeps its place. A destroyed one counts as null here, so the next game
        // can take over.
        _instance = Instance ?? this;
        IsPlaying = true;
        bg = GameObject.Part("bg");
        float height = DynamicAdaptation.GetScalePercentageY();
        // Shrinks but never enlarges: a height of .9 gives .9, and 1.2 gives 1.
        bg.Scale = new Vector2(Math.Min(height, 1));
        if (DynamicAdaptation.IsNarrowerThanStandard())
        {
            // Moves the shrunken background: a height of .9 gives .1 * 640 = 64.
            bg.Position = new Vector2(0, (1 - height) * 640);
        }
        bg.Part("bg_move").Position = new Vector2(0, -703);
        (view, spin_hint, sum_label) = (bg.Part("view"), bg.Part("spin_hint"), bg.Part<Text>("sum_label"));
        Painter.FadeOutSelf(sum_label, 0);
        GameObject.SetOrder(Order);
        Load();
        StartRoutine(DelayPlayEnterAni());
        ShowMachine(false);
    }

    /// <param name="spinResult">The spin that won the game; it tells the jackpots.</param>
    public void Init(VovaFravoSpinResult spinResult)
    {
        _ladder = new VovaFravoLadder(bg, Session.TotalBets, spinResult.JackpotInfo);
        Painter.FadeInSelf(spin_hint, 1, .3f);
        RefreshSpinTimes(0, Session.ReSpinCount);
    }

    public void RefreshSpinTimes(int respin, int count)
    {
        bg.Part<Text>("spin_of/text_1").Value = respin.ToString(CultureInfo.InvariantCulture);
        bg.Part<Text>("spin_of/text_2").Value = count.ToString(CultureInfo.InvariantCulture);
    }

    public void OnRotationStart()
    {
        AwaitsSpin = false;
        Painter.FadeOutSelf(spin_hint, .2f);
    }

    public void OnRotationStoped(VovaFravoSpinResult result)
    {
        // Counted at once and not after the animations, because GetEndSign is asked right after
        // this call. A grand adds the full height of the tower, so it ends the game from any
        // level.
        all_result_times += result.isGrand ? VovaFravoLadder.GrandLevel : result.levelup_count;
        StartRoutine(PlayAnimationChain(result));
    }

    /// <summary>The grand has been won, so the remaining respins aren't played.</summary>
    public bool GetEndSign() => all_result_times >= VovaFravoLadder.GrandLevel;

    private static void ShowMachine(bool isShown)
    {
        TopBarUIController.Instance?.SetHomeStatus(isShown);
        Helper.free_times_bar.SetFreeCountPanelState(isShown);
        // The jackpot display stays active and only turns transparent.
        JackPotUIController.instance?.GameObject.GetOrAdd<CanvasGroup>().Alpha = isShown ? 1 : 0;
    }

    private void Load()
    {
        string name = ThemeManager.GetInstance().GetThemeNameNotVIP().ToLowerInvariant();
        string layout = $"rovav__{name}__{name}_jackpotgame";
        // Has to be remembered before the new reels are set below, or Exit couldn't return to the
        // old ones.
        original_rotation_controller = RotationController.Instance;
        ThemeConfigPool.Instance.LoadThemeConfig(layout, layout);
        var reels = view.Add<VovaFravoClassicRotationController>();
        reels.Initialize();
        ThemeController.Instance!.SetRotationController(reels);
    }

    private IEnumerator DelayPlayEnterAni()
    {
        yield return Wait.Seconds(.5f);
        VovaFravoAssets.Play("wheel_switch_scene", bg);
        bg.Part<Animator>("bg_move").Enabled = true;
        yield return Wait.Seconds(3);
        RovavMusicPlayer.Instance?.Play("jackpot_game_bgm", GameObject);
        // Before this, during the 3.5 seconds of the entrance, no respin is awaited.
        AwaitsSpin = true;
        BottomBar?.OfferSpin();
    }

    private IEnumerator PlayAnimationChain(VovaFravoSpinResult result)
    {
        // The controller ends the series in this frame, if it is over.
        yield return null;
        yield return PlayHitLine(result);
        yield return result.isGrand ? _ladder.GrandLevelUP() : _ladder.OneByOneLevelUp(result.levelup_count);
        // Read after the climb, when the series has been closed if it was over, so a grand with
        // respins left comes here too.
        if (!Session.HasReSpinLeft())
        {
            yield return CreateCollectPanel(result);
            yield break;
        }

        // The player may have opened a popup of the top bar meanwhile.
        yield return Wait.Until(() => UILogicController.Instance?.IsReadyForSpin() == true);
        // The last hits have played on until now and must be gone before the reels turn again.
        hit_animaiton.ForEach(animation => animation.Stop());
        hit_animaiton.Clear();
        hit_particles.ForEach(coins => coins.OrNull()?.DestroyNow());
        hit_particles.Clear();
        // Raised before the spin is requested; OnRotationStart lowers it again.
        AwaitsSpin = true;
        UILogicController.Instance!.SpinOnClick();
    }

    /// <summary>The numbers of the pay row play, and fly together into their sum.</summary>
    private IEnumerator PlayHitLine(VovaFravoSpinResult result)
    {
        if (result.isGrand)
        {
            VovaFravoAssets.AddEffect("xiaoyouxi_grand_item", view, place: new Vector2(0, -2));
            yield break;
        }
        // Symbols outside the pay row, or without levels, add nothing and are left out.
        var hits = RotationController.Instance!.GetItemImageList().FindAll(
            symbol => symbol.Row == VovaFravoSpinResult.PayRow
                && VovaFravoSymbols.LevelsOf(symbol.Item.symbol.ItemID) > 0);
        if (hits.Count == 0)
        {
            yield break;
        }
        var sum_group = bg.Part("sum_group");
        SymbolAnimationBuilder.PlayAll(hits, hit_animaiton, seconds: 2);
        foreach (var hit in hits)
        {
            hit_particles.Add(VovaFravoAssets.AddEffect("jinbi_loop", hit.Image.GameObject));
            VovaFravoAssets.AddSpark("xiaoyouxi_feidian_jiesuan", bg, hit, 2)?.MoveWorldTo(
                sum_group.WorldPosition, StepSeconds);
        }
        VovaFravoAssets.Play("jackpot_game_number_combine");
        // The sparks fly for the same time, so the sum appears as they arrive.
        yield return Wait.Seconds(StepSeconds);

        VovaFravoAssets.Play("jackpot_game_show_number");
        Painter.FadeToSelf(sum_label, 1, 0);
        var addWinCoins = sum_label.GameObject.GetOrAdd<AddWinCoins>();
        // The counter component is reused from respin to respin and would otherwise start from the
        // last sum.
        addWinCoins.SetLabelCoins(0);
        // A sum of 2 takes the short .05, a sum of 3 the longer .15.
        addWinCoins.AddCoins(result.levelup_count, result.levelup_count <= 2 ? .05f : .15f, 0);
        VovaFravoAssets.AddEffect("shuzishangzhang_jiantou", sum_group, 2, new Vector2(0, 94));
        VovaFravoAssets.AddEffect("shouji_zhadian", sum_group, 1);
        // The routine goes on after half a second, so the sum fades while the ladder may already
        // be climbing.
        CallLater(FadeOut, 1.5f);
        yield return Wait.Seconds(StepSeconds);
    }

    private void FadeOut() => Painter.FadeOutSelf(sum_label, .2f);

    private IEnumerator CreateCollectPanel(VovaFravoSpinResult result)
    {
        _ladder.PlayJackpotRewardAni(result.bonus_win_type);
        yield return Wait.Seconds(1);
        yield return VovaFravoPrizePopup.Show(result.bonus_wins, result.bonus_win_type, isJackpotGame: true);

        // A larger prize is added by the big win that follows.
        if (Helper.JackpotGameRatio < AnimationChain.BigWinRatio)
        {
            SpinTotalWinLabel.Instance?.AddCoins(result.bonus_wins, StepSeconds, 0);
            yield return Wait.Seconds(StepSeconds);
        }
        yield return VovaFravoHelper.JackpotSwitchScene();
        // Comes before the destruction, which is the sign for VovaFravoJackpotGameFrame to go on;
        // by then the machine has its own reels again.
        Exit();
        GameObject.Destroy();
    }

    private void Exit()
    {
        IsPlaying = Helper.IsJackpotGame = false;
        (Session.GetCurThemeResultBuilder() as VovaFravoResultBuilder)?.ResetJackpotIndex();
        // Undoes Load in the same order, the configuration first and the controller after it.
        ThemeConfigPool.Instance.LoadThemeConfig();
        ThemeController.Instance!.SetRotationController(original_rotation_controller!);
        // The letter game can be won in a free spin too, and then the free game's bar and music
        // return.
        if (Session.IsFreeSpin())
        {
            BottomBar?.EnterFreeGame();
            RovavMusicPlayer.Instance?.PlayFreeBGM();
        }
        else
        {
            BottomBar?.EnterNormalGame();
            PlaySystemThemeSiderBar.Current?.Show(.2f);
        }

        // The prize may still be celebrated, and the controller opens the bar after that.
        BottomBar?.CloseSpin();
        ShowMachine(true);
    }
}
