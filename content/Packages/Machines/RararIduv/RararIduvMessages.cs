/*
 * Gives MachineMessages the machine's name and its three phrases.
 */
namespace Rovav.Content.Packages.Machines.RararIduv;

internal sealed class RararIduvMessages() : MachineMessages(
    "RararIduv", ["How sweet it is!", "Follow the crumbs ...", "Sugar brings luck!"]);
