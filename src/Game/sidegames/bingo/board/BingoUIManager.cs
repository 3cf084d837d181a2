using System.Globalization;
using System.Numerics;
using VELKFunction.FlyCoins;
using VELKNet;
using VELKRovav;

namespace VELKPS.bingogame;

/// <summary>
/// The bingo board. It shows the manager's state and tells the manager what the player does; it asks no server.
/// </summary>
public sealed partial class BingoUIManager : Component
{
    /// <summary>Levels are shown in groups of so many.</summary>
    public const int GroupSize = 5;

    /// <summary>1 from an accepted press until its ball has been shown.</summary>
    private int playState;

    private BingoCardView _card = null!;
    private GameObject? bingoShopPanel;

    public event Action? event_Spinclick;

    /// <summary>A drawn number has been marked on the card.</summary>
    public event Action<BingoCell>? event_PlayBallAnimationFinished;

    /// <summary>A chest's popup has closed.</summary>
    public event Action? event_OpenBox;

    /// <summary>The celebration of a card that doesn't end its level is over.</summary>
    public event Action? event_BingoAnimationFinished;

    private static BingoGameManager Manager => BingoGameManager.Instance!;

    private static BingoGameData Data => Manager.bingoData!;

    private Button Spin => GameObject.Part<Button>("Spin");

    private GameObject CloneParent => GameObject.Part("CloneParent");

    /// <summary>Shows the state with no draw under way.</summary>
    public void Init()
    {
        (Manager.IsFinshAnimation, playState, Spin.IsInteractable) = (true, 0, true);
        SetAuto(false);
        _card.Show(Data.BingoCells);
        ShowLevelStrip();
        RestSmallBall();
        RefreshBallCount();
        GameObject.SetText("boardText", $"BINGO CARD   {Data.card_no}/{Data.bingo_level}");
        ShowExtraBadge();
        ShowTitleAward(Data, Data.extra_coins);
        GameObject.Part("ranking_panel").GetOrAdd<BingoGameLeftRank>().Refresh();
    }

    public void OnNextBoardEvent() => Init();

    /// <summary>Drops the draw that is being shown, because the server has told another state.</summary>
    public void Restart()
    {
        StopAllRoutines();
        CancelCalls();
        CloneParent.DestroyChildrenNow();
        foreach (var popup in GameObject.Part("AllPanel").Children)
        {
            popup.Active = false;
        }
        ShowParticleMiddle();
        Prize.Land(this);
        Init();
    }

    /// <summary>Fits the board into a narrow window.</summary>
    public void ShiPei()
    {
        var scale = DynamicAdaptation.GetScaleUniform(GameObject, false);
        GameObject.Children[1].ScaleTo(scale, .2f, Ease.OutQuad);
        var title = GameObject.Part("Title");
        title.Scale = scale;
        title.AnchoredPosition *= new Vector2(1, scale.Y);
    }

    public void RefreshBallCount()
    {
        GameObject.SetText("BallLeft", $"BALL LEFT: {Data.ball_left}");
        GameObject.Part("Spincount").SetText("Text", Data.spin_count.ToString(CultureInfo.InvariantCulture));
    }

    public void SpinClick()
    {
        CancelCalls(nameof(AutoClick));
        if (Data.ball_left < 1)
        {
            SetAuto(false);
            ShowPopup<BallLeftPanel>("NoBallLeftPanel");
        }
        else if (playState != 0)
        {
            LumexDebug.LogError("error, bingo playing");
        }
        else
        {
            BeginDraw();
        }
    }

    /// <summary>Also takes up a draw that was left open, which costs no ball.</summary>
    public void BeginDraw()
    {
        (Manager.IsFinshAnimation, playState, Spin.IsInteractable) = (false, 1, false);
        event_Spinclick?.Invoke();
    }

    public void ShowbingoVelkPanel() => ShowPopup<BingoLevelPanel>("BingoVelkPanel");

    public void ShowParticleMiddle() => GameObject.Part("loop_ps_parent").Active = true;

    public void HideParticleMiddle() => GameObject.Part("loop_ps_parent").Active = false;

    protected override void OnCreate()
    {
        MessageSender.Instance.UserEvent("bingo.open");
        _card = new BingoCardView(GameObject.Part("Middle"));
        Spin.OnBingoClick(SpinClick);
        Spin.Add<BingoButtionPressed>();
        GameObject.Part<Button>("Icon").OnClick(OnLevelsClick);
        GameObject.Part<Button>("CloseBt").OnBingoClick(Manager.DestoryUIManager);
        GameObject.Part<Button>("shop_btn").OnBingoClick(OpenBingoShop);
        BingoGame.Create(BingoGame.rili_loop_lizi, GameObject.Part("loop_ps_parent"));
        GameObject.Part("show_area").Add<BingoPowerIconManager>();
        Countdown.Show(GameObject.Part<Text>("Time"), () => Data.last_timestamp, BingoGameData.FormatLeftSeconds);
        BingoShopScript.event_purchase_successful += RefreshBallCount;
        BaseSoundPlayer.Instance?.OpenBingo(GameObject.Part("Right"));
        SideGameMusic.Play(Assets.Get<SoundClip>(BingoGame.Music), GameObject);
    }

    protected override void OnDestroy()
    {
        MessageSender.Instance.UserEvent("bingo.close");
        BingoShopScript.event_purchase_successful -= RefreshBallCount;
    }

    private void SetAuto(bool isOn) => Spin.Get<BingoButtionPressed>()!.SetAuto(isOn);

    private void OnLevelsClick()
    {
        if (!Manager.isAuto && Manager.IsFinshAnimation)
        {
            Manager.isbingo = false;
            ShowbingoVelkPanel();
        }
    }

    private void OpenBingoShop()
    {
        if (bingoShopPanel == null)
        {
            bingoShopPanel = BingoGame.Create(BingoGame.Shop, GameObject);
            bingoShopPanel.Add<BingoShopScript>();
        }
    }

    private T ShowPopup<T>(string name)
        where T : PopUpPanel, new()
    {
        HideParticleMiddle();
        var popup = GameObject.Part(name);
        var panel = popup.GetOrAdd<T>();
        popup.Active = true;
        return panel;
    }

    /// <summary>The five plates overlap, with the present level's in front and the finished ones dimmed.</summary>
    private void ShowLevelStrip()
    {
        var strip = GameObject.Part("LevelImg");
        int present = (Data.bingo_level - 1) % GroupSize;
        for (int index = 0; index < GroupSize; index++)
        {
            var plate = strip.Part($"{index + 1}");
            plate.SiblingIndex = index <= present ? int.MaxValue : 0;
            plate.Get<Button>()!.IsInteractable = index >= present;
            plate.Part("present").Active = index == present;
            plate.SetText("level", $"{Data.bingo_level - present + index}");
        }
    }

    private void ShowExtraBadge()
    {
        var badge = GameObject.Part("extraCoinBj");
        badge.Active = Data.extra_coins >= 1;
        badge.SetText("extracoin", $"{Data.extra_coins}%");
    }

    private void ShowTitleAward(BingoGameData state, float extraPercent)
    {
        if (state.bingo_collect is null)
        {
            int digits = state.coins.ToString(CultureInfo.InvariantCulture).Length;
            GameObject.Part("Award").Scale = new Vector2(digits <= 12 ? .45f : digits <= 15 ? .4f : .35f);
            // Single precision would show another amount than the one that is paid.
            GameObject.SetAmount("Award", (long)(state.coins * (100 + (decimal)extraPercent) / 100));
        }
    }
}
