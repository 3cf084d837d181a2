/*
 * Gives the shared message class this machine's three lines of text.
 */
namespace Rovav.Content.Packages.Machines.RudedazOvezovure;

internal sealed class RudedazOvezovureMessages() : MachineMessages(
    "RudedazOvezovure", ["It's alive!", "Don't mix the green ones ...", "The clock strikes twelve!"]);
