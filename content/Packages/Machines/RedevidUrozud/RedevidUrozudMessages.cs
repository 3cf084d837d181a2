/*
 * Supplies MachineMessages with the machine's name and three lines of text.
 */
namespace Rovav.Content.Packages.Machines.RedevidUrozud;

internal sealed class RedevidUrozudMessages() : MachineMessages(
    "RedevidUrozud", ["The tide is turning!", "Every shell has a secret ...", "Drift along!"]);
