using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Celebrations;

/// <summary>
/// The panel for wins of ten bets and more, with a scene for each tier, of which the game keeps one: BIG is a cheer, MEGA
/// a feast and SUPER the sky. The game puts the tier's two figures, the coins and the stars into it, and counts the
/// amount. All that flies stays behind the amount.
/// </summary>
internal sealed partial class BigWinPanel : Celebration
{
    /// <summary>The celebration's own length and a little more.</summary>
    private const float Seconds = 18.5f;

    /// <summary>When the amount is complete.</summary>
    private const float Counted = 16.5f;

    /// <summary>Where a tier's board and letters stand, y down from the middle of the screen.</summary>
    /// <param name="Amount">The room for the digits.</param>
    /// <param name="Lines">The middle of each line of the title, and the height of its letters.</param>
    /// <param name="TitleWidth">The most that a line may take.</param>
    private sealed record Layout(
        SKSize Board, float BoardY, SKSize Amount, (float Y, float Height)[] Lines, float TitleWidth, float Arch)
    {
        public SKRect Box => Shapes.Box(0, BoardY, Board.Width, Board.Height);
    }

    protected override void Build()
    {
        Template(Prefabs + "bigwin_pop_v2", Node("bigwin_pop_v2").Stretch()
            .Has<Canvas>(canvas => canvas.StillsBackdrop = true).Has<TouchLayer>()
            .With(Cheer(), Feast(), Sky()));
        BuildParticles();
    }

    /// <param name="ground">What covers the machine.</param>
    /// <param name="back">What flies far behind the board.</param>
    /// <param name="coins">Where the game puts the nearer coins.</param>
    /// <param name="light">The size of the beams behind the board.</param>
    private GameObject Scene(
        WinTier tier, Layout landscape, Layout portrait, GameObject ground, GameObject back, GameObject coins,
        float light) =>
        Node(tier.Name).Stretch().With(
            ground,
            Node("bg").Stretch().With(
                Node("btn", 4000, 4000).Has<Image>(area => area.Color = Color.Clear)
                    .Has<Engine.Button>(button => button.ShrinksWhenPressed = false),
                Node("line_animation").Scaled(light),
                Node("star_effect").Scaled(light),
                back,
                coins,
                Node("big_animation"),
                Amount("coins_h", landscape),
                Amount("coins_v", portrait)));

    private static GameObject Amount(string name, Layout layout) =>
        Node(name, layout.Amount.Width, layout.Amount.Height * 1.2f)
            .Has<Text>(text =>
            {
                (text.Value, text.FontSize, text.MinSize) = ("", layout.Amount.Height, 30);
                (text.BestFit, text.IsTouchable) = (true, false);
            })
            .At(0, 6 - layout.BoardY);

    /// <summary>The tier's figures for one orientation, and its digits.</summary>
    /// <param name="adorn">Adds what stands behind the board and the letters.</param>
    private void BuildFigures(WinTier tier, Layout layout, string orientation, Action<FigureScript> adorn)
    {
        var script = new FigureScript(Seconds);
        adorn(script);
        AddTitle(script, tier, layout);
        string figure = tier == WinTier.Mega ? "maga_win" : tier.Name + "_win";
        string name = $"{figure}_{orientation}";
        Figure(Animations + name, new Act(name, "title/open") { Text = script.Text, Pictures = script.Pictures });
        Figure($"{Animations}{name}_guang", TurnBeams($"{name}_guang", tier.Light));
        NumberFont($"base__font__{tier.Name}", tier.Amount, 110, "0123456789,");
    }

    /// <summary>It flashes when it comes, and once more when the amount is complete.</summary>
    private static void AddBoard(FigureScript script, Sprite board, Layout layout)
    {
        var place = new SKPoint(0, layout.BoardY);
        script.Add("board", board, place);
        script.AddLight("flash", "board", place);
        foreach (string part in (string[])["board", "flash"])
        {
            script.Move(part, "scale", (0, ".2,.1"), (.2f, "1.08,1.1~out"), (.34f, ".98"), (.44f, "1"));
        }
        script.Move("flash", "alpha",
            (0, ".9"), (.5f, "0"), (Counted, "0"), (Counted + .12f, ".8"), (Counted + .7f, "0"));
    }

    /// <summary>Two lights that run around the board, a side in three quarters of a second.</summary>
    private static void AddRunners(FigureScript script, Layout layout)
    {
        const float step = .75f;
        var box = layout.Box.Shrink(20);
        var corners = box.Corners();
        for (int runner = 0; runner < 2; runner++)
        {
            string part = $"runner{runner}";
            script.AddLight(part, "sparkle", default);
            var way = new List<(float, string)>();
            for (int i = 0; i * step < Seconds; i++)
            {
                var place = corners[(i + 2 * runner) % 4];
                way.Add((i * step, FormattableString.Invariant($"{place.X:0.#},{place.Y:0.#}~linear")));
            }
            script.Move(part, "move", [.. way]);
            script.Move(part, "scale", (0, "0"), (.5f, "0"), (.6f, ".9"), (Seconds, ".9"));
        }
    }

    /// <summary>A picture that springs up above the title and swings.</summary>
    private static void AddEmblem(FigureScript script, Sprite picture, SKPoint place)
    {
        script.Add("emblem", picture, place);
        script.AddLight("glint", "sparkle", place + new SKPoint(26, -20));
        script.Move("emblem", "scale", (0, "0"), (.75f, "0"), (1, "1.25~out"), (1.2f, ".94"), (1.35f, "1"));
        script.Repeat("emblem", "rotate", 1.4f, 1.8f, (0, "0"), (.45f, "4"), (1.35f, "-4"), (1.8f, "0"));
        script.Repeat("glint", "scale", 1.8f, 2.1f, (0, "0"), (.18f, "1.3"), (.42f, "0"));
    }

    private void AddTitle(FigureScript script, WinTier tier, Layout layout)
    {
        string[] lines = layout.Lines.Length == 1 ? [tier.Word + " WIN"] : [tier.Word, "WIN"];
        for (int i = 0; i < lines.Length; i++)
        {
            var line = new MovingWord(lines[i], tier.Title, layout.Lines[i].Height);
            line = line with { Height = line.Height * Math.Min(1, layout.TitleWidth / line.Width) };
            foreach (char letter in line.Letters)
            {
                var size = line.SizeOf(letter);
                script.Pictures.TryAdd(letter.ToString(), Ui(
                    $"celebration_{tier.Name}_{letter}_{size.Height}", size.Width, size.Height,
                    canvas => line.Draw(canvas, letter)));
            }
            script.Add(line, $"w{i}", new SKPoint(0, layout.Lines[i].Y), layout.Arch, .25f + .3f * i);
        }
    }

    private void BuildParticles()
    {
        const string near = Particles + "bigewin_penjinbi_jiazaizhongjian";
        Template(near, Node("coins").Stretch().With(
            EffectNode("left", near + " left", CoinStream("near", 160, 1, .9f, 3, lean: 14),
                CoinStream("turned", 160, .8f, .5f, 3, lean: 14))
                .From(-1, -1).At(130, -30),
            EffectNode("right", near + " right", CoinStream("near", 160, 1, .9f, 3, lean: -14),
                CoinStream("turned", 160, .8f, .5f, 3, lean: -14))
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
