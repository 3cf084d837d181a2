using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.DuvidazOdor;

/// <summary>The colours of the street: lacquer on wood, glaze on tiles, dye on fur.</summary>
internal static class Glaze
{
    public static readonly Material Vermilion =
        Material.Enamel("#380404", "#7c0c08", "#bc1c10", "#ec3c1c", "#ff7040", "#ffc09a");
    public static readonly Material Yellow =
        Material.Enamel("#5a2800", "#a85c00", "#e89400", "#ffc020", "#ffe060", "#fff8c8");
    public static readonly Material Peacock =
        Material.Enamel("#021c2c", "#04405c", "#087090", "#14a8bc", "#5ce0dc", "#c8fff4");
}
