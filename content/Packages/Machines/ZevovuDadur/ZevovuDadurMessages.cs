/*
 * Passes the machine's name and its three lines to MachineMessages.
 */
namespace Rovav.Content.Packages.Machines.ZevovuDadur;

internal sealed class ZevovuDadurMessages() : MachineMessages(
    "ZevovuDadur", ["Roll up, roll up!", "And now, the main act!", "Don't feed the clowns!"]);
