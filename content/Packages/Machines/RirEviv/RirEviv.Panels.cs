/*
 * Builds the panels of a respin series as trees of nodes and hands each finished tree to Prefab.
 * Sprites are painted under keys along the way; where a result is thrown away, the call is there
 * for the picture it leaves under its key. Parts that begin hidden or scaled to zero show nothing
 * until other code changes them. BuildPanels calls BuildCounter itself, while BuildPick needs a
 * call of its own.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.RirEviv;

// The panels of a series, its counter and its pick of boxes.
internal sealed partial class RirEviv
{
    /// <summary>
    /// The highest number that BuildPick paints; it makes a lit and a dim picture for each from 1
    /// up to this.
    /// </summary>
    private const int MostExtraRespins = 4;

    /// <summary>
    /// Painted on first use and then kept, as two panels show it through Spotlit. The oval leaves
    /// at least 54 free on each side for its soft edge.
    /// </summary>
    private Sprite Spotlight => field ??= Sprite(Texture("spotlight"), 440, 260, canvas =>
    {
        using var light = Paints.Soft(SKColor.Parse("#f0fff0b0"), 26);
        canvas.DrawOval(220, 130, 140, 76, light);
    });

    private void BuildPanels()
    {
        // One picture for each tier, under a key that ends in the tier's name. Panels below start
        // with names[0], so Tiers must not be empty.
        Sprite[] names =
            [.. Tiers.Select(
                tier => Loud(Prefix + "base__freespin__" + tier, tier, 400, 120, JackpotPlate.ColorOf(tier)))];
        BuildCounter();

        // The clear image gives the button an area of 760 by 520 that takes taps without being
        // seen. Untouchable with exceptItself keeps the parts on top from catching them.
        var start = Node("mighty_image", 760, 520).Has<Image>(area => area.Color = Color.Clear).Has<Engine.Button>()
            .With(
                CabinetBoard("board", 600, 340),
                Heading("heading", "WALLET RESPINS").At(0, 190),
                Spotlit().At(0, 36),
                Line("line", "ONE RESPIN FOR EVERY WALLET", 540).At(0, -92),
                Picture("start", Loud(Texture("tap"), "tap to start", 340, 62, Material.Ruby)).At(0, -136));
        Prefab(Shade("respin_start").With(start.Untouchable(exceptItself: true).Scaled(0)));

        // The amount's label and the jackpot picture share one place and both begin hidden, so
        // they are meant to be shown one at a time.
        Prefab(Shade("allreplaceby").With(Node("info_replaceby_bg").At(0, 1000).Scaled(0).With(
            CabinetBoard("board", 660, 280),
            Heading("heading", "MYSTERY PRIZE").At(0, 160),
            Line("line", "EVERY MYSTERY WALLET HOLDS", 560).At(0, 70),
            Picture("wallet", Sprite(Texture("mystery"), 200, 156, RirEvivLook.Mystery)).At(-210, -40),
            Label("text_replaceby", "", 380, 130, TextStyle.Gold.At(120)).At(100, -40).Hidden(),
            Picture("jackpot_replaceby", names[0]).At(100, -40).Hidden())));

        Prefab(WithBeams(Panel("wheelactivated", 600, 300,
            Heading("heading", "TWENTY WALLETS!").At(0, 170),
            Spotlit().At(0, 16),
            Line("line", "THE PRIZE STRIP MULTIPLIES THEM ALL", 570).At(0, -116))));

        Loud(Prefix + "base__wheel__wheelresultpop__3x", "3x", 320, 190, Material.Ruby);
        Prefab(WithBeams(Panel("wheelresultpop", 560, 290,
            Heading("heading", "ALL WALLETS PAY").At(0, 166),
            Picture("rewardsinfo", Loud(Prefix + "base__wheel__wheelresultpop__2x", "2x", 320, 190, Material.Ruby))
                .At(0, -14))));

        Prefab(WithBeams(
            Panel("respin_settlement", 580, 230,
                [Heading("heading", "RESPINS WIN").At(0, 136), .. Amount("plate", "Text", -16)])));
        Prefab(WithFireworks(Panel("respin_settlement_jackpot", 580, 330,
        [
            Heading("heading", "JACKPOT").At(0, 186),
            Picture("jackpottype", names[0]).At(0, 56),
            .. Amount("plate", "Text", -76),
        ])));
    }

    /// <summary>The dancer is as green as the boards, so on them he stands in a light.</summary>
    private GameObject Spotlit() => Node("stage").With(
        Picture("spotlight", Spotlight), Actor("dancer", DancerKey, "party"));

    /// <summary>It covers the title.</summary>
    private void BuildCounter()
    {
        var sign = Sign(Texture("counter"), Theme, TitleSpot.Width, TitleSpot.Height, (_, _) => { });
        // The gaps between the words fit the labels: from the left of this picture, the first
        // number stands at 150 + 18 = 168, between RESPIN (up to 130) and OF (from 200), and the
        // second at 266. Words and labels must move together.
        var words = Sprite(Texture("counter_words"), 300, 40, canvas =>
        {
            Theme.PlainWords.Draw(canvas, "RESPIN", SKRect.Create(6, 7, 124, 26));
            Theme.PlainWords.Draw(canvas, "OF", SKRect.Create(200, 11, 34, 18));
        });
        Prefab(Node("respin_remaining").With(Picture("bg", sign).At(0, TitleSpot.Y).With(
            Picture("Image", words),
            Label("left", "0", 56, 46, TextStyle.Gold.At(42)).At(18, 0),
            Label("count", "6", 56, 46, TextStyle.Gold.At(42)).At(116, 0),
            Label("amount", "0", 300, 46, TextStyle.Gold.At(42)).Hidden())).Untouchable());
    }

    private void BuildPick()
    {
        const string pictures = Prefix + "base__respin__";
        float[] places = [-230, 0, 230];
        // The cabinet's Reach is the margin on each side: with 110 by 100, as in Billfold, the
        // field runs from x 110 to 850 and the board is 960 by 520.
        var field = SKRect.Create(Theme.Cabinet.Reach.Width, Theme.Cabinet.Reach.Height, 740, 320);
        Sprite Board(string key, Cabinet cabinet) =>
            Sprite(key, field.Right + field.Left, field.Bottom + field.Top, canvas => cabinet.DrawBoard(canvas, field));

        Board(pictures + "freerespincount_bg", Theme.Cabinet with { Field = Material.Aqua });
        foreach (var (look, leather, letters) in (ReadOnlySpan<(string, Material, Lettering)>)
            [("respinlight_", Money.Green, Theme.LoudWords(Material.Ruby)),
                ("respin_", Material.Iron.Darker(.25f), Theme.PlainWords)])
        {
            Sprite(pictures + look + "freespins", 190, 50,
                canvas => letters.DrawByInk(canvas, "RESPINS", SKRect.Create(14, 10, 162, 30)));
            foreach (int number in Enumerable.Range(1, MostExtraRespins))
            {
                Sprite($"{pictures}{look}{number}", 220, 200, canvas =>
                {
                    // Only the lit look is green, so the comparison picks it out for the fan. The
                    // patch is painted afterwards and hides the root of the notes.
                    if (leather == Money.Green)
                    {
                        Money.DrawFan(canvas, new SKPoint(110, 104), 104, -48, 48, -18, 18);
                    }
                    Money.DrawPatch(canvas, Shapes.Box(110, 114, 176, 116), leather, 20);
                    letters.DrawByInk(canvas, $"+{number}", Shapes.Box(110, 112, 124, 76));
                });
            }
        }
        var box = Sprite(Texture("box"), 210, 200, DrawBox);
        // The won nodes begin empty, at the same x as the boxes. The boxes give Floating 1.6, 1.9
        // and 2.2, so that they don't move in step.
        Prefab(Shade("spin_additional").With(Picture("frame", Board(Texture("pick_board"), Theme.Cabinet)).With(
            Heading("selectnum", "PICK EXTRA RESPINS", 560).At(0, 180),
            Heading("youhavewon", "YOU HAVE WON", 560).At(0, 180).Hidden(),
            Node("select").With([.. places.Select((x, index) =>
                Node($"box_{index}").At(x, -20)
                    .With(Floating(Picture($"pick_{index}", box).Has<Engine.Button>(), 5, 1.6f + index * .3f)))]),
            Node("youwon").With([.. places.Select((x, index) => Node($"won_{index}").At(x, -10))]))));
    }

    /// <summary>A leather jewel case with a brass clasp.</summary>
    private static void DrawBox(SKCanvas canvas)
    {
        Rays.DrawGlow(canvas, new SKPoint(105, 100), 100, SKColor.Parse("#ffe070"));
        // Body and lid overlap from y 80 to 99. The gold band then covers the lid's lower edge,
        // and the clasp and its diamond lie on top.
        Money.DrawPatch(canvas, Shapes.Box(105, 128, 168, 96), Money.Plum.Darker(.12f), 16);
        Money.DrawPatch(canvas, Shapes.Box(105, 66, 184, 66), Money.Plum, 26);
        Piece.Draw(canvas, Shapes.Box(105, 96, 188, 13), Material.Gold, 4, 6);
        Piece.Draw(canvas, Shapes.Box(105, 104, 62, 62), Material.Gold, 7, 16);
        Money.DrawDiamond(canvas, Shapes.Box(105, 105, 48, 44));
    }

    /// <summary>
    /// The words keep a margin of .15 of the height on three sides and .22 below: 400 by 120 gives
    /// a box from (18, 18) to (382, 93.6). The invariant upper case keeps the letters from varying
    /// with the system's language.
    /// </summary>
    private Sprite Loud(string key, string words, float width, float height, Material rim) =>
        Sprite(key, width, height, canvas =>
            Theme.LoudWords(rim)
                .DrawByInk(canvas, words.ToUpperInvariant(),
                    new SKRect(height * .15f, height * .15f, width - height * .15f, height * .78f)));
}
