namespace VELKSDK;

/// <summary>Plays the rewarded videos: short clips of our own, always at hand.</summary>
public sealed class MopubAdPlayer : Component
{
    private static MopubAdPlayer? _instance;
    private RewardedVideo? _playing;

    public static MopubAdPlayer? Instance => _instance.OrNull();

    public bool IsLoadedAd() => _playing == null;

    /// <param name="ShowCompleteCallback">Gets "true" when the player has watched to the end, "false" when he
    /// left.</param>
    public void PlayAd(Action<string> ShowCompleteCallback)
    {
        if (IsLoadedAd())
        {
            _playing = RewardedVideo.Show(isWatched => ShowCompleteCallback(isWatched ? "true" : "false"));
        }
    }

    protected override void OnCreate() => _instance = this;
}
