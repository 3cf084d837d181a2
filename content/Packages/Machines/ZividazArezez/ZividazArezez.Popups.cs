/*
 * Builds the panels that announce and sum up the free games and the fire jackpot, with the cacti
 * and pears that spring up beside them. BuildPopups makes them all: StartPanel and Statement fill
 * in GrillPanel, which gives each panel its shade, board and heading, and WithBeams or
 * WithFireworks wraps some of the results. The two act texts describe motion by part names, and
 * BuildPopups binds their pictures to sprites. StartPanel takes its award pans from the Awards
 * table through Award.
 */
using Rovav.Content.Kit;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Machines.ZividazArezez;

// The panels. The game lets the children of "bg" pop in and reverses their order, so what overlaps is one child.
internal sealed partial class ZividazArezez
{
    /// <summary>
    /// Each cactus starts 170 units nearer the middle, the left one at -230 on its way to -400, and
    /// swings into its final lean: 24, -12, -4, -8, -7. The right one mirrors this .1 later and
    /// ends at .9 of the size.
    /// </summary>
    private const string SaguaroAct = """
        part left  cactus @-400,-10
        part right cactus @410,10
        anim rise 1.2
          left.move    0:170,60 .35:0,0~back
          left.rotate  0:24 .35:-12 .6:-4 .8:-8 1:-7
          right.move   0:-170,60 .1:-170,60 .45:0,0~back
          right.rotate .1:-24 .45:12 .7:4 .9:8 1:7
          left.scale   0:.5 .35:1
          right.scale  .1:.5 .45:.9
        """;

    /// <summary>
    /// The second pear starts .2 after the first and ends at .9 of the size.
    /// </summary>
    private const string PearAct = """
        part pear1 pear @-306,150
        part pear2 pear @310,156
        anim sprout .8
          pear1.scale  .1:0 .6:1~back
          pear2.scale  .3:0 .8:.9~back
        """;

    private void BuildPopups()
    {
        var saguaro = Sprite(Texture("saguaro"), 230, 400, Cook.Saguaro);
        var pear = Sprite(Texture("pear"), 140, 140, Cook.PricklyPear);
        // The picture name cactus and the animation name rise occur in the act text as well, so
        // renaming either needs both places.
        Figure(Figures + "saguaros", Acts(SaguaroAct, [("cactus", saguaro)], "lajiao_xiaceng:rise"));
        Figure(Figures + "pears", Acts(PearAct, [("pear", pear)], "lajiao_shangceng:sprout"));
        // The numbers cover the four combinations of two awards, once for the normal and once for
        // the super game, which makes eight prefabs.
        for (int number = 1; number <= 4; number++)
        {
            Prefab(StartPanel($"free_start_panel_{number}", number, isSuper: false));
            Prefab(StartPanel($"super_free_start_panel_{number}", number, isSuper: true));
        }
        // Number 1 gives this panel no award pan.
        Prefab(StartPanel("trigger_free", 1, isSuper: false));
        Prefab(GrillPanel(
            "extra_trigger_free",
            "STILL HOTTER",
            Label("free_count", "5", 300, 150, TextStyle.Gold.At(150)).At(0, 34),
            Picture("words", Words(Texture("more_free_spins"), "MORE FREE SPINS", 510, 76)).At(0, -84)));
        Prefab(WithBeams(Statement("statement_free", "WELL DONE", "FREE SPINS")));
        Prefab(WithBeams(Statement("super_statement_free", "RED HOT", "SUPER SPINS")));

        var jackpot = WithFireworks(GrillPanel(
            "jackpot_collect",
            "FIRE JACKPOT",
            Node("fires").At(0, 82).With(
                Label("jackpot_count", "5", 80, 84, TextStyle.Gold.At(84)).At(-196, 0),
                Picture("chilli",
                    Sprite(Texture("burning"), 104, 104, Chillies.Burning(Chillies.Red, Material.Fire))).At(-112, 2),
                Line("words", "BURNING CHILLIES", 300, 28).At(92, -4)),
            Node("amount").With(Amount("plate", "coins", -16)),
            CabinetButton("collect", "COLLECT", height: 68).At(0, -118)));

        // The game looks for its label by the name that the fountains have.
        jackpot.Part("content").FindChild("coins")!.Name = "fountains";
        Prefab(jackpot);
    }

    /// <summary>
    /// The shade is larger than the screen, since the game may put the panel into an object without a size.
    /// </summary>
    private GameObject GrillPanel(string name, string heading, params ReadOnlySpan<GameObject?> parts) =>
        Shade(name).Sized(1700, 900).With(Node("bg")
            .With(Node("background").With(
                Node("content").With(CabinetBoard("board", 580, 330)),
                Heading("heading", heading, 500, 84).At(0, 186)))
            .With(parts));

    /// <param name="number">From 1 to 4: nothing special, doubled wins, easy retriggers, or both.</param>
    private GameObject StartPanel(string name, int number, bool isSuper)
    {
        // Null stands for an award that was not won, and GrillPanel accepts it among its parts.
        // The texture's name holds only the award, so the drawing must be the same for each number
        // and for the super panels.
        GameObject? Pan(string award, bool isWon, float x) => !isWon ? null
            : Picture(award,
                Sprite(Texture("won_" + award), 190, 162, Award(Array.FindIndex(Awards, each => each.Name == award))))
                .At(x, 46);
        // The number works like two switches: 1 has no pan, 2 only all_win_2 on the left, 3 only
        // retrigger on the right, and 4 has both. The super game changes just the heading and the
        // line.
        return GrillPanel(
            name,
            isSuper ? "SUPER FREE SPINS" : "FREE SPINS",
            Label("free_count", "10", 200, 140, TextStyle.Gold.At(140)).At(0, 54),
            Pan("all_win_2", number % 2 == 0, -194),
            Pan("retrigger", number > 2, 194),
            Line("line", isSuper ? "MORE WILDS, AT YOUR AVERAGE BET" : "THE GRILL BURNS BLUE", 520, 24).At(0, -52),
            CabinetButton("start", "START", height: 68).At(0, -118));
    }

    /// <summary>
    /// The row under the amount reads as one sentence, such as WON IN 10 FREE SPINS. The count is a
    /// label of its own between two fixed texts, so only the number has to change.
    /// </summary>
    private GameObject Statement(string name, string heading, string spins) => GrillPanel(
        name,
        heading,
        Node("amount").With(Amount("plate", "coins", 66)),
        Node("played").At(0, -36).With(
            Line("in", "WON IN", 130, 28).At(-136, -4),
            Label("free_count", "10", 80, 54, TextStyle.Gold.At(50)).At(-30, 0),
            Line("spins", spins, 200, 28).At(112, -4)),
        CabinetButton("collect", "COLLECT", height: 68).At(0, -118));
}
