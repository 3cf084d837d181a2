/*
 * Registers the machine's particle effects, its flying pictures and its three screen transitions,
 * each under a string key. Build starts with BuildTransitions and then goes through the effects,
 * whose keys share one prefix. Plain effects are particle data from helpers such as Rain, Burst
 * and Glitter, while Flying and the plate lights put a small tree of nodes into a Template. A
 * transition joins a sheet, painted by DrawHeap or DrawBanner, and an emblem to one clip of the
 * Transitions text. The part and clip names in that text have to match the strings in
 * BuildTransitions.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.VovaFravo.VovaFravoLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.VovaFravo;

/// <summary>The particles of all features, and the three transitions.</summary>
internal sealed class VovaFravoEffects() : MachinePackageV1("VovaFravo", Base)
{
    /// <summary>
    /// Joined with a short name to make the full key of an effect or template, so a change here
    /// renames them all at once. The transitions carry full keys of their own.
    /// </summary>
    private const string Effects = "rovav__vovafravo__particles__meijin__prefabs__";
    /// <summary>
    /// Keeps its "#", since it goes both to Burst as text and through SKColor.Parse.
    /// </summary>
    private const string Gold = "#ffd040";

    /// <summary>The game changes the screen 1.2 seconds into each of them, so the sheet covers it by then.</summary>
    private const string Transitions = """
        part sheet  sheet
        part emblem emblem
        anim pour 2
          sheet.move    0:0,-1800 .38:0,0~out .68:0,0 1:0,1800~in
          emblem.scale  .25:0,1 .42:1~out .52:.1,1 .62:1 .72:1 .82:0,1~in
        anim rise 2.33
          sheet.move    0:0,1800 .35:0,0~out .66:0,0 1:0,-1800~in
          emblem.scale  .2:0 .42:1~back
          emblem.rotate .2:-40 .42:-6~out .66:-3
          emblem.move   .66:0,0 1:0,-1800~in
        anim roll 3.2
          sheet.move    0:-880,0 .28:0,0~out .6:0,0 .9:880,0~in
          emblem.move   0:-700,0 .34:0,0~out .6:0,0 .9:880,0~in
          emblem.rotate 0:-200 .34:0~out .6:20~linear .9:260~in
        """;

    protected override void Build()
    {
        BuildTransitions();
        // The note is 120 by 58 on a picture of 132 by 72, which leaves a margin all round, so
        // that its edge isn't cut when the particle turns.
        var note =
            Sprite(Texture("note"), 132, 72, canvas => Money.DrawNote(canvas, SKRect.Create(4, 4, 120, 58), Money.Ink));
        // Two rains fall together at rates of 26 and 7, so there are nearly four notes to each
        // statesman. ReelSet[3] is found by its position, so reordering the reel symbols would
        // change who falls here.
        Effect(Effects + "meijin_jiachaopiao", Rain("notes", note, 26),
            Rain("statesmen", Symbol(Texture("falling_statesman"), 96, 114, ReelSet[3]), 7));

        Flying("feidian_jiesuan_huang", Sprite(Texture("flying_diamond"), 64, 64, Money.GoldDiamond), .45f);
        Flying("free_count_fly", CoinPicture(46), .45f);
        Flying("xiaoyouxi_feidian_jiesuan", CoinPicture(46), .5f);

        Effect(Effects + "meijin_shoujitiao_zhag", Glitter(10, 26, 5));
        // The glow has a radius of 60 but the picture is only 26 high, so what remains is a flat
        // streak, bright in the middle and fading towards both ends.
        var sweep = Prop("sweep_light", 120, 26,
            (canvas, box) => Rays.DrawGlow(canvas, box.Center(), 60, SKColors.White));
        Template(Effects + "jindutiao_saoguang", Node("sweep").From(-1, 0).With(GoneAfter(sweep, .35f)));
        Effect(Effects + "meijin_shoujitiao_texiao", Glitter(574, 26, 60));
        Effect(Effects + "jinbi_loop", Glitter(100, 110, 7));
        foreach (string name in (string[])["baoxiang_lizi", "baoxianxiang_tx"])
        {
            Effect(Effects + name, Burst(Gold, 24), CoinFountain(10));
        }
        foreach (string name in (string[])["shouji_zhadian", "jinbita_shengji", "meijin_kong_luodi"])
        {
            Effect(Effects + name, Burst(Gold, 14));
        }
        // Index counts from 0 while the keys count from 1, so the first colour belongs to
        // "role_1". The number of effects follows the length of Marchers.Colors.
        foreach (var (index, color) in Marchers.Colors.Index())
        {
            Effect($"{Effects}role_{index + 1}", Burst("#" + color.Name), Glitter(130, 170));
        }
        foreach (string tier in JackpotPlate.FourTiers)
        {
            // The size comes from the tower's own plate for this tier, so that the light keeps
            // fitting when that plate changes.
            var plate = VovaFravoTower.PlateOf(tier);
            var light = Prop("light_" + tier, 640, 200, (canvas, box) =>
            {
                // Four units wider and higher than the plate, so the neon line runs 2 units
                // outside its edge on each side.
                using var outline =
                    Theme.Cabinet.Cut(Shapes.Box(box.MidX, box.MidY, plate.Width + 4, plate.Height + 4));
                Neon.Draw(canvas, outline, SKColor.Parse(Gold), 6);
            });
            // The same key names both the template and the effect node inside it.
            string key = $"{Effects}{tier}_texiao";
            Template(key, EffectNode("light", key, Burst(Gold), Glitter(480, 110, 18)).With(Pulsing(light, .35f, .6f)));
        }
        Effect(Effects + "xiaoyouxi_grand_item", Burst("#ff6050", 60), Glitter(560, 130, 50));
        // Equal ends in the ranges take the chance out: each arrow climbs straight up at 190 for
        // .8 seconds, about 152 units, and has faded to nothing by the end.
        Effect(Effects + "shuzishangzhang_jiantou", new ParticleData("arrows")
        {
            Sprite = Sprite(Texture("arrow_up"), 64, 64, canvas =>
                Piece.Draw(canvas, "M50 0L100 55H70V100H30V55H0Z", SKRect.Create(8, 6, 46, 48), Material.Emerald)),
            AddsLight = false,
            Rate = 4,
            Life = new(.8f, .8f),
            Direction = new(90, 90),
            Speed = new(190, 190),
            ColorOverLife = [Color.White, Color.White, Color.White with { A = 0 }],
        });
    }

    /// <summary>Falls through the whole screen; the emitter stands at its middle.</summary>
    private static ParticleData Rain(string name, Sprite picture, float rate) => new(name)
    {
        Sprite = picture,
        AddsLight = false,
        Rate = rate,
        Duration = 1.6f,
        Life = new(1.1f, 1.4f),
        Area = new(680, 1100),
        IsBox = true,
        Direction = new(255, 285),
        Speed = new(200, 420),
        Gravity = new(0, -260),
        ScaleOverLife = [0, 1, 1, 1, 1],
        ColorOverLife = [Color.White, Color.White, Color.White, Color.White with { A = 0 }],
        Rotation = new(-40, 40),
        Spin = new(-90, 90),
    };

    /// <summary>Strews a picture so densely that nothing shows through, but for ragged ends above and below.</summary>
    private static void DrawHeap(
        SKCanvas canvas, SKRect sheet, SKColor ground, SKSize step, float turn, params SKImage[] pictures)
    {
        // The fixed seed gives the same heap at each drawing. The order of the calls to random
        // matters too: one more or one fewer changes all that is strewn after it.
        var random = new Random(5);
        using var fill = Paints.Fill(ground);
        // The solid ground stops 190 short of the sheet's top and bottom, so on a sheet of 2000 it
        // fills 1620. Beyond it only the strewn pictures cover, which makes the ragged ends.
        canvas.DrawRect(SKRect.Inflate(sheet, 0, -190), fill);
        // The grid reaches 40 past the sides, so that no gap shows there, and 60 further up and
        // down than the ground. Fractions are dropped: coins with a step of 76 on 720 by 2000 get
        // 9 columns and 26 rows, 234 places.
        var places = SKRect.Inflate(sheet, 40, -130)
            .Split((int)(sheet.Width / step.Width), (int)(sheet.Height / step.Height)).ToArray();
        // Later pictures lie over earlier ones, so without the shuffle the overlaps would follow
        // the grid row by row.
        random.Shuffle(places);
        foreach (var place in places)
        {
            var picture = pictures[random.Next(pictures.Length)];
            // Moves the picture off its place by less than 26 units in any direction, which hides
            // the grid.
            var center = place.Center().Around(random.NextSingle() * 26, random.NextSingle() * MathF.Tau);
            // At 1.8 times the step a picture is bigger than its place and overlaps its
            // neighbours. The height keeps the picture's proportions: a note of 280 by 150 with a
            // step of 140 becomes 252 by 135.
            var box = Shapes.Box(center.X, center.Y, step.Width * 1.8f,
                step.Width * 1.8f * picture.Height / picture.Width);
            // Maps a random number from 0 to 1 onto the span from -turn to +turn, so with a turn
            // of 40 the value .75 gives 20.
            Layers.Turned(canvas, center, (random.NextSingle() * 2 - 1) * turn, () =>
                canvas.DrawImage(picture, box, new SKSamplingOptions(SKFilterMode.Linear)));
        }
        // The heap owns the pictures it is given and frees them here. Callers therefore have to
        // make new ones for each drawing, as the lambdas in BuildTransitions do.
        foreach (var picture in pictures)
        {
            picture.Dispose();
        }
    }

    /// <summary>A velvet banner between two poles, which the band carries across the screen.</summary>
    private static void DrawBanner(SKCanvas canvas, SKRect sheet)
    {
        // Leaves 60 units free on each side, so a sheet of 920 carries a cloth of 800.
        var cloth = SKRect.Inflate(sheet, -60, 0);
        var middle = cloth.Center();
        using var outline = Shapes.Rectangle(cloth);
        Layers.Clipped(canvas, outline, () =>
        {
            Drapes.Draw(canvas, cloth, Material.Ruby, 62);
            Rays.Draw(canvas, middle, 760, 18, SKColor.Parse("#70ffd060"), 3);
            Rays.DrawGlow(canvas, middle, 420, SKColor.Parse("#c0ffc850"));
            Engraving.DrawRosette(canvas, middle, 350, Material.Gold.ColorAt(.85f), 24, 2);
            foreach (float y in (float[])[-560, -470])
            {
                using var cord = Shapes.Sag(new(cloth.Left, middle.Y + y), new(cloth.Right, middle.Y + y), 70);
                Garland.DrawPennants(canvas, cord, 66, Material.Gold, Material.Pearl, Material.Sapphire,
                    Material.Emerald);
            }
            Drapes.DrawSwags(canvas, cloth with { Bottom = middle.Y - 520 }, 4, Money.Ink, Material.Gold);

            // The heights are offsets from the middle, so on a sheet of 1600 the street begins at
            // 1360 and runs to the lower edge.
            var street = cloth with { Top = middle.Y + 560 };
            Piece.Draw(canvas, SKRect.Inflate(street, 10, 0), Money.Ink.Darker(.35f));
            Engraving.DrawBand(canvas, street with { Top = street.Top + 30, Bottom = street.Top + 70 },
                Material.Gold.ColorAt(.8f));
            // StillOf counts from 1. The marchers stand 138 apart with number 3 in the middle, so
            // another count of colours would put the row off centre. Their boxes end 36 below the
            // street's upper edge, which sets their feet on it.
            for (int number = 1; number <= Marchers.Colors.Length; number++)
            {
                Marchers.StillOf(number)
                    .Draw(canvas, Shapes.Box(middle.X + (number - 3) * 138, street.Top - 100, 176, 272));
            }
        });
        // Drawn after the clipped part, so that the poles lie over the cloth's edges and aren't
        // cut by its outline.
        foreach (var pole in cloth.Flanks(34))
        {
            Posts.Draw(canvas, pole, Material.Gold);
        }
    }

    /// <summary>
    /// A picture that the game moves; it is gone when it arrives, although the effect lives a little longer.
    /// </summary>
    private void Flying(string name, Sprite picture, float seconds)
    {
        // The glitter and the picture hang on one node, so that a single animator on it acts on
        // both.
        var load = EffectNode("load", Effects + name, Glitter(50, 50, 30)).With(Picture("picture", picture));
        Template(Effects + name, Node(name).With(GoneAfter(load, seconds)).Untouchable());
    }

    /// <summary>
    /// The state lasts .1 seconds longer than asked. Its alpha is still 1 at the given time and
    /// reaches 0 at the end: for .45 seconds the first key lies at .45 / .55, about .82 of the
    /// state. The duration is part of the animator's name, so things with different times don't
    /// share one name.
    /// </summary>
    private GameObject GoneAfter(GameObject thing, float seconds) => thing.Has<Animator>(animator =>
        animator.Data = Animator(new AnimatorData($"rovav__vovafravo__animators__gone_after_{seconds}")
        {
            States = [new AnimatorState("pass", seconds + .1f,
                new AnimatorMove("", AnimatedProperty.Alpha, (seconds / (seconds + .1f), 1), (1, 0)))],
        }));

    private void BuildTransitions()
    {
        var tall = SKRect.Create(720, 2000);
        // The clip name serves twice: it picks the animation "own/" + clip from Transitions and
        // names the sheet's texture. It must therefore be one of "pour", "rise" and "roll".
        void Transition(string key, string name, string clip, SKRect size, Action<SKCanvas> draw, Sprite emblem)
        {
            var sheet = Sprite(Texture(clip + "_sheet"), size.Width, size.Height, draw);
            Figure(key, new Act(
                name, "own/" + clip) { Text = Transitions, Pictures = { ["sheet"] = sheet, ["emblem"] = emblem } });
        }
        // Each call draws a new image, which DrawHeap then frees, so a result mustn't be kept or
        // shared.
        SKImage Note(Material ink) =>
            Kit.Picture.Draw(280, 150, canvas => Money.DrawNote(canvas, SKRect.Create(8, 6, 260, 128), ink));

        Transition(
            "rovav__vovafravo__animation__coin_transition", "meijin_jinbi_zhuanchang", "pour", tall,
            canvas => DrawHeap(canvas, tall, Material.Gold.ColorAt(.2f), new(76, 76), 40,
                Kit.Picture.Draw(140, 140, coin => Money.Coin.Draw(coin, SKRect.Create(140, 140).Shrink(4)))),
            Sprite(Texture("pour_emblem"), 520, 520, canvas =>
            {
                Engraving.DrawSeal(canvas, new(260, 256), 246, Material.Sapphire);
                Statesman.Bust.Draw(canvas, Shapes.Box(260, 250, 300, 350));
            }));
        // Money.Ink is passed twice among four notes, so about half of the strewn notes have that
        // colour.
        Transition(
            "rovav__vovafravo__animation__note_transition", "meijin_zhuanchang", "rise", tall,
            canvas => DrawHeap(canvas, tall, Money.Ink.ColorAt(.2f), new(140, 84), 28, Note(Money.Ink), Note(Money.Ink),
                Note(Material.Sapphire), Note(Material.Violet)),
            Sprite(Texture("rise_emblem"), 680, 360, canvas =>
                Money.DrawNote(canvas, SKRect.Create(12, 10, 650, 330), Material.Ruby, Statesman.Laughing)));

        // Wider than the upright sheets because the banner leaves 60 free on each side. When the
        // clip moves it by 880, its nearer edge is 420 from the middle.
        var wide = SKRect.Create(920, 1600);
        Transition(
            "rovav__vovafravo__animation__wheel_scene__daochu__lunpan_zhuanchang", "lunpan_zhuanchang", "roll", wide,
            canvas => DrawBanner(canvas, wide),
            Sprite(Texture("roll_emblem"), 440, 440, canvas =>
            {
                string[] words = ["2x", "10x", "5x", "50x", "3x", "20x", "4x", "100x", "8x", "25x"];
                // The remainder starts the colours again when they run out, so the list of words
                // may be longer than the list of colours.
                var slices = words.Select(
                    (word, place) => new WheelSlice(word, Marchers.Colors[place % Marchers.Colors.Length]));
                Wheel.DrawDisc(canvas, new(220, 216), 204, [.. slices], HouseStyle.WhiteText, Material.Gold);
                Wheel.DrawRim(canvas, new(220, 216), 204, Material.Gold);
            }));
    }
}
