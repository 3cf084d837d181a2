/*
 * Gives the shared machine messages this machine's name and three shouts.
 */
namespace Rovav.Content.Packages.Machines.DederaVere;

internal sealed class DederaVereMessages() : MachineMessages(
    "DederaVere", ["Turn it up to eleven!", "The imps want an encore!", "Sing it loud!"]);
