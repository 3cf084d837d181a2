namespace Rovav.Content.Packages.Machines.ZozaviDeva;

internal sealed class ZozaviDevaMessages() : MachineMessages(
    "ZozaviDeva", ["Ay, what a night!", "Louder, mariachi!", "A little spice brings luck!"], scattersWin: "a bonus");
