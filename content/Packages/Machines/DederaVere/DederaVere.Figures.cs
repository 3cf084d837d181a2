/*
 * Makes the animated figures of the reels and the stage, and the effect objects copied onto the
 * cells. Clips are small texts that list parts, each with a picture, and then timed tracks for
 * them. Acts joins such a text with named sprites, and Figure stores the result under a name with
 * the shared prefix. BuildSymbolFigures covers the symbols, the wild and the rushing reels, while
 * BuildStageFigures covers the imp, the jets, the fire wall and the map. Where parts repeat by
 * column or fret, the text is put together in code.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.DederaVere.DederaVereLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.DederaVere;

// What moves on the reels and on the stage.
internal sealed partial class DederaVere
{
    /// <summary>
    /// The prefix of the figure names, which the meters use as well.
    /// </summary>
    private const string Figures = "rovav__dederavere__animation__";

    // A way is shown for two seconds.
    private const string SymbolClips = """
        part body  symbol
        part shine symbol add

        anim rock 1.9
          body.scale   wave 1 1.14 4
          body.rotate  0:0 .12:-6 .37:6 .62:-6 .87:6 1:0
          shine.scale  wave 1 1.14 4
          shine.rotate 0:0 .12:-6 .37:6 .62:-6 .87:6 1:0
          shine.alpha  wave 0 .45 4

        anim burn 1.4 loop
          shine.alpha  0:0 .15:.28 .3:.06 .5:.32 .65:.1 .8:.24 1:0

        anim spent .6
          body.scale   0:1 .25:1.2~out 1:1
          body.tint    0:#ffffff 1:#e4dce8
          shine.scale  0:1 .25:1.2~out 1:1
          shine.alpha  0:0 .2:1 1:0
        """;

    /// <summary>
    /// As long as play_loop in Imp.Acts, 3.64 seconds, so the jets and the guitarist repeat at the
    /// same rate. Both tracks end on the values they start with, which keeps the loop free of a
    /// jump.
    /// </summary>
    private const string JetClips = """
        part jet fire @0,-60

        anim jet 3.64 loop
          jet.scale 0:.5,.3 .08:.75,1.25~out .16:.65,1.05 .24:.75,1.2 .4:.5,.4 .55:.55,.5 .7:.5,.36 .85:.55,.48 1:.5,.3
          jet.move  0:0,42 .08:0,-15~out .16:0,-3 .24:0,-12 .4:0,36 .55:0,30 .7:0,38 .85:0,31 1:0,42
        """;

    // The wall covers the highest window halfway through its second.
    private const string WallClips = """
        part wall wall
        part imp  imp

        anim pass 1
          wall.scale 0:2.9
          wall.move  0:0,2250 .4:0,90~linear .6:0,-90~linear 1:0,-2250~linear
          imp.move   0:0,2250 .4:0,30~linear .6:0,-30~linear 1:0,-2250~linear
          imp.rotate 0:-20 1:20~linear
        """;

    /// <summary>
    /// The callers pass no picture for glow or sparkle, so these names are ones that Acts has to
    /// resolve without them.
    /// </summary>
    private const string FlashClips = """
        part glow glow    add
        part star sparkle add

        anim flash .5
          glow.scale  0:1,.3 1:2,.6~out
          glow.tint   0:#ff9040
          glow.alpha  0:1 1:0
          star.scale  0:.6 .3:2~out 1:0
          star.rotate 0:0 1:90
        """;

    /// <summary>
    /// The texture is named after the material alone, and several figures ask for the same fire.
    /// Whatever else changes the drawing would have to go into the name too.
    /// </summary>
    private Sprite Fire(Material fire) => Sprite(Texture("fire_" + fire.Name), 110, 130, canvas =>
    {
        using var foot = Paints.RadialGradient(
            new SKPoint(55, 54), 78, SKColors.White, SKColors.White, SKColors.White, SKColors.Transparent);
        // DstIn keeps the flames only as far as the gradient is opaque, so it has to be painted
        // after them. The lower edge is 76 from the gradient's centre, close to the radius of 78,
        // so the foot fades out instead of ending in a hard line.
        foot.BlendMode = SKBlendMode.DstIn;
        Vapour.DrawFlames(canvas, SKRect.Create(110, 130), fire);
        canvas.DrawPaint(foot);
    });

    private void BuildSymbolFigures(Sprite[] pictures, Sprite superScatter)
    {
        // Pictures 3 to 12 are the normal symbols, and the names count one higher: picture 3
        // becomes 04 and picture 12 becomes 13. The array also needs the scatter at 0 and the
        // bonus symbols at 2, 13 and 14.
        Figure(Figures + "item__normal_item", [.. Enumerable.Range(3, 10).SelectMany(id =>
            Acts(SymbolClips, [("symbol", pictures[id])], $"dedera_vere_itme_{id + 1:00}:rock"))]);
        Figure(Figures + "item__scatter",
        [
            .. Prize(pictures[0], "scatter_appear", "scatter_loop", "scatter_win"),
            .. Prize(superScatter, "scatter_super_appear", "scatter_super_loop", "scatter_super_win"),
        ]);
        Figure(Figures + "item__bouns",
            [.. Pick("", pictures[2]), .. Pick("_pink", pictures[13]), .. Pick("_blue", pictures[14])]);
        BuildWild();

        // The frame is 7 larger than the cell on each side.
        var cell = new SKSize(Layout.CellWidth + 14, Layout.CellHeight + 14);
        Frames("win", Figures + "win__win_{0}", 15, cell.Width, cell.Height,
            (canvas, share) => FeatureArt.DrawHitFrame(canvas, cell, Material.Amber, share));
        Figure(Figures + "speed__speed", Rush(3), Rush(4));

        // The colour is a suffix with its underscore, or empty for the plain symbol. In the clip
        // names, the part before the colon is the name of the act and the part after it is the
        // animation to play, so bonus_loop_pink plays burn.
        static Act[] Pick(string color, Sprite picture) =>
        [
            new("bonus_appear" + color, "held/appear", picture),
            new("bonus_win" + color, "held/swell", picture),
            .. Acts(SymbolClips, [("symbol", picture)], $"bonus_loop{color}:burn", $"bonus_end{color}:spent"),
        ];
    }

    private void BuildWild()
    {
        // Brings the head from the size symbols are drawn at to the height of a cell.
        float scale = Layout.CellHeight / SymbolArt.Size;
        var cell = Shapes.Box(0, 0, Layout.CellWidth, Layout.CellHeight);
        // A symbol with an empty picture, so that just its word is drawn. Being a limb of its own,
        // the word can shrink in the clip while the ground stands still.
        var word = new MachineSymbol((_, _, _) => { }).WithWord("WILD", Material.Violet);
        Character(Figures + "item__devil", Imp.WildActs,
        [
            new Limb("ground", cell, canvas => SymbolArt.Draw(canvas, WildGround, Theme, cell)),
            .. WildHead.Select(limb => limb.Placed(scale, 0, 0)),
            new Limb("word", cell with { Top = 10 }, canvas => SymbolArt.Draw(canvas, word, Theme, cell)),
        ]);
    }

    /// <summary>Fire climbs a reel that turns faster. The game hangs it in the middle of four rows.</summary>
    private Act Rush(int rows)
    {
        var size = new SKSize(Layout.CellWidth + 8, rows * Layout.CellHeight);
        // Offsets from the middle of the layout, with y downwards. The edge moves down until its
        // foot meets the foot of the layout: if that is four cells high, three rows move it by
        // half a cell and four rows by nothing. The fire sits 50 above that foot.
        float middle = (Layout.Height - size.Height) / 2, foot = Layout.Height / 2 - 50;
        var edge = Sprite(Texture($"rush_{rows}"), size.Width, size.Height,
            canvas => FeatureArt.DrawGlowingEdge(canvas, size, SKColor.Parse("#ff8020")));
        // The rising flame travels the height of the reel less 120. It has faded to nothing by
        // then, so its jump back at the loop is not seen.
        return Acts($"""
            part edge edge add @0,{middle}
            part fire fire add @0,{foot}
            part rise fire add @0,{foot - 1}
            anim rush .5 loop
              edge.alpha wave .6 1 2
              fire.scale wave 1.1,.95 1.1,1.2 2
              rise.move  0:0,0 1:0,{120 - size.Height}~linear
              rise.alpha 0:.8 1:0
            """, [("edge", edge), ("fire", Fire(Hellfire))], $"speed_{rows}:rush")[0];
    }

    private void BuildStageFigures()
    {
        Character(Figures + "title_devil__base_title", Imp.Acts, Imp.Limbs);
        Figure(Figures + "jets",
        [
            .. Acts(JetClips, [("fire", Fire(Material.Sapphire))], "blue:jet"),
            .. Acts(JetClips, [("fire", Fire(Material.Rose))], "pink:jet"),
        ]);
        Figure(Figures + "sketch__clct", Acts(FlashClips, [], "clct:flash"));
        // The clip enlarges the wall 2.9 times, to 870 by 2900. Its ends are then 1450 from its
        // centre, so at 2250 above or below it is still 800 away from the middle.
        Figure(Figures + "zc__sketch_zc", Acts(
            WallClips,
            [("wall", Sprite(Texture("fire_wall"), 300, 1000, DrawFireWall)),
                ("imp", Sprite(Texture("leaping_imp"), 520, 560, Imp.Whole))],
            "zc:pass"));
        BuildMap();

        // It hangs from the bridge, over the row that is opening.
        int[] columns = [1, 2, 3];
        // Writes one part and two tracks for each column. The parts must come before the anim line
        // and the tracks after it, and each piece ends in a line break. The last number of the
        // wave grows by .3 per column, so the three flames do not flicker as one.
        string flames =
            string.Concat(columns.Select(column => $"part fire{column} fire add @{Grid.ColumnX(column)},44\n"))
            + "anim open 2\n"
            + string.Concat(columns.Select(column =>
                $"fire{column}.alpha 0:0 .2:1 .65:.9 1:0\nfire{column}.scale wave 1.3,.8 1.3,1.05 6 {column * .3f}\n"));
        Figure(Figures + "respin__respin_frame_up",
            Acts(flames, [("fire", Fire(Material.Rose))], "respin_frame_up:open"));
    }

    private static void DrawFireWall(SKCanvas canvas)
    {
        // The flames are 20 wider than the picture on both sides, which keeps their outer ends out
        // of sight.
        var (upper, middle) = (new SKRect(-20, 0, 320, 210), new SKPoint(150, 500));
        SKColor[] half =
            [Hellfire.ColorAt(.8f).WithAlpha(0), .. ((float[])[.8f, .65f, .5f, .38f]).Select(Hellfire.ColorAt)];
        // Eleven colours, the same from either end, with the .25 tone in the middle. The outer
        // ones are the .8 tone at zero alpha, so the heat fades into the flames without changing
        // its hue.
        using var heat = Paints.VerticalGradient(110, 890, [.. half, Hellfire.ColorAt(.25f), .. half.Reverse()]);
        Vapour.DrawFlames(canvas, upper, Hellfire);
        // Half a turn about the centre puts the same flames at the foot, from y 790 to 1000,
        // pointing down. The heat is painted afterwards to cover the roots of both.
        Layers.Turned(canvas, middle, 180, () => Vapour.DrawFlames(canvas, upper, Hellfire));
        canvas.DrawRect(0, 110, 300, 780, heat);
        Rays.Draw(canvas, middle, 260, 14, Hellfire.ColorAt(.7f));
    }

    /// <summary>The neck of a guitar: each trigger lights a fret, and the tenth its head.</summary>
    private void BuildMap()
    {
        const int frets = 9;
        const float headX = 262;
        // Measured from the middle of the neck, which the parts and the drawing share: fret 1 is
        // at -303 and fret 9 at 153.
        static float FretX(int fret) => -360 + 57 * fret;
        (string, Sprite)[] pictures =
        [
            ("neck", Sprite(Texture("map_neck"), 720, 80, canvas =>
                DrawNeck(canvas, [.. Enumerable.Range(1, frets).Select(FretX)]))),
            ("head", Sprite(Texture("map_head"), 170, 64, canvas =>
                DrawHead(canvas, new SKPoint(85, 32), Material.Rose))),
            ("lamp", Symbol(Texture("map_lamp"), 50, 50, new((canvas, _, _) =>
                DrawRecord(canvas, SymbolArt.Middle, 82, Material.PolishedGold, Material.Ruby)))),
        ];
        // The neck with its first lamps lit. For 0 the range is empty and the neck stands alone.
        string Parts(int lit) => "part neck neck\n"
            + string.Concat(Enumerable.Range(1, lit).Select(fret => $"part lamp{fret} lamp @{FretX(fret)},0\n"));
        // Must follow Parts directly, as it adds one more part before it opens the animation. The
        // named part springs up to 1.9 and settles at 1 while a glow fades behind the effect.
        string Flare(string part, float x, float seconds) => $"part flare glow add @{x},0\nanim map {seconds}\n"
            + $"{part}.scale 0:0 .3:1.9~out 1:1\nflare.alpha 0:1 1:0\nflare.tint 0:#ffb040\n";
        // Every clip made here calls its animation map, so the act's name alone tells them apart.
        Act Map(string name, string clip) => Acts(clip, pictures, name + ":map")[0];
        string full = Parts(frets) + $"part head head @{headX},0\n";
        // Ten loops for 0 to 9 lit frets, then nine triggers, then the two for the head. In a loop
        // a sparkle marks the place that comes next: with 3 lit it is at fret 4, x -132, and with
        // all 9 lit at x 196, where the neck ends.
        Figure(Figures + "map__map",
        [
            .. Enumerable.Range(0, frets + 1).Select(lit => Map($"map_loop_{lit}", Parts(lit)
                + $"part next sparkle add @{(lit < frets ? FretX(lit + 1) : headX - 66)},0\n"
                + "anim map 2.4 loop\nnext.alpha wave 0 .7\n")),
            .. Enumerable.Range(1, frets)
                .Select(lit => Map($"map_trigger_{lit}", Parts(lit) + Flare($"lamp{lit}", FretX(lit), 1.2f))),
            Map("map_trigger_sp", full + Flare("head", headX, .5f)),
            Map("map_trigger_sp2", full + "anim map .9 loop\nhead.scale wave 1 1.12\n"
                + string.Concat(Enumerable.Range(1, frets)
                    .Select(fret => $"lamp{fret}.scale wave 1 1.2 1 {fret * .1f}\n"))),
        ]);

        void DrawNeck(SKCanvas canvas, float[] places)
        {
            // Moves the origin to the centre of the 720 by 80 picture, so FretX and headX fit here
            // as they do in the clips.
            canvas.Translate(360, 40);
            using var wire = Paints.Stroke(SKColors.White.Fade(.45f), 1.2f);
            Piece.Draw(canvas, new SKRect(-336, -27, 196, 27), Material.DarkWood, 4);
            foreach (float y in (float[])[-18, -6, 6, 18])
            {
                canvas.DrawLine(-334, y, 196, y, wire);
            }

            // Without numbers, since the amount of a small win rises over the neck.
            foreach (float x in places)
            {
                // Half of the 57 between two lamps, so each bar stands midway between its
                // neighbours.
                Piece.Draw(canvas, Shapes.Box(x + 28.5f, 0, 4, 54), Material.Silver, 2, 1);
                Plaque.DrawDark(canvas, Shapes.Box(x, 0, 38, 38), Cuts.Oval, Material.Silver, 2, Material.Ebony);
            }
            // The unlit head belongs to the neck, and the rose one is laid over it later. Its left
            // side is at 184, so it covers the last 12 of the wood.
            DrawHead(canvas, new SKPoint(headX, 0), Material.Violet.Darker(.14f));
        }

        void DrawHead(SKCanvas canvas, SKPoint middle, Material color)
        {
            var head = Shapes.Box(middle.X, middle.Y, 156, 56);
            Plaque.DrawGlossy(canvas, head, box =>
                Shapes.Stretch("M0 4L100 0L90 50L100 100L0 96Z", box), Material.Chrome, 3, color);
            // Set 6 to the left, since the notch takes up to a tenth of the width on the right.
            Theme.Letters.DrawByInk(canvas, "SUPER", Shapes.Box(middle.X - 6, middle.Y, 112, 34));
        }
    }

    /// <summary>They fly apart once from a line, and stay near it.</summary>
    private ParticleData Sparks(string color, int count, float width, float seconds) => new("sparks")
    {
        Sprite = Burst(color).Sprite,
        Bursts = [new(0, count)],
        Duration = .1f,
        Life = new(seconds * .6f, seconds),
        Area = new(width, 20),
        IsBox = true,
        Speed = new(60, 220),
        Drag = 1.5f,
        Scale = new(.4f, .9f),
        ScaleOverLife = [1, .8f, 0],
        ColorOverLife = [Color.White, Color.Parse(color), Color.Parse(color)],
    };

    /// <summary>What the game copies onto the cells.</summary>
    private IEnumerable<GameObject> Effects()
    {
        // The game scales an amount by .45 and puts it 5 units to the left, which the pivot makes up for.
        var amount = Label("bonus_text", "", 196, 92, TextStyle.Gold.At(76)).Untouchable();
        // Before scaling, 5 units are 5 / .45 = 11.1, or .057 of the width of 196, so the pivot
        // becomes about .443. It reads the label's size and so has to come after the label is
        // made.
        amount.Pivot = new(.5f - 5 / .45f / amount.Size.X, .5f);
        yield return amount;
        yield return Label("bonus_boost_text", "X 2", 80, 34, TextStyle.Gold.At(32)).Untouchable();
        // Sparks live between .6 of the given time and all of it: .54 to .9 seconds here, .3 to .5
        // for the reset.
        yield return Weather("up_blue_boom", Sparks("#60b0ff", 16, 20, seconds: .9f));
        yield return Weather("respin_reset", Sparks("#ffc040", 24, 300, seconds: .5f));
        (string, Material)[] fires = [("red", Hellfire), ("pink", Material.Rose), ("blue", Material.Sapphire)];
        foreach (var (color, fire) in fires)
        {
            yield return Prop($"up_{color}_tail", 130, 130, (canvas, box) =>
            {
                Rays.DrawGlow(canvas, box.Center(), 64, fire.ColorAt(.65f));
                Motif.Emblem("musical-notes", fire.Darker(-.25f)).Draw(canvas, box.Shrink(32));
                Rays.DrawSparkle(canvas, box.Center(), 34);
            });
        }
    }
}
