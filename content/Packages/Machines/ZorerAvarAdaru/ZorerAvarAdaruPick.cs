using Rovav.Engine;
using static Rovav.Content.Packages.Machines.ZorerAvarAdaru.ZorerAvarAdaruLook;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Machines.ZorerAvarAdaru;

/// <summary>The pick of twelve coins that the bowl bursts into, and the windows of the jackpots.</summary>
internal sealed class ZorerAvarAdaruPick() : ZorerAvarAdaruPackage()
{
    /// <summary>Above the bars, and below the top view with the cover that holds the bowl.</summary>
    private const int PickOrder = 150;

    protected override void Build()
    {
        var ground = Sprite(Texture("pick_ground"), 720, 1600,
            canvas => Respin.Background(new Scenery(canvas, new SKSize(720, 1600))));
        var dimming = Node("dimming", 720, 1600).Has<Image>(shade => shade.Color = new Color(0, .02f, .06f, .6f));
        var layout = Node("wild_jackpot").Layer(PickOrder).With(
            Picture("ground", ground),
            Node("jackpot_parent")
                .With(Heading("heading", "FIND THREE ALIKE", 500, 76).At(0, 566),
                    CabinetBoard("coins_bg", 620, 620).At(0, -124))
                .With([.. Dolls.Tiers.Select((tier, rank) => TierPlate(tier, rank))])
                .With([.. Enumerable.Range(0, PickCount).Select(coin => PickButton(coin, PlaceOf(coin)))]),
            Node("mark").With(dimming));
        layout.Get<Canvas>()!.HidesBackdrop = true;
        Prefab(layout);

        PickedCoins(Sprite(Texture("pick_coin"), 144, 144, Coins.Paw), PlaceOf,
            Cells.Y + Cells.Height / 2 + 20 + TreasureBowl.Mouth);
        foreach (var (rank, tier) in Dolls.Tiers.Index())
        {
            JackpotWindow(tier, tier.ToUpperInvariant(),
                Sprite(Texture("large_doll_" + tier), 230, 300, Dolls.StillOf(rank)));
        }
        Prefab(JackpotWindows(PickOrder + 1, new Color(0, .04f, .08f, .86f), PawCoins(8, speed: 1400, loops: true)));
    }

    /// <summary>Four in a row, from the top.</summary>
    private static SKPoint PlaceOf(int coin) => new((coin % 4 - 1.5f) * 152, 80 - coin / 4 * 204);

    /// <summary>The doll of a tier, and beside it what the tier pays.</summary>
    private GameObject TierPlate(string tier, int rank)
    {
        var plate = Sprite(Texture("tier_" + tier), 350, 136, canvas =>
        {
            Theme.Cabinet.DrawPlate(canvas, new SKRect(50, 26, 336, 122), JackpotPlate.ColorOf(tier));
            Dolls.StillOf(rank).Draw(canvas, new SKRect(10, 4, 108, 130));
            Theme.PlainWords.Draw(canvas, tier.ToUpperInvariant(), new SKRect(126, 36, 312, 62));
        });
        return Picture(tier, plate).At(rank % 2 == 1 ? -176 : 176, 310 + rank / 2 * 128).With(
            Label("text_" + tier, "0", 206, 42, TextStyle.Gold.At(36)).At(38, -23)).Untouchable();
    }
}
