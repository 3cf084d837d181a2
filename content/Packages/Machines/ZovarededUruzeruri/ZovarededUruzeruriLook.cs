/*
 * Holds what the machine looks like: window layout, a theme for each of its two games, the symbol
 * list, the letters for values and the face. The packages read these static fields, and the
 * private methods paint the pictures that the themes and symbols call for. Fields are initialised
 * from top to bottom, so Base must stay above Free and Face, and Headlamp above ReelSet and Face.
 * The order of ReelSet is also the numbering of the symbols.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Icon;
using Rovav.Content.Packages.Machines.RaraderirUzav;
using static Rovav.Content.Packages.Machines.MachineSymbol;

namespace Rovav.Content.Packages.Machines.ZovarededUruzeruri;

/// <summary>
/// Storm Rails: a night express on the plains in a thunderstorm. The free game meets the sunrise above the clouds.
/// </summary>
internal static class ZovarededUruzeruriLook
{
    /// <summary>
    /// The giant symbol, the free reels and the title bars are measured against this layout, so a
    /// new cell size reaches beyond the small symbols.
    /// </summary>
    public static readonly MachineLayout Window = new() { CellWidth = 172, CellHeight = 134, Y = -8 };

    /// <summary>
    /// The scenery is layered in the order of its calls, from the sky to the vignette. Lightning
    /// comes before the mountains and hills, which can hide its lower ends, and the poles come
    /// after the hills and stand in front of them.
    /// </summary>
    public static readonly MachineTheme Base = new()
    {
        Title = "STORM RAILS",
        Letters = new Lettering(Fonts.Rye, new SolidStyle(Material.PolishedGold)
        {
            Rim = Material.Lacquer,
            RimWidth = 6,
            Bevel = 5,
            OutlineWidth = 4,
            Depth = 7,
        })
        {
            Spacing = .06f,
        },
        WordFont = Fonts.Lilita,
        Ranks = new RankStyle(Fonts.Rye, Material.Brass)
        {
            Faces = new Dictionary<string, Material>
            {
                ["A"] = Material.Ruby,
                ["K"] = Material.Sapphire,
                ["Q"] = Material.Violet,
                ["J"] = Material.Emerald,
            },
            Style = new SolidStyle(Material.Pearl) { RimWidth = 4.5f, Bevel = 8, Depth = 7 },
        },
        Cabinet = new BoilerPlates(Material.Iron.Darker(.1f), Material.Lacquer,
            Material.Ruby) { Reels = ("#050a16", "#14284a") },
        Background = scenery => scenery
            .Sky("#03060f", "#0e1a34", "#243c60", "#4a6a88")
            .Clouds(0, .7f, "#e0080c1c", seed: 4, stretch: 2.4f)
            .Clouds(0, .4f, "#807890b8", seed: 9, stretch: 3)
            .Paint((canvas, screen) =>
            {
                Neon.DrawLightning(canvas, At(screen, .905f, 0), At(screen, .84f, .62f), Thunder.Blue, 12, 6);
                Neon.DrawLightning(canvas, At(screen, .1f, .02f), At(screen, .15f, .6f), Thunder.Violet, 5, 4);
            })
            .Blurred(2, far => far.Mountains(.7f, .2f, 5, "#30486c", "#101c34"))
            .Haze(.68f, .12f, "#806888b0")
            .Hills(.76f, .05f, 8, "#16263c", "#04070e")
            .Paint((canvas, screen) => DrawLine(canvas, screen, "#0a1220"))
            .Vignette("#70000008"),
    };

    /// <summary>
    /// A copy of Base, so title, letters, fonts and ranks stay the same in both games and a change
    /// to them in Base shows here too. Only the cabinet and the background are replaced.
    /// </summary>
    public static readonly MachineTheme Free = Base with
    {
        Cabinet = new BoilerPlates(Material.Copper, Material.Violet.Darker(.1f),
            Material.Aqua) { Reels = ("#1c0620", "#5c1c50") },
        Background = scenery => scenery
            .Sky("#2a1460", "#a03890", "#ff7858", "#ffd080")
            .Sun(.88f, .4f, .07f, "#fff0b0")
            .Beams(.88f, .4f, 24, "#30ffe8a0")
            .Clouds(.05f, .6f, "#70ffd0c0", seed: 7, stretch: 5)
            .Blurred(2, far => far.Mountains(.86f, .26f, 3, "#b05890", "#502060"))
            .Haze(.8f, .14f, "#c0ffc0a0")
            .Cloud(.06f, .78f, .7f, "#fff0e0", "#c060a0").Cloud(.92f, .82f, .8f, "#fff0e0", "#c060a0")
            .Cloud(.2f, .94f, .8f, "#ffe0d0", "#903c88").Cloud(.75f, .98f, .9f, "#ffe0d0", "#903c88")
            .Vignette("#50200020"),
    };

    /// <summary>
    /// The charged headlamp. Its dark glass takes the value, a little up and left of the cell's middle.
    /// </summary>
    public static readonly MachineSymbol Headlamp = new((canvas, _, _) => DrawHeadlamp(canvas));

    /// <summary>
    /// The index is the symbol's id: ticket 0, wild 1, headlamp 2, portraits 3 to 5, medals 6 and
    /// 7, letters 8 to 11. A symbol added or moved here shifts the ids after it, and the machine
    /// package has constants that depend on them. The headlamp is a copy with a text, so that the
    /// plain one can be reused with other texts.
    /// </summary>
    public static readonly MachineSymbol[] ReelSet = WithPays(
        "ZovarededUruzeruri",
        Special(new SpecialSymbol("SCATTER", "ticket", Material.Rose),
            new MachineFacts("ZovarededUruzeruri").FreeSpins),
        new MachineSymbol(DrawWild, "On reels 2 to 5. Stands for all but tickets and headlamps.")
            .WithWord("WILD", Material.Ruby),
        Headlamp with { Text = "Six or more headlamps hold and spin for coins and jackpots." },
        Portrait(Driver.Bust, Material.Ruby),
        Portrait(Wolf.Bust, Material.Sapphire),
        Portrait(Mustang.Bust, Material.Emerald),
        Medal(Motif.Emblem("pocket-watch", Material.PolishedGold), Material.Violet),
        Medal(Motif.Emblem("ringing-bell", Material.PolishedGold), Material.Amber.Darker(.2f)),
        Rank("A"),
        Rank("K"),
        Rank("Q"),
        Rank("J"));

    /// <summary>The letters of the values on headlamps, which must be narrower than the title's.</summary>
    public static readonly Lettering BonusLetters = new(Fonts.Lilita, new SolidStyle(Material.PolishedGold)
    {
        Bevel = 4,
        OutlineWidth = 9,
        OutlineColor = SKColor.Parse("#0a0830"),
    });

    /// <summary>
    /// Uses the ticket-free trio of engine, driver and headlamp; the headlamp needs a theme to
    /// become a motif, and takes the base game's.
    /// </summary>
    public static readonly MachineFace Face = new(
        "ZovarededUruzeruri", Base, Locomotive.Whole.Zoomed(1.22f), Driver.Bust.Zoomed(.92f), Headlamp.AsMotif(Base));

    /// <summary>
    /// Turns fractions of the screen into a point and assumes that the screen begins at 0, 0. On a
    /// screen of 1000 by 500, (.1, .02) gives (100, 10).
    /// </summary>
    private static SKPoint At(SKRect screen, float x, float y) => new(screen.Width * x, screen.Height * y);

    /// <summary>
    /// Only the tile follows the cell it is given. Star and engine have fixed coordinates, and the
    /// engine's box runs from y = 72 - 82 = -10 to 154, so it rises above the tile.
    /// </summary>
    private static void DrawWild(SKCanvas canvas, MachineTheme theme, SKRect cell) =>
        theme.Cabinet.DrawTile(canvas, cell.Shrink(3), Material.Sapphire, () =>
        {
            Thunder.DrawStar(canvas, new SKPoint(90, 60), 50, 140, 8, Thunder.Blue, 3);
            Locomotive.Front.Draw(canvas, Shapes.Box(90, 72, 156, 164));
        });

    /// <summary>
    /// Painted from back to front: glow, arm and foot, iron shell, gold ring, glass, then rivets
    /// and sparkle. All round parts but the shell share one centre, so moving the lamp means moving
    /// this point, the shell, the arm and the foot together.
    /// </summary>
    private static void DrawHeadlamp(SKCanvas canvas)
    {
        var center = new SKPoint(79.5f, 80);
        Rays.DrawGlow(canvas, center, 92, SKColor.Parse("#2890ff"));
        using var arm = Shapes.FromSvg("M104 110L138 150H160");
        Tubes.Draw(canvas, arm, 20, Material.Iron);
        Piece.Draw(canvas, Shapes.Box(158, 150, 16, 42), Material.Brass, 4, 4);
        Piece.DrawBall(canvas, new SKPoint(94, 93), 66, Material.Iron.Darker(.1f));
        Piece.DrawBall(canvas, center, 72, Material.PolishedGold);
        using var glass = Shapes.Circle(center, 63);
        // The gradient runs from nearly black in the middle to bright blue at the rim, which keeps
        // light figures readable on the glass.
        using var charge = Paints.RadialGradient(
            center, 63, SKColor.Parse("#0a0828"), SKColor.Parse("#141050"), SKColor.Parse("#1c50c0"),
            SKColor.Parse("#80e8ff"));
        canvas.DrawPath(glass, charge);
        Thunder.DrawStar(canvas, center, 42, 62, 9, Thunder.Blue, 2);
        Piece.Sink(canvas, glass, 4, .45f);
        for (int rivet = 0; rivet < 12; rivet++)
        {
            // The ring lies between the glass at 63 and the gold edge at 72, and 67.5 is its
            // middle. With a radius of 2.8 the rivets stay inside it. The half step puts the first
            // at 15 degrees and the others every 30.
            Piece.DrawBall(canvas, center.Around(67.5f, (rivet + .5f) * MathF.Tau / 12), 2.8f, Material.Ruby);
        }
        Rays.DrawSparkle(canvas, center.Around(66, MathF.PI * 1.25f), 22);
    }

    /// <summary>Telegraph poles beside the line.</summary>
    private static void DrawLine(SKCanvas canvas, SKRect screen, string color)
    {
        // Sizes and distances are measured by the shorter side, so the poles keep their
        // proportions on wide and tall screens alike; only their top and foot follow the height.
        float unit = Math.Min(screen.Width, screen.Height);
        using var wood = Paints.Stroke(SKColor.Parse(color), unit * .012f);
        using var wire = Paints.Stroke(SKColor.Parse(color), unit * .0028f);
        float top = screen.Height * .4f, foot = screen.Height * .86f;
        // Runs past the right edge by .5, more than the spacing of .42, so one pole always stands
        // beyond the edge to hold the last wire. On 1600 by 900 the poles are at 108, 486, 864,
        // 1242, 1620 and 1998.
        for (float x = unit * .12f; x < screen.Width + unit * .5f; x += unit * .42f)
        {
            canvas.DrawLine(x, top, x, foot, wood);
            foreach (float drop in (float[])[.03f, .075f])
            {
                float y = top + unit * drop;
                canvas.DrawLine(x - unit * .045f, y, x + unit * .045f, y, wood);
                // Each wire hangs back to the place of the pole before. For the first pole that is
                // .3 of a unit left of the screen, so no loose end shows.
                using var sag = Shapes.Sag(new SKPoint(x - unit * .42f, y), new SKPoint(x, y), unit * .035f);
                canvas.DrawPath(sag, wire);
            }
        }
    }
}
