/*
 * Renders a sample of each listed drawing method and plaque outline, and of the materials and
 * typefaces that reflection finds, then hands all of them with their names to AssetSheet. Parts
 * and Forms are written by hand, so a new drawing method or cut appears once it is added there.
 * Materials and typefaces come from the public static fields of their classes and appear by
 * themselves. The captions are the names to use in code.
 */
using System.Reflection;
using Rovav.Content.Art;
using Rovav.Content.Kit;

namespace Rovav.Content.Sheets;

/// <summary>The kit's materials, typefaces and parts with their names: the catalogue to build a cabinet from.</summary>
internal static class KitSheet
{
    /// <summary>
    /// Leaves 15 units free on all sides of the 300 by 160 picture that Draw makes for a part: it
    /// ends at 285 and 145.
    /// </summary>
    private static readonly SKRect Box = SKRect.Create(15, 15, 270, 130);
    /// <summary>
    /// Upright and Rail are both centred at 150, 80, the middle of a part's picture. Upright is 44
    /// by 140 for what stands; Rail is 270 by 44 for what lies, and so is as wide as Box.
    /// </summary>
    private static readonly SKRect Upright = Shapes.Box(150, 80, 44, 140);
    private static readonly SKRect Rail = Shapes.Box(150, 80, 270, 44);
    /// <summary>
    /// Static fields are initialised in the order of the text, so this has to stay below Box. Above
    /// it, Box would still be all zeros and the middle would be at 0, 0.
    /// </summary>
    private static readonly SKPoint Middle = Box.Center();

    /// <summary>
    /// The second argument is the hanging line that Draw makes for parts that follow a path; the
    /// others ignore it and use the areas above. Names are plain strings that the compiler doesn't
    /// check, so renaming a method means changing its caption here too.
    /// </summary>
    private static readonly (string Name, Action<SKCanvas, SKPath> Draw)[] Parts =
    [
        ("Walls.DrawBlocks",
            (canvas, _) => Walls.DrawBlocks(canvas, Box, new(90, 65), Material.Sandstone, "ankh", "scarab-beetle")),
        ("Walls.DrawPlanks", (canvas, _) => Walls.DrawPlanks(canvas, Box, 44, Material.Wood)),
        ("Walls.DrawTiles",
            (canvas, _) => Walls.DrawTiles(canvas, Box, 54, Material.Cream, Material.Sapphire, Material.Amber)),
        ("Walls.DrawLattice", (canvas, _) => Walls.DrawLattice(canvas, Box, new(40, 40), Material.Wood)),
        ("Walls.DrawQuilt",
            (canvas, _) => Walls.DrawQuilt(canvas, Box, 60, Material.Ruby.WithGrain(Grain.Cloth), Material.Gold)),
        ("Posts.Draw", (canvas, _) => Posts.Draw(canvas, Rail, Material.Wood.WithGrain(Grain.Bark))),
        ("Posts.DrawBanded", (canvas, _) => Posts.DrawBanded(canvas, Rail, Material.Copper, Material.Brass, .1f, .9f)),
        ("Posts.DrawColumn", (canvas, _) => Posts.DrawColumn(canvas, Upright, Material.Marble, Material.Gold)),
        ("Posts.DrawBamboo", (canvas, _) => Posts.DrawBamboo(canvas, Rail, Material.Of("#8ab83a"))),
        ("Posts.DrawStriped", (canvas, _) => Posts.DrawStriped(canvas, Rail, Material.Pearl, Material.Ruby)),
        ("Posts.DrawTruss", (canvas, _) => Posts.DrawTruss(canvas, Rail, Material.Silver)),
        ("Roofs.DrawSwept", (canvas, _) => Roofs.DrawSwept(canvas, Rail, Material.Jade, Material.Gold)),
        ("Roofs.DrawGable", (canvas, _) => Roofs.DrawGable(canvas, Box, Material.Sapphire, Material.Marble)),
        ("Roofs.DrawAwning", (canvas, _) => Roofs.DrawAwning(canvas, Box, .05f, Material.Ruby, Material.Cream)),
        ("Roofs.DrawDrips", (canvas, _) => Roofs.DrawDrips(canvas, Rail, Material.Pearl)),
        ("Drapes.Draw", (canvas, _) => Drapes.Draw(canvas, Box, Material.Ruby)),
        ("Drapes.DrawGathered",
            (canvas, _) => Drapes.DrawGathered(canvas, Box with { Right = 130 }, -1, Material.Ruby, Material.Gold)),
        ("Drapes.DrawSwags", (canvas, _) => Drapes.DrawSwags(canvas, Rail, 2, Material.Ruby, Material.Gold)),
        ("Tubes.Draw", (canvas, line) => Tubes.Draw(canvas, line, 22, Material.Brass)),
        ("Tubes.DrawRope", (canvas, line) => Tubes.DrawRope(canvas, line, 18, Material.Paper)),
        ("Tubes.DrawChain", (canvas, line) => Tubes.DrawChain(canvas, line, 18, Material.Gold)),
        ("Tubes.DrawBeads", (canvas, line) => Tubes.DrawBeads(canvas, line, 10, 20, Material.Pearl)),
        ("Tubes.DrawStitches", (canvas, line) => Tubes.DrawStitches(canvas, line, SKColors.Wheat)),
        ("Tubes.DrawRivetedPlate", (canvas, _) => Tubes.DrawRivetedPlate(canvas, Box, Material.Iron)),
        ("Neon.Draw", (canvas, line) => Neon.Draw(canvas, line, SKColors.DeepPink)),
        ("Neon.Letters",
            (canvas, _) => Neon.Letters(Fonts.Righteous, SKColors.Cyan).Draw(canvas, "BAR", Box.Shrink(24))),
        ("Neon.DrawLightning",
            (canvas, _) => Neon.DrawLightning(canvas, new(20, 70), new(280, 90), SKColors.DodgerBlue, 2)),
        ("Garland.DrawLeaves", (canvas, line) => Garland.DrawLeaves(canvas, line, 42, Material.Emerald)),
        ("Garland.DrawNeedles", (canvas, line) => Garland.DrawNeedles(canvas, line, 50, Material.Emerald)),
        ("Garland.DrawLamps", (canvas, line) => Garland.DrawLamps(canvas, line, 8, 30, Material.Gold, Material.Ruby)),
        ("Garland.DrawPennants",
            (canvas, line) => Garland.DrawPennants(canvas, line, 40, Material.Aqua, Material.Rose)),
        ("Garland.DrawBlossom", (canvas, _) => Garland.DrawBlossom(canvas, Middle, 44, Material.Rose.Darker(-.15f))),
        ("Garland.DrawLantern",
            (canvas, _) => Garland.DrawLantern(canvas, Shapes.Box(150, 66, 76, 90), Material.Ruby, Material.Gold)),
        ("Crystals.DrawCluster", (canvas, _) => Crystals.DrawCluster(canvas, new(150, 150), 135, Material.Violet)),
        ("Vapour.DrawCloud", (canvas, _) => Vapour.DrawCloud(canvas, Box, SKColors.White, SKColors.SlateBlue)),
        ("Vapour.DrawFlames", (canvas, _) => Vapour.DrawFlames(canvas, Box, Material.Fire)),
        ("Vapour.DrawBlast", (canvas, _) => Vapour.DrawBlast(canvas, Box, Material.Fire, 40)),
        ("Ornament.DrawPair",
            (canvas, _) => Ornament.DrawPair(canvas, "feathered-wing", Box with { Left = 160 }, 150, Material.Gold)),
        ("Ornament.Repeat", (canvas, _) => Ornament.Repeat(canvas, "fleur-de-lys", Box, 64, SKColors.Goldenrod)),
    ];

    /// <summary>
    /// The cuts are made once, with the class, and their sizes suit the small plaque of 128 by 76
    /// that Draw puts them on. The names lack the prefix "Cuts.", which Draw adds.
    /// </summary>
    private static readonly (string Name, Cut Cut)[] Forms =
    [
        ("Oval", Cuts.Oval), ("Pill", Cuts.Pill), ("Shield", Cuts.Shield), ("Cushion", Cuts.Cushion),
        ("Chamfered", Cuts.Chamfered(18)), ("Notched", Cuts.Notched(16)), ("Stepped", Cuts.Stepped(14)),
        ("Pointed", Cuts.Pointed(24)), ("Arched", Cuts.Arched(34)), ("Scalloped", Cuts.Scalloped(12)),
    ];

    public static SKImage Draw()
    {
        // Lies in the 140 by 90 picture that Small makes, with 6 units free at the left, top and
        // right and 8 at the bottom.
        var small = SKRect.Create(6, 6, 128, 76);
        // One path serves all parts, so a part must not change it. It hangs between points 25
        // units from the sides of the picture and must live until the last part has been drawn.
        using var line = Shapes.Sag(new SKPoint(25, 50), new SKPoint(275, 50), 45);
        // The spreads are run while this list is built, so all pictures exist before the layout
        // starts, and they keep this order: parts, cuts, materials, typefaces. On a sheet 1280
        // wide, four parts fill a row, the fourth ending at 1264; small samples go eight to a row.
        return AssetSheet.Draw(
        [
            .. Parts.Select(part => (part.Name, Picture.Draw(300, 160, canvas => part.Draw(canvas, line)))),
            .. Forms.Select(form => Small("Cuts." + form.Name, canvas =>
                Plaque.DrawDark(canvas, small, form.Cut, Material.Gold, 6, Material.Ruby))),
            .. Fields<Material>(typeof(Material)).Select(material => Small(material.Name, canvas =>
                Piece.Draw(canvas, small, material.Value, 9, 10))),
            .. Fields<SKTypeface>(typeof(Fonts)).Select(font => Small(font.Name, canvas =>
                new Lettering(font.Value, new SolidStyle(Material.PolishedGold)).DrawByInk(canvas, "Ace", small))),
        ]);

        // Smaller than a part's picture, as a material or typeface shows in less room. Pairs the
        // picture with its name in the form that AssetSheet takes.
        static (string, SKImage) Small(string name, Action<SKCanvas> draw) => (name, Picture.Draw(140, 90, draw));
    }

    /// <summary>
    /// Reads the values of a class's public static fields; GetValue takes null because no instance
    /// is needed. Properties are not found. A public static field of another type, constants
    /// included, makes the cast throw, so the classes passed in must hold T alone in such fields.
    /// </summary>
    private static IEnumerable<(string Name, T Value)> Fields<T>(Type type) =>
        type.GetFields(BindingFlags.Public | BindingFlags.Static)
            .Select(field => (field.Name, (T)field.GetValue(null)!));
}
