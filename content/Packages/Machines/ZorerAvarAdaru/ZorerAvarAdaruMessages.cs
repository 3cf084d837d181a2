/*
 * Hands the machine's name and its three lines of text to MachineMessages.
 */
namespace Rovav.Content.Packages.Machines.ZorerAvarAdaru;

internal sealed class ZorerAvarAdaruMessages() : MachineMessages(
    "ZorerAvarAdaru", ["The bowl is waiting ...", "Bend, don't break!", "Slow and steady!"]);
