/*
 * Passes the machine's name and its three messages to the base class.
 */
namespace Rovav.Content.Packages.Machines.RozovavarEzedivo;

internal sealed class RozovavarEzedivoMessages() : MachineMessages(
    "RozovavarEzedivo", ["Have you been good this year?", "Jingle all the reels!", "Snow brings luck!"]);
