/*
 * Builds the art and the two templates of the older celebrations: word signs for lower wins,
 * titles with lamps and slogans for higher ones, a sweep of light and two bursts of sparks. Most
 * pictures go through Frames, which calls a drawing function with share, the progress through the
 * sequence; AddList and BuildLights turn share back into a whole index. In the templates
 * big_win_obj and huge_win_obj the images for signs, titles, lamps and slogans are nodes without a
 * picture, matched to the art only by size and position. Amounts start out empty too.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Celebrations;

/// <summary>Signs and boards at the upper edge of the reels, for machines that celebrate the older way.</summary>
internal sealed class OlderWins : Celebration
{
    /// <summary>
    /// The order is the order of the pictures in win_sprite_1_5, so moving a row changes which
    /// number a word has.
    /// </summary>
    private static readonly (string Word, Material Face, Material Rim)[] Signs =
    [
        ("NICE!", Material.Emerald, Material.Gold), ("COOL!", Material.Sapphire, Material.Gold),
        ("GOOD!", Material.Violet, Material.Gold), ("YEAH!", Material.Rose, Material.Gold),
    ];

    /// <summary>
    /// Used by two lists: in win_sprite_5_10 the words come after two grounds, so GREAT! has index
    /// 2 there and index 0 in win_sprite_10_20.
    /// </summary>
    private static readonly (string Word, Material Face, Material Rim)[] BetterSigns =
    [
        ("GREAT!", Material.Amber, Material.Ruby), ("SUPERB!", Material.Rose, Material.Gold),
        ("AMAZING!", Material.Aqua, Material.Gold), ("FANTASTIC!", Material.Gold, Material.Violet),
    ];

    protected override void Build()
    {
        AddList("win_sprite_1_5", [.. Signs.Select(sign => Sign(sign, 330, 104))]);
        // The second is the ground of the others. The last of a list is never shown.
        AddList("win_sprite_5_10", [Ground(), Ground(), .. BetterSigns.Select(sign => Sign(sign, 400, 100))]);
        AddList("win_sprite_10_20", [.. BetterSigns.Select(sign => Sign(sign, 400, 100))]);
        // 560 by 190 is the size of the board and of the sweep_light node in big_win_obj, so the
        // light falls on the board's face.
        Frames("sweep_light", Animations + "sweep_light_{0}", 16, 560, 190, DrawSweep);
        BuildLights("win_light_20_50", "#ffb0ff");
        BuildLights("win_light_50_+", "#fff0a0");
        // The words and the lettering come from different places: HUGE WIN is drawn in the style
        // of WinTier.Super.
        BuildTitle("frame_20_50", "MEGA WIN", WinTier.Mega);
        BuildTitle("frame_50_+", "HUGE WIN", WinTier.Super);
        BuildSlogan("sensational_win", "SENSATIONAL!");
        BuildSlogan("yes_you_are_done", "YES, YOU DID IT!");
        foreach (var (name, color) in ((string, string)[])[("big_win_1", "#ff8040"), ("big_win_2", "#60d0ff")])
        {
            // The two figures differ only in name and color. "burst" is also the name on the
            // script's anim line, so change both together.
            Figure(Animations + name, new Act(name, "rocket/burst")
            {
                Text = WriteRocket(color),
                Pictures = { ["spark"] = Spark },
            });
        }

        // The sweep's image starts with an alpha of 0; without a picture it would otherwise cover
        // the board with plain white. It comes after the board and before the sign and the amount,
        // so the light passes beneath them.
        Template(Prefabs + "big_win_obj", Node("big_win_obj").With(
            Picture("board", AmountBoard(WinTier.Big, 560, 190)),
            Node("sweep_light", 560, 190).Has<Image>(image => image.Color = Color.White with { A = 0 }),
            Node("character_icon", 400, 100).Has<Image>().Scaled(.8f).At(0, 92),
            Amount("coins_text", 470, 84).At(0, -2)).Untouchable());
        // The two fireworks nodes are only places at the left and right: they are clear and 10 by
        // 10 until something gives them a picture, a size and a color. light_anim and
        // huge_win_image share one place, and the title comes second so that it lies over the
        // lamps.
        Template(Prefabs + "huge_win_obj", Node("huge_win_obj").With(
            PrizeBeams(.75f),
            Node("fireworks_1", 10, 10).Has<Image>(image => image.Color = Color.Clear).At(-380, 120),
            Node("fireworks_2", 10, 10).Has<Image>(image => image.Color = Color.Clear).At(380, 120),
            EffectNode("pop_coin", Prefabs + "huge_win_coins",
                CoinStream("left", 900, .5f, .8f, 12), CoinStream("side", 900, .8f, .4f, 6)).At(0, -420),
            Node("light_anim", 700, 230).Has<Image>().At(0, 130),
            Node("huge_win_image", 700, 230).Has<Image>().At(0, 130),
            Node("write", 560, 70).Has<Image>().At(0, 16),
            Picture("huge_win_coins_image", AmountBoard(WinTier.Big, 690, 190)).At(0, -120)
                .With(Amount("text", 580, 90).At(0, 4))).Untouchable());
    }

    /// <summary>
    /// Makes a picture sequence from a list in which each entry draws one picture.
    /// </summary>
    private void AddList(string name, IReadOnlyList<Action<SKCanvas>> draw)
    {
        // Signs 330 wide get the narrower picture and those 400 wide the wider one. A new list
        // gets 470 by 150 unless its name is added here.
        var size = name == "win_sprite_1_5" ? new SKSize(370, 150) : new SKSize(470, 150);
        // Rounding undoes the division behind share, where cutting off could land one too low.
        // With 6 entries a share of .5 gives index 3. Share has to stay below 1, as 1 would give
        // an index past the end.
        Frames(name, $"{Animations}{name}_{{0}}", draw.Count, size.Width, size.Height, (canvas, share) =>
            draw[(int)MathF.Round(share * draw.Count)](canvas));
    }

    /// <summary>
    /// The text takes .8 of the height and is centered in the 150 of the picture: a height of 100
    /// gives 80, from 35 to 115.
    /// </summary>
    private static Action<SKCanvas> Sign((string Word, Material Face, Material Rim) sign, float width, float height) =>
        canvas =>
            new Lettering(Fonts.LuckiestGuy,
                new SolidStyle(sign.Face) { Rim = sign.Rim, RimWidth = 7, Bevel = 11, OutlineWidth = 4, Gloss = .3f })
            {
                Spacing = .1f,
            }.Draw(canvas, sign.Word, SKRect.Create(20, (150 - height * .8f) / 2, width, height * .8f), .08f);

    /// <summary>
    /// Stretches a round glow to three times its width about the middle of the 470 by 150 picture.
    /// The radius of 74 becomes 222 across and stays 74 down, just inside the halves of 235 and 75.
    /// </summary>
    private static Action<SKCanvas> Ground() => canvas =>
    {
        var center = new SKPoint(235, 75);
        canvas.Save();
        canvas.Scale(3, 1, center.X, center.Y);
        Rays.DrawGlow(canvas, center, 74, new SKColor(0xff, 0xc0, 0x50, 0xd0));
        Rays.Draw(canvas, center, 74, 18, new SKColor(0xff, 0xf0, 0xb0, 0x90), softness: 2);
        canvas.Restore();
    };

    private static void DrawSweep(SKCanvas canvas, float share)
    {
        // Keeps the light on the inner field of the board, as the rectangle drawn below covers the
        // whole picture.
        using var opening = Shapes.Rectangle(SKRect.Create(34, 30, 492, 124));
        canvas.ClipPath(opening, antialias: true);
        // The band starts left of the opening and ends right of it, at 700, so the sweep begins
        // and ends dark and can repeat without a jump.
        float x = -140 + share * 840;
        // The 34 down in the second point slants the band. Both ends are transparent, so Clamp
        // leaves everything outside the band clear.
        using var light = new SKPaint
        {
            Shader = SKShader.CreateLinearGradient(
                new SKPoint(x, 0),
                new SKPoint(x + 120, 34),
                [SKColors.White.Fade(0), SKColors.White.Fade(.5f), SKColors.White.Fade(0)],
                SKShaderTileMode.Clamp),
        };
        canvas.DrawRect(0, 0, 560, 190, light);
    }

    /// <summary>Lamps around the title that take turns.</summary>
    private void BuildLights(string name, string color)
    {
        var light = SKColor.Parse(color);
        const int pictures = 2;
        Frames(name, $"{Animations}{name}_{{0}}", pictures, 760, 290, (canvas, share) =>
        {
            const int lamps = 32;
            // With two pictures, share 0 gives turn 0 and lights the even lamps, and share .5
            // gives turn 1 and lights the odd ones. The number of lamps must be a multiple of the
            // pictures, or the pattern would break where the ring closes.
            int turn = (int)MathF.Round(share * pictures);
            for (int i = 0; i < lamps; i++)
            {
                float angle = i * MathF.Tau / lamps;
                var place = new SKPoint(380 + 350 * MathF.Cos(angle), 145 + 120 * MathF.Sin(angle));
                Lamp.Draw(canvas, place, 8, isLit: i % pictures == turn);
                if (i % pictures == turn)
                {
                    Rays.DrawGlow(canvas, place, 24, light.Fade(.8f));
                }
            }
        });
    }

    /// <summary>
    /// 700 by 230 matches the huge_win_image node.
    /// </summary>
    private void BuildTitle(string name, string text, WinTier tier) => Sprite(Animations + name, 700, 230, canvas =>
        tier.Title.Draw(canvas, text, new SKRect(40, 66, 660, 186), .16f));

    /// <summary>
    /// 560 by 70 matches the write node.
    /// </summary>
    private void BuildSlogan(string name, string text) => Sprite(Animations + name, 560, 70, canvas =>
        HouseStyle.WhiteText.Draw(canvas, text, new SKRect(16, 14, 544, 56)));

    /// <summary>
    /// The font size follows the height: 90 gives 84.6. BestFit lets a long amount shrink to the
    /// width.
    /// </summary>
    private static GameObject Amount(string name, float width, float height) =>
        Node(name, width, height).Has<Text>(text =>
            (text.Value, text.Font, text.FontSize, text.BestFit) = ("", FontAsset.Reference("base__font__big"),
                height * .94f, true));

    /// <summary>Sparks in a ring that fly out, one track for each.</summary>
    private static string WriteRocket(string color)
    {
        // Sixteen sparks stand 22.5 degrees apart.
        const int sparks = 16;
        var parts = new System.Text.StringBuilder("part glow glow add\n");
        var moves = new System.Text.StringBuilder("anim burst 2\n");
        moves.AppendLine("glow.scale 0:0 .12:1.4~out .5:0");
        moves.AppendLine($"glow.tint 0:{color} 1:{color}");
        for (int i = 0; i < sparks; i++)
        {
            float angle = i * 360f / sparks;
            float x = 150 * MathF.Cos(angle * MathF.PI / 180);
            float y = 150 * MathF.Sin(angle * MathF.PI / 180);
            parts.AppendLine($"part s{i} spark add");
            // Out to a radius of 150 by .55, then slightly farther while falling 50, as y points
            // down. Spark 2, at 45 degrees, goes to 106,106 and ends at 111,161.
            moves.AppendLine(
                FormattableString.Invariant(
                    $"s{i}.move 0:0,0 .55:{x:0},{y:0}~out 1:{x * 1.05f:0},{y * 1.05f + 50:0}~in"));
            // The same angle at both ends keeps the spark turned along its way out.
            moves.AppendLine(FormattableString.Invariant($"s{i}.rotate 0:{angle:0} 1:{angle:0}"));
            moves.AppendLine($"s{i}.scale 0:.2 .1:1.6 .6:1.3 1:0");
            moves.AppendLine($"s{i}.tint 0:#ffffff .4:{color} 1:{color}");
        }
        // The parts must come before the anim line that opens the movements, which is why the two
        // are collected apart.
        return parts.Append(moves).ToString();
    }
}
