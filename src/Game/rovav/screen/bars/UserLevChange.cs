/*
 * Keeps the level text, the percentage and the bar in step with UserData.user. OnCreate hooks the
 * static OnRefreshLevel to the spin results of two controllers, and OnStart finds the parts and
 * fills the bar for the first time. After that each result goes through RefreshLevel to FillTo,
 * whose tween writes bar and percentage together. The level text doubles as the memory of the
 * level last shown: after the start it changes only when a fill ends at zero. OnUserLevelUp is a
 * path of its own, fed with the data of a level-up.
 */
using System.Globalization;
using System.Text.Json.Nodes;
using VELKCom;
using VELKModel;

namespace VELKRovav;

/// <summary>The player's level and the way to the next one.</summary>
public class UserLevChange : Component
{
    private static UserLevChange? _instance;

    private Text? level_text;
    private Text? level_percent;
    private GameObject? level_up;
    private Image? level_bar;

    public static UserLevChange? Instance => _instance.OrNull();

    private static string LevelName => "LV " + UserData.user.Level.ToString(CultureInfo.InvariantCulture);

    protected override void OnCreate()
    {
        _instance = this;
        // Removing a handler that isn't there does nothing, so this order leaves one subscription
        // even if OnCreate runs again; two would refresh twice for one result.
        UILogicController.AC_OnSpinResult -= OnRefreshLevel;
        UILogicController.AC_OnSpinResult += OnRefreshLevel;
        ThemeControllerV2.Event_OnSpinResult -= OnRefreshLevel;
        ThemeControllerV2.Event_OnSpinResult += OnRefreshLevel;
    }

    protected override void OnDestroy()
    {
        _instance = null;
        UILogicController.AC_OnSpinResult -= OnRefreshLevel;
        ThemeControllerV2.Event_OnSpinResult -= OnRefreshLevel;
    }

    protected override void OnStart()
    {
        level_text = GameObject.Find("lev_text")?.Get<Text>();
        level_percent = GameObject.Find("lev_percent")?.Get<Text>();
        // The texts lie below this object, but Level_up and lev_bar are sought from two levels up,
        // or from as far up as there are parents.
        var around = GameObject.Parent?.Parent ?? GameObject.Parent ?? GameObject;
        level_up = around.Find("Level_up");
        level_bar = around.Find("lev_bar")?.Get<Image>();
        if (level_bar is not null)
        {
            level_bar.FillAmount = 0;
        }
        ShowLevel();
        InitLevel();
    }

    public static void OnRefreshLevel(SpinResult? spinResult) => Instance?.RefreshLevel(spinResult);

    public void InitLevel() => FillTo(UserData.user.GetUserLevelPercent());

    /// <summary>On a new level the bar runs down first; the next spin fills it again.</summary>
    public void RefreshLevel(SpinResult? spinResult)
    {
        // If the text says "LV 4" and the user is at level 5, the bar runs to 0 and ChangeFinished
        // writes "LV 5"; the next result finds both equal and fills to the real percentage. A
        // missing or empty text never counts as a new level.
        bool isNewLevel = level_text is { Value: not "" } && level_text.Value != LevelName;
        if (isNewLevel)
        {
            FaceBook.LogAchievedLevelEvent(UserData.user.Level.ToString(CultureInfo.InvariantCulture));
        }
        FillTo(isNewLevel ? 0 : UserData.user.GetUserLevelPercent());
        if (spinResult is not null)
        {
            TopBarUIController.Instance?.RefreshLevelText();
        }
    }

    public void ChangeProcess(float value)
    {
        if (level_bar is not null)
        {
            level_bar.FillAmount = value;
        }
        level_percent?.Value = TextFormat.Percent(value);
    }

    public void ChangeFinished(float end)
    {
        // The exact comparison holds because FillTo hands on its target unchanged, and a new level
        // passes the literal 0.
        if (end == 0)
        {
            ChangeProcess(0);
            ShowLevel();
        }
    }

    public void OnUserLevelUp(JsonNode? jsonData)
    {
        if (jsonData is null)
        {
            LumexDebug.LogError("OnUserLevelUp()  if (jsonData == null)");
            return;
        }
        // The level comes from the user and not from jsonData, so the user must already be at the
        // new level here.
        int level = UserData.user.Level;
        ThemeSession.Instance.CheckBetListState(level);
        if (level_up is not null)
        {
            var player = level_up.Add<LevelUpPlayer>();
            player.SetLevelupRsult(jsonData);
            player.StartRoutine(player.Play());
        }
        EventLogger.LogLevelupEvent(level);
    }

    private void ShowLevel()
    {
        if (level_text is not null)
        {
            level_text.Value = LevelName;
        }
    }

    private void FillTo(float target)
    {
        if (level_bar is not null)
        {
            // An earlier fill would go on writing to the same bar. The new one starts from the
            // current amount, so the bar doesn't jump.
            this.KillTweens();
            Tween.Value(this, level_bar.FillAmount, target, 1, ChangeProcess).OnDone(() => ChangeFinished(target));
        }
    }
}
