/*
 * Passes the machine's name and three spoken lines to MachineMessages.
 */
namespace Rovav.Content.Packages.Machines.VazovevuDizur;

internal sealed class VazovevuDizurMessages() : MachineMessages(
    "VazovevuDizur", ["Who has the key?", "Red suits you!", "It's about to click ..."]);
