using System.Numerics;

namespace VELKRovav.zarudarevov2;

/// <summary>
/// What stands around the reels: the temple with the machine's name and its rule in the base game, the win bar in free
/// spins. What a series adds is in the other part.
/// </summary>
public partial class ZarudArevov2PlayBarUIController : PlayBarUIController
{
    /// <summary>The bet from which on fewer pearls start a series.</summary>
    private const long HighBet = 1_000_000;

    private const float TitleSeconds = 3;

    private GameObject? m_title;
    private GameObject? m_info;
    private Text? m_show;

    public static new ZarudArevov2PlayBarUIController? Instance =>
        PlayBarUIController.Instance as ZarudArevov2PlayBarUIController;

    /// <summary>Made anew with each change of the screen.</summary>
    public GameObject? JackpotBar => GameObject.Find("JackpotBar");

    /// <summary>What the free game has won. It belongs to that game's frame and goes with it.</summary>
    public GameObject? m_winGo { get => field.OrNull(); private set; }

    public Image? freespin_winframebase { get; private set; }

    public AddWinCoins? FreeSpinWinBarCoins { get; private set; }

    private static ThemeSession Session => ThemeSession.Instance;

    protected override void OnCreate()
    {
        base.OnCreate();
        Const.Reset();
        m_title = Place("title", "Title", 355);
        m_info = Place("rule", "rule", 195);

        // Behind the reels, the name behind the rule.
        m_info?.SetAsFirstSibling();
        m_title?.SetAsFirstSibling();
        BigTotalBet();
        CreateRespinParts();
    }

    public override void OnTotalBetChanged(int index) => BigTotalBet();

    public void InitNormalUI()
    {
        ShowNormalUI(true);
        SymbolAnimationBuilder.BuildFrameAnimation(m_title?.Find("game_title_wdAni")?.Get<Image>(), "fireball")
            ?.Play(TitleSeconds, 0, int.MaxValue);
    }

    public void NormalUIDestory() => ShowNormalUI(false);

    public override void EnterFreeGame()
    {
        base.EnterFreeGame();
        InitFreeUI();
    }

    public void InitFreeUI()
    {
        if (m_winGo is null)
        {
            CreatFreespinWinBar();
        }
        m_winGo?.Active = true;

        // A free game may be waiting when the machine is entered.
        ShowNormalUI(false);
        m_show?.Value = SpinTotalWinLabel.Instance?.GetWinCoinsDynamic().TrimStart('$') is { Length: > 0 } won ? won : "0";
    }

    public void FreeUIDestory()
    {
        m_winGo?.Active = false;
        m_show?.Value = "";
    }

    public void PlayFreespinWinframeAni() => SymbolAnimationBuilder.BuildFrameAnimation(
        m_winGo?.Find("freespin_winframebase/freespin_winframe")?.Get<Image>(), "freespin_winframe")?.Play(.7f, 0, 1);

    /// <summary>Counts what a free spin's lines have won into the bar.</summary>
    public void CountLineWins(SpinResult result, float seconds)
    {
        if (result.HitLineWins > 0 && m_winGo?.Active == true)
        {
            FreeSpinWinBarCoins?.AddCoins(result.HitLineWins, seconds, 0);
        }
    }

    public void EndCounting(SpinResult result)
    {
        if (result.TotalWins > 0 && m_winGo?.Active == true)
        {
            FreeSpinWinBarCoins?.StopAddCoins();
        }
    }

    public override void ShowFreeTriggerPanel(SpinResult result)
    {
        if (Session.RetriggerCount() < 1)
        {
            ShowTriggerFreeSpinCount(Session.FreeSpinCount());
        }
        else
        {
            choosePanel = ZarudArevov2Assets.Create("trigger_free", TopView);
            choosePanel?.Add(RovavClasses.GetDefault()!.GetTriggerFreeSpin());
        }
    }

    public override TriggerFreeSpinCount? ShowTriggerFreeSpinCount(int freeCount)
    {
        RovavMusicPlayer.Instance?.ChangeMusicVolumn();
        return OpenCount("freespin_start0715", freeCount);
    }

    public override TriggerFreeSpinCount? ShowRetriggerPanel(SpinResult result) =>
        OpenCount("freespin_retrigger0715", result.FreeSpinCount);

    public override FreeSpinWinView? SettlementFreeSpin()
    {
        freeWinPanel = ZarudArevov2Assets.Create("freespin_collent0715", TopView);
        var view = freeWinPanel?.Add(RovavClasses.GetDefault()!.GetFreeSpinWinView()) as FreeSpinWinView;
        view?.InitFreeSpinWinView(Session.TotalWins);
        return view;
    }

    private TriggerFreeSpinCount? OpenCount(string prefab, int count)
    {
        freeSpinCountPanel = ZarudArevov2Assets.Create(prefab, TopView);
        var panel =
            freeSpinCountPanel?.Add(RovavClasses.GetDefault()!.GetTriggerFreeSpinCount()) as TriggerFreeSpinCount;
        panel?.SetFreeSpinCount(count);
        return panel;
    }

    private void ShowNormalUI(bool isShown)
    {
        foreach (var part in (GameObject?[])[m_title, m_info, JackpotBar])
        {
            part?.Active = isShown;
        }
    }

    /// <summary>The rule names the pearls that start a series at this bet.</summary>
    private void BigTotalBet()
    {
        bool isHigh = Session.TotalBets >= HighBet;
        m_info?.Find("4")?.Active = isHigh;
        m_info?.Find("5")?.Active = !isHigh;
    }

    private void CreatFreespinWinBar()
    {
        if (GameObject.Find("topPos") is not { } place)
        {
            return;
        }
        m_winGo = ZarudArevov2Assets.Create("win", place);
        m_show = m_winGo?.Find("Image/Image/Text")?.Get<Text>();
        FreeSpinWinBarCoins = m_show?.Add<AddWinCoins>();
        freespin_winframebase = m_winGo?.Find("freespin_winframebase")?.Get<Image>();
    }

    private GameObject? Place(string prefab, string name, float height)
    {
        var placed = ZarudArevov2Assets.Create(prefab, basePanel, name);
        placed?.AnchoredPosition = new Vector2(0, height);
        return placed;
    }
}
