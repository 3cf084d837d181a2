/*
 * Finds the reel views, the spin area and the texts by name, and opens the panels of the free game
 * above them. OnCreate does the lookups and subscribes to static actions of UILogicController,
 * which also attaches the spin and bet handlers to its own events and calls the layout switches. A
 * panel method instantiates a shared or a machine's own template under TopView and adds the
 * component class that RovavClasses names for it. Counts and wins are read from ThemeSession at
 * that moment, so the session must be up to date first. Missing objects and templates stay null
 * and are passed over.
 */
using System.Collections;
using VELKModel;

namespace VELKRovav;

/// <summary>
/// The frame of the reels of a machine on the older framework: their views, and the panels of the free game over them.
/// Machines fill in what is empty here.
/// </summary>
public class PlayBarUIController : Component
{
    private const string SharedTrigger = "rovav/themebase/prefabs/trigger_free";
    private const string SharedStatement = "rovav/themebase/prefabs/statement_free";
    /// <summary>
    /// Only the end of a path: GetOwnPanel puts the theme's resource name before it, hence the
    /// leading slash. The two shared paths above are complete.
    /// </summary>
    private const string OwnTrigger = "/prefabs/trigger_free";

    private static PlayBarUIController? _instance;

    public static PlayBarUIController? Instance => _instance.OrNull();

    // The panels made last; they close themselves.
    public GameObject? choosePanel { get; protected set; }

    /// <summary>
    /// Holds the shared panel or the machine's own, depending on the branch in
    /// ShowTriggerFreeSpinCount; a retrigger shown by ShowRetriggerPanel replaces it too.
    /// </summary>
    public GameObject? freeSpinCountPanel { get; protected set; }

    public GameObject? freeWinPanel { get; protected set; }

    public GameObject? freeRetriggerPanel { get; protected set; }

    // The machine's own panels are looked up on first use, so a machine needs only those that it shows.
    public Template? FreeSpinWinView { get => field ??= GetOwnPanel("/prefabs/statement_free"); protected set; }

    /// <summary>
    /// A template that was found is kept. A failed lookup leaves null, so the next read tries
    /// again.
    /// </summary>
    public Template? FreeSpinRetriggerPanel
    {
        get => field ??= GetOwnPanel("/prefabs/extra_trigger_free");
        protected set;
    }

    public Template? FreeSpinCountPanel { get => field ??= GetOwnPanel(OwnTrigger); protected set; }

    public Text? RetriggerText { get; protected set; }

    public GameObject? basePanel { get; protected set; }

    /// <summary>Above the reels and the bars.</summary>
    public GameObject? TopView { get; protected set; }

    public GameObject? PlayPlane { get; protected set; }

    /// <summary>The columns.</summary>
    public GameObject? view_1 { get; protected set; }

    /// <summary>Symbols lifted above the columns.</summary>
    public GameObject? view_2 { get; protected set; }

    /// <summary>The single cells.</summary>
    public GameObject? view_3 { get; protected set; }

    /// <summary>Symbols lifted above the cells.</summary>
    public GameObject? view_4 { get; protected set; }

    /// <summary>A press on the reels spins too.</summary>
    public Button? view_spin_btn { get; protected set; }

    private static RovavClasses Classes => RovavClasses.GetDefault()!;

    protected override void OnCreate()
    {
        _instance = this;
        InitUIHolder();
        // Removing a handler that isn't subscribed does nothing, so this just keeps a second
        // subscription from adding up.
        RemoveEvents();
        // UILogicController.InitEvent attaches the same method to the controller's own event, and
        // a bet change raises both; an override must bear being run twice with the same index.
        UILogicController.AC_OntotalBetChanged += OnTotalBetChanged;
        UILogicController.AC_EnterNormalGame += EnterNormalGame;
        UILogicController.AC_EnterFreeGame += EnterFreeGame;
    }

    protected override void OnStart() => Init();

    /// <summary>
    /// The actions are static and outlive this component; a handler left in them would keep it
    /// referenced and still be called.
    /// </summary>
    protected override void OnDestroy()
    {
        _instance = null;
        RemoveEvents();
    }

    private void RemoveEvents()
    {
        UILogicController.AC_OntotalBetChanged -= OnTotalBetChanged;
        UILogicController.AC_EnterNormalGame -= EnterNormalGame;
        UILogicController.AC_EnterFreeGame -= EnterFreeGame;
    }

    public virtual void Init()
    {
    }

    /// <summary>
    /// An override should call the base first, since the properties are filled here. A name that
    /// isn't found leaves its property null.
    /// </summary>
    public virtual void InitUIHolder()
    {
        RetriggerText = GameObject.Find("retrigger_text")?.Get<Text>();
        basePanel = GameObject.Find("Base_Plane");
        TopView = TransformHelper.FindFromRoot(GameObject, "TopView");
        PlayPlane = GameObject.Find("playPlane");
        view_1 = GameObject.Find("View");
        view_2 = GameObject.Find("View_2");
        if (view_2 is not null)
        {
            // FixItems later finds this layer by its type, so without a "View_2" it may have
            // nowhere to put its copies.
            GameObjectHelper.AddComponent<TopViewPort>(view_2, AddComponentType.Replace);
        }
        view_3 = GameObject.Find("View_3");
        view_4 = GameObject.Find("View_4");
        view_spin_btn = GameObject.Find("view_spin_btn")?.Get<Button>();
        // The controller is looked up at each press, because base and free game replace each
        // other's controller while the button stays.
        view_spin_btn?.Clicked += () => UILogicController.Instance?.SpinOnClick();
        // Has to come last: it reads the button, both views and the base panel found above.
        FitSpinArea();
    }

    /// <summary>
    /// Lays <see cref="view_spin_btn"/> over the reels. A machine whose reels change their size calls it again.
    /// </summary>
    protected void FitSpinArea()
    {
        if (view_spin_btn is not null)
        {
            // The columns take precedence over the cells, and with neither the button keeps its
            // own size. With a view_1 of 900 by 500 and a base panel scaled to 0.8, the button
            // gets the size 900 by 500 and the scale 0.8.
            view_spin_btn.GameObject.Size = (view_1 ?? view_3)?.Size ?? view_spin_btn.GameObject.Size;
            view_spin_btn.GameObject.WorldPosition = (view_1 ?? view_3 ?? view_spin_btn.GameObject).WorldPosition;
            view_spin_btn.GameObject.Scale = basePanel?.Scale ?? view_spin_btn.GameObject.Scale;
        }
    }

    private static Template? GetOwnPanel(string name) =>
        RovavResourcesLoader.ThemeResourcesLoader?.GetGameObject(ThemeManager.GetInstance()
            .GetThemeResourcesName() + name);

    /// <summary>
    /// A null template gives a null panel, which is why callers go on with "?.".
    /// </summary>
    private GameObject? Open(Template? template) => template?.Instantiate(TopView);

    /// <summary>Panels of the house, which a machine may have in its own look.</summary>
    protected virtual GameObject? OpenShared(string name) => Open(RovavResourcesLoader.BaseResourcesLoader?.GetGameObject(name));

    public virtual void OnRotationStart()
    {
        // While respins are left within a free game, the text stays as it is.
        if (ThemeSession.Instance.IsFreeSpin() && !ThemeSession.Instance.HasReSpinLeft())
        {
            RefreshFreeTimeText();
        }
    }

    /// <summary>
    /// Reached only after a spin with a result: the controller returns before raising its event
    /// when the spin failed.
    /// </summary>
    public virtual void OnRotationStoped(SpinResult? spinResult) => SetGameOverText();

    /// <summary>Called twice for each change.</summary>
    public virtual void OnTotalBetChanged(int index)
    {
    }

    /// <summary>
    /// By default GetFixedItems is empty, so this only removes the copies of the spin before. A
    /// machine with respins overrides that list, not this method.
    /// </summary>
    public virtual void SwitchReSpin(SpinResult? spinResult) => FixItems(GetFixedItems(spinResult));

    /// <summary>Holds copies of symbols above the reels while those turn.</summary>
    public virtual void FixItems(List<Position> itemListPos)
    {
        if (Scenes.FindComponent<TopViewPort>() is not { } layer)
        {
            return;
        }
        // The old copies go first, or each respin would stack new ones on them. A position without
        // a symbol is skipped below.
        layer.DestroyFixedItemImages();
        foreach (var position in itemListPos)
        {
            if (RotationController.Instance?.GetItemImage(position) is { } itemImage)
            {
                layer.CreateSymbol(itemImage);
            }
        }
    }

    /// <summary>What stands still in the machine's respins.</summary>
    public virtual List<Position> GetFixedItems(SpinResult? spinResult) => [];

    public virtual void RefreshRetriggerTimes()
    {
        if (RetriggerText is not null)
        {
            int count = ThemeSession.Instance.RetriggerCount();
            // A count of 2 gives "Retrigger + 2"; 0 empties the text.
            RetriggerText.Value = count >= 1 ? "Retrigger + " + count : "";
        }
    }

    public virtual void SetLineText(IHitLine? hitLine)
    {
    }

    public virtual void RefreshFreeTimeText()
    {
    }

    /// <summary>Free spins were won. With several awards to choose from, the machine's own panel offers them.</summary>
    public virtual void ShowFreeTriggerPanel(SpinResult result)
    {
        // Here the retrigger count tells whether there is a choice: below 1 the free spin count is
        // shown directly, from 1 on the choice panel opens.
        if (ThemeSession.Instance.RetriggerCount() < 1)
        {
            ShowTriggerFreeSpinCount(ThemeSession.Instance.FreeSpinCount());
        }
        else
        {
            OpenChoice();
        }
    }

    public virtual TriggerFreeSpinCount? ShowTriggerFreeSpinCount(int freeCount)
    {
        // These machines show their own panel with their own component. The branch doesn't use
        // freeCount, so that component has to get the number itself.
        if (Classes.IsTransplantTheme())
        {
            var type = Classes.GetTriggerFreeSpin();
            // Only logged; the panel still opens with that component.
            if (type == typeof(TriggerFreeSpinManager))
            {
                LumexDebug.LogError(
                    $"Nothing starts the free game: {Classes.GetType().Name} names no panel with a button in "
                    + $"{nameof(RovavClasses.GetTriggerFreeSpin)}, such as {nameof(CountFreeSpinPanelManager)}.");
            }
            freeSpinCountPanel = Open(FreeSpinCountPanel);
            // The component is added in either case, but the caller gets null if it isn't a
            // TriggerFreeSpinCount.
            return freeSpinCountPanel?.Add(type) as TriggerFreeSpinCount;
        }
        RovavSoundPlayer.Instance?.PlayFreespinStart();
        return OpenCount(freeCount);
    }

    /// <summary>
    /// Takes the number from this spin's result, not the session's count, and plays no start sound.
    /// </summary>
    public virtual TriggerFreeSpinCount? ShowRetriggerPanel(SpinResult result) => OpenCount(result.FreeSpinCount);

    private TriggerFreeSpinCount? OpenCount(int count)
    {
        freeSpinCountPanel = OpenShared(SharedTrigger);
        var panel = freeSpinCountPanel?.Add(Classes.GetTriggerFreeSpinCount()) as TriggerFreeSpinCount;
        // Set after the component is added, so its creation can't rely on the count yet.
        panel?.SetFreeSpinCount(count);
        return panel;
    }

    public virtual void ShowRetriggerPanelV2(SpinResult result)
    {
        RovavSoundPlayer.Instance?.PlayReTriggerSound();
        freeRetriggerPanel = Open(FreeSpinRetriggerPanel);
        freeRetriggerPanel?.Add(Classes.GetRetriggerFreeSpin());
    }

    public virtual void ShowChooseFreePanel()
    {
        RefreshRetriggerTimes();
        OpenChoice();
        StartRoutine(RefreshOnceChosen());
    }

    private IEnumerator RefreshOnceChosen()
    {
        // Read before the wait begins, so that any change from it counts as the choice. If 2
        // becomes 1, the text turns from "Retrigger + 2" to "Retrigger + 1"; without a change the
        // routine keeps waiting.
        int waiting = ThemeSession.Instance.RetriggerCount();
        yield return Wait.While(() => ThemeSession.Instance.RetriggerCount() == waiting);
        RefreshRetriggerTimes();
    }

    private void OpenChoice()
    {
        // The same template path as FreeSpinCountPanel, but looked up anew each time, so a
        // template set there by a subclass has no effect here.
        choosePanel = Open(GetOwnPanel(OwnTrigger));
        choosePanel?.Add(Classes.GetTriggerFreeSpin());
    }

    /// <summary>Shows what the free game has won.</summary>
    public virtual FreeSpinWinView? SettlementFreeSpin()
    {
        freeWinPanel = OpenShared(SharedStatement);
        var view = freeWinPanel?.Add(Classes.GetFreeSpinWinView()) as FreeSpinWinView;
        // The total is read now, so the session's wins must not be cleared before this call.
        view?.InitFreeSpinWinView(ThemeSession.Instance.TotalWins);
        return view;
    }

    /// <summary>The same with the machine's own panel.</summary>
    public virtual StatementFreeSpin? SettlementFreeSpinV2()
    {
        // FreeSpinWinView is the template property here, while the cast in SettlementFreeSpin
        // means the class of that name. No total is handed over; the added component has to fetch
        // it.
        freeWinPanel = Open(FreeSpinWinView);
        return freeWinPanel?.Add(Classes.GetFreeStatementFreeSpin()) as StatementFreeSpin;
    }

    public virtual void SetGameOverText()
    {
    }

    public virtual void EnterFreeGame() => RefreshFreeTimeText();

    public virtual void EnterNormalGame()
    {
    }

    public virtual void SwitchToGridRotation(SpinResult result) => ShowViews(isGrid: true);

    public virtual void SwitchToClassicRotation(SpinResult result)
    {
        // Only the children go. The rotation controller sits on view_3 itself and remains for the
        // next switch to the grid.
        view_3?.DestroyChildrenNow();
        view_4?.DestroyChildrenNow();
        ShowViews(isGrid: false);
    }

    /// <summary>
    /// Views 1 and 2 belong to the columns, 3 and 4 to the cells; exactly one pair is active
    /// afterwards, as far as its views exist.
    /// </summary>
    private void ShowViews(bool isGrid)
    {
        foreach (var (view, isShown) in ((GameObject?, bool)[])
            [(view_1, !isGrid), (view_2, !isGrid), (view_3, isGrid), (view_4, isGrid)])
        {
            if (view is not null)
            {
                view.Active = isShown;
            }
        }
    }

    /// <summary>
    /// UILogicController asks for this right after the switch and hands it on without a null check,
    /// so a machine with both layouts needs the component on the view itself; the same holds for
    /// the columns.
    /// </summary>
    public virtual RotationController? GetGridRotationController() => view_3?.Get<RotationController>();

    public virtual RotationController? GetClassicRotationController() => view_1?.Get<RotationController>();

    public virtual bool IsShowRetriggerPanel(SpinResult result) => true;

    /// <summary>Shows nothing. Machines still tell it what would stand under the reels.</summary>
    public void SetBottomText(string text)
    {
    }

    // The game doesn't use what follows; the names are given.

    public virtual void SetTopTextPosition()
    {
    }

    public virtual void SetBottomTextPosition()
    {
    }

    public void RefreshBetMultiplierText()
    {
    }

    public void MoveTextsToLastSibling()
    {
    }

    public void ResetLabelsParent(GameObject parent)
    {
    }

    public void HideView()
    {
    }

    public void ShowView()
    {
    }
}
