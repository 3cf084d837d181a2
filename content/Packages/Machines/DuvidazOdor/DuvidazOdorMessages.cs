/*
 * Supplies the base class with the machine's three short messages.
 */
namespace Rovav.Content.Packages.Machines.DuvidazOdor;

internal sealed class DuvidazOdorMessages() : MachineMessages(
    "DuvidazOdor", ["Make way for the lions!", "Louder drums, bigger luck!", "The street is yours!"]);
