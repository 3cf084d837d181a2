/*
 * Downloads a theme's four loading-screen pictures and holds them for the screen that shows them.
 * Load starts a LoadPicture routine for each address, waits until they have ended, reports the
 * time taken and then runs the caller's action. A picture reaches its property through the
 * callback paired with its address; one that can't be had leaves its property as it was, so
 * IsComplete tells whether the set can be used.
 */
using System.Collections;
using VELKModel;
using VELKNet;

namespace VELKRovav;

/// <summary>The loading screen's pictures of the machine being entered; kept over the change of scenes.</summary>
public sealed class ThemeLoadingConfig : Component
{
    private static ThemeLoadingConfig? _instance;

    public static ThemeLoadingConfig? Instance => _instance.OrNull();

    public Sprite? loading_bg { get; private set; }

    /// <summary>The bar's background.</summary>
    public Sprite? progress_1 { get; private set; }

    public Sprite? progress_2 { get; private set; }

    /// <summary>What lies over the bar.</summary>
    public Sprite? progress_3 { get; private set; }

    public bool IsComplete =>
        loading_bg is not null && progress_1 is not null && progress_2 is not null && progress_3 is not null;

    /// <summary>Loads what there is of the four pictures, then calls the action.</summary>
    public IEnumerator Load(Theme? theme, Action action)
    {
        if (theme is not null)
        {
            double start = Time.RealNow;
            (string? Address, Action<Sprite> Take)[] pictures =
            [
                (theme.GetLoadingName(), picture => loading_bg = picture),
                (theme.GetProcessBarName1(), picture => progress_1 = picture),
                (theme.GetProcessBarName2(), picture => progress_2 = picture),
                (theme.GetProcessBarName3(), picture => progress_3 = picture),
            ];
            // Starting the routines before waiting lets the downloads overlap, so the wait lasts
            // about as long as the slowest.
            Routine[] loads = [.. pictures.Select(picture => StartRoutine(LoadPicture(picture.Address, picture.Take)))];
            // Waits for the end of the routines, not for success: a missing address or a failed
            // request ends its routine too and can't hold up the loading.
            yield return Wait.Until(() => Array.TrueForAll(loads, load => load.IsDone));
            MessageSender.Instance.LoadingTime("pre_theme", (float)(Time.RealNow - start) * 1000, theme.Name);
        }
        // Runs for a null theme and after failed downloads as well, so the caller goes on without
        // pictures.
        action();
    }

    public void ClearData() => loading_bg = progress_1 = progress_2 = progress_3 = null;

    protected override void OnCreate() => _instance = Instance ?? this;

    protected override void OnDestroy() => _instance = null;

    private static IEnumerator LoadPicture(string? address, Action<Sprite> take)
    {
        if (address is null)
        {
            yield break;
        }
        using var request = WebRequest.Get(address);
        yield return request;
        if (request.Error is null && PackedSprite.FromFile(address, request.Bytes) is { } picture)
        {
            take(picture);
        }
    }
}
