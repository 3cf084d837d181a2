/*
 * Makes the figures, sprites and pooled objects for the bubbles, the pearl and the coin, along
 * with the effects that cover a change of scene. BuildBubbles, BuildPearl and BuildCoin each
 * register a figure: a clip text animates named parts, and pairs such as "jinbi_end_1:spin" tie an
 * outside name to a clip in that text. BuildBubbleSpace lays out the points where bubbles can be
 * and the mask that holds them. BuildPool yields the objects one by one, among them the bursts of
 * Pop and the two transitions, which share the water from Wave and move it by the name "wave".
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.RedevidUrozud.RedevidUrozudLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.RedevidUrozud;

// The bubbles over the reels, the pearls that they pay for, and the coin that opens the picks.
internal sealed partial class RedevidUrozud
{
    /// <summary>A bubble that covers all reels; the game makes the others smaller.</summary>
    private const float BubbleSize = 580;

    /// <summary>
    /// Rows count in half cells, and BuildBubbleSpace steps by 2 from here, so both limits must
    /// stay even for the highest row to get its place. From -4 to 10 that makes eight places in
    /// each column.
    /// </summary>
    private const int LowestRow = -4;
    private const int HighestRow = 10;

    /// <summary>
    /// Gives the height of a half-cell row measured from the middle of the reels. Row 0 is the
    /// middle of the lowest cell: with three cell rows, row 0 gives -1 cell, row 2 gives 0, row 4
    /// gives 1, and odd rows fall between cells. The float divisors keep those halves.
    /// </summary>
    private static float RowY(int row) => (row / 2f - (Cells.Rows - 1) / 2f) * Cells.CellHeight;

    /// <summary>The places of the bubbles. They come up from behind the shell's lower lip.</summary>
    private static GameObject[] BuildBubbleSpace()
    {
        const float height = 1100;
        // The mask's lower edge, 4 units under the reels. The mask is placed by its middle, hence
        // half its height is added below.
        float floor = -Cells.Height / 2 - 4;
        var places = Node("bubble_pos_group").At(0, Cells.Y);
        for (int column = 0; column < Cells.Columns; column++)
        {
            float x = Cells.ColumnX(column);
            // Bubbles start at row -6, a full cell under the lowest place, and end at row 11, half
            // a cell over the highest. The end point is pulled in to .8 of the column's x, so
            // outer columns lean towards the middle: 200 becomes 160.
            places.With(Node($"col_{column}_create").At(x, RowY(LowestRow - 2)), Node($"col_{column}_destroy")
                .At(x * .8f, RowY(HighestRow + 1)));
            for (int row = LowestRow; row <= HighestRow; row += 2)
            {
                places.With(Node($"col_{column}_row_{row}").At(x, RowY(row)));
            }
        }
        return [places, Node("bubble_parent", 720, height).Has<RectMask>().At(0, Cells.Y + floor + height / 2)];
    }

    private void BuildBubbles()
    {
        // Film and shine share the same scale wave, so the gleam keeps to the film as it wobbles.
        // Only the film rotates, and the light stays on its side of the bubble.
        const string drift = """
            part film film
            part shine shine add
            anim drift 3.6 loop
              film.scale   wave 1.006,.986 .986,1.006 2
              film.rotate  wave -4 4
              shine.scale  wave 1.006,.986 .986,1.006 2
              shine.alpha  wave .15 .6
            """;
        var shine = Sprite(Texture("bubble_shine"), BubbleSize, BubbleSize, canvas =>
        {
            using var arc = Paints.Soften(Paints.Stroke(SKColor.Parse("#ffc0f0"), 16), 9);
            canvas.DrawArc(Shapes.Square(new SKPoint(BubbleSize / 2, BubbleSize / 2), 262), 20, 70, false, arc);
        });
        // The plain bubble and those of the jackpot tiers use one clip text and one shine; only
        // the film's picture and the outside name differ. A new tier in FourTiers thus gets its
        // own loop here, its word sprite below and its burst in BuildPool.
        Figure(Figures + "bubble",
        [
            .. Acts(drift, [("film", Film("plain", "#a0d0ff")), ("shine", shine)], "putong_loop:drift"),
            .. JackpotPlate.FourTiers.SelectMany(tier => Acts(
                drift, [("film", Film(tier, JackpotPlate.ColorOf(tier).ColorAt(.72f).ToString())), ("shine", shine)],
                $"putong_{tier}_loop:drift")),
        ]);
        foreach (string tier in JackpotPlate.FourTiers)
        {
            // A pearl shows it at a seventh of its size, so the word fills it, in tall letters.
            Sprite("rovav__redevidurozud__dynamicloadassets__" + tier, 610, 300, canvas =>
            {
                var box = new SKRect(6, 8, 604, 292);
                Plaque.DrawGlossy(canvas, box, Cuts.Pill, Material.PolishedGold, 18, JackpotPlate.ColorOf(tier)
                    .Darker(.1f));
                // Comes after the plaque so that only the word is stretched; whatever is drawn
                // later in this painter would be stretched as well. The word's box is 284 - 2 * 66
                // = 152 high and becomes about 198, still inside the plaque.
                canvas.Scale(1, 1.3f, box.MidX, box.MidY);
                Theme.PlainWords.DrawByInk(canvas, tier.ToUpperInvariant(), SKRect.Inflate(box, -34, -66));
            });
        }

        // The radius is 286 in a picture of 580, which leaves 4 units on each side so that the rim
        // isn't cut off.
        Sprite Film(string name, string tint) => Sprite(Texture("bubble_" + name), BubbleSize, BubbleSize, canvas =>
            Nacre.DrawBubble(canvas, new SKPoint(BubbleSize / 2, BubbleSize / 2), BubbleSize / 2 - 4, tint));
    }

    /// <summary>
    /// The win ends where the loop begins, with the pearl at 1.12, the glow at .55 and a full turn
    /// completed, so the change between them doesn't show. Keep these values equal when you alter
    /// either clip. Two outside names play the same loop.
    /// </summary>
    private void BuildPearl(Sprite pearl) => Figure(Figures + "bonus",
    [
        .. Acts("""
            part glow  glow add
            part pearl symbol
            part star1 sparkle add @-34,-30
            part star2 sparkle add @36,22
            anim win .8
              glow.scale   0:0 .4:.7~out 1:.55
              glow.tint    0:#ff90e0
              pearl.scale  0:1 .2:.8 .5:1.3~out 1:1.12
              pearl.rotate 0:0 1:360~out
              star1.scale  .3:0 .5:1.2 .8:0
            anim loop 1.6 loop
              glow.scale   wave .55 .66
              glow.tint    0:#ff90e0
              pearl.scale  wave 1.12 1.18
              star1.scale  0:0 .2:.9 .4:0
              star2.scale  .5:0 .7:.9 .9:0
            """, [("symbol", pearl)], "bonus_win_loop:loop", "bonus_win:win", "bonus_win_loop2:loop"),
    ]);

    /// <summary>The coin spins, opens as a shell and shows what is in it.</summary>
    private void BuildCoin(Sprite coin)
    {
        var shell = Sprite(Texture("golden_shell"), 300, 280, canvas =>
        {
            Nacre.DrawScallop(canvas, new SKRect(20, 16, 280, 190), Material.Gold);
            Nacre.DrawPearl(canvas, new SKPoint(150, 172), 44, glows: true);
            // The lower bowl is drawn last so that it laps over the foot of the pearl: its box
            // starts at y 180, just under the pearl's centre at 172.
            Piece.Draw(canvas, "M0 10Q50 46 100 10Q96 100 50 100Q4 100 0 10Z", Shapes.Box(150, 222, 250, 84),
                Material.Gold, 12);
        });
        // The coin seems to turn because its width shrinks to .1 and grows again while its height
        // stays or rises. The clips follow one another without a jump: spin ends with the coin at
        // width 0 and the rays at scale .9 and alpha .7, open starts with the shell at width 0 and
        // the same rays, and wait takes over the rays at 1.1 and the shell at 1.
        const string clips = """
            part rays  rays add @-20,0
            part coin  symbol
            part shell shell @-20,0
            part star1 sparkle add @-110,-70
            part star2 sparkle add @80,-50
            anim win 3 loop
              rays.alpha  wave .3 .8 2
              rays.scale  0:.42
              rays.rotate 0:0 1:120~linear
              coin.scale  0:1.1 .12:.1,1.16 .24:1.16 .5:1.1 .62:.1,1.16 .74:1.16 1:1.1
              shell.alpha 0:0
            anim spin 1.2
              rays.alpha  0:0 1:.7
              rays.scale  0:.3 1:.9
              coin.scale  0:1 .15:.1,1.2 .3:1.3 .45:.1,1.4 .6:1.6 .75:.1,1.8 .9:2 1:0,2.1
              coin.move   0:0,0 .5:0,-30~out 1:0,0
              shell.alpha 0:0
            anim open .9
              rays.scale  0:.9 1:1.1
              rays.alpha  0:.7 1:.9
              coin.alpha  0:0
              shell.scale 0:0,.9 .3:1.15,1~out .6:.95,1.05 1:1
              star1.scale .3:0 .5:1.4 .8:0
            anim wait 2 loop
              rays.scale  wave 1.1 1.2
              rays.alpha  0:.9
              rays.rotate 0:0 1:45~linear
              coin.alpha  0:0
              shell.scale wave 1 1.05
              star1.scale 0:0 .2:1.2 .4:0
              star2.scale .5:0 .7:1.2 .9:0
            """;
        Figure(Figures + "gold_item",
            [.. Acts(clips, [("symbol", coin), ("shell", shell)], "jinbi_win:win", "jinbi_end_1:spin",
                "jinbi_end_2:open", "jinbi_end_loop:wait")]);
    }

    /// <summary>What the game copies onto the reels and into the scenery.</summary>
    private IEnumerable<GameObject> BuildPool()
    {
        // The game makes these texts as much smaller as the bubbles and symbols that they lie on.
        yield return Label(Prefabs + "bubble_text", "", 620, 260, TextStyle.Gold.At(190)).Untouchable();
        yield return Label(Prefabs + "bonus_text", "", 84, 44, TextStyle.Gold.At(36)).Untouchable();
        yield return Label(Prefabs + "gold_text", "", 300, 90, TextStyle.Gold.At(76)).Untouchable();
        yield return Node(Prefabs + "dark_panel", Cells.Width + 4, Cells.Height + 4).Has<Image>(shade =>
            (shade.Color, shade.IsTouchable) = (new Color(.02f, .01f, .12f), false));
        // The clear image draws nothing but gives the button an area to be touched. The inner one
        // has touches switched off, so it can't take them from the button.
        yield return Node(Prefabs + "pick_bubble", BubbleSize, BubbleSize)
            .Has<Image>(touches => touches.Color = Color.Clear)
            .Has<Engine.Button>()
            .With(Node("bubble_ani", BubbleSize, BubbleSize)
                .Has<Image>(image => (image.Color, image.IsTouchable) = (Color.Clear, false)));
        yield return BuildPickBoard();

        yield return Weather("mermaid_bubble", DriftingBubbles(260, 160, 5)).Named(Particles + "mermaid_bubble");
        yield return Pop("putong", "#a0d8ff");
        foreach (string tier in JackpotPlate.FourTiers)
        {
            // An SKColor prints as "#aarrggbb". Cutting three characters drops the sign and the
            // alpha, so "#ffe0a030" becomes "#e0a030" for Pop, which sets the alpha of its last
            // colour itself.
            yield return Pop(tier, $"#{JackpotPlate.ColorOf(tier).ColorAt(.7f).ToString()[3..]}");
        }
        yield return Node(Particles + "feidan_paopao").With(
            Prop("heart", 64, 60, (canvas, box) => Nacre.DrawHeart(canvas, box.Shrink(6), Material.Rose)),
            Weather("heart_trail", Glitter(40, 40, 40))).Untouchable();
        yield return BuildGreatBubble();
        yield return BuildWave();

        // The glow covers one whole column: 8 units wider than a cell and as high as all the
        // reels.
        Template("rovav__redevidurozud__animation__prefad__jiasu", Node("jiasu").With(
            Pulsing(Prop("rush", Cells.CellWidth + 8, Cells.Height, (canvas, box) =>
                FeatureArt.DrawGlowingEdge(canvas, new SKSize(box.Width, box.Height), SKColor.Parse("#ff90e0"))), .45f,
                .4f),
            Weather("rush_bubbles", DriftingBubbles(90, 300, 26, haste: 7))).Untouchable());
    }

    /// <summary>Drops and sparks that fly apart, as large as the greatest bubble.</summary>
    private GameObject Pop(string name, string color) => Weather("pop_" + name, new ParticleData("drops")
    {
        Sprite = Sprite(Texture("spray"), 40, 40,
            canvas => Rays.DrawGlow(canvas, new SKPoint(20, 20), 20, SKColors.White)),
        Bursts = [new(0, 34)],
        Duration = .1f,
        Life = new(.4f, 1),
        Speed = new(300, 1500),
        Gravity = new(0, -900),
        Drag = 2,
        Scale = new(.8f, 3),
        ScaleOverLife = [1, .8f, 0],
        ColorOverLife = [Color.White, Color.Parse(color), Color.Parse(color) with { A = 0 }],
    }).Named(Particles + name);

    /// <summary>
    /// The pearl in it turns for two and a half seconds. Then a wave of bubbles follows, which hides everything at the
    /// third second, when the game changes, and is gone after the fourth.
    /// </summary>
    private GameObject BuildGreatBubble()
    {
        const float size = 760;
        var orb = Prop("orb", size, size, (canvas, box) =>
        {
            var center = box.Center();
            using var body = Paints.RadialGradient(center, size / 2,
                [.. ((string[])["#fff4f4", "#ffd0e4", "#d8a8f0", "#7858c8", "#3c2888"]).Select(SKColor.Parse)]);
            // The body ends one unit inside the film drawn over it, 376 against 377, so the film
            // forms the rim.
            canvas.DrawCircle(center, size / 2 - 4, body);
            Nacre.DrawBubble(canvas, center, size / 2 - 3, "#e0c8ff");
        });
        // Times are fractions of the 4 seconds. The wave starts at .44 (1.76 s) and stands over
        // the scene from .72 to .78 (2.88 to 3.12 s); the orb vanishes between .74 and .76, while
        // the water hides it. Shift these keys together, or the orb will be seen to blink out. The
        // moves name the children of the node below.
        var grow = new AnimatorState(
            "grow",
            4,
            new AnimatorMove("orb", AnimatedProperty.Scale, (0, .04f), (.2f, .3f), (.5f, .42f),
                (.72f, 3.1f), (1, 3.3f)),
            new AnimatorMove("orb", AnimatedProperty.Rotation, (0, 0), (1, 60)),
            new AnimatorMove("orb", AnimatedProperty.Alpha, FigureEasing.Linear, (0, 1), (.74f, 1), (.76f, 0)),
            new AnimatorMove("transition_bonus", AnimatedProperty.Scale, (0, .1f), (.05f, 1.9f), (.08f, 1.7f)),
            new AnimatorMove("wave", AnimatedProperty.Y, (0, -1980), (.44f, -1980), (.72f, -80), (.78f, -80),
                (1, 1820)));
        return Node(Particles + "zhuanchang_qiu_spine")
            .With(orb, Node("transition_bonus"), Wave())
            .Has<Animator>(
                animator =>
                    animator.Data = Animator(new($"rovav__{Name}__animators__great_bubble") { States = [grow] }));
    }

    /// <summary>It hides everything after a second and is gone after two.</summary>
    private GameObject BuildWave()
    {
        // In 2 seconds the wave stands still from .92 to 1.12 s, around the moment of the change.
        // It is 2100 high, so at 1900 its lower edge is 850 above the middle.
        var rise = new AnimatorState("rise", 2,
            new AnimatorMove("wave", AnimatedProperty.Y, (0, -1900), (.46f, 0), (.56f, 0), (1, 1900)));
        return Node(Particles + "zhuanchang_shui")
            .With(Wave())
            .Has<Animator>(
                animator => animator.Data = Animator(new($"rovav__{Name}__animators__wave") { States = [rise] }));
    }

    /// <summary>Water full of bubbles, taller than the screen.</summary>
    private GameObject Wave()
    {
        const float height = 2100;
        return Prop("wave", 760, height, (canvas, box) =>
        {
            // Drawn in a square of 100 and stretched to the box, with waves along the top and the
            // bottom, because both edges cross the screen as the water passes.
            const string surface = "M0 4Q12 -1 25 4T50 4T75 4T100 4V96Q88 101 75 96T50 96T25 96T0 96Z";
            using var shape = Shapes.Stretch(surface, box);
            using var water = Paints.VerticalGradient(0, height,
                [.. ((string[])["#ffd8ec", "#c078c8", "#5040a8", "#281c78", "#5040a8", "#ffc8e4"]).Select(
                    SKColor.Parse)]);
            canvas.DrawPath(shape, water);
            // The fixed seed gives the same picture at each build. The calls share one sequence,
            // so adding, removing or reordering one changes all that follows it.
            var random = new Random(8);
            float Across() => 760 * random.NextSingle();
            float Depth(float margin) => margin + (height - 2 * margin) * random.NextSingle();
            // The cube keeps most bubbles small: the first has radius 7, number 210 between 14 and
            // 18, the last between 68 and 95.
            for (int bubble = 0; bubble < 420; bubble++)
            {
                // The small ones lie behind the large ones.
                float radius = 7 + 88 * MathF.Pow(bubble / 420f, 3) * (.7f + .3f * random.NextSingle());
                Nacre.DrawBubble(canvas, new SKPoint(Across(), Depth(100)), radius, "#ffe0ff");
            }
            for (int pearl = 0; pearl < 26; pearl++)
            {
                Nacre.DrawPearl(canvas, new SKPoint(Across(), Depth(160)), 10 + 16 * random.NextSingle());
            }

            // Froth along both crests.
            foreach (var (place, _) in Shapes.Along(shape, 13).Where(each => each.Place.X is > 2 and < 758))
            {
                // The filter above drops the points on the straight sides, at x 0 and 760, and
                // leaves the two crests. From there pearls move up to 46 units into the water:
                // down from the upper crest, up from the lower one.
                float inwards = (place.Y < box.MidY ? 1 : -1) * 46 * random.NextSingle();
                Nacre.DrawPearl(canvas, place + new SKPoint(0, inwards), 9 + 17 * random.NextSingle());
            }
        });
    }
}
