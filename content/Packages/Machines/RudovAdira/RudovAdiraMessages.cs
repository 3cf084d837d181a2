/*
 * Gives the machine's messages their three lines of jungle talk.
 */
namespace Rovav.Content.Packages.Machines.RudovAdira;

internal sealed class RudovAdiraMessages() : MachineMessages(
    "RudovAdira", ["There's thunder in the trees!", "Listen to the jungle ...", "Hold on to your vine!"]);
