using System.Collections;
using BestQuillo.numbers;
using Velk.addressable;
using VELKAss;
using VELKCommon;
using VELKNet;

namespace VELKPS.dailytasks;

/// <summary>Keeps the season's model up to date and the package loaded, and opens the page.</summary>
public sealed partial class DailyTaskManager : PlaySystem<DailyTaskManager>
{
    /// <summary>Seconds after which a request counts as lost. Its reply is still taken if it comes.</summary>
    internal const float Patience = 20;

    private const float SpinnerDelay = .3f;

    /// <summary>
    /// Unix seconds. The wall clock goes on while the computer sleeps, which a delayed call wouldn't.
    /// </summary>
    private double _refreshTime = double.PositiveInfinity;

    /// <summary>The coins for a dollar when the model came. Its descriptions name such coins.</summary>
    private long _dollar;

    private bool _isAsking;
    private Routine? _opening;

    /// <summary>None until the server has told of a season.</summary>
    public DailyMissionData? _dailyMissionData { get; private set; }

    public static bool IsResReady() => TaskScreens.IsLoaded;

    /// <summary>A routine for the lobby's tile.</summary>
    public static IEnumerator Visit()
    {
        yield return Instance?.OpenTaskPage();
    }

    public override void InitRes()
    {
        if (ResourcesLoaderPool.DailyTask is null)
        {
            DownLoadRes();
        }
    }

    public override void DownLoadRes()
    {
        ResourcesLoaderPool.DailyTask?.Clear();
        ResourcesLoaderPool.DailyTask = new ResourcesLoader_Theme(TaskScreens.Label, ["dailytask_atlas"]);
        StartRoutine(TaskScreens.Loader.LoadAll());
    }

    public override void InitData()
    {
        (_refreshTime, _isAsking) = (double.PositiveInfinity, true);
        MessageSender.Instance.DailyTaskData(OnDailyTaskResponse);
    }

    public Routine OpenTaskPage() =>
        _opening is { IsDone: false } ? _opening : _opening = StartRoutine(_OpenTaskPage());

    /// <summary>
    /// A new level or VIP tier makes the season's rewards richer. The open page only reads their descriptions anew, since one
    /// of them may just be collected.
    /// </summary>
    public void RenewRewards()
    {
        if (!_isAsking && _dollar != InflationController.Instance.GetOneDollarCoins())
        {
            _isAsking = true;
            MessageSender.Instance.DailyTaskData(reply => Take(reply));
        }
    }

    protected override void OnCreate()
    {
        Add<DailyTaskPopupHelper>();
        Loop.Quitting += CountRest;
    }

    protected override void OnUpdate()
    {
        if (TimeUtils.GetCurrentTimeUnix() >= _refreshTime)
        {
            InitData();
        }
    }

    protected override void OnDestroy()
    {
        Loop.Quitting -= CountRest;
        Get<DailyTaskPopupHelper>()?.DestroyNow();
        ResourcesLoaderPool.DailyTask?.Clear();
        ResourcesLoaderPool.DailyTask = null;
    }

    private static void OpenLoadingImage() => LoadingImage.Open(false, 100);

    private void OnDailyTaskResponse(ReceiveMessage reply)
    {
        if (Take(reply))
        {
            DailyTaskThemeUI.Instance?.RefreshTaskState();
            DailyTaskUIManager.Instance?.Refresh();
        }
    }

    /// <returns>Whether it has brought a model.</returns>
    private bool Take(ReceiveMessage reply)
    {
        _isAsking = false;
        if (!reply.IsSucceed())
        {
            LumexDebug.LogError("DailyTask Msg Error " + reply.Code);
            return false;
        }
        if (this == null || !JsonUtil.Contains(JsonUtil.GetJsonData(reply.Data, "spin_dash"), "normal_missions"))
        {
            return false;
        }
        TakeTasks(new DailyMissionData(reply.Data!));
        _dollar = InflationController.Instance.GetOneDollarCoins();
        _refreshTime = TimeUtils.GetCurrentTimeUnix() + (double)_dailyMissionData!.spin_dash.GetShortestDelayed();
        return true;
    }

    private IEnumerator _OpenTaskPage()
    {
        LoadingImage.Close();
        CallLater(OpenLoadingImage, SpinnerDelay);
        var view = Scenes.Find("TopView");
        yield return FetchWhatIsMissing();
        CancelCalls(nameof(OpenLoadingImage));
        LoadingImage.Close();
        if (_dailyMissionData is null || !IsResReady())
        {
            PlatformHelper.GetPlatformHelper().Toast("The tasks can't be opened now. Please try again.");
        }
        else if (DailyTaskUIManager.Instance is null && view != null)
        {
            TaskScreens.Create("dailytaskpanel" + TaskScreens.Upright, view).Add<DailyTaskUIManager>();
        }
    }

    /// <summary>What has failed before is tried once more.</summary>
    private IEnumerator FetchWhatIsMissing()
    {
        if (!IsResReady() && ResourcesLoaderPool.DailyTask?.IsFinished() != false)
        {
            DownLoadRes();
        }
        if (_dailyMissionData is null || _dailyMissionData.spin_dash.GetShortestDelayed() <= 0)
        {
            InitData();
        }
        RenewRewards();
        double end = Time.RealNow + Patience;
        while (!TaskScreens.Loader.IsFinished() || (_isAsking && Time.RealNow < end))
        {
            yield return null;
        }
    }
}
