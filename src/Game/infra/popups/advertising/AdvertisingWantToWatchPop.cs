using System.Globalization;
using VELKAdv;
using VELKModel;

namespace VELKPopup.Advertising;

/// <summary>
/// Offers coins for a video. The first return to the lobby of each day starts the video without asking, until one was
/// watched to its end that day.
/// </summary>
public sealed class AdvertisingWantToWatchPop : AdvertisingPop
{
    /// <summary>When the last unasked video was watched to its end.</summary>
    public const string EVERY_DAY_FIRST_FORCE_AD_KEY = "every_day_first_force_ad_key";

    private CanvasGroup? _canvasGroup;
    private bool bForceLookAd;
    private AdWantToWatchPopType _curVillToWatchPopType = AdWantToWatchPopType.None;

    /// <summary>Why the unasked video runs that is being watched.</summary>
    public static AdWantToWatchPopType GlobalWantToWatchPopType { get; private set; } = AdWantToWatchPopType.None;

    public static AdvertisingWantToWatchPop? OpenDisplay(AdWantToWatchPopType type)
    {
        if (!CheckCanAd(type))
        {
            return null;
        }
        bool force = EveryDayFirstForceAd(type);
        var popup = OpenAndDisplay<AdvertisingWantToWatchPop>(
            "prefabs/advertising/fab_ads_want_to_watch_pop", bOpen: false);
        popup?.SetWantToWatchPopType(type, force);
        popup?.Open();
        return popup;
    }

    public static bool CheckCanAd(AdWantToWatchPopType type) =>
        UserData.gameConf?.IsAdOpen((int)type) != false
        && UserData.user.IsAdUser()
        && AdvertisePlayer.GetInstance().IsReady();

    public static bool EveryDayFirstForceAd(AdWantToWatchPopType type) =>
        type == AdWantToWatchPopType.ReturnLobbyScene
        && !(DateTime.TryParse(Settings.GetString(EVERY_DAY_FIRST_FORCE_AD_KEY),
            CultureInfo.InvariantCulture, out var last)
            && last.Date == UserData.user.Today);

    /// <summary>A video was watched to its end.</summary>
    public static void OnLookAdFinished()
    {
        if (GlobalWantToWatchPopType == AdWantToWatchPopType.ReturnLobbyScene)
        {
            Settings.SetString(EVERY_DAY_FIRST_FORCE_AD_KEY, UserData.user.Today.ToString(CultureInfo.InvariantCulture));
        }
        GlobalWantToWatchPopType = AdWantToWatchPopType.None;
    }

    public void SetWantToWatchPopType(AdWantToWatchPopType type, bool forceLookAd)
    {
        bool isReturn = type == AdWantToWatchPopType.ReturnLobbyScene;
        Show("DownloadedGroup", !isReturn);
        Show("ReturnLobbySceneGroup", isReturn);
        bForceLookAd = isReturn ? forceLookAd : bForceLookAd;
        _curVillToWatchPopType = type;
    }

    protected override void OnCreate()
    {
        _canvasGroup = GameObjectHelper.GetComponent<CanvasGroup>(GameObject);
        OnClick("ok_btn", _ => Hide());
        OnClick("close_btn", _ => Close());
    }

    protected override void OnStart()
    {
        // Its own click comes after the popup's.
        var player = GameObjectHelper.AddComponent<AdPlayerScript>(Find<Button>("ok_btn").GameObject);
        string reward = "$"
            + (UserData.gameConf?.ad_reward ?? player.RewardCoins).ToString("N0", CultureInfo.InvariantCulture);
        Find<Text>("writting_text1").Value = reward;
        Find<Text>("writting_text2").Value = reward;
        if (bForceLookAd)
        {
            Hide();
            GlobalWantToWatchPopType = _curVillToWatchPopType;
            player.OnClickAdButton();
        }
    }

    /// <summary>The popup stays, unseen and untouchable, until its layer goes.</summary>
    private void Hide()
    {
        (_canvasGroup!.Alpha, _canvasGroup.CatchesTouches) = (0, false);
        ShowShade(false);
    }

    private void Show(string group, bool isShown)
    {
        if (TransformHelper.FindTransformWithName(GameObject, group) is { } found)
        {
            found.Active = isShown;
        }
    }
}
