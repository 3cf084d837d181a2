/*
 * Builds the popups around the two bonus games. BuildChoice first makes a figure for each card and
 * then the "select" popup, whose two clear buttons have the size of the cards. Build goes on with
 * the flood of foliage and gold, and with the two panels that tell what was won. The choice and
 * the respin panel get a shade from Shaded, while the statement of the free spins goes without
 * one.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.ZorerAvarAdaru;

/// <summary>
/// The choice between respins and free spins, the flood between the games, and what each game has won.
/// </summary>
internal sealed class ZorerAvarAdaruPopups() : ZorerAvarAdaruPackage()
{
    /// <summary>
    /// The cards and their buttons share this size. The buttons stand at -172 and 172, which leaves
    /// a gap of 20 between them, and BuildCard places its texts by fixed numbers, so a new size has
    /// to be carried through both.
    /// </summary>
    private const float CardWidth = 324;
    private const float CardHeight = 470;

    /// <summary>
    /// Key times are shares of an act's length, since they run up to 1 in an act of .6 as well as
    /// in one of 2. The card swells to 1.06 at .6 of "appear" and ends at scale 1 without a turn,
    /// which is where "loop" and "click" begin, so the acts join without a jump.
    /// </summary>
    private const string CardActs = """
        part rays rays add
        part card card
        part star sparkle add @110,-180
        anim appear .6
          card.scale  0:0 .6:1.06~out 1:1
          card.rotate 0:-8 .6:2 1:0
        anim loop 3 loop
          card.scale  wave 1 1.02 1
          star.scale  .2:0 .3:1.6 .42:0
        anim click 2
          card.scale  0:1 .06:.94 .18:1.1~out 1:1.06
          rays.scale  0:.4 .2:2~out 1:2.2
          rays.alpha  0:0 .1:1 .7:1 1:0
          rays.rotate 0:0 1:80~linear
          star.scale  0:0 .1:3 .3:0
        """;

    protected override void Build()
    {
        BuildChoice();
        // The box reaches 40 beyond each side of the sprite, so that the foliage runs off the
        // picture instead of ending inside it.
        GoldFlood(
            Sprite(Texture("flood"), 1040, 600, canvas => DrawFlood(canvas, new SKRect(-40, 0, 1080, 600))),
            Sprite(Texture("large_bowl"), 440, 440, new Motif((canvas, box) => Layers.Shadowed(canvas, 5, () =>
            {
                Medallion.Draw(canvas, box.Center(), 204, Bamboo.Cane, Material.Aqua);
                TreasureBowl.Brimming.Draw(canvas, box.Shrink(62));
            }))),
            Sprite(Texture("small_coin"), 64, 64, Coins.Leaves),
            Sprite(Texture("falling_ingot"), 130, 96, Machines.Bowl.Riches.Ingot));

        var series = WinPanel("respin", Heading("heading", "SERIES WIN", 420), "win_lable");
        series.Part("content").With(Actor("crane", Crane.Key, "crane_dances").At(0, 330));
        Prefab(Shaded(WithBeams(series)));

        var statement = WinPanel(
            "statement_free", Heading("heading", "YOU HAVE WON", 440), "label_win", InFreeSpins("free_count"));
        statement.Part("content").With(Actor("crane", Crane.Key, "crane_dances").At(0, 360));
        Prefab(WithBeams(statement));
    }

    private void BuildChoice()
    {
        // The counts 6 and 8 are painted into the cards, while the pay table reads its own from
        // the data, so the two have to agree.
        BuildCard("choose_respin", Material.Sapphire, "RESPINS", "6", [Coins.Red, Coins.Gold, Coins.Green],
            "A GOLD COIN COLLECTS", "ALL RED ONES, A GREEN", "COIN COLLECTS ALL");
        BuildCard("choose_fg", Material.Rose, "FREE SPINS", "8", [Coins.Gold, Coins.Gold, Coins.Gold],
            "EACH GOLD COIN PAYS", "WHAT YOUR COINS", "ARE WORTH");
        Prefab(Shaded(Node("select").With(
            Heading("heading", "CHOOSE YOUR GAME", 520, 84).At(0, 380),
            Tag(Theme, new Spot(0, 282, 440, 68), "YOUR COINS", "each_win"),
            Side("respin").At(-172, -10),
            Side("freespin").At(172, -10))));

        // The clear image shows nothing but gives the button an area of a card's size that can be
        // hit.
        static GameObject Side(string name) => Node(name, CardWidth, CardHeight)
            .Has<Image>(area => area.Color = Color.Clear).Has<Engine.Button>();
    }

    private void BuildCard(
        string name, Material color, string title, string count, Motif[] coins, params string[] lines)
    {
        var card = Sprite(Texture(name), CardWidth, CardHeight, canvas =>
        {
            var box = SKRect.Create(CardWidth, CardHeight).Shrink(8);
            Plaque.Draw(canvas, box, Cuts.Round(26), Bamboo.Cane, 13, () => Plaque.FillWithRays(canvas, box, color));
            foreach (var corner in box.Shrink(9).Corners())
            {
                Bamboo.DrawLashing(canvas, corner, 32, Bamboo.Rope);
            }
            foreach (var (index, coin) in coins.Index())
            {
                // Made for three coins: they sit at -84, 0 and 84 from the middle, and the second
                // is raised by 20.
                coin.Draw(canvas, Shapes.Square(new SKPoint(box.MidX + (index - 1) * 84, 92 - index % 2 * 20), 46));
            }
            HouseStyle.GoldNumbers.Draw(canvas, count, Shapes.Box(box.MidX, 196, 120, 96));
            Theme.Letters.DrawByInk(canvas, title, Shapes.Box(box.MidX, 282, 250, 46));
            foreach (var (index, line) in lines.Index())
            {
                // Three lines lie at 344, 378 and 412. A fourth would come to 446 and run into the
                // rim of the card.
                Theme.PlainWords.Draw(canvas, line, Shapes.Box(box.MidX, 344 + index * 34, 262, 22));
            }
        });
        // Both cards play the same acts, and the card's name in front keeps them apart, as in
        // "choose_fg_click".
        Figure(FigureKey(name),
            Acts(CardActs, [("card", card)], name + "_appear:appear", name + "_loop:loop", name + "_click:click"));
    }

    /// <summary>Foliage with a ragged edge, and ingots and coins on it.</summary>
    private static void DrawFlood(SKCanvas canvas, SKRect box)
    {
        // The fixed seed gives the same picture at each build. One more or one less call to random
        // changes all that is drawn after it.
        var random = new Random(9);
        using var ground = Paints.Fill(Bamboo.Green.ColorAt(.2f));
        // The solid ground starts 80 below the first row of sprigs, so that their tips alone form
        // the ragged upper edge.
        canvas.DrawRect(box with { Top = box.Top + 290 }, ground);
        for (float y = box.Top + 210; y < box.Bottom + 30; y += 36)
        {
            for (float x = box.Left; x < box.Right; x += 74)
            {
                var place = new SKPoint(x + random.Next(-24, 24), y + random.Next(-16, 16));
                Bamboo.DrawSprig(canvas, place, 120, random.Next(210, 330),
                    Bamboo.Green.Darker(random.NextSingle() * .16f), (int)x);
            }
        }
        for (int thing = 0; thing < 34; thing++)
        {
            // As 7 and 17 share no factor, the 34 things visit each of the 17 columns twice, in
            // the order 0, 7, 14, 4 and so on. Things that follow each other thus lie far apart,
            // while the height sinks evenly from 210 to near the bottom.
            var place = new SKPoint(box.Left + (thing * 7 % 17 + random.NextSingle()) * box.Width / 17,
                box.Top + 210 + thing / 34f * (box.Height - 210));
            Layers.Turned(canvas, place, random.Next(-30, 30), () =>
                (random.Next(3) > 0 ? Machines.Bowl.Riches.Ingot : Coins.Leaves).Draw(canvas,
                    Shapes.Box(place.X, place.Y, 118, 92)));
        }
    }
}
