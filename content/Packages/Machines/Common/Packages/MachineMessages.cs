using System.Globalization;
using System.Runtime.CompilerServices;
using System.Text.Json.Nodes;

namespace Rovav.Content.Packages.Machines;

/// <summary>
/// What a machine says in the place of the win while its reels turn, beside "Good Luck !". A message has room for about
/// thirty letters.
/// </summary>
/// <param name="hint">How scatters win, with 0 in the place of the fewest that do.</param>
internal abstract class MachineMessages(
    string label, string[] messages, string hint = "{0}  <item:0>  win free spins!", [CallerFilePath] string file = "")
    : Package(label, file)
{
    protected override bool HasAnimationTable => false;

    protected override void Build() =>
        Json($"rovav__{PackageLabel.ToLowerInvariant()}__description", messages.Concat(GetHints()));

    private string[] GetHints() => new MachineFacts(PackageLabel).Data["freeSpins"] is JsonObject spins
        ? [string.Format(CultureInfo.InvariantCulture, hint, spins.First().Key)]
        : [];
}
