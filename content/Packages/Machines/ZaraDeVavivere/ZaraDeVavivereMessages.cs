/*
 * Hands the machine's name and three short lines to MachineMessages.
 */
namespace Rovav.Content.Packages.Machines.ZaraDeVavivere;

internal sealed class ZaraDeVavivereMessages() : MachineMessages(
    "ZaraDeVavivere", ["Old reels, new luck!", "Reach for the stars!", "As good as ever!"]);
