using System.Globalization;
using Rovav.Engine;
using Rovav.Server.Machines;
using VELKRovav;
using JackpotWin = Rovav.Server.Machines.JackpotWin;

namespace Rovav.Play;

/// <summary>
/// Holds each jackpot that an outcome wins against its plate. What that showed when the spin was sent must be paid, and
/// it must show what is paid while the respins of the series turn, and when a popup or a board writes the amount. While a
/// jackpot is celebrated no window opens, no coins are counted, and no music is heard.
/// </summary>
internal sealed class JackpotWatch : IDisposable
{
    /// <summary>It looks at every so many frames, since that takes as long as a frame. Plates keep no faster pace.</summary>
    private const int Pace = 6;

    /// <summary>In which coins are counted to their end that were won before a celebration.</summary>
    private const double SettlingSeconds = .6;

    private readonly Session _session;
    private readonly MachineTour _guide;
    private readonly JackpotWin[] _jackpots;
    private readonly int _series;
    private readonly List<JackpotWin> _unwritten;
    private readonly HashSet<JackpotWin> _written = [];
    private bool _hasSeenSeries;
    private int _frames;
    private double _celebratedSince;
    private Dictionary<GameObject, string> _amounts = [];

    public JackpotWatch(Session session, MachineTour guide, WishReport? outcome)
    {
        (_session, _guide) = (session, guide);
        (_jackpots, _series) = ([.. outcome?.Jackpots.Distinct() ?? []], outcome?.SeriesId ?? 0);
        _unwritten = [.. _jackpots];
        session.FramePassed += Watch;
    }

    /// <summary>
    /// Once the reply is there, a plate shows what is paid, however little that may be. Won twice, a jackpot pays the
    /// second time what it has begun anew with.
    /// </summary>
    public static void CheckOffer(MachineTour guide, WishReport? outcome)
    {
        if (ThemeSession.Instance.JackpotsInPlay.Offered is not { } offered)
        {
            return;
        }
        foreach (var win in outcome?.Jackpots.DistinctBy(win => win.Tier) ?? [])
        {
            if (guide.FindOffer(offered, win.Tier) is { } coins && (long)coins != win.Coins)
            {
                throw new StepFailed($"the server pays {win.Coins:N0} for the {win.Tier} jackpot, "
                    + $"but its plate showed {(long)coins:N0} when the spin was sent");
            }
        }
    }

    public void Dispose() => _session.FramePassed -= Watch;

    private void Watch()
    {
        if (_jackpots.Length == 0 || _frames++ % Pace != 0)
        {
            return;
        }
        WatchCelebration();
        if (JackPotUIController.instance is not { } bar)
        {
            return;
        }
        // Another series may come by chance in a free game. It plays for meters that have started anew.
        var game = ThemeSession.Instance;
        bool isInSeries = game.IsInRespin() && game.SpinResultList?.RespinID == _series
            && OpenMachine.Reels?.Status == SpinState.STATUS_SPINING;
        if (isInSeries && !_hasSeenSeries)
        {
            _hasSeenSeries = true;
            Array.ForEach(_jackpots, win => Compare(win, bar, "the series"));
        }
        if (_unwritten.Count == 0)
        {
            return;
        }
        var texts = Scenes.FindComponents<Text>().Where(text => IsPrize(text, bar)).ToList();
        foreach (var win in _unwritten.ToArray())
        {
            var own = _guide.FindPlate(win.Tier);
            if (texts.Find(text => text != own && Amount(text) == win.Coins) is { } text && !_written.Add(win))
            {
                _unwritten.Remove(win);
                Compare(win, bar, text.GameObject.ToString());
            }
        }
    }

    /// <summary>The purse may rise: on coming back to a machine it is told what has been paid meanwhile.</summary>
    private void WatchCelebration()
    {
        var amounts = Scenes.FindComponents<Text>()
            .Where(text => text.GameObject.IsVisible && Read(text.Value) > 0
                && text.Get<UserCoinsLabel>() is null
                && text.GameObject.GetInParents<JackpotMoment>() is null
                && text.GameObject.GetInParents<JackPotUIController>() is null)
            .ToDictionary(text => text.GameObject, text => text.Value);
        if (JackpotMoment.Shown is not { } tier)
        {
            _celebratedSince = Time.RealNow;
        }
        else
        {
            if (AudioCtrl.GetInstance().GetSoundState()
                && Scenes.FindComponents<AudioSource>().FirstOrDefault(source =>
                    source is { Loops: true, IsHeard: true }) is { } music)
            {
                throw new StepFailed($"{music.Clip?.Name} goes on under the fanfare of {tier}");
            }
            bool isSettled = Time.RealNow - _celebratedSince >= SettlingSeconds;
            foreach (var (label, amount) in amounts)
            {
                // The first coins of a total may have begun to be counted just before.
                string? before = _amounts.GetValueOrDefault(label);
                bool isNew = before is null && label.Get<SpinTotalWinLabel>() is null;
                if (isNew || (isSettled && amount != before))
                {
                    throw new StepFailed($"the celebration of {tier} hides how {label} shows {amount}");
                }
            }
        }
        _amounts = amounts;
    }

    private void Compare(JackpotWin win, JackPotUIController bar, string payer)
    {
        // Some machines have tiers of their own, and plates that only they know. Short amounts can't be compared.
        IEnumerable<Text> plates = bar.GameObject.GetInChildren<Text>();
        if (_guide.FindPlate(win.Tier) is { } own)
        {
            plates = [own];
        }
        else if (Enum.TryParse(win.Tier, ignoreCase: true, out JackpotType type))
        {
            plates = bar.GetLabel(type) is { } plate ? [plate] : [];
        }
        long[] shown =
        [
            .. plates.Where(each => each.GameObject.IsVisible).Select(each => Read(each.Value)).Where(coins => coins > 0),
        ];
        if (shown.Length > 0 && !shown.Contains(win.Coins))
        {
            throw new StepFailed($"{payer} pays {win.Coins:N0} for the {win.Tier} jackpot, but its plate shows "
                + string.Join(" or ", shown.Select(coins => coins.ToString("N0", CultureInfo.InvariantCulture))));
        }
    }

    /// <summary>
    /// The bars below and above, the end of a free game and the moment of a jackpot show it once it has been collected,
    /// when its plate may have begun anew. A high bet can be as much as a jackpot of a low one.
    /// </summary>
    private static bool IsPrize(Text text, JackPotUIController bar) =>
        text.GameObject.IsVisible && text.GameObject.GetInParents<JackPotUIController>() != bar
        && text.Get<SpinTotalWinLabel>() is null && text.Get<UserCoinsLabel>() is null
        && text.GameObject.Name != "Label_TotalBet"
        && text.GameObject.GetInParents<FreeSpinEnd>() is null
        && text.GameObject.GetInParents<JackpotMoment>() is null;

    /// <summary>What a text shows, or counts up to.</summary>
    public static long Amount(Text text) => text.Get<AddWinCoins>()?.GetTargetCoins() ?? Read(text.Value);

    private static long Read(string text) => long.TryParse(text.TrimStart('$'), NumberStyles.AllowThousands,
        CultureInfo.InvariantCulture, out long coins) ? coins : 0;
}
