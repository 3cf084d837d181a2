/*
 * Builds the machine's popups, its bar of jackpots and the stone wall that closes the screen
 * between two games. BuildPopups puts panels together, with FreeSpins as the common layout of the
 * free spin ones. BuildJackpots makes the plates and two sets of animation frames, for which
 * DrawWord and DrawLight paint one moment each from a share of the time. BuildTransition writes an
 * animation script as text, course by course, and gives it to Figure together with the sprites
 * that its parts name.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.ZarudArevov2.ZarudArevov2Look;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.ZarudArevov2;

// The jackpots, the popups and the wall between two games.
internal sealed partial class ZarudArevov2
{
    /// <summary>
    /// Seven courses of 240 units make 1680, the height of the cover in BuildTransition. The number
    /// must be odd for the middle course to lie at 0.
    /// </summary>
    private const int Courses = 7;

    private void BuildPopups()
    {
        Prefab(Panel("respin_start0715", 560, 360,
            Heading("heading", "EMBER RESPINS").At(0, 204),
            Prop("pearls", 460, 170, (canvas, box) =>
            {
                foreach (var (index, place) in box.Split(3).Index())
                {
                    // A pearl's size follows the height of its box alone, so the middle one gets a
                    // radius of 54 and its neighbours 45.5.
                    Pearl.Draw(canvas, Shapes.Box(place.MidX, place.MidY, 146, index == 1 ? 166 : 140));
                }
            }).At(0, 66),
            Line("line", "NEW PEARLS BRING 3 RESPINS BACK", 480, 24).At(0, -58),
            Line("line_2", "AND BREAK THE LOCKED ROWS", 480, 24).At(0, -104)));
        Prefab(WithBeams(WinPanel("respin_collent0715", Heading("heading", "THE PEARLS PAY"), "coin")));

        Prefab(FreeSpins("freespin_start0715", "EACH PEARL PAYS AT ONCE", CabinetButton("start", "START").At(0, -128)));
        Prefab(WithBeams(FreeSpins("freespin_retrigger0715", "MORE FREE SPINS", null)));
        Prefab(FreeSpins("trigger_free", "EACH PEARL PAYS AT ONCE", null));
        Prefab(WithBeams(WinPanel("freespin_collent0715", Heading("heading", "FREE SPINS PAID"), "coin")));

        // ToList runs the lambda for each tier at once. Select alone is lazy, and the popup below
        // reads only the first pair, so the art of the other tiers would not be made.
        var tiers = JackpotPlate.FourTiers.Select(tier => (
            Title: JackpotSign($"{Prefix}base__pop__{tier}", tier, 500, 96),
            Award: Sprite($"{Prefix}base__pop__awarden_{tier}", 230, 170, canvas =>
                SymbolArt.Draw(canvas, WithJackpot(Burning, tier), Theme, SKRect.Create(230, 170))))).ToList();
        Prefab(WithFireworks(Panel("jackpot0715", 560, 420,
            Picture("type", tiers[0].Title).At(0, 232),
            Picture("awarded", tiers[0].Award).At(0, 104),
            Node("kuang").With(Amount("plate", "win_coins", -34)),
            CabinetButton("collect", "COLLECT").At(0, -150))));
    }

    /// <summary>
    /// Without a button the count and the line move down, from 74 to 46 and from -36 to -92, to
    /// fill its place.
    /// </summary>
    private GameObject FreeSpins(string name, string line, GameObject? button) => Panel(name, 560, 360,
        Heading("heading", "FREE SPINS").At(0, 204),
        Label("freecount", "8", 400, 150, TextStyle.Gold.At(150)).At(0, button is null ? 46 : 74),
        Line("line", line, 500).At(0, button is null ? -92 : -36),
        button);

    /// <summary>Two rows of two. Light runs over the names and around the plates.</summary>
    private void BuildJackpots()
    {
        var size = new SKSize(340, 56);
        // The light's frame is 9 units larger than the plate on each side, which leaves room for
        // its blur. DrawLight takes the same 9 off again, so both numbers must change together.
        var frame = new SKSize(size.Width + 18, size.Height + 18);
        var word = new SKSize(104, 34);
        Frames("jackpot_frame", Texture("jackpot_frame_{0}"), 16, frame.Width, frame.Height,
            (canvas, share) => DrawLight(canvas, frame, share));
        var bar = Node("jackpotbar");
        foreach (var (index, tier) in JackpotPlate.FourTiers.Index())
        {
            var color = JackpotPlate.ColorOf(tier);
            string name = char.ToUpperInvariant(tier[0]) + tier[1..];
            Frames(tier, Texture(tier + "_word_{0}"), 16, word.Width, word.Height,
                (canvas, share) => DrawWord(canvas, word, tier, share));
            var plate = Sprite(Texture("plate_" + tier), size.Width + 24, size.Height + 24, canvas =>
                Theme.Cabinet.DrawPlate(canvas, SKRect.Create(12, 12, size.Width, size.Height), color));
            // The remainder picks the column and the quotient the row: index 0 lies at (-177, 33),
            // 1 at (177, 33), 2 at (-177, -33) and 3 at (177, -33). This leaves gaps of 14 between
            // columns and 10 between rows.
            bar.With(Picture(tier + "_shadow", plate).At(index % 2 * 354 - 177, 33 - index / 2 * 66).With(
                Node("title").At(-108, 0)
                    .With(Picture(tier + "Ani",
                        Sprite(Texture(tier + "_word_00"), word.Width, word.Height,
                            canvas => DrawWord(canvas, word, tier, 0)))),
                Picture("jackpot_frameAni" + name, Blank("jackpot_frame", frame.Width, frame.Height)),
                Label(tier, "", 214, 42, TextStyle.Gold.At(38)).At(50, 0)));
        }
        // The parts are looked up by the tier names that the loop gave to the labels, so this has
        // to follow the loop.
        JackpotBars.Rank([.. JackpotPlate.FourTiers.Select(tier => bar.Part(tier))]);
        Prefab(bar.Untouchable());
    }

    /// <summary>A glint crosses the word in the first third of the time.</summary>
    private void DrawWord(SKCanvas canvas, SKSize size, string tier, float share)
    {
        // So low that a short word isn't higher than GRAND, whose letters fill the width.
        var box = Shapes.Box(size.Width / 2, size.Height / 2, size.Width - 10, 20);
        Theme.PlainWords.Draw(canvas, tier.ToUpperInvariant(), box);
        // For a word 104 wide the glint is at -31 when share is 0, in the middle at .22 and far
        // outside at 1. The cycle thus begins and ends with a plain word and repeats without a
        // jump.
        float x = size.Width * (share * 3.6f - .3f);
        using var glint = Paints.Soft(SKColors.White, 4);

        // It gilds the letters and leaves their dark rims, so that the word can be read all the time.
        using var gilding = SKColorFilter.CreateBlendMode(SKColor.Parse("#ffc03c"), SKBlendMode.Modulate);
        using var gilt = new SKPaint { BlendMode = SKBlendMode.SrcIn, ColorFilter = gilding };
        // This layer keeps the glint apart from the word already painted. Without it SrcIn would
        // find that word underneath and gild all of it, not just a strip.
        canvas.SaveLayer();
        // The strip passes the upper and lower edges by 10, so its soft ends don't dim the
        // letters.
        canvas.DrawRect(x - 9, -10, 18, size.Height + 20, glint);
        canvas.SaveLayer(gilt);
        Theme.PlainWords.Draw(canvas, tier.ToUpperInvariant(), box);
        // The first Restore keeps the gilded word only where the glint is, and the second lays
        // that strip over the plain word.
        canvas.Restore();
        canvas.Restore();
    }

    private static void DrawLight(SKCanvas canvas, SKSize size, float share)
    {
        var box = SKRect.Create(size).Shrink(9);
        using var edge = Cuts.Stepped(8)(box.Shrink(1.5f));
        using var light = Paints.Soften(Paints.Stroke(SKColors.White, 4), 1.5f);
        // The light fades in over the first tenth of the circle, through gold to white at .09, and
        // then stops sharply, like a head with a tail. The matrix turns it about the middle: a
        // share of .25 is a quarter turn, and 1 is the same as 0.
        light.Shader = SKShader.CreateSweepGradient(
            box.Center(),
            [SKColors.White.Fade(0), SKColor.Parse("#ffd070"), SKColors.White, SKColors.White.Fade(0),
                SKColors.White.Fade(0)],
            [0, .07f, .09f, .1f, 1],
            SKShaderTileMode.Repeat, 0, 360,
            SKMatrix.CreateRotationDegrees(share * 360, box.MidX, box.MidY));
        canvas.DrawPath(edge, light);
    }

    /// <summary>Courses of stone slide in from both sides until the screen is walled up.</summary>
    private void BuildTransition()
    {
        const float height = 240, width = 800;
        string parts = "", clips = "";
        for (int course = 0; course < Courses; course++)
        {
            // The last course starts first, at .02, and course 0 last, at .188. That one arrives
            // at .318 and has settled by .358, just before the sun and its glow begin to grow at
            // .36. A change to Courses or to these steps must keep that order.
            float y = (course - Courses / 2) * height, start = .02f + (Courses - 1 - course) * .028f,
                end = start + .13f;
            // Even courses come from -800 and odd ones from 800. The same sign sends them 14 units
            // back after the impact, which the sprite's 40 spare units on each side of a 720 wide
            // screen hide.
            int side = course % 2 * 2 - 1;
            // The script separates coordinates with commas, so numbers must be written the
            // invariant way; a decimal comma would break it.
            parts += FormattableString.Invariant($"part c{course} {(course % 2 == 0 ? "even" : "odd")} @0,{y}\n");
            clips += FormattableString.Invariant(
                $"  c{course}.move 0:{side * width},0 {start:0.000}:{side * width},0 {end:0.000}:0,0~in {end + .02f:0.000}:{side * 14},0~out {end + .04f:0.000}:0,0~in\n");
        }
        // The parts must stand before the anim line and the moves after it. The empty line that
        // ends the first block closes the anim line, so that the first move gets a line of its
        // own.
        Figure(Prefix + "animation__maya_transition", Acts(
            parts + """
                part glow glow add @0,-60
                part sun  sun  @0,-70
                part lit  sun  add @0,-70
                part word word @0,190
                anim wall 2.5

                """ + clips + """
                  glow.scale 0:0 .36:0 .46:3~out 1:3.4
                  glow.alpha 0:.6 1:.6
                  glow.tint  0:#ff8020 1:#ff8020
                  sun.scale  0:0 .36:0 .44:1.2~out .48:1 1:1
                  lit.scale  0:0 .36:0 .44:1.2~out .48:1 1:1
                  lit.alpha  0:0 .44:.8 .56:0 .66:.3 .78:0 1:.2
                  word.scale 0:0 .4:0 .48:1.14~out .52:1 1:1
                """,
            [
                .. ((string[])["even", "odd"]).Index().Select(kind =>
                    (kind.Item, Sprite(Texture("wall_" + kind.Item), width, height + 8, canvas =>
                    {
                        Masonry.DrawCourse(canvas, new SKRect(-10, 0, width + 10, 126), 128, kind.Index * 5 + 1);
                        // The lower course starts at -50 or -20, not at -10 like the upper one, so
                        // the joints don't line up. It ends at 244, past the 240 between courses,
                        // and so leaves no slit.
                        Masonry.DrawCourse(canvas, new SKRect(-50 + kind.Index * 30, 126, width + 40, height + 4), 172,
                            kind.Index * 4 + 2, hasGlyphs: false);
                        Masonry.DrawMoss(canvas, 0, width, 3, 16, kind.Index + 2);
                        Masonry.DrawMoss(canvas, 0, width, 128, 12, kind.Index + 6);
                    }))),
                ("sun", Sprite(Texture("wall_sun"), 340, 340,
                    Motif.Emblem("aztec-calendar-sun", Material.PolishedGold))),
                ("word", Sprite(Texture("wall_word"), 640, 130,
                    canvas => Theme.Letters.DrawByInk(canvas, Theme.Title, new SKRect(20, 16, 620, 114)))),
            ],
            "maya_transition:wall"));
        Prefab(Node("Transformation", 720, 1680).Has<Engine.Image>(cover => cover.Color = Color.Clear));
    }
}
