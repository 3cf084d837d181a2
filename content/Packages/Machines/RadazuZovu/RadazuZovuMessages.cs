/*
 * Gives MachineMessages the machine's name, its three mood lines and its bonus message.
 */
namespace Rovav.Content.Packages.Machines.RadazuZovu;

internal sealed class RadazuZovuMessages() : MachineMessages(
    "RadazuZovu", ["The savanna holds its breath ...", "Hear the drums!", "Run with the herd!"],
    "{0}  <item:0>  win a bonus!");
