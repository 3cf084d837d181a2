/*
 * Draws the pictures and lays out the nodes of the prize strip, a belt of cards that rolls through
 * a buckle. BuildStrip is the entry: it has BuildTiles make the cards, then registers the panel,
 * which takes its belt from Belt and, through it, the lights from Lamps. The code sets only the
 * state at rest: many nodes start hidden, transparent or far from the middle, for the client to
 * bring in. Names of nodes, textures and animations are therefore part of the result, as much as
 * the pictures are.
 */
using System.Numerics;
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.RirEviv;

// The prize strip: a belt of cards that runs through a golden buckle.
internal sealed partial class RirEviv
{
    private const string Wheel = Prefix + "base__wheel__";
    private const int StripOrder = 300;
    private const float TileWidth = 220;
    private const float TileHeight = 260;
    /// <summary>
    /// Five cards fill the window: 5 * 220 = 1100. The window, the gilded halves and the lamps take
    /// their places from this width, while the buckle's has its own fixed numbers.
    /// </summary>
    private const float BeltWidth = 5 * TileWidth;

    /// <summary>
    /// The title group waits at y = 1000 and the subtitle group at y = -1000. The shade is 1400
    /// high and reaches only 700 from the middle, so both start beyond it. The treasury stands 25
    /// up to cancel the client's lowering.
    /// </summary>
    private void BuildStrip()
    {
        BuildTiles();
        var title = Words(Texture("strip_title"), Theme.Title, 940, 190, .08f);
        var subtitle = Loud(Texture("strip_subtitle"), "prize strip", 560, 116, Material.Ruby);
        var halo = Sprite(Texture("halo"), 900, 420, canvas =>
        {
            // The rays are drawn as a circle of radius 450, and this scale presses them into the
            // flat picture: the centre lands at 450 * 420 / 900 = 210, half of the height. It has
            // to come before the drawing.
            canvas.Scale(1, 420 / 900f);
            Rays.Draw(canvas, new SKPoint(450, 450), 450, 20, SKColor.Parse("#a0ffe070"));
        });
        var digits = ((string[])["3", "2", "1"]).Select(digit =>
            Picture(digit, Loud(Texture("digit_" + digit), digit, 280, 280, Material.Ruby)).Scaled(0).Hidden());

        // The client lowers the whole panel by 25 units.
        Prefab(Node("respinstart").Layer(StripOrder).With(
        [
            // The treasury covers it: it only softens the way back to the game.
            Node("shade", 2400, 1400).Has<Shade>(shade => shade.Color = Color.Parse("#02140c") with { A = .72f }),
            Prop("treasury", 1600, 720, DrawTreasury).At(0, 25),
            Belt().Untouchable(),
            Clear(Picture("countdown", halo)).At(0, 1000).With(
                Picture("mightyrespin", title).At(0, 56),
                Picture("mightyrespinup", title).At(0, 56),
                Clear(Line("wheelprizereplaces", "ITS PRIZE FILLS EVERY MYSTERY WALLET", 800, 32).At(0, -276)))
                .Untouchable(),
            Node("mightywheel").At(0, -1000).With(
                Picture("subtitle", subtitle).At(0, 52), Picture("mightywheelup", subtitle).At(0, 52)).Untouchable(),
            .. digits,
        ]));
    }

    /// <summary>Heaps of money in the dark. They are low in the middle, where a line of words stands.</summary>
    private static void DrawTreasury(SKCanvas canvas, SKRect box)
    {
        new Scenery(canvas, box.Size).Sky("#02140c", "#064428", "#02140c").Beams(.5f, .48f, 28, "#2060ffa0");
        // The fixed seed gives the same heaps in each build. Both sides draw from one sequence, so
        // one more call to Next, or another order of calls, changes all the money that follows.
        var random = new Random(4);
        foreach (int side in (int[])[-1, 1])
        {
            for (float away = 800; away > 420; away -= 26)
            {
                // The top of the heap slopes towards the middle: 800 away it starts 380 * .42 =
                // 160 above the bottom edge, and at the last step, 436 away, only 7. The columns
                // run on past the edge, so that they don't end in sight.
                for (float y = box.Bottom - (away - 420) * .42f; y < box.Bottom + 30; y += 30)
                {
                    var place = new SKPoint(box.MidX + side * away + random.Next(-10, 10), y + random.Next(-8, 8));
                    if (random.Next(4) == 0)
                    {
                        Money.DrawNote(canvas, place, 96, random.Next(-50, 50));
                    }
                    else
                    {
                        Money.DrawCoin(canvas, place, 24);
                    }
                }
            }
        }
        new Scenery(canvas, box.Size).Vignette("#c002140c");
    }

    /// <summary>
    /// Changes the node's own image only; children keep their colours. The node must have an Image.
    /// </summary>
    private static GameObject Clear(GameObject picture)
    {
        picture.Get<Image>()!.Color = Color.Clear;
        return picture;
    }

    private GameObject Belt()
    {
        // The belt starts 50 in, and a frame's size adds that 50 again on the far sides: 1150 + 50
        // = 1200 wide and 330 + 50 = 380 high. The border, which lies outside the belt, needs this
        // margin.
        var belt = SKRect.Create(50, 50, BeltWidth, TileHeight + 20);
        var pattern = Sprite(Texture("belt_pattern"), 70, 70, canvas =>
        {
            canvas.DrawColor(SKColor.Parse("#e8a820"));
            Ornament.Paint(canvas, "cut-diamond", SKRect.Create(15, 15, 40, 40), SKColor.Parse("#ffd860"));
        });
        Sprite Frame(string name, bool isFilled) =>
            Sprite(Texture(name), belt.Right + belt.Left, belt.Bottom + belt.Top, canvas =>
            {
                using var edge = Shapes.Border(belt.Shrink(-38), 40, 40);
                using var seam = Shapes.RoundRectangle(belt.Shrink(-30), 32);
                if (isFilled)
                {
                    Theme.Cabinet.DrawField(canvas, belt.Shrink(-10));
                }
                Piece.Draw(canvas, edge, Money.Cognac, 12);
                Tubes.DrawStitches(canvas, seam, Money.Thread);
            });
        var buckle = Sprite(Texture("buckle"), 150, TileHeight + 70, canvas =>
        {
            // The ring is wider than the picture on purpose: its middle, 22 + 256 / 2 = 150, is
            // the picture's right edge, so only the left half shows. The mirrored copy supplies
            // the other half, and at -75 and 75 the two meet at 0.
            using var ring = Shapes.Border(SKRect.Create(22, 10, 256, TileHeight + 50), 30, 21);
            Piece.Draw(canvas, ring, Material.PolishedGold, 9);
        });
        var arrow = Sprite(Texture("arrow"), 110, 90, canvas =>
            Piece.Draw(canvas, "M0 0L100 50L0 100L24 50Z", SKRect.Create(12, 8, 86, 74), Material.PolishedGold, 8));
        var diamond = Sprite(Texture("large_diamond"), 130, 116, RirEvivLook.Diamond);
        // Each half is 550 wide and centred 275 from the middle, so that the two meet at 0 and
        // cover the belt from end to end.
        GameObject Gilded(string name, int side) => Node(name, BeltWidth / 2, belt.Height).At(side * BeltWidth / 4, 0)
            .Has<Image>(image => (image.Sprite, image.Kind) = (pattern, ImageKind.Tiled))
            .Script(Scripts + "UVAnimation", ("uvOffsetSpeed", new Vector2(0, .5f))).Hidden();

        return Node("Canvas").At(0, 10).With(
        [
            Picture("belt", Frame("belt", isFilled: false)),
            Picture("framegreen", Frame("belt_green", isFilled: true)),
            Gilded("yellowbgleft", -1),
            Gilded("yellowbgright", 1),
            Node("window", BeltWidth, belt.Height).Has<RectMask>().With(Node("Itemparent", TileWidth, TileHeight)),
            .. Lamps(belt),
            Picture("yellowbgleftframe", buckle).At(-75, 0).Hidden(),
            Mirrored(Picture("yellowbgrightframe", buckle).At(75, 0).Hidden()),
            Picture("arrowleft", arrow).At(-130, 236).With(Picture("arrowupleft", arrow)),
            Mirrored(Picture("arrowright", arrow).At(130, 236).With(Picture("arrowupright", arrow))),
            Picture("jewel", diamond).At(0, 226).With(Picture("Diamonds", diamond)),
            Picture("lower_jewel", diamond).At(0, -206).Turned(180).Scaled(.6f).With(Picture("Diamondsup", diamond)),
        ]);
    }

    /// <summary>
    /// Flips the node together with its children, so one drawing serves both sides. It replaces the
    /// whole scale; a scale set before this call is lost.
    /// </summary>
    private static GameObject Mirrored(GameObject picture)
    {
        picture.Scale = new Vector2(-1, 1);
        return picture;
    }

    /// <summary>Rows of lamps on the belt's leather, which run while it rolls.</summary>
    private IEnumerable<GameObject> Lamps(SKRect belt)
    {
        const float length = 400;
        // The numbers are 565, 155 and 350. A row of 400 around 350 runs from 150 to 550, which
        // leaves 300 free in the middle. The row "bottom1" fills that gap below; above, it stays
        // open.
        float side = belt.Width / 2 + 15, top = belt.Height / 2 + 15, middle = (belt.Width - length) / 2;
        (string Animation, float Length, (string Name, float X, float Y, float Turn)[] Places)[] rows =
        [
            ("wheelroll", 280, [("left", -side, 0, 90), ("right", side, 0, -90)]),
            ("wheelroll1", length, [("left1", -middle, top, 0), ("right1", middle, top, 0)]),
            ("wheelroll2", length, [("left2", -middle, -top, 180), ("right2", middle, -top, 180)]),
            ("wheelroll3", 300, [("bottom1", 0, -top, 180)]),
        ];
        foreach (var row in rows)
        {
            // The four pictures differ only in the phase of the lamps: 0, .25, .5 and .75. They
            // are named by length, so rows of equal length share names and must look the same.
            string[] keys = [.. Enumerable.Range(0, 4).Select(step =>
                Sprite(Texture($"lamps_{row.Length}_{step}"), row.Length, 30, canvas =>
                {
                    using var line = Shapes.FromSvg($"M14 15H{row.Length - 14}");
                    DrawLamps(canvas, line, 25, 5.5f, step / 4f);
                }).Name)];
            NameFrames(row.Animation, [.. Enumerable.Repeat(keys, 4).SelectMany(round => round)]);
            foreach (var (name, x, y, turn) in row.Places)
            {
                yield return Picture(name, Engine.Sprite.Reference(keys[0])).Sized(row.Length, 30).At(x, y)
                    .Turned(turn).Hidden();
            }
        }
    }

    private void BuildTiles()
    {
        var card = SKRect.Create(TileWidth, TileHeight).Shrink(6);
        // Cards for coins get no word, because the prefab's text label stands there instead. A
        // jackpot's card carries its name in the picture.
        Sprite Tile(string name, Material color, Motif picture, string? word = null) =>
            Sprite(Wheel + name, TileWidth, TileHeight, canvas =>
            {
                Theme.Cabinet.DrawTile(canvas, card, color,
                    () => picture.Draw(canvas, Shapes.Box(card.MidX, 78, 140, 100)));
                if (word is not null)
                {
                    Theme.LoudWords(color).DrawByInk(canvas, word, Shapes.Box(card.MidX, 152, 156, 48));
                }
            });

        var coins = Tile("wheelbet", Material.Amber, Wallet.OnReels);
        Tile("wheelbetsettlement", Material.Emerald, Wallet.OnReels);
        Array.ForEach(Tiers,
            tier => Tile(tier, JackpotPlate.ColorOf(tier), RirEvivLook.Diamond, tier.ToUpperInvariant()));
        foreach (string times in (string[])["2x", "3x"])
        {
            Sprite($"{Wheel}{times}_allwins", 180, 112, canvas =>
            {
                Theme.LoudWords(Material.Ruby).DrawByInk(canvas, times.ToUpperInvariant(), Shapes.Box(90, 40, 130, 66));
                Theme.PlainWords.Draw(canvas, "ALL WINS", Shapes.Box(90, 92, 140, 22));
            });
            Array.ForEach(Tiers[..3], tier => Loud($"{Wheel}{tier}_{times}", $"and {times}", 170, 56, Material.Ruby));
        }
        // The two hidden pictures have the sizes of the "allwins" sprites (180 by 112) and of the
        // tier sprites (170 by 56) made above. Change a size in both places, or the picture is
        // stretched.
        Prefab(Picture("wheelitem", coins).With(
            Label("Text", "", 164, 70, TextStyle.Title.At(60)).At(0, -48),
            Picture("betinfo", null).Sized(180, 112).At(0, -52).Hidden(),
            Picture("jackpotinfo", null).Sized(170, 56).At(0, -78).Hidden()).Untouchable());
    }
}
