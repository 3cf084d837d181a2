/*
 * Finds the normal, free and respin panels on creation and shows one of them at a time. Each Init
 * method first calls Show, which turns the other panels off and sets the background, and then
 * returns the panel's reels, reusing a controller that is already there. The transitions are
 * coroutines that end while their cover is still up, so that the panels can change beneath it. The
 * spin record, labels, collect bar and bubbles are shared from here; the last two exist only after
 * OnStart.
 */
using System.Collections;
using System.Numerics;

namespace VELKRovav.rarariduv;

/// <summary>Owns the panels of the machine's three games, and turns from one to another.</summary>
public class RararIduvHelper : ThemeHelper
{
    private const int LockOrder = 11;
    private const string EffectPrefix = "rovav__rarariduvsceneassest__particle__prefabs__";

    private readonly Dictionary<string, Template> _effects = [];
    private GameObject logo_parent = null!;

    public static new RararIduvHelper? Instance => ThemeHelper.Instance as RararIduvHelper;

    public GameObject normal_panel { get; private set; } = null!;

    public GameObject free_panel { get; private set; } = null!;

    public GameObject respin_panel { get; private set; } = null!;

    public RararIduvSpinRecord spinRecord { get; private set; } = null!;

    public RararIduvBonusLabels Labels { get; private set; } = null!;

    public RararIduvCollectBarController CollectBar { get; private set; } = null!;

    public RararIduvBubbleController Bubbles { get; private set; } = null!;

    private static ThemeSession Session => ThemeSession.Instance;

    protected override void OnCreate()
    {
        base.OnCreate();
        MachineVisit.Current.LineSeconds = 2;
        spinRecord = new RararIduvSpinRecord(Session.ThemeName ?? "", 0);
        // The record takes over the data sent on entry before its saving is registered, so an exit
        // doesn't save it unfilled.
        spinRecord.TakeOver(JsonUtil.GetJsonData(Session.EnterThemeData, RararIduvSpinRecord.Member));
        MachineSaver.Add(spinRecord.SaveDataOnExit);
        // The labels receive this helper before its panels are found, so their constructor can't
        // use the panels yet.
        Labels = new RararIduvBonusLabels(this);
        normal_panel = GameObject.Part("norma_panel");
        free_panel = GameObject.Part("free_panel");
        respin_panel = GameObject.Part("respin_panel");
        logo_parent = GameObject.Part("logo_role_loop_ani");
        SpineAnimation.CreateSpineItem("kanban_loop", logo_parent, loop: true, removeMask: true);
    }

    protected override void OnStart()
    {
        CollectBar = normal_panel.Part("collect_bar").Add<RararIduvCollectBarController>();
        Bubbles = normal_panel.Part("bubble_panel").Add<RararIduvBubbleController>();
    }

    public RotationController InitNormalPanel()
    {
        Show(normal_panel);
        var reels = InitColumns(normal_panel.Part("View"));
        PlaySystemThemeSiderBar.Current?.Show(.2f);
        return reels;
    }

    public RotationController InitFreePanel()
    {
        Show(free_panel);
        // Asked before InitColumns, which adds a missing controller; afterwards the answer would
        // be true on the first visit too.
        bool hasTurned = free_panel.Get<RotationController>() is not null;
        var reels = InitColumns(free_panel);
        if (hasTurned)
        {
            reels.ReSetContainer();
        }
        return reels;
    }

    public RotationController InitRespinPanel()
    {
        Show(respin_panel);
        UGUIOrder.AddUGUIOrder(respin_panel.Part("lock_group")).SetOrder(LockOrder);
        var reels = respin_panel.Part("View_3").GetOrAdd<RararIduvGridRotationController>();
        // The controller stays from one respin game to the next, so its old containers are cleared
        // before it is set up again.
        reels.DestroyContainers();
        reels.Initialize();
        return reels;
    }

    /// <summary>Ends when the screen is covered; the cover then leaves by itself.</summary>
    public IEnumerator FreeTransition()
    {
        var cover = Cover("xiaoxiong_zhuanchang", "free_transitions", 3);
        // Never shrinks the cover: a full-screen factor of 0.8 becomes 1, while 1.3 stays 1.3.
        cover.Scale = new Vector2(Math.Max(1, DynamicAdaptation.GetScaleVector3FullScreen(cover).Y));
        // The cover lives for 3 seconds, so the caller has about one and a half left to change the
        // panels beneath it.
        yield return Wait.Seconds(1.46f);
    }

    /// <inheritdoc cref="FreeTransition"/>
    public IEnumerator RespinTransition()
    {
        Cover("bonus_zhuanchang", "respin_transitions", 2);
        yield return Wait.Seconds(.9f);
    }

    public void SetLogoState(bool state) => logo_parent.Active = state;

    /// <param name="enterFree">No spin is under way yet.</param>
    public void RefreshFreeTimes(bool enterFree)
    {
        int all = Session.FreeSpinCount();
        var bar = free_panel.Part("times_left_bar");
        // With 10 spins and 7 left this shows 3 on entry, and 4 when a spin is under way.
        bar.SetNumber("current_times", all - Session.FreeSpinLeft() + (enterFree ? 0 : 1));
        bar.SetNumber("all_times", all);
    }

    /// <param name="position">In the free game the reels of the second half count on from 5.</param>
    /// <returns>The middle of the cell, in the world.</returns>
    public Vector2 GetFreeHitLinePosition(Position position)
    {
        var (panel, columns) = Session.IsFreeSpin() ? (free_panel, 10) : (normal_panel, 5);
        // Cells are numbered row by row: column 2 of row 1 is hit_line_7 in the normal game and
        // hit_line_12 in the free one, where column 7 of that row is hit_line_17.
        return panel.Part("hit_line_" + (position.Column + position.Row * columns)).WorldPosition;
    }

    public static void SetItemImageOrder(ItemImage itemImage)
    {
        Scenes.FindComponent<TopViewPort>()?.PopIntoFrontEnd(itemImage);
        // Done even when the scene has no TopViewPort, so the image is at least drawn over its
        // siblings.
        itemImage.Image.GameObject.SetAsLastSibling();
    }

    /// <summary>One of the scene's particle effects. It is read only once, since a spin may show dozens.</summary>
    public Template GetEffect(string name) =>
        _effects.TryGetValue(name, out var effect)
            ? effect
            : _effects[name] = Template.Capture(GetPoolObject(EffectPrefix + name)!);

    /// <summary>Opens a copy of one of the scene's popups.</summary>
    public GameObject CopyPopup(string name)
    {
        var popup = GetTopViewPrefab(name)!.Clone(TopView);
        // A copy of an inactive popup would be inactive too.
        popup.Active = true;
        return popup;
    }

    private static RotationController InitColumns(GameObject host)
    {
        // A series leaves its own layout in force.
        ThemeConfigPool.Instance.LoadThemeConfig();
        // Only a new controller is initialized; one from an earlier visit is returned as it
        // stands, and InitFreePanel resets its container itself.
        if (host.Get<RotationController>() is not { } reels)
        {
            reels = host.Add<RararIduvClassicRotationController>();
            reels.Initialize();
        }
        return reels;
    }

    private void Show(GameObject shown)
    {
        // Going through all three panels leaves just the wanted one active, whichever was shown
        // before.
        foreach (var panel in (GameObject[])[normal_panel, free_panel, respin_panel])
        {
            panel.Active = panel == shown;
        }
        GameObject.Part("theme_bg/day").Active = shown != respin_panel;
        GameObject.Part("theme_bg/dusk").Active = shown == respin_panel;
    }

    /// <summary>A clear picture over the whole screen, which takes all presses and carries the animation.</summary>
    private GameObject Cover(string animation, string sound, float seconds)
    {
        var cover = RovavPrefabs.NewImage(TopView).GameObject.Stretch();
        cover.Get<Image>()!.IsTouchable = true;
        cover.Add<Transition>();
        SpineAnimation.CreateSpineItem(animation, cover, loop: false, removeMask: true);
        // The removal is scheduled here, so callers need not clean up, but must do their work
        // under the cover within these seconds.
        cover.Destroy(seconds);
        RovavSoundPlayer.Instance?.Play(sound, cover);
        return cover;
    }
}
