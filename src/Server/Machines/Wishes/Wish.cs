namespace Rovav.Server.Machines;

/// <summary>An outcome that a play script may ask a machine for, and what must be prepared for it.</summary>
/// <param name="IsMet">The machine draws again until this holds, so nothing impossible is shown.</param>
public sealed record Wish(string Name, Func<Outcome, Round, bool> IsMet)
{
    /// <summary>The lowest bet at which it can come.</summary>
    public long LeastBet { get; init; }

    public int LeastLevel { get; init; }

    /// <summary>
    /// What the client must have stored before it enters the machine: an int, a float or a string for each key. In keys
    /// and strings, "{bet}" stands for the bet and "{user}" for the player's id.
    /// </summary>
    public IReadOnlyDictionary<string, object> Settings { get; init; } = new Dictionary<string, object>();

    /// <summary>
    /// The wish that leads to the free game or to the action in which this one is met. The next paid spin gets that one
    /// by itself, and this one takes over its least bet, its least level and its settings.
    /// </summary>
    public string? After { get; init; }

    /// <summary>Changes the state before the spin that meets it, to fill a meter at the spin's bet.</summary>
    public Func<MachineState, long, MachineState>? Prepare { get; init; }

    /// <summary>Draws in the machine's place, where its own reels would never get there.</summary>
    public Func<Round, Outcome>? Build { get; init; }

    /// <summary>Lets many bonus symbols land in a series, for jackpots and full boards.</summary>
    public bool IsLucky { get; init; }

    /// <summary>The action that meets it, when no spin does.</summary>
    public string? Action { get; private init; }

    /// <summary>The machine plays <see cref="Action"/> again until this holds of its reply.</summary>
    public Func<JsonObject, bool> IsAnswered { get; private init; } = _ => false;

    /// <summary>A spin that has the feature of this name; see <see cref="Outcome.Featuring"/>.</summary>
    public static Wish Feature(string name) => new(name, (outcome, _) => outcome.Has(name));

    /// <summary>An action, and perhaps a certain answer to it. Give it a wish to come <see cref="After"/>.</summary>
    public static Wish Answer(string name, string action, Func<JsonObject, bool>? isAnswered = null) =>
        new(name, (_, _) => false) { Action = action, IsAnswered = isAnswered ?? (_ => true) };
}
