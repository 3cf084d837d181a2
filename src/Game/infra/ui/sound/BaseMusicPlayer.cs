/*
 * Chooses the background track for the lobby or a wheel by its asset key and hands the clip to the
 * inherited Play. Init has to run first, as Instance is null until then. A call whose loader is
 * null does nothing.
 */
using VELKAss;
using VELKRovav;

/// <summary>Music of the lobby and its wheels.</summary>
public class BaseMusicPlayer : AudioHelper
{
    public static BaseMusicPlayer? Instance { get; private set; }

    public static void Init(AudioSource audioSource)
    {
        audioSource.PlaysAtStart = false;
        Instance = new BaseMusicPlayer { audio = audioSource };
    }

    public override bool IsMusic() => true;

    public void PlayLobbyBGM() => PlayLobby("hall__sound__lobby_music");

    public void PlayWheelBGM() => PlayLobby("hall__sound__daily_wheel_background");

    public void PlayMultipleWheelBGM()
    {
        var request = ResourcesLoaderPool.Shop?.LoadAssetAsync<SoundClip>("buy__sounds__bgm");
        // Runs once the load is done, so the music changes later than the call. The cast picks the
        // overload that takes a source.
        request?.OnDone(() => Play(request.Result, (AudioSource?)null));
    }

    private void PlayLobby(string key)
    {
        if (ResourcesLoaderPool.LobbyResourcesLoader is { } loader)
        {
            Play(loader.GetAudioClip(key), (AudioSource?)null);
        }
    }

    // The game doesn't use what follows; the names are given.

    public void PlayVipLobbyBGM() => PlayLobby("hall__sound__lobby_music_vip");
}
