/*
 * Gives the shared MachineMessages the machine's name and its three lines of text.
 */
namespace Rovav.Content.Packages.Machines.VodurudIdariz;

internal sealed class VodurudIdarizMessages() : MachineMessages(
    "VodurudIdariz", ["Best in show!", "What a harvest!", "Up with the turnips!"]);
