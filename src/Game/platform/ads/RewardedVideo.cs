using System.Collections;

namespace VELKSDK;

/// <summary>A clip over the whole window with a countdown; who closes it early gets nothing.</summary>
public sealed class RewardedVideo : Component
{
    private const int Seconds = 10;

    private Action<bool> _done = _ => { };
    private bool _isWatched;

    public static RewardedVideo? Show(Action<bool> done)
    {
        if (Assets.Get<Template>("prefabs/advertising/fab_video") is not { } template)
        {
            done(false);
            return null;
        }
        var video = template.Instantiate(null).Add<RewardedVideo>();
        video._done = done;
        return video;
    }

    protected override void OnStart()
    {
        // Higher windows see less of its width.
        GameObject.Part("street").Scale *= Screen.CanvasSize.Y / DynamicAdaptation.BASE_720;
        GameObject.Part("Button_Close").Get<Button>()!.Clicked += () => End(false);
        StartRoutine(Play());
    }

    private IEnumerator Play()
    {
        var countdown = GameObject.Part("countdown").Get<Text>()!;
        for (int left = Seconds; left > 0; left--)
        {
            countdown.Value = $"{left}";
            yield return Wait.RealSeconds(1);
        }
        End(true);
    }

    /// <summary>It may also go with its scene, and whoever has silenced the game for it must hear of that.</summary>
    protected override void OnDestroy() => _done(_isWatched);

    private void End(bool isWatched)
    {
        _isWatched = isWatched;
        GameObject.DestroyNow();
    }
}
