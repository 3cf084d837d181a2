namespace VELKRovav.redevidurozud;

/// <summary>Ten shells, of which each free game opens one. The tenth brings the super game.</summary>
public sealed class RedevidUrozudSuperFreeBarController : Component
{
    private const int Points = 10;

    private GameObject[] point_list = [];
    private GameObject? bar_lock;

    public static RedevidUrozudSuperFreeBarController? Instance { get => field.OrNull(); private set; }

    protected override void OnCreate()
    {
        Instance ??= this;
        point_list = [.. Enumerable.Range(0, Points).Select(point => GameObject.Find($"sheel_{point}"))
            .OfType<GameObject>()];
        bar_lock = GameObject.Find("lock");
        SetLock(ThemeSession.Instance.TotalBets < RedevidUrozudHelper.super_free_unlock);
    }

    protected override void OnDestroy() => Instance = null;

    /// <param name="state">1 when a free game has just been counted.</param>
    public void UpdateProgress(int state)
    {
        int count = RedevidUrozudHelper.Instance!.spinRecord.GetFeatureCollectedCount();
        foreach (var (index, point) in point_list.Index())
        {
            point.Find("light")?.Active = index < count;
        }
        if (state == 1 && count > 0 && point_list.Length > 0)
        {
            RovavSoundPlayer.Instance?.Play("scatter_collect", point_list[Math.Min(count, point_list.Length) - 1]);
        }
    }

    public void SetLock(bool state)
    {
        bar_lock?.Active = state;
        UpdateProgress(0);
    }

    /// <summary>Destroys the bar at once, so that the next game's can take its place.</summary>
    public void DestroySelf() => DestroyNow();
}
