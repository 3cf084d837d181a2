/*
 * Builds the popups around the machine's features: the starts of free spins, coin tower and wheel,
 * and the prizes won in them. Apart from the wheel's start panel they go through Popup, which sets
 * a crest, a heading and the given parts on a board; Prize calls it with an amount and a COLLECT
 * button for those that pay. Places are counted from the middle of the board with y upwards, so
 * crest and heading follow from the board's height.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.VovaFravo.VovaFravoLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.VovaFravo;

/// <summary>
/// The popups. The game lets light run over their parts "1" (heading), "di" (board) and "3" (amount).
/// </summary>
internal sealed class VovaFravoPopups() : MachinePackageV1("VovaFravo", Base)
{
    private const float Width = 520;
    /// <summary>
    /// Higher than the layers of the tower panel, 20, and of the wheel panel, 200, whose prizes
    /// these popups announce.
    /// </summary>
    private const int Order = 210;
    /// <summary>
    /// Taken off on all four sides: a title of 500 by 120 leaves 480 by 100, for the ribbon and for
    /// the tier plates alike.
    /// </summary>
    private const float TitleMargin = 10;

    private static readonly SKSize Title = new(500, 120);

    protected override void Build()
    {
        // Laughing gets the same height as the board, which keeps the figure 186 above its upper
        // edge: at 376 here, and at 446 in the next popup, whose board is 520 high.
        Prefab(Popup("trigger_free_single", "CONGRATULATIONS", 380, Laughing(380),
            [.. FreeSpins(60), CabinetButton("start", "START").At(0, -126)]));
        Prefab(Popup("trigger_free_double", "CONGRATULATIONS", 520, Laughing(520),
        [
            .. FreeSpins(130),
            Node("3").At(0, -62).With(
                Picture("statesman", Symbol(Texture("added_statesman"), 96, 114, ReelSet[3])).At(-170, 0),
                Label("Text", "0", 120, 84, TextStyle.Gold.At(78)).At(-52, 0),
                Line("added", "STATESMEN", 220, 26).At(124, 18),
                Line("where", "JOIN THE REELS", 220, 20).At(124, -20)),
            CabinetButton("start", "START").At(0, -192),
        ]));
        // The crests get 360 because Prize makes its boards that high; change the two together.
        Prefab(WithBeams(Prize("statement_free", "YOU HAVE WON", "IN THE FREE GAME", Laughing(360))));
        Prefab(WithBeams(
            Prize("wheel_collect_panel", "CONGRATULATIONS", "YOU HAVE WON", Crest("chest", Chests.Open, 360))));
        Prefab(WithBeams(Prize("jackpot_coins_collect_panel", "WOW!", "THE TOWER PAYS", Towers(360))));
        Prefab(WithFireworks(
            Prize("wheel_jackpot_collect_panel", "JACKPOT", "THE WHEEL PAYS THE JACKPOT", Laughing(360))));
        Prefab(WithFireworks(Prize("jackpot_collect_panel", "JACKPOT", "THE TOWER PAYS THE JACKPOT", Towers(360))));
        // These have the size and lettering of a headline, on a plate in the tier's colour instead
        // of the ribbon. No popup here places them.
        foreach (string tier in JackpotPlate.FourTiers)
        {
            Sprite("rovav__vovafravo__base__popup__wheel__" + tier, Title.Width, Title.Height, canvas =>
            {
                Theme.Cabinet.DrawPlate(canvas, SKRect.Create(Title).Shrink(TitleMargin), JackpotPlate.ColorOf(tier));
                DrawTitle(canvas, tier.ToUpperInvariant());
            });
        }

        // The range 4..9 gives the five letters 4 to 8. With place counted from 0, (place - 2) *
        // 92 puts them at -184, -92, 0, 92 and 184, centred on the board.
        Prefab(Popup("jackpot_game_start", "COIN TOWER", 440, Towers(440),
        [
            Line("respins", "5 RESPINS CLIMB THE TOWER", 480, 28).At(0, 112),
            .. LetterSet[4..9].Select((letter, place) =>
                Picture("letter", Symbol(Texture($"word_{place}"), 88, 100, letter)).At((place - 2) * 92, 16)),
            Line("word", "SPELL IT TO WIN THE GRAND", 480, 24).At(0, -66),
            CabinetButton("start", "START").At(0, -152),
        ]));
        // Does not go through Popup: the board is named "board" and gets no light, and Order is
        // not applied.
        Prefab(Shade("wheel_start_panel").With(
            CabinetBoard("board", Width, 330),
            Headline("WHEEL BONUS").At(0, 190),
            Band(.62f, 98).At(0, 10),
            Line("line", "THE BAND BRINGS THE WHEEL", 480, 26).At(0, -122)));
    }

    /// <summary>The five marchers side by side.</summary>
    internal static GameObject Band(float scale, float spacing) =>
        Node("band").With([.. Enumerable.Range(1, 5).Select(number =>
            Actor($"marcher_{number}", Marchers.KeyOf(number), $"ditujuese_{number}")
                .Scaled(scale).At((number - 3) * spacing, 0))]);

    /// <summary>For the headings of screens that stay open, where a light that keeps passing would distract.</summary>
    internal static GameObject WithoutGlint(GameObject heading)
    {
        // Changes the heading it is given and returns the same object, so that the call can stand
        // inside a longer expression.
        heading.Get<Image>()!.Material = null;
        return heading;
    }

    private static GameObject Laughing(float height) =>
        Actor("statesman", Statesman.Key, "statesman_laugh").At(0, height / 2 + 186);

    /// <summary>
    /// The material goes on the picture's own Image, so the node must have one. Boards and amounts
    /// get the faint .25, the words of a heading .7.
    /// </summary>
    private static GameObject Glinting(GameObject picture, float strength = .25f)
    {
        picture.Get<Image>()!.Material =
            new(MaterialEffect.Flash)
            {
                ["_Speed"] = 1.2f,
                ["_Width"] = .16f,
                ["_Pause"] = 2,
                ["_Strength"] = strength,
            };
        return picture;
    }

    /// <summary>
    /// The words are a picture of their own, so that the light runs over them and not over the ribbon.
    /// </summary>
    private GameObject Headline(string text)
    {
        var sign = Sign(Texture("popup_sign"), Theme, Title.Width - 2 * TitleMargin, Title.Height - 2 * TitleMargin,
            (_, _) => { });
        // Named after its words alone, so popups with the same heading ask for the same picture,
        // which is drawn alike for them.
        var words = Sprite(Texture("title_" + text), Title.Width, Title.Height, canvas => DrawTitle(canvas, text));
        return Picture("sign", sign).With(Glinting(Picture("1", words), .7f)).Untouchable();
    }

    /// <summary>
    /// Leaves 40 units at the sides and 29 above and below, so the letters have 420 by 62.
    /// </summary>
    private void DrawTitle(SKCanvas canvas, string text) =>
        Theme.Letters.DrawByInk(canvas, text, SKRect.Inflate(SKRect.Create(Title), -40, -29));

    private GameObject Towers(float height) => Crest("towers", new Motif((canvas, box) =>
    {
        // From the outside in, as offset from the middle and distance from the upper edge. The
        // columns are 84 wide but stand 58 or 72 apart, so they overlap, and the tallest must come
        // last to stand in front.
        foreach (var (x, top) in ((float, float)[])[(-130, 150), (130, 130), (-72, 80), (72, 60), (0, 0)])
        {
            Money.DrawTower(canvas, new SKRect(box.MidX + x - 42, box.Top + top, box.MidX + x + 42, box.Bottom),
                Material.Gold, (int)top);
        }
    }), height);

    /// <summary>
    /// The picture keeps its size whatever the height, which only moves it. At 360 its middle is at
    /// 346 and its foot at 221, hidden by the ribbon, which reaches from 150 to 250.
    /// </summary>
    private GameObject Crest(string name, Motif motif, float height) =>
        Picture(name, Sprite(Texture("crest_" + name), 380, 250, motif)).At(0, height / 2 + 166);

    /// <summary>
    /// Plural and singular lie in the same place with the singular hidden, so that one can be
    /// swapped for the other when a single spin is won.
    /// </summary>
    private GameObject[] FreeSpins(float y) =>
    [
        Node("2").At(0, y).With(Label("Text", "0", 400, 130, TextStyle.Gold.At(130))),
        Picture("words", Words(Texture("free_spins"), "FREE SPINS", 420, 70)).At(0, y - 92),
        Picture("word", Words(Texture("free_spin"), "FREE SPIN", 420, 70)).At(0, y - 92).Hidden(),
    ];

    private GameObject Prize(string name, string heading, string line, GameObject crest)
    {
        var amount = Amount("3", "Text", 14, Width - 40);
        return Popup(name, heading, 360, crest,
        [
            Line("line", line, 480).At(0, 100),
            Glinting(amount[0]),
            amount[1],
            CabinetButton("collect", "COLLECT").At(0, -112),
        ]);
    }

    /// <param name="crest">Rises behind the heading.</param>
    private GameObject Popup(string name, string heading, float height, GameObject crest, GameObject[] parts)
    {
        // Crest first, then heading, then parts: later children are drawn over earlier ones.
        var popup = FeaturePopup(
            name, "bg", "di", Width, height, [crest, Headline(heading).At(0, height / 2 + 20), .. parts]);
        // Finds the board by the name "di" that it was given above, so the two must stay the same.
        Glinting(popup.Part("di"));
        popup.StillingLayer(Order);
        return popup;
    }
}
