using System.Globalization;
using System.Text.Json.Nodes;
using Rovav.Engine;
using Rovav.Server.Machines;
using VELKPopup.NetError;
using VELKRovav;

namespace Rovav.Play;

/// <summary>
/// Notes what the player is told about a win on its way: by a panel whose button collects it, by the gold number that
/// rises over the reels, and by the panel of a big win. All must agree with the total.
/// </summary>
internal sealed class WinWatch : IDisposable
{
    /// <summary>It looks at every so many frames, since that takes as long as a frame.</summary>
    private const int Pace = 6;

    /// <summary>A panel that says no more than this offers so many games or picks, and no coins.</summary>
    private const int MostGames = 100;

    private readonly Session _session;
    private readonly Player _player;
    private readonly MachineTour _guide;
    private readonly List<long> _totals = [0];
    private string? _panel;
    private long[] _promised = [];
    private readonly long _lines = ThemeSession.Instance.SpinResult?.HitLineWins ?? 0;
    private readonly long _spin = ThemeSession.Instance.SpinResult?.TotalWins ?? 0;
    private readonly HashSet<long> _jackpots;
    private int _frames;

    /// <summary>What the panel of a big win shows, while there is one.</summary>
    private long? _bigWin;

    /// <summary>The panel counts on from the total, as in a free game. Elsewhere it may show a part of it.</summary>
    private bool _countsOn;

    public WinWatch(Session session, Player player, MachineTour guide, WishReport? outcome)
    {
        (_session, _player, _guide) = (session, player, guide);
        _jackpots = [.. outcome?.Jackpots.Select(win => win.Coins) ?? []];
        session.FramePassed += WatchTotal;
        player.Pressing += ReadPanel;
    }

    public void Dispose()
    {
        _session.FramePassed -= WatchTotal;
        _player.Pressing -= ReadPanel;
    }

    /// <summary>Called when the machine rests.</summary>
    public void Check()
    {
        long total = SpinTotalWinLabel.Instance?.TotalWins ?? 0;
        // What the spin that won the feature has paid may have been counted before, and a jackpot has its own panel.
        long first = _totals.Skip(_totals.LastIndexOf(0) + 1).FirstOrDefault();
        long[] expected = [total, total - first, total - _lines, total - _spin, .. _jackpots];
        if (total > 0 && _panel is not null && !_guide.CollectsAnotherSum && !_promised.Intersect(expected).Any())
        {
            throw new StepFailed($"{_panel} said {string.Join(" and ", _promised.Select(Write))}, "
                + $"but the total is {Write(total)}");
        }
    }

    /// <summary>The amounts on the panel whose button he is about to press. A later one has the whole win.</summary>
    private void ReadPanel(GameObject button)
    {
        // Some machines only number the parts of a panel, or name its button no better. So does the panel that tells of a
        // lost answer.
        if ((!button.Name.Contains("collect", StringComparison.OrdinalIgnoreCase)
            && button.Name is not ("button_4" or "button_5" or "button_6" or "Button"))
            || button.GetInParents<NetErrorPop>() is not null)
        {
            return;
        }
        for (var panel = button.Parent; panel is not null; panel = panel.Parent)
        {
            long[] amounts = [.. panel.GetInChildren<Text>().Where(text => text.GameObject.IsVisible)
                .Select(text => JackpotWatch.Amount(text)).Where(coins => coins > 0)];
            if (amounts.Length > 0)
            {
                if (amounts.Max() <= MostGames)
                {
                    return;
                }
                (_panel, _promised) = (panel.ToString(), amounts);
                // One may have been won by chance, in respins that came within a free game.
                _jackpots.UnionWith(FindCoins(ThemeSession.Instance.JackpotsInPlay.Offered));
                return;
            }
        }
    }

    private void WatchTotal()
    {
        if (SpinTotalWinLabel.Instance is not { } label)
        {
            return;
        }
        long total = label.TotalWins;
        if (total != _totals[^1])
        {
            _totals.Add(total);
        }
        if (OpenMachine.Reels is not { Status: SpinState.STATUS_IDLE })
        {
            // The last panel can't know of what is won from now on.
            _panel = null;
        }
        if (_frames++ % Pace == 0)
        {
            CheckRisingWin(label);
            CheckBigWin(total);
        }
    }

    private void CheckRisingWin(SpinTotalWinLabel label)
    {
        if (label.GameObject.GetInChildren<AddWinCoins>().FirstOrDefault()?.GetTargetCoins() is > 0 and var rising
            && !_totals.Contains(label.TotalWins - rising))
        {
            throw new StepFailed($"a win rises to {Write(rising)}, but the total is {Write(label.TotalWins)}");
        }
    }

    /// <summary>As soon as the panel has gone, the total holds the whole win.</summary>
    private void CheckBigWin(long total)
    {
        if (Scenes.Find("bigwin_pop_v2")?.GetInChildren<AddWinCoins>().FirstOrDefault() is { } amount)
        {
            if (_bigWin is null)
            {
                _countsOn = ThemeSession.Instance.IsFreeSpin() && !ThemeSession.Instance.IsInRespin();
            }
            _bigWin = amount.GetLabelCoins();
        }
        else if (_bigWin is { } shown)
        {
            _bigWin = null;
            if (shown != total && (_countsOn || !_totals.Contains(total - shown)))
            {
                throw new StepFailed($"a big win counts to {Write(shown)}, but the total is {Write(total)}");
            }
        }
    }

    private static IEnumerable<long> FindCoins(JsonNode? offered) => offered switch
    {
        JsonObject tiers => tiers.SelectMany(tier => FindCoins(tier.Value)),
        JsonArray rungs => rungs.SelectMany(FindCoins),
        JsonValue value when value.TryGetValue(out long coins) => [coins],
        _ => [],
    };

    private static string Write(long coins) => coins.ToString("N0", CultureInfo.InvariantCulture);
}
