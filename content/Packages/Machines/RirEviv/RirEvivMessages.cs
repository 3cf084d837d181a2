/*
 * Supplies the machine's three sayings to the shared message package.
 */
namespace Rovav.Content.Packages.Machines.RirEviv;

internal sealed class RirEvivMessages() : MachineMessages(
    "RirEviv", ["Make it fat!", "Cash or coins?", "There's room for more!"]);
