namespace VELKPS.bingogame;

/// <summary>The board's buttons all sound alike.</summary>
internal static class BingoSounds
{
    /// <summary>Makes this the button's only action, after the click, which is also heard when the button goes.</summary>
    public static void OnBingoClick(this Button button, Action action) => button.OnClick(() =>
    {
        BaseSoundPlayer.Instance?.PlayClick(BingoGameManager.Instance!.GameObject);
        action();
    });

    /// <summary>Plays a clip of the board on the object's own source.</summary>
    public static void Play(string name, GameObject target) =>
        BaseSoundPlayer.Instance?.Play(Assets.Get<SoundClip>($"sounds/{name}.mp3"), target);
}
