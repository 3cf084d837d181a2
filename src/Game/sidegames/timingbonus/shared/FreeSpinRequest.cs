using System.Text.Json.Nodes;
using VELKFunction.FlyCoins;
using VELKNet;

namespace VELKPS.timingbonus;

/// <summary>What the free wheel and the free slot do alike between the press on their button and the reply.</summary>
public static class FreeSpinRequest
{
    private const float Patience = 20;
    private const string GiveUp = nameof(GiveUp);

    /// <summary>
    /// Opens the spinner and gives the request's callback, which credits the win even if the screen is gone.
    /// </summary>
    /// <param name="leave">Closes the screen, which has no other way out, after a refusal or when no reply
    /// comes.</param>
    /// <param name="complain">Logs a refusal.</param>
    public static MessageCallback Await(
        Component screen, Action<JsonNode?> spin, Action leave, Action<ReceiveMessage> complain)
    {
        bool isAwaited = true;
        LoadingImage.Open(false, Patience);
        screen.CallLater(GiveUp, () => End(leave), Patience);
        return reply =>
        {
            var ladder = TimingBonusData.GetInstance();
            if (!reply.IsSucceed())
            {
                complain(reply);
                ladder.TakeRefusal(reply);
                TimeBonusController.Refresh();
                End(leave);
                return;
            }
            Prize.Give(JsonUtil.GetLong(reply.Data, "total_wins"), screen);
            ladder.fravoBonusInfo?.UpdateCounts(reply.Data);
            End(() => spin(reply.Data));
        };

        void End(Action next)
        {
            if (isAwaited && screen != null)
            {
                isAwaited = false;
                screen.CancelCalls(GiveUp);
                LoadingImage.Close();
                next();
            }
        }
    }
}
