/*
 * Supplies three lines of banter, which the shared message base receives with the machine's name.
 */
namespace Rovav.Content.Packages.Machines.DizeDerur;

internal sealed class DizeDerurMessages() : MachineMessages(
    "DizeDerur", ["Fire in the hole!", "There's a glint in the dark ...", "Mind the fuse!"]);
