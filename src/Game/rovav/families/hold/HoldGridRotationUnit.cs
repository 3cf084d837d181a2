namespace VELKRovav;

/// <summary>
/// A cell of a series on the older framework. It knows which cells are held, sounds for new bonus symbols only, and
/// turns faster and longer when it is the last free one.
/// </summary>
public class HoldGridRotationUnit : GridRotationUnit
{
    /// <summary>
    /// Taken when the cell starts, since the session holds the new bonus symbols before they have landed.
    /// </summary>
    protected IReadOnlyList<int> fixedId { get; private set; } = [];

    protected virtual int HeldCount => fixedId.Count;

    /// <summary>How many cells the grid has.</summary>
    protected virtual int CellCount => Enumerable.Range(0, themeConfig.Columns).Sum(RowsIn);

    /// <summary>Seconds for which the last free cell turns faster.</summary>
    protected virtual float SpeedUpSeconds => 6;

    protected virtual string SpeedUpSound => "respin_grand_x2";

    protected override bool CanStopAtDoubleSpeed => IsSpeedUp(GetColumn(), Session.SpinResult);

    protected static ThemeSession Session => ThemeSession.Instance;

    /// <param name="position">As results count their rows.</param>
    public virtual bool IsBonusFixed(Position position) =>
        fixedId.Contains(position.Column + Classes.GetCellRow(position.Row) * themeConfig.Columns);

    /// <summary>The last one that still has a free cell.</summary>
    public override bool IsLastColumn() => GetColumn() == Enumerable.Range(0, themeConfig.Columns).LastOrDefault(
        column => Enumerable.Range(0, RowsIn(column)).Any(row => !IsBonusFixed(new Position(column, row))), -1);

    public override bool IsSpeedUp(int column, SpinResult? result) =>
        Session.IsInRespin() && HeldCount == CellCount - 1;

    public override void StartRotation(float startTime)
    {
        fixedId = [.. Session.FixedUnitID];
        base.StartRotation(startTime);
        if (IsSpeedUp(GetColumn(), Session.SpinResult))
        {
            OnX2Speed();
        }
    }

    public override void OnX2Speed()
    {
        rotationRules.X2_CONSTANT_TIME = SpeedUpSeconds;
        base.OnX2Speed();
    }

    public override void Play2XSpeedSound() => RovavSoundPlayer.Instance?.Play(SpeedUpSound);

    public override string? GetLandSound(SpinResult spinResult) =>
        base.GetLandSound(spinResult) is { Length: > 0 } scatter ? scatter : GetBonusSound(spinResult, GetColumn());

    public override string? GetFastStopLandSound(SpinResult spinResult) =>
        base.GetFastStopLandSound(spinResult) is { Length: > 0 } scatter ? scatter : GetFastBonusSound(spinResult);

    public virtual string? GetBonusSound(SpinResult result, int column) =>
        GetSoundOfFirstNew(FindBonusCells(result).Where(cell => cell.Column == column));

    public virtual string? GetFastBonusSound(SpinResult result) => GetSoundOfFirstNew(FindBonusCells(result));

    /// <summary>How many cells a column has.</summary>
    protected virtual int RowsIn(int column) => themeConfig.Rows;

    /// <summary>Held ones may be among them.</summary>
    protected virtual IEnumerable<Position> FindBonusCells(SpinResult result) =>
        (result as HoldSpinResult)?.Bonus_Feature.Select(feature => feature.position) ?? [];

    /// <param name="cell">Where a new bonus symbol lands.</param>
    protected virtual string GetSoundOf(Position cell) => "bonus_land";

    private string? GetSoundOfFirstNew(IEnumerable<Position> cells) =>
        cells.FirstOrDefault(cell => !IsBonusFixed(cell)) is { } landed ? GetSoundOf(landed) : null;
}
