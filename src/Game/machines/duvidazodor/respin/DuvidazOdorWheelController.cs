/*
 * Runs a strip of prize pictures and stops it on the result that it was given. OnCreate finds the
 * parts that SetWheelResult builds on, and SetWheelResult must have run before the start button is
 * pressed, since MoveAni moves what it built. After the stop, MoveAni has a jackpot collected if
 * there is one, then sets IsFinished, for which the settlement waits. The multiplier is only shown
 * here; the settlement applies it to the fish.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;

namespace VELKRovav.duvidazodor;

/// <summary>
/// The prize of full reels: a lion watches a strip of prizes run by until it stops on the server's, and a jackpot on it
/// is collected at once. Then the panel removes itself.
/// </summary>
public class DuvidazOdorWheelController : Component
{
    private const string Pictures = "base__wheel__";
    private const string RestAct = "wushi_zhuanpan_anniu";
    private const int Entries = 180;
    private const int Rounds = 11;
    private const int PrizeEntry = 68;
    private const float EntryHeight = 145;
    private const float LowestEntry = -290;

    /// <summary>
    /// GetResultPicture composes the same kind of names, so a renamed picture has to be changed in
    /// both places.
    /// </summary>
    private static readonly string[] path_icon_type =
    [
        "all_wins_x2", "all_wins_x3", "grand_x2", "grand_x3", "jackpot_grand", "jackpot_major", "jackpot_maxi",
        "major_x2", "major_x3",
        "maxi_x2", "maxi_x3",
    ];

    private GameObject content = null!;
    private GameObject arrow = null!;
    private GameObject result_obj = null!;
    private Figure? arrow_sg;
    private JackpotType jackpotType = JackpotType.NONE;

    public bool IsFinished { get; private set; }

    /// <summary>Lays the strip out with the prize in its place.</summary>
    public void SetWheelResult(WheelResult wheelResult)
    {
        jackpotType = wheelResult.jackpotType;
        result_obj = PictureStrip.Build(content, Entries, PrizeEntry, EntryHeight, LowestEntry, (index, parent) =>
            DuvidazOdorAssets.AddPicture(Pictures
                + (index == PrizeEntry ? GetResultPicture(wheelResult) : GetDecoy(index)), parent)
                .GameObject);
    }

    protected override void OnCreate()
    {
        (content, arrow) = (GameObject.Part("content"), GameObject.Part("arrow"));
        arrow_sg = SpineAnimation.CreateSpineItem(RestAct, arrow, loop: true);
        WheelMoveUp(GameObject.Part("bg"), GameObject.Part("start").Get<Button>()!);
    }

    /// <summary>
    /// Eleven rounds of the 11 pictures fill entries 0 to 120 in the order of the list; entry 12 is
    /// 12 % 11 = 1, all_wins_x3. Entries 121 to 179 are picked by chance. The prize's own entry
    /// never gets here.
    /// </summary>
    private static string GetDecoy(int index) =>
        index < Rounds * path_icon_type.Length
            ? path_icon_type[index % path_icon_type.Length]
            : Chance.Pick(path_icon_type);

    /// <summary>
    /// No jackpot with a multiplier of 2 gives all_wins_x2, GRAND with 1 gives jackpot_grand, and
    /// MAJOR with 3 gives major_x3.
    /// </summary>
    private static string GetResultPicture(WheelResult result)
    {
        string times = result.multiplier.ToString(CultureInfo.InvariantCulture);
        string tier = result.jackpotType.ToString().ToLowerInvariant();
        return result.jackpotType == JackpotType.NONE ? "all_wins_x" + times
            : result.multiplier < 2 ? "jackpot_" + tier
            : $"{tier}_x{times}";
    }

    private void WheelMoveUp(GameObject board, Button start)
    {
        DuvidazOdorAssets.PlaySound("respin_wheel_move_up", board);
        board.Position = new Vector2(0, -1000);
        // The button stays locked for the 1.3 seconds in which the board rises, so the strip can't
        // start before the board is in place.
        start.IsInteractable = false;
        board.MoveYTo(0, 1.3f).OnDone(() => start.IsInteractable = true);
        start.Clicked += () =>
        {
            DuvidazOdorAssets.PlaySound("respin_wheel_click", content);
            // Hiding the button keeps a second press from starting MoveAni again.
            start.GameObject.Active = false;
            StartRoutine(MoveAni());
        };
    }

    private IEnumerator MoveAni()
    {
        arrow_sg.PlayThenLoop("wushi_zhuanpan_zhuan", "wushi_zhuanpan_loop");
        var sparks = DuvidazOdorAssets.AddEffect("huoxing", arrow);
        DuvidazOdorAssets.PlaySound("respin_wheel_rotation", GameObject);
        bool hasStopped = false;
        result_obj.MoveYTo(0, 8, Ease.InOutCubic).OnDone(() =>
        {
            hasStopped = true;
            DuvidazOdorAssets.PlaySound("respin_wheel_stop", result_obj);
            sparks?.Destroy(1.5f);
        });
        yield return Wait.Until(() => hasStopped);
        yield return Wait.Seconds(2);
        if (jackpotType != JackpotType.NONE)
        {
            yield return PopupJackpotPanel();
        }
        // Set before the panel is destroyed, so that whoever waits can still read it.
        IsFinished = true;
        GameObject.Destroy();
    }

    private IEnumerator PopupJackpotPanel()
    {
        // These coins are not multiplied, and they are 0 if the series lists no win for this tier.
        long coins = DuvidazOdorSpinResultList.Current?.GetJackpotCoins(jackpotType) ?? 0;
        yield return JackpotMoment.Show(jackpotType, coins);
        var panel = DuvidazOdorAssets.Create("jackpot_collect_panel", PlayBarUIController.Instance?.TopView);
        DuvidazOdorAssets.PlaySound("jackpot_collect_popup", panel);
        var counter = panel.Part("coins_text").Add<AddWinCoins>();
        counter.AddCoins(coins, 3, 0);
        panel.Find("jackpot_" + jackpotType.ToString().ToLowerInvariant())?.Active = true;
        bool isCollected = false;
        // The player may collect before the 3 seconds of counting are over. The count stops, and
        // the total gets the whole amount from coins, not from what the counter shows.
        panel.OnPress("collect", () =>
        {
            counter.StopAddCoins();
            JackPotUIController.instance?.ResetJackpot(jackpotType);
            SpinTotalWinLabel.Instance?.AddCoins(coins, .5f, 0);
            isCollected = true;
        });
        yield return ScrollPanel.Show(panel);
        yield return Wait.Until(() => isCollected);
        yield return ScrollPanel.Hide(panel);
        panel.Destroy();
    }
}
