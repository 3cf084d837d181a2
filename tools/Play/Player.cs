using Rovav.Engine;
using VELKModel;
using VELKPopup;
using VELKRovav;

namespace Rovav.Play;

/// <summary>
/// Answers popups, picks, choices and wheels without knowing any of them: when the reels stand and something new can be
/// pressed, he looks at it for a moment and presses it, and he tries everything once before he tries anything twice.
/// </summary>
public sealed class Player(Session session)
{
    private const double Glance = .5;
    private const double LookSeconds = 2;

    /// <summary>A press anywhere on the screen mostly skips a show, which should be seen for a while.</summary>
    private const double WatchSeconds = 6;

    private const double BetweenPresses = 1;

    /// <summary>Seconds after which turning reels are taken to be held by something.</summary>
    private const double LongestTurning = 12;

    /// <summary>Seconds without progress after which he also tries what is always there.</summary>
    private const double Patience = 60;

    private readonly Dictionary<GameObject, double> _offeredSince = new(ReferenceEqualityComparer.Instance);
    private readonly Dictionary<GameObject, (int Count, double Last)> _presses =
        new(ReferenceEqualityComparer.Instance);
    private readonly Random _random = new(session.Options.Seed ?? 1);
    private MachineTour _guide = new();
    private SpinState? _reels;
    private double _reelsSince;
    private double _progress;
    private double _nextLook;

    /// <summary>Told just before each press.</summary>
    public event Action<GameObject>? Pressing;

    /// <summary>The paths of what can be pressed while the machine rests: it belongs to no feature.</summary>
    public HashSet<string> Standing { get; } = [];

    /// <summary>
    /// What he knows about the machine; unless it is set, what the open one's tour of the last outcome knows.
    /// </summary>
    public MachineTour? Guide { get; set; }

    /// <summary>Seconds since the reels have started or stopped, or something new was pressed.</summary>
    public double Standstill => Time.RealNow - _progress;

    public void Wake()
    {
        _progress = _reelsSince = _nextLook = Time.RealNow;
        _offeredSince.Clear();
        _guide = Guide ?? (ThemeManager.current_theme is { } machine
            ? MachineTour.For(machine.Name, session.Server?.GetWish()?.Name ?? "")
            : new());
    }

    public void NoteStandingButtons() => Standing.UnionWith(FindPressable().Select(target => target.ToString()));

    /// <summary>Called again and again while the machine isn't at rest; presses one thing at most.</summary>
    public void Act()
    {
        double now = Time.RealNow;
        if (OpenMachine.Reels?.Status != _reels)
        {
            _reels = OpenMachine.Reels?.Status;
            _progress = _reelsSince = now;
        }
        if (now < _nextLook || _reels is null)
        {
            return;
        }
        _nextLook = now + Glance;
        if (_guide.Interject() is { } wanted && Press(wanted))
        {
            return;
        }
        if (now - _reelsSince < (_reels == SpinState.STATUS_IDLE ? 0 : LongestTurning))
        {
            _offeredSince.Clear();
            return;
        }
        if (FindOffers() is { Count: > 0 } offers && _guide.Choose(offers) is { } chosen)
        {
            Press(chosen);
        }
    }

    /// <summary>Closes what the game has opened of its own accord, such as an offer or an invitation.</summary>
    /// <param name="triesAll">For a popup that can't be closed yet, such as the day's gift.</param>
    public void ClosePopup(bool triesAll)
    {
        if (FindPressable().Where(target => triesAll || LeadsBack(target))
            .OrderBy(target => _presses.GetValueOrDefault(target).Count)
            .ThenByDescending(LeadsBack).ThenByDescending(ClosesHousePopup).FirstOrDefault() is { } button)
        {
            Press(button);
        }
    }

    /// <summary>Whether its name says that it closes something, or ends it.</summary>
    internal static bool LeadsBack(GameObject target) => ((string[])["close", "back", "exit", "collect", "cancel"])
        .Any(word => target.Name.Contains(word, StringComparison.OrdinalIgnoreCase));

    /// <summary>What he has looked at long enough, in the order in which he would try it.</summary>
    private List<GameObject> FindOffers()
    {
        double now = Time.RealNow;
        bool isStuck = Standstill > Patience;
        var offers = FindPressable().Where(target => isStuck || !Standing.Contains(target.ToString())).ToList();
        if (isStuck && OpenMachine.HasMoreToPlay)
        {
            offers.AddRange(ObjectFinder.All("Button_Spin").Where(CanPress));
        }
        foreach (var gone in _offeredSince.Keys.Except(offers).ToList())
        {
            _offeredSince.Remove(gone);
        }
        offers.ForEach(target => _offeredSince.TryAdd(target, now));
        if (Standstill < WatchSeconds
            && offers.Any(target => now - _offeredSince[target] < LookSeconds && !_presses.ContainsKey(target)))
        {
            // Something new has appeared, such as the button that confirms what is marked.
            return [];
        }
        return
        [
            .. offers.Where(target => now - _offeredSince[target] >= (FillsScreen(target) ? WatchSeconds : LookSeconds))
                .OrderByDescending(ClosesHousePopup)
                .ThenBy(target => _presses.GetValueOrDefault(target).Count)
                .ThenByDescending(target => _offeredSince[target])
                .ThenBy(_ => _random.Next()),
        ];
    }

    private bool Press(GameObject target)
    {
        if (!CanPress(target))
        {
            return false;
        }
        var (count, last) = _presses.GetValueOrDefault(target);
        if (count == 0 || last < _offeredSince.GetValueOrDefault(target))
        {
            _progress = Time.RealNow;
        }
        _presses[target] = (count + 1, Time.RealNow);
        Pressing?.Invoke(target);
        session.Press(ObjectFinder.Aim(target)!.Value, .05);
        _nextLook = Time.RealNow + BetweenPresses;
        return true;
    }

    /// <summary>All that a press would reach now, on the bars too.</summary>
    internal static IEnumerable<GameObject> FindAllPressable() => Scenes.FindComponents<Component>()
        .Where(component => component is IPointerClick or IPointerDown or IPointerUp && component.IsActiveAndEnabled)
        .Select(component => component.GameObject)
        .Distinct()
        .Where(CanPress);

    private static IEnumerable<GameObject> FindPressable() => FindAllPressable().Where(target => !IsOnBars(target));

    private static bool CanPress(GameObject target) =>
        target.Get<Control>() is not { Responds: false } && ObjectFinder.Aim(target) is not null;

    /// <summary>The bars that all machines have, and the button over the reels that starts and stops them.</summary>
    private static bool IsOnBars(GameObject target) => target.Name == "view_spin_btn"
        || target.GetInParents<BottomBarController>() is not null
        || target.GetInParents<TopBarUIController>() is not null
        || target.ToString().Contains("/Siderbar", StringComparison.Ordinal);

    private static bool ClosesHousePopup(GameObject target) =>
        target.Name.Contains("close", StringComparison.OrdinalIgnoreCase) && target.GetInParents<BasePop>() is not null;

    internal static bool FillsScreen(GameObject target) =>
        target.Size.X >= Screen.CanvasSize.X && target.Size.Y >= Screen.CanvasSize.Y;
}
