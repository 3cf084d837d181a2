/*
 * Hands the machine's key and three wishes to MachineMessages.
 */
namespace Rovav.Content.Packages.Machines.VadavIdeza;

internal sealed class VadavIdezaMessages() : MachineMessages(
    "VadavIdeza", ["May your bowl run over!", "Gold attracts gold!", "Fortune smiles!"]);
