/*
 * Runs the small level panel on two timers. OnCreate finds the button, raises its order and places
 * the panel; Init fills the texts and schedules the coins for 1.5 seconds and the closing for 2.
 * Close starts the animation and has the object destroyed 2 seconds later, so an untouched panel
 * is gone after about 4. A click starts the coins and the closing at once.
 */
using System.Globalization;
using System.Numerics;
using System.Text.Json.Nodes;
using VELKFunction.FlyCoins;
using VELKModel;

namespace VELKRovav;

/// <summary>A new level with its coins, below the level bar. It closes by itself.</summary>
public class SmallLevelUpPanel : LevelUpPanel
{
    private const int ButtonOrder = 150;
    private const float CoinsAfter = 1.5f;
    private const float ClosesAfter = 2;
    private const float CloseSeconds = 2;

    private UGUIOrder? _buttonOrder;

    protected Button close_btn { get; private set; } = null!;

    protected long reward { get; private set; }

    protected override void OnCreate()
    {
        base.OnCreate();
        close_btn = GameObject.Part("close_btn").Get<Button>()!;
        _buttonOrder = UGUIOrder.AddUGUIOrder(close_btn.GameObject);
        _buttonOrder.SetOrder(ButtonOrder);
        // The .8 shrinks the panel in portrait only; landscape keeps its scale and uses the second
        // position.
        Place(.8f, new Vector2(-21, -387), new Vector2(3.8f, -298));
    }

    public void Init(JsonNode data)
    {
        CallLater(Close, ClosesAfter);
        CallLater(FlyCoins, CoinsAfter);
        UserData.user.LevelUpPrize?.Screen = this;
        reward = JsonUtil.GetLong(data, "rewards");
        SetText("level_label", JsonUtil.GetInt(data, "level"));
        GameObject.Part("you_got_text").Get<Text>()!.Value = GetFormatString(reward);
        SetText("vip_points", JsonUtil.GetInt(data, "vippoints"));
        ShowVip("vip");
        close_btn.Clicked += () =>
        {
            _buttonOrder!.SetOrder(0);
            ClickEvent();
        };
    }

    private void SetText(string name, int number) =>
        GameObject.Part<Text>(name).Value = number.ToString(CultureInfo.InvariantCulture);

    public static string GetFormatString(long coins) => BonusLabels.GetBet(coins);

    public void ClickEvent()
    {
        RovavSoundPlayer.Instance?.PlayButtonClick();
        // Otherwise the scheduled Close would run again on a panel that is already closing, since
        // that takes 2 seconds.
        CancelCalls(nameof(Close));
        FlyCoins();
        Close();
    }

    private void FlyCoins()
    {
        // From here on the button is dead, half a second before an untouched panel begins to
        // close.
        close_btn.IsInteractable = false;
        Prize.Fly(this, GameObject, isOverPopups: false);
    }

    private void Close()
    {
        // Takes the button back from its raised order of 150 when the timer closes the panel
        // without a click.
        _buttonOrder!.SetOrder(0);
        close_btn.IsInteractable = false;
        StartClosing(1, CloseSeconds);
    }
}
