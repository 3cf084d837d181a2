/*
 * Carries the bingo board through a spin. GetExtraData describes the board for the request, and
 * TakeOver passes the reply to the helper. OnSpinResult then either hands the result straight to
 * the base or, outside free spins, first raises cells and plays their animation. Raise changes and
 * saves the board before the animation starts, so the animation only shows what is already stored.
 */
using System.Collections;
using System.Text.Json.Nodes;

namespace VELKRovav.zevovudadur;

/// <summary>Shows the server the board with each spin, and lets the clown raise cells before the reels stop.</summary>
public class ZevovuDadurThemeController : ThemeController
{
    private const int HintOrder = 40;

    private static ZevovuDadurHelper Helper => ZevovuDadurHelper.Shared;

    public override List<int> GetFixedUnitId(SpinResult result) => [ZevovuDadurData.Centre];

    /// <summary>
    /// Each entry of bingo_table is a cell's coins plus the value of its jackpot at the board's
    /// bet: 200,000 coins and a jackpot worth 5,000,000 are sent as 5,200,000.
    /// </summary>
    public override JsonNode GetExtraData()
    {
        var board = Helper.GetZevovuDadurData();
        return new JsonObject
        {
            ["super"] = Helper.spinRecord.IsSuperNext,
            ["avg_bets"] = Helper.spinRecord.GetAvarageBet(),
            ["bonus_count"] = board.FilledIds.Count(),
            ["bingo_table"] = new JsonArray([.. board.CellList.Select(cell =>
                (JsonNode)(cell.coins + Session.GetJackpotInfo()!.GetValue(cell.jackpotType, board.TotalBet)))]),
            ["bingo_miss"] = new JsonArray([.. board.GetMissingBonusID().Select(id => (JsonNode)id)]),
        };
    }

    public override void OnSpinResult(SpinResult? result)
    {
        // Raise must stay last in this condition, because it changes the board. An empty list from
        // it means that nothing was raised, and the result goes on at once.
        if (result is ZevovuDadurSpinResult { prize_increased.Count: > 0 } own && !Session.IsFreeSpin()
            && Raise(own.prize_increased) is { Count: > 0 } cells)
        {
            StartRoutine(IncreaseBonusFeature(own, cells));
        }
        else
        {
            base.OnSpinResult(result);
        }
    }

    /// <summary>Reels that turned faster have lowered the music.</summary>
    public override void OnRotationStoped(SpinResult? result)
    {
        RovavMusicPlayer.Instance?.SetVolumn(1);
        base.OnRotationStoped(result);
    }

    protected override void TakeOver(SpinResult result, JsonNode reply)
    {
        base.TakeOver(result, reply);
        // The cast demands this machine's own result type; any other would throw here.
        Helper.TakeOver((ZevovuDadurSpinResult)result, reply);
    }

    /// <summary>
    /// Bingo rewards of a free game are kept apart from the session's wins, so they are added when
    /// the coins are collected.
    /// </summary>
    protected override void Collect(int id, string spinType, long coins) =>
        base.Collect(id, spinType, coins + Helper.free_Bingo_reward);

    /// <summary>Adds the coins to the board, unless it has a full line or would get one.</summary>
    /// <returns>The cells that were raised.</returns>
    private static List<int> Raise(List<BonusFeature> increases)
    {
        var board = Helper.GetZevovuDadurData();
        // When a cell is named twice, only its first entry counts.
        var raises = increases.Select(
            each => (Id: ZevovuDadurData.GetBonusID(each.position), ZevovuDadurSpinResult.PrizeOf(each).coins))
            .DistinctBy(raise => raise.Id).ToList();
        List<int> cells = [.. raises.Select(raise => raise.Id)];
        // One unsuitable cell stops the whole increase: if one of three would complete a line,
        // none of the three is raised.
        if (Helper.HasBingo() || board.GetMissingBonusID().Intersect(cells).Any())
        {
            return [];
        }
        raises.ForEach(raise => board.Add(raise.Id, JackpotType.NONE, raise.coins));
        Helper.Boards.Save(board);
        return cells;
    }

    /// <summary>
    /// The base gets the result only at the very end, so whatever it does with it waits for the
    /// whole animation.
    /// </summary>
    private IEnumerator IncreaseBonusFeature(SpinResult result, List<int> cells)
    {
        var panel = ZevovuDadurBingoPanelController.Instance!;
        var hint = ZevovuDadurAssets.Create("increase_bonus_hint", ZevovuDadurAssets.Plane).InOrder(HintOrder);
        var words = hint.Child("reward_increased");
        words.ScaleTo(1.1f, .5f, Ease.OutQuad).OnDone(() => words.ScaleTo(1, .1f, Ease.OutQuad));

        yield return panel.RandomBonusAnimation();
        yield return panel.CreateIncreaseBonus(cells);

        words.ScaleTo(1.1f, .1f, Ease.OutQuad).OnDone(() => words.ScaleTo(0, .5f, Ease.OutQuad));
        // As long as the words take to vanish, .1 and .5 seconds; destroying the hint sooner would
        // cut them off.
        yield return Wait.Seconds(.6f);
        hint.Destroy();
        base.OnSpinResult(result);
    }
}
