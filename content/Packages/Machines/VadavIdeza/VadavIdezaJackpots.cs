using Rovav.Content.Kit;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Machines.VadavIdeza;

/// <summary>The pick of twelve coins that the bowl bursts into, and the window of the jackpot that it ends with.</summary>
internal sealed class VadavIdezaJackpots() : VadavIdezaPackage()
{
    /// <summary>Above the bars, and below the top view with the cover that holds the bowl.</summary>
    private const int PickOrder = 150;

    private const int Coins = 12;

    private const string CoinActs = """
        part coin  coin
        part shine coin add
        part star  sparkle add @-34,-36
        anim appear .35
          coin.scale  0:.5 .5:1.18~out 1:1
          shine.scale 0:.5 .5:1.18~out 1:1
          shine.alpha 0:.8 1:0
        anim loop 2.4 loop
          coin.rotate 0:0 .08:-6 .16:5 .24:0
          star.scale  .4:0 .5:1 .6:0
        anim choose .5
          coin.scale  0:1 .25:1.25 .7:0,1.3~in
          coin.move   0:0,0 .7:0,-40
          star.scale  0:0 .5:2.6 1:0
        """;

    private const string WindowActs = """
        part rays    rays add @0,-190
        part doll    doll @0,-250
        part board   board
        part heading heading @0,-120
        anim appear .6
          board.scale   0:0 .5:1~back
          heading.scale 0:0 .2:0 .75:1~back
          doll.scale    0:0 .4:0 1:1~back
          rays.scale    0:0 1:2.2~out
        anim loop 2 loop
          doll.move     wave 0,0 0,-20 3
          doll.rotate   wave -7 7 1
          heading.scale wave 1 1.04 2
          rays.scale    wave 2.2 2.4 1
          rays.rotate   wave -8 8 1 .25
        """;

    private static readonly string[] GoldTiers = ["goldmini", "goldminor", "goldmajor", "expensive"];

    protected override void Build()
    {
        BuildPick();
        BuildWindows();
    }

    /// <summary>Four in a row, from the top.</summary>
    private static SKPoint PlaceOf(int coin) => new((coin % 4 - 1.5f) * 156, 100 - coin / 4 * 200);

    private static string NameOf(int rank, bool isGold) =>
        isGold && rank == 3 ? "EXPLOSION" : (isGold ? "GOLD " : "") + Dolls.Tiers[rank].ToUpperInvariant();

    private void BuildPick()
    {
        var ground = Sprite(Texture("pick_ground"), 720, 1600, canvas => new Scenery(canvas, new SKSize(720, 1600))
            .Sky("#200206", "#780a10", "#a8180e", "#300408")
            .Beams(.5f, .56f, 20, "#28ffc040")
            .Paint((scene, _) => Riches.DrawHeap(scene, new SKRect(-260, 1230, 980, 1640), 70, 3, slope: .3f))
            .Vignette());
        var dimming = Node("dimming", 720, 1600).Has<Engine.Image>(shade => shade.Color = new Engine.Color(0, 0, 0, .6f));
        var layout = Node("jackpot_bg").Layer(PickOrder).With(
            Picture("ground", ground),
            Node("jackpot_parent")
                .With(Heading("heading", "FIND THREE ALIKE", 500, 76).At(0, 574), CabinetBoard("coins_bg", 640, 620).At(0, -104))
                .With([.. Enumerable.Range(0, Dolls.Tiers.Length).Select(TierBox)])
                .With([.. Enumerable.Range(0, Coins).Select(coin => Node("coin_" + coin, 146, 170)
                    .Has<Engine.Image>(area => area.Color = Engine.Color.Clear).Has<Engine.Button>().At(PlaceOf(coin).X, PlaceOf(coin).Y))]),
            Node("mark").With(dimming));
        layout.Get<Engine.Canvas>()!.HidesBackdrop = true;
        Prefab(layout);

        var picture = Sprite(Texture("pick_coin"), 148, 148, Riches.Coin);
        Figure(Figures + "pick_coin", Acts(CoinActs, [("coin", picture)], "coin_appear:appear", "coin_loop:loop", "coin_choose:choose"));
        BuildSprays(picture);
        Effect(Effects + "jp_upgrade", Glitter(620, 600, 50), Flames(620, 600, 60));
        Effect(Effects + "gold_zhadian", Burst("#ffd040", 50), CashFountain(8));
    }

    /// <summary>For each height of the reels, the coins fly from where the bowl stands to their places.</summary>
    private void BuildSprays(Engine.Sprite picture)
    {
        int[] coins = [.. Enumerable.Range(0, Coins)];
        string clips = string.Concat(coins.Select(coin => $"part coin{coin} coin\n"));
        foreach (var (index, (rows, y, bowl, scale)) in VadavIdeza.Heights.Index())
        {
            float mouth = y + scale * (rows * VadavIdezaLook.Cells.CellHeight / 2 + Bowl.Mouth * bowl);
            clips += $"anim spray{index} .8\n" + string.Concat(coins.Select(coin =>
            {
                var (place, lands) = (PlaceOf(coin), .9f - coin / 4 * .22f);
                return FormattableString.Invariant($"""
                    coin{coin}.move  0:0,{-mouth:0} {lands * .4f:0.00}:{place.X * .6f:0},{-mouth - 140:0}~out {lands:0.00}:{place.X},{-place.Y}~in
                    coin{coin}.scale 0:.2 {lands:0.00}:.8
                    coin{coin}.alpha 0:1 {lands:0.00}:1 {lands + .08f:0.00}:0

                    """);
            }));
        }
        Figure(Figures + "spray", Acts(
            clips, [("coin", picture)], [.. VadavIdeza.Heights.Select((_, index) => $"vozudarizev_jinbipenfa{index + 1}:spray{index}")]));
    }

    private GameObject TierBox(int rank)
    {
        string tier = Dolls.Tiers[rank];
        Engine.Sprite Plate(string key, bool isGold) => Sprite(key, 350, 140, canvas =>
        {
            var box = new SKRect(12, 16, 338, 128);
            var color = JackpotPlate.ColorOf(tier);
            (isGold ? (Action<SKCanvas, SKRect, Material>)Theme.Cabinet.DrawButton : Theme.Cabinet.DrawPlate)(canvas, box, isGold ? Material.Gold : color);
            Plaque.DrawDark(canvas, new SKRect(108, 70, 326, 116), Cuts.Round(8), Material.Gold, 2, isGold ? color : Material.Ebony);
            Dolls.StillOf(rank).Draw(canvas, new SKRect(16, 8, 108, 126));
            Theme.PlainWords.Draw(canvas, NameOf(rank, isGold), new SKRect(120, 32, 314, 60));
        });
        Plate($"{Pictures}jackpot__jackpot_xuanze_{GoldTiers[rank]}", isGold: true);
        return Picture(tier, Plate(Texture("box_" + tier), isGold: false)).At(rank % 2 == 1 ? -174 : 174, 322 + rank / 2 * 126).With(
            Label("text_" + tier, "0", 204, 38, TextStyle.Gold.At(34)).At(42, -23),
            Label("text_gold", "0", 204, 38, TextStyle.Gold.At(34)).At(42, -23).Hidden()).Untouchable();
    }

    private void BuildWindows()
    {
        var board = CabinetBoard("board", 560, 230).Get<Engine.Image>()!.Sprite!;
        foreach (var (rank, tier) in Dolls.Tiers.Index())
        {
            var doll = Sprite(Texture("large_doll_" + tier), 230, 280, Dolls.StillOf(rank));
            foreach (bool isGold in (bool[])[false, true])
            {
                string ending = !isGold ? "" : rank == 3 ? "_expensive" : "_gold";
                var heading = Sign(Texture($"won_{tier}{ending}"), Theme, 500, 96, (canvas, box) =>
                    Theme.LoudWords(JackpotPlate.ColorOf(tier)).DrawByInk(canvas, NameOf(rank, isGold) + " JACKPOT", box.Shrink(4)));
                Figure($"{Figures}window_{tier}{ending}", Acts(
                    WindowActs,
                    [("doll", doll), ("board", board), ("heading", heading)],
                    $"{tier}_jp_window_appear{ending}:appear",
                    $"{tier}_jp_window_loop{ending}:loop"));
            }
        }
        Prefab(Node("jackpot_win").StillingLayer(PickOrder + 1).With(
            Node("shade", 2000, 2000).Has<Engine.Image>(shade => shade.Color = new Engine.Color(.08f, 0, 0, .86f)),
            Weather("jackpot_coins", CashFountain(8, speed: 1400, loops: true)).At(0, -100),
            Node("jp_frame").At(0, -40),
            Node("win_frame").At(0, -60).With(Amount("plate", "win_lable", 0))));
    }
}
