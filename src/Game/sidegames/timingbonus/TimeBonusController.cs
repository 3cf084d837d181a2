/*
 * Derives one status from the timing bonus cells and makes the lobby's button match it. OnUpdate
 * compares GetStatus with originStatus and, when they differ, calls RefreshTimeBonusStatus, which
 * removes the old effects, switches the parts and collects the new figures and particles in
 * _effects. Depending on the part pressed, a click opens the bonus panel or runs the routine that
 * the wheel's or the rovav's manager returns. Other code can ask for the same redraw through the
 * static Refresh.
 */
using System.Collections;
using System.Numerics;
using VELKAss;
using VELKModel;
using VELKPS.fravoslots;
using VELKPS.fravowheel;
using VELKRovav;

namespace VELKPS.timingbonus;

/// <summary>
/// The lobby's button of the timing bonus. It shows the highest rung that is ready, or the time until one is.
/// </summary>
public sealed class TimeBonusController : Component
{
    /// <summary>The figures and particles of the present status.</summary>
    private readonly List<GameObject> _effects = [];

    private Status originStatus;
    /// <summary>
    /// Set for collecting coins and for the wheel, the two statuses whose buttons call Press.
    /// </summary>
    private Figure? _buttonFigure;

    /// <summary>
    /// The order counts: collect_btn_bg is shown for every value up to COLLECT_FOR_COINS, so a new
    /// status that should hide it needs a higher value.
    /// </summary>
    public enum Status
    {
        WAIT_FOR_COINS = 0,
        COLLECT_FOR_COINS = 1,
        SPIN_FOR_WHEEL = 2,
        SPIN_FOR_ROVAV = 3,
    }

    /// <summary>Refreshes the button, if the scene has one.</summary>
    public static void Refresh() => Scenes.FindComponent<TimeBonusController>()?.RefreshTimeBonusStatus();

    protected override void OnCreate()
    {
        GameObject.Part<Button>("open_bonus_btn").OnClick(OpenPanel);
        GameObject.Part<Button>("Btn_collect").OnClick(() =>
        {
            Press("lobby_anniu_dianji", "lobby_anniu_loop");
            OpenPanel();
        });
        GameObject.Part<Button>("wheel_spin_btn_bg/Btn_spin").OnClick(() =>
        {
            Press("lobby_anniu_dianji2", "lobby_anniu_loop2");
            Spin(FravoWheelManager.Instance?.Open());
        });
        GameObject.Part<Button>("rovav_spin_btn_bg/Btn_spin").OnClick(() => Spin(FravoRovavManager.Instance?.Open()));
        Countdown.Show(GameObject.Part<Text>("time"), GetNextEnd);
        RefreshTimeBonusStatus();
    }

    protected override void OnUpdate()
    {
        // Redraws on a change alone, since each redraw destroys the effects and starts their
        // animations anew.
        if (GetStatus() != originStatus)
        {
            RefreshTimeBonusStatus();
        }
    }

    public void RefreshTimeBonusStatus()
    {
        originStatus = GetStatus();
        // Destroyed before the list is cleared, because the list holds the references by which the
        // old effects are found.
        _effects.ForEach(effect => effect.DestroyNow());
        _effects.Clear();
        GameObject.Part("collect_btn_bg").Active = originStatus <= Status.COLLECT_FOR_COINS;
        GameObject.Part("time_bg").Active = originStatus == Status.WAIT_FOR_COINS;
        GameObject.Part("Btn_collect").Active = originStatus == Status.COLLECT_FOR_COINS;
        GameObject.Part("wheel_spin_btn_bg").Active = originStatus == Status.SPIN_FOR_WHEEL;
        GameObject.Part("rovav_spin_btn_bg").Active = originStatus == Status.SPIN_FOR_ROVAV;
        switch (originStatus)
        {
            case Status.WAIT_FOR_COINS:
                Animate("lobby_anniu_loop3", "time_bg");
                Animate("lobby_jinbi_loop2", "collect_coins");
                break;
            case Status.COLLECT_FOR_COINS:
                _buttonFigure = Animate("lobby_anniu_loop", "Btn_collect");
                Animate("lobby_jinbi_loop3", "collect_coins");
                break;
            case Status.SPIN_FOR_WHEEL:
                _buttonFigure = Animate("lobby_anniu_loop2", "wheel_spin_btn_bg/Btn_spin");
                Light("wheel", Vector2.Zero);
                Animate("lobby_lunpan_loop", "wheel");
                break;
            case Status.SPIN_FOR_ROVAV:
                Light("rovav", new Vector2(0, -21));
                Animate("laohuji_anniu", "rovav");
                break;
        }
    }

    /// <summary>
    /// The first arm that fits wins, so with both silver and rovav ready the result is
    /// SPIN_FOR_ROVAV. The null arm must stay first, because the arms after it read the cells. Gold
    /// and silver share one status, as the same panel serves both.
    /// </summary>
    private static Status GetStatus() => TimingBonusData.GetInstance().cellDataManager switch
    {
        null => Status.WAIT_FOR_COINS,
        var cells when IsReady(cells.rovavCellData) => Status.SPIN_FOR_ROVAV,
        var cells when IsReady(cells.wheelCellData) => Status.SPIN_FOR_WHEEL,
        var cells when IsReady(cells.goldCellData) || IsReady(cells.silverCellData) => Status.COLLECT_FOR_COINS,
        _ => Status.WAIT_FOR_COINS,
    };

    private static bool IsReady(ITimingBonusCellData cell) => cell.GetStatus() == TimeBonusStatus.Collect;

    /// <summary>
    /// The earlier of the two ends: silver at 500 and gold at 900 give 500. Without bonus data it
    /// is 0.
    /// </summary>
    private static long GetNextEnd() => TimingBonusData.GetInstance().fravoBonusInfo is { } info
        ? Math.Min(info.silver_end_seconds, info.gold_end_seconds)
        : 0;

    private static void OpenPanel() => TimingBonusManager.Instance?.Open();

    /// <summary>The button stays usable, since the managers open only one panel at a time.</summary>
    private void Spin(IEnumerator? game)
    {
        // Sounds even when there is no game to run, for example because the manager is absent.
        BaseSoundPlayer.Instance?.PlayAdvancedButtonClick();
        if (game is not null)
        {
            StartRoutine(game);
        }
    }

    private void Press(string click, string loop)
    {
        // The click plays once, and the loop is queued behind it on the same track, so the button
        // returns to its resting motion. Without a figure the press goes on unanimated.
        _buttonFigure?.SetAnimation(0, click, false);
        _buttonFigure?.AddAnimation(0, loop, true);
    }

    private Figure? Animate(string animation, string part)
    {
        var figure = SpineAnimation.LobbyCreateSpineItem(animation, GameObject.Part(part), true);
        if (figure is not null)
        {
            // Listed so that the next refresh removes it. A null must stay out, because the
            // refresh reads each entry without a check.
            _effects.Add(figure.GameObject);
        }
        return figure;
    }

    private void Light(string part, Vector2 position)
    {
        foreach (string name in (string[])["lunpan_guang", "lunpan_lizi"])
        {
            string key = "hall__particles__prefabs__" + name;
            // Without a loader or template this particle is left out, and the loop still tries the
            // next one.
            if (ResourcesLoaderPool.LobbyResourcesLoader?.GetGameObject(key) is { } template)
            {
                _effects.Add(ParticleManager.AddParticle(template, GameObject.Part(part), position).GameObject);
            }
        }
    }
}
