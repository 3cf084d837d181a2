using VELKRovav;

namespace VELKPS;

/// <summary>
/// A screen's own music. While the screen is there, the lobby, the machine and the screens below it are silent.
/// </summary>
public sealed class SideGameMusic : Component
{
    private static readonly List<SideGameMusic> Playing = [];

    /// <summary>Whether any such screen is open.</summary>
    public static bool IsAny => Playing.Count > 0;

    public static void Play(SoundClip? music, GameObject screen)
    {
        BaseMusicPlayer.Instance?.Play(music, screen);
        screen.GetOrAdd<SideGameMusic>();
    }

    protected override void OnCreate()
    {
        Playing.Add(this);
        Mix();
    }

    protected override void OnDestroy()
    {
        Playing.Remove(this);
        Mix();
    }

    /// <summary>The volume is left alone: a feature below may have lowered it.</summary>
    private static void Mix()
    {
        var heard = Playing.LastOrDefault()?.GameObject;
        foreach (var source in Scenes.FindComponents<AudioSource>().Where(source => source.Group == AudioHelper.Music))
        {
            source.IsMuted = heard is not null && source.GameObject != heard;
        }
    }
}
