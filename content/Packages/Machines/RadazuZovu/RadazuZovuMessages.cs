namespace Rovav.Content.Packages.Machines.RadazuZovu;

internal sealed class RadazuZovuMessages() : MachineMessages(
    "RadazuZovu", ["The savanna holds its breath ...", "Hear the drums!", "Run with the herd!"], scattersWin: "a bonus");
