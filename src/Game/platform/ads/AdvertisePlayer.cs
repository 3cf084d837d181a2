namespace VELKAdv;

/// <summary>Where screens ask for a rewarded video and play it.</summary>
public sealed class AdvertisePlayer : IAdPlayer
{
    private static AdvertisePlayer? _instance;

    private AdvertisePlayer()
    {
    }

    private static PlatformHelper Device => PlatformHelper.GetPlatformHelper();

    public static AdvertisePlayer GetInstance() => _instance ??= new AdvertisePlayer();

    public bool IsReady() => Device.IsAdReady();

    /// <param name="callback">Gets "true" when the player has earned the reward.</param>
    public void Play(Action<string> callback) => Device.PlayAd(callback);

    // The game doesn't use what follows; the names are given.

    public void RequestAd() => Device.RequestAd();

    public void Initialize(IReadOnlyList<string> adList) => Device.InitAdPlayer(adList);

    public void Initialize() => Initialize([]);
}
