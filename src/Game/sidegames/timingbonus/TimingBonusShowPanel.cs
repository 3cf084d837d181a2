/*
 * Runs the ladder's screen: four rungs with their amounts, timers and buttons, and a tube filled
 * to the current multiplier. OnCreate sets everything up from the shared TimingBonusData, and
 * OnUpdate then polls for amounts, changed statuses and a changed multiplier. A silver or gold
 * button sends a request whose reply goes to OnCollected, which updates the model, credits the win
 * and opens the reward panel. A wheel or slot button runs that game's routine while this panel
 * pauses its updates. Afterwards the areas are set up again, which is also what makes a pressed
 * button usable once more.
 */
using System.Collections;
using System.Numerics;
using VELKCommon;
using VELKFunction.FlyCoins;
using VELKFunction.Lobby;
using VELKModel;
using VELKNet;
using VELKPS.fravoslots;
using VELKPS.fravowheel;
using VELKRovav;

namespace VELKPS.timingbonus;

/// <summary>The four rungs of the ladder beside the multiplier's tube. Silver and gold are collected here.</summary>
public sealed class TimingBonusShowPanel : LobbyPanel
{
    /// <summary>
    /// Must agree with the counts at which WheelCellData and RovavCellData become ready (5 and 3),
    /// and with the numbered points in the prefab.
    /// </summary>
    private const int WheelPoints = 5;
    private const int SlotPoints = 3;

    /// <summary>How high the liquid stands at each of the tube's marks.</summary>
    private static readonly (float Multiplier, float Height)[] Marks =
        [(1, 0), (2, 67), (3, 141), (4, 218), (5, 301), (10, 396), (50, 494)];

    private static readonly BonusAssets Art = BonusAssets.Ladder;

    /// <summary>
    /// In the order rovav, wheel, gold, silver, which ShowValues relies on by index.
    /// </summary>
    private Text[] _values = [];
    private GameObject _surface = null!;
    private GameObject _bubbles = null!;

    /// <summary>What the tube shows.</summary>
    private float _multiplier;
    /// <summary>
    /// The statuses last seen by Watch. They start at the type's default, so the first update may
    /// set up an area once more.
    /// </summary>
    private TimeBonusStatus silver_status;
    private TimeBonusStatus gold_status;

    /// <summary>The wheel or the slot lies over the panel, so nobody sees its values tick.</summary>
    private bool _isCovered;

    protected override GameObject Body => GameObject.Part("bg");

    private static TimingBonusData Data => TimingBonusData.GetInstance();

    /// <summary>
    /// Looked up at each use, because a new profile replaces the manager. It is null until a
    /// profile has been read, so the panel must not open before that.
    /// </summary>
    private static TimingBonusCellDateManager Cells => Data.cellDataManager!;

    /// <summary>
    /// Also replaced as a whole, by a profile or by a refusal that came too early, so it must not
    /// be kept in a field.
    /// </summary>
    private static FravoBonusInfo Info => Data.fravoBonusInfo!;

    public static float GetBarHeight(float multiplier)
    {
        // Finds the upper mark of the segment. For 7.5 that is 10, so the height lies halfway
        // between 301 and 396, at 348.5. The search starts at 1 so that a lower mark exists; a
        // factor under 1 gives 0, and one over 50 gives 494.
        int above = Array.FindIndex(Marks, 1, mark => mark.Multiplier >= Math.Min(multiplier, Marks[^1].Multiplier));
        var (low, high) = (Marks[above - 1], Marks[above]);
        return float.Lerp(low.Height, high.Height,
            Math.Clamp((multiplier - low.Multiplier) / (high.Multiplier - low.Multiplier), 0, 1));
    }

    protected override void OnCreate()
    {
        MessageSender.Instance.UserEvent("fravo_bonus.openenter");
        Body.Scale = DynamicAdaptation.GetScaleUniform(Body, false);
        _values = [.. ((string[])["rovav", "wheel", "gold", "silver"]).Select(
            rung => Area(rung).Part<Text>("coin_text"))];
        SetUpTimer("silver", Data.fravoBonusConfig?.silver_time, () => Info.silver_end_seconds);
        SetUpTimer("gold", Data.fravoBonusConfig?.gold_time, () => Info.gold_end_seconds);
        SetUpAreas();
        ShowValues();
        _surface = Art.Particle("paopao_mask", GameObject.Part("progress"));
        _bubbles = Art.Particle("paopao", GameObject.Part("liquid"));
        // Must follow the creation of the two particle effects, which it positions.
        DrawMultiplierBar();
        StartRoutine(Appear());
        SpineAnimation.TimingBonusCreateSpineItem("vova_laohuji", GameObject.Part("rovav_machine"), true);
        SpineAnimation.TimingBonusCreateSpineItem("lobby_lunpan_loop", GameObject.Part("wheel_ani"), true);
        Art.Particle("lunpan", GameObject.Part("wheel_machine"));
        Art.PlayMusic(GameObject);
    }

    protected override void OnUpdate()
    {
        if (_isCovered)
        {
            return;
        }

        ShowValues();
        Watch("silver", Cells.silverCellData, ref silver_status);
        Watch("gold", Cells.goldCellData, ref gold_status);
        // Reading the multiplier also ends a period that has run out, so this check is what lets
        // the tube fall back to 1 while the panel is open.
        if (BonusFactors.Multiplier != _multiplier)
        {
            DrawMultiplierBar();
        }
    }

    protected override void OnDestroy()
    {
        MessageSender.Instance.UserEvent("fravo_bonus.close");
        Cells.Save();
    }

    private static void ShowValue(Text label, ITimingBonusCellData cell)
    {
        // Asked once per label and refresh, because each call moves a waiting rung's amount a
        // little further up.
        long value = cell.GetBonusValue();
        label.Value = BonusFactors.Amount(value);
        label.GameObject.Scale = new Vector2(value < 13 ? .7f : .9f);
    }

    private GameObject Area(string rung) => GameObject.Part(rung + "_area");

    private void ShowValues()
    {
        ShowValue(_values[0], Cells.rovavCellData);
        ShowValue(_values[1], Cells.wheelCellData);
        ShowValue(_values[2], Cells.goldCellData);
        ShowValue(_values[3], Cells.silverCellData);
    }

    /// <summary>
    /// Catches a timer that runs out as well as a new one begun by a collection, and swaps the
    /// button and the countdown accordingly.
    /// </summary>
    private void Watch(string rung, ITimingBonusCellData cell, ref TimeBonusStatus seen)
    {
        if (cell.GetStatus() != seen)
        {
            seen = cell.GetStatus();
            SetUpCoinArea(rung, cell);
        }
    }

    private void SetUpTimer(string rung, string? interval, Func<long> end)
    {
        Area(rung).SetText("time_config", interval ?? "");
        // The end is passed as a function so that the countdown can follow a new end time after a
        // collection.
        Countdown.Show(Area(rung).Part<Text>("time_left_text"), end, left => $"READY IN {Countdown.Format(left)}");
        Art.Particle("jinbi", Area(rung).Part("coins_icon"));
    }

    private void SetUpAreas()
    {
        SetUpCoinArea("silver", Cells.silverCellData);
        SetUpCoinArea("gold", Cells.goldCellData);
        SetUpGameAreas();
    }

    private void SetUpGameAreas()
    {
        SetUpGameArea("wheel", Cells.wheelCellData, WheelPoints, () => FravoWheelManager.Instance?.Open());
        SetUpGameArea("rovav", Cells.rovavCellData, SlotPoints, () => FravoRovavManager.Instance?.Open());
    }

    private void SetUpCoinArea(string rung, ITimingBonusCellData cell)
    {
        Area(rung).Part("time_left_text").Active = cell.GetStatus() == TimeBonusStatus.Timing;
        SetUpButton(rung, cell, () =>
            MessageSender.Instance.CollectFravoBonus(Info.id, rung, reply => OnCollected(rung, reply)));
    }

    private void SetUpGameArea(string rung, ITimingBonusCellData cell, int points, Func<IEnumerator?> open)
    {
        // Lights the points up to the count: with 3 gold collections, points 1 to 3 of the wheel
        // are lit and 4 and 5 stay dark.
        for (int point = 1; point <= points; point++)
        {
            Area(rung).Part($"point_bottom_{point}/point_light").Active = point <= cell.GetCollectTimes();
        }
        SetUpButton(rung, cell, () => StartRoutine(Play()));

        IEnumerator Play()
        {
            _isCovered = true;
            yield return open();
            _isCovered = false;
            // Both games are refreshed, since a wheel spin also counts towards the slot.
            SetUpGameAreas();
        }
    }

    private void SetUpButton(string rung, ITimingBonusCellData cell, Action action)
    {
        var button = Area(rung).Part<Button>("collect_btn");
        (button.GameObject.Active, button.IsInteractable) = (cell.GetStatus() == TimeBonusStatus.Collect, true);
        button.OnClick(() =>
        {
            // Keeps a second press from sending another request; the button stays off until its
            // area is set up again.
            button.IsInteractable = false;
            BaseSoundPlayer.Instance?.PlayButtonClick();
            action();
        });
    }

    /// <summary>The reply changes the model even if the panel has been closed meanwhile.</summary>
    private void OnCollected(string rung, ReceiveMessage reply)
    {
        if (!reply.IsSucceed())
        {
            Data.TakeRefusal(reply);
            // Makes the pressed button usable again, with the server's state if the refusal
            // brought it. OrNull is needed because ?. alone doesn't notice a destroyed component.
            this.OrNull()?.SetUpAreas();
            return;
        }
        // The server sends a remaining time, which is turned into an end by the same clock that
        // the cells compare it with.
        long end = TimeUtils.GetCurrentTimeUnix() + JsonUtil.GetLong(reply.Data, "left_seconds");
        if (rung == "gold")
        {
            Info.gold_end_seconds = end;
            Info.gold_count++;
        }
        else
        {
            Info.silver_end_seconds = end;
        }
        // Credited before the check below, so that closing the panel early doesn't cost the player
        // the win.
        var prize = Prize.Give(JsonUtil.GetLong(reply.Data, "total_wins"));
        if (this != null)
        {
            var reward = TimingBonusCollectPanel.Open(reply.Data, Area(rung));
            prize.Screen = reward;
            StartRoutine(LightPointAfter(reward));
        }
    }

    /// <summary>
    /// The gold count has already risen, but its point lights up only here, a second after the
    /// reward has gone and the ladder is in view again.
    /// </summary>
    private IEnumerator LightPointAfter(TimingBonusCollectPanel reward)
    {
        yield return Wait.Until(() => reward == null);
        yield return Wait.Seconds(1);
        SetUpAreas();
    }

    private void DrawMultiplierBar()
    {
        _multiplier = BonusFactors.Multiplier;
        float height = GetBarHeight(_multiplier);
        var progress = GameObject.Part<Image>("progress");
        progress.FillAmount = height / Marks[^1].Height;
        // Positions count from the tube's middle, so its bottom is half its height below. In a
        // tube 500 high, a liquid of 141 has its middle at -250 + 70.5 = -179.5.
        float bottom = progress.GameObject.Size.Y / -2;
        _surface.Position = new Vector2(0, bottom + height);
        // The bubbles rise through the whole tube, and a window lets them show only in the liquid.
        var liquid = GameObject.Part("liquid");
        (liquid.Size, liquid.Position) = (liquid.Size with { Y = height }, new Vector2(0, bottom + height / 2));
        // Cancels the window's own offset, so the bubbles stay centred on the tube while the
        // liquid's height changes.
        _bubbles.Position = -liquid.Position;
    }

    private IEnumerator Appear()
    {
        var close = GameObject.Part("close");
        PopIn();
        Art.PlaySound("open", Body);
        Painter.FadeInSelf(GameObject, 1, .3f);
        Painter.FadeOutSelf(close, 0);
        Get<Canvas>()!.StillsBackdrop = true;
        yield return Wait.Seconds(.5f);
        Painter.FadeToSelf(close, 1, .3f);
        // Connected only after the half-second wait, so the panel can't be closed while it is
        // still popping in.
        GameObject.Part<Button>("close").OnClick(Close);
        Get<Canvas>()!.HidesBackdrop = true;
    }

    private void Close()
    {
        // A second press must not start the closing again.
        GameObject.Part<Button>("close").ClearListeners();
        BaseSoundPlayer.Instance?.PlayButtonClick();
        // The backdrop has to be visible again before the panel shrinks and fades away from it.
        Get<Canvas>()!.HidesBackdrop = false;
        StartRoutine(PopOut());
        CallLater(nameof(Close), () => Painter.FadeOutSelf(GameObject, .3f), .2f);
    }
}
