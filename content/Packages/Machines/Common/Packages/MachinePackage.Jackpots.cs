/*
 * Builds, for each jackpot title, a template that covers the machine with effects, words, an
 * amount, an animation and a sound. JackpotMoments draws the pictures that all titles share, then
 * takes the measures of each title from JackpotSize and hands them to the helpers for signs,
 * words, heap, particles and movement. Small jackpots get one painted sign, larger ones words of
 * separate letters, a plate, rays and darkness. The node names given here are the paths by which
 * MomentAnimator moves the parts, and both must choose parts by the same conditions. Pictures that
 * depend on a title have its tier in their keys.
 */
using System.Numerics;
using System.Text;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Celebrations;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Machines;

// What is seen and heard over the machine when it pays a jackpot. The client's JackpotMoment shows it.
public abstract partial class MachinePackage
{
    /// <summary>
    /// A moment for each jackpot, from a small plate for "mini" to the whole screen for "grand", with its word, its
    /// amount and its sound.
    /// </summary>
    protected void JackpotMoments(JackpotMatter matter, bool isPortrait, params IReadOnlyList<string> tiers) =>
        JackpotMoments(matter, isPortrait, tiers.Select(tier => new JackpotTitle(tier)));

    /// <summary>For jackpots with names of their own.</summary>
    protected void JackpotMoments(JackpotMatter matter, bool isPortrait, IEnumerable<JackpotTitle> names)
    {
        // Drawn once before the loop, as it depends only on the matter. The matter's name in the
        // key keeps the pieces of two matters on one machine apart.
        var piece = Sprite(Texture("jackpot_piece" + matter.Name), 96, 96,
            canvas => DrawPiece(canvas, matter.Piece, 96));
        var flare = Sprite(Texture("jackpot_flare" + matter.Name), 640, 320, canvas =>
            (matter.Flare ?? new Motif((to, box) => DrawBeams(to, box, matter.Light)))
            .Draw(canvas, SKRect.Create(640, 320)));
        var screen = isPortrait ? new SKSize(720, 1280) : new SKSize(1280, 720);
        foreach (var name in names)
        {
            var size = JackpotSize.Of(name, isPortrait);
            string key = $"rovav__{Name}__prefabs__jackpot_moment_{name.Tier}";
            // Later children cover earlier ones, so the flare and the pieces stay behind the
            // words, and the guests behind the amount's plate. The amount has a node of its own so
            // that plate and digits grow together. Only a small sign is moved to the matter's
            // PlateY; everything else is measured from the middle of the screen.
            var stage = Node("stage").With(
                EffectNode("flare", key, Flare(flare, size)),
                EffectNode("pieces", key, Pieces(matter, piece, size, screen)).At(0, PiecesY(matter, size, screen)),
                size.IsGreatest && !isPortrait && matter.Guests is { } guests ? Guests(guests, matter.Name) : null,
                size.IsSmall ? SmallSign(name, size) : LargeWords(name, size, matter, isPortrait),
                Node("amount").At(0, AmountY(size)).With(
                    size.IsSmall ? null : AmountPlate(name, size),
                    // The commas reach below the digits.
                    Label("coins", "0", size.Width * (size.IsSmall ? .93f : 1), size.Amount * 1.2f,
                        AmountStyle(size, isPortrait))
                        .At(0, size.IsSmall ? 0 : size.Amount * .07f))).At(0, size.IsSmall ? matter.PlateY : 0);
            // The darkness, the rays and the heap lie outside the stage, as they belong to the
            // screen and not to the sign. The animator learns from the finished stage whether
            // there are guests, so it gets no track for a node that was left out.
            Template(key, Node("jackpot_moment").Stretch().With(
                size.IsSmall ? null : Dusk(matter, size),
                size.IsSmall ? null : Node("rays", 1400, 1400)
                    .Has<LightRays>(rays => rays.Color = Color.Parse(matter.Light) with { A = .75f }),
                size.Rank >= JackpotRank.Major ? Heap(matter, size, isPortrait) : null,
                stage)
                .Has<Animator>(animator => animator.Data = MomentAnimator(size, isPortrait, stage.Find("guests") is not null))
                .Has<AudioSource>(source => source.Clip = Sound(
                    $"rovav__{Name}__sounds__jackpot_moment_{name.Tier}", SoundOf(size.Rank)))
                .Untouchable());
        }
    }

    /// <summary>
    /// A Rung has no sound name of its own here: it gives "jackpot-major", just as Major does.
    /// </summary>
    private static string SoundOf(JackpotRank rank) =>
        $"jackpot-{(rank == JackpotRank.Rung ? JackpotRank.Major : rank)}".ToLowerInvariant();

    /// <summary>
    /// Below the middle, in proportion to the letters above it: letters of 100 put the amount at
    /// -62 on a small sign and at -106 under large words.
    /// </summary>
    private static float AmountY(JackpotSize size) => -size.Letters * (size.IsSmall ? .62f : 1.06f);

    /// <summary>
    /// Narrow digits on a small sign, which must hold long amounts, too, and for a greatest jackpot on an upright screen,
    /// which can have thirteen.
    /// </summary>
    private static TextStyle AmountStyle(JackpotSize size, bool isPortrait) =>
        size.IsSmall ? new("fonts/gold", size.Amount)
        : size.IsGreatest && isPortrait ? new("fonts/win_slender", size.Amount * .88f)
        : new("fonts/win", size.Amount);

    /// <summary>Without it the digits would be lost among the pieces.</summary>
    private GameObject AmountPlate(JackpotTitle name, JackpotSize size)
    {
        // A little more than the label needs, which is 1.2 times the amount's size in height: an
        // amount of 100 has a label of 120 on a plate of 130.
        var (width, height) = (size.Width + 40, size.Amount * 1.3f);
        return Picture("plate", Sprite(Texture("jackpot_plate_" + name.Tier), width + 2 * PlateMargin,
            height + 2 * PlateMargin,
            canvas => Theme.Cabinet.DrawPlate(
                canvas, SKRect.Create(PlateMargin, PlateMargin, width, height), name.Color.Darker(.2f))));
    }

    /// <summary>Any light around it fades out before the picture ends, or else it would show as a box.</summary>
    private static void DrawPiece(SKCanvas canvas, Motif piece, float size)
    {
        var box = SKRect.Create(size, size);
        piece.Draw(canvas, box.Shrink(size * .08f));
        using var keep = new SKPaint { BlendMode = SKBlendMode.DstIn };
        using var shape = Paints.Soft(SKColors.White, size * .025f);
        // The layer is laid on with DstIn, which keeps what is already there only where the soft
        // white shape is. It therefore has to come after the piece, and it would also wipe out
        // anything else on the canvas. At size 96 the piece is inset by 7.68 and the shape by
        // 6.24, so the piece itself is hardly touched.
        canvas.SaveLayer(keep);
        canvas.DrawRoundRect(box.Shrink(size * .065f), size * .3f, size * .3f, shape);
        canvas.Restore();
    }

    private static void DrawBeams(SKCanvas canvas, SKRect box, string light)
    {
        var color = SKColor.Parse(light);
        // Stretches round beams into an ellipse, which is why the middle is halved across. In a
        // box of 640 x 320 the centre (160, 160) lands on (320, 160), and the radius of 160
        // reaches 320 sideways and 160 up, just to the edges.
        canvas.Scale(2, 1);
        var center = new SKPoint(box.MidX / 2, box.MidY);
        Rays.Draw(canvas, center, box.Height / 2, 18, color.Fade(.7f), softness: 3);
        Rays.DrawGlow(canvas, center, box.Height * .46f, color);
        Rays.DrawGlow(canvas, center, box.Height * .24f, SKColors.White.Fade(.6f));
    }

    /// <summary>The word above the amount on one of the cabinet's plates.</summary>
    private GameObject SmallSign(JackpotTitle name, JackpotSize size)
    {
        // The 46 are for the rims and the space between. With letters of 60 and an amount of 50
        // the sign is 156 high: the word's box ends 4.6 below the middle, and the amount's label,
        // centred at -37.2, begins at -7.2.
        float height = size.Letters + size.Amount + 46;
        return Picture("sign", Sprite(Texture("jackpot_sign_" + name.Tier), size.Width + 2 * PlateMargin,
            height + 2 * PlateMargin, canvas =>
            {
                var box = SKRect.Create(PlateMargin, PlateMargin, size.Width, height);
                Theme.Cabinet.DrawPlate(canvas, box, name.Color);
                Theme.LoudWords(name.Color).DrawByInk(
                    canvas, name.Word, Shapes.Box(box.MidX, box.Top + 16 + size.Letters * .56f,
                        size.Width * .8f, size.Letters * 1.1f));
            }));
    }

    /// <summary>Letters that jump in one after another, on an upright screen below an emblem.</summary>
    private GameObject LargeWords(JackpotTitle name, JackpotSize size, JackpotMatter matter, bool isPortrait)
    {
        var letters = Theme.LoudWords(name.Color) with { Spacing = .12f };
        var first = Fit(name.Word, size.Letters);
        // "JACKPOT" stays smaller than the word above it, even if that had to shrink. With letters
        // of 200 on a wide screen it may be 100 high; if the first word only fits at 100, it gets
        // 80.
        var second = name.SecondWord is { } word
            ? Fit(word, size.Letters)
            : Fit("JACKPOT", Math.Min(first.Height * .8f, size.Letters * (isPortrait ? .6f : .5f)));
        // The lower edge of the first line. The second one reaches from -.45 of the letters' size
        // upwards, which leaves a gap of .25 of that size, or .15 on an upright screen. With
        // letters of 200 and a second line of 100 on a wide screen, that one spans -90 to 10 and
        // the first starts at 60.
        float foot = second.Height - size.Letters * (isPortrait ? .3f : .2f);
        // The emblem is the title's own, else the matter's for a greatest jackpot, else the common
        // piece. Without an emblem size there is no node, and MomentAnimator tests the same size
        // before it moves one.
        return Node("words").With(
            size.Emblem > 0
                ? Picture("emblem", Sprite(Texture("jackpot_emblem_" + name.Tier), size.Emblem, size.Emblem, canvas =>
                    DrawPiece(canvas, name.Emblem ?? (size.IsGreatest ? matter.Emblem : null) ?? matter.Piece, size.Emblem)))
                    .At(0, foot + first.Height + size.Emblem * (name.Emblem is null ? .44f : .28f))
                : null,
            Line(first, foot + first.Height / 2, .05f),
            Line(second, second.Height / 2 - size.Letters * .45f, .5f));

        MovingWord Fit(string text, float height)
        {
            var word = new MovingWord(text, letters, height);
            // Only ever shrinks: a word 1200 wide at height 200, where 900 are free, becomes 150
            // high, while a short one keeps the height asked for.
            return word with { Height = height * Math.Min(1, size.Width / word.Width) };
        }

        GameObject Line(MovingWord word, float y, float start)
        {
            var (parts, moves) = (new StringBuilder(), new StringBuilder());
            // Fills both builders: the parts must stand before the "anim" line of the clip, and
            // the moves after it. The start, .05 or .5, lets the second line follow the first.
            word.Write(parts, moves, "letter", default, word.Height * .1f, size.Seconds, start);
            // Names the figure, its act and its textures, such as "jackpot_major_jackpot". The
            // tier is in it because the same word has another colour or size for another jackpot.
            string line = $"jackpot_{name.Tier}_{word.Text}".ToLowerInvariant().Replace(' ', '_');
            string key = $"rovav__{Name}__animation__{line}";
            // The pictures are keyed by letter, so word.Letters must hold each letter once, or
            // ToDictionary throws. "word/open" plays the clip called "open" in this text.
            Figure(key, new Act(line, "word/open")
            {
                Text = FormattableString.Invariant($"{parts}anim open {size.Seconds}\n{moves}"),
                Pictures = word.Letters.ToDictionary(letter => letter.ToString(), letter => Sprite(
                    Texture($"{line}_{letter}"), word.SizeOf(letter).Width, word.SizeOf(letter).Height,
                    canvas => word.Draw(canvas, letter))),
            });
            return Actor("word", key, line).At(0, y);
        }
    }

    /// <summary>They stand behind the plate, which hides them until they rise.</summary>
    private GameObject Guests((Motif Left, Motif Right) guests, string name)
    {
        const float size = 224;
        // With half of 224 beyond 492, a guest ends at 604, inside the 640 of half a wide screen.
        return Node("guests").At(0, -66).With(
            Guest("left", guests.Left).At(-492, 0), Guest("right", guests.Right).At(492, 0));

        GameObject Guest(string side, Motif picture) => Picture(side, Sprite(
            Texture($"jackpot_guest_{side}{name}"), size, size, canvas => DrawPiece(canvas, picture, size)));
    }

    /// <summary>Darkness with a breath of the jackpot's own light.</summary>
    private static GameObject Dusk(JackpotMatter matter, JackpotSize size)
    {
        var light = Color.Parse(matter.Light);
        // Each channel takes only a small share of the light: white gives (.23, .12, .2) and black
        // (.03, 0, .04). How dark it gets is the alpha, from size.Shade.
        return Node("shade").Stretch().Has<Shade>(shade =>
            shade.Color = new Color(.03f + .2f * light.R, .12f * light.G, .04f + .16f * light.B, size.Shade));
    }

    /// <summary>
    /// Gold with some of the pieces on it: a hill at the lower edge of an upright screen, and a slope on both sides of a
    /// wide one.
    /// </summary>
    private GameObject Heap(JackpotMatter matter, JackpotSize size, bool isPortrait)
    {
        const float sunk = 20;
        var box = isPortrait ? new SKSize(760, 460) : new SKSize(460, 420);
        var picture = Sprite(Texture("jackpot_heap" + matter.Name), box.Width, box.Height, canvas =>
        {
            // The screen's edges cut off the foot of the hill, and the outer edge of a slope half of it.
            var hill = new SKSize(box.Width * (isPortrait ? 1.7f : 2), box.Height);
            // Upright, the hill of 1292 is centred in the picture of 760. Otherwise the hill is
            // 920 wide and only its right half is in the picture, so the summit lies on the left
            // edge.
            canvas.Translate(isPortrait ? (box.Width - hill.Width) / 2 : -box.Width, 0);
            DrawCoins(canvas, hill);
            // A fixed seed, so that the pieces are turned the same way each time the picture is
            // drawn.
            var random = new Random(3);
            foreach (var (across, down) in (ReadOnlySpan<(float, float)>)
                [(-.1f, .2f), (.24f, .34f), (-.42f, .48f), (.58f, .56f), (.04f, .56f), (-.7f, .74f), (.34f, .76f),
                    (-.26f, .8f), (.8f, .86f)])
            {
                // Across runs from -1 to 1 over the hill's width, down from its top. On a slope,
                // places with a negative across have their centre outside the picture. The list
                // goes from top to bottom, so lower pieces overlap higher ones.
                var place = Shapes.Square(new(hill.Width / 2 * (1 + across), hill.Height * down), 52);
                Layers.Turned(canvas, place.Center(), random.Next(-35, 35), () =>
                    Layers.Shadowed(canvas, 5, () => matter.Piece.Draw(canvas, place)));
            }
        });
        // The picture's middle above the lower edge of the screen, with its last 20 units below
        // that edge. A greatest jackpot has it at 210 upright and 190 wide; others are sunk
        // further, to 80 and 140.
        float height = box.Height / 2 - sunk - (size.IsGreatest ? 0 : isPortrait ? 130 : 50);
        return Node("heap").Stretch().With(isPortrait
            ? [Picture("hill", picture).From(0, -1).At(0, height)]
            : [Slope("left", -1), Slope("right", 1)]);

        GameObject Slope(string name, int side)
        {
            var slope = Picture(name, picture).From(side, -1).At(side * (sunk - box.Width / 2), height);
            // The picture has its summit on the left, as the left slope needs it at the outer
            // edge. The right one is mirrored.
            slope.Scale = new Vector2(-side, 1);
            return slope;
        }
    }

    private AnimatorData MomentAnimator(JackpotSize size, bool isPortrait, bool hasGuests)
    {
        float seconds = size.Seconds;
        // Tracks count in fractions of the clip, so this turns seconds into them: .5 of 4 seconds
        // is .125. The keys must stay in order, so a moment with guests, whose hops end at 3
        // seconds, cannot be shorter than that.
        float At(float time) => time / seconds;
        // What is gone before it ends needn't fade once more.
        (float, float)[] fade = [(0, 0), (At(.15f), 1), (At(seconds - .48f), 1), (At(seconds - .08f), 0), (1, 0)];
        var moves = new List<AnimatorMove>
        {
            new("", AnimatedProperty.Alpha, fade),
            new("stage/amount", AnimatedProperty.Scale,
                // A long amount fills a small sign, and must not swing over its rim.
                (0, 0), (At(.2f), 0), (At(.4f), size.IsSmall ? 1.02f : 1.08f), (At(.52f), 1), (1, 1)),
        };
        if (!size.IsSmall)
        {
            // The first frames have enough to draw.
            moves.Add(new("rays", AnimatedProperty.Alpha, (0, 0), (At(.35f), 0), (At(.7f), 1), (1, 1)));
        }
        if (size.IsSmall)
        {
            moves.Add(new("stage/sign", AnimatedProperty.Scale,
                (0, .2f), (At(.18f), 1.15f), (At(.3f), .96f), (At(.4f), 1), (1, 1)));
        }
        if (hasGuests)
        {
            // Hidden until .7 seconds, when the plate has reached its full size and can cover
            // them. Then they rise from 160 below, a little too far, and hop twice more.
            moves.Add(new("stage/guests", AnimatedProperty.Alpha, (0, 0), (At(.7f), 0), (At(.75f), 1), (1, 1)));
            moves.Add(new("stage/guests", AnimatedProperty.Y,
                (0, -160), (At(.7f), -160), (At(1), 12), (At(1.15f), 0), (At(2.2f), 0), (At(2.4f), 12), (At(2.6f), 0),
                (At(2.8f), 12), (At(3), 0), (1, 0)));
        }
        if (size.Emblem > 0)
        {
            moves.Add(new("stage/words/emblem", AnimatedProperty.Scale,
                (0, 0), (At(.3f), 0), (At(.5f), 1.2f), (At(.65f), .95f), (At(.8f), 1), (1, 1.12f)));
            // The first two keys are in seconds, the others are fractions, so the swaying spreads
            // over whatever time is left.
            moves.Add(new("stage/words/emblem", AnimatedProperty.Rotation,
                (0, 0), (At(.8f), 0), (.4f, 7), (.65f, -7), (.87f, 5), (1, 0)));
        }
        // The same condition as for the heap itself. It starts 460 lower, which hides even the
        // highest heap, whose top is 440 above the edge.
        if (size.Rank >= JackpotRank.Major)
        {
            moves.Add(new("heap", AnimatedProperty.Y,
                (0, -460), (At(.3f), -460), (At(1.1f), 12), (At(1.3f), 0), (1, 0)));
        }
        return Animator(new AnimatorData(
            $"rovav__{Name}__animators__jackpot_{size.Rank}{(isPortrait ? "_v" : "")}")
        {
            States = [new AnimatorState("show", seconds, [.. moves])],
        });
    }

    /// <summary>Flares up, and flickers as long as the moment lasts.</summary>
    private static ParticleData Flare(Sprite flare, JackpotSize size)
    {
        // The picture is 640 wide, so with an emblem the flare spans 1280. Otherwise it grows with
        // the sign or the words.
        float scale = size.Emblem > 0 ? 2 : size.Width / (size.IsSmall ? 400 : 540);
        Color[] flicker = [Color.White, Color.White with { A = .55f }, Color.White with { A = .9f }];
        // A single particle that lives as long as the moment. Size and colour have ten steps each,
        // and the last colour is clear, so it fades out by itself.
        return new("flare")
        {
            Sprite = flare,
            Bursts = [new(0, 1)],
            Duration = .1f,
            Life = new(size.Seconds, size.Seconds),
            Scale = new(scale, scale),
            ScaleOverLife = [.4f, .95f, 1.05f, 1, 1.05f, 1, 1.05f, 1, 1.05f, 1],
            ColorOverLife = [.. flicker, .. flicker, .. flicker, Color.White with { A = 0 }],
        };
    }

    /// <summary>Around the sign of a small jackpot, and over the whole screen for a large one.</summary>
    private static ParticleData Pieces(JackpotMatter matter, Sprite piece, JackpotSize size, SKSize screen)
    {
        const float longest = 2.4f;
        // Angles count from the right, with 90 up and 270 down, and negative gravity pulls down.
        // In the last case pieces are thrown up and fall back: at 1250 against 1050 they return
        // after about 2.4 seconds, the longest life of a piece.
        var (angle, speed, gravity) = matter.Flow switch
        {
            JackpotFlow.Rising => (90, new Vector2(260, 520), 40),
            JackpotFlow.Falling => (270, new Vector2(160, 420), -80),
            JackpotFlow.Flying => (90, new Vector2(500, 1300), 0),
            _ => (90, new Vector2(760, 1250), -1050),
        };
        bool isFlying = matter.Flow == JackpotFlow.Flying;
        float spread = isFlying ? 180 : size.IsSmall ? 60 : 14;
        float largest = size.Width / 900;
        // A small sign throws all its pieces at once. A large moment starts with a third and adds
        // the rest steadily: of 204 pieces, 68 come first and then 120 a second, until MostAlive
        // limits them.
        return new("pieces")
        {
            Sprite = piece,
            AddsLight = matter.Glows,
            MostAlive = size.Pieces,
            Bursts = [new(0, size.Pieces / (size.IsSmall ? 1 : 3))],
            Rate = size.IsSmall ? 0 : size.Pieces / 1.7f,
            Duration = size.IsSmall ? .1f : size.Seconds,
            Life = size.IsSmall ? new(.8f, size.Seconds - .4f) : new(1.4f, longest),
            Area = size.IsSmall ? new(size.Width * .7f, 60) : isFlying ? new(200, 100) : new(screen.Width, 60),
            IsBox = true,
            Direction = new(angle - spread, angle + spread),
            Speed = speed * (size.IsSmall ? .5f : isFlying ? 1 : screen.Height / 720),
            Gravity = new(0, gravity * (size.IsSmall ? .6f : 1)),
            Drag = isFlying ? .8f : 0,
            Scale = new(.36f + .24f * largest, .6f + 1.1f * largest),
            ColorOverLife = [Color.White, Color.White, Color.White, Color.White with { A = 0 }],
            Rotation = new(-40, 40),
            Spin = matter.Flow == JackpotFlow.Rising ? new(-20, 20) : new(-200, 200),
        };
    }

    /// <summary>
    /// Large moments start their pieces out of sight: on a screen 720 high at 400 from the middle,
    /// so that the area, 60 high, ends 10 beyond the edge. Flying pieces burst from the middle, and
    /// those of a small sign from behind it.
    /// </summary>
    private static float PiecesY(JackpotMatter matter, JackpotSize size, SKSize screen) => size.IsSmall
        ? 0
        : matter.Flow switch
        {
            JackpotFlow.Flying => 0,
            JackpotFlow.Falling => screen.Height / 2 + 40,
            _ => -screen.Height / 2 - 40,
        };
}
