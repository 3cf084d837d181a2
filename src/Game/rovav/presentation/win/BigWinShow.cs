/*
 * Runs the celebration as coroutines around one panel. SetSpinResult must come before Play,
 * because the win ratio picks the tier and with it the figures, voice and font. Play builds the
 * panel, Waiting holds it until the time is over or stop is set, by Stop or by the panel's button,
 * and DisappearAnimation takes it away before the component destroys itself. The flag stop
 * therefore ends the wait and also selects the quicker exit. The music that Begin lowers is
 * brought back from several places, with OnDestroy as the last resort.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;

namespace VELKRovav;

/// <summary>
/// A win of ten bets and more takes the screen: a panel in one of three tiers counts it up amid coins. The player may
/// close it early.
/// </summary>
public abstract class BigWinShow : BaseWinPlayer
{
    private const string Particles = Prefabs + "particle__prefab__bigwinv2__";
    private const int PanelOrder = 1000;
    private const float FadeSeconds = .08f;

    /// <summary>The last burst outlives the panel by as much.</summary>
    private const float BurstSeconds = 1.2f;

    private static readonly Tier Big = new("big", "bigwin_v2", "big_win");
    private static readonly Tier Mega = new("mega", "megawin_v2", "maga_win");
    private static readonly Tier Super = new("super", "superwin_v2", "super_win");
    private static readonly Tier[] Tiers = [Big, Mega, Super];

    // The amount's scale by its digits, the last for eleven.
    private static readonly float[] LandscapeScales = [.9f, .8f];
    private static readonly float[] PortraitScales = [.6f, .6f, .6f, .6f, .6f, .6f, .6f, .6f, .6f, .55f, .52f];

    private sealed record Tier(string Name, string Voice, string Figure);

    protected float winRation { get; private set; }

    protected AddWinCoins? addBigWinCoins { get; private set; }

    protected Figure? big_animation { get; private set; }

    protected Figure? bg_light_animation { get; private set; }

    protected ParticleEffect? coins_ps { get; private set; }

    protected List<Figure> skeletalDrawing_list { get; } = [];

    /// <summary>Above the reels and bars.</summary>
    protected abstract GameObject? TopView { get; }

    /// <summary>
    /// The bounds belong to the higher tier: 19.9 is Big, 20 is Mega and 50 is Super. A ratio below
    /// ten would also be Big.
    /// </summary>
    private Tier WinTier => winRation switch
    {
        < 20 => Big,
        < 50 => Mega,
        _ => Super,
    };

    private static string Orientation => IsVertical() ? "_shu" : "_heng";

    public override void SetSpinResult(SpinResult spinResult)
    {
        base.SetSpinResult(spinResult);
        winRation = spinResult.WinRatio;
    }

    /// <summary>
    /// Zero makes Waiting skip its first pause, so a stop takes effect from the start.
    /// </summary>
    public override float GetMinimumPlayingTime() => 0;

    public override float GetAnimationTime() => 16.5f;

    /// <summary>
    /// 16.5 + .5 = 17 seconds: the full amount stands for half a second after the count.
    /// </summary>
    public override float GetMaximumPlayingTime() => GetAnimationTime() + .5f;

    public static bool IsVertical() => DynamicAdaptation.IsVertical();

    public override IEnumerator Play()
    {
        LumexDebug.Log(GetType().Name + " Play ");
        Begin();
        StartRoutine(DelayPlaySound());
        PlayAnimation();
        // Needs the panel from PlayAnimation, since the voice is played on it.
        PlaySpecialSound();
        StartRoutine(WaitForStopSound());
        yield return StartRoutine(Waiting());
        yield return StartRoutine(DisappearAnimation());
        // What is left of it still fades.
        win_obj?.Destroy(FadeSeconds);
        // Cleared so that OnDestroy, which follows soon, doesn't destroy the panel at once and cut
        // its fade short.
        win_obj = null;
        // Only for this version is the win added to the total here, after the panel has gone.
        if (spinResult!.api_version == 1)
        {
            SpinTotalWinLabel.Instance?.AddCoins(GetUncountedCoins(), .5f, 0);
            // After a stop the label's half second of counting isn't waited for.
            if (!stop)
            {
                yield return Wait.Seconds(.5f);
            }
        }
        Destroy();
    }

    private IEnumerator DelayPlaySound()
    {
        // The same half second after which the amount fades in and the close button unlocks.
        yield return Wait.Seconds(.5f);
        PlayWinSound();
    }

    /// <summary>
    /// One tune for all tiers; the win's type, which the base goes by, plays no part.
    /// </summary>
    public override void PlayWinSound() => RovavSoundPlayer.Instance?.Play("big_win_bgm_v2");

    /// <summary>Plays on the panel, so that the voice ends with it.</summary>
    public void PlaySpecialSound() => RovavSoundPlayer.Instance?.Play(WinTier.Voice, win_obj);

    public override void PlayAnimation()
    {
        win_obj = RovavResourcesLoader.GetGameObject(Prefabs + "bigwin_pop_v2")?.Instantiate(TopView);
        // Without the template the celebration still runs through its sounds and times, just with
        // nothing to see.
        if (win_obj is null)
        {
            return;
        }
        // The panel can hold a child for each tier. Those of the other tiers go before its parts
        // are set up.
        foreach (var other in Tiers.Where(tier => tier != WinTier))
        {
            win_obj.FindChild(other.Name)?.DestroyNow();
        }
        UGUIOrder.AddUGUIOrder(win_obj).SetOrder(PanelOrder);
        // Comes before the search for "bg", so the amount is counted even in a panel that lacks
        // it; figures and button are then left out.
        SetCoins();
        if (win_obj.Find("bg") is not { } bg)
        {
            return;
        }
        SetAnimation(bg);
        if (bg.Find("btn")?.Get<Button>() is { } button)
        {
            // Locked until DelayEnableCloseBtn releases it, so a press in the first half second
            // doesn't close the panel.
            button.IsInteractable = false;
            StartRoutine(DelayEnableCloseBtn(button));
            button.Clicked += () =>
            {
                // Keeps a second press from starting FirstClickClose again.
                button.IsInteractable = false;
                StartRoutine(FirstClickClose());
            };
        }
    }

    public virtual IEnumerator DelayEnableCloseBtn(Button btn)
    {
        yield return Wait.Seconds(.5f);
        btn.IsInteractable = true;
    }

    /// <summary>
    /// Expects win_obj to be set. The sign plays once while the light behind it loops; a place that
    /// the panel lacks is passed over.
    /// </summary>
    public void SetAnimation(GameObject bg)
    {
        big_animation = CreateFigure(bg, "big_animation", WinAnimationName(), loop: false);
        bg_light_animation = CreateFigure(bg, "line_animation", BgLightAnimationName(), loop: true);
        if (win_obj!.Find("coin_effect_pos") is { } coins)
        {
            coins_ps = AddParticles(coins, "bigewin_penjinbi_jiazaizhongjian", Vector2.Zero);
        }
        if (win_obj.Find("star_effect") is { } stars)
        {
            AddParticles(stars, "bigwin_xingxing_zuoshangcheng", new Vector2(0, IsVertical() ? 73 : 126));
        }
    }

    private Figure? CreateFigure(GameObject bg, string place, string name, bool loop)
    {
        var figure = bg.Find(place) is { } holder
            ? SpineAnimation.CreateSpineItem(name, holder, loop, removeMask: true)
            : null;
        if (figure is not null)
        {
            // ColorUpdata fades what is in this list, so only figures that exist go in.
            skeletalDrawing_list.Add(figure);
        }
        return figure;
    }

    private static ParticleEffect? AddParticles(GameObject parent, string name, Vector2 position)
    {
        var particles = ParticleManager.AddParticle(Particles + name, parent, position, isLocal: true);
        particles?.Play();
        return particles;
    }

    /// <summary>
    /// A ratio of 25 on an upright screen gives "maga_win_shu", and "maga_win_shu_guang" for the
    /// light.
    /// </summary>
    public virtual string WinAnimationName() => WinTier.Figure + Orientation;

    public string BgLightAnimationName() => WinAnimationName() + "_guang";

    public string GetFontPath() => "base__font__" + WinTier.Name;

    public virtual void SetCoins()
    {
        // The panel has one text for each orientation; only the one that fits the screen is
        // filled.
        if (win_obj?.Find(IsVertical() ? "coins_v" : "coins_h")?.Get<Text>() is not { } text)
        {
            return;
        }
        text.Font = RovavResourcesLoader.GetFont(GetFontPath()) ?? text.Font;
        LabelScale.SetForAmount(text, GetAmountScale());
        StartRoutine(DelayShowCoins(text));
        addBigWinCoins = text.Add<AddWinCoins>();
        // The starting value has to stand in the text before the count begins in the next step.
        SetBaseValue(text);
        AddBigWinscript(addBigWinCoins);
    }

    private float GetAmountScale()
    {
        const int mostCharacters = 14;
        long coins = GetWinCoins();
        // Separators count too. 12,345,678,901 has 14 characters, so nothing is over and the
        // tables apply. 123,456,789,012 has 15, one too many, which gives .52 - .035 = .485
        // upright and .765 across. The subtraction starts from the tables' last values, so the
        // size goes on shrinking from there.
        int tooMany = coins.ToString("N0", CultureInfo.InvariantCulture).Length - mostCharacters;
        return tooMany > 0
            ? (IsVertical() ? .52f : .8f) - tooMany * .035f
            : TextFormat.CoinsAdaption(coins, IsVertical() ? PortraitScales : LandscapeScales).X;
    }

    public virtual void SetBaseValue(Text text) => CountFromTotal(text);

    public virtual void AddBigWinscript(AddWinCoins addBigWinCoin) =>
        addBigWinCoin.AddCoins(GetCoins(), GetAnimationTime(), 0);

    public virtual long GetCoins() => GetWinCoins();

    private static IEnumerator DelayShowCoins(Text coins)
    {
        // Hides the amount, which then fades in and is fully visible after .7 seconds. SetCoins
        // starts the count without waiting for this.
        Painter.FadeToSelf(coins, 0, 0);
        yield return Wait.Seconds(.5f);
        Painter.FadeToSelf(coins, 1, .2f);
    }

    /// <summary>
    /// Unlike the base, this never calls OnMinimumTime, so the spin button isn't refreshed from
    /// here.
    /// </summary>
    public override IEnumerator Waiting()
    {
        if (GetMinimumPlayingTime() > 0)
        {
            yield return WaitAtLeast(GetMinimumPlayingTime());
        }
        // Measured from Begin, in real time, so the steps before this loop count towards the 17
        // seconds.
        while (Time.RealNow - startTime < GetMaximumPlayingTime())
        {
            // Only a stop brings the music back here. When the time runs out, that is left to
            // WaitForStopSound or OnDestroy.
            if (stop)
            {
                yield return Wait.Seconds(.1f);
                ResumeMusicVolumn();
                yield break;
            }
            yield return null;
        }
    }

    /// <summary>
    /// Lets a subclass choose the clock for the minimum time; asked only when that is above zero.
    /// </summary>
    protected virtual Wait WaitAtLeast(float seconds) => Wait.RealSeconds(seconds);

    /// <summary>The panel's own button ends the celebration.</summary>
    private IEnumerator FirstClickClose()
    {
        addBigWinCoins.OrNull()?.StopAddCoins();
        SpinTotalWinLabel.Instance?.StopAddCoins();
        // One frame passes between the halt of the counts and the flag that lets Waiting end.
        yield return null;
        stop = true;
    }

    protected virtual IEnumerator DisappearAnimation()
    {
        // The shower has several emitters side by side.
        coins_ps.OrNull()?.Stop();
        if (win_obj?.Find("bg") is not { } bg)
        {
            yield break;
        }
        // Grow, wait, shrink, wait. A panel that the player closes is in a hurry.
        var (size, grow, hold, shrink, rest) = stop ? (1.3f, .15f, .2f, .15f, .08f) : (1.6f, .4f, .45f, .25f, .12f);
        // A stop can still arrive during the waits below, so the pace chosen above is remembered
        // for the decision at the end.
        bool isCutShort = stop;
        bg.ScaleTo(size, grow);
        yield return Wait.Seconds(hold);
        bg.ScaleTo(0, shrink);
        // Shorter than the shrinking, so the fade begins while the panel still gets smaller. The
        // waits add up to .57 seconds, or .28 after a stop.
        yield return Wait.Seconds(rest);
        Painter.FadeOut(bg.Parent!, FadeSeconds, true);
        // The burst and the fading of the figures belong to the full exit only.
        if (!isCutShort)
        {
            PlayDisappearEffect();
            Tween.Value(this, 1, 0, FadeSeconds, alpha => ColorUpdata(Color.White with { A = alpha }));
        }
    }

    private void PlayDisappearEffect()
    {
        if (TopView is { } top)
        {
            // Hangs on the top view, because the panel is gone after .08 seconds; it removes
            // itself later.
            AddParticles(top, "big_win_jieshu_zhadian", Vector2.Zero)?.GameObject.Destroy(BurstSeconds);
        }
    }

    private void ColorUpdata(Color color)
    {
        foreach (var figure in skeletalDrawing_list)
        {
            // The tween runs while the panel is being destroyed, so a figure may be gone already.
            figure.OrNull()?.Color = color;
        }
    }

    public override IEnumerator WaitForStopSound()
    {
        // 16.5 + 1.2 = 17.7 seconds. A full run without the final count ends at about 17.57, so
        // this isn't reached and OnDestroy steps in; with the count the component lives long
        // enough.
        yield return Wait.RealSeconds(GetAnimationTime() + 1.2f);
        ResumeMusicVolumn();
    }

    public override void Stop()
    {
        // Ends the tier's voice, which plays on the panel.
        if (win_obj != null)
        {
            RovavSoundPlayer.Instance?.Stop(win_obj);
        }
        addBigWinCoins.OrNull()?.StopAddCoins();
        // The base isn't called, as it would bring the music back at once instead of after .7
        // seconds.
        StartRoutine(DelayResumeMusicVolumn());
        stop = true;
    }

    private IEnumerator DelayResumeMusicVolumn()
    {
        yield return Wait.Seconds(.7f);
        ResumeMusicVolumn();
    }

    protected override void OnDestroy()
    {
        // Without the counting at its end the celebration is over before the music was due.
        BringMusicBack();
        // Still set only if Play was cut off before it let go of the panel.
        win_obj?.Destroy();
        LogEnd(GetType().Name);
        ZodurAroruRirirez.Instance?.UpdateQuestPercent(.4f);
    }
}
