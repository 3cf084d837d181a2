/*
 * Supplies MachineMessages with the machine's name and three lines of text.
 */
namespace Rovav.Content.Packages.Machines.ZarudArevov2;

internal sealed class ZarudArevov2Messages() : MachineMessages(
    "ZarudArevov2", ["Feed the fire!", "The jungle hides the steps ...", "Higher, always higher!"]);
