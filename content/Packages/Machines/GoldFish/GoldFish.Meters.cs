/*
 * Builds the meters of the machine in two ways: as nodes that stand ready in the scene, and as
 * figures with named clips for pearls, reel backs and the wild bar. Meters and Lights return
 * nodes, with the parts that appear later hidden at first, while BuildMeterFigures returns nothing
 * and hands its results to Figure. Node names, sprite keys and clip names are the link to the
 * game, so they must stay as they are, odd ones too.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.GoldFish.GoldFishLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.GoldFish;

// The shells above the reels, the gold reels and the ten lights. The game finds them by their place among their
// siblings.
internal sealed partial class GoldFish
{
    private const float SlotsY = 242;

    /// <summary>
    /// The part names must match the pictures given to Acts; shine reuses the pearl, added as
    /// light. Key times run from 0 to 1 over the clip's length: in light the pearl grows from .2 to
    /// 1.5 at .45 and settles at 1. The socket has no keys, so it stays when unlit or fade take the
    /// pearl away.
    /// </summary>
    private const string SlotClips = """
        part socket socket
        part pearl  pearl
        part shine  pearl add
        anim lit 2.4 loop
          shine.alpha wave 0 .35 1
        anim unlit 1 loop
          pearl.alpha 0:0
          shine.alpha 0:0
        anim light .45
          pearl.scale 0:.2 .45:1.5~out 1:1
          shine.scale 0:.2 .45:1.5~out 1:1
          shine.alpha 0:1 1:0
        anim fade .4
          pearl.scale 0:1 .3:1.15 1:.1
          pearl.alpha .5:1 1:0
          shine.alpha 0:0
        """;

    /// <summary>
    /// A pair of scales is width, then height: the back opens from a strip of .05 to full width at
    /// unchanged height, and close runs the other way.
    /// </summary>
    private const string BackClips = """
        part back back
        anim open .5
          back.scale 0:.05,1 1:1~out
          back.alpha 0:0 .3:1
        anim close .5
          back.scale 0:1 1:.05,1~in
          back.alpha .6:1 1:0
        """;

    /// <summary>
    /// In stay the word rests and the shine flashes late: nothing until .6, half strength at .8,
    /// gone at 1.
    /// </summary>
    private const string WildClips = """
        part word  word
        part shine word add
        anim come .3
          word.scale  0:0 .6:1.25~out 1:1
          shine.alpha 0:0
        anim stay 2 loop
          shine.alpha .6:0 .8:.5 1:0
        """;

    /// <summary>
    /// Makes one child per column, in column order, so a child's index is its reel number. The
    /// position is set here, after make has run.
    /// </summary>
    private static GameObject PerReel(string name, float y, Func<int, GameObject> make) => Node(name).With(
        [.. Enumerable.Range(0, Cells.Columns).Select(column => make(column).At(Cells.ColumnX(column), y))]);

    /// <param name="isFree">Gold shells lie over the others; the game shows them in a super game.</param>
    private GameObject[] Meters(bool isFree)
    {
        Sprite[] digits =
        [
            .. Enumerable.Range(0, 4).Select(number =>
                Sprite($"{Keys}dynamicloadassets__shuzi_{number}", 48, 48, canvas =>
                {
                    var box = SKRect.Create(48, 48).Shrink(4);
                    Plaque.DrawGlossy(canvas, box, Cuts.Oval, Material.Gold, 3, Material.Ruby);
                    Theme.PlainWords.DrawByInk(canvas, $"{number}", box.Shrink(9));
                })),
        ];
        // Both shells are drawn in either mode. Without isFree the gold one is replaced by an
        // empty node of the same name, which keeps names and order alike for the game.
        var shell = Shell("shell", Reef.Nacre);
        var goldShell = Shell("gold_shell", Material.Gold);
        return
        [
            PerReel("smallwildParent", 0, _ => Node("wilds")),
            PerReel("shells", SlotsY, _ => Picture("shell", shell)),
            PerReel("wildparent", SlotsY, _ => isFree ? Picture("slots", goldShell) : Node("slots")),
            PerReel("numberParent", SlotsY + 48, _ => Node("spins").Hidden().With(Picture("digit", digits[^1]))),
        ];
    }

    /// <summary>Its picture has its middle where the slots are.</summary>
    private Sprite Shell(string name, Material material) => Sprite(Texture(name), 184, 140, canvas =>
    {
        // The drawing ends at 104 but the picture is 140 high; trimming the empty part would move
        // its middle up from 70 and shift the shell.
        Reef.DrawScallop(canvas, new SKRect(7, 8, 177, 96), material);
        Piece.Draw(canvas, "M0 0Q50 70 100 0Q96 100 50 100Q4 100 0 0Z", new SKRect(14, 80, 170, 104), material, 5);
    });

    private void BuildMeterFigures()
    {
        var middle = new SKPoint(32, 32);
        var socket = Sprite(Texture("socket"), 44, 44, canvas =>
        {
            using var hollow = Shapes.Circle(new SKPoint(22, 22), 19);
            // Eight digits start with the alpha, so d0 makes this about 82 percent opaque.
            using var shade = Paints.Fill(SKColor.Parse("#d0582060"));
            canvas.DrawPath(hollow, shade);
            Piece.Sink(canvas, hollow, 4);
            Reef.DrawBubble(canvas, new SKPoint(22, 22), 19, "#ffc0e0");
        });
        var pearl = Sprite(Texture("pearl"), 64, 64, canvas => Reef.DrawPearl(canvas, middle, 21));
        // Each pair gives the name the game plays, then the clip from the text above that answers
        // to it.
        Figure(
            Figures + "yssj",
            Acts(SlotClips, [("socket", socket), ("pearl", pearl)], "ysyi_loop:lit", "ysyi2:unlit", "ysyi:light",
                "ysyifan:fade"));

        // Starts at zero because the sprite has its own canvas; it has the width of one cell and
        // the height of the whole reel.
        var reel = SKRect.Create(Cells.CellWidth, Cells.Height);
        var back = Sprite(Keys + "dynamicloadassets__jindi", reel.Width, reel.Height, canvas =>
        {
            using var gold = Paints.VerticalGradient(
                0, reel.Height, SKColor.Parse("#d88408"), SKColor.Parse("#5c2000"), SKColor.Parse("#b86404"));
            using var edge = Shapes.Border(reel, 2, 5);
            canvas.DrawRect(reel, gold);
            Rays.Draw(canvas, reel.Center(), 260, 24, SKColor.Parse("#48ffd040"), 2);
            Emboss.Draw(canvas, edge, Material.Gold, 3);
        });
        Figure(Figures + "jiaus_jindi", Acts(BackClips, [("back", back)], "jiasu_jindi:open", "jiasu_jindi2:close"));

        // A bar across the reel: the symbols run through behind it.
        var word = Sprite(Keys + "dynamicloadassets__wildxiao", Cells.CellWidth, 48, canvas =>
        {
            var box = SKRect.Create(Cells.CellWidth, 48);
            Plaque.DrawGlossy(canvas, box.Shrink(2), Cuts.Notched(8), Material.PolishedGold, 5, Material.Ruby);
            foreach (int side in (int[])[-1, 1])
            {
                Reef.DrawPearl(canvas, new SKPoint(box.MidX + side * (box.Width / 2 - 18), box.MidY), 6);
            }
            Theme.LoudWords(Material.Ruby).DrawByInk(canvas, "WILD", Shapes.Box(box.MidX, box.MidY, 100, 29));
        });
        Figure(Figures + "wildxiao", Acts(WildClips, [("word", word)], "chuxian:come", "xh:stay"));
    }

    /// <summary>Ten bubbles in a ring around a chest; each free game that is won puts a pearl into one.</summary>
    private GameObject Lights()
    {
        // Steps of 36 degrees, with a quarter turn taken off because angle zero points right.
        // Light 0 is at -54 degrees, about (36, -50), one step clockwise from the top, and light 9
        // is at the top.
        static SKPoint PlaceOf(int light) => default(SKPoint).Around(62, MathF.Tau * (light + 1) / 10 - MathF.PI / 2);

        var ring = Prop("lights", 176, 240, (canvas, box) =>
        {
            Plaque.DrawDark(canvas, Shapes.Square(box.Center(), 84), Cuts.Oval, Reef.Nacre, 5, Material.Sapphire);
            Reef.DrawChest(canvas, Shapes.Square(box.Center(), 38), Material.Lacquer);
            for (int light = 0; light < 10; light++)
            {
                Reef.DrawBubble(canvas, box.Center() + PlaceOf(light), 13);
            }
            Plaque.DrawDark(canvas, Shapes.Box(box.MidX, 214, 160, 32), Cuts.Pill, Reef.Nacre, 3, Material.Rose);
            Theme.PlainWords.Draw(canvas, "SUPER FREE SPINS", Shapes.Box(box.MidX, 214, 138, 15));
        });
        // The pearls use the same PlaceOf as the painted bubbles, so the two stay aligned. Y
        // changes sign because the canvas counts downwards and the nodes upwards: light 0 goes to
        // (36, 50). The pearl inside is hidden, not the light node itself.
        return Node("superParent").At(SideX, 88).With(ring, Node("scatterparent").With(
        [
            .. Enumerable.Range(0, 10).Select(light => Node($"light_{light}")
                .At(MathF.Round(PlaceOf(light).X), -MathF.Round(PlaceOf(light).Y))
                .With(Prop("lit", 44, 44, (canvas, box) => Reef.DrawPearl(canvas, box.Center(), 14)).Hidden())),
        ]));
    }
}
