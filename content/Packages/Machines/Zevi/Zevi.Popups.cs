/*
 * Makes the popups in two halves that must fit each other: Popups yields the game objects with the
 * live texts and buttons, and BuildPopupFigures paints the boards that appear under them.
 * Announcing is for popups that start or extend a round, Paying for those that show a sum won.
 * Board joins a frame, a heading and a picture from Inside with the moves in BoardClips. Texts and
 * pictures meet only through matching positions, so a plate moved in one half has to be moved in
 * the other.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.Zevi.ZeviLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.Zevi;

// Each popup is a small temple that the game creates as a figure, under the texts and the button of its template.
internal sealed partial class Zevi
{
    /// <summary>The game shows the boards of prizes at this scale.</summary>
    private const float PrizeScale = .91f;

    /// <summary>
    /// The heading waits until the board is almost up, and at the end it leaves first. In the loop
    /// the two bolts strike half a round apart. Start and loop each mirror the right bolt for
    /// themselves.
    /// </summary>
    private const string BoardClips = """
        part board   board
        part inside  inside
        part heading heading @0,-230
        part shine   heading add @0,-230
        part left    bolt    add @-310,-40
        part right   bolt    add @310,-40
        anim start .5
          board.scale   0:.2 .6:1.06~out 1:1
          board.alpha   0:0 .3:1
          inside.scale  0:.2 .6:1.06~out 1:1
          inside.alpha  0:0 .4:1
          heading.scale .4:0 .8:1.15~out 1:1
          left.alpha    .4:0 .5:1 .7:.3 .8:1 1:0
          right.alpha   .4:0 .5:1 .7:.3 .8:1 1:0
          right.scale   0:-1,1
        anim loop 1.2 loop
          shine.alpha   wave 0 .4
          left.alpha    .2:0 .24:.9 .3:.2 .34:.8 .45:0
          right.alpha   .7:0 .74:.9 .8:.2 .84:.8 .95:0
          right.scale   0:-1,1
        anim end .6
          board.alpha   .5:1 1:0
          inside.alpha  .5:1 .85:0
          heading.scale .3:1 .45:1.1 .8:0~in
        """;

    /// <summary>
    /// The free area inside the frame. Each inside picture has exactly this size, and the board
    /// adds the frame's reach around it.
    /// </summary>
    private static readonly SKSize Field = new(500, 380);

    private IEnumerable<GameObject> Popups()
    {
        // The button and the number are children of bg, so their places count from its middle, 150
        // below that of the popup.
        yield return Announcing("free_spin_start", Spins(), CabinetButton("start", "START").At(0, -130));
        yield return Announcing("free_spin_extra", Spins());
        yield return Announcing("respin_spin_start", CabinetButton("start", "START").At(0, -130));
        // These three parts stand side by side as one line, "IN 10 FREE SPINS", from about -138 to
        // 144. A change to one width means moving its neighbours.
        yield return Paying(
            "free_spin_end",
            Line("in", "IN", 58, 22).At(-109, -53),
            Label("freecount", "10", 60, 46, TextStyle.Gold.At(38)).At(-58, -52),
            Line("spins", "FREE SPINS", 176, 22).At(56, -53));
        yield return Paying("respin_spin_end");
        // With adds the content node after bg, so it is moved to the front of the order to be
        // drawn behind the texts and the button.
        var jackpot = Paying("jackpot_end").With(Node("content"));
        jackpot.Part("content").SetAsFirstSibling();
        yield return WithFireworks(jackpot);

        // Each call makes a new label, because two popups need one and an object can have only one
        // parent.
        static GameObject Spins() => Label("freecount", "10", 400, 170, TextStyle.Gold.At(160)).At(0, 74);
    }

    /// <summary>It stands low and its shade is thin, so that the god is seen throwing his bolt.</summary>
    private static GameObject Announcing(string name, params GameObject[] parts)
    {
        var popup = Shade(name).With(Node("bg").At(0, -150).With(parts));
        // This replaces the colour that Shade gave the image with a dark blue at .35 alpha.
        popup.Get<Image>()!.Color = new Color(0, 0, .08f, .35f);
        return popup;
    }

    /// <summary>
    /// The sum has to lie on the plate painted at y 166. The field's middle is at 190, so the plate
    /// is 24 above it, and the scale turns that into 21.84. The caller's parts come after the sum
    /// and the button.
    /// </summary>
    private GameObject Paying(string name, params GameObject[] parts) => Shade(name).With(Node("bg").With(
    [
        Label("coins", "0", 390, 70, TextStyle.Gold.At(62)).At(0, 24 * PrizeScale),
        CabinetButton("collect", "COLLECT", height: 70).At(0, -124),
        .. parts,
    ]));

    private void BuildPopupFigures()
    {
        // One picture serves both boards that show a plain win, as nothing in it depends on the
        // round.
        var won = Inside("won", DrawWon);
        Figure(Figures + "fg_popup",
        [
            .. Board("fg", "FREE SPINS", Inside("free", (canvas, x) => Say(canvas, "WILD LINES PAY DOUBLE", x, 226))),
            .. Board("retrigger", "FREE SPINS", Inside("more", (canvas, x) =>
                Theme.Letters.DrawByInk(canvas, "MORE SPINS", Shapes.Box(x, 268, 420, 70))), "end"),
            .. Board("respin_1", "HOLD & SPIN", Inside("orbs", (canvas, x) =>
            {
                // The orbs stand 152 apart and are 140 wide, which leaves 12 between them. The
                // index less 1 puts the second in the middle.
                foreach (var (index, orb) in ((MachineSymbol[])[Carrying(Orb, "major"), ReelSet[13], Roller]).Index())
                {
                    SymbolArt.Draw(canvas, orb, Theme, Shapes.Box(x + (index - 1) * 152, 100, 140, 140));
                }
                Say(canvas, "ALL ORBS STAY", x, 204);
                Say(canvas, "EACH NEW ONE BRINGS 3 RESPINS", x, 244);
            })),
        ]);
        // Each tier gets a board whose acts bear its name, such as grand_start and grand_loop,
        // with a plate in the tier's colour.
        Figure(Figures + "end_popup",
        [
            .. Board("respin", "HOLD & SPIN", won),
            .. Board("freegame", "FREE SPINS", won),
            .. JackpotPlate.FourTiers.SelectMany(tier => Board(tier, "JACKPOT", Inside(tier, (canvas, x) =>
            {
                Theme.LoudWords(JackpotPlate.ColorOf(tier)).DrawByInk(
                    canvas, tier.ToUpperInvariant(), Shapes.Box(x, 62, 380, 84));
                Theme.Cabinet.DrawPlate(canvas, Shapes.Box(x, 166, 450, 88), JackpotPlate.ColorOf(tier));
            }))),
        ]);

        // The plate stays empty because the sum is a live label that Paying puts over it.
        void DrawWon(SKCanvas canvas, float x)
        {
            Theme.Letters.DrawByInk(canvas, "YOU HAVE WON", Shapes.Box(x, 64, 430, 56));
            Theme.Cabinet.DrawPlate(canvas, Shapes.Box(x, 166, 450, 88), Material.Ebony);
        }

        void Say(SKCanvas canvas, string line, float x, float y) =>
            Theme.PlainWords.Draw(canvas, line, Shapes.Box(x, y, 450, 24));
    }

    /// <param name="draw">Gets the x of the field's middle.</param>
    private Sprite Inside(string name, Action<SKCanvas, float> draw) =>
        Sprite(Texture("inside_" + name), Field.Width, Field.Height, canvas => draw(canvas, Field.Width / 2));

    /// <summary>
    /// Each board has start and loop; further clips are named by the caller. Board("retrigger",
    /// ..., "end") therefore also gives retrigger_end.
    /// </summary>
    private Act[] Board(string name, string heading, Sprite inside, params string[] moreClips)
    {
        var reach = Theme.Cabinet.Reach;
        // The frame reaches equally far on opposite sides, so the field stays in the middle of the
        // picture and the inside lines up without an offset. All boards use one texture name,
        // since the drawing is the same for each.
        var board = Sprite(
            Texture("popup_board"), Field.Width + 2 * reach.Width, Field.Height + 2 * reach.Height, canvas =>
            Theme.Cabinet.DrawBoard(canvas, SKRect.Create(reach.Width, reach.Height, Field.Width, Field.Height)));
        // The heading is part of the texture name, so different headings get different names and
        // equal ones share theirs.
        var sign = Sign(Texture("heading_" + heading), Theme, 400, 80, (canvas, box) =>
            Theme.Letters.DrawByInk(canvas, heading, box));
        return Acts(
            BoardClips,
            [("board", board), ("inside", inside), ("heading", sign), ("bolt", Bolt(4))],
            [.. ((string[])["start", "loop", .. moreClips]).Select(clip => $"{name}_{clip}:{clip}")]);
    }
}
