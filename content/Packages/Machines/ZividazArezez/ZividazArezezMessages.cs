/*
 * Gives MachineMessages the machine's name and its three lines.
 */
namespace Rovav.Content.Packages.Machines.ZividazArezez;

internal sealed class ZividazArezezMessages() : MachineMessages(
    "ZividazArezez", ["Hot, hot, hot!", "Who's afraid of the red ones?", "Turn up the heat!"]);
