/*
 * Describes one slot machine as data, much of it materials and colours that a factory method puts
 * into a MachineTheme. Pictures go from best to least paying, and ReelWindow needs seven of them
 * because it reads up to index 6. The scene is painted later, when the background delegate is
 * called.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;
using SkiaSharp;

namespace Rovav.Content.Machines;

/// <summary>A sunken treasure on a reef.</summary>
public static class UnderseaTheme
{
    /// <summary>
    /// Sets a pale PictureRim to suit the silver frame in place of the default gold, while
    /// SpinButton keeps its default. In the background both corals come before the sand at .93, and
    /// the bubbles come last.
    /// </summary>
    public static MachineTheme Create() => new()
    {
        Id = "undersea",
        Title = "PEARL REEF",
        TitleLettering = new Lettering(
            Fonts.CarterOne,
            new SolidStyle(Material.Pearl) { Rim = Material.Sapphire, RimWidth = 9, Bevel = 12 }),
        Pictures = ["mermaid", "octopus", "shark", "tropical-fish", "jellyfish", "turtle", "coral"],
        PictureRim = SKColor.Parse("#c8fbff"),
        Ranks = new RankStyle(Fonts.LuckiestGuy, Material.Silver),
        Wild = new SpecialSymbol("WILD", "trident-emblem", Material.Sapphire) { HasPlate = false },
        Scatter = new SpecialSymbol("SCATTER", "oyster", Material.Rose),
        Bonus = new SpecialSymbol("BONUS", "treasure-chest", Material.Aqua),
        Frame = new FrameStyle(Material.Silver, Material.Aqua, Material.Rose) { LampSpacing = 34 },
        ReelColors = (SKColor.Parse("#04203c"), SKColor.Parse("#1a78a0")),
        Controls = Material.Sapphire,
        Background = scenery => scenery
            .Sky("#7ff0e8", "#1fa8c8", "#0a5a9a", "#05264f")
            .Beams(.4f, -.15f, 26, "#50e8ffff")
            .Hills(.60f, .20f, 3, "#1a7ca8", "#0b4a7c")
            .Hills(.76f, .18f, 7, "#0d5484", "#062c58")
            .Prop("coral", .06f, .97f, .30f)
            .Prop("coral", .94f, .98f, .34f)
            .Hills(.93f, .06f, 5, "#ffe2a0", "#a87c50")
            .Bubbles(70, 1),
    };
}
