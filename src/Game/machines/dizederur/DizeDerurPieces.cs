namespace VELKRovav.dizederur;

// The classes that only give a shared base the machine's name or a value.

public class DizeDerurFreeSpinHitPlayer : FreeSpinHitPlayer;

/// <summary>A small win, during which the music plays on.</summary>
public class DizeDerurSmallWinPlayer : EndSoundSmallWinPlayer
{
    protected override float MusicVolume => 1;
}

/// <summary>Symbols without an animation of their own vanish and come back.</summary>
public class DizeDerurBlinkAnimation : BlinkAnimation
{
    private const float FadeSeconds = .067f;
    private const float StaySeconds = .567f;

    protected override System.Collections.IEnumerator PlayAnimation()
    {
        foreach (float alpha in (float[])[0, 1, 0, 1])
        {
            Painter.FadeTo(this, alpha, FadeSeconds, true);
            yield return Wait.RealSeconds(StaySeconds);
        }
    }
}
