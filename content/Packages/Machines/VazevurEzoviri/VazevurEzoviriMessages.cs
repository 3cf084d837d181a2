/*
 * Gives the machine's three short messages to the shared message package.
 */
namespace Rovav.Content.Packages.Machines.VazevurEzoviri;

internal sealed class VazevurEzoviriMessages() : MachineMessages(
    "VazevurEzoviri", ["Step by step!", "Light another lantern!", "The view gets better ..."]);
