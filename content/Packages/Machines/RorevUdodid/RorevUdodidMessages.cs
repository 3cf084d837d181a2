/*
 * Gives the machine three sayings of its own for its messages.
 */
namespace Rovav.Content.Packages.Machines.RorevUdodid;

internal sealed class RorevUdodidMessages() : MachineMessages(
    "RorevUdodid", ["Squeal for the big one!", "Nobody guards the vault ...", "Oink!"]);
