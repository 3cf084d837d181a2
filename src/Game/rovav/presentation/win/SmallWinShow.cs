/*
 * Chooses by the win ratio between a frame of light alone and the full show with the rising
 * amount. SetSpinResult must run first, as it takes hold of the label and notes its place.
 * PlayAnimation then adds the frame or starts PlayCoins, which hides the label's own text and
 * moves the label with the gold text as its child. Stop may come at any point of this, so it
 * removes the parts and sets the label back itself.
 */
using System.Collections;
using System.Numerics;

namespace VELKRovav;

/// <summary>
/// A small win at the total-win label: light runs around it, and from five bets on the amount rises over the reels,
/// counts up in gold and falls back.
/// </summary>
public abstract class SmallWinShow : BaseWinPlayer
{
    private const string Particles = Prefabs + "particle__prefab__bigwinv2__";

    /// <summary>The amount of a win of so many total bets or more rises.</summary>
    private const float RisingRatio = 5;

    private const int LabelOrder = 1000;
    private const float MoveSeconds = .3f;
    private const float RiseHeight = 75;

    /// <summary>The label's scale by the number of digits, the last for eleven.</summary>
    private static readonly float[] Scales = [.82f, .82f, .82f, .82f, .82f, .82f, .82f, .79f, .76f, .73f, .7f];

    /// <summary>
    /// Stays null when the scene has no total-win label; PlayAnimation then shows nothing.
    /// </summary>
    private Text? totalwin;
    private UGUIOrder? nGUIOrder;
    /// <summary>
    /// Set only for a rising amount; Stop tells by it whether the label has to be put back.
    /// </summary>
    private Routine? playCoinsAnimation;
    /// <summary>
    /// The frame of a rising win; it also carries the ground, while mini_win is the frame of the
    /// lower wins.
    /// </summary>
    private GameObject? small_win;
    private GameObject? mini_win;

    protected float winRation { get; private set; }

    /// <summary>Where the label stood at first, in the world.</summary>
    protected Vector2 origin_position { get; private set; } = Vector2.One;

    /// <summary>Counts where the label was.</summary>
    protected GameObject? gold_text { get; private set; }

    protected ParticleEffect? small_ps { get; private set; }

    public override void SetSpinResult(SpinResult spinResult)
    {
        base.SetSpinResult(spinResult);
        winRation = spinResult.WinRatio;
        if (SpinTotalWinLabel.Instance is { } label)
        {
            totalwin = label.Get<Text>();
            // Noted before the label moves, because the way up, the way back and the reset in Stop
            // all start from this point.
            origin_position = label.GameObject.WorldPosition;
            nGUIOrder = UGUIOrder.AddUGUIOrder(label.GameObject);
            nGUIOrder.SetOrder(LabelOrder);
        }
    }

    public override float GetMinimumPlayingTime() => 0;

    public override float GetAnimationTime() => winRation switch
    {
        < 1 => 1,
        < RisingRatio => 2,
        _ => 4,
    };

    /// <summary>
    /// A ratio of 3 gives 2 seconds, a ratio of 5 gives 4 + 1 = 5.
    /// </summary>
    public override float GetMaximumPlayingTime() => GetAnimationTime() + (winRation < RisingRatio ? 0 : 1);

    /// <summary>For wins below the bet.</summary>
    protected virtual string SmallestSound => "smallwin_0_1";

    /// <summary>
    /// A theme's own sound goes before the choice by ratio. Without one, .5 gives SmallestSound, 3
    /// gives "smallwin_0_5_v2" and 5 gives "smallwin_5_10_v2".
    /// </summary>
    protected string WinSound => RovavResourcesLoader.GetSoundThemeWinSound("win_sound_bg") is not null
        ? "win_sound_bg"
        : winRation switch
        {
            < 1 => SmallestSound,
            < RisingRatio => "smallwin_0_5_v2",
            _ => "smallwin_5_10_v2",
        };

    public override void PlayWinSound() => RovavSoundPlayer.Instance?.Play(WinSound);

    /// <summary>Seconds that the amount stays above.</summary>
    public abstract float GetSmallWinTime();

    /// <summary>Where the amount rises to, in the world.</summary>
    public virtual Vector2 GetNumberPosition() => origin_position + new Vector2(0, RiseHeight);

    /// <summary>What the gold text counts from; 0 unless a machine or a free game says otherwise.</summary>
    public virtual void SetBaseValue(Text text)
    {
    }

    public virtual void AddPlayCoinsAnimationScripts(GameObject obj)
    {
        var counter = obj.Add<AddWinCoins>();
        // Before AddCoins, so that the text has its base value when the counting starts.
        SetBaseValue(obj.Get<Text>()!);
        // Half a second shorter than the animation: 3.5 of the 4 seconds of a rising win.
        counter.AddCoins(GetWinCoins(), GetAnimationTime() - .5f, 0);
    }

    public override void PlayAnimation()
    {
        if (totalwin == null)
        {
            return;
        }
        if (winRation < RisingRatio)
        {
            mini_win = CreateFrame();
        }
        else
        {
            playCoinsAnimation = StartRoutine(PlayCoins(totalwin!));
        }
    }

    /// <summary>
    /// The frame hangs on the label's parent and not on the label, so it stays where it is when the
    /// label rises. The result is null when the prefab can't be loaded; a missing light still
    /// leaves the frame.
    /// </summary>
    private GameObject? CreateFrame()
    {
        bool isPortrait = DynamicAdaptation.IsVertical();
        var frame = RovavResourcesLoader.GetGameObject(Prefabs + (isPortrait ? "miniwin_v2_v" : "miniwin_v2_h"))
            ?.Instantiate(totalwin!.GameObject.Parent);
        if (frame is not null
            && ParticleManager.AddParticle(Particles
                + (isPortrait ? "small_win_shu" : "small_win_heng"), frame) is { } light)
        {
            light.GameObject.Name = "frame_particles";
            light.Play();
        }
        return frame;
    }

    private IEnumerator PlayCoins(Text label)
    {
        small_win = CreateFrame();
        if (small_win is not null)
        {
            small_ps = ParticleManager.AddParticle(
                Particles + (DynamicAdaptation.IsVertical() ? "middle_win_shu" : "middle_win_heng"),
                small_win,
                new Vector2(0, 25),
                isLocal: true);
            small_ps?.Play();
        }
        var place = label.GameObject;
        gold_text = RovavResourcesLoader.GetGameObject(Prefabs + "smalwin_text_v2")?.Instantiate(place);
        // Without a gold text the routine ends here, before the label has been changed; the frame
        // stays until Stop.
        if (gold_text?.Get<Text>() is not { } gold)
        {
            yield break;
        }
        // Transparent at first; it appears a tenth of a second after the label has set off.
        gold.Color = Color.White with { A = 0 };
        // By Scales, a win of eight digits gets .79. The label then grows back to 1 on its way up,
        // while the gold text keeps this scale of its own.
        place.Scale = gold_text.Scale = TextFormat.CoinsAdaption(spinResult!.TotalWins, Scales);
        AddPlayCoinsAnimationScripts(gold_text);
        // Clears only the label's own colour, so the gold text below it can still be seen.
        SetOpacity(label, 0);
        place.MoveWorldTo(GetNumberPosition(), MoveSeconds);
        place.ScaleTo(1, MoveSeconds);
        yield return Wait.Seconds(.1f);
        SetOpacity(gold, 1);
        var ground = CreateGround(gold_text);
        yield return Wait.Seconds(GetSmallWinTime());
        StopCreateEffect();
        SpinTotalWinLabel.Instance?.StopAddCoins();
        // The label comes back at double size and shrinks to 1 while it falls.
        place.Scale = new Vector2(2);
        SetOpacity(label, 1);
        SetOpacity(gold, 0);
        if (ground is not null)
        {
            Painter.FadeOutSelf(ground, MoveSeconds);
        }
        // The routine doesn't wait for the fall, so Stop may find the label still moving.
        place.MoveWorldTo(origin_position, MoveSeconds);
        place.ScaleTo(1, MoveSeconds);
    }

    /// <summary>Darkens what lies where the amount is about to stand.</summary>
    private GameObject? CreateGround(GameObject amount)
    {
        // A child of small_win, so it goes when Stop removes the frame.
        var ground = RovavResourcesLoader.GetGameObject(Prefabs + "smalwin_ground")?.Instantiate(small_win);
        if (ground is not null)
        {
            (ground.WorldPosition, ground.Scale) = (GetNumberPosition() + amount.Position, amount.Scale);
            Painter.FadeInSelf(ground, 1, MoveSeconds);
        }
        return ground;
    }

    private static void SetOpacity(Graphic graphic, float alpha) => graphic.Color = graphic.Color with { A = alpha };

    /// <summary>The light goes out; what has left it lives on.</summary>
    private void StopCreateEffect()
    {
        // PlayCoins goes on without a frame, so there may be nothing to stop.
        if (small_win == null)
        {
            return;
        }
        foreach (var particles in small_win.GetInChildren<Particles>())
        {
            particles.Stop();
        }
    }

    public override void Stop()
    {
        base.Stop();
        Remove(mini_win);
        nGUIOrder.OrNull()?.DestroyNow();
        if (totalwin != null)
        {
            Painter.FadeTo(totalwin!, 1, 0);
        }
        if (playCoinsAnimation is not null)
        {
            // The routine has to end before its gold text is removed, or it would go on to use the
            // text and move the label again.
            playCoinsAnimation.Stop();
            Remove(gold_text);
            PutLabelBack();
        }
        Remove(small_win);
    }

    private void PutLabelBack()
    {
        if (totalwin == null)
        {
            return;
        }
        var place = totalwin.GameObject;
        // A tween still running would overwrite the place and the scale set below.
        place.KillTweens();
        (place.WorldPosition, place.Scale) = (origin_position, Vector2.One);
        SetOpacity(totalwin, 1);
    }

    protected virtual void Remove(GameObject? part) => part.OrNull()?.Destroy();
}
