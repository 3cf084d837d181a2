using System.Text.Json.Nodes;

namespace VELKRovav.redevidurozud;

/// <summary>
/// Lets the bubbles rise with each result, and tells the server of them and of the way to the super game.
/// </summary>
public class RedevidUrozudThemeController : ThemeControllerV2
{
    private static RedevidUrozudSpinRecord Record => RedevidUrozudHelper.Instance!.spinRecord;

    private static RedevidUrozudBubbleDataManager Bubbles => RedevidUrozudBubbleDataManager.Instance;

    public override JsonNode GetExtraData() => new JsonObject
    {
        ["bubbles"] = Bubbles.ToJson(RedevidUrozudBubbleDataManager.Rise),
        ["super"] = Record.IsSuperNext ? 1 : 0,
        ["avg_bets"] = Record.AverageOrPresentBet,
    };

    protected override void TakeOver(SpinResult result, JsonNode reply)
    {
        base.TakeOver(result, reply);
        Record.Count(result, reply);
    }

    public override void OnSpinResult(SpinResult? result)
    {
        // The last spin of a super game clears the record, but its bubbles still belong to that game.
        var game = Record.CurrentGame;
        base.OnSpinResult(result);
        if (result is not RedevidUrozudSpinResult own)
        {
            return;
        }
        Bubbles.Update();
        AddNewBubble(own);
        RedevidUrozudBubbleFeatureController.Instance?.CreateBubble(own);
        RedevidUrozudBubbleFeatureController.Instance?.BubbleMove();
        Record.UpdataBubbleData(game);
    }

    public override void OnRotationStoped(SpinResult? result)
    {
        base.OnRotationStoped(result);
        RedevidUrozudBubbleFeatureController.Instance?.BubbleFastStop();
    }

    public override void LoadFreeThemeConfig()
    {
        if (RedevidUrozudHelper.Instance!.IsSuperFree() && RedevidUrozudThemeConfigData.Instance is { } data)
        {
            string super = data.GetSuperFreeConfig();
            ThemeConfigPool.Instance.LoadThemeConfigByJson(data.GetJsonData(super), data.GetJsonData(super));
        }
        else
        {
            base.LoadFreeThemeConfig();
        }
    }

    private static void AddNewBubble(RedevidUrozudSpinResult result) => result.new_bubble.ForEach(Bubbles.Add);
}
