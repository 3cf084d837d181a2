/*
 * Gives the machine its three short messages for the player.
 */
namespace Rovav.Content.Packages.Machines.VozaViru;

internal sealed class VozaViruMessages() : MachineMessages(
    "VozaViru", ["Glory to the bold!", "The ground is rumbling ...", "The crowd is roaring!"]);
