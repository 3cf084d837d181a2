/*
 * Sends the requests of the side games: bingo boards, quests, cards, and daily tasks with their
 * passes. The methods keep no state and check nothing; ids, coins and counts go out just as the
 * caller gives them. Most name their fields here, while FrontCoinCollect passes on a body that is
 * already complete. Results come only through the callback, so a caller must not count a reward as
 * granted when the method returns.
 */
using System.Text.Json.Nodes;

namespace VELKNet;

/// <summary>What bingo, the machine quest, the cards and the daily tasks ask for.</summary>
public sealed partial class MessageSender
{
    public void BingoInfomation(MessageCallback? callback) => Push("bingo_information", callback);

    /// <summary>
    /// Finishing a board sends only the bingo's id. Finishing a level, below, is another command
    /// and also reports coins.
    /// </summary>
    public void FinishBingoBoard(int bingo_id, MessageCallback? callback) =>
        Push("bingo_next_board", callback, ("bingo_id", bingo_id));

    public void FinishBingoLevel(int bingo_id, long coins, MessageCallback? callback) =>
        Push("bingo_next_level", callback, ("bingo_id", bingo_id), ("coins", coins));

    /// <summary>
    /// Reports the box's contents, coins, balls and extra coins, in one request. Here extra_coins
    /// is an int although coins is a long.
    /// </summary>
    public void OpenBingoBox(int bingo_id, long coins, int bingo_balls, int extra_coins, MessageCallback? callback) =>
        Push("bingo_open_inbox", callback, ("bingo_id", bingo_id), ("coins", coins), ("bingo_balls", bingo_balls),
            ("extra_coins", extra_coins));

    /// <summary>
    /// The caller supplies the state of the cards as ready JSON, which goes out as a field beside
    /// the id.
    /// </summary>
    public void BingoReadBall(int bingo_id, JsonNode cards_status, MessageCallback? callback) =>
        Push("bingo_read_ball", callback, ("bingo_id", bingo_id), ("cards_status", cards_status));

    public void BingoLegendsInfo(MessageCallback? callback) => Push("bingo_legends_info", callback);

    public void GetQuestInformation(MessageCallback? callback) => Push("get_quest_information", callback);

    /// <summary>
    /// Both numbers are sent unchecked, so the caller must keep to a quest and a difficulty that
    /// the server knows.
    /// </summary>
    public void SelectQuestDifficulty(int quest_id, int difficulty, MessageCallback? callback) =>
        Push("select_quest_difficulty", callback, ("quest_id", quest_id), ("difficulty", difficulty));

    /// <summary>The server answers both legends with one command.</summary>
    public void QuestLegendsInfo(MessageCallback? callback) => BingoLegendsInfo(callback);

    /// <summary>
    /// The data is the whole body, not one field of it, so the caller decides the field names.
    /// </summary>
    public void FrontCoinCollect(JsonNode data, MessageCallback? callback) =>
        MessageManager.Push("collect_fronts_bonus", data, callback);

    public void LuckyCard(MessageCallback? callback) => Push("lucky_card_info", callback);

    public void TopMachine(MessageCallback? callback) => Push("luck_card_top_spin", callback);

    /// <summary>
    /// Differs from TopMachine in telling how many spins it covers: a left_count of 5 goes out as
    /// left_spins 5.
    /// </summary>
    public void Machine_ALL(int left_count, MessageCallback? callback) =>
        Push("luck_card_top_all", callback, ("left_spins", left_count));

    /// <summary>
    /// The stars and the list of cards travel together, so the caller must make sure that they
    /// belong to the same exchange.
    /// </summary>
    public void CardExchange(int stars, JsonNode cards, MessageCallback? callback) =>
        Push("luck_card_exchange", callback, ("stars", stars), ("cards", cards));

    /// <summary>
    /// The spelling "exchage" is part of the command's name. Correcting it here alone would send a
    /// different command.
    /// </summary>
    public void WildCard(int cid, int card_id, MessageCallback? callback) =>
        Push("exchage_wild_card", callback, ("cid", cid), ("card_id", card_id));

    public void DailyTaskData(MessageCallback? callback) => Push("mission_info", callback);

    /// <summary>
    /// Normal and super tasks differ in both the command and the name of the id field, so an id of
    /// one kind must not go to the other method.
    /// </summary>
    public void DailyTashFinsh_Normal(int mission_id, int normal_task_id, MessageCallback? callback) =>
        Push("mission_normal_task_finished", callback, ("mission_id", mission_id), ("normal_task_id", normal_task_id));

    public void DailyTashFinsh_Super(int mission_id, int super_task_id, MessageCallback? callback) =>
        Push("mission_super_task_finished", callback, ("mission_id", mission_id), ("super_task_id", super_task_id));

    /// <summary>
    /// The number is_free goes out as it is, as in a spin's is_free_spin, not as true or false.
    /// </summary>
    public void CollectSpinPass(int mission_id, int stars, int is_free, MessageCallback? messageCallback) =>
        Push("mission_collect_rewards", messageCallback, ("mission_id", mission_id), ("stars", stars),
            ("is_free", is_free));

    public void MissionCollect(int mission_id, string bonus_type, MessageCallback? callback) =>
        Push("mission_collect_dash_bonus", callback, ("mission_id", mission_id), ("bonus_type", bonus_type));

    /// <summary>
    /// The bombs_id is a long, unlike the int ids above; narrowing it would lose values over
    /// 2,147,483,647.
    /// </summary>
    public void CollectLevelUpBombs(long bombs_id, int task_no, MessageCallback? callback) =>
        Push("collect_level_up_bombs", callback, ("bombs_id", bombs_id), ("task_no", task_no));

    // The game doesn't use what follows; the names are given.

    public void CollectDailyTask(long coins, long timestamp, string md5, string date, MessageCallback? callback) =>
        Push("collect_daily_task", callback, ("coins", coins), ("timestamp", timestamp), ("md5", md5), ("date", date));

    /// <summary>
    /// The md5 and timestamp are passed on as given, and weekno is text, so the caller settles its
    /// format.
    /// </summary>
    public void CollectWeeklyTask(long coins, long timestamp, string md5, string weekno, string tasktype, long avg_bet,
        MessageCallback? callback) =>
        Push("collect_weekly_task", callback, ("coins", coins), ("timestamp", timestamp), ("md5", md5),
            ("weekno", weekno), ("tasktype", tasktype), ("avg_bet", avg_bet));
}
