/*
 * Runs the large level panel from fade-in to removal. OnCreate finds the button and starts Open,
 * which holds the button back; Init then fills in the texts and connects the click. The click and
 * a delayed call both lead to ClosePopup, whose routine sends the coins flying, fades the panel
 * and has it destroyed. LevelUpPlayer waits for that destruction before it goes on.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;
using BestQuillo.numbers;
using VELKFunction.FlyCoins;
using VELKModel;

namespace VELKRovav;

/// <summary>Every fifth level: what it gives, and what it brings from now on. The player collects it.</summary>
public class BigLevelUpPanel : LevelUpPanel
{
    private const int PanelOrder = 3200;
    private const float FadeSeconds = .3f;

    /// <summary>Seconds before the button responds, and again as many before the panel closes by itself.</summary>
    private const float Patience = 4;

    private const float CountSeconds = 2;
    private const float CoinsSeconds = 1.5f;
    private const float CloseSeconds = .5f;

    private Button collect_btn = null!;

    protected AddWinCoins? addWinCoins { get; private set; }

    protected long rewards { get; private set; }

    protected override void OnCreate()
    {
        base.OnCreate();
        UGUIOrder.AddUGUIOrder(GameObject).SetOrder(PanelOrder);
        Get<Canvas>()!.StillsBackdrop = true;
        collect_btn = GameObject.Part("button_8").Get<Button>()!;
        GameObject.Scale = DynamicAdaptation.GetScaleUniform(GameObject, false);
        StartRoutine(Open());
    }

    private IEnumerator Open()
    {
        Painter.FadeFromSelf(GameObject, 0, FadeSeconds);
        collect_btn.IsInteractable = false;
        yield return Wait.Seconds(Patience);
        // Scheduled only after the first wait, so an untouched panel starts to close at 4 + 4 = 8
        // seconds.
        CallLater(ClosePopup, Patience);
        collect_btn.IsInteractable = true;
    }

    /// <param name="reward">Coins.</param>
    /// <param name="unlock_bet">The highest bet now.</param>
    /// <param name="is_level_bombs">A promotion has doubled the reward.</param>
    public void Init(long reward, int vippoints, long unlock_bet, bool is_level_bombs)
    {
        // The doubling mark is optional: a panel without it still shows the rest.
        if (GameObject.Find("2_1") is { } x2_Boom)
        {
            x2_Boom.Active = is_level_bombs;
        }
        rewards = reward;
        UserData.user.LevelUpPrize?.Screen = this;
        ShowLevel(UserData.user.Level.ToString(CultureInfo.InvariantCulture));
        addWinCoins = GameObject.Part("text_3").Add<AddWinCoinsWithDollar>();
        addWinCoins.AddCoins(reward, CountSeconds, 0);
        var bonus = TimingBonusData.GetInstance().fravoBonusConfig;
        SetText("text_4", "MAX BET\n" + unlock_bet.ToString("N0", CultureInfo.InvariantCulture));
        SetText("text_5", "DAILY REWARD\n" + ToCoins(bonus?.rovav_max_dollar));
        SetText("text_6", "WHEEL BONUS\n" + ToCoins(bonus?.wheel_max_dollar));
        SetText("text_7", "VIP POINTS\n" + vippoints.ToString(CultureInfo.InvariantCulture));
        ShowVip("7_1");
        collect_btn.Clicked += () =>
        {
            RovavSoundPlayer.Instance?.PlayButtonClick();
            // The call is found by its method's name. Left pending, it would start a second Close:
            // after a click at 7 seconds the panel still stands at 8, and the coins would fly
            // again.
            CancelCalls(nameof(ClosePopup));
            ClosePopup();
        };
    }

    /// <summary>Longer numbers are smaller, and sit higher.</summary>
    private void ShowLevel(string level)
    {
        // Level 25 has two digits and takes the last case, full size at -13; level 100 gets .75 at
        // -9.
        var (scale, y) = level.Length switch
        {
            3 => (.75f, -9),
            4 => (.66f, -5),
            5 => (.6f, -3),
            _ => (1, -13),
        };
        SetText("text_1", level);
        var label = GameObject.Part("text_1");
        (label.Position, label.Scale) = (new Vector2(0, y), new Vector2(scale));
    }

    private void SetText(string name, string text) => GameObject.Part<Text>(name).Value = text;

    /// <summary>
    /// The cast drops fractions, and a missing amount counts as 0: with a factor of 1000, 2.5
    /// dollars give 2500 coins and null gives 0.
    /// </summary>
    private static string ToCoins(float? dollars) =>
        TextFormat.Format((long)(InflationController.Instance.GetLevelInflationCoins() * (dollars ?? 0)));

    private void ClosePopup()
    {
        // Closing takes about two seconds, and a click in that time would start it again.
        collect_btn.IsInteractable = false;
        StartRoutine(Close());
    }

    private IEnumerator Close()
    {
        Prize.Fly(this, collect_btn.GameObject, seconds: 1.3f);
        // Outlasts the 1.3 seconds given to the coins, so the panel fades only after their flight.
        yield return Wait.Seconds(CoinsSeconds);
        Painter.FadeOutSelf(GameObject, FadeSeconds);
        // Destruction comes .5 seconds later, which leaves room for the .3 second fade.
        StartClosing(-1, CloseSeconds);
    }
}
