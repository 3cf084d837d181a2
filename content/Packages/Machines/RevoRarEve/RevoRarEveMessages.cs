/*
 * Hands the base class the machine's name and three short sayings.
 */
namespace Rovav.Content.Packages.Machines.RevoRarEve;

internal sealed class RevoRarEveMessages() : MachineMessages(
    "RevoRarEve", ["Some like it hot!", "Stay cool!", "Fire or ice?"]);
