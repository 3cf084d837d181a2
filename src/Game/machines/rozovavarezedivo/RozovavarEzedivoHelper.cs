using System.Collections;
using System.Numerics;

namespace VELKRovav.rozovavarezedivo;

public enum MiniGameState
{
    finsh = 0,
    prepare = 1,
}

/// <summary>After a fast stop only the first column with a special symbol sounds.</summary>
public enum HasFastStopState
{
    nofast = 0,
    fasting = 1,
    fasted = 2,
}

/// <summary>What the machine's parts share: the way to the super game, and a few states and animations.</summary>
public class RozovavarEzedivoHelper : ThemeHelper
{
    private const float CoveredAfter = 1.8f;
    private const float TransitionSeconds = 2.6f;

    public static new RozovavarEzedivoHelper? Instance => ThemeHelper.Instance as RozovavarEzedivoHelper;

    public RozovavarEzedivoRecord spinRecord { get; private set; } = null!;

    public MiniGameState minigamestate { get; set; }

    public HasFastStopState hasFastStop { get; set; }

    /// <summary>Figures that stand above everything for a while, each with the symbol that it belongs to.</summary>
    public Dictionary<GameObject, GameObject> scatters { get; } = [];

    internal static ReelController Reels => ThemeControllerV2.Instance!.rotationController!;

    protected override void OnCreate()
    {
        base.OnCreate();
        var session = ThemeSession.Instance;
        spinRecord = new RozovavarEzedivoRecord(session.ThemeName ?? "");
        spinRecord.TakeOver(session.EnterThemeData, isInFreeGame: session.IsFreeSpin());
        MachineSaver.Add(spinRecord.SaveDataOnExit);
    }

    /// <summary>A copy of one of the hidden templates, above everything else.</summary>
    public GameObject Show(string template)
    {
        var copy = GetTopViewPrefab(template)!.Clone(TopView);
        copy.Active = true;
        copy.SetAsLastSibling();
        return copy;
    }

    /// <summary>Lets the symbols of a range of ids play their wins.</summary>
    /// <param name="isclass">They are the stars, which have a sound.</param>
    public void PlayItemAnimaton(int minid, int maxid, bool isloop, bool isclass)
    {
        var images = Enumerable.Range(minid, maxid - minid + 1).SelectMany(Reels.FindItemImageList).ToList();
        foreach (var image in images)
        {
            // A landing that still plays would give the picture back beneath the figure.
            SymbolAnimationBuilder.StopSymbolAnimation(image.Image);
            SpineAnimation.CreateSpineItem(
                image.Item.symbol.AnimationName!, image.Image.GameObject, isloop, removeMask: true);
        }
        if (isclass && images.Count > 0)
        {
            RovavSoundPlayer.Instance?.Play("classichit", images[0].Image.GameObject);
        }
    }

    public void PushBackScatter()
    {
        foreach (var (figure, symbol) in scatters)
        {
            figure.SetParent(symbol, keepWorldPlace: true);
        }
        scatters.Clear();
    }

    /// <summary>Santa crosses the screen. This ends when the snow behind his sleigh covers it.</summary>
    public IEnumerator PlayTransition()
    {
        var cover = Show("zc");
        cover.Add<Transition>();
        ParticleManager.AddUIParticle(cover);
        RovavSoundPlayer.Instance?.Play("zhuanchang", cover);
        if (SpineAnimation.CreateSpineItem("shengdan_zhuancang", cover.Children[0], loop: false) is { } sleigh)
        {
            sleigh.GameObject.Position = new Vector2(-1154, 0);
            sleigh.GameObject.SetAsLastSibling();
        }
        cover.Destroy(TransitionSeconds);
        yield return Wait.Seconds(CoveredAfter);
    }
}
