using System.Collections;
using System.Text.Json.Nodes;
using VELKCom;
using VELKCommon;
using VELKModel;
using VELKNet;

namespace VELKRovav.zevovudadur;

/// <summary>The two actions of a bingo.</summary>
internal static class BingoRequests
{
    private const string WheelTimesKey = "ZevovuDadur_wheel_times";

    private static ThemeSession Session => ThemeSession.Instance;

    /// <param name="answered">Gets what the server has paid, which is nothing if it has refused.</param>
    public static IEnumerator RequestBingo(Component asker, long totalBet, long coins, Action<long> answered)
    {
        // While free spins are left, the bingo is paid with their total.
        bool joinsFreeGame = Session.IsFreeSpin() && Session.FreeSpinLeft() > 0;
        int freeSpinId = joinsFreeGame ? Session._FreeSpinInfo.GetCurFreeSpinId() : 0;
        long paid = 0;
        yield return Send(
            asker,
            "Bingo",
            timestamp => new()
            {
                ["coins"] = coins,
                ["timestamp"] = timestamp,
                ["sum"] = GetAdMD5("bingo", timestamp, coins),
                ["free_spin_id"] = freeSpinId,
                ["total_bets"] = totalBet,
            },
            data =>
            {
                paid = JsonUtil.GetLong(data, "coins");
                // For a player who has left, the whole balance is fetched instead.
                if (!joinsFreeGame && asker != null)
                {
                    UserData.user.AddCoins(paid);
                }
            });
        answered(paid);
    }

    /// <param name="answered">Isn't called when the server refuses.</param>
    public static IEnumerator RequestWheel(
        Component asker, long totalBet, Dictionary<JackpotType, long> jackpots, Action<ZevovuDadurBonusCell> answered)
    {
        int times = Settings.GetInt(WheelTimesKey, 1);
        var prize = ZevovuDadurBonusCell.Empty;
        yield return Send(
            asker,
            "Wheel",
            timestamp => new()
            {
                ["total_bets"] = totalBet,
                ["timestamp"] = timestamp,
                ["jackpot_info"] = new JsonObject(BingoRecoverData.Tiers.Select(tier =>
                    KeyValuePair.Create(ZevovuDadurAssets.NameOf(tier), (JsonNode?)jackpots[tier]))),
                ["wheel_times"] = times,
                ["sum"] = GetAdMD5("wheel", timestamp, totalBet),
            },
            data =>
            {
                Settings.SetInt(WheelTimesKey, times + 1);
                prize = new(ZevovuDadurBonusCell.ReadTier(JsonUtil.GetString(data, "jp")),
                    JsonUtil.GetLong(data, "coins"));
            });
        if (!prize.IsEmpty)
        {
            answered(prize);
        }
    }

    private static string GetAdMD5(string action, long timestamp, long coins) =>
        Constants.GetMD5(
            FormattableString.Invariant(
                $"{Deployment.RewardWord}{action}{UserData.user.GetUserID()}{timestamp}{coins}"));

    /// <param name="describe">Makes the parameters for the time of sending.</param>
    /// <param name="accepted">Gets a good reply's data, also when the player has left the machine meanwhile.</param>
    private static IEnumerator Send(Component asker, string action, Func<long, JsonObject> describe,
        Action<JsonNode?> accepted)
    {
        ReceiveMessage? answer = null;
        yield return asker.Ask(Request, message => answer = message);
        if (answer!.Code != 0)
        {
            LumexDebug.LogErrorFormat("ZevovuDadur {0} message is error! message{1}", action, answer);
        }

        void Request(MessageCallback reply) => MessageSender.Instance.RovavThemeAPI(
            Session.ThemeName ?? "", action.ToLowerInvariant(), describe(TimeUtils.GetCurrentTimeUnix()), message =>
            {
                if (message.Code == 0)
                {
                    accepted(message.Data);
                }
                reply(message);
            });
    }
}
