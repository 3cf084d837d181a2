/*
 * Runs a series of respins over the reels and hands its held symbols to Settle. CreateRespin
 * builds the object, and OnCreate copies the starting spin onto a grid with its own rotation
 * controller. From there timers drive a loop: StartNextSpin turns the cells, StopRotation gives
 * them the stored result, and OnRotationStoped sets the counter and schedules the next start. When
 * currentRespinCount reaches respinCount, EndRespin sorts allFeature and settles it. Close gives
 * the reels their old controller back. The static Instance tells other classes that a series runs.
 */
using System.Globalization;
using static VELKRovav.zedazazovar.ZedaZazovarAssets;

namespace VELKRovav.zedazazovar;

/// <summary>
/// A series on a grid that lies over the reels. The server has sent it whole with the spin that started it; here its
/// respins are shown, and then every held symbol is collected.
/// </summary>
public partial class ZedaZazovarRespinController : Component
{
    /// <summary>
    /// The counter starts here and returns here after a new symbol. It is only shown: respinCount
    /// decides when the series ends.
    /// </summary>
    private const int FullCount = 3;
    private const int LastId = 30;
    private const int CoveredCellId = 1;
    private const float FirstPause = 1;
    private const float TurnSeconds = 1.5f;
    private const float NextPause = 2;
    private const float SideBarSeconds = .2f;

    private static ZedaZazovarRespinController? _instance;

    private RotationController? originRotationController;
    private RotationController respinRotationController = null!;
    private Text? label_count;
    private ParticleEffect? ptc_respin_reset;
    private ParticleEffect? ptc_frame_reset;

    /// <summary>None while no series runs.</summary>
    public static ZedaZazovarRespinController? Instance => _instance.OrNull();

    /// <summary>Respins started so far.</summary>
    public int currentRespinCount { get; private set; }

    /// <summary>The respins of the whole series.</summary>
    public int respinCount { get; private set; }

    /// <summary>What the counter shows.</summary>
    public int respinLeft { get; private set; } = FullCount;

    /// <summary>Every held symbol so far, those that started the series first.</summary>
    public List<ZedaZazovarFeature> allFeature { get; } = [];

    private static ThemeSession Session => ThemeSession.Instance;

    private static BottomBarUIController? BottomBar => BottomBarUIController.Instance;

    public static void CreateRespin()
    {
        if (Instance is not null)
        {
            LumexDebug.LogError("ZedaZazovarRespinController is already exist!");
            return;
        }
        Create("respin", PlayBarUIController.Instance?.basePanel)?.Add<ZedaZazovarRespinController>();
    }

    protected override void OnCreate()
    {
        _instance = this;
        AnimationChain.GetInstance()?.Stop();
        // Kept before the grid takes over, as Close needs it to hand control back to the reels.
        originRotationController = RotationController.Instance;
        PlayEffects();
        // Session.SpinResult must still be the spin that started the series; a result of another
        // type makes the cast fail.
        var trigger = (ZedaZazovarSpinResult)Session.SpinResult!;
        allFeature.AddRange(trigger.currentFeatureList);
        respinRotationController = GameObject.Part("respin_view").Add<ZedaZazovarGridRotationController>();
        respinRotationController.Initialize();
        // The grid gets its own item list but shares the trigger's feature list. allFeature is a
        // separate copy, so later symbols don't get into the trigger's result.
        respinRotationController.ResetResult(
            new ZedaZazovarSpinResult(CreateInitItemList(trigger)) { currentFeatureList = trigger.currentFeatureList });
        ThemeController.Instance?.SetRotationController(respinRotationController);
        respinCount = Session.ReSpinCount;
        label_count = GameObject.Find("respin_count")?.Find("label_count")?.Get<Text>();
        ShowRespinLeft(FullCount);
        CallLater(StartNextSpin, FirstPause);
        ptc_respin_reset = FindEffect(GameObject, "ptc_respin_reset");
        ptc_frame_reset = FindEffect(GameObject, "ptc_frame");
        RovavMusicPlayer.Instance?.PlayRespinBGM();
    }

    /// <summary>
    /// Clearing this lets ZedaZazovarNormalUILogicController start ordinary spins again, as it
    /// refuses them while Instance is set.
    /// </summary>
    protected override void OnDestroy() => _instance = null;

    /// <summary>All cells stand.</summary>
    public void OnRotationStoped()
    {
        BottomBar?.CloseSpin();
        // The last respin shows 0 even if it brought a symbol. StartNextSpin is still scheduled,
        // sees the same count and ends the series.
        if (currentRespinCount >= respinCount)
        {
            // A full grid ends a series early.
            ShowRespinLeft(0);
        }
        else if (GetSpinResult().currentFeatureList.Count > 0)
        {
            ShowRespinLeft(FullCount);
            ptc_respin_reset.OrNull()?.Play();
            ptc_frame_reset.OrNull()?.Play();
            PlaySound("respin_reset", label_count?.GameObject);
        }
        CallLater(StartNextSpin, NextPause);
    }

    private void PlayEffects() => Decorate("ZedaZazovarRespinController Create Light Animation Failed", () =>
    {
        PlayFrames(GameObject.Find("light_left")?.Get<Image>(), "light", .5f);
        PlayFrames(GameObject.Find("light_right")?.Get<Image>(), "light", .5f);
    });

    /// <summary>The reels' symbols, of which only the held ones may look held.</summary>
    private static List<List<Item>> CreateInitItemList(ZedaZazovarSpinResult trigger)
    {
        var config = ThemeConfigPool.GetCurrentConfig()!;
        return [.. Enumerable.Range(0, config.Columns).Select(column =>
            Enumerable.Range(0, config.Rows).Select(row => GetInitItem(trigger, column, row)).ToList())];
    }

    private static Item GetInitItem(ZedaZazovarSpinResult trigger, int column, int row)
    {
        var shown = trigger.GetItemList(column)[row];
        int id = shown.symbol.ItemID;
        if (trigger.FindFeature(column, row) is not null)
        {
            // In a column between two symbols the lower one is drawn in the middle, and here in its own cell again.
            return HeldSymbols.IsHeld(id) ? shown : ItemOf(HeldSymbols.MoneyId);
        }
        if (id == ZedaZazovarThemeController.EMPTY_ITEM_ID)
        {
            return ItemOf(CoveredCellId);
        }
        // A column that rests between two symbols has a copy of the lower one in the middle. Of a
        // held symbol, only the lower cell is in the feature list, so the copy ends up here and is
        // redrawn until its id is an ordinary one from 1 to 30.
        while (HeldSymbols.IsHeld(id))
        {
            id = Chance.Next(1, LastId + 1);
        }
        return id == shown.symbol.ItemID ? shown : ItemOf(id);
    }

    private static Item ItemOf(int id) => new(RovavResourcesLoader.GetSymbol(id));

    private void StartNextSpin()
    {
        if (currentRespinCount >= respinCount)
        {
            EndRespin();
            return;
        }
        // Taken before each turn, so symbols that came with the previous respin are among the
        // fixed cells.
        Session.FixedUnitID = GetFixedUnitId();
        ShowRespinLeft(respinLeft - 1);
        // Raised before StopRotation reads the result: entry 0 is the spin that started the
        // series, so the first respin needs 1.
        currentRespinCount++;
        BottomBar?.RefreshButton(SpinBtnState.STOP_DISABLE);
        respinRotationController.StartRotation();
        CallLater(StopRotation, TurnSeconds);
        PlaySound("respin_count_reduce", label_count?.GameObject);
    }

    private void StopRotation()
    {
        var result = GetSpinResult();
        allFeature.AddRange(result.currentFeatureList);
        LumexDebug.Log(string.Join(", ", result.currentFeatureList));
        respinRotationController.StopRotation(result);
    }

    private ZedaZazovarSpinResult GetSpinResult() =>
        (ZedaZazovarSpinResult)((ZedaZazovarSpinResultList)Session.SpinResultList!).GetRespinResult(
            currentRespinCount)!;

    /// <summary>
    /// Numbers the cells row by row: with 5 columns, column 2 in row 1 gives 2 + 1 * 5 = 7.
    /// </summary>
    private List<int> GetFixedUnitId() =>
        [.. allFeature.Select(
            feature => feature.Pos.Column + feature.Pos.Row * ThemeConfigPool.GetCurrentConfig()!.Columns)];

    /// <summary>
    /// The count goes on even when the label is missing.
    /// </summary>
    private void ShowRespinLeft(int left)
    {
        respinLeft = left;
        label_count?.Value = left.ToString(CultureInfo.InvariantCulture);
    }

    private void EndRespin()
    {
        // Sorts by column, then row, so (0, 2) comes before (1, 0). ZedaZazovarThemeController
        // takes the performers' games by a running index, so this order must match that of
        // FeatureResults.
        allFeature.Sort();
        LumexDebug.Log(string.Join(", ", allFeature));
        Session.FixedUnitID = [];
        StartRoutine(Settle(allFeature));
        RovavMusicPlayer.Instance?.SetMusicVolumn();
    }

    private void Close()
    {
        ThemeController.Instance?.SetRotationController(originRotationController!);
        AnimationChain.GetInstance()?.ResetAnimationState();
        PlaySystemThemeSiderBar.Current?.Show(SideBarSeconds);
        RovavMusicPlayer.Instance?.PlayNormalBGM();

        // The series must be over and gone before a run of auto spins goes on.
        GameObject.DestroyNow();
        UILogicController.Instance?.EndRespin();
    }
}
