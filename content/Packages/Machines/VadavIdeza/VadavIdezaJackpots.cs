/*
 * Builds the jackpot game: a screen of coins to turn over, with a box for each tier, and the
 * windows that announce the prize. Dolls.Tiers sets the order throughout, and a tier's rank in it
 * picks its doll, name, box and gold counterpart. BuildPick lays out the screen through TierBox
 * and PlaceOf, and BuildWindows makes a plain and a gold window for each tier. The windows get the
 * layer just above PickOrder, so they cover the coins.
 */
using Rovav.Content.Kit;
using Rovav.Content.Packages.Machines.Bowl;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Machines.VadavIdeza;

/// <summary>
/// The pick of twelve coins that the bowl bursts into, and the window of the jackpot that it ends with.
/// </summary>
internal sealed class VadavIdezaJackpots() : VadavIdezaPackage()
{
    /// <summary>Above the bars, and below the top view with the cover that holds the bowl.</summary>
    private const int PickOrder = 150;

    private static readonly Motif FlyingDolls = Motif.Icon("collision", rim: new SKColor(0x5a, 0x10, 0)).Zoomed(.88f)
        .With(Dolls.StillOf(0).Turned(-34), .18f, .54f, .28f)
        .With(Dolls.StillOf(1).Turned(32), .84f, .52f, .3f)
        .With(Dolls.StillOf(2).Turned(-16), .3f, .26f, .32f)
        .With(Dolls.StillOf(3).Turned(5), .56f, .46f, .54f);

    /// <summary>
    /// The two gold jackpots borrow from the plain tier named in Like, and set their own words and
    /// colour.
    /// </summary>
    private static readonly JackpotTitle[] GreatJackpots =
    [
        new("major"),
        new("goldmajor") { Word = "GOLD", SecondWord = "MAJOR", Like = "major", Color = Material.Amber },
        new("grand"),
        new("expensive")
        {
            Word = "EXPLOSION", Like = "grand", Color = Material.Amber, Emblem = FlyingDolls,
        },
    ];

    /// <summary>
    /// Indexed by rank, so it must keep the order of Dolls.Tiers and be no shorter. The gold form
    /// of the last tier is called expensive, and does not follow the pattern of the others.
    /// </summary>
    private static readonly string[] GoldTiers = ["goldmini", "goldminor", "goldmajor", "expensive"];

    protected override void Build()
    {
        BuildPick();
        BuildWindows();
        JackpotMoments(
            new JackpotMatter(Riches.Coin, "#ff9040") { Emblem = Dolls.StillOf(3) }, isPortrait: true, GreatJackpots);
    }

    /// <summary>Four in a row, from the top.</summary>
    private static SKPoint PlaceOf(int coin) => new((coin % 4 - 1.5f) * 156, 100 - coin / 4 * 200);

    /// <summary>
    /// The coins fill three rows at y 100, -100 and -300, with x from -234 to 234, which keeps them
    /// inside the board of 640 by 620 centred at y -104.
    /// </summary>
    private void BuildPick()
    {
        var ground = Sprite(Texture("pick_ground"), 720, 1600, canvas => new Scenery(canvas, new SKSize(720, 1600))
            .Sky("#200206", "#780a10", "#a8180e", "#300408")
            .Beams(.5f, .56f, 20, "#28ffc040")
            .Paint((scene, _) => Riches.DrawHeap(scene, new SKRect(-260, 1230, 980, 1640), 70, 3, slope: .3f))
            .Vignette());
        var dimming = Node("dimming", 720, 1600)
            .Has<Engine.Shade>(shade => shade.Color = new Engine.Color(0, 0, 0, .6f));
        var layout = Node("jackpot_bg").Layer(PickOrder).With(
            Picture("ground", ground),
            Node("jackpot_parent")
                .With(Heading("heading", "FIND THREE ALIKE", 500, 76).At(0, 574),
                    CabinetBoard("coins_bg", 640, 620).At(0, -104))
                .With([.. Enumerable.Range(0, Dolls.Tiers.Length).Select(TierBox)])
                .With([.. Enumerable.Range(0, PickCount).Select(coin => PickButton(coin, PlaceOf(coin)))]),
            Node("mark").With(dimming));
        layout.Get<Engine.Canvas>()!.HidesBackdrop = true;
        Prefab(layout);

        // One height for each entry of VadavIdeza.Heights, in that order: half the reels' height
        // plus the bowl's mouth, scaled and moved with the reels. For 3 rows of 120 the half is
        // 180, for 6 rows it is 360.
        var mouths = VadavIdeza.Heights.Select(height =>
            height.Y + height.Scale * (height.Rows * VadavIdezaLook.Cells.CellHeight / 2 + Bowl.Mouth * height.Bowl));
        // PlaceOf also placed the buttons, so the flying coins and the buttons agree on where each
        // coin belongs.
        PickedCoins(Sprite(Texture("pick_coin"), 148, 148, Riches.Coin), PlaceOf, [.. mouths]);
        Effect(Effects + "jp_upgrade", Glitter(620, 600, 50), Flames(620, 600, 60));
        Effect(Effects + "gold_zhadian", Burst("#ffd040", 50), CashFountain(8));
    }

    /// <summary>
    /// Odd ranks go left and even ones right, two to a row from below: ranks 0 and 1 at y 322,
    /// ranks 2 and 3 at 448.
    /// </summary>
    private GameObject TierBox(int rank)
    {
        string tier = Dolls.Tiers[rank];
        // The gold form swaps the colours: the body becomes gold, and the tier's colour moves to
        // the dark field behind the number, so the tier can still be told.
        Engine.Sprite Plate(string key, bool isGold) => Sprite(key, 350, 140, canvas =>
        {
            var box = new SKRect(12, 16, 338, 128);
            var color = JackpotPlate.ColorOf(tier);
            (isGold ? (Action<SKCanvas, SKRect, Material>)Theme.Cabinet.DrawButton : Theme.Cabinet.DrawPlate)(canvas,
                box, isGold ? Material.Gold : color);
            Plaque.DrawDark(canvas, new SKRect(108, 70, 326, 116), Cuts.Round(8), Material.Gold, 2,
                isGold ? color : Material.Ebony);
            Dolls.StillOf(rank).Draw(canvas, new SKRect(16, 8, 108, 126));
            Theme.PlainWords.Draw(canvas, Dolls.NameOf(rank, isGold), new SKRect(120, 32, 314, 60));
        });
        // Made for its key alone; the box starts with the plain plate. The hidden gold label lies
        // exactly on the plain one, so that either can be shown with its plate.
        Plate($"{Pictures}jackpot__jackpot_xuanze_{GoldTiers[rank]}", isGold: true);
        return Picture(tier, Plate(Texture("box_" + tier), isGold: false)).With(
            Label("text_" + tier, "0", 204, 38, TextStyle.Gold.At(34)).At(42, -23),
            Label("text_gold", "0", 204, 38, TextStyle.Gold.At(34)).At(42, -23).Hidden())
            .At(rank % 2 == 1 ? -174 : 174, 322 + rank / 2 * 126).Untouchable();
    }

    private void BuildWindows()
    {
        // Both windows of a tier share one doll sprite. The suffix has to tell them apart, as they
        // are given the same tier.
        foreach (var (rank, tier) in Dolls.Tiers.Index())
        {
            var doll = Sprite(Texture("large_doll_" + tier), 230, 280, Dolls.StillOf(rank));
            JackpotWindow(tier, Dolls.NameOf(rank, isGold: false), doll);
            JackpotWindow(tier, Dolls.NameOf(rank, isGold: true), doll, rank == 3 ? "_expensive" : "_gold");
        }
        Prefab(JackpotWindows(PickOrder + 1, new Engine.Color(.08f, 0, 0, .86f),
            CashFountain(8, speed: 1400, loops: true)));
    }
}
