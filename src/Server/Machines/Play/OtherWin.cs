namespace Rovav.Server.Machines;

/// <summary>Coins that a spin wins neither by lines nor by scatters. They are part of its <c>total_wins</c>.</summary>
/// <param name="Member">
/// The reply member that tells them, such as "bonus_wins"; null when the machine writes its own.
/// </param>
/// <param name="IsInRatio">
/// Whether they count towards <c>win_ratio</c>, by which the client chooses its celebration.
/// </param>
public sealed record OtherWin(string? Member, long Coins, bool IsInRatio = true);
