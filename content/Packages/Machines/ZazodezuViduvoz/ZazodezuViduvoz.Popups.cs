/*
 * Builds the windows and words that cover the game: the start of the respins, the opened coffer, a
 * jackpot win, and the announcements around the free spins. BuildPopups is the entry and calls
 * BuildFreeWords and BuildCofferPopup for the larger pieces. Sprites, fonts and animation figures
 * are registered under keys, and the prefabs then use those keys, so a figure is made before the
 * nodes that show it. Within a node, later children lie over earlier ones.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Celebrations;
using static Rovav.Content.Packages.Machines.ZazodezuViduvoz.ZazodezuViduvozLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.ZazodezuViduvoz;

internal sealed partial class ZazodezuViduvoz
{
    private void BuildPopups()
    {
        BuildFreeWords();
        // The number stands at -5, 59 over a comet at 0, 64, because the comet's heart is a little
        // left of and below its picture's middle. Move the two together.
        Prefab(Shade("respinstart").With(Node("frame").With(
            CabinetBoard("board", 620, 330),
            Heading("heading", "COMET RESPINS", 520).At(0, 190),
            Picture("captain", Sprite(Texture("captain"), 230, 270, Crew.Whole)).At(-330, -50),
            Picture("comet", Symbol(Texture("large_comet"), 184, 150, Comet)).At(0, 64),
            Label("respins", "3", 80, 76, TextStyle.Button.At(66)).At(-5, 59),
            Line("line", "EVERY NEW COMET BRINGS", 460, 22).At(20, -30),
            Line("line_2", "ALL THREE RESPINS BACK", 460, 22).At(20, -62),
            CabinetButton("start", "START").At(0, -134))));

        BuildCofferPopup();

        // ToList makes the titles and awards of all the tiers here and now. The panel below shows
        // only the first pair; the others exist under keys that end in their tier.
        var tiers = JackpotPlate.FourTiers.Select(tier => (
            Title: JackpotSign($"{Prefix}base__{tier}", tier),
            Award: Sprite($"{Prefix}base__jackpot__awarden_{tier}", 560, 130,
                canvas => DrawAward(canvas, SKRect.Create(560, 130), tier))))
            .ToList();
        Prefab(WithFireworks(Panel("jackpot", 580, 380,
        [
            Picture("Type", tiers[0].Title).At(0, 214),
            Picture("progressive_awarde", tiers[0].Award).At(0, 92),
            .. Amount("plate", "win_coins", -34),
            CabinetButton("Collect", "COLLECT").At(0, -140),
        ])));
    }

    /// <summary>The game lets it sink in for a second and a half.</summary>
    private void BuildCofferPopup()
    {
        const string key = Prefix + "animation__coffer";
        // The layers of the coffer are all painted into this box on pictures of 270 by 204, which
        // leaves a margin of 10 on each side. Having one size and one box, they fit over each
        // other without offsets.
        var box = SKRect.Create(10, 10, 250, 184);
        Figure(key, Acts(
            Coffer.Clips,
            [Layer("open", Coffer.DrawLid), Layer("gold", Coffer.DrawGold), Layer("shut", Coffer.DrawShutLid)],
            "coffer:open"));
        // The actor finds its animation by the key, so it comes after the Figure call that
        // registers it.
        var lid = Actor("lid", key, "coffer");
        lid.Get<Engine.Figure>()!.StartsLooping = false;
        // The coins stand between the lid and the front in the list, so they rise from behind the
        // coffer's front wall. One thrown straight up at the top speed of 580 against a pull of
        // 1500 climbs 580 * 580 / 3000, about 112, before it falls.
        Prefab(WithBeams(Panel("collectwin", 580, 440,
        [
            Heading("heading", "THE COFFER OPENS", 540).At(0, 244),
            Node("coffer").At(0, 100).With(
                lid,
                EffectNode("leaping_coins", Prefix + "particle__coffer", new Engine.ParticleData("coins")
                {
                    Sprite = CoinPicture(46),
                    AddsLight = false,
                    // The first coins leap when the lid has sprung open.
                    Bursts = [new(1.7f, 12), new(1.95f, 12)],
                    Duration = 2.3f,
                    Loops = true,
                    Life = new(.8f, 1.2f),
                    Area = new(130, 10),
                    IsBox = true,
                    Direction = new(50, 130),
                    Speed = new(300, 580),
                    Gravity = new(0, -1500),
                    Scale = new(.6f, 1.1f),
                    ColorOverLife = [Engine.Color.White, Engine.Color.White, Engine.Color.White with { A = 0 }],
                    Spin = new(-360, 360),
                }).At(0, 20),
                Picture("front", Layer("front", (canvas, place) => Coffer.DrawFront(canvas, place, hasStar: true)).Picture)
                    .Untouchable()),
            .. Amount("plate", "win_coins", -64),
            CabinetButton("Collect", "COLLECT").At(0, -166),
        ])));

        (string Name, Engine.Sprite Picture) Layer(string name, Action<SKCanvas, SKRect> draw) => (name, Sprite(
            Texture("coffer_" + name), box.Right + 10, box.Bottom + 10, canvas => draw(canvas, box)));
    }

    /// <summary>The words that cross the screen when free spins begin and end, on a strip of the ship's window.</summary>
    private void BuildFreeWords()
    {
        // Both announcements below share this band and the digits, so a change to either shows at
        // the beginning and at the end of the free spins.
        const string band = Prefix + "animation__free_band";
        // The names band and beams are how the sweep finds its pictures, so they have to match the
        // parts of that clip.
        Figure(band, new Act("youwon", "band/sweep")
        {
            Pictures =
            {
                ["band"] = Sprite(Texture("free_band"), 200, 420, DrawBand),
                ["beams"] = Sprite(Texture("free_light"), 512, 512, canvas =>
                    Rays.DrawGlow(canvas, new SKPoint(256, 256), 250, SKColor.Parse("#60ff50d0"))),
            },
        });
        // The typeface of the words has a stroke through its 0.
        var digits = NumberFont(
            Prefix + "font__free", Theme.Letters with { Typeface = Fonts.Lilita, Spacing = .08f }, 110, "0123456789,");
        // The beginning takes two lines of words and the end takes one.
        Prefab(FreeGameWords.Trigger(band, digits, Word("youhavewon", "YOU HAVE WON"), Word("freespin", "FREE SPINS")));
        Prefab(FreeGameWords.Statement(band, digits, Word("totalwin", "TOTAL WIN")));

        // The name serves both the node and the texture, so every word needs a name of its own.
        GameObject Word(string name, string text) =>
            Picture(name, Words(Texture("free_" + name), text, 680, 104)).Untouchable();
    }

    /// <summary>It is drawn out to the width of the screen, so all in it is level.</summary>
    private static void DrawBand(SKCanvas canvas)
    {
        using var space = Paints.VerticalGradient(
            20, 400, SKColor.Parse("#f0140838"), SKColor.Parse("#e0481070"), SKColor.Parse("#f0140838"));
        canvas.DrawRect(0, 18, 200, 384, space);
        // Side -1 gives the upper edge and 1 the lower: the plates are centred at y 20 and 400,
        // the tubes at y 42 and 378.
        foreach (int side in (int[])[-1, 1])
        {
            // The plate is 240 wide on a picture of 200, so its bevelled ends fall outside. If
            // they showed, they would be smeared when the band is stretched.
            Piece.Draw(canvas, Shapes.Box(100, 210 + side * 190, 240, 26), Material.Pearl, 7);
            using var tube = Paints.Soften(Paints.Stroke(SKColor.Parse("#ff80e0"), 5), 1.5f);
            canvas.DrawLine(0, 210 + side * 168, 200, 210 + side * 168, tube);
        }
    }

    /// <summary>The comet that has won, between two planets.</summary>
    private void DrawAward(SKCanvas canvas, SKRect box, string tier)
    {
        // In a box 560 wide the planets stand at x 110 and 450. Their rings reach at most 1.74 *
        // 38, about 66, from there, so the left one ends near 176 and stays clear of the comet's
        // box, which starts at 205.
        Planet.Amber.Draw(canvas, new SKPoint(box.MidX - 170, box.MidY), 38);
        Planet.Violet.Draw(canvas, new SKPoint(box.MidX + 170, box.MidY), 38);
        SymbolArt.Draw(canvas, WithJackpot(Comet, tier), Theme, Shapes.Box(box.MidX, box.MidY, 150, box.Height));
    }
}
