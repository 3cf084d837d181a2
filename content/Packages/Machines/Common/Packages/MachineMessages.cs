using System.Runtime.CompilerServices;
using System.Text.Json.Nodes;

namespace Rovav.Content.Packages.Machines;

/// <summary>
/// What a machine says in the place of the win while its reels turn, beside "Good Luck !". A message has room for about
/// thirty letters.
/// </summary>
/// <param name="scattersWin">What the hint about the scatters promises.</param>
internal abstract class MachineMessages(
    string label, string[] messages, string scattersWin = "free spins", [CallerFilePath] string file = "")
    : Package(label, file)
{
    protected override bool HasAnimationTable => false;

    protected override void Build() =>
        Json($"rovav__{PackageLabel.ToLowerInvariant()}__description", messages.Concat(GetHints()));

    private string[] GetHints() => new MachineFacts(PackageLabel).Data["freeSpins"] is JsonObject spins
        ? [$"{spins.First().Key}  <item:0>  win {scattersWin}!"]
        : [];
}
