/*
 * Hands the base class the machine's name and three cheers.
 */
namespace Rovav.Content.Packages.Machines.VederErud;

internal sealed class VederErudMessages() : MachineMessages(
    "VederErud", ["The dice are warm tonight!", "All eyes on you!", "Fortune loves the bold!"]);
