using System.Globalization;
using System.Text.Json.Nodes;
using Rovav.Engine;
using Rovav.Server.Machines;
using VELKRovav;

namespace Rovav.Play;

/// <summary>
/// Notes what the player is told about a win on its way: by a panel whose button collects it, and by the gold number that
/// rises over the reels. At rest both must agree with the total.
/// </summary>
internal sealed class WinWatch : IDisposable
{
    /// <summary>It looks at every so many frames, since that takes as long as a frame.</summary>
    private const int Pace = 6;

    private readonly Session _session;
    private readonly Player _player;
    private readonly MachineTour _guide;
    private readonly List<long> _totals = [0];
    private string? _panel;
    private long[] _promised = [];
    private readonly long _lines = ThemeSession.Instance.SpinResult?.HitLineWins ?? 0;
    private readonly HashSet<long> _jackpots;
    private int _frames;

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
        // The lines of the spin that won the feature may have been counted before, and a jackpot has its own panel.
        long[] expected = [total, total - _lines, .. _jackpots];
        if (total > 0 && _panel is not null && !_guide.CollectsAnotherSum && !_promised.Intersect(expected).Any())
        {
            throw new StepFailed($"{_panel} said {string.Join(" and ", _promised.Select(Write))}, "
                + $"but the total is {Write(total)}");
        }
    }

    /// <summary>The amounts on the panel whose button he is about to press. A later one has the whole win.</summary>
    private void ReadPanel(GameObject button)
    {
        if (!button.Name.Contains("collect", StringComparison.OrdinalIgnoreCase))
        {
            return;
        }
        for (var panel = button.Parent; panel is not null; panel = panel.Parent)
        {
            long[] amounts = [.. panel.GetInChildren<Text>().Where(text => text.GameObject.IsVisible)
                .Select(text => JackpotWatch.Amount(text)).Where(coins => coins > 0)];
            if (amounts.Length > 0)
            {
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
        if (_frames++ % Pace == 0
            && label.GameObject.GetInChildren<AddWinCoins>().FirstOrDefault()?.GetTargetCoins() is > 0 and var rising
            && !_totals.Contains(total - rising))
        {
            throw new StepFailed($"a win rises to {Write(rising)}, but the total is {Write(total)}");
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
