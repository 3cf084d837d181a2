/*
 * Builds the top machine's page, its help booklet and the popup that shows what was won. A symbol
 * is known by its index in ReelsArt.Symbols: BuildMachineParts registers a picture under that
 * number, and Symbol refers to it by key. The table of prizes, the three reward columns and the
 * help pages all rely on the same numbering, so reordering the symbols means changing them too.
 * The reel window on the page is left empty, to be filled with reels when the machine runs.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Collection;

// This part holds the top machine.
internal sealed partial class CollectionScreen
{
    /// <summary>What three of each symbol pay on the server, in its smallest prizes.</summary>
    private static readonly string[] ThreeOfAKind =
        ["x200", "x100", "x25 + gold card pack", "x25 + 10 VIP points", "x25 + 1 hour XP boost", "x30", "x5"];

    private void BuildMachineParts()
    {
        foreach (var (id, symbol) in ReelsArt.Symbols.Index())
        {
            // The index is written with two digits, so symbol 3 becomes "collection__item__03".
            // Symbol() formats it the same way, and the two have to stay in step.
            Sprite($"collection__item__{id:00}", 160, 145, canvas => symbol.Draw(canvas, Shapes.Box(80, 71, 134, 134)));
        }
        // The three contents start hidden, and two of them hold a "coins_label" of their own, so a
        // lookup by that name has to begin at the right parent. Values 1, 2 and 3 of "ani_tp" each
        // ask for the same opening movement, and "click" set to 1 closes the popup.
        Prefab(Springing(
            PopupRoot("machine_collect").With(PrizeBoard("You win", "you",
                Node("coin").With(CoinHeap().At(0, 60), Amount("coins_label", 460, 76).At(0, -70)).Hidden(),
                Node("coins_other").With(Amount("coins_label", 460, 76).At(0, 114), OtherRewards().At(0, -36)).Hidden(),
                Node("reward_other").With(OtherRewards().At(0, 10)).Hidden())),
            "click", .5f, ("ani_tp", 1), ("ani_tp", 2), ("ani_tp", 3)));
    }

    /// <summary>
    /// Refers to the registered picture instead of drawing it again, and sets the size directly: a
    /// scale of .56 gives about 90 by 81.
    /// </summary>
    private static GameObject Symbol(int id, float scale = 1) =>
        Picture("symbol", Engine.Sprite.Reference($"collection__item__{id:00}")).Sized(160 * scale, 145 * scale)
            .Untouchable();

    private static GameObject OtherRewards()
    {
        // Three columns of 190 take 570 of the 600. The row centres its children, so those that
        // remain stay in the middle when others are hidden. The numbers 2, 3 and 4 match the gold
        // pack, VIP and XP entries of ThreeOfAKind.
        return Node("others", 600, 180).Has<HorizontalLayout>(row => row.ChildAlignment = TextAlignment.Center)
            .With(Reward("gold", 2), Reward("vip", 3), Reward("xp", 4));

        static GameObject Reward(string name, int symbol) =>
            Node(name, 190, 180)
                .With(Symbol(symbol).At(0, 20), Label("label", "", 150, 44, TextStyle.Gold.At(40)).At(0, -76));
    }

    private GameObject MachinePage()
    {
        var window = ReelsArt.Window;
        // Turns the window's centre, measured down from the top of a picture 720 high, into an
        // offset up from the middle of the screen. A centre at 300 would give 60.
        float middle = 360 - window.MidY;
        // "spin" and "stop" share one place, as do the title's prize and its hint, and the second
        // of each pair starts hidden. The reel view is masked, so symbols that roll past its edges
        // are cut off.
        return Cover("Top_Machine", PageOrder).With(
            Node("machine").With(
                Room("cabinet", "machine", ReelsArt.DrawCabinet),
                Node("rovav_view", window.Width, window.Height).At(0, middle).Has<RectMask>(),
                Arrow("left", "M0 0L100 50L0 100Z").At(-270, middle - 3),
                Arrow("right", "M100 0L0 50L100 100Z").At(270, middle - 3),
                Sparks("texiao", Glitter(640, 480, 40), Halo(260, "#806020", loops: true)).At(0, middle).Hidden(),
                Node("title").At(0, 242).With(
                    Plate("plate", 420, 58, CollectionStyle.Peacock),
                    Sparks("title_ptc", Glitter(420, 60, 24)).Hidden(),
                    Label("reward_coins", "", 380, 48, TextStyle.Gold.At(48)),
                    Label("hint", "TOP PACKS BRING SPINS", 390, 40, TextStyle.Title.At(28)).Hidden()),
                Caption("SPINS LEFT", 150, 18).At(-244, -278),
                Amount("left_count", 140, 50).At(-244, -318),
                Key("spin", "SPIN", Material.Emerald, 240, 80).At(0, -308),
                Key("stop", "STOP", Material.Ruby, 240, 80).At(0, -308).Hidden(),
                Key("btn_one_off", "PLAY ALL", Material.Sapphire, 180, 62).At(244, -308),
                Sparks("jb", CoinFountain(50), Confetti(1100, "#ffd060", 10)).At(0, 60).Hidden()),
            Key("btn_info", "?", CollectionStyle.Peacock, 66, 66).At(-588, 314),
            CloseButton("btn_close").At(588, 314),
            MachineHelp()).Hidden();
    }

    /// <summary>
    /// The name is also part of the picture's key, so each direction needs its own. The left
    /// arrow's tip is at x 100 and the right one's at x 0, so both point inwards at the middle
    /// line.
    /// </summary>
    private GameObject Arrow(string name, string outline) =>
        Drawn(name, "arrow_" + name, 34, 46, (canvas, box) => Piece.Draw(canvas, outline, box, Material.Ruby, 6));

    /// <summary>
    /// The order of the arguments sets the page names, "paytable_0" to "paytable_2", and the
    /// printed numbers. The middle page is a plain node because its table would not fit Leaf's
    /// single row of pictures.
    /// </summary>
    private GameObject MachineHelp() => Booklet("paytable", "How to play", "paytable_",
        Leaf("Every spin wins, and only the middle line counts. Three different symbols pay the basic prize, which "
            + "grows with your level. Two alike pay it twice.", Symbol(5), Symbol(1), Symbol(5)),
        Node("page").With([Reading("Three alike pay the basic prize many times", 800, 40).At(0, 208),
            .. ThreeOfAKind.Select(PayLine)]),
        Leaf("Each top pack brings three spins. PLAY ALL plays every spin you hold at once. Your cards are shown when "
            + "you leave the machine.",
            Picture("pack", Pack(150, isTop: true))));

    /// <summary>
    /// Even ids go to the left column and odd ones to the right, and the whole division id / 2
    /// picks the row. Id 5 gets x 240 and y 130 - 2 * 102 = -74. A symbol's drawing is 134 * .56 =
    /// 75 wide, so steps of 76 set three side by side almost touching.
    /// </summary>
    private static GameObject PayLine(string prize, int id) =>
        Node("line").At(id % 2 == 0 ? -220 : 240, 130 - id / 2 * 102).With(
            [.. Enumerable.Range(0, 3).Select(reel => Symbol(id, .56f).At(-176 + reel * 76, 0)),
                Reading(prize, 180, 76, 28).At(112, 0)]);
}
