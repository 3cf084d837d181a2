using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>
/// Lets a plate stand from the moment its jackpot is won until that has been collected, at the amount that is paid. In a
/// series all plates stand, the others at what the spin was played for: nobody can tell from them what is to come.
/// </summary>
public sealed class JackpotsInPlay
{
    private readonly Dictionary<JackpotType, long> _amounts = [];
    private readonly List<JackpotType> _uncollected = [];
    private bool _isOffered;

    private IReadOnlyDictionary<JackpotType, long>? _held;

    /// <summary>The series, the result or the feature that is being shown.</summary>
    private object? _play;

    private SpinResult? _read;
    private IReadOnlyList<JackpotWin> _readWins = [];

    /// <summary>What the player saw when the latest spin was sent, by the tiers' names.</summary>
    public JsonObject? Offered { get; private set; }

    /// <summary>Meters that grow by the second wait meanwhile.</summary>
    public bool IsAny => _play is not null;

    private static ThemeSession Session => ThemeSession.Instance;

    /// <summary>What a plate shows in place of its meter, if anything.</summary>
    public long? Find(JackpotType type) => _amounts.TryGetValue(type, out long coins) ? coins : null;

    /// <summary>A spin is on its way to the server, which pays what the player sees now.</summary>
    /// <param name="amounts">By the tiers' names.</param>
    public void Offer(JsonNode? amounts) =>
        (Offered, _isOffered) = (amounts?.DeepClone() as JsonObject, true);

    /// <summary>
    /// For a feature that has its jackpots paid by a request of its own, which no result tells: all plates stand at these
    /// amounts until it calls again with null.
    /// </summary>
    public void Hold(IReadOnlyDictionary<JackpotType, long>? amounts) => _held = amounts;

    /// <summary>The bar asks for it at every fixed step.</summary>
    public void Follow(JackPotUIController bar)
    {
        object? play = FindPlay();
        if (ReferenceEquals(play, _play))
        {
            return;
        }
        _play = play;
        _amounts.Clear();
        // Not every machine lets the player collect each of them.
        JackpotType[] leftovers = [.. _uncollected.Distinct()];
        _uncollected.Clear();
        Array.ForEach(leftovers, bar.ResetJackpot);
        if (play is IReadOnlyDictionary<JackpotType, long> held)
        {
            foreach (var (type, coins) in held)
            {
                _amounts[type] = coins;
            }
        }
        else if (play is not null)
        {
            TakeOffer();
            foreach (var win in play is SpinResultList list ? list.GetJackpots() : _readWins)
            {
                _uncollected.Add(win.jackpotType);
                _amounts[win.jackpotType] = win.coins;
            }
        }
        bar.InitJackpotBarValue();
    }

    /// <summary>The player has got one of them.</summary>
    /// <returns>
    /// Whether its meter starts anew. It doesn't while the same jackpot is still to be collected once more.
    /// </returns>
    public bool Collect(JackpotType type)
    {
        _uncollected.Remove(type);
        bool isLast = !_uncollected.Contains(type);
        if (isLast)
        {
            _amounts.Remove(type);
        }
        return isLast;
    }

    /// <summary>None while the reels still hide what the spin has won.</summary>
    private object? FindPlay()
    {
        if (_held is not null)
        {
            return _held;
        }

        // Once a series has been shown it goes on until its respins are used up, whatever turns on the screen.
        if (Session.IsInRespin()
            || (Session.HasReSpinLeft() && _play is SpinResultList && ReferenceEquals(_play, Session.SpinResultList)))
        {
            return Session.SpinResultList;
        }
        if (OpenMachine.Reels is not { Status: SpinState.STATUS_IDLE })
        {
            return null;
        }
        return Session.HasReSpinLeft() ? Session.SpinResultList
            : Session.SpinResult is { } result && HasJackpots(result) && !OpenMachine.IsBetweenSpins ? result
            : null;
    }

    private bool HasJackpots(SpinResult result)
    {
        if (!ReferenceEquals(result, _read))
        {
            (_read, _readWins) = (result, [.. result.GetOwnJackpots()]);
        }
        return _readWins.Count > 0;
    }

    private void TakeOffer()
    {
        if (!_isOffered)
        {
            return;
        }
        _isOffered = false;
        foreach (var (name, amount) in Offered ?? [])
        {
            if (Enum.TryParse(name, ignoreCase: true, out JackpotType type))
            {
                _amounts[type] = JsonUtil.ParseLong(amount);
            }
        }
    }
}
