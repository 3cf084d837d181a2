using Rovav.Content.Kit;
using static Rovav.Content.Packages.Machines.RorevUdodid.RorevUdodidLook;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Machines.RorevUdodid;

// The jackpots: their plates, their reel and their popup.
internal sealed partial class RorevUdodid
{
    private static readonly SKSize JackpotWindow = new(146, 384);

    private void BuildJackpots()
    {
        Prefab(Jackpots(Base, JackpotPlate.Row(new Spot(98, 297, 976, 54), 14, JackpotPlate.FourTiers)));
        BuildJackpotReel();
        BuildJackpotPopup();
    }

    private void BuildJackpotReel()
    {
        Prefab(Node("jackpot_rotation_unit").With(
            Prop("jackpot_ground", JackpotWindow.Width, JackpotWindow.Height, (canvas, box) =>
            {
                (PinkDoor with { Reels = ("#200204", "#b0280c") }).DrawReel(canvas, box);
                Rays.DrawGlow(canvas, box.Center(), 90, SKColor.Parse("#80ffb030"));
            }),
            Node("fast_money_view").Has<Engine.RectMask>(),
            Prop("jackpot_housing", 220, 540, DrawJackpotHousing),
            Node("fast_money"),
            Node("jackpot_speed_up")).Untouchable());

        const string lamps = """
            part even even
            part odd  odd
            anim fastmoney2 1.6 loop
              even.alpha 0:1 .5:0~hold 1:1~hold
              odd.alpha  0:0 .5:1~hold 1:0~hold
            anim fastmoney .24 loop like fastmoney2
            """;
        Animate(lamps, Lamps("reel", JackpotWindow, 9, 5), "fastmoney2", "fastmoney");

        const string flames = """
            part left1  first  add @-92,-10
            part right1 second add @92,-10
            part left2  second add @-92,-10
            part right2 first  add @92,-10
            preset lead
              $.alpha wave 1 .1 16
              $.scale 0:0,1 .04:1 .86:1 1:0,1
            preset follow
              $.alpha wave .1 1 16
              $.scale 0:0,1 .04:1 .86:1 1:0,1
            anim jiasuhuo 6
              use lead left1
              use lead right1
              use follow left2
              use follow right2
            """;
        Animate(flames, new() { ["first"] = PillarOfFire("flames_1", 0), ["second"] = PillarOfFire("flames_2", .5f) },
            "jiasuhuo");
    }

    private static void DrawJackpotHousing(SKCanvas canvas, SKRect box)
    {
        var window = Shapes.Box(box.MidX, box.MidY, JackpotWindow.Width, JackpotWindow.Height);
        using var shade = Paints.VerticalGradient(
            window.Top, window.Bottom, SKColors.Black.Fade(.35f), SKColors.Empty, SKColors.Empty, SKColors.Empty,
            SKColors.Black.Fade(.35f));
        canvas.DrawRect(window, shade);
        (PinkDoor with { Enamel = Material.Ruby }).DrawBand(canvas, window, 18);
        Piece.Draw(canvas, "M0 0 L100 50 L0 100Z", Shapes.Box(window.Left, window.MidY, 28, 38), Material.Gold, 6);
        Piece.Draw(canvas, "M100 0 L0 50 L100 100Z", Shapes.Box(window.Right, window.MidY, 28, 38), Material.Gold, 6);
        var sign = Shapes.Box(window.MidX, window.Top - 42, 176, 46);
        Plaque.DrawDark(canvas, sign, Cuts.Pill, Material.Gold, 4, Material.Ruby);
        Base.LoudWords(Material.Ruby).Draw(canvas, "JACKPOT", SKRect.Inflate(sign, -16, -12));
    }

    private void BuildJackpotPopup()
    {
        const string wall = """
            part back  back  @0,40
            part front front @0,130
            anim fire_wall 20
              back.move  0:0,540 .02:0,0~out .95:0,0 1:0,540~in
              front.move 0:0,540 .025:0,0~out .95:0,0 1:0,540~in
              back.scale  wave 1,1 1.02,1.1 30
              front.scale wave 1.04,1.12 1,.94 42
            """;
        Animate(wall, new()
        {
            ["back"] =
                Drawing("fire_back", 1700, 560, (canvas, box) => DrawTongues(canvas, box, 1, "#ff3010", "#ff7a10")),
            ["front"] =
                Drawing("fire_front", 1700, 380, (canvas, box) => DrawTongues(canvas, box, 2, "#ffa018", "#fff070")),
        }, "fire_wall");

        const string board = """
            part board board
            part even  even
            part odd   odd
            anim tanchuang2 .5 loop
              even.alpha 0:1 .5:0~hold 1:1~hold
              odd.alpha  0:0 .5:1~hold 1:0~hold
            """;
        var pictures = BoardLamps();
        pictures["board"] = CabinetBoard("board", BoardSize.Width, BoardSize.Height).Get<Engine.Image>()!.Sprite!;
        Animate(board, pictures, "tanchuang2");

        var names = JackpotPlate.FourTiers.Select(tier =>
            Sign($"{Prefix}popup_jackpot__{tier}_jackpot", Base, 560, 100, (canvas, box) =>
                Base.LoudWords(JackpotPlate.ColorOf(tier))
                    .DrawByInk(canvas, tier.ToUpperInvariant() + " JACKPOT", box))).ToArray();
        var popup = WithFireworks(WinBoard("jackpot_collect_panel", Picture("jackpot_type", names[^1]), "coins_text"));
        // The wall of fire behind it is to be seen.
        popup.Get<Engine.Image>()!.Color = new(.1f, 0, .04f, .15f);
        Prefab(popup);
    }

    /// <summary>A row of flames, each with a brighter heart.</summary>
    private static void DrawTongues(SKCanvas canvas, SKRect box, int seed, string tips, string hearts)
    {
        const string tongue = "M0 100 C-14 62 26 52 20 28 C32 34 36 42 38 48 C52 34 36 18 62 0 C56 24 84 34 80 56 "
            + "C88 52 92 46 92 40 C112 64 104 84 100 100Z";
        var random = new Random(seed);
        using var outer =
            Paints.Soften(Paints.VerticalGradient(box.Top, box.Bottom, SKColor.Parse(tips), SKColor.Parse(hearts)), 2);
        using var inner = Paints.Soft(SKColor.Parse(hearts), 7);
        for (float x = box.Left - 40; x < box.Right; x += 96)
        {
            var flame = new SKRect(x, box.Top + 8 + random.NextSingle() * box.Height * .35f, x + 190, box.Bottom + 20);
            using var shape = Shapes.Stretch(tongue, flame);
            using var heart =
                Shapes.Stretch(tongue, new SKRect(x + 50, flame.Top + flame.Height * .35f, x + 140, flame.Bottom));
            canvas.DrawPath(shape, outer);
            canvas.DrawPath(heart, inner);
        }
    }

    /// <summary>Flames on top of each other, for one side of the jackpot reel.</summary>
    private Engine.Sprite PillarOfFire(string name, float time) => Drawing(name, 110, 470, (canvas, box) =>
    {
        foreach (int step in Enumerable.Range(0, 6))
        {
            var flame = SKRect.Create(box.Left, step * 58, box.Width, 170);
            Vapour.DrawFlames(canvas, flame, Material.Amber, (time + step * .17f) % 1);
        }
    });

    /// <summary>Every other lamp around a window, as the pictures "even" and "odd".</summary>
    private Dictionary<string, Engine.Sprite> Lamps(string name, SKSize window, float distance, float radius) =>
        ((string[])["even", "odd"]).Index().ToDictionary(set => set.Item, set =>
            Drawing($"lamps_{name}_{set.Item}", window.Width + 64, window.Height + 64, (canvas, box) =>
            {
                using var line = Shapes.RoundRectangle(box.Shrink(32 - distance), 12);
                foreach (var (place, _) in Shapes.Along(line, 37).Where((_, index) => index % 2 == set.Index))
                {
                    Lamp.Draw(canvas, place, radius, isLit: true);
                }
            }));
}
