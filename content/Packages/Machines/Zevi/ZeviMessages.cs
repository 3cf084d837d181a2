/*
 * Hands the base class three lines of text for "Zevi".
 */
namespace Rovav.Content.Packages.Machines.Zevi;

internal sealed class ZeviMessages() : MachineMessages(
    "Zevi", ["The clouds are gathering ...", "Heaven is on your side!", "Here comes the thunder!"]);
