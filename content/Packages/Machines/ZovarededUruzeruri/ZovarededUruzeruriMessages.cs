/*
 * Gives the base class the machine's name and its three cheering lines.
 */
namespace Rovav.Content.Packages.Machines.ZovarededUruzeruri;

internal sealed class ZovarededUruzeruriMessages() : MachineMessages(
    "ZovarededUruzeruri", ["All aboard!", "Full steam ahead!", "There's lightning on the line!"]);
