/*
 * Holds the machine's looks: three themes, the motifs, the reel symbols and the face for its icon.
 * Free and Deep are copies of Base with another cabinet and background, and the backgrounds share
 * Gallery, which takes rock, lamp colour and crystal. Static fields fill in textual order, so
 * whatever is copied or zoomed has to stand above its user. The order of ReelSet gives the symbol
 * ids that the machine class counts on.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Icon;
using static Rovav.Content.Packages.Machines.MachineSymbol;

namespace Rovav.Content.Packages.Machines.DizeDerur;

/// <summary>Boom Mine: a gallery of sandstone by lantern light; a cave of crystals for the free game.</summary>
internal static class DizeDerurLook
{
    private static readonly Material Rock =
        Material.Matte(Grain.Cracked, "#140a06", "#2c1a10", "#4c301e", "#6e4a30", "#96704c", "#c8a078");

    /// <summary>
    /// Background is a function, so the gallery is painted when a scenery is handed in, not when
    /// this field is filled. Title, letters and ranks pass on to Free and Deep, so a change to
    /// those shows in all three.
    /// </summary>
    public static readonly MachineTheme Base = new()
    {
        Title = "BOOM MINE",
        Letters = new Lettering(Fonts.Rye, new SolidStyle(Material.Cream)
        {
            Rim = Material.Lacquer,
            RimWidth = 8,
            Bevel = 5,
            OutlineWidth = 4,
            Depth = 6,
        })
        {
            Spacing = .05f,
        },
        Ranks = new RankStyle(Fonts.Rye, Material.DarkWood)
        {
            Faces = new Dictionary<string, Material>
            {
                ["A"] = Material.Lacquer,
                ["K"] = Material.Sapphire,
                ["Q"] = Material.Violet,
                ["J"] = Material.Emerald,
                ["10"] = Material.Aqua,
            },
        },
        Cabinet = new PitProps(Material.Wood, Material.Aqua) { Reels = ("#a87840", "#f6dca4") },
        Background = scenery => Gallery(scenery, Rock, "#ffb050", Material.Aqua),
    };

    public static readonly MachineTheme Free = Base with
    {
        Cabinet = new PitProps(Material.DarkWood, Material.Rose) { Reels = ("#1a0c3c", "#5a3ca0") },
        Background =
            scenery => Gallery(scenery,
                Material.Matte(Grain.Cracked, "#080418", "#160c34", "#2a1a58", "#44307c", "#6c58a8", "#a89cd8"),
                "#80d8ff", Material.Rose),
    };

    /// <summary>The bottom of the mine, where all bombs go off.</summary>
    public static readonly MachineTheme Deep = Base with
    {
        Cabinet = new PitProps(Material.DarkWood, Material.Amber) { Reels = ("#180604", "#4a1c12") },
        Background =
            scenery => Gallery(scenery,
                Material.Matte(Grain.Cracked, "#0c0202", "#240806", "#461410", "#6c241a", "#983c28", "#d07850"),
                "#ff6020", Material.Amber),
    };

    public static readonly Lettering Stencil = new(Fonts.Rye,
        new SolidStyle(Material.Lacquer) { Rim = Material.Ebony, RimWidth = 4, Bevel = 4, Depth = 2 })
    {
        Spacing = .06f,
    };

    public static readonly Motif Bomb = new(Explosives.DrawBomb);
    public static readonly Motif Geode = new(
        (canvas, box) => Crystals.DrawCluster(canvas, new SKPoint(box.MidX, box.Bottom), box.Height, Material.Aqua));
    public static readonly Motif Cart = Motif.Emblem("mine-wagon", Material.PolishedGold);

    /// <summary>It warns the miners, and wears a helmet like theirs.</summary>
    private static readonly Motif Canary = Motif.Icon("baby-chick").With(new Motif((canvas, box) =>
    {
        // The dome's lower edge lies at y 14 to 15 and the brim begins at 13, so the brim, drawn
        // second, covers the seam.
        Piece.Draw(canvas, "M10 15Q12 -6 32 -6Q52 -5 54 14Z", box, Material.Lacquer, 4);
        Piece.Draw(canvas, "M3 13H59Q62 16 59 20H6Q1 17 3 13Z", box, Material.Lacquer, 3);
        // Given as shares of the box, so the lamp keeps its place on the helmet at any size: in a
        // box of 100 by 100 it sits at (20, 5), with a ball of radius 5.5 and a glow of 20.
        var lamp = new SKPoint(box.Left + box.Width * .2f, box.Top + box.Height * .05f);
        Piece.DrawBall(canvas, lamp, box.Width * .055f, Material.Brass);
        Rays.DrawGlow(canvas, lamp, box.Width * .2f, SKColor.Parse("#fffff0c0"));
    }));

    /// <summary>By id: scatter, wild, bomb, then those that pay.</summary>
    public static readonly MachineSymbol[] ReelSet = WithPays(
        "DizeDerur",
        new MachineSymbol(
            (canvas, _, _) =>
            {
                Rays.Draw(canvas, SymbolArt.Middle, 92, 16, Material.Violet.ColorAt(.6f));
                // Stands on y 148 and is 142 high, so the tips end near y 6. It follows the rays,
                // which have to stay behind it.
                Crystals.DrawCluster(canvas, new SKPoint(90, 148), 142, Material.Violet);
            },
            new MachineFacts("DizeDerur").FreeSpins).WithNarrowWord("SCATTER", Material.Violet),
        Portrait(Miner.Portrait.Zoomed(.92f, -.07f), Material.Aqua.Darker(.1f)).WithWord("WILD", Material.Lacquer)
            with { Text = "On reels 2 to 5. Stands for all but crystals and bombs." },
        new((canvas, _, _) => Explosives.DrawBomb(canvas, Shapes.Square(SymbolArt.Middle, 92))),
        Portrait(Motif.Emblem("donkey", Material.Silver).Zoomed(.96f), Material.Emerald.Darker(.1f)),
        Portrait(Cart.Zoomed(.9f), Material.Ruby.Darker(.08f)),
        Portrait(Canary.Zoomed(.88f, .05f), Material.Sapphire),
        Portrait(new Motif(
            (canvas, box) =>
                Explosives.DrawLantern(canvas, Shapes.Box(box.MidX, box.MidY, box.Height * .5f, box.Height * .9f))),
                Material.Violet.Darker(.12f)),
        Rank("A"),
        Rank("K"),
        Rank("Q"),
        Rank("J"),
        Rank("10"));

    public static readonly MachineFace Face =
        new("DizeDerur", Base, Hero: Bomb.Zoomed(1.15f), Left: Miner.Portrait, Right: Geode);

    /// <summary>
    /// Rock between props, lit by a lantern on each side, with rails on the ground and crystals in the wall.
    /// </summary>
    private static void Gallery(Scenery scenery, Material rock, string lamp, Material crystal) => scenery
        .Paint((canvas, screen) =>
        {
            // Inflating by 20 pushes the bevelled edge of the rock off the screen, so that no rim
            // shows along the sides.
            Piece.Draw(canvas, SKRect.Inflate(screen, 20, 20), rock, 4);
            // The dark centre thins out to nothing at .42 of the width, 538 on a screen 1280 wide,
            // which leaves the rock bare towards the sides.
            using var tunnel = Paints.RadialGradient(screen.Center(), screen.Width * .42f, rock.Darkest,
                rock.Darkest.Fade(.8f), rock.Darkest.Fade(0));
            canvas.DrawRect(screen, tunnel);
            foreach (float x in (ReadOnlySpan<float>)[.055f, .945f])
            {
                // Points from the post towards the middle of the screen, 1 on the left and -1 on
                // the right, and so mirrors both positions and tilts.
                float side = x < .5f ? 1 : -1;
                // The share dx counts inwards from the post: At(.1f, .86f) is 15.5 % from the left
                // edge on one side and 84.5 % on the other.
                SKPoint At(float dx, float y) =>
                    new(screen.Left + (x + side * dx) * screen.Width, screen.Top + y * screen.Height);
                Posts.Draw(canvas, Shapes.Box(At(0, 0).X, screen.MidY, 52, screen.Height + 20), Material.DarkWood);
                Crystals.DrawCluster(canvas, At(.1f, .86f), screen.Height * .16f, crystal, side * 10);
                // Turned by about half a circle, these crystals hang down; the 14 degrees change
                // sign with the side, which keeps the pair symmetrical.
                Crystals.DrawCluster(canvas, At(.145f, .3f), screen.Height * .1f, crystal, 180 + side * 14);
                // Puts an opacity of 80 hex, about half, before the lamp's digits: "#ffb050"
                // becomes "#80ffb050". The lamp colour therefore has to be given as # and six
                // digits.
                Rays.DrawGlow(canvas, At(.085f, .42f), screen.Height * .42f, SKColor.Parse("#80" + lamp[1..]));
            }
            // Follows the posts so that the lintel lies across them, and runs 10 past both edges
            // of the screen to hide its ends.
            Posts.Draw(canvas,
                SKRect.Create(screen.Left - 10, screen.Top + screen.Height * .13f, screen.Width + 20, 44),
                Material.DarkWood);
        })
        .Bokeh(22, 6, lamp)
        .Vignette("#80000000");
}
