/*
 * Refills its rows from the board's data each time it is enabled, then starts a routine that opens
 * the present level's lock. That level's button stays dead until the routine has run, and a tap on
 * it then hides the panel.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;
using VELKRovav;

namespace VELKPS.bingogame;

/// <summary>
/// The present group of five levels with their prizes. The present level's button leads back to the card.
/// </summary>
public sealed class BingoLevelPanel : PopUpPanel
{
    protected override void OnEnable()
    {
        base.OnEnable();
        var rows = bj.Part("LevelParent").Children;
        // Levels count from 1, so one is taken off before the remainder. With groups of five,
        // level 7 gives present 1 and first 5, and the rows read 6 to 10.
        int present = (Data.bingo_level - 1) % BingoUIManager.GroupSize;
        int first = Data.bingo_level - 1 - present;
        long sum = 0;
        for (int index = 0; index < rows.Count; index++)
        {
            var row = rows[index];
            row.SetText("level", $"{first + index + 1}");
            row.SetAmount("Money", Data.GetAwardCoin(first + index));
            sum += Data.GetAwardCoin(first + index);
            row.Part("duihao").Active = index < present;
            row.Part("bingoBt").Active = index >= present;
            // Lock and button are reset in each row, because OpenSuo left one lock hidden and one
            // button live when the panel was last shown.
            row.Part("suo").Active = true;
            row.Part<Button>("bingoBt").IsInteractable = false;
        }
        ShowSum(sum);
        var marker = bj.Part("Ballleft");
        marker.SetText("Text", Data.ball_left.ToString(CultureInfo.InvariantCulture));
        marker.Position = marker.Position with { Y = rows[present].Position.Y + 4 };
        Countdown.Show(bj.Part<Text>("timeleft"), () => Data.last_timestamp, BingoGameData.FormatLeftSeconds);
        StartRoutine(OpenSuo(rows[present].Part<Button>("bingoBt"), isShown: Manager.isbingo));
    }

    private void ShowSum(long sum)
    {
        // Up to nine digits keep the full size; twelve digits give 1 - .06 × 3 = .82.
        int digits = sum.ToString(CultureInfo.InvariantCulture).Length;
        bj.SetAmount("AllCoin", sum);
        bj.Part("AllCoin").Scale = new Vector2(1 - .06f * Math.Max(0, digits - 9));
    }

    /// <param name="isShown">The level is new, so the player sees its lock spring.</param>
    private IEnumerator OpenSuo(Button button, bool isShown)
    {
        var suo = button.GameObject.Part("suo");
        if (isShown)
        {
            yield return Wait.Seconds(.5f);
            var effect = BingoGame.Create(BingoGame.OpenSuo, button.GameObject);
            (effect.Position, suo.Active) = (suo.Position, false);
            effect.Destroy(1);
            BingoSounds.Play("unlock", effect);
            yield return Wait.Seconds(1);
        }
        (suo.Active, button.IsInteractable) = (false, true);
        button.OnBingoClick(Hide);
    }
}
