using System.Collections;
using System.Globalization;

namespace VELKRovav.zarudarevov2;

/// <summary>
/// The slabs over the upper rows of the grid, the lowest first. Each tells how many pearls are still needed to break
/// it.
/// </summary>
public sealed class LockRows : Component
{
    /// <summary>How many pearls in open rows break each slab.</summary>
    private static readonly int[] Thresholds = [8, 12, 16, 20];

    /// <summary>The open rows of a grid whose slabs are all whole.</summary>
    private const int FirstRows = 4;

    private readonly List<GameObject> m_LockList = [];
    private readonly List<Text?> m_LockListTexts = [];

    public void Show(bool isShown) => m_LockList.ForEach(slab => slab.Active = isShown);

    public void UnlockNeedBonus(int bonuses)
    {
        foreach (var (row, text) in m_LockListTexts.Index())
        {
            text?.Value = Math.Max(0, Thresholds[row] - bonuses).ToString(CultureInfo.InvariantCulture);
        }
    }

    /// <param name="rows">The open rows of the grid; -1 outside a series.</param>
    public void Unlock(int rows)
    {
        if (rows > FirstRows && rows <= FirstRows + Const.LockRows)
        {
            StartRoutine(StartrespinBreak(rows - FirstRows - 1));
        }
    }

    protected override void OnCreate()
    {
        for (int row = 0; row < Const.LockRows; row++)
        {
            m_LockList.Add(GameObject.Children[row]);
            m_LockListTexts.Add(m_LockList[row].Find("di/bonus_count")?.Get<Text>());
        }
        Show(false);
    }

    /// <summary>Several rows that open at once break together.</summary>
    private IEnumerator StartrespinBreak(int unlockrow)
    {
        if (!Const.booms[unlockrow])
        {
            Const.IsSetsound = false;
        }
        yield return Wait.Seconds(Const.IsFirstRespin ? 2 : .5f);
        for (int row = 0; row <= unlockrow; row++)
        {
            StartRoutine(Breaklockrow(row));
        }
    }

    private IEnumerator Breaklockrow(int row)
    {
        m_LockList[row].Active = false;
        if (Const.booms[row])
        {
            yield break;
        }
        Const.booms[row] = true;
        GameObject[] halves = [GameObject.Children[row + Const.LockRows],
            GameObject.Children[row + 2 * Const.LockRows]];
        RovavSoundPlayer.Instance?.Play("respin_break", halves[0].Parent);
        foreach (var half in halves)
        {
            half.Active = true;
            if (SymbolAnimationBuilder.BuildFrameAnimation(half.Get<Image>(), "respin_broken") is { } breaking)
            {
                // Its own first picture comes a frame later, and the row would lie open until then.
                breaking.SetSprite(breaking.SpriteFrames.FirstOrDefault());
                breaking.Play(1, 0, 1);
            }
        }
        yield return Wait.Seconds(1);
        Array.ForEach(halves, half => half.Active = false);
    }
}
