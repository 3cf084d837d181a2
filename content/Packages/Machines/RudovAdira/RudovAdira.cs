/*
 * Puts the machine together from the themes and symbols in RudovAdiraLook and from the gorilla and
 * the macaw. Build makes a normal and a free game through Game, which gives both the same parrot
 * and gorilla but another theme, act and weather, and then adds the trigger, the extra free spins
 * and the pay table. The overrides hand the reel symbols, the jackpot and the lettering to the
 * base class.
 */
using Rovav.Content.Kit;
using Rovav.Content.Packages.Machines.RaraderirUzav;
using static Rovav.Content.Packages.Machines.RudovAdira.RudovAdiraLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.RudovAdira;

/// <summary>Canopy Volts. The gorilla drums beside the reels, and a parrot swings above him.</summary>
internal sealed class RudovAdira() : RaraderirUzavPackage("RudovAdira", Base)
{
    protected override MachineSymbol[] ReelSymbolSet => ReelSet;

    protected override JackpotMatter JackpotStuff => Jackpot;

    /// <summary>
    /// Keeps the title's style but sets the letters closer, at .02 instead of .1.
    /// </summary>
    protected override Lettering BonusLetters => Base.Letters with { Spacing = .02f };

    protected override void Build()
    {
        // The third argument of each Game must be the name of an act in Gorilla's Acts.
        BuildMachine(
            "hold_spin_feature_icon",
            Game("normal", Base, "drum", Weather("rain", Rain()).At(0, 380)),
            Game("free", Free, "storm", Weather("fireflies", Embers("#d0ff70", 1400, 600, 14))));
        FreeGameTrigger("NO LETTERS, MORE ORBS");
        Prefab(MoreFreeSpins("extra_trigger_free"));
        // The slices rely on the order of ReelSet: 0 to 2 are the drum, the wild and the orb, 3 to
        // 6 the four animals, and 7 onwards the pineapple and the letters. The free spins page
        // reuses the drum with its pays emptied, so that it shows the text alone.
        PayTable(Layout,
        [
            Page("CANOPY VOLTS", ReelSet[3..7]),
            Page("FRUIT AND LETTERS", ReelSet[7..]),
            Page("SPECIAL SYMBOLS", [.. ReelSet[..2], WithJackpot(ReelSet[2])]) with { Note = "" },
            Page("FREE SPINS", ReelSet[0] with
            {
                Pays = [],
                Text = $"Drums anywhere: {Facts.FreeSpins} The letters leave the reels and more orbs come. Drums win "
                    + "more free spins there, too.",
            }),
            .. FamilyPages("orbs"),
        ]);
    }

    protected override void DrawTallWild(SKCanvas canvas, SKRect tile, int count, float sway)
    {
        Gilded.DrawTile(canvas, tile, Volt, () =>
        {
            var seat = new SKPoint(tile.MidX, tile.Bottom - 20);
            // Only a wild of three or more cells has the height for a storm above him. The cloud
            // is painted after the lightning and hides its upper end.
            if (count > 2)
            {
                // The cast cuts towards zero, so the number changes in whole steps: 5 at a sway of
                // -1, 7 anywhere between -.5 and .5, and 9 at 1.
                Neon.DrawLightning(canvas, new SKPoint(tile.MidX, tile.Top + 40), seat, Thunder.Blue,
                    7 + (int)(sway * 2), 6);
                Vapour.DrawCloud(canvas, Shapes.Box(tile.MidX, tile.Top + 40, 240, 130), SKColor.Parse("#8088b8"),
                    SKColor.Parse("#202448"));
            }
            // In a tall tile he sits 24 units higher. His box is 270 high, so it ends 21 above the
            // seat there and 3 below it in a short one.
            Gorilla.Drumming(sway).Draw(canvas, Shapes.Box(seat.X, seat.Y - (count > 2 ? 156 : 132), 190, 270));
        });
        // Comes after the tile is finished, so the word lies over the gorilla and the frame.
        Theme.LoudWords(Material.Ruby)
            .DrawByInk(canvas, "WILD", Shapes.Box(tile.MidX, tile.Bottom - 38, 156, 48), arch: -.08f);
    }

    /// <summary>
    /// The ropes start at y = 0 and the left one hangs at x = 20, whatever the box's corner, so the
    /// box has to begin at the origin. At 140 by 260 the ropes hang at 20 and 120 and the perch is
    /// at 230.
    /// </summary>
    private static void DrawSwing(SKCanvas canvas, SKRect box)
    {
        float perch = box.Bottom - 30;
        foreach (float x in (float[])[20, box.Right - 20])
        {
            using var liana = Shapes.FromSvg($"M{x} 0V{perch}");
            Tubes.DrawRope(canvas, liana, 7, Material.Of("#6a9a28"));
        }
        Piece.Draw(canvas, Shapes.Box(box.MidX, perch, box.Width - 16, 14), Material.Wood, 7, 7);
        Macaw.Whole.Draw(canvas, Shapes.Box(box.MidX + 6, perch - 40, 130, 190));
    }

    /// <param name="act">What the gorilla does.</param>
    private MachineGame Game(string name, MachineTheme look, string act, GameObject weather) => new(name, look, Layout,
        Swaying(Prop("parrot", 140, 260, DrawSwing), 3, 5).At(-574, 300),
        Actor("gorilla", Gorilla.Key, act).Scaled(.54f).At(-556, -134))
    {
        Title = TitleSpot,
        Behind = [weather],
    };
}
