/*
 * Builds the machine's moving figures from sprites drawn in code and short text scripts. In a
 * script, part lines name the layers, anim lines give a clip its name and length, and track lines
 * set a property at fractions of that length. Acts joins a script to its pictures, and each
 * "name:clip" string gives one clip the name under which it is played. Build hands the reel
 * pictures to BuildSymbolFigures and then runs the queue and weather builders; BuildCounter is
 * called from the queue builder. Arcs and Bolt supply the lightning for several figures, the popup
 * boards among them.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.Zevi.ZeviLook;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.Zevi;

// What moves on the reels, in the queue and in the sky.
internal sealed partial class Zevi
{
    /// <summary>
    /// Actors look figures up by this prefix plus a name, so a name changed here must also change
    /// where RespinParts and Templates use it.
    /// </summary>
    private const string Figures = "rovav__zevi__animation__";

    /// <summary>
    /// The shine is the same symbol as the body, laid over it with add. In win it repeats the
    /// body's scale keys, so a change to one track must be made to both or the highlight slips off
    /// the orb.
    /// </summary>
    private const string OrbClips = """
        part body  symbol
        part arcs  arcs   add
        part shine symbol add
        anim still 1 loop
        anim live 1.6 loop                    // Sparks leap from place to place around it.
          arcs.alpha  wave .15 1 4
          arcs.scale  0:1 .25:-1,1~hold .5:-1~hold .75:1,-1~hold
        anim struck 1.6 loop like live
          shine.alpha wave 0 .35
        anim win 1
          body.scale  0:1 .15:.9 .35:1.22~out .55:1.06 .72:1.18 1:1
          shine.scale 0:1 .15:.9 .35:1.22~out .55:1.06 .72:1.18 1:1
          shine.alpha 0:0 .35:.9 .55:.1 .72:.7 1:0
          arcs.scale  0:1 .35:1.35 1:1.1
          arcs.rotate 0:0 1:200~linear
          arcs.alpha  0:1 .8:1 1:0
        """;

    /// <summary>
    /// Callers hand in only the arcs picture; glow and rays are not passed. Spark holds the glow at
    /// .25 and the rays at .15, where flash starts both at 1, so that the number beneath stays
    /// readable.
    /// </summary>
    private const string FlashClips = """
        part glow glow add
        part rays rays add
        part arcs arcs add
        anim flash .5
          glow.scale  0:.4 .3:.9~out
          glow.alpha  0:1 .3:1 1:0
          glow.tint   0:#ffffff 1:#58c8ff
          rays.scale  0:.2 1:.8~out
          rays.alpha  0:1 1:0
          arcs.scale  0:.7 1:1.7~out
          arcs.alpha  .4:1 1:0
        anim spark .5                         // over the value of an orb, which is being counted
          glow.scale  0:.6 .3:1~out
          glow.alpha  0:.25 .3:.25 1:0
          glow.tint   0:#58c8ff
          rays.scale  0:.6 1:1~out
          rays.alpha  0:.15 1:0
          arcs.scale  0:.95 1:1.7~out
          arcs.alpha  .4:1 1:0
        """;

    /// <summary>
    /// Start grows past full size to 1.12 at .6 of its length and settles at 1, and only then has
    /// the shine faded out. None hides the case through its alpha.
    /// </summary>
    private const string CaseClips = """
        part body  symbol
        part shine symbol add
        anim start .6
          body.scale  0:0 .6:1.12~out 1:1
          shine.scale 0:0 .6:1.12~out 1:1
          shine.alpha 0:1 .6:1 1:0
        anim loop 1 loop
        anim none 1
          body.alpha  0:0
        """;

    /// <summary>
    /// The left bolt strikes between .1 and .22 together with the glow. The right one is mirrored
    /// by a scale of -1 and strikes alone, from .55 to .66 and again from .8 to .85.
    /// </summary>
    private const string ThunderClips = """
        part glow  glow add @-200,-380
        part left  bolt add @-230,-230
        part right bolt add @250,-330
        anim storm 4.6 loop
          glow.scale  0:2
          glow.tint   0:#6090ff
          glow.alpha  .1:0 .11:.8 .14:.2 .16:.7 .22:0
          left.alpha  .1:0 .11:1 .13:.2 .15:1 .2:0
          right.scale 0:-1,1
          right.alpha .55:0 .56:1 .58:.3 .6:1 .66:0 .8:0 .81:.8 .85:0
        """;

    // The two banks overlap while they are shut, which is from .5 to .64 of the way in and from .4 to .6 of the way
    // back.
    private const string CloudClips = """
        part lower bank
        part upper bank
        part bolt  bolt add
        part fork  bolt add
        part flash glow add
        anim in 2
          upper.move  .15:0,-1320 .5:0,-330~out .64:0,-320 1:0,-1320~in
          lower.move  .15:0,1320 .5:0,330~out .64:0,320 1:0,1320~in
          lower.scale 0:1,-1
          bolt.scale  0:3.4
          bolt.alpha  .36:0 .38:1 .42:.3 .45:1 .52:.4 .56:1 .7:0
          fork.scale  0:-2.6,3
          fork.rotate 0:24
          fork.alpha  .46:0 .48:1 .52:.2 .58:1 .68:0
          flash.scale .36:1 .58:7~out
          flash.alpha .36:0 .4:.9 .48:.3 .58:.9 .74:0
        anim back 1
          upper.move  0:0,-1040 .4:0,-320~out .6:0,-320 1:0,-1040~in
          lower.move  0:0,1040 .4:0,320~out .6:0,320 1:0,1040~in
          lower.scale 0:1,-1
          bolt.scale  0:2.2
          bolt.alpha  .3:0 .36:1 .45:.3 .52:1 .66:0
        """;

    /// <summary>
    /// The bolt is gone at .4, while the words reach full size at .24, stand until .88 and shrink
    /// to nothing at the end.
    /// </summary>
    private const string OpeningClips = """
        part bolt  bolt  add @0,-480
        part glow  glow  add @0,-280
        part words words
        anim open 1.9
          bolt.alpha  0:1 .06:.3 .12:1 .2:.4 .26:1 .4:0
          glow.scale  0:.5 .2:1.6~out
          glow.alpha  0:1 .45:0
          words.scale 0:0 .16:1.1~out .24:1 .88:1 1:0~in
        """;

    private Sprite Arcs => Sprite(Texture("arcs"), 140, 140, canvas =>
    {
        var middle = new SKPoint(70, 70);
        // Each number is both the place on the ring and the seed of the lightning. Eight steps of
        // .8 make 6.4, about a full turn in radians, so leaving out 2, 5 and 7 breaks the ring
        // into separate sparks.
        foreach (int arc in (int[])[0, 1, 3, 4, 6])
        {
            Neon.DrawLightning(canvas, middle.Around(55, arc * .8f), middle.Around(57, arc * .8f + .8f), Spark, arc, 2);
        }
    });

    /// <summary>It runs straight down through its picture and is 400 units long.</summary>
    private Sprite Bolt(int seed) => Sprite(Texture($"bolt_{seed}"), 240, 460, canvas =>
        Neon.DrawLightning(canvas, new SKPoint(120, 30), new SKPoint(120, 430), Spark, seed, 6));

    /// <summary>
    /// The pictures must be in the order of ReelSet, because the numbers below are indexes into it:
    /// 0 is the scatter, 1 the wild, and 2, 13 and 14 the three orbs.
    /// </summary>
    private void BuildSymbolFigures(Sprite[] pictures)
    {
        // The names follow the reel set from index 3, so h_1 takes picture 3 and m_2 takes picture
        // 7.
        foreach (var (index, name) in ((string[])["h_1", "h_2", "h_3", "m_1", "m_2"]).Index())
        {
            Figure(Figures + name, Dance(name, 3 + index));
        }
        // Four acts share one figure here: zevi_item_08 to zevi_item_11, with the pictures of the
        // same numbers.
        Figure(Figures + "s_item", [.. Enumerable.Range(8, 4).Select(id => Dance($"zevi_item_{id:00}", id))]);
        Figure(Figures + "wild", new("wild", "worded/dance", pictures[1]), new("wild_x2", "worded/dance", pictures[12]));
        Figure(Figures + "scatter", new Act("scatter_appear", "held/appear", pictures[0]), new Act(
            "scatter_win", "held/win", pictures[0]));
        Figure(Figures + "speed", LightFrames("win", "speed", Layout, Spark));

        // The struck orb is not in the reel set, so it gets a picture of its own in the size of a
        // cell.
        var struck = Symbol(Texture("struck_orb"), Layout.CellWidth, Layout.CellHeight, StruckOrb);
        // The names ending in none_line play the still clip, which has no tracks. A struck revolve
        // orb keeps its usual picture, while a struck normal orb changes to the one drawn above.
        Figure(Figures + "bonus",
        [
            .. Kind("normal", pictures[2]),
            .. Kind("thunder", pictures[13]),
            .. Kind("revolve", pictures[14]),
            OrbAct("normal_loop_none_line", "still", pictures[2]),
            OrbAct("thunder_normal_loop", "struck", struck),
            OrbAct("thunder_normal_loop_none_line", "still", struck),
            OrbAct("thunder_revolve_loop", "struck", pictures[14]),
            OrbAct("thunder_revolve_loop_none_line", "still", pictures[14]),
        ]);
        Figure(Figures + "bonus_respin_collect", Acts(
            FlashClips, [("arcs", Arcs)], "bonus_collect_respin:spark", "win_collect_respin:flash"));

        Act Dance(string name, int id) => new(name, "picture/dance", pictures[id]);

        // Acts returns one act for each name it is given. Only one is given here, so the first is
        // the whole result.
        Act OrbAct(string name, string clip, Sprite orb) =>
            Acts(OrbClips, [("symbol", orb), ("arcs", Arcs)], $"{name}:{clip}")[0];

        // Kind("thunder", orb) gives thunder_appear, thunder_loop, thunder_loop_2 and thunder_win.
        // Only the last two use OrbClips and have arcs.
        Act[] Kind(string name, Sprite orb) =>
        [
            new(name + "_appear", "held/appear", orb),
            new(name + "_loop", "held/loop", orb),
            OrbAct(name + "_loop_2", "live", orb),
            OrbAct(name + "_win", "win", orb),
        ];
    }

    private void BuildQueueFigures()
    {
        // The window has the size of Tower, which is also the size of the list's mask, so the
        // entries fit the frame. Its top lies at 225 - 177 = 48, and the label needs 36 of that.
        var tower = Sprite(Texture("tower"), 140, 450, canvas =>
            DrawCase(canvas, Shapes.Box(70, 225, Tower.Width, Tower.Height), "THEN"));
        var shrine = Sprite(Texture("shrine"), 300, 220, canvas =>
        {
            // The wings come before the case, which covers their inner ends: the right wing starts
            // at 198 and the marble reaches to 221.
            Ornament.DrawPair(
                canvas, "feathered-wing", Shapes.Box(246, 110, 96, 96), 150, Material.Gold, isMirrored: true);
            DrawCase(canvas, Shapes.Box(150, 110, 120, OrbSize + 16), "NEXT");
        });
        Figure(Figures + "respin_start_1",
            Acts(CaseClips, [("symbol", tower)], "respin_2_di_start:start", "respin_2_di_loop:loop",
                "respin_2_di_none:none"));
        Figure(Figures + "respin_start_1.5", Acts(
            CaseClips, [("symbol", shrine)], "respin_1.5_di_start:start", "respin_1.5_di_loop:loop"));
        // Only the arcs are wanted here, so the body's line is cut from the script. Replace needs
        // the exact text with its two spaces; if the spacing in OrbClips changes, nothing is cut.
        Figure(Figures + "respin_start_1.6", Acts(
            OrbClips.Replace("part body  symbol", ""), [("arcs", Arcs)], "respin_loop_1.6:live"));
        var words = Sign(Texture("opening"), Theme, 520, 96, (canvas, box) =>
            Theme.Letters.DrawByInk(canvas, "LIGHTNING PRIZES", box));
        Figure(Figures + "respin_start_2", Acts(
            OpeningClips, [("bolt", Bolt(1)), ("words", words)], "respin_start_2:open"));
        // One act for each cell, named by row and column counted from 1: the first cell is 1_1.
        Figure(Figures + "bonus_lightning",
        [
            .. from row in Enumerable.Range(0, Layout.Rows)
               from column in Enumerable.Range(0, Layout.Columns)
               select Strike(row, column),
        ]);
        BuildCounter();
    }

    /// <summary>A bolt from the foot of the queue to one cell.</summary>
    private Act Strike(int row, int column)
    {
        // The layout counts y upward and the clips count it downward, hence the subtraction. The
        // result is the way from the queue to the cell, with a positive y below the queue.
        var (x, y) = (Layout.ColumnX(column), QueueY - Layout.RowY(row));
        // The bolt's picture is 400 long and points down, so the angle is measured from straight
        // down. For x = 300 and y = 400 the distance is 500, the length 1.25 and the turn about
        // -37 degrees.
        float length = MathF.Sqrt(x * x + y * y) / 400, degrees = -float.RadiansToDegrees(MathF.Atan2(x, y));
        // Each bolt sits halfway to the cell because its line is centred in its picture; stretched
        // and turned there, it touches both ends. The two differ in seed and take turns, one dark
        // while the other is lit, which makes the strike flicker.
        string clips = $"""
            part first  first  add @{x / 2},{y / 2}
            part second second add @{x / 2},{y / 2}
            part glow   glow   add @{x},{y}
            part arcs   arcs   add @{x},{y}
            anim strike 1.5
              first.rotate  0:{degrees}
              first.scale   0:1,{length}
              first.alpha   0:1 .1:1 .14:0 .24:0 .26:1 .38:1 .42:0 .54:0 .56:.8 .8:0
              second.rotate 0:{degrees}
              second.scale  0:1,{length}
              second.alpha  .08:0 .1:1 .26:1 .3:0 .38:0 .4:1 .56:1 .62:0
              glow.tint     0:#ffffff .5:#58c8ff
              glow.alpha    0:1 .3:.5 .4:.8 .8:0
              arcs.scale    0:1 .8:1.5~out
              arcs.rotate   0:0 1:300~linear
              arcs.alpha    .5:1 .9:0
            """;
        return Acts(clips, [("first", Bolt(1)), ("second", Bolt(4)), ("arcs", Arcs)],
            $"{row + 1}_{column + 1}:strike")[0];
    }

    /// <summary>Three bolts on a plate, of which as many are lit as there are respins left.</summary>
    private void BuildCounter()
    {
        int[] counts = [3, 2, 1, 0], lamps = [1, 2, 3];
        // A lamp is lit when its number is not above the count: with 2 left, lamps 1 and 2 have
        // alpha 1 and lamp 3 has 0.
        var loops = counts.Select(
            count => $"anim respin_{count}_loop 1 loop\n" + Tracks(lamp => $"alpha 0:{(lamp <= count ? 1 : 0)}"));
        // All sixteen pairs are made, equal ones too, so any jump between counts has a clip. The
        // comparisons bind before the ==, which asks whether the lamp keeps its state; from 3 to 2
        // only lamp 3 swells and goes out.
        var changes =
            from before in counts
            from after in counts
            select $"anim respin_{before}_to_{after} .4\n"
                + Tracks(lamp => $"alpha 0:{(lamp <= before ? 1 : 0)} .6:{(lamp <= after ? 1 : 0)}")
                + Tracks(lamp => lamp <= before == lamp <= after ? "scale 0:1" : "scale 0:1 .3:1.7~out 1:1");
        var plate = Shapes.Box(0, 0, OnTheSteps.Width, OnTheSteps.Height);
        Character(Figures + "times_left", string.Concat(loops.Concat(changes)),
        [
            new Limb("plate", plate, canvas =>
            {
                Theme.Cabinet.DrawPlate(canvas, plate, Material.Sapphire);
                Theme.PlainWords.Draw(canvas, "RESPINS", Shapes.Box(-86, 0, 150, 24));
                // Dark bolts are painted into the plate at the same places, so a lamp that goes
                // out uncovers a dark one and not a gap.
                Layers.Tinted(canvas, SKColor.Parse("#e0101838"), () =>
                    Array.ForEach(lamps, lamp => DrawBolt(canvas, Place(lamp))));
            }),
            .. lamps.Select(lamp => new Limb($"lamp{lamp}", Place(lamp), canvas => DrawBolt(canvas, Place(lamp)))),
        ]);

        // The line break at the end of each track is needed, as the clips are later joined with
        // nothing between them. The names must match those of the limbs.
        string Tracks(Func<int, string> track) => string.Concat(lamps.Select(lamp => $"lamp{lamp}.{track(lamp)}\n"));

        // The lamps stand at 32, 86 and 140, right of the word, whose box ends at -11.
        static SKRect Place(int lamp) => Shapes.Box(lamp * 54 - 22, 0, 38, 42);
    }

    private void BuildWeatherFigures()
    {
        Figure(Figures + "thunder_bg", Acts(ThunderClips, [("bolt", Bolt(4))], "thunder_bg:storm"));
        // The picture is solid at the top and billows at the bottom. CloudClips uses it upright
        // above and flipped below, so that the billows of both banks meet in the middle.
        var bank = Sprite(Texture("cloud_bank"), 760, 1000, canvas =>
        {
            var (light, shade) = (SKColor.Parse("#8c9cd0"), SKColor.Parse("#141a40"));
            using var depth = Paints.Fill(shade);
            canvas.DrawRect(0, 0, 760, 790, depth);

            // Behind the others a wide heap hides where the plain ground ends.
            var (wide, dim) = (SKRect.Create(-500, 620, 1760, 340), Colors.Mix(light, shade, .4f));
            Vapour.DrawCloud(canvas, wide, dim, shade, 11);
            Vapour.DrawCloud(canvas, wide, dim, shade, 12);
            // The rows are painted from the bottom up, each 140 higher and every second one 80
            // further right. Each covers the upper part of the one before and is mixed a little
            // further towards the shade, up to .48.
            for (int row = 0; row < 7; row++)
            {
                var heap = SKRect.Create(-240 + row % 2 * 80, 700 - row * 140, 1160, 300);
                Vapour.DrawCloud(canvas, heap, Colors.Mix(light, shade, row * .08f), shade, row + 1);
            }
        });
        Figure(Figures + "lightning_zc", Acts(
            CloudClips, [("bank", bank), ("bolt", Bolt(1))], "lightning_zc:in", "lightning_zc_2:back"));
    }

    /// <summary>A dark window in marble and gold, with a word over it.</summary>
    private static void DrawCase(SKCanvas canvas, SKRect window, string word)
    {
        var label = Shapes.Box(window.MidX, window.Top - 20, 92, 32);
        // A negative Shrink widens the box: the marble reaches 11 beyond the window and the dark
        // plaque 4. They are painted from the back forwards, with the label last, over the upper
        // edge of both.
        Piece.Draw(canvas, window.Shrink(-11), Material.Marble, 5, 18);
        Plaque.DrawDark(canvas, window.Shrink(-4), Cuts.Round(12), Material.Gold, 4, Material.Sapphire.Darker(.1f));
        Plaque.DrawDark(canvas, label, Cuts.Pointed(8), Material.Gold, 3, Material.Violet);
        Base.PlainWords.Draw(canvas, word, SKRect.Inflate(label, -14, -8));
    }
}
