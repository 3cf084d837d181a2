/*
 * Passes the machine's key and three phrases to MachineMessages.
 */
namespace Rovav.Content.Packages.Machines.PuppyGrand;

internal sealed class PuppyGrandMessages() : MachineMessages(
    "PuppyGrand", ["Who's a lucky dog?", "Fetch the big one!", "Paws crossed!"]);
