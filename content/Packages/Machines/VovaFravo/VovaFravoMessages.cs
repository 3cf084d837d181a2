/*
 * Hands the base class the machine's name and three message lines.
 */
namespace Rovav.Content.Packages.Machines.VovaFravo;

internal sealed class VovaFravoMessages() : MachineMessages(
    "VovaFravo", ["Fresh from the press!", "The band plays for you!", "In coins we trust!"]);
