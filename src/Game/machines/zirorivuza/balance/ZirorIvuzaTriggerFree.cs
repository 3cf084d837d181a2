/*
 * Runs the panel on which the player swaps the remaining free spins for coins or keeps them.
 * OnCreate fills it, SenceStart brings it in and enables the buttons, and a press goes through
 * Choose to SenceEnd, which waits for the rod to rest. Keeping the spins then just closes the
 * panel. Collecting asks the server, and OnChooseFreeSpin pays the reply out and lets ChangeScene
 * end the free game. The field iscollect carries the choice to OnDestroy, and the helper's
 * collectType carries it to ZirorIvuzaFreeStatement.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;
using System.Text.Json.Nodes;
using VELKModel;
using VELKNet;

namespace VELKRovav.zirorivuza;

/// <summary>The scales: coins for the free spins that are left in one pan, the spins themselves in the other.</summary>
public class ZirorIvuzaTriggerFree : Component
{
    /// <summary>What the server gives for each spin, in line bets.</summary>
    private const int LeastCredit = 10;
    private const int MostCredit = 50;

    private const float HiddenHeight = 820;
    private const float ShownHeight = 43;
    private const float CountSeconds = 2;
    private const float MusicWhileCounting = .3f;

    private GameObject balance = null!;
    private GameObject tittle = null!;
    private Text total_win = null!;
    private Button Btn_collect = null!;
    private Button Btn_freespin = null!;
    private ZirorIvuzaBalance _rod = null!;
    private ZirorIvuzaHighLights _lights = null!;
    private bool iscollect;

    private static ThemeSession Session => ThemeSession.Instance;

    protected override void OnCreate()
    {
        // The children are taken by position: the backdrop must come first in the prefab and the
        // body second.
        var (backdrop, body) = (GameObject.Children[0], GameObject.Children[1]);
        backdrop.Scale = new Vector2(ZirorIvuzaBackground.IsWide ? ZirorIvuzaBackground.Enlarged : 1);
        body.Scale = DynamicAdaptation.GetScaleUniform(body, false);
        balance = body.Part("balance");
        balance.Position = new Vector2(0, HiddenHeight);
        tittle = body.Part("tittle");
        total_win = body.Part("total_win").Get<Text>()!;
        total_win.GameObject.Active = false;
        Btn_collect = PrepareButton("Btn_collect", CreditOnClick);
        Btn_freespin = PrepareButton("Btn_freespin", FreeSpinOnClick);
        _rod = new ZirorIvuzaBalance(balance.Part("rod"));
        _lights = new ZirorIvuzaHighLights(Btn_collect, Btn_freespin);

        int spins = Session.FreeSpinLeft();
        // Dividing last loses the least to whole numbers. For 8 spins at a total bet of 100, 8 *
        // 10 * 100 / 30 gives 266, while dividing first would give 240. The upper bound is five
        // times as much, before rounding.
        ShowNumber("min", spins * LeastCredit * Session.TotalBets / ZirorIvuzaRovavClasses.LineCount);
        ShowNumber("max", spins * MostCredit * Session.TotalBets / ZirorIvuzaRovavClasses.LineCount);
        ShowNumber("free_spin_time", spins);

        RovavMusicPlayer.Instance?.ChangeMusicVolumn();
        RovavMusicPlayer.Instance?.Play("bgm_credit", GameObject);
        RovavSoundPlayer.Instance?.Play("libra_start");
        StartRoutine(SenceStart());
    }

    protected override void OnFixedUpdate()
    {
        // Steps are counted in fixed updates, not in seconds, so the pace of light and rod hangs
        // on the rate of these updates. Both stay still until SenceStart sets their states.
        _lights.Step();
        _rod.Step();
    }

    protected override void OnDestroy()
    {
        // Free music comes back only if free spins are still to be played. After a collect,
        // ChangeScene has already ended the free game.
        if (!iscollect && ThemeControllerV2.Instance?._themeState?.themeScene == GameType.Free)
        {
            RovavMusicPlayer.Instance?.PlayFreeBGM();
        }
        ZirorIvuzaHelper.Instance?.IsClickFeature = false;
    }

    private Button PrepareButton(string name, Action press)
    {
        var button = GameObject.Part(name).Get<Button>()!;
        button.Clicked += () =>
        {
            RovavSoundPlayer.Instance?.Play("libra_click");
            press();
        };
        // Hidden and dead until SenceStart shows the offers and, at its end, enables them.
        button.Enabled = false;
        button.GameObject.Active = false;
        return button;
    }

    private void ShowNumber(string label, long number) =>
        GameObject.Part(label).Get<Text>()!.Value = number.ToString("N0", CultureInfo.InvariantCulture);

    private IEnumerator SenceStart()
    {
        // The evening falls over the machine, which needs no drawing from then on.
        var scene = GameObject.GetOrAdd<CanvasGroup>();
        scene.Alpha = 0;
        scene.FadeTo(1, .4f).OnDone(() => Get<Canvas>()?.HidesBackdrop = true);
        yield return Wait.RealSeconds(.5f);
        // The groups added here are needed later: SenceEnd fades both offers through them without
        // a check for null.
        foreach (var offer in (GameObject[])[Btn_collect.GameObject, Btn_freespin.GameObject])
        {
            offer.Active = true;
            var group = offer.GetOrAdd<CanvasGroup>();
            group.Alpha = 0;
            group.FadeTo(1, 1);
            yield return Wait.RealSeconds(.7f);
        }
        balance.MoveYTo(ShownHeight, 1, Ease.OutQuad);
        _lights.highLightState = HighLightState.LIGHT_UP;
        yield return Wait.RealSeconds(1);
        _rod.balanceState = BalanceState.MOVE_LEFT;
        // Comes last, about three seconds after the start, so no press can arrive before the
        // scales are down and swaying.
        Btn_collect.Enabled = Btn_freespin.Enabled = true;
    }

    public void CreditOnClick()
    {
        tittle.Active = false;
        total_win.GameObject.Active = true;
        total_win.Value = "";
        Choose(Btn_collect, Btn_freespin, BalanceState.STOPING_TO_LEFT);
    }

    public void FreeSpinOnClick() => Choose(Btn_freespin, Btn_collect, BalanceState.STOPING_TO_RIGHT);

    /// <summary>Neither offer takes another press.</summary>
    private void Choose(Button chosen, Button other, BalanceState tilt)
    {
        chosen.Enabled = false;
        other.IsInteractable = false;
        _lights.highLightState = HighLightState.STOP;
        // Without a stopping state the rod would sway on, and the wait in SenceEnd would not end.
        _rod.balanceState = tilt;
        // Must come before the next line, which reads iscollect.
        SetChoice(collect: chosen == Btn_collect);
        StartRoutine(SenceEnd(iscollect));
    }

    private void SetChoice(bool collect)
    {
        iscollect = collect;
        // ZirorIvuzaFreeStatement skips CheckCoins when it finds Collect here, and sets the value
        // back to None when it is destroyed.
        ZirorIvuzaHelper.Instance?.collectType = collect ? CollectType.Collect : CollectType.None;
    }

    private IEnumerator SenceEnd(bool collect)
    {
        // The rod turns idle only at the end of its tilt. From the far side that takes about 17
        // steps of .6 degrees.
        yield return Wait.Until(() => _rod.balanceState == BalanceState.IDLE);
        yield return Wait.RealSeconds(.5f);
        Btn_collect.Get<CanvasGroup>()!.FadeTo(0, .5f);
        Btn_freespin.Get<CanvasGroup>()!.FadeTo(0, .5f);
        if (collect)
        {
            // Outlasts the half second in which the offers fade, so they are gone before the
            // request is sent.
            yield return Wait.RealSeconds(1);
            ChooseGameType();
            yield break;
        }
        yield return Wait.RealSeconds(.5f);
        // The evening lifts as it has fallen.
        Get<Canvas>()?.HidesBackdrop = false;
        Get<CanvasGroup>()!.FadeTo(0, .5f);
        yield return Wait.RealSeconds(.5f);
        GameObject.Destroy();
    }

    /// <summary>
    /// The count of spins is read again at this moment, and the reply arrives in OnChooseFreeSpin.
    /// </summary>
    private void ChooseGameType() => this.SendAction(
        "collect_free_coins",
        new JsonObject
        {
            ["free_spin_id"] = Session._FreeSpinInfo.GetCurFreeSpinId(),
            ["free_spin_left"] = Session.FreeSpinLeft(),
        },
        OnChooseFreeSpin);

    public void OnChooseFreeSpin(ReceiveMessage message)
    {
        // An error code and a reply without "total_wins" are treated alike: nothing is paid, and
        // taking the choice back lets OnDestroy start the free music again.
        if (message.Code != 0 || !JsonUtil.Contains(message.Data, "total_wins"))
        {
            // Both offers have gone by now, so the player gets his spins rather than a panel without a way out.
            SetChoice(collect: false);
            GameObject.Destroy();
            return;
        }
        // Two amounts with different uses: left_wins goes to the session as bonus coins and is
        // counted up on the panel, while total_wins is added to the user's coins and decides on
        // the big win.
        long credit = JsonUtil.GetLong(message.Data, "left_wins");
        long reward = JsonUtil.GetLong(message.Data, "total_wins");
        Session.AddBonusCoins(credit);
        LumexDebug.Log("before:UserData.user.GetCoins()" + UserData.user.Coins);
        UserData.user.AddCoins(reward);
        SpinTotalWinLabel.Instance?.SetLabelCoins(reward);
        total_win.Add<AddWinCoins>().AddCoins(credit, CountSeconds, 0);
        RovavMusicPlayer.Instance?.SetVolumn(MusicWhileCounting, GameObject);
        RovavSoundPlayer.Instance?.Play("collectcoin");
        StartRoutine(ChangeScene(reward));
        ZodurAroruRirirez.Instance?.HandleSpecialFreeSpin();
    }

    private IEnumerator ChangeScene(long reward)
    {
        // Leaves the count of CountSeconds, 2 seconds, time to finish before its sound is stopped.
        yield return Wait.Seconds(2.5f);
        RovavSoundPlayer.Instance?.Stop();
        Get<Canvas>()?.HidesBackdrop = false;
        GameObject.ScaleTo(0, .5f);
        // The half second at the start of ShowBigWin covers the shrinking. The free game ends only
        // after the big win has played.
        yield return ShowBigWin(reward);
        ThemeControllerV2.Instance?.EndFreeGame();
        // The next spin waits until the scales have gone and the machine has rested.
        BottomBarUIControllerV2.Instance?.CloseSpin();
        (Session.SpinResult as ZirorIvuzaSpinResult)?.ClearFreeSpinCount();
        Get<AudioSource>()?.Destroy();
        GameObject.Destroy(.5f);
    }

    private IEnumerator ShowBigWin(long reward)
    {
        yield return Wait.Seconds(.5f);
        // A result made only for this reward, to get its ratio and win type. The session's own
        // result is left alone.
        var win = new SpinResult(reward);
        if (win.WinRatio < AnimationChain.BigWinRatio)
        {
            yield break;
        }
        // BIG WIN has a piece of its own, over the machine's.
        RovavMusicPlayer.Instance?.Stop(GameObject);
        win.SetWinType(WinTypeHelper.GetWinTypeWithWinRatio(win.WinRatio));
        var player = total_win.Add<ZirorIvuzaSpecialBigWin>();
        player.SetSpinResult(win);
        yield return StartRoutine(player.Play());
        // The player may be gone by the time its animation ends, hence OrNull.
        player.OrNull()?.Stop();
        AnimationChain.GetInstance()?.ResetAnimationState();
    }
}
