using System.Numerics;
using VELKRovav;

namespace VELKFunction.MiniGameRotation;

/// <summary>
/// The reels of a small machine inside a side game. They have a visit of their own, so they turn in the lobby as well as
/// over a running machine. Add it to a visible window that cuts off what lies outside, and call
/// <see cref="Initialize"/>.
/// </summary>
public abstract class MiniGameClassicRotationController : ReelController
{
    /// <summary>All reels stand.</summary>
    public event Action<SpinResult?>? Event_OnRotateStop;

    private MachineVisit _visit = null!;

    public sealed override MachineVisit Visit => _visit;

    public ThemeConfig themeConfig => Visit.Configuration!;

    protected override void OnCreate()
    {
        _visit = new MachineVisit
        {
            Configurations = { normalThemeConfig = ReadConfig() },
            Session = new MiniGameSession(this),
        };
        rotationRules = CreateRules();
    }

    public abstract Symbol GetSymbol(int itemID);

    public abstract Sprite? GetSymbolSprite(int itemID);

    /// <summary>A symbol that passes by while the reels turn.</summary>
    public abstract int GetRandomItemId();

    /// <summary>A column has run past its place and bounces back.</summary>
    public virtual void OnColumnLanded(int column)
    {
    }

    public override RotationMode GetRotationMode() => RotationMode.Classic;

    public override Vector2 GetItemCenterPosition(int column, int row)
    {
        const float rowGap = 3.5f;
        var (cell, window) = (themeConfig.rotation, themeConfig.UI.view_ports);
        return new Vector2(
            themeConfig.UI.spin_background.Column_separator_width * column + (column + .5f) * cell.Item_width
                - window.Width / 2,
            window.Height / 2 - (row + .5f) * cell.Item_height - rowGap * row);
    }

    /// <summary>Builds the columns, in place of those that are there.</summary>
    public override void Initialize()
    {
        Status = SpinState.STATUS_IDLE;
        DrawPanelContainers();
        Grouping();
    }

    /// <summary>
    /// No symbol is ever lifted out of these reels; those of a machine behind them must stay where they are.
    /// </summary>
    public override void PushAllResultIntoBackend()
    {
    }

    /// <param name="result">None after a failed request: the reels then stop on random symbols.</param>
    public override void StopRotation(SpinResult? result) => base.StopRotation(result ?? CreateRandomResult());

    public override void FastStopNormal(SpinResult? result) => base.FastStopNormal(result ?? _SpinResult);

    public override void OnStopedRotation(SpinResult? result)
    {
        Status = SpinState.STATUS_IDLE;
        Event_OnRotateStop?.Invoke(result);
    }

    /// <summary>One column of symbols that pass by.</summary>
    public List<Item> GetRadomItem() =>
        [.. Enumerable.Range(0, GetRows()).Select(_ => new Item(GetSymbol(GetRandomItemId())))];

    /// <summary>Each column needs rules of its own, since they hold its state.</summary>
    internal RotationRules CreateRules()
    {
        var rules = new RotationRules(GetRotationMode(), themeConfig, isTuned: false);
        (rules.STRAT_STEP_TIME, rules.FAST_STOP_BACK_SPEED) = (rules.START_TIME_INTERVAL, rules.BACK_SPEED);
        return rules;
    }

    protected abstract ThemeConfig ReadConfig();

    private SpinResult CreateRandomResult() => new([.. Enumerable.Range(0, GetColumns()).Select(_ => GetRadomItem())]);

    private void DrawPanelContainers()
    {
        GameObject.DestroyChildrenNow();
        var window = themeConfig.UI.view_ports;
        for (int column = 0; column < GetColumns(); column++)
        {
            var container = BasePrefabs.New(BasePrefabs.ColumnContainer, GameObject, "col_" + column);
            container.Size = new Vector2(window.Width, 3 * window.Height);
            container.Position = new Vector2(GetItemCenterPosition(column, 0).X, window.Height);
            var unit = container.Add<MiniGameClassicRotationUnit>();
            unit.current_column = column;
            unit.Init();
        }
    }
}
