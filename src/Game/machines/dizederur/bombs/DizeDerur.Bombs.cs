using System.Collections;

namespace VELKRovav.dizederur;

// The bombs on the cells of a series, and how they grow together.
public sealed partial class DizeDerur
{
    private const string Vanish = "xiaoshi";

    /// <summary>Cells with a bomb in the result shown last.</summary>
    public int Bonus_Count { get; set; }

    /// <summary>The bomb of each covered cell.</summary>
    public Dictionary<Position, BonusGroup> groupDic { get; private set; } = [];

    public Dictionary<BonusGroup, Figure> pos_spineDic { get; private set; } = [];

    /// <summary>
    /// The bombs on show. While a result is taken in, those of them that vanish.
    /// </summary>
    public List<BonusGroup> bonusGroups { get; private set; } = [];

    /// <param name="act">"chuxian" to appear, "loop", "xiaoshi" to vanish, or "boom".</param>
    public static string GetAct(BonusGroup group, string act) => $"zhadan_{group.shape_row}x{group.shape_col}_{act}";

    /// <summary>The scale of the amount on a reward's picture.</summary>
    public static float GetTextScale(int col, int row) => (col, row) switch
    {
        (1, _) => .4f,
        (2, _) => .9f,
        (3, 2) => 1.2f,
        (3, _) => 1.3f,
        (4 or 5, 2) => 1.3f,
        (4, _) => 1.7f,
        (5, _) => 1.9f,
        _ => 1,
    };

    /// <summary>Forgets the bombs; what is on the screen stays there.</summary>
    public void ResetBonusGroups() => (groupDic, pos_spineDic, bonusGroups) = ([], [], []);

    public Figure? GetSpineWithGroup(BonusGroup group) => pos_spineDic.GetValueOrDefault(group).OrNull();

    /// <summary>Puts a bomb onto its cells.</summary>
    /// <param name="first">What it does before it idles; none for nothing.</param>
    public Figure? ShowBomb(BonusGroup group, string? first)
    {
        var holder = new GameObject(GetAct(group, "bomb"), PlayBar?.view_4) { Position = group.center_pos };
        var figure = SpineAnimation.CreateSpineItem(first ?? GetAct(group, "loop"), holder, loop: first is null);
        if (figure is null)
        {
            return null;
        }
        if (first is not null)
        {
            figure.AddAnimation(0, GetAct(group, "loop"), true);
        }
        return pos_spineDic[group] = figure;
    }

    /// <summary>A cell has got a bomb of its own.</summary>
    public void AddBonusGroup(BonusGroup bonusGroup, string? first)
    {
        if (!pos_spineDic.ContainsKey(bonusGroup))
        {
            bonusGroups.Add(bonusGroup);
            ShowBomb(bonusGroup, first);
        }
    }

    /// <summary>Lets the bombs on the screen grow together as a result says.</summary>
    /// <returns>Whether any bomb vanishes into a larger one.</returns>
    public bool InitSymbolInfo(SpinResult result)
    {
        var groups = ((DizeDerurSpinResult)result).bonusGroups;
        var appearing = FindNewGroups(groups);
        if (appearing.Count == 0 && bonusGroups.Count == 0)
        {
            UpdateGroupDic(result);
            return false;
        }
        StartRoutine(Ani_Transformation(appearing, result));
        return bonusGroups.Count > 0;
    }

    public void UpdateGroupDic(SpinResult result)
    {
        var groups = ((DizeDerurSpinResult)result).bonusGroups;
        groupDic = groups.SelectMany(group => group.elements, (group, cell) => (cell, group))
            .ToDictionary(pair => pair.cell, pair => pair.group);
        // The settlement goes by the result's own list, which the bombs of the next respin don't belong to.
        bonusGroups = [.. groups];
    }

    /// <summary>Leaves only the bombs that vanish among <see cref="bonusGroups"/>.</summary>
    private List<BonusGroup> FindNewGroups(List<BonusGroup> groups)
    {
        List<BonusGroup> appearing = [];
        foreach (var group in groups)
        {
            bool isKept = groupDic.TryGetValue(group.left_bottom, out var shown)
                ? shown.Equals(group)
                : group.shape_row == 1;
            if (!isKept)
            {
                appearing.Add(group);
            }
            else if (!bonusGroups.Remove(group))
            {
                LumexDebug.LogError($"remove  : {group.left_bottom}");
            }
        }
        return appearing;
    }

    private IEnumerator Ani_Transformation(List<BonusGroup> need_show_group, SpinResult result)
    {
        yield return Wait.Seconds(1);
        if (bonusGroups.Count > 0)
        {
            RovavSoundPlayer.Instance?.Play("combine");
        }
        bonusGroups.ForEach(Dissolve);
        yield return Wait.Seconds(.4f);
        need_show_group.ForEach(group => ShowBomb(group, GetAct(group, "chuxian")));
        UpdateGroupDic(result);
    }

    private void Dissolve(BonusGroup group)
    {
        if (!pos_spineDic.Remove(group, out var figure))
        {
            LumexDebug.LogError($"There is no bomb for {group}");
            return;
        }
        figure.SetAnimation(0, GetAct(group, Vanish), false);
        figure.GameObject.Parent?.Destroy(.5f);
    }
}
