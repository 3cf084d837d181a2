using System.Collections;
using System.Numerics;

namespace VELKRovav.goldfish;

/// <summary>The meter above one reel: its slots and, while the reel is gold, the number of its spins left.</summary>
internal sealed class MeterColumn
{
    private const float PointSeconds = .1f;
    private const float SparkSeconds = .3f;

    /// <summary>The places and angles of one, two and three slots.</summary>
    private static readonly (float X, float Y, float Degrees)[][] Layouts =
    [
        [(0, 10, 0)],
        [(-25, 8, 8), (25, 8, -8)],
        [(-49, 0, 15), (0, 8, 0), (49, 0, -10)],
    ];

    private readonly List<GoldFishBonusState> _slots = [];
    private readonly int _column;
    private readonly GameObject _digit;
    private readonly GoldReel _reel;

    public MeterColumn(GameObject panel, int column, bool isSuper)
    {
        GameObject PlaceIn(string row) => panel.Part(row).Children[column];
        (_column, Shell, _digit) = (column, PlaceIn("wildparent"), PlaceIn("numberParent"));
        _reel = new GoldReel(PlaceIn("item_bg_group"), PlaceIn("smallwildParent"));
        Shell.Get<Image>()?.Enabled = isSuper;
        foreach (var (index, (x, y, degrees)) in Layouts[GoldFishWildData.GetMax(column, isSuper) - 1].Index())
        {
            var place = new GameObject($"wild_{index}", Shell) { Position = new Vector2(x, y), Rotation = degrees };
            if (GoldFishBonusState.Create(place) is { } slot)
            {
                _slots.Add(slot);
            }
        }
        Shell.Find("wild_1")?.SetAsLastSibling();
    }

    /// <summary>Holds the slots.</summary>
    public GameObject Shell { get; }

    /// <summary>Sets the slots and the number at once.</summary>
    public void Show(GoldFishWildData data)
    {
        foreach (var (index, slot) in _slots.Index())
        {
            slot.Show(IsLit(index, data));
        }
        SetDigit(data.colcount[_column]);
        _digit.Active = data.IsGold(_column);
    }

    public void ShowGoldReel() => _reel.Open(isAtOnce: true);

    /// <summary>A spin begins with these meters. A gold reel shows the spins that are left after it.</summary>
    public void StartRotation(GoldFishWildData data)
    {
        foreach (var (index, slot) in _slots.Index())
        {
            slot.Turn(IsLit(index, data));
        }
        _digit.Active = data.IsGold(_column);
        if (data.IsGold(_column))
        {
            _reel.Open(isAtOnce: false);
            ChangeDigit(data.colcount[_column] - 1);
        }
        else
        {
            _reel.Close();
        }
    }

    /// <summary>Lights a slot for each point, and then tells whether the reel is gold, and for how long.</summary>
    public IEnumerator Fill(int points, GoldFishWildData before, GoldFishWildData after)
    {
        for (int point = 0; point < points; point++)
        {
            _slots.ElementAtOrDefault(before.colcount[_column] + point)?.Turn(isLit: true);
            yield return Wait.Seconds(PointSeconds);
        }
        _digit.Active = after.IsGold(_column);
        if (_digit.Active)
        {
            // A quick meter is full before all its slots have got a point.
            _slots.ForEach(slot => slot.Turn(isLit: true));
            ChangeDigit(after.colcount[_column]);
        }
    }

    public void Clear()
    {
        TransformHelper.DestroyChild(Shell);
        _reel.Clear();
    }

    private bool IsLit(int slot, GoldFishWildData data) => data.IsGold(_column) || slot < data.colcount[_column];

    private void SetDigit(int number) => _digit.Children[0].Get<Image>()!.Sprite =
        RovavResourcesLoader.GetSprite($"rovav__goldfish__dynamicloadassets__shuzi_{number}");

    private void ChangeDigit(int number)
    {
        SetDigit(number);
        var helper = GoldFishHelper.Instance!;
        helper.ShowEffect("number", _digit, SparkSeconds)?.SetParent(helper.TopView, keepWorldPlace: true);
    }
}
