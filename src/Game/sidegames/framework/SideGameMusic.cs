using VELKRovav;

namespace VELKPS;

/// <summary>
/// A screen's own music. While the screen is there, the lobby, the machine and the screens below it are silent.
/// </summary>
public sealed class SideGameMusic : Component
{
    private static readonly List<SideGameMusic> Playing = [];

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

    private static void Mix()
    {
        float others = Playing.Count == 0 ? 1 : 0;
        RovavMusicPlayer.Instance?.SetVolumn(others);
        BaseMusicPlayer.Instance?.SetVolumn(others);
        foreach (var music in Playing)
        {
            BaseMusicPlayer.Instance?.SetVolumn(music == Playing[^1] ? 1 : 0, music.GameObject);
        }
    }
}
