/*
 * Only hands the machine's name and its three messages to the base class.
 */
namespace Rovav.Content.Packages.Machines.VuvadidOrud;

internal sealed class VuvadidOrudMessages() : MachineMessages(
    "VuvadidOrud", ["Bow before the gate!", "The blossoms are falling ...", "Courage, samurai!"]);
