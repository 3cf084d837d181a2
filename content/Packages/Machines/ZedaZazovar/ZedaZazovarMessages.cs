/*
 * Gives the shared messages this machine's name and three cheers.
 */
namespace Rovav.Content.Packages.Machines.ZedaZazovar;

internal sealed class ZedaZazovarMessages() : MachineMessages(
    "ZedaZazovar", ["Curtain up!", "The stage is yours!", "Break a leg!"]);
