/*
 * Gives MachineMessages the three sayings for this machine.
 */
namespace Rovav.Content.Packages.Machines.ZerorIzide;

internal sealed class ZerorIzideMessages() : MachineMessages(
    "ZerorIzide", ["Double, double ...", "Stir it well!", "It's fizzing!"]);
