/*
 * Gives the machine its three lines of small talk.
 */
namespace Rovav.Content.Packages.Machines.GoldFish;

internal sealed class GoldFishMessages() : MachineMessages(
    "GoldFish", ["Go with the flow!", "Something glitters below ...", "Make a wish, goldfish!"]);
