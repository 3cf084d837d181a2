namespace Rovav.Content.Packages.Machines;

/// <summary>
/// What the game calls the popups of a hold-and-spin machine and the parts that differ from machine to machine.
/// </summary>
public sealed record LinkPopups
{
    public string Body { get; init; } = "bg";

    public string Board { get; init; } = "bg_frame_1";

    public string RespinStart { get; init; } = "respin_start";

    public string RespinEnd { get; init; } = "respin_end";

    public string Jackpot { get; init; } = "jackpot_reward_popup";

    public string FreeStart { get; init; } = "free_spin_start";

    public string FreeEnd { get; init; } = "free_spin_end";

    /// <summary>Starts the free game.</summary>
    public string FreeButton { get; init; } = "button_4";

    /// <summary>How many free spins there are.</summary>
    public string FreeCount { get; init; } = "text_2";
}
