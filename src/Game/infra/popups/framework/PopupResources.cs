namespace VELKPopup;

/// <summary>What popups take from the resources built into the program.</summary>
internal static class PopupResources
{
    public static Template Load(string path) =>
        Assets.Get<Template>(path) ?? throw new FileNotFoundException($"There is no template {path}.");

    /// <summary>Plays a sound in place of the one playing; without a name it only stops that one.</summary>
    public static void PlaySound(string? path) =>
        BaseSoundPlayer.Instance?.PlayOwn(string.IsNullOrEmpty(path) ? null : Assets.Get<SoundClip>(path));
}
