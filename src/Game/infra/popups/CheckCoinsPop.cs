/*
 * Cross-checks the server's balance, the player's account and the top bar, and the total win on
 * the label against the machine's. A mismatch is gathered into a JSON object together with the
 * recorded changes, which Report logs and sends, and SpinErrorPop shows it. The two balance checks
 * also correct one side: the account takes the server's figure, and the bar is synced to the
 * account. Records are cleared after a comparison whatever its result, so that a report holds just
 * the changes since an earlier check.
 */
using System.Text.Json.Nodes;
using VELKFunction.FlyCoins;
using VELKModel;
using VELKNet;
using VELKPopup.SpinError;
using VELKRovav;

namespace VELKPopup.checkcoins;

/// <summary>
/// Compares the coins that the client shows with those it holds and those the server tells. A difference is reported
/// and mended; testers see it.
/// </summary>
public static class CheckCoinsPop
{
    /// <summary>The player's coins against the server's.</summary>
    public static void CheckBackendCoins(string context, long backendCoins)
    {
        var user = UserData.user;
        long coins = user.Coins;
        if (coins == backendCoins)
        {
            LumexDebug.Log("backend_coins check passed!");
        }
        else if (MessageManager.HasOvertaken || user.HasUnseenSpin)
        {
            // Such a difference is expected, so the account stays as it is; the records below are
            // cleared all the same.
            LumexDebug.Log("backend_coins include a reply that is still to come");
        }
        else
        {
            var data = new JsonObject
            {
                ["desc"] = "backend_coins_error",
                ["backend_coins"] = backendCoins,
                ["user_coins"] = coins,
                ["user_records"] = ToJson(user.CoinsRecords),
            };
            AddTotalWins(data);
            Report(data);
            user.SetCoins(backendCoins);
            // Uses the balance read before SetCoins: with 1000 here and 1200 on the server it
            // shows 200, so a positive number means that the client had too little.
            SpinErrorPop.Open(
                $"Backend Error Coins, Front: {coins}, Backend: {backendCoins}\n"
                + $"Backend - Front: {backendCoins - coins}");
        }
        user.CoinsRecords.Clear();
    }

    /// <summary>The top bar against the player's coins.</summary>
    public static void CheckFrontCoins()
    {
        var user = UserData.user;
        if (UserCoinsLabel.Instance is { } label)
        {
            // Prize credits the account at once but keeps the coins off the bar until they fly.
            // With 1000 on the bar, 200 waiting and 1200 on the account, the two sides match.
            long shown = label.UserCoins + Prize.Waiting;
            if (shown == user.Coins)
            {
                LumexDebug.Log("front_coins check passed!");
            }
            else if (MessageManager.IsWaitingFor("collect_spin_coins"))
            {
                LumexDebug.Log("the label shows a win that is still to be paid");
            }
            else
            {
                var data = new JsonObject
                {
                    ["desc"] = "front_coins_error",
                    ["labal_coins"] = shown,
                    ["user_coins"] = user.Coins,
                    ["label_records"] = ToJson(label.CoinsRecords),
                    ["user_records"] = ToJson(user.CoinsRecords),
                };
                AddTotalWins(data);
                Report(data);
                label.SyncBackedCoins(user.Coins);
                SpinErrorPop.Open(
                    $"Front Error Coins, Label: {shown}, User: {user.Coins}\nLabel - User: {shown - user.Coins}");
            }
            label.CoinsRecords.Clear();
        }
        SpinTotalWinLabel.Instance?.CoinsRecords.Clear();
        user.CoinsRecords.Clear();
    }

    public static void CheckCoinsOnSpin() => CheckFrontCoins();

    /// <summary>The series' win on the screen against the one the machine holds.</summary>
    public static void CheckTotalWinsOnSpin(long totalWins)
    {
        if (SpinTotalWinLabel.Instance is not { } label)
        {
            return;
        }
        if (label.TotalWins == totalWins)
        {
            LumexDebug.Log("front_total_wins check passed!");
        }
        else
        {
            // This one is only reported; neither the label's win nor the machine's is changed
            // here.
            var data = new JsonObject { ["desc"] = "front_total_wins_error", ["session_wins"] = totalWins };
            AddTotalWins(data);
            Report(data);
            SpinErrorPop.Open($"Total Wins Error, Label: {label.TotalWins}, Session: {totalWins}\n"
                + $"Label - Session: {label.TotalWins - totalWins}");
        }
        label.CoinsRecords.Clear();
    }

    private static void AddTotalWins(JsonObject data)
    {
        if (SpinTotalWinLabel.Instance is { } label)
        {
            // Without the label both keys are missing from the report, which tells that case apart
            // from a win of 0.
            data["total_wins"] = label.TotalWins;
            data["total_win_records"] = ToJson(label.CoinsRecords);
        }
    }

    private static void Report(JsonObject data)
    {
        // The JSON goes in as an argument, since its braces would be taken for placeholders in the
        // format string.
        LumexDebug.LogErrorFormat("{0}, {1}", (string?)data["desc"], data.ToJsonString());
        MessageSender.Instance.SendCoinsError(data);
    }

    /// <summary>
    /// Copies the numbers, so clearing the list afterwards doesn't empty the report.
    /// </summary>
    private static JsonArray ToJson(List<long> records) => [.. records.Select(coins => (JsonNode)coins)];
}
