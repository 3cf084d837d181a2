using System.Collections;
using System.Text.Json.Nodes;
using VELKFunction.FlyCoins;
using VELKNet;
using VELKRovav;

namespace VELKPS.dailytasks;

// Counts spins into the two current tasks, and claims those that they finish.
public sealed partial class DailyTaskManager
{
    private const int NormalRefused = 101;
    private const int SuperRefused = 100;

    /// <summary>The ids of the free games and series that were counted last, on any machine.</summary>
    private const string GamesKey = "daily_task_games";

    /// <summary>More than anybody leaves unfinished.</summary>
    private const int MostGames = 100;

    private static readonly string[] SpinKinds = [TaskSpinMinCount.Kind, TaskBetMinCoins.Kind];
    private static readonly string[] LevelKinds = [TaskLevelUpTimes.Kind];
    private static readonly string[] WinKinds =
        [TaskWinTotalCoins.Kind, TaskWinTotalTimes.Kind, TaskWinBigWinTimes.Kind];
    private static readonly string[] FreeKinds = [TaskWinTriggerFreeTimes.Kind];

    /// <summary>
    /// The moments of the present spin that have been counted, since a machine may tell of one twice.
    /// </summary>
    private readonly HashSet<(SpinResult, string[])> _counted = [];

    /// <summary>
    /// The present spin has finished a normal task, or counted towards one of yesterday, and so doesn't count for the one
    /// that follows.
    /// </summary>
    public bool IsCompletedNormalTask { get; private set; }

    public bool IsCompletedSuperTask { get; private set; }

    public override IReadOnlyList<IEnumerator>? OnSpinResult(SpinResult? spinResult)
    {
        IsCompletedNormalTask = IsCompletedSuperTask = false;
        _counted.Clear();
        return null;
    }

    /// <summary>
    /// A free game that no spin has won, but a choice, or whose hit was never shown to the end, counts with its first spin.
    /// Whether a spin was paid for is settled here too: when the player leaves after a free game, its last spin would look so.
    /// </summary>
    public override IReadOnlyList<IEnumerator>? OnSpinStoped(SpinResult? spinResult) =>
        ThemeSession.Instance.IsFreeSpin()
            ? RefreshTask(spinResult, SpinKinds, FreeKinds)
            : RefreshTask(spinResult, SpinKinds);

    public override IReadOnlyList<IEnumerator>? OnLevelUpFinished(SpinResult? spinResult) =>
        RefreshTask(spinResult, LevelKinds);

    public override IReadOnlyList<IEnumerator>? OnRovavWinFinished(SpinResult? spinResult) =>
        RefreshTask(spinResult, WinKinds);

    public override IReadOnlyList<IEnumerator>? OnFreeHitFinished(SpinResult? spinResult) =>
        RefreshTask(spinResult, FreeKinds);

    /// <summary>
    /// The player leaves. The rest of the spin is his without being shown, so it counts all the same. A task that it finishes
    /// is claimed with the next spin.
    /// </summary>
    public void CountRest()
    {
        var session = ThemeSession.Instance;
        if (session.SpinResult is { } spinResult)
        {
            Array.ForEach([SpinKinds, LevelKinds, WinKinds, FreeKinds], kinds => Count(spinResult, kinds));
        }
        if (session.SpinResultList?.GetWinToCome() is { } win && StoredRespin.FindBet(session.ThemeName ?? "") == 0)
        {
            // The series won't go on when he comes back. Its win counts by itself.
            session.EndReSpin();
            session.SpinResultList = null;
            Count(win, WinKinds);
        }
    }

    /// <summary>The server has counted the present spin towards the tasks that were there when it was played.</summary>
    private void TakeTasks(DailyMissionData latest)
    {
        if (_dailyMissionData?.spin_dash is { } old)
        {
            IsCompletedNormalTask |= latest.spin_dash.current_normal_id != old.current_normal_id;
            IsCompletedSuperTask |= latest.spin_dash.current_super_id != old.current_super_id;
        }
        _dailyMissionData = latest;
    }

    /// <summary>Counts one moment of a spin, and claims what is finished, whichever moment has done that.</summary>
    private IReadOnlyList<IEnumerator>? RefreshTask(SpinResult? spinResult, params string[][] task_lists)
    {
        if (_dailyMissionData?.spin_dash is not { } dash || spinResult is null)
        {
            return null;
        }
        Array.ForEach(task_lists, kinds => Count(spinResult, kinds));
        var normal = IsCompletedNormalTask ? null : dash.CheckNormalTasks();
        var super = IsCompletedSuperTask ? null : dash.CheckSuperTasks();
        IsCompletedNormalTask |= normal is not null;
        IsCompletedSuperTask |= super is not null;
        DailyTaskThemeUI.Instance?.RefreshTaskState();
        return normal is null && super is null ? null : [WaitForTaskFinished(normal, dash.GetState(), super)];
    }

    private void Count(SpinResult spinResult, string[] kinds)
    {
        if (_dailyMissionData?.spin_dash is not { } dash || !_counted.Add((spinResult, kinds)) || !IsNew(kinds))
        {
            return;
        }
        if (!IsCompletedNormalTask && kinds.Contains(dash.GetNormalMissions()?.name))
        {
            dash.UpdataNormalTaskData(spinResult);
        }
        if (!IsCompletedSuperTask && kinds.Contains(dash.super_mission?.name))
        {
            dash.UpdataSuperTaskData(spinResult);
        }
    }

    /// <summary>
    /// Free games and series outlast a visit, and the end of a series that was left is shown again on the next one.
    /// </summary>
    private static bool IsNew(string[] kinds)
    {
        var session = ThemeSession.Instance;
        return kinds == FreeKinds ? session._FreeSpinInfo.GetCurFreeSpinId() is > 0 and var game && IsNewGame(game)
            : kinds != WinKinds || !session.IsLastRespin()
                || session.SpinResultList is not { RespinID: > 0 and var series } || IsNewGame(series);
    }

    private static bool IsNewGame(int id)
    {
        string[] known = (Settings.GetString(GamesKey) ?? "").Split(' ');
        bool isNew = !known.Contains($"{id}");
        if (isNew)
        {
            Settings.SetString(GamesKey, string.Join(' ', known.TakeLast(MostGames - 1).Append($"{id}")));
        }
        return isNew;
    }

    /// <summary>The framework holds the machine while this plays.</summary>
    private IEnumerator WaitForTaskFinished(DailyTask? normal, int state, DailyTask? super)
    {
        if (normal is not null)
        {
            yield return WaitForNormalTaskMsg(normal, state);
        }
        if (super is not null)
        {
            yield return WaitForSuperTaskMsg(super);
        }
    }

    private IEnumerator WaitForNormalTaskMsg(DailyTask task, int state) => Claim(
        task,
        reply => MessageSender.Instance.DailyTashFinsh_Normal(task.mission_id, task.taskId, reply),
        NormalRefused,
        data => _dailyMissionData!.UpdataStateAndStars(data),
        (coins, stars) => DailyTaskPopupHelper.Instance!.FinshNormalTasks(coins, stars, state));

    private IEnumerator WaitForSuperTaskMsg(DailyTask task) => Claim(
        task,
        reply => MessageSender.Instance.DailyTashFinsh_Super(task.mission_id, task.taskId, reply),
        SuperRefused,
        data => _dailyMissionData!.UpdataSuperTask(data),
        (coins, stars) => DailyTaskPopupHelper.Instance!.FinshSuperTasks(coins, stars));

    /// <summary>
    /// A task that isn't confirmed keeps its progress, also over a restart, and is claimed again at the next moment
    /// that counts for it. One that the server refuses goes back to what the server has counted.
    /// </summary>
    /// <param name="refusal">The code of a refusal that tells where the player really stands.</param>
    /// <param name="confirm">Takes a confirmation into the model.</param>
    /// <param name="celebrate">Gets the coins and the stars.</param>
    private IEnumerator Claim(
        DailyTask task,
        Action<MessageCallback> send,
        int refusal,
        Action<JsonNode> confirm,
        Func<long, int, IEnumerator> celebrate)
    {
        double end = Time.RealNow + Patience;
        var view = Scenes.Find("TopView");
        bool isAnswered = false;
        JsonNode? reward = null;
        send(reply =>
        {
            isAnswered = true;
            if (reply is { Data: { } standing } && reply.Code == refusal)
            {
                _dailyMissionData!.UpdataStateAndStars(standing);
                if (!JsonUtil.Contains(standing, "progress"))
                {
                    // The server has another task by now, such as when the player has claimed this one in a second window.
                    InitData();
                }
                else if (Time.RealNow < end)
                {
                    // A later answer wouldn't know what has been played since then.
                    task.Correct(JsonUtil.GetLong(standing, "progress"));
                }
            }
            else if (reply is { Data: { } data } && reply.IsSucceed())
            {
                task.ClearTaskId();
                confirm(data);
                bool isShown = Time.RealNow < end && view != null && IsResReady();
                Prize.Give(JsonUtil.GetLong(data, "coins"), isShown ? DailyTaskThemeUI.Instance : null);
                if (isShown)
                {
                    reward = data;
                    return;
                }
            }
            DailyTaskThemeUI.Instance?.RefreshTaskState();
        });
        yield return Wait.Until(() => isAnswered || Time.RealNow >= end);
        if (reward is not null)
        {
            yield return celebrate(JsonUtil.GetLong(reward, "coins"), JsonUtil.GetInt(reward, "stars"));
            DailyTaskThemeUI.Instance?.RefreshTaskState();
        }
    }
}
