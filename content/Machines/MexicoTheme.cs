/*
 * Describes one slot machine as data: the factory method fills a MachineTheme with names,
 * materials and colours. ReelWindow reads the pictures by position up to index 6 and looks up art
 * by the special symbols' labels. The background is a delegate, so its chain runs when a caller
 * hands it a Scenery.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;
using SkiaSharp;

namespace Rovav.Content.Machines;

/// <summary>A village feast at sunset.</summary>
public static class MexicoTheme
{
    /// <summary>
    /// Builds a new record on each call. PictureRim and SpinButton are not set here, so they keep
    /// the theme's defaults. The order of the background calls counts: the cactuses come before the
    /// last hills at .90.
    /// </summary>
    public static MachineTheme Create() => new()
    {
        Id = "mexico",
        Title = "FIESTA RICHES",
        TitleLettering = new Lettering(
            Fonts.LuckiestGuy,
            new SolidStyle(Material.Ruby) { Rim = Material.Gold, RimWidth = 8, Bevel = 10, Gloss = .35f }),
        Pictures = ["sugar-skull", "sombrero", "parrot", "trumpet", "taco", "hot-pepper", "cactus"],
        Ranks = new RankStyle(Fonts.Lilita, Material.Gold),
        Wild = new SpecialSymbol("WILD", "sun-with-face", Material.Ruby) { HasPlate = false },
        Scatter = new SpecialSymbol("SCATTER", "money-bag", Material.Aqua),
        Bonus = new SpecialSymbol("BONUS", "treasure-chest", Material.Emerald),
        Frame = new FrameStyle(Material.Gold, Material.Ruby, Material.Emerald) { LampSpacing = 34 },
        ReelColors = (SKColor.Parse("#240a44"), SKColor.Parse("#8a2a8a")),
        Controls = Material.Violet,
        Background = scenery => scenery
            .Sky("#ff8a2a", "#ffb84a", "#ff7a4a", "#a02a5a", "#3a0f3f")
            .Beams(.5f, .45f, 24, "#38ffe6a0")
            .Sun(.5f, .40f, .15f, "#fff0b0")
            .Hills(.55f, .30f, 4, "#c2486a", "#7a2458", terraces: 4)
            .Hills(.68f, .22f, 9, "#8a2c5a", "#4a1444", terraces: 3)
            .Silhouette("cactus", .08f, .94f, .34f, "#5a1848")
            .Silhouette("cactus", .92f, .95f, .42f, "#5a1848")
            .Hills(.90f, .10f, 2, "#4a1440", "#220820")
            .Bunting(-.01f, .05f, Material.Rose, Material.Aqua, Material.Amber, Material.Emerald, Material.Violet),
    };
}
