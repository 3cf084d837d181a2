namespace VELKRovav;

/// <summary>
/// What the family's parts share while a machine is open. This file decides where the bonus symbols stand; the others
/// draw them and name the family's resources.
/// </summary>
public partial class ThunderStorm : Component
{
    private static ThunderStorm? _instance;

    private List<ThunderStormBonusFeature> BonusFeatureList_hitrespin = [];

    private List<ThunderStormBonusFeature> _hitFreeSpinBonus = [];

    public static ThunderStorm? Instance => _instance.OrNull();

    /// <summary>Every bonus symbol placed since the last reply, by column and then by row.</summary>
    public List<ThunderStormBonusFeature> BonusFeatureList { get; private set; } = [];

    /// <summary>The spin that started the present series.</summary>
    public SpinResult? respinHitResult { get; private set; }

    /// <summary>Cells that may still get a plain bonus symbol.</summary>
    public List<Position> freePosition { get; private set; } = [];

    /// <summary>Marked cells that may still get a doubled one.</summary>
    public List<Position> doublePosition { get; } = [];

    /// <summary>Cells that were held before the present result.</summary>
    public List<Position> positions { get; private set; } = [];

    /// <summary>Cells on which the present result has put a doubled symbol.</summary>
    public List<Position> x2Position { get; } = [];

    public virtual int GetCurrentBonusId() => 13;

    public virtual bool IsBonus(int id) => id == GetCurrentBonusId();

    public virtual int GetRandomNormalItemId() => Chance.Next(3, 10);

    public List<Position> GetBonusPos() => BonusFeatureList.ConvertAll(bonus => bonus.position);

    public List<Position> GetPostionInColumn(int column) => GetBonusPos().FindAll(cell => cell.Column == column);

    public ThunderStormBonusFeature? FindBonus(Position cell) => BonusFeatureList.Find(bonus => bonus.position == cell);

    /// <summary>A reply has come.</summary>
    public void ResetPostionList()
    {
        var config = ThemeConfigPool.GetCurrentConfig()!;
        freePosition =
        [
            .. from column in Enumerable.Range(0, config.Columns)
               from row in Enumerable.Range(0, config.Rows)
               select new Position(column, row),
        ];
        BonusFeatureList = [];
        doublePosition.Clear();
    }

    /// <summary>Adds the bonus symbols of one result, each on a random cell of its kind.</summary>
    public void SetBonusPostion(SpinResult result)
    {
        positions = GetBonusPos();
        x2Position.Clear();
        LumexDebug.Log("freePos Count   " + freePosition.Count);
        if (result is ThunderStormSpinResult spin)
        {
            foreach (var feature in spin.Bonus_Feature.Take(spin.Bonus_Count))
            {
                Place(feature);
            }
        }
        BonusFeatureList = [.. BonusFeatureList.OrderBy(bonus => (bonus.position.Column, bonus.position.Row))];
        if (ThemeSession.Instance.IsHitRespin())
        {
            (respinHitResult, BonusFeatureList_hitrespin) = (result, [.. BonusFeatureList]);
        }
        if (ThemeSession.Instance.HitFreeSpinResult == result)
        {
            _hitFreeSpinBonus = [.. BonusFeatureList];
        }
    }

    /// <summary>From now on only doubled symbols land on these cells.</summary>
    public void SetDoublePostion(IEnumerable<Position> marked) =>
        doublePosition.AddRange(marked.Where(freePosition.Remove));

    /// <summary>The series is over, and the reels show its first spin again.</summary>
    public void RestoreHitRespin() => BonusFeatureList = [.. BonusFeatureList_hitrespin];

    /// <summary>The free game is over, and the reels show the spin that won it again.</summary>
    public void RestoreHitFreeSpin() => BonusFeatureList = [.. _hitFreeSpinBonus];

    protected override void OnCreate()
    {
        _instance = Instance ?? this;
        InitAnimationDic();
    }

    private void Place(ThunderStormSpinResult.BonusFeature feature)
    {
        var (own, other) = feature.IsDoubled ? (doublePosition, freePosition) : (freePosition, doublePosition);

        // The server pays for the symbol in any case, so it takes a cell of the other kind rather than none.
        var cells = own.Count > 0 ? own : other;
        if (cells.Count == 0)
        {
            return;
        }
        var cell = Chance.Pick(cells);
        cells.Remove(cell);
        if (feature.IsDoubled)
        {
            x2Position.Add(cell);
        }
        BonusFeatureList.Add(new(cell, feature.Multi, feature.Coin));
    }
}
