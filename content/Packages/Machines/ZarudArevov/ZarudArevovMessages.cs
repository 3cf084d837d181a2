/*
 * Gives the shared MachineMessages this machine's three lines and its free spins text.
 */
namespace Rovav.Content.Packages.Machines.ZarudArevov;

internal sealed class ZarudArevovMessages() : MachineMessages(
    "ZarudArevov", ["The wind is rising ...", "Who sleeps under the sand?", "Follow the scarabs!"],
    "{0}  <item:0>  from the left: free spins!");
