/*
 * Gives the machine three lines of its own through the base constructor.
 */
namespace Rovav.Content.Packages.Machines.VoroZavada;

internal sealed class VoroZavadaMessages() : MachineMessages(
    "VoroZavada", ["All roads lead to gold!", "The dragon is watching ...", "Heavy, isn't it?"]);
