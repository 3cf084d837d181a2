/*
 * Animates a wheel's screen in step with RevoRarEveWheelController. OnCreate places the locks and
 * leaves the button off; WheelMoveInView slides both wheels in and then has WaitBigWheel turn the
 * button on. A press turns it off, flashes, and calls the controller's StartRotation, which
 * reports back through BigWheelEnd and, for the small wheel, ShowBonusWheelFrameLight and
 * BonusWheelEnd. After a jackpot the controller calls WaitBigWheel again for the next press.
 * WheelMoveOutView closes the screen and hands over to StartFreeSpins.
 */
using System.Collections;
using System.Numerics;

namespace VELKRovav.revorareve;

/// <summary>
/// What is seen of a wheel apart from its turning: its coming and going, its locks, its lights and its button.
/// </summary>
/// <param name="type">Which wheel it is, "fire" or "ice".</param>
/// <param name="spinAniName">The frames of the light around its button.</param>
public abstract class RevoRarEveBaseWheelDisplay(string type, string spinAniName) : Component
{
    private const float PassSeconds = 2;
    /// <summary>
    /// A full turn over the 16 segments of the big wheel: 360 / 16 = 22.5.
    /// </summary>
    private const float SegmentDegrees = 22.5f;

    /// <summary>The picture of a lock is drawn so many degrees counter-clockwise of upright.</summary>
    private const float LockDegrees = 45;

    private const float Bright = 180 / 255f;
    private const float Faint = 100 / 255f;

    private Button wheel_spin = null!;
    private GameObject wheel = null!;
    private GameObject bonus_wheel = null!;
    /// <summary>
    /// Kept so that a press can stop the pulsing caption; WaitBigWheel runs once per turn, and
    /// loops left running would pile up on the same caption.
    /// </summary>
    private Routine? spin_light_cor;

    private static float ScreenHeight => Screen.CanvasSize.Y;

    protected override void OnCreate()
    {
        RovavMusicPlayer.Instance?.PlaySpecialBGM("WheelBg");
        var bg = Part("bg");
        bg.Scale = DynamicAdaptation.GetScaleUniform(bg, false);
        (wheel, bonus_wheel) = (Part("wheel"), Part("bonus_wheel"));
        wheel_spin = Part("wheel_spin").Get<Button>()!;
        wheel_spin.IsInteractable = false;
        wheel_spin.Clicked += OnWheelRotation;
        InitWheelLock();
    }

    public void WheelMoveInView()
    {
        RovavSoundPlayer.Instance?.Play("WheelMoveIn");
        StartRoutine(MoveIn());
    }

    public void WheelMoveOutView() => StartRoutine(MoveOut());

    /// <summary>Lights the frame and invites a press.</summary>
    public void WaitBigWheel()
    {
        Props.Shine(Part("wheel_frame_light"), "wheel_frame", PassSeconds, int.MaxValue);
        spin_light_cor = StartRoutine(InviteSpin());
        wheel_spin.IsInteractable = true;
    }

    public void BigWheelEnd() => StartRoutine(PlayBigWheelEndAni());

    /// <summary>The light moves from the big wheel to the small one.</summary>
    public void ShowBonusWheelFrameLight()
    {
        Props.Shine(Part("bonus_wheel_light"), "bottom_frame_light", PassSeconds, int.MaxValue);
        Props.StopShining(Part("wheel_frame_light"));
    }

    public void BonusWheelEnd()
    {
        Props.PlayParticle(Part("bottom_wheel_win_0"));
        Props.PlayParticle(Part("bottom_wheel_win"));
        Props.StopShining(Part("bonus_wheel_light"));
    }

    private GameObject Part(string name) => GameObject.Part(name);

    /// <summary>The locks only mark what the bet doesn't open; the server decides where the wheel lands.</summary>
    private void InitWheelLock()
    {
        int level = RevoRarEveJackpotInfo.GetBetLevel(ThemeSession.Instance.TotalBets);
        // Free segments are skipped because their number counts spins, not symbols. Segment 2
        // carries 9 on both wheels, so it is locked at any level below 9.
        foreach (var segment in BonusWheelResult.Segments.Where(each => !each.IsFree && each.WheelInfor(type) > level))
        {
            var padlock = Props.GetPrefab(type + "_wheel_lock")?.Instantiate(Part("wheel_rotation"));
            // Segment 2 gives 2 * 22.5 - 45 = 0 and segment 0 gives -45. The parent is the disc
            // that turns, so the locks go round with it.
            padlock?.Rotation = segment.value * SegmentDegrees - LockDegrees;
        }
    }

    private IEnumerator MoveIn()
    {
        // Read before the next lines move the wheel a screen height away; afterwards its resting
        // place would be lost.
        float bonusY = bonus_wheel.Position.Y;
        var title = Part("bonus_title_bg");
        wheel.Position = bonus_wheel.Position = new Vector2(0, -ScreenHeight);
        wheel.MoveYTo(0, .3f);
        bonus_wheel.MoveYTo(bonusY, .4f).SetDelay(.1f);
        title.RotateTo(-20, .4f).SetDelay(.35f);
        // Covers the title's delay and tilt, .35 + .4, so that it swings back only from its full
        // tilt.
        yield return Wait.Seconds(.75f);
        title.RotateTo(0, .3f);
        yield return Wait.Seconds(.3f);
        // Only now, 1.05 seconds in, can the button be pressed, so no turn starts while the wheels
        // still slide.
        WaitBigWheel();
        StartRoutine(PointAndTitleAni());
    }

    private IEnumerator MoveOut()
    {
        wheel.MoveYTo(-ScreenHeight, .5f);
        bonus_wheel.MoveYTo(-ScreenHeight, .5f);
        Get<Canvas>()?.HidesBackdrop = false;
        Painter.FadeOutSelf(GameObject, 1);
        yield return Wait.Seconds(1);
        // Has to come last: StartFreeSpins destroys the wheel's object, so the one-second fade
        // must be over by then.
        RevoRarEveWheelController.Instance?.StartFreeSpins();
    }

    /// <summary>
    /// Never ends by itself, so MoveIn starts it once; in WaitBigWheel it would start again after
    /// each jackpot.
    /// </summary>
    private IEnumerator PointAndTitleAni()
    {
        var (title, pointer) = (Part("big_wheel_title_bg"), Part("wheel_point_light"));
        Painter.FadeToSelf(title, Faint, 0);
        Painter.FadeToSelf(pointer, 0, 0);
        for (bool isLit = true; ; isLit = !isLit)
        {
            Painter.FadeToSelf(title, isLit ? Bright : Faint, 1);
            Painter.FadeToSelf(pointer, isLit ? Bright : 0, 1);
            yield return Wait.Seconds(1);
        }
    }

    private IEnumerator InviteSpin()
    {
        Props.Shine(Part("wheel_spin_light"), spinAniName, PassSeconds, int.MaxValue);
        var caption = Part("spin_fnt");
        caption.Active = true;
        while (true)
        {
            caption.ScaleTo(1.1f, 1.2f);
            yield return Wait.Seconds(1.2f);
            caption.ScaleTo(1, 1.6f);
            yield return Wait.Seconds(1.6f);
        }
    }

    private void OnWheelRotation()
    {
        // Turned off first, so that a second click can't start another turn during the flash or
        // the spin.
        wheel_spin.IsInteractable = false;
        RovavSoundPlayer.Instance?.Play("WheelClick", wheel_spin.GameObject);
        StopRoutine(spin_light_cor);
        Props.StopShining(Part("wheel_spin_light"));
        Part("spin_fnt").Active = false;
        Props.PlayParticle(Part("spin_click"));
        StartRoutine(FlashAndTurn());
    }

    /// <summary>
    /// The flash grows for a second and fades during the latter half; the wheel starts to turn when
    /// both are done.
    /// </summary>
    private IEnumerator FlashAndTurn()
    {
        var flash = Part("spin_light");
        (flash.Active, flash.Scale) = (true, Vector2.Zero);
        Painter.FadeToSelf(flash, 1, 0);
        flash.ScaleTo(3, 1, Ease.OutQuad);
        yield return Wait.Seconds(.5f);
        Painter.FadeOutSelf(flash, .5f);
        yield return Wait.Seconds(.5f);
        RevoRarEveWheelController.Instance?.StartRotation();
    }

    private IEnumerator PlayBigWheelEndAni()
    {
        Props.PlayParticle(Part("wheel_win_00"));
        yield return Wait.Seconds(1);
        Props.PlayParticle(Part("wheel_win"));
    }
}
