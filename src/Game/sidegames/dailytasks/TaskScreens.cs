using System.Collections;
using System.Numerics;
using System.Text.Json.Nodes;
using Velk.addressable;
using VELKAss;
using VELKPS.fravowheel;
using VELKRovav;

namespace VELKPS.dailytasks;

/// <summary>What the screens of the daily tasks share: their package, their model and their small parts.</summary>
internal static class TaskScreens
{
    public const string Label = "DailyTask";

    private const float StandardRatio = 16f / 9;

    /// <summary>A narrower fill would lose its round ends.</summary>
    private const float LeastFill = 35;

    /// <summary>False too after a failed download, which leaves a loader that is finished but empty.</summary>
    public static bool IsLoaded => ResourcesLoaderPool.DailyTask?.Contains("dailytask__prefab__dailytaskpanel") == true;

    public static ResourcesLoader_Theme Loader =>
        ResourcesLoaderPool.DailyTask ?? throw new InvalidOperationException($"{Label} is not loaded.");

    /// <summary>Screens open only when there is one. They don't keep it, since each new day replaces it.</summary>
    public static DailyMissionData Mission => DailyTaskManager.Instance!._dailyMissionData!;

    /// <summary>The ending of the templates for a portrait screen.</summary>
    public static string Upright => DynamicAdaptation.IsVertical() ? "_v" : "";

    /// <param name="parent">The scene's top view if none is given.</param>
    public static GameObject Create(string prefab, GameObject? parent = null) =>
        PanelHost.Open(Loader.GetGameObject("dailytask__prefab__" + prefab)!, parent ?? Scenes.Find("TopView"));

    public static GameObject Particle(string name, GameObject parent) =>
        ParticleManager.AddParticle(Loader.GetGameObject("dailytask__particle__prefab__" + name)!, parent,
            Vector2.Zero).GameObject;

    /// <summary>Shows a picture of the package in its own size.</summary>
    public static void Show(this Image image, string texture)
    {
        image.Sprite = Loader.GetSprite("dailytask__texture__" + texture);
        image.SetNativeSize();
    }

    /// <summary>
    /// Plays on the object's own source, so that it ends with the object and cuts no other sound short.
    /// </summary>
    public static void PlaySound(string name, GameObject source) =>
        BaseSoundPlayer.Instance?.Play(GetSound(name), source);

    public static SoundClip? GetSound(string name) => Loader.GetAudioClip("dailytask__sounds__" + name);

    public static string Brief(long coins) => coins > 0 ? Painter.FormatDigit((ulong)coins, false) : "0";

    /// <param name="portrait">The scale on a portrait screen.</param>
    public static void Fit(GameObject panel, float portrait) => panel.Scale = new Vector2(
        DynamicAdaptation.IsVertical() ? portrait : Math.Min(1, DynamicAdaptation.GetScreeRatio() / StandardRatio));

    /// <summary>Scales a popup as the page that it opens over.</summary>
    public static void FitToPage(GameObject popup) => Fit(popup, DailyTaskUIManager.Instance?.bg.Scale.X ?? 1);

    public static void CountDown(Text label, TimeType timer) =>
        Countdown.Show(label, () => Mission.spin_dash.GetEndTime(timer), _ => Mission.spin_dash.GetLastTime(timer));

    /// <summary>Fills the "process_bar" below an object, and writes on it.</summary>
    public static void ShowProgress(GameObject root, float share, string text, float least = LeastFill)
    {
        var bar = root.Part("process_bar");
        SetWidth(bar.Part("process"), share > 0 ? Math.Max(share * bar.Size.X, least) : 0);
        bar.SetText("process_text", text);
    }

    /// <summary>Without a width the object is hidden.</summary>
    public static void SetWidth(GameObject part, float width) =>
        (part.Active, part.Size) = (width > 0, part.Size with { X = Math.Max(0, width) });

    /// <summary>Puts a task's two rewards into a row.</summary>
    public static void AddRewards(GameObject row, long coins, int stars, float scale = 1)
    {
        Add("coins", Brief(coins));
        Add("stars", $"{stars}").Get<Image>()!.Show("spin_stars");

        GameObject Add(string name, string count)
        {
            var item = Create("reward", row);
            (item.Name, item.Scale) = (name, new Vector2(scale));
            item.SetText("count", count);
            return item;
        }
    }

    /// <summary>Takes the next press, wherever it falls.</summary>
    public static void CatchPress(GameObject parent, Action pressed)
    {
        var catcher = Create("btn_full", parent);
        catcher.Get<Button>()!.Clicked += () =>
        {
            pressed();
            catcher.Destroy();
        };
    }

    /// <summary>A routine that plays the wheel that a reply has granted.</summary>
    public static IEnumerator OpenWheel(JsonNode? data)
    {
        string name = JsonUtil.GetJsonData(data, "wheel_info") is JsonArray and [{ } first, ..]
            ? JsonUtil.Text(first)
            : "";
        yield return FravoWheelManager.Instance?.Open(
            JsonUtil.GetInt(data, "fravo_id"), JsonUtil.GetInt(data, "wheel_multi"), name);
    }
}
