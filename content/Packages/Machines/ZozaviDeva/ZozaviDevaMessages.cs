/*
 * Passes the machine's key, three spoken lines and a bonus line to MachineMessages.
 */
namespace Rovav.Content.Packages.Machines.ZozaviDeva;

internal sealed class ZozaviDevaMessages() : MachineMessages(
    "ZozaviDeva", ["Ay, what a night!", "Louder, mariachi!", "A little spice brings luck!"],
    "{0}  <item:0>  win a bonus!");
