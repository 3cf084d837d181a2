/*
 * Builds the scene in which coins are picked, and the windows that show a jackpot. PlaceOf alone
 * decides where a coin lies: the buttons, PickedCoins and the painted lily pads all ask it, so a
 * change there moves them together. Dolls.Tiers gives both the names and the ranks of the
 * jackpots, and a tier's index picks its doll and the place of its plate.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.ZorerAvarAdaru.ZorerAvarAdaruLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.ZorerAvarAdaru;

/// <summary>
/// The pick of twelve coins, which leap from the bowl onto the lily pads of a pond, and the windows of the jackpots.
/// </summary>
internal sealed class ZorerAvarAdaruPick() : ZorerAvarAdaruPackage()
{
    /// <summary>Above the bars, and below the top view with the cover that holds the bowl.</summary>
    private const int PickOrder = 150;

    /// <summary>
    /// The picture of the pads hangs this far from the middle, and DrawPads adds the same number to
    /// its own coordinates. The two cancel out, so the pads stay under the buttons whatever the
    /// value is, as long as they fit into the picture's height of 1000.
    /// </summary>
    private const float PadsY = -95;

    protected override void Build()
    {
        var ground = Sprite(Texture("pick_ground"), 720, 1600, canvas =>
        {
            var scenery = new Scenery(canvas, new SKSize(720, 1600));
            Respin.Background(scenery);
            scenery.Water(.36f, "#146478", "#04182c", "#5090f0e0")
                .Glow(.5f, .6f, .6f, "#6070e8d8")
                .Haze(.36f, .05f, "#90b0f0d8")
                .Paint(DrawBanks)
                .Vignette();
        });
        var dimming = Node("dimming", 720, 1600).Has<Shade>(shade => shade.Color = new Color(0, .02f, .06f, .6f));
        var layout = Node("wild_jackpot").Layer(PickOrder).With(
            Picture("ground", ground),
            Node("jackpot_parent")
                .With(Heading("heading", "FIND THREE ALIKE", 500, 76).At(0, 572),
                    Picture("coins_bg", Sprite(Texture("lily_pads"), 720, 1000, DrawPads)).At(0, PadsY).Untouchable())
                .With([.. Dolls.Tiers.Select((tier, rank) => TierPlate(tier, rank))])
                .With([.. Enumerable.Range(0, PickCount).Select(coin => PickButton(coin, PlaceOf(coin)))]),
            Node("mark").With(dimming));
        layout.Get<Canvas>()!.HidesBackdrop = true;
        Prefab(layout);

        PickedCoins(Sprite(Texture("pick_coin"), 144, 144, Coins.Leaves), PlaceOf,
            Cells.Y + Cells.Height / 2 + 20 + TreasureBowl.Mouth);
        foreach (var (rank, tier) in Dolls.Tiers.Index())
        {
            JackpotWindow(tier, tier.ToUpperInvariant(),
                Sprite(Texture("large_doll_" + tier), 230, 300, Dolls.StillOf(rank)));
        }
        // One order above the pick, so that the windows cover its coins and plates.
        Prefab(JackpotWindows(PickOrder + 1, new Color(0, .04f, .08f, .86f), LeafCoins(8, speed: 1400, loops: true)));
    }

    /// <summary>Three in a row, from the top, and each row a little beside the last.</summary>
    private static SKPoint PlaceOf(int coin) =>
        new((coin % 3 - 1) * 208 + (coin / 3 % 2 == 0 ? -20 : 20), 204 - coin / 3 * 206);

    private static void DrawPads(SKCanvas canvas)
    {
        var green = Bamboo.Green.Darker(.16f);
        for (int coin = 0; coin < PickCount; coin++)
        {
            var place = PlaceOf(coin);
            // Turns a place counted from the middle with y upwards into canvas pixels with y
            // downwards. Coin 4 is the middle one of the second row: PlaceOf gives 20, -2, and its
            // pad is drawn at 380, 407.
            var middle = new SKPoint(360 + place.X, 500 + PadsY - place.Y);
            foreach (float reach in (float[])[104, 118])
            {
                // The outer ripple is the fainter one: 26 / 70 gives .37 at a reach of 104, and 12
                // / 70 gives .17 at 118.
                var light = SKColor.Parse("#a0fff0").Fade((130 - reach) / 70);
                using var ripple = Paints.Soften(Paints.Stroke(light, 2.5f), 1);
                canvas.DrawCircle(middle, reach, ripple);
            }
            // The outline is a unit circle with a wedge cut almost to its middle, scaled to a
            // radius of 96. Each coin adds 67 degrees, so that the notches of neighbours point
            // different ways.
            using var pad = Shapes.Place("M.15 0L.96 -.22A1 1 0 1 0 .99 .08Z", middle, 96, 30 + coin * 67);
            Piece.Draw(canvas, pad, green.Darker(coin % 3 * .05f), 12);
            Layers.Clipped(canvas, pad, () =>
                Rays.Draw(canvas, middle, 96, 11, Bamboo.Green.ColorAt(.85f).Fade(.35f), 1));
        }
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(52, 196, 46), (664, 404, 50), (56, 610, 50),
            (668, 812, 44)])
        {
            DrawLotus(canvas, new SKPoint(x, y), size);
        }
    }

    private static void DrawLotus(SKCanvas canvas, SKPoint middle, float size)
    {
        // The rings go from the outside in, because each smaller and lighter one has to lie on the
        // one before. The reach also turns them, by 50, 36 and 22 degrees, which keeps their
        // petals from lining up.
        foreach (var (count, reach, tone) in (ReadOnlySpan<(int, float, float)>)[(9, 1, .02f), (7, .72f, -.14f),
            (5, .44f, -.28f)])
        {
            for (int petal = 0; petal < count; petal++)
            {
                using var shape = Shapes.Place("M0 0C.3 -.34 .72 -.26 1 0C.72 .26 .3 .34 0 0Z", middle, size * reach,
                    petal * 360f / count + reach * 50);
                Piece.Draw(canvas, shape, Material.Rose.Darker(tone), size * .09f);
            }
        }
        Piece.DrawBall(canvas, middle, size * .15f, Material.PolishedGold);
    }

    /// <summary>Leaves that hang into the picture from both sides of the water.</summary>
    private static void DrawBanks(SKCanvas canvas, SKRect screen)
    {
        // Here x is in pixels and y a share of the screen's height. Each sprig starts just outside
        // the picture, at the sides or below the bottom, so its cut end stays out of sight.
        foreach (var (x, y, angle) in (ReadOnlySpan<(float, float, float)>)[(-20, .37f, -20), (-10, .95f, -40),
            (740, .39f, 200), (730, .93f, 225), (90, 1.01f, -70), (620, 1.01f, 250)])
        {
            Bamboo.DrawSprig(canvas, new SKPoint(x, y * screen.Height), 170, angle, Bamboo.Green.Darker(.24f), (int)y);
        }
    }

    /// <summary>The folded crane of a tier, and what the tier pays. The grand stands above the others.</summary>
    private GameObject TierPlate(string tier, int rank)
    {
        // Relies on the grand being the last entry of Dolls.Tiers.
        bool isGrand = rank == Dolls.Tiers.Length - 1;
        float width = isGrand ? 450 : 232;
        var plate = Sprite(Texture("tier_" + tier), width, 116, canvas =>
        {
            Theme.Cabinet.DrawPlate(canvas, new SKRect(14, 22, width - 14, 106), JackpotPlate.ColorOf(tier));
            Dolls.StillOf(rank).Draw(canvas, isGrand ? new SKRect(16, 2, 136, 104) : new SKRect(8, 0, 88, 66));
            Theme.PlainWords.Draw(canvas, tier.ToUpperInvariant(),
                isGrand ? new SKRect(150, 31, 400, 57) : new SKRect(90, 33, 202, 56));
        });
        // The lower tiers share one row 234 apart, a little more than a plate's width of 232. Rank
        // 0 lands at 234, rank 1 at 0 and rank 2 at -234, so the worth rises from right to left.
        return Picture(tier, plate).At(isGrand ? 0 : (1 - rank) * 234, isGrand ? 470 : 364).With(
            Label("text_" + tier, "0", isGrand ? 280 : 164, 42, TextStyle.Gold.At(isGrand ? 42 : 32))
                .At(isGrand ? 50 : 0, -22)).Untouchable();
    }
}
