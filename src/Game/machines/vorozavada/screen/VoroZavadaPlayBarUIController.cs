/*
 * Builds what surrounds the reels and switches it as the games change. OnCreate makes the dragon
 * and the collection bar, EnterFreeGame and EnterNormalGame create and remove the title and the
 * door, and HitRespin and EndRespin do the same for the counter. These changes go through
 * ShowHeadings, which sets what is visible. The state in VoroZavadaController picks the super
 * game's variants, so it must be set before a title or panel is created.
 */
using System.Numerics;
using static VELKRovav.vorozavada.VoroZavadaAssets;

namespace VELKRovav.vorozavada;

/// <summary>Holds all that stands around the reels, and shows what each game needs of it.</summary>
public class VoroZavadaPlayBarUIController : PlayBarUIController
{
    /// <summary>
    /// The free game's title; null until EnterFreeGame creates it and again after EnterNormalGame.
    /// </summary>
    private GameObject? title;

    public static new VoroZavadaPlayBarUIController? Instance =>
        PlayBarUIController.Instance as VoroZavadaPlayBarUIController;

    public Dragon? Dragon { get; private set; }

    public CollectionBar? Collection_Bonus { get; private set; }

    /// <summary>The counter of a series; none outside one.</summary>
    public RespinDisplay? Respins { get; private set; }

    /// <summary>There during a super game.</summary>
    public LongDoor? LongDoor { get; private set; }

    private static ThemeSession Session => ThemeSession.Instance;

    public override void OnRotationStart()
    {
        base.OnRotationStart();
        if (VoroZavadaController.IsMiniGame)
        {
            PlaySound("minigame_rotoation");
        }
        if (Session.HasReSpinLeft())
        {
            // OnRotationStoped stops this sound by the same source, TopView, so the two calls must
            // keep naming the same object.
            PlaySound("respin_spin", TopView);
            Respins?.CountDown();
        }
    }

    public override void OnRotationStoped(SpinResult? spinResult)
    {
        base.OnRotationStoped(spinResult);
        if (Session.IsInRespin())
        {
            RovavSoundPlayer.Instance?.Stop(TopView);
            // A result that is null or no HoldSpinResult counts as 0 bonus symbols.
            Respins?.UpdataGrandCount((spinResult as HoldSpinResult)?.Bonus_Count ?? 0);
        }
        if (VoroZavadaController.IsMiniGame)
        {
            RovavSoundPlayer.Instance?.Stop();
        }
    }

    public override void SwitchReSpin(SpinResult? spinResult)
    {
        Respins?.ResetRespin((spinResult as HoldSpinResult)?.Bonus_Count ?? 0);
        base.SwitchReSpin(spinResult);
    }

    public override void OnTotalBetChanged(int index) => Collection_Bonus?.ChangeCollectBarState();

    public override void EnterFreeGame()
    {
        base.EnterFreeGame();
        // A super game loads "dragonfiretitle_super" here, yet the child looked up below has the
        // same name in both templates.
        title = Create(NameOf("dragonfiretitle"), basePanel, "titile", new Vector2(0, 265));
        Glow(title?.Find("dragonfiretitle_ani"), "titleloop");
        // Has to follow the creation of the title, which it makes active along with the dragon.
        ShowHeadings(true);
        if (VoroZavadaController.IsSuperGame)
        {
            LongDoor = Create("door", view_2, "LongDoor")?.Add<LongDoor>();
        }
    }

    public override void EnterNormalGame()
    {
        // The references are dropped together with the objects. A null LongDoor is also what makes
        // VoroZavadaSpecialFeaturePlayer leave out the door.
        title?.Destroy();
        LongDoor?.GameObject.Destroy();
        (title, LongDoor) = (null, null);
        ShowHeadings(true);
    }

    public override TriggerFreeSpinCount? ShowTriggerFreeSpinCount(int freeCount)
    {
        // The panel is kept in freeSpinCountPanel, but the method returns null, so the caller gets
        // no view to work with.
        freeSpinCountPanel = OpenPanel("trigger_free");
        freeSpinCountPanel?.Add<VoroZavadaTriggerFreeSpinCount>();
        return null;
    }

    public override StatementFreeSpin? SettlementFreeSpinV2()
    {
        freeWinPanel = OpenPanel("statement_free");
        return freeWinPanel?.Add<VoroZavadaFreeSpinwinView>();
    }

    public void HitRespin(HoldSpinResult result)
    {
        ShowHeadings(false);
        Respins = new GameObject("respins", basePanel).Add<RespinDisplay>();
        Respins.Begin(result.Bonus_Count);
        // As first sibling the image comes before the rings of fire that VoroZavadaUI puts into
        // the same view_4.
        ImageHelper.CreateImage(
            "item_tiao_1", view_4!, Vector2.Zero, Prefix + "base__item_tiao_1").GameObject.SetAsFirstSibling();
    }

    public void EndRespin()
    {
        Respins?.GameObject.Destroy();
        Respins = null;
        // A series can also run within free spins, so the music goes back to that of the game it
        // interrupted.
        RovavMusicPlayer.Instance?.PlaySpecialBGM(Session.IsFreeSpin() ? "fg_bgm" : "bg_bgm");
        ShowHeadings(true);
    }

    /// <summary>The mini game takes the place of everything else.</summary>
    public void ChangeNormalUIState(bool IsShow)
    {
        // This hides the collection bar and the title with their parent. The dragon hangs on
        // GameObject instead of basePanel, so it needs the ShowHeadings call below.
        basePanel?.Active = IsShow;
        JackPotUIController.instance?.GameObject.Active = IsShow;
        ShowHeadings(IsShow);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Add<VoroZavadaMiniGame>();
        Collection_Bonus =
            Create("collection", basePanel, "Collection_Bonus", new Vector2(0, 167))?.Add<CollectionBar>();
        // The vertical offset follows the window: at a scale of 1.5 it is -40 * 1.5 = -60.
        Dragon = Create("vorozavada", GameObject, "vorozavadaAni",
            new Vector2(-30, -40 * VoroZavadaPlayingScene.TargetScale()))
            ?.Add<Dragon>();
        MachineVisit.Current.ScatterLoops = 3;
    }

    /// <summary>The dragon, and below it the bar or the free game's title.</summary>
    private void ShowHeadings(bool areShown)
    {
        Dragon?.GameObject.Active = areShown;
        title?.Active = areShown;
        // The bar needs both conditions, so it stays hidden when a series ends inside free spins.
        Collection_Bonus?.GameObject.Active = areShown && !Session.IsFreeSpin();
    }

    private GameObject? OpenPanel(string name) => Create(NameOf(name), TopView);

    /// <summary>The super game has signs and panels of its own.</summary>
    private static string NameOf(string name) => VoroZavadaController.IsSuperGame ? name + "_super" : name;
}
