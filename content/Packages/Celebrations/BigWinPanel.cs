using System.Text;
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Celebrations;

/// <summary>
/// The panel for wins of ten bets and more, in three tiers. The game puts the tier's two figures, the coins and the
/// stars into it, and counts the amount.
/// </summary>
internal sealed class BigWinPanel : Celebration
{
    /// <summary>The celebration's own length and a little more.</summary>
    private const float Seconds = 18.5f;

    /// <summary>Where everything stands, y down from the middle of the screen.</summary>
    private static readonly Layout Landscape = new(
        new SKSize(900, 232), 78, 112, [new SKPoint(0, -142)], [150], 34, new SKPoint(0, -268), 140, 238, 960);

    private static readonly Layout Portrait = new(
        new SKSize(690, 214), 92, 104, [new SKPoint(0, -322), new SKPoint(0, -146)], [164, 164], 26,
        new SKPoint(0, -470), 170, 244,
        640);

    private sealed record Layout(
        SKSize Board, float BoardY, float DigitHeight, SKPoint[] Lines, float[] LetterHeights, float Arch,
        SKPoint Emblem,
        float EmblemSize, float CoinsY, float TitleWidth);

    protected override void Build()
    {
        foreach (var tier in WinTier.All)
        {
            BuildTier(tier, Landscape, "heng");
            BuildTier(tier, Portrait, "shu");
            NumberFont($"base__font__{tier.Name}", tier.Amount, 110, "0123456789,");
        }
        BuildParticles();
        var panel = Node("bigwin_pop_v2").Stretch().Has<Canvas>(canvas => canvas.StillsBackdrop = true)
            .Has<TouchLayer>();
        Template(Prefabs + "bigwin_pop_v2", panel.With(
            Shade("shade").Untouchable().With(WideRays().Has<Animator>(animator => animator.Data = FadeIn())),
            Node("bg").Stretch().With(
                Node("btn", 4000, 4000).Has<Image>(area => area.Color = Color.Clear)
                    .Has<Engine.Button>(button => button.ShrinksWhenPressed = false),
                Node("line_animation"),
                Node("star_effect"),
                EffectNode("back_coins", Prefabs + "bigwin_back_coins",
                    CoinStream("far", 1100, 0, .8f, 16), CoinStream("far_side", 1100, .2f, .45f, 9),
                    CoinStream("middle", 1000, .5f, 1, 12), CoinStream("middle_side", 1000, .6f, .5f, 7))
                    .From(0, -1).At(0, -20),
                Node("big_animation"),
                Amount("coins_h", Landscape),
                Amount("coins_v", Portrait),
                Node("coin_effect_pos").Stretch())));
    }

    /// <summary>The rays come softly, as their shade does.</summary>
    private AnimatorData FadeIn() => Animator(new AnimatorData("animators/fade_in")
    {
        States = [new AnimatorState("open", .35f, new AnimatorMove("", AnimatedProperty.Alpha, (0, 0), (1, 1)))],
    });

    private static GameObject Amount(string name, Layout layout) =>
        Node(name, layout.Board.Width - 90, layout.DigitHeight * 1.2f)
            .Has<Text>(text =>
            {
                (text.Value, text.FontSize, text.MinSize) = ("", layout.DigitHeight, 30);
                (text.BestFit, text.IsTouchable) = (true, false);
            })
            .At(0, 6 - layout.BoardY);

    private void BuildTier(WinTier tier, Layout layout, string orientation)
    {
        string figure = tier == WinTier.Mega ? "maga_win" : tier.Name + "_win";
        string name = $"{figure}_{orientation}";
        Figure(Animations + name, new Act(name, "title/open")
        {
            Text = WriteTitle(tier, layout, out var pictures),
            Pictures = pictures,
        });
        Figure($"{Animations}{name}_guang", TurnBeams($"{name}_guang", tier.Light));
    }

    private string WriteTitle(WinTier tier, Layout layout, out Dictionary<string, Sprite> pictures)
    {
        string[] lines = layout.Lines.Length == 1 ? [tier.Word + " WIN"] : [tier.Word, "WIN"];
        var parts = new StringBuilder();
        var moves = new StringBuilder($"anim open {Seconds}\n".Replace(',', '.'));
        pictures = new Dictionary<string, Sprite>
        {
            ["board"] = AmountBoard(tier, layout.Board.Width, layout.Board.Height),
            ["coins"] = CoinWall(layout.Board.Width * .82f, 120),
            ["emblem"] = Ui(
                $"celebration_emblem_{tier.Name}_{layout.EmblemSize}", layout.EmblemSize, layout.EmblemSize, canvas =>
                    Sticker.DrawIcon(canvas, tier.Emblem, SKRect.Create(layout.EmblemSize, layout.EmblemSize),
                        SKColor.Parse("#ffe27a"))),
        };
        parts.AppendLine($"part emblem emblem @{layout.Emblem.X},{layout.Emblem.Y}");
        parts.AppendLine($"part glint sparkle add @{layout.Emblem.X + 26},{layout.Emblem.Y - 20}");
        parts.AppendLine($"part board board @0,{layout.BoardY}");
        parts.AppendLine($"part flash board add @0,{layout.BoardY}");
        parts.AppendLine($"part coins coins @0,{layout.BoardY + layout.Board.Height / 2 - 8}");
        float half = layout.Board.Width / 2 - 22;
        float top = layout.BoardY - layout.Board.Height / 2 + 16;
        float bottom = layout.BoardY + layout.Board.Height / 2 - 22;
        parts.AppendLine("part runner1 sparkle add");
        parts.AppendLine("part runner2 sparkle add");

        moves.AppendLine("emblem.scale "
            + MovingWord.Keys(Seconds, (0, "0"), (.75f, "0"), (1, "1.25~out"), (1.2f, ".94"), (1.35f, "1")));
        moves.AppendLine("emblem.rotate " + Swing(1.4f, 4));
        moves.AppendLine("glint.scale " + Repeat(1.8f, 2.1f, ("0", 0), ("1.3", .18f), ("0", .42f)));
        string grow = MovingWord.Keys(Seconds, (0, ".2,.1"), (.2f, "1.08,1.1~out"), (.34f, ".98"), (.44f, "1"));
        moves.AppendLine("board.scale " + grow);
        moves.AppendLine("flash.scale " + grow);
        // Once more when the amount is complete.
        moves.AppendLine("flash.alpha " + MovingWord.Keys(
            Seconds, (0, ".9"), (.5f, "0"), (16.5f, "0"), (16.62f, ".8"), (17.2f, "0")));
        moves.AppendLine("coins.scale "
            + MovingWord.Keys(Seconds, (0, "0"), (.5f, "0"), (.72f, "1.1~out"), (.9f, "1")));
        moves.AppendLine("runner1.move " + Run(half, top, bottom, 0));
        moves.AppendLine("runner2.move " + Run(half, top, bottom, 2));
        string lit = MovingWord.Keys(Seconds, (0, "0"), (.5f, "0"), (.6f, ".9"), (17, ".9"));
        moves.AppendLine("runner1.scale " + lit);
        moves.AppendLine("runner2.scale " + lit);

        for (int i = 0; i < lines.Length; i++)
        {
            AddLine(tier, lines[i], layout, i, parts, moves, pictures);
        }
        return parts.Append(moves).ToString();
    }

    /// <summary>The words of a line side by side; the space is half a letter.</summary>
    private void AddLine(
        WinTier tier, string line, Layout layout, int index, StringBuilder parts, StringBuilder moves,
        Dictionary<string, Sprite> pictures)
    {
        float height = layout.LetterHeights[index];
        float space = height * .42f;
        var words = line.Split(' ').Select(text => new MovingWord(text, tier.Title, height)).ToArray();
        float width = words.Sum(word => word.Width) + space * (words.Length - 1);
        float most = layout.TitleWidth;
        if (width > most)
        {
            height *= most / width;
            space = height * .42f;
            words = [.. words.Select(word => word with { Height = height })];
            width = words.Sum(word => word.Width) + space * (words.Length - 1);
        }
        float x = layout.Lines[index].X - width / 2;
        for (int i = 0; i < words.Length; i++)
        {
            var word = words[i];
            foreach (char letter in word.Text)
            {
                var size = word.SizeOf(letter);
                pictures.TryAdd(letter.ToString(), Ui(
                    $"celebration_{tier.Name}_{letter}_{size.Height}", size.Width, size.Height,
                    canvas => word.Draw(canvas, letter)));
            }
            word.Write(
                parts, moves, $"w{index}{i}", new SKPoint(x + word.Width / 2, layout.Lines[index].Y),
                layout.Arch, Seconds,
                .25f + .3f * (index + i));
            x += word.Width + space;
        }
    }

    /// <summary>A light that runs around the board, a side in three quarters of a second.</summary>
    /// <param name="side">Where it begins, clockwise from the upper left corner.</param>
    private static string Run(float half, float top, float bottom, int side)
    {
        const float step = .75f;
        (float X, float Y)[] corners = [(-half, top), (half, top), (half, bottom), (-half, bottom)];
        var keys = new List<(float, string)>();
        for (int i = 0; i * step < Seconds; i++)
        {
            var (x, y) = corners[(i + side) % 4];
            keys.Add((i * step, FormattableString.Invariant($"{x:0.#},{y:0.#}~linear")));
        }
        return MovingWord.Keys(Seconds, [.. keys]);
    }

    private static string Swing(float start, float degrees)
    {
        var keys = new List<(float, string)> { (0, "0"), (start, "0") };
        for (float time = start + .5f; time < Seconds; time += .9f)
        {
            keys.Add((time, FormattableString.Invariant($"{degrees:0.#}")));
            degrees = -degrees;
        }
        return MovingWord.Keys(Seconds, [.. keys]);
    }

    private static string Repeat(float start, float period, params (string Value, float After)[] keys)
    {
        var all = new List<(float, string)> { (0, keys[0].Value) };
        for (float time = start; time + period < Seconds; time += period)
        {
            all.AddRange(keys.Select(key => (time + key.After, key.Value)));
        }
        return MovingWord.Keys(Seconds, [.. all]);
    }

    private void BuildParticles()
    {
        // Before the board the coins fly at the sides, clear of the amount.
        const string near = Particles + "bigewin_penjinbi_jiazaizhongjian";
        Template(near, Node("coins").Stretch().With(
            EffectNode("left", near + " left", CoinStream("near", 160, 1, .9f, 3),
                CoinStream("turned", 160, .8f, .5f, 3))
                .From(-1, -1).At(130, -30),
            EffectNode("right", near + " right", CoinStream("near", 160, 1, .9f, 3),
                CoinStream("turned", 160, .8f, .5f, 3))
                .From(1, -1).At(-130, -30)));
        const string stars = Particles + "bigwin_xingxing_zuoshangcheng";
        Template(stars, Node("stars").With(
            EffectNode("glitter", stars, Glitter(1000, 420, 22)),
            EffectNode("left", stars + " left", Firework("rose", "#ff70c0", .9f, 3.1f)).At(-300, 90),
            EffectNode("right", stars + " right", Firework("aqua", "#70d0ff", 1.9f, 3.1f)).At(310, 60),
            EffectNode("top", stars + " top", Firework("gold", "#ffe070", 2.7f, 3.1f)).At(40, 190)));
        Effect(Particles + "big_win_jieshu_zhadian", Firework("gold", "#ffd060", 0, .1f, loops: false), LastCoins());
    }
}
