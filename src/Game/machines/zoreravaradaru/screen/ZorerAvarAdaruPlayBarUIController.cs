/*
 * Draws and updates the displays above the reels. Init passes to EnterGame, which asks the session
 * whether free spins are running and lets the machine set up that game. No winnings are kept here:
 * the texts are written from fields of the machine such as next_win_coins and free_bonus_coins, so
 * a caller changes the field first and then calls the method that redraws it. The Create and
 * Destroy methods work in pairs on the same fields, and the updates between them do nothing while
 * their display is absent.
 */
using System.Globalization;
using System.Numerics;
using VELKPS;
using static VELKRovav.zoreravaradaru.ZorerAvarAdaruAssets;

namespace VELKRovav.zoreravaradaru;

/// <summary>
/// What stands above the reels: the bowl in the base game, the sum of the gold coins in free spins, and the coins, the
/// total and the respins left in a series.
/// </summary>
public class ZorerAvarAdaruPlayBarUIController : BowlPlayBarUIController
{
    /// <summary>
    /// The number a new hint shows; from then on AddRespinTimes only adds to what the counter
    /// holds.
    /// </summary>
    private const int FirstRespins = 6;
    private const float BowlY = 177;
    private const float CenterY = 420;
    private const float HintY = 198;

    /// <summary>The hint keeps its size where the plane of the reels is shrunk by this.</summary>
    private const float PlaneScale = .92f;

    /// <summary>
    /// The Destroy methods leave these fields set, so later reads go through OrNull instead of
    /// trusting the reference.
    /// </summary>
    private GameObject? respin_center;
    private GameObject? respin_hint;
    private Figure? respin_hint_spine;
    private RespinCounter? respin_left;
    private GameObject? freespin_center;

    public static new ZorerAvarAdaruPlayBarUIController? Instance =>
        PlayBarUIController.Instance as ZorerAvarAdaruPlayBarUIController;

    /// <summary>Gold coins fly here.</summary>
    public Figure? freespin_center_spine { get; private set; }

    protected override string StateKey => "zoreravaradaru_state_agate";

    private static ZorerAvarAdaru Machine => ZorerAvarAdaru.Instance!;

    private static ThemeSession Session => ThemeSession.Instance;

    public override void Init()
    {
        base.Init();
        EnterGame();
    }

    /// <summary>
    /// Runs at the end of Init, and again from the scene's SetStaticUI if a bar exists by then, so
    /// both ways into a game take the same branch.
    /// </summary>
    public void EnterGame()
    {
        if (Session.IsFreeSpin())
        {
            Machine.OnEnterFree();
        }
        else
        {
            Machine.OnEnterNormal();
        }
    }

    /// <summary>Each spin of a series is counted when it starts.</summary>
    public override void OnRotationStart()
    {
        base.OnRotationStart();
        // Spins outside a series must leave the counter alone; within one, 6 becomes 5 as the
        // reels start.
        if (Session.HasReSpinLeft())
        {
            AddRespinTimes(-1);
        }
    }

    /// <summary>There is no panel: the gold coins have played, and the next free spin starts.</summary>
    public override void ShowRetriggerPanelV2(SpinResult result) => UILogicController.Instance?.SwitchFreeScene();

    public void DrawAgate()
    {
        // A bowl already in place is kept, so repeated calls don't stack a second one on it.
        if (Agate is null)
        {
            DrawAgate(Path_Frame_Agate, BowlY, place: 1);
        }
    }

    /// <param name="index">Of the wild's cell, row by row from 1.</param>
    public void PlayAgateCollectAni(int index)
    {
        // The trail is made on the bowl's target and named by the cell, so index 4 plays
        // "tailling_4". Without a bowl or a trail the method ends here, and the coin isn't counted
        // either.
        if (Agate is not { } bowl
            || SpineAnimation.CreateSpineItem("tailling_" + index, bowl.Part("target"), loop: false) is not { } trail)
        {
            return;
        }
        trail.GameObject.SetParent(TopView, keepWorldPlace: true);
        PlaySound("wild_collect", trail.GameObject);
        trail.GameObject.Destroy(2);
        CountCoin();
        // The feedback comes after one second, while the trail, which lives for two, is still
        // there.
        CallLater(PlayCollectFeedback, 1);
    }

    public void RespinBG()
    {
        ShowPicture("theme_bg", Path_Respin_bg);
        ShowPicture("item_bg", Path_Respin_play_frame);
    }

    /// <summary>
    /// Nothing is destroyed: the two pictures that RespinBG replaced are set again from the current
    /// theme's configuration.
    /// </summary>
    public void DestoryRespinBG()
    {
        var ui = ThemeConfigPool.GetCurrentConfig()!.UI;
        ShowPicture("theme_bg", ui.Background);
        ShowPicture("item_bg", ui.spin_background.Image);
    }

    public void CreateRespinCenter()
    {
        if (CreateCenter(Path_Respin_Center) is not { } center)
        {
            return;
        }
        respin_center = center;
        SpineAnimation.CreateSpineItem("rs_coin_main", center.Part("show_bonus"), loop: true, removeMask: true);
        center.SetText("each_coins", Format(Machine.each_win_coins));
        // The sum starts at the value of one coin, so with 500 for each coin the center first
        // shows 500. It must be set before AddRspinBonusCount writes it, and Ani_RespinBigWin
        // later builds the series' total on it.
        Machine.next_win_coins = Machine.each_win_coins;
        AddRspinBonusCount();
    }

    /// <summary>Shows how many coins lie on the grid, and what the series has won.</summary>
    public void AddRspinBonusCount()
    {
        if (respin_center.OrNull() is { } center)
        {
            center.SetText("bonus_count", Session.FixedUnitID.Count.ToString(CultureInfo.InvariantCulture));
            center.SetText("next_coins", Format(Machine.next_win_coins));
        }
    }

    public void DestroyRespinCenter() => respin_center.OrNull()?.DestroyNow();

    /// <summary>
    /// The hint is scaled by 1 / .92, about 1.087, which cancels a plane shrunk to .92, since 1.087
    /// × .92 is 1.
    /// </summary>
    public void CreateRespinHint()
    {
        if (Create(Path_Respin_Hint, basePanel) is not { } hint)
        {
            return;
        }
        (hint.Position, hint.Scale) = (new Vector2(0, HintY), new Vector2(1 / PlaneScale));
        (respin_hint, respin_left) = (hint, hint.Add<RespinCounter>());
        respin_left.Label = hint.Find("respin_left")?.Get<Text>();
        respin_left.Show(FirstRespins);
        respin_hint_spine = SpineAnimation.CreateSpineItem("respin_select_loop", hint, loop: true);
    }

    /// <summary>
    /// The change is relative: 5 with 1 gives 6, and 5 with -1 gives 4. Without a hint nothing
    /// happens.
    /// </summary>
    public void AddRespinTimes(int times)
    {
        // One that is won as the grid fills up is never played.
        if (respin_left.OrNull() is { } counter && !Session.IsLastRespin())
        {
            counter.Show(counter.ReSpinLeft + times);
        }
    }

    /// <summary>
    /// Plays the figure only; the number itself is changed by AddRespinTimes.
    /// </summary>
    public void IncreaseRespinCount() =>
        respin_hint_spine.OrNull()?.PlayThenLoop("respin_select", "respin_select_loop");

    public void DestroyRespinHint() => respin_hint.OrNull()?.DestroyNow();

    public void CreateFreespinCenter()
    {
        if (freespin_center != null || CreateCenter(Path_Free_Center) is not { } center)
        {
            return;
        }
        freespin_center = center;
        freespin_center_spine = SpineAnimation.CreateSpineItem("fg_coin_main", center.Part("show_bonus"), loop: true,
            removeMask: true);
        // Only a bet exactly at the highest level lights the grand part; every other level lights
        // the minor one.
        bool isGrand = ZorerAvarAdaru.GetCurrentBetLevel(Session.TotalBets) == ZorerAvarAdaru.HighestLevel;
        center.Part(isGrand ? "grand" : "minor").Active = true;
        center.SetText("each_coins", Format(Machine.free_each_coins));
        // Writes the sum the machine holds now, so a center made in the middle of free spins
        // doesn't start with an empty text.
        AddFreepinBonusWin();
    }

    public void AddFreepinBonusWin() =>
        freespin_center.OrNull()?.SetText("show_bonus_win", Format(Machine.free_bonus_coins));

    /// <summary>A gold coin has arrived.</summary>
    public void PlayCoinLight() => freespin_center_spine.OrNull()?.PlayThenLoop("fg_coin_main_collect", "fg_coin_main");

    public void DestroyFreespinCenter() => freespin_center.OrNull()?.DestroyNow();

    public override void SwitchToGridRotation(SpinResult result)
    {
        base.SwitchToGridRotation(result);
        // GetOrAdd keeps a single port on the view however often the grid is shown.
        view_4!.GetOrAdd<TopViewPort>();
    }

    private GameObject? CreateCenter(string template)
    {
        // The center is placed under basePanel first, so that CenterY is measured there, and only
        // then moved to this object with its place on screen kept. Changing the parent first would
        // measure the height from elsewhere. If the template gives nothing, null is returned and
        // the callers stop.
        var center = Create(template, basePanel);
        center?.Position = new Vector2(0, CenterY);
        center?.SetParent(GameObject, keepWorldPlace: true);
        center?.SetAsFirstSibling();
        return center;
    }

    private static void ShowPicture(string part, string key)
    {
        if (Scenes.Find(part)?.Get<Image>() is { } image)
        {
            // Both sprites are set, since an override left from before would hide the new picture.
            // The size is then taken anew because the pictures may differ in size.
            image.Sprite = image.OverrideSprite = RovavResourcesLoader.GetSprite(key);
            image.SetNativeSize();
        }
    }
}
