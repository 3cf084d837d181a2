using System.Collections;
using Rovav.Engine;
using VELKModel;

namespace VELKRovav;

/// <summary>
/// Shows over the machine which jackpot it is paying, and plays its sound. The machine's content makes these moments
/// with "JackpotMoments"; the greater the jackpot, the more of the screen they fill.
/// </summary>
public sealed class JackpotMoment : Component
{
    /// <summary>Above the panels that may follow at once, and below BIG WIN.</summary>
    private const int Order = 900;

    /// <summary>The share of its time in which the amount is counted.</summary>
    private const float CountShare = .35f;

    /// <summary>In which it gives way to the panel below.</summary>
    private const float FadeSeconds = .5f;
    private const float RevealSeconds = .25f;
    private const float NearlyClear = .001f;

    private static JackpotMoment? _current;

    private string _tier = "";
    private long _coins;
    private float _seconds;
    private JackpotMoment? _next;
    private float _coversUntil;
    private CanvasGroup[] _heldBack = [];

    /// <summary>The jackpot whose moment it is; null at any other time.</summary>
    public static string? Shown => _current.OrNull()?._tier;

    /// <summary>No popup can be seen now, so the time of one that has opened hasn't begun.</summary>
    public static bool CoversScreen => Time.Now < _current.OrNull()?._coversUntil;

    /// <summary>
    /// The machine's steps go on below, and touches reach them. A smaller jackpot waits until a greater one has had its
    /// time.
    /// </summary>
    /// <param name="place">Where a small jackpot has its sign, unless in the middle of the screen.</param>
    public static void Show(JackpotType tier, long coins, GameObject? place = null)
    {
        var moment = Create($"{tier}", coins);
        if (place is not null && moment?.GameObject.FindChild("stage") is { } stage)
        {
            stage.WorldPosition = place.WorldPosition;
        }
        moment?.BeginInTurn();
    }

    /// <summary>The machine goes on when the moment is over; the player may press a great one away.</summary>
    public static IEnumerator ShowFirst(JackpotType tier, long coins)
    {
        var moment = Create($"{tier}", coins);
        moment?.EndOnPress();
        moment?.BeginInTurn();
        yield return Wait.While(() => moment != null);
    }

    /// <summary>
    /// Covers the panel that has just opened for a jackpot, until the moment is over or the player presses. A small
    /// jackpot has its panel alone.
    /// </summary>
    /// <param name="panel">Only its shade is seen before.</param>
    /// <param name="tier">The machine's own name for it.</param>
    public static void ShowOverPanel(GameObject? panel, string tier, long coins)
    {
        var moment = Create(tier, coins);
        if (moment?.EndOnPress() == true)
        {
            moment.Begin();
            moment.HoldBack(panel);
        }
        else
        {
            moment?.GameObject.DestroyNow();
        }
    }

    /// <inheritdoc cref="ShowOverPanel(GameObject?, string, long)"/>
    public static void ShowOverPanel(GameObject? panel, Enum tier, long coins) =>
        ShowOverPanel(panel, $"{tier}", coins);

    protected override void OnDestroy()
    {
        // The player may have ended it.
        RevealPanel();
        if (_current == this)
        {
            _next.OrNull()?.Begin();
        }
    }

    /// <returns>Hidden; none when the machine has no such moment.</returns>
    private static JackpotMoment? Create(string tier, long coins)
    {
        string name = $"{ThemeManager.GetInstance().GetThemeResourcesName()}/prefabs/jackpot_moment_{tier}"
            .ToLowerInvariant();
        var panel = RovavResourcesLoader.ThemeResourcesLoader is { } package && package.Contains(name)
            ? package.GetGameObject(name)?.Instantiate(Scenes.Find("TopView"))
            : null;
        if (panel?.Get<Animator>()?.Data?.States is not [var show, ..])
        {
            return null;
        }
        panel.Active = false;
        var moment = panel.Add<JackpotMoment>();
        (moment._tier, moment._coins, moment._seconds) = (tier, coins, show.Seconds);
        return moment;
    }

    /// <returns>False for a small jackpot, which lets touches through.</returns>
    private bool EndOnPress()
    {
        if (GameObject.FindChild("shade")?.Get<Shade>() is not { } shade)
        {
            return false;
        }
        shade.IsTouchable = true;
        shade.GameObject.Add<Button>().Clicked += GameObject.Destroy;
        return true;
    }

    /// <summary>The parts stay nearly clear rather than hidden, so that their pictures are at hand.</summary>
    private void HoldBack(GameObject? panel)
    {
        _heldBack = [.. panel?.Children.Select(part => part.Add<CanvasGroup>()) ?? []];
        Array.ForEach(_heldBack, group => group.Alpha = NearlyClear);
        CallLater(RevealPanel, _seconds - FadeSeconds);
    }

    private void RevealPanel() => Array.ForEach(_heldBack, static group => group.OrNull()?.FadeTo(1, RevealSeconds));

    private void BeginInTurn()
    {
        if (_current.OrNull() is not { } shown || shown._seconds <= _seconds)
        {
            Begin();
            return;
        }
        while (shown._next.OrNull() is { } next)
        {
            shown = next;
        }
        shown._next = this;
    }

    private void Begin()
    {
        if (_current.OrNull() is { } before && before != this)
        {
            (_next, before._next) = (before._next, null);
            before.GameObject.Destroy();
        }
        _current = this;
        GameObject.Active = true;
        UGUIOrder.AddUGUIOrder(GameObject).SetOrder(Order);
        if (GameObject.FindChild("shade") is not null)
        {
            Get<Canvas>()!.StillsBackdrop = true;
            _coversUntil = Time.Now + _seconds - FadeSeconds;
        }
        GameObject.Find("coins")?.Add<AddWinCoins>().AddCoins(_coins, _seconds * CountShare, 0);
        RovavSoundPlayer.Instance?.Play(Get<AudioSource>()?.Clip, GameObject);
        GameObject.Destroy(_seconds);
    }
}
