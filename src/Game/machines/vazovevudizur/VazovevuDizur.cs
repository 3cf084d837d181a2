using System.Collections;
using System.Numerics;

namespace VELKRovav.vazovevudizur;

/// <summary>
/// What the diamonds show: their values, which this side counts itself, the chains around them, and the jackpots that
/// they have given away. Row 0 is the lowest one.
/// </summary>
public sealed partial class VazovevuDizur : Component
{
    public const string Prefix = "rovav__vazovevudizur__";
    public const string Path_extra_diamond = Prefix + "prefabs__extra_diamonds_added";

    private const string Path_respin_bg = Prefix + "base__respin_bg";
    private const string RespinReels = Prefix + "base__respin_reels";
    private const string LineImage = "item_line_243";

    /// <summary>Cells of the whole board.</summary>
    private const int FullScreen = 15;

    private const float CoverStep = .04f;
    private const float CoverStepSeconds = .03f;

    private static VazovevuDizur? _instance;

    /// <summary>None once its machine's screen is gone.</summary>
    public static VazovevuDizur? Instance => _instance.OrNull();

    /// <summary>The figures of the diamonds that started the series.</summary>
    public List<Figure> HitBonusList { get; private set; } = [];

    /// <summary>Later diamonds beat in time with it.</summary>
    public FigureTrack? track { get; set; }

    /// <summary>What the columns show again after the series.</summary>
    public SpinResult? respin_hit_result { get; set; }

    private static VazovevuDizurPlayBarUIController? PlayBar => VazovevuDizurPlayBarUIController.Instance;

    /// <summary>Lets a figure play on an object, in place of the one that it carries or as its first.</summary>
    /// <param name="target">Its own picture gives way.</param>
    public static Figure? Act(GameObject target, string animation, bool loop = false)
    {
        if (target.GetInChildren<Figure>(includeHidden: true).FirstOrDefault() is not { } figure)
        {
            return SpineAnimation.CreateSpineItem(animation, target, loop, removeMask: true);
        }
        figure.SetAnimation(0, animation, loop);
        return figure;
    }

    /// <summary>A figure in an object of its own.</summary>
    /// <param name="seconds">Until it goes; without them the caller removes it.</param>
    public static GameObject? ShowFigure(GameObject? parent, string animation, float? seconds = null,
        Vector2? worldPlace = null, bool isLooping = false)
    {
        if (parent == null)
        {
            return null;
        }
        var holder = new GameObject(animation, parent);
        holder.WorldPosition = worldPlace ?? holder.WorldPosition;
        SpineAnimation.CreateSpineItem(animation, holder, isLooping);
        if (seconds is { } time)
        {
            holder.Destroy(time);
        }
        return holder;
    }

    public static bool IsFullScreen(SpinResult spinResult) => FindBonuses(spinResult).Count == FullScreen;

    public static List<Position> FindBonuses(SpinResult spinResult) => spinResult.FindItemPositions(BonusId);

    public static void ChangeRespinBg() => ShowBackground(Path_respin_bg, RespinReels, lineAlpha: 0);

    public static void ExitRespinBg()
    {
        var layout = ThemeConfigPool.GetCurrentConfig()!.UI;
        ShowBackground(layout.Background, layout.spin_background.Image, lineAlpha: 1);
    }

    /// <summary>Red velvet spreads over the reels and fades away again.</summary>
    /// <param name="action">Called when it covers them.</param>
    public IEnumerator ChangeScene(Action action)
    {
        var cover = BasePrefabs.New(RovavResourcesLoader.GetGameObject(Prefix + "prefabs__respin_change"),
            PlayBar?.TopView, "respin_change");
        cover.Add<Transition>();
        RovavSoundPlayer.Instance?.Play("respin_change");
        var red = cover.Find("red")?.Get<Image>();
        var circle = new Material(MaterialEffect.CircleHole);
        red?.Material = circle;

        // The velvet fills what the closing circle has left.
        void Close(float opening) => circle["_Radius"] = 1 - Math.Clamp(opening, 0, 1);
        Close(1);
        yield return Wait.Seconds(.1f);
        ShowFigure(PlayBar?.TopView, "respin_zc", 2);
        for (float opening = .8f; opening > .00005f; opening = Math.Max(0, opening - CoverStep))
        {
            Close(opening);
            yield return Wait.Seconds(CoverStepSeconds);
        }
        Close(0);
        action();
        yield return Wait.Seconds(1);
        Painter.FadeOutSelf(red?.GameObject ?? cover, .245f);
        yield return Wait.Seconds(1);
        cover.Destroy();
    }

    /// <summary>Turns between the base game and the free game. It goes on when the new game is there.</summary>
    public IEnumerator FreeSwitchScene()
    {
        var cover = ShowFigure(PlayBar?.TopView, "fg_zc", 2);
        cover?.Add<Transition>();
        // On a source of its own: the coins of the popup that has just closed still sound.
        RovavSoundPlayer.Instance?.Play("free_switch_scene", PlayBar?.TopView);
        yield return Wait.Seconds(1);
    }

    /// <summary>The series is over; what stood on the screen has been removed already.</summary>
    public void ClearRespinInfo()
    {
        (chainsDic, center_Chain, bonusRewards, HitBonusList, JP_Dic) = ([], [], [], [], []);
        track = null;
    }

    protected override void OnCreate() => _instance = this;

    protected override void OnDestroy() => _instance = null;

    private static void ShowBackground(string scenery, string reels, float lineAlpha)
    {
        foreach (var (part, picture) in ((string, string)[])[("theme_bg", scenery), ("item_bg", reels)])
        {
            if (Scenes.Find(part)?.Get<Image>() is { } image)
            {
                ImageHelper.ReplaceSprite(image, RovavResourcesLoader.GetSprite(picture));
            }
        }
        if (PlayBar?.basePanel?.Find(LineImage)?.Get<Image>() is { } line)
        {
            line.Color = Color.White with { A = lineAlpha };
        }
    }
}
