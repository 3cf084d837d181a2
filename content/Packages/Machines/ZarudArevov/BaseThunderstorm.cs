/*
 * Builds the pictures, frame animations and prefabs of a respin feature that the client then
 * plays. Build runs one method for each group: lightning, cells, the frame with its counters, the
 * hint banners, the opening storm and the settlement. They share the cell rectangle, the layer
 * constants and small helpers such as DrawDouble, Banner and Flare, while the sky picture is made
 * once and passed on to the opening. Layers rise from the cells at 10 through banners at 11 and
 * the closing scene at 12 to the signs at 13, with full panels at 210.
 */
using Rovav.Content.Kit;
using Rovav.Content.Packages.Machines.RaraderirUzav;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.ZarudArevov.ZarudArevovLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.ZarudArevov;

/// <summary>
/// The storm of the family, in the look of its only machine: the marks, the counters and the panels of a series.
/// </summary>
internal sealed class BaseThunderstorm() : MachinePackageV1("BaseThunderstorm", Storm)
{
    private const string Prefix = "rovav__basethunderstorm__";

    /// <summary>The cells lie above the button that spins on a press on the reels, and the panels above them.</summary>
    private const int CellOrder = 10;

    /// <summary>The signs on the gate reach over the reels, also while these show the clear sky.</summary>
    private const int SignOrder = CellOrder + 3;

    /// <summary>
    /// The second word of a part names a picture in BuildStart, so left and right share the one
    /// bolt. Key times are shares of the whole: .92 of 3.4 is about 3.13, where orb, word and star
    /// begin to fade together. The flashes of left and right take turns and do not overlap: left
    /// ends at .2 before right starts at .22, and right ends at .76 before left returns at .8. The
    /// star's "~hold" keys make it jump between angles instead of turning.
    /// </summary>
    private const string StormClips = """
        part left  bolt add @-430,-60
        part right bolt add @440,-40
        part star  star add @0,-70
        part orb   orb  @0,-70
        part word  word @0,170
        anim break 3.4
          orb.scale   0:0 .2:.2 .32:1.15~out .38:1 .9:1.06 1:2.4~in
          orb.alpha   .92:1 1:0
          word.scale  .3:0 .4:1.1~out .45:1 1:1.04
          word.alpha  .92:1 1:0
          star.scale  .25:.3 .36:1.3 .5:1.1 .62:1.5 .75:1.2 1:1.9
          star.rotate 0:0 .4:50~hold .5:110~hold .6:20~hold .7:160~hold .8:80~hold .9:200~hold
          star.alpha  .25:0 .32:1 .92:1 1:0
          left.alpha  .1:0 .12:1 .2:0 .44:0 .46:1 .5:.3 .52:1 .6:0 .8:0 .82:1 .9:0
          right.alpha .22:0 .24:1 .32:0 .6:0 .62:1 .66:.3 .68:1 .76:0
        """;

    /// <summary>
    /// Starts at 0,0, so coordinates taken from it can be used directly inside a picture made by
    /// CellSprite.
    /// </summary>
    private static readonly SKRect Cell = SKRect.Create(Gate.CellWidth, Gate.CellHeight);
    private static readonly SKColor Fire = SKColor.Parse("#ff5030");

    protected override bool HasAnimationTable => true;

    /// <summary>
    /// The sky is the one result that passes between the steps: the background of the feature is
    /// shown again behind the opening storm.
    /// </summary>
    protected override void Build()
    {
        var sky = Background(Prefix + "base__respin__respin_bg", new("storm", Storm, Gate));
        BuildLightning();
        BuildCells();
        BuildFrame();
        BuildHint();
        BuildStart(sky);
        BuildSettlement();
    }

    /// <summary>
    /// Draws the badge for both the x2 animation and the red cell, so the two look alike. The
    /// animation holds a radius of 23 up to a share of .3, then adds a sine of 4: it peaks at 27
    /// near .455 and is back at 23 at .92, about where the last of the twelve frames falls.
    /// </summary>
    private static void DrawDouble(SKCanvas canvas, SKPoint center, float radius)
    {
        Medallion.Draw(canvas, center, radius, Material.Gold, Material.Ruby);
        Storm.PlainWords.DrawByInk(canvas, "×2", Shapes.Box(center.X, center.Y, radius * 1.35f, radius));
    }

    /// <summary>
    /// Serves as the still picture and as the base of the doubleframe animation, so the two match
    /// when one replaces the other. The gems come last because they sit on the corners of the
    /// border.
    /// </summary>
    private static void DrawGoldenFrame(SKCanvas canvas)
    {
        using var border = Shapes.Border(Cell.Shrink(2), 12, 6);
        Piece.Draw(canvas, border, Material.Gold, 3);
        Array.ForEach(Cell.Shrink(11).Corners(), corner => Gem.Draw(canvas, corner, 8, 4, Material.Ruby));
    }

    /// <summary>
    /// Gives a picture exactly the size of Cell; drawing code that uses Cell relies on that.
    /// </summary>
    private Sprite CellSprite(string key, Action<SKCanvas> draw) => Sprite(key, Cell.Width, Cell.Height, draw);

    private void BuildLightning()
    {
        // Only the names are kept, since NameFrames takes a list of names. The index goes into the
        // drawing call too, which gives each picture its own arcs.
        string[] arcs = [.. Enumerable.Range(0, 5).Select(arc =>
            CellSprite($"{Prefix}animation__lightingframe__frame_{arc:00}", canvas =>
                Thunder.DrawAround(canvas, Cell.Shrink(9), arc, 2.6f)).Name)];
        // Repeating the five names three times gives 15 frames without drawing more pictures.
        NameFrames("lightingframe", [.. arcs, .. arcs, .. arcs]);

        // The client puts this picture 60 units left of a column, and its mirror image on the right.
        string[] rush = [.. Enumerable.Range(0, 4).Select(arc =>
            Sprite($"{Prefix}animation__speedup__{arc}", 200, 470, canvas =>
            {
                using var edge = Shapes.FromSvg("M160 10V460");
                // The red arcs take the numbers 20 to 23 and the yellow ones 0 to 3, so the two
                // lines along the same edge do not use the same number in any picture.
                Thunder.DrawAlong(canvas, edge, Fire, arc + 20, 3, 13);
                Thunder.DrawAlong(canvas, edge, SKColor.Parse("#ffc830"), arc, 6, 6);
            }).Name)];
        // Four pictures in six rounds make 24 frames.
        NameFrames("speedup", [.. Enumerable.Repeat(rush, 6).SelectMany(round => round)]);

        // The star grows while it fades. At a share of .5 it has half its opacity, radii of 32 and
        // 57, and 7 + 4 % 3 = 8 as its changing count, which runs through 7, 8 and 9. The outer
        // radius stays below 46 + 22 = 68, inside the 75 units from the middle to the edge.
        Frames("reset", Prefix + "animation__reset__{0}", 8, 150, 150, (canvas, share) =>
            Layers.Faded(canvas, 1 - share, () => Thunder.DrawStar(
                canvas, new SKPoint(75, 75), 24 + 16 * share, 46 + 22 * share, 7 + (int)(share * 8) % 3,
                Thunder.Blue, 3)));

        // The client stretches a bolt of 145 units; a larger picture stays sharp.
        var bolt = Sprite(Texture("bolt"), 220, 620, canvas =>
        {
            // The wide violet stroke goes first so that the narrow blue one, between the same
            // ends, lies on it as a bright core.
            Neon.DrawLightning(canvas, new(110, 20), new(110, 600), Thunder.Violet, 7, 5);
            Neon.DrawLightning(canvas, new(110, 20), new(110, 600), Thunder.Blue, 3, 9);
        });
        const string line = Prefix + "particle__collect_line";
        // The offset is half of the 145 units, so a bolt centred there has one end at the node's
        // own point. A change of that length needs a change here.
        Template(line, Node("collect_line")
            .With(EffectNode("bolt", line, BaseRaraderirUzav.Flare("bolt", bolt, .6f, .25f)).At(0, -72.5f)));
    }

    private void BuildCells()
    {
        CellSprite(Prefix + "base__respin__black_frame", canvas =>
        {
            // Eight digits are read with alpha first: d0 is 208 of 255, so about a fifth of what
            // lies beneath shows through.
            using var shade = Paints.Fill(SKColor.Parse("#d01c1038"));
            canvas.DrawPaint(shade);
        });
        CellSprite(Prefix + "base__doubleframe", DrawGoldenFrame);
        // The glow widens from 60 towards 100 while it and the lightning fade, so the last frames
        // come close to the plain golden frame.
        Frames("doubleframe", Prefix + "animation__doubleframe__{0}", 8, Cell.Width, Cell.Height, (canvas, share) =>
        {
            Rays.DrawGlow(canvas, Cell.Center(), 60 + 40 * share, SKColor.Parse("#ffe080").Fade(1 - share));
            DrawGoldenFrame(canvas);
            Layers.Faded(canvas, 1 - share, () => Thunder.DrawAround(canvas, Cell.Shrink(10), (int)(share * 8)));
        });

        // The client puts the badge at the height of the value, so it is drawn low in its picture.
        Frames("x2", Prefix + "animation__x2__{0:00}", 12, 64, 110, first: 1, draw: (canvas, share) =>
            DrawDouble(canvas, new SKPoint(29, 78),
                share < .3f ? 23 : 23 + 4 * MathF.Sin((share - .3f) / .62f * MathF.Tau)));

        var glow = CellSprite(Texture("cell_glow"),
            canvas => Rays.DrawGlow(canvas, Cell.Center(), 72, SKColor.Parse("#80d8ff")));
        // The glow is the root of the prefab and carries the button; the marks below are added as
        // its children.
        var cell = Picture("frame_cell", glow).Has<Engine.Button>();

        // The client lets the glow of a free cell pulse.
        cell.Get<Image>()!.Color = Color.White with { A = 0 };
        // The zero alpha set above belongs to the glow's own image. Gray, ice and red are separate
        // pictures, each with an image of its own.
        Prefab(cell.With(
            Picture("gray", CellSprite(Texture("cell_gray"), canvas =>
            {
                // A stroke is centred on its outline, so a width of 4 on a rectangle shrunk by 4
                // leaves two units free at the edge of the picture.
                using var edge = Paints.Stroke(SKColor.Parse("#383048"), 4);
                canvas.DrawRoundRect(Cell.Shrink(4), 12, 12, edge);
            })),
            Picture("ice", CellSprite(Texture("cell_ice"), canvas =>
            {
                using var border = Shapes.Border(Cell.Shrink(4), 12, 6);
                Piece.Draw(canvas, border, Material.Ice, 3);
                // The two clusters mirror each other: 22 units from either side, with opposite
                // signs on the last value.
                Crystals.DrawCluster(canvas, new SKPoint(22, Cell.Bottom - 8), 30, Material.Ice, 20);
                Crystals.DrawCluster(canvas, new SKPoint(Cell.Right - 22, Cell.Bottom - 8), 30, Material.Ice, -20);
                Layers.Faded(canvas, .8f,
                    () => Storm.PlainWords.DrawByInk(canvas, "MARK", Shapes.Box(Cell.MidX, Cell.MidY, 90, 26)));
            })),
            Picture("red", CellSprite(Texture("cell_red"), canvas =>
            {
                using var border = Shapes.RoundRectangle(Cell.Shrink(8), 12);
                // The faint wash fills the shape before the neon line runs along it, so the line
                // keeps its full colour.
                using var wash = Paints.Fill(Fire.Fade(.2f));
                canvas.DrawPath(border, wash);
                Neon.Draw(canvas, border, Fire, 5);
                DrawDouble(canvas, new SKPoint(Cell.MidX + 62, Cell.MidY + 48), 23);
            }))));
    }

    private void BuildFrame()
    {
        // Index and number agree: counts[0] shows 0 and counts[3] shows 3.
        Sprite[] counts = [.. Enumerable.Range(0, 4).Select(count =>
            Sprite($"{Prefix}base__respin__{count}", 84, 116, canvas =>
            {
                Theme.Cabinet.DrawPlate(canvas, SKRect.Create(10, 10, 64, 96), Material.Violet);
                Theme.LoudWords(Material.Ebony).DrawByInk(canvas, $"{count}", Shapes.Box(42, 47, 44, 48));
                // Only one takes the singular; zero reads "0 SPINS".
                Theme.PlainWords.Draw(canvas, count == 1 ? "SPIN" : "SPINS", Shapes.Box(42, 88, 50, 13));
            }))];
        var ladder = Sprite(Texture("ladder"), 760, 68, canvas =>
        {
            Theme.Cabinet.DrawPlate(canvas, SKRect.Create(16, 16, 200, 34), Material.Ebony);
            Theme.PlainWords.Draw(canvas, "SCARABS", Shapes.Box(86, 33, 110, 16));
            // The steps come from the machine's own data, so the ladder follows a change made
            // there. The exclamation mark checks nothing: without this entry the build stops here
            // with an exception.
            var tiers = new MachineFacts("ZarudArevov").Data["jackpotsByCount"]!.AsObject();
            // Each entry gets an equal column of the 522 units between 226 and 748; three entries,
            // for example, would get 174 each. The words have a fixed width of 136, so many more
            // entries would crowd them.
            foreach (var ((count, tier), place) in tiers.Zip(new SKRect(226, 12, 748, 54).Split(tiers.Count)))
            {
                Theme.Cabinet.DrawPlate(canvas, place.Shrink(4), JackpotPlate.ColorOf($"{tier}"));
                Theme.PlainWords.Draw(canvas, $"{count} = {tier}".ToUpperInvariant(),
                    Shapes.Box(place.MidX, 33, 136, 16));
            }
        });
        // Shared by the ladder and its counter to keep them on one line. The counter's x of -202
        // is 380 - 202 = 178 in the 760-wide picture, which puts it on the dark plate, right of
        // the word SCARABS.
        float sill = -Gate.Height / 2 - 10;
        Prefab(Node("respin_iceframe").With(
            Side("left_count", -1),
            Side("right_count", 1),
            Picture("ladder", ladder).At(0, sill).Layer(SignOrder),
            Label("count", "0", 56, 34, TextStyle.Gold.At(30)).At(-202, sill).Layer(SignOrder))
            .Untouchable().Layer(CellOrder));

        // A side of -1 or 1 mirrors the counter, 28 units beyond the edge of the gate. It starts
        // with the last picture, the 3, and its flare is a child so that "reset" plays over it.
        GameObject Side(string name, int side) =>
            Picture(name, counts[^1]).At(side * (Gate.Width / 2 + 28), 96).With(Flare("reset")).Layer(SignOrder);
    }

    /// <summary>Shows nothing but while the client plays "reset" on it.</summary>
    private GameObject Flare(string name) => Picture(name, Sprite(Texture("nothing"), 2, 2, _ => { }));

    /// <summary>
    /// The name also becomes part of the texture key, so two banners need different names. Moving
    /// the words off the middle leaves room for other parts: in "win" they span -340 to -120, and
    /// the amount starts at -110.
    /// </summary>
    private GameObject Banner(string name, string words, float wordsX, float wordsWidth, float width = 760) =>
        Picture(name, Sign(Texture("banner_" + name), Theme, width, 64, (canvas, box) =>
            Theme.PlainWords.Draw(canvas, words, Shapes.Box(box.MidX + wordsX, box.MidY, wordsWidth, 28))));

    private void BuildHint()
    {
        Sprite[] left = [.. Enumerable.Range(1, 3).Select(count =>
            Sprite($"{Prefix}base__respin__select_{count}", 84, 84, canvas =>
            {
                Medallion.Draw(canvas, new SKPoint(42, 42), 34, Material.Gold, Material.Ruby);
                Theme.PlainWords.DrawByInk(canvas, $"{count}", Shapes.Box(42, 42, 40, 38));
            }))];
        // Both banners stand in the same place, so only one starts visible. In the first, the
        // words begin at 40 - 300 = -260, clear of the count, which ends at -316 + 42 = -274.
        Prefab(Node("select_title").With(
            Banner("selcect2", "LEFT TO MARK: MARKED CELLS PAY DOUBLE", 40, 600)
                .With(Picture("count", left[^1]).At(-316, 0)),
            Banner("selcectspin", "FILL ALL THREE TO DOUBLE ALL. NOW SPIN!", 0, 680).Hidden()).Untouchable()
            .Layer(CellOrder + 1));
    }

    /// <summary>
    /// The keys of the list have to match the picture names in StormClips; a part whose key is
    /// missing here has nothing to show.
    /// </summary>
    private void BuildStart(Sprite sky)
    {
        (string, Sprite)[] pictures =
        [
            ("orb", Symbol(Texture("large_scarab"), 340, 340, Scarab)),
            ("word", Words(Texture("thunder_storm"), "Thunder Storm", 880, 170)),
            ("star", Sprite(Texture("star"), 400, 400,
                canvas => Thunder.DrawStar(canvas, new(200, 200), 60, 180, 9, Thunder.Blue, 4))),
            ("bolt", Sprite(Texture("tall_bolt"), 300, 640,
                canvas => Neon.DrawLightning(canvas, new(190, 0), new(120, 610), Thunder.Blue, 11, 10))),
        ];
        Figure(Prefix + "animation__storm", Acts(StormClips, pictures, "storm:break"));
        // Layer 210 lies far above the cells and signs, so the opening covers the whole gate.
        Prefab(Shade("respinstart").With(Picture("sky", sky)).Layer(210));
    }

    private void BuildSettlement()
    {
        // As wide as the row of jackpots, which comes back under it.
        Prefab(Node("respin_won").With(Banner("win", "STORM WIN", -230, 220, 976).With(
            Label("win_lable", "0", 420, 56, TextStyle.Gold.At(50)).At(100, 0),
            Flare("ani_left").At(-380, 0),
            Flare("ani_right").At(380, 0))).Untouchable().Layer(CellOrder + 1));

        // Only the first item that Amount returns goes into the panel; the amounts of the tiers
        // are added below.
        var panel = WithFireworks(Panel("jackpot", 560, 230, Amount("plate", "unused", -20)[0]));
        // Takes the first three tiers. Each gets a hidden node holding both its sign and its own
        // amount, so showing one node brings up a complete result.
        foreach (string tier in JackpotPlate.FourTiers[..3])
        {
            var name = JackpotSign(Texture("jackpot_" + tier), tier);
            panel.Part("bg").With(Node(tier).Hidden().With(
                Picture("name", name).At(0, 135), Label("label_win", "0", 440, 76, TextStyle.Gold.At(68)).At(0, -20)));
        }
        Prefab(panel.Layer(210));

        // The desert behind the gate. It hides the reels while they change back, and then clears.
        var clearing = Animator(new AnimatorData(Prefix + "animators__clearing")
        {
            States = [new AnimatorState("show", 3,
                new AnimatorMove("", AnimatedProperty.Alpha, (0, 1), (.72f, 1), (1, 0)))],
        });
        // The scene is as large as the gate and stays opaque for .72 of the clip before it fades
        // to nothing. Its layer, 12, is above the cells and banners but below the signs at 13,
        // which therefore stay in view.
        Prefab(Node("respin_end").With(Prop("dawn", Gate.Width, Gate.Height, (canvas, box) =>
        {
            using var opening = Shapes.Rectangle(box);
            Base.Background(new Scenery(canvas, box.Size));
            // The sunken edge is painted after the scenery, which would otherwise cover it.
            Piece.Sink(canvas, opening, 16);
            Theme.Letters.DrawByInk(canvas, "The Storm Has Passed", Shapes.Box(box.MidX, box.Height * .885f, 700, 64));
        }).Has<Animator>(animator => animator.Data = clearing)).Untouchable().Layer(CellOrder + 2));
    }
}
