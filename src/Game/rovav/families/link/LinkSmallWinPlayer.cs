namespace VELKRovav;

/// <summary>Small wins on the hold-and-spin machines count quickly.</summary>
public class LinkSmallWinPlayer : SmallWinAnimationPlayerV22
{
    public override float GetAnimationTime() => winRation switch
    {
        < 1 => .85f,
        < 5 => 1,
        _ => 1.9f,
    };

    public override float GetMaximumPlayingTime() => GetAnimationTime() + .5f;

    public override float GetSmallWinTime() => 1;

    protected override string SmallestSound => "smallwin_0_1_v2";

    /// <summary>On the screen's own source, where it rings out after the counting.</summary>
    public override void PlayWinSound() =>
        RovavSoundPlayer.Instance?.Play(WinSound, ThemeControllerV2.Instance?.uiController?.GameObject);
}
