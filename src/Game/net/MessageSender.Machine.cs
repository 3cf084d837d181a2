/*
 * Sends what an open machine needs: entering, spinning, feature choices, collecting and leaving.
 * Both spin methods take one path: BuildSpin fills the common fields and test settings, the method
 * adds its optional parts, and PushSpin adds identifier, quest and auto-spin state before it hands
 * the request to MessageManager. Much of that is read from shared state such as ThemeSession,
 * UserData and GameConfig, so these must already describe the coming spin. Spin brings no callback
 * and leaves its reply to a listener in MessageHandlers, while Spin_Mirrel takes one.
 */
using System.Text.Json.Nodes;
using VELKModel;
using VELKRovav;

namespace VELKNet;

/// <summary>What an open machine asks for.</summary>
public sealed partial class MessageSender
{
    private const int FirstSpinStep = 32;

    /// <summary>
    /// In the normal lobby this is "lobby", elsewhere the open theme's name, or an empty text when
    /// there is none. The shop's purchase requests send it to tell where the player bought.
    /// </summary>
    private static string PurchaseScene =>
        GameConfig.scene_name == "normal_lobby" ? "lobby" : ThemeSession.Instance.ThemeName ?? "";

    /// <summary>
    /// The quest comes from the caller here, whereas the spin and collect requests below read
    /// QuestID themselves.
    /// </summary>
    public void EnterTheme(string themeName, string themeType, int questID, MessageCallback? callback)
    {
        LumexDebug.Log("quest_id=" + questID);
        Push("rovav_enter_theme", callback, ("theme_name", themeName), ("theme_type", themeType),
            ("quest_id", questID));
    }

    /// <param name="isFree">1 in a free spin, else 0.</param>
    public void Spin(
        string themeName,
        long totalBets,
        int isFree,
        long coins,
        int freeSpinId,
        JsonNode? jackpotData = null,
        JsonNode? extra = null)
    {
        var data = BuildSpin(themeName, totalBets, isFree, coins, freeSpinId);
        AddWhenGiven(data, "jackpot_data", jackpotData);
        AddWhenGiven(data, "extra", extra);
        PushSpin(data, freeSpinId, null);
    }

    /// <param name="jackpot">The jackpots' increases by name.</param>
    public void Spin_Mirrel(
        string themeName,
        long totalBets,
        int isFree,
        long coins,
        int freeSpinId,
        MessageCallback? callback,
        IReadOnlyDictionary<string, long>? jackpot = null)
    {
        var data = BuildSpin(themeName, totalBets, isFree, coins, freeSpinId);
        if (jackpot is not null)
        {
            // Builds one field per jackpot: an entry "grand" of 500 gives {"grand":500}. An empty
            // dictionary still sends an empty object; only null leaves the field out.
            data["jackpot_increase"] = new JsonObject(
                jackpot.Select(entry => KeyValuePair.Create(entry.Key, (JsonNode?)entry.Value)));
        }
        PushSpin(data, freeSpinId, callback);
    }

    /// <summary>
    /// One command serves many machine features. The action tells the server which one is meant,
    /// and params_data holds what that action needs.
    /// </summary>
    public void RovavThemeAPI(string theme_name, string action, JsonNode params_data, MessageCallback? callback) =>
        Push("rovav_theme_api", callback, ("theme_name", theme_name), ("action", action), ("params", params_data),
            ("quest_id", QuestID));

    public void SpinMiniSuperGame(string themeName, string action, long avg_bet, int hit_point,
        MessageCallback? callback)
    {
        var data = new JsonObject { ["avg_bet"] = avg_bet };
        // Zero stands for no hit point and is left out: an avg_bet of 100 with 0 sends
        // {"avg_bet":100}, and with 3 also "hit_point":3.
        if (hit_point != 0)
        {
            data["hit_point"] = hit_point;
        }
        RovavThemeAPI(themeName, action, data, callback);
    }

    /// <summary>
    /// The choice shares its command with other feature games by form, so the fixed feature_game
    /// value must stay with it.
    /// </summary>
    public void ChooseFreeSpin(
        string themeName, int free_spin_count, int freeSpinId, long totalBets, MessageCallback? callback) =>
        Push("rovav_feature_game", callback, ("theme_name", themeName), ("feature_game", "select_free_spins"),
            ("free_spin_id", freeSpinId), ("free_spin_count", free_spin_count), ("total_bets", totalBets));

    /// <param name="data">The visit's summary.</param>
    public void RovavLeave(JsonNode? data, MessageCallback? callback = null) =>
        MessageManager.Push("rovav_leave", data, callback);

    public void ColllectSpinCoins(
        int id, string spin_type, string themeName, long front_coins, MessageCallback? callback) =>
        Push("collect_spin_coins", callback, ("free_id", id), ("spin_type", spin_type), ("theme_name", themeName),
            ("front_coins", front_coins), ("quest_id", QuestID));

    /// <summary>
    /// The md5 and timestamp are passed on as given; the caller must make them match the coins it
    /// claims.
    /// </summary>
    public void CollectThemeBonus(
        long coins, long timestamp, string action, string themeName, string md5, MessageCallback? callback) =>
        Push("collect_theme_bonus", callback, ("coins", coins), ("action", action), ("timestamp", timestamp),
            ("theme_name", themeName), ("md5", md5));

    /// <param name="time">Seconds.</param>
    public void LoadingTime(string name, float time, string? themeName = null, MessageCallback? callback = null) =>
        Push("loading_time", callback, ("theme", themeName), ("loading_name", name), ("time", (double)time));

    /// <summary>
    /// Makes a new object for each spin, which the callers then go on filling.
    /// </summary>
    private static JsonObject BuildSpin(string themeName, long totalBets, int isFree, long coins, int freeSpinId)
    {
        var data = new JsonObject
        {
            ["total_bets"] = totalBets,
            ["theme_name"] = themeName,
            ["is_free_spin"] = isFree,
            ["free_spin_id"] = freeSpinId,
            ["coins"] = coins,
        };
        AddWhenGiven(data, "test_data", GameConfig.custom_data);
        if (GameConfig.Is_custom != GameConfig.NotCustom)
        {
            data["is_test"] = GameConfig.Is_custom;
        }
        // Comes after custom_data on purpose: a unit condition overrides the test_data set above.
        // A null condition replaces it too, with a JSON null. The helper is asked separately for
        // free and paid spins, and once it is at its end the earlier test_data stays.
        if (GameConfig.unit_custom == 1 && !TestSpinUnitHelper.Instance.IsEnd(isFree == 1))
        {
            data["test_data"] = TestSpinUnitHelper.Instance.NextCondition(isFree == 1)?.DeepClone();
        }
        return data;
    }

    private static void PushSpin(JsonObject data, int freeSpinId, MessageCallback? callback)
    {
        var user = UserData.user;
        // With 10 free spins in all and 7 left this is 3. For user 42 with 100 spins and free spin
        // id 5 the identifier is then cmd_42_100_5_3. The count tells free spins of one round
        // apart even while the other parts stay the same.
        int freeSpinsPlayed = ThemeSession.Instance.FreeSpinCount() - ThemeSession.Instance.FreeSpinLeft();
        // The server knows a spin by this, so that one sent twice is played once.
        data["Identifier"] = $"cmd_{user.GetUserID()}_{user.Spin_times}_{freeSpinId}_{freeSpinsPlayed}";
        data["quest_id"] = QuestID;
        AddAutoSpin(data);
        // The step is set before the request is handed over, so it stands even if Push throws.
        GameManager.SetCurStep(FirstSpinStep);
        MessageManager.Push("rovav_spin", data, callback);
    }

    private static void AddAutoSpin(JsonObject data)
    {
        // Free spins and respins are reported as not automatic, even while the bar still has auto
        // spins to play.
        if (ThemeSession.Instance.IsFreeSpin() || ThemeSession.Instance.IsInRespin())
        {
            data["is_auto"] = 0;
            return;
        }
        // Without a bottom bar is_auto is left out. While autoTimes is above 0, auto_times carries
        // AutoTotalTimes, not the counter tested here.
        if (OpenMachine.BottomBar is { } bar)
        {
            data["is_auto"] = bar.autoTimes > 0;
            if (bar.autoTimes > 0)
            {
                data["auto_times"] = bar.AutoTotalTimes;
            }
        }
    }

    /// <summary>
    /// Leaves the field out when there is no value. The clone is needed because a JSON node can
    /// have only one parent: GameConfig.custom_data, for one, is used again for the next spin.
    /// </summary>
    private static void AddWhenGiven(JsonObject data, string name, JsonNode? value)
    {
        if (value is not null)
        {
            data[name] = value.DeepClone();
        }
    }

    // The game doesn't use what follows; the names are given.

    public void SpinCitizen(
        string themeName,
        long totalBets,
        int isFree,
        long coins,
        int freeSpinId,
        JsonNode? jackpotData = null,
        JsonNode? extra = null) =>
        Spin(themeName, totalBets, isFree, coins, freeSpinId, jackpotData, extra);

    /// <summary>
    /// Goes past BuildSpin and PushSpin, so it carries no identifier, quest, test or auto-spin
    /// fields and doesn't set the step.
    /// </summary>
    public void Spin_v2(string theme_name, long coins, long total_bets, MessageCallback? callback) =>
        Push("rovav_spin_v2", callback, ("total_bets", total_bets), ("theme_name", theme_name), ("coins", coins));
}
