using System.Collections;

namespace VELKRovav.rarariduv;

/// <summary>The plates over the locked rows of a series. Each tells how many more bonus symbols open its row.</summary>
public class RararIduvRespinLockController : Component
{
    /// <summary>The rows that are still locked, counted from 1 at the bottom.</summary>
    private readonly List<int> rowList = [5, 6, 7, 8];

    private int cur_bonus_count;

    /// <param name="bonusCount">The bonus symbols in open rows.</param>
    /// <param name="isRecover">The plates are there at once, and don't come one by one.</param>
    public void Init(int bonusCount, bool isRecover)
    {
        cur_bonus_count = bonusCount;
        rowList.ForEach(row => GetPlate(row).Active = false);
        rowList.RemoveAll(row => CountMissing(row) < 1);
        if (isRecover)
        {
            rowList.ForEach(row => ShowPlate(row, 0));
        }
        else
        {
            StartRoutine(LockUIDisplay());
        }
    }

    /// <summary>The server's count includes the symbols of the rows that it opens.</summary>
    public IEnumerator SyncBonusCount(RararIduvSpinResult result)
    {
        yield return Wait.Seconds(.5f);
        cur_bonus_count = result.unlockBonus;
        while (rowList is [var row, ..] && CountMissing(row) < 1)
        {
            rowList.RemoveAt(0);
            var plate = GetPlate(row);
            Painter.FadeOut(plate, .1f);
            plate.AddEffect("paopao_jiesuo", 3).MovedUnder(plate.Parent);
            RovavSoundPlayer.Instance?.Play("respin_row_unlock", GameObject);
        }
        rowList.ForEach(ShowCount);
    }

    private int CountMissing(int row) => 4 * row - 12 - cur_bonus_count;

    private GameObject GetPlate(int row) => GameObject.Part("row_" + row);

    private IEnumerator LockUIDisplay()
    {
        foreach (int row in rowList.ToArray())
        {
            yield return Wait.Seconds(.25f);
            ShowPlate(row, .2f);
        }
    }

    private void ShowPlate(int row, float seconds)
    {
        GetPlate(row).Active = true;
        ShowCount(row);
        Painter.FadeIn(GetPlate(row), 1, seconds, true);
    }

    private void ShowCount(int row) => GetPlate(row).SetNumber("left_count_text", CountMissing(row));
}
