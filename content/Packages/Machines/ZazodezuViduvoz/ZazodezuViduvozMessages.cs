/*
 * Supplies MachineMessages with the machine's key, three cheers and its free-spins line.
 */
namespace Rovav.Content.Packages.Machines.ZazodezuViduvoz;

internal sealed class ZazodezuViduvozMessages() : MachineMessages(
    "ZazodezuViduvoz", ["Ready for lift-off!", "Wish upon a comet!", "To the stars!"],
    "{0} reels of  <item:0>  win free spins!");
