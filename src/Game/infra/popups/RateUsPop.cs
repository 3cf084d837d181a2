using VELKModel;
using VELKRovav;

namespace VELKPopup.RateUs;

/// <summary>Asks for a rating after a lucky spin, until the player has given one.</summary>
public sealed class RateUsPop : BasePop
{
    private const string RatedKey = "RateUs";

    /// <summary>Seconds from star to star.</summary>
    private const float INTERVAL_TIME = .3f;

    private static RateUsPop? curRateUsPop;

    /// <summary>Win to bet.</summary>
    public static float MinWinRatio { get; private set; } = 30;

    public static int MinSpinTimes { get; private set; } = 100;

    public static void SetConfigData(float minWinRatio, int minSpinTimes)
    {
        (MinWinRatio, MinSpinTimes) = (minWinRatio, minSpinTimes);
        LumexDebug.LogFormat("Set Rate Us Config: MinWinRatio = {0}, MinSpinTimes = {1}", minWinRatio, minSpinTimes);
    }

    public static bool AllowRateUs()
    {
        if (Settings.GetInt(RatedKey) != 0 || ThemeSession.Instance.SpinTimes < MinSpinTimes)
        {
            return false;
        }
        LumexDebug.LogFormat("CheckRateUsPop winRatio = {0}", ThemeSession.Instance.TotalWinRatio);
        return ThemeSession.Instance.TotalWinRatio >= MinWinRatio;
    }

    /// <summary>Machines call it when a spin or a series of free spins has ended.</summary>
    public static void CheckRateUsPop()
    {
        if (AllowRateUs() && curRateUsPop == null)
        {
            curRateUsPop = OpenAndDisplay<RateUsPop>("prefabs/rate_us/fab_rate_pop");
            Settings.SetLong("LastRateUsOpenTime", UserData.user.Spin_times);
        }
    }

    protected override void OnStart()
    {
        int index = 0;
        foreach (var star in TransformHelper.FindTransformWithName(GameObject, "star_group")?.Children ?? [])
        {
            star.Add<RateUsStar>().Init(index++ * INTERVAL_TIME);
        }
        OnClick("btn_close", _ => Close());
        OnClick("btn_rateus", OnRateButtonClick);
    }

    private void OnRateButtonClick(Button rateus_btn)
    {
        rateus_btn.Enabled = false;
        Settings.SetInt(RatedKey, 1);
        PlatformHelper.GetPlatformHelper().CommentApp();
        Close();
    }

    // The game doesn't use what follows; the names are given.

    public static string GetSaveKey() => RatedKey;
}
