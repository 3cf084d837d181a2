/*
 * Supplies three short lines of text to MachineMessages under this machine's name.
 */
namespace Rovav.Content.Packages.Machines.ZirorIvuza;

internal sealed class ZirorIvuzaMessages() : MachineMessages(
    "ZirorIvuza", ["One bamboo at a time!", "Pandas are patient ...", "Enjoy the walk!"]);
