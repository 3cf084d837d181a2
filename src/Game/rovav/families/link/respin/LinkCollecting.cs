namespace VELKRovav;

/// <summary>How the values of held symbols get into the total, one after another.</summary>
public sealed record LinkCollecting
{
    /// <summary>Played by the symbol, one after the other.</summary>
    public IReadOnlyList<string> Animations { get; init; } = ["bonus_respin_loop_dyz"];

    /// <summary>Hidden object with particles that burst out of the symbol.</summary>
    public string? Effect { get; init; }

    /// <summary>Seconds from one symbol to the next.</summary>
    public float Spacing { get; init; } = .5f;

    /// <summary>Seconds until a value reaches the total.</summary>
    public float Way { get; init; } = .4f;

    public string ArrivalSound { get; init; } = "respin_bonus_collect_feedback";
}
