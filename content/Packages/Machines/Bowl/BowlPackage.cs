using System.Runtime.CompilerServices;
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.Bowl;

/// <summary>
/// What the client asks of each machine with a bowl: the flood of gold between two games, the pick of coins and the
/// windows of its jackpots. Each machine brings its own pictures.
/// </summary>
internal abstract class BowlPackage(string label, MachineTheme theme, [CallerFilePath] string file = "")
    : MachinePackageV1(label, theme, file)
{
    protected const int PickCount = 12;

    private const int Waves = 5;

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

    protected override bool HasAnimationTable => true;

    protected string FigureKey(string name) => $"rovav__{Name}__animation__{name}";

    protected string EffectKey(string name) => $"rovav__{Name}__particle__prefabs__{name}";

    /// <summary>Things that are thrown up and fall again.</summary>
    protected static ParticleData Fountain(Sprite thing, int count, float speed = 800, bool loops = false) =>
        new("cash")
        {
            Sprite = thing,
            AddsLight = false,
            Bursts = [new(0, count / 2), new(.25f, count / 2)],
            Duration = .5f,
            Loops = loops,
            Life = new(1.3f, 2),
            Direction = new(62, 118),
            Speed = new(speed * .6f, speed),
            Gravity = new(0, -1500),
            Scale = new(.6f, 1.1f),
            ColorOverLife = [Color.White, Color.White, Color.White, Color.White with { A = 0 }],
            Spin = new(-360, 360),
        };

    /// <summary>Gold rises in waves until it hides the screen, halfway through, and drains away again.</summary>
    /// <param name="center">What pops up over it with the machine's name.</param>
    /// <param name="coin">Leaps from below, as the ingots fall from above.</param>
    protected void GoldFlood(Sprite wave, Sprite center, Sprite coin, Sprite ingot)
    {
        int[] waves = [.. Enumerable.Range(0, Waves)];
        string clips = string.Concat(waves.Select(index => $"part wave{index} wave\n")) + """
            part rays rays add
            part bowl bowl
            part word word @0,250
            anim flood 5
              rays.scale  0:0 .32:0 .42:2.4~out .62:2.4 .68:0
              rays.rotate 0:0 1:120~linear
              bowl.scale  0:0 .28:0 .4:1~back .62:1.06 .7:0~in
              word.scale  0:0 .33:0 .44:1~back .62:1 .7:0~in

            """ + string.Concat(waves.Select(index =>
            {
                float y = -800 + index * 360, x = index % 2 * 40 - 20, late = (Waves - index) * .03f;
                return FormattableString.Invariant(
                    $"wave{index}.move 0:{x},1300 {.05f + late:0.00}:{x},1300 {.28f + late:0.00}:{x},{y}~out {.75f - late:0.00}:{x},{y} {.99f - late:0.00}:{x},1300~in\n");
            }));
        Figure(FigureKey("fg_zc"), Acts(
            clips,
            [("wave", wave), ("bowl", center), ("word", Sign(Texture("flood_title"), Theme, 520, 90, Theme.DrawTitle))],
            "fg_zc:flood"));
        Effect(EffectKey("fg_zc_coin_ptc"), Fountain(coin, 40, speed: 1700));
        Effect(EffectKey("fg_zc_yuanbao_ptc"), new ParticleData("ingots")
        {
            Sprite = ingot,
            AddsLight = false,
            Rate = 18,
            Duration = 1.4f,
            Life = new(2.2f, 2.2f),
            Area = new(720, 500),
            IsBox = true,
            Direction = new(266, 274),
            Speed = new(700, 1000),
            Gravity = new(0, -500),
            Scale = new(.6f, 1.1f),
            ColorOverLife = [Color.White, Color.White],
            Spin = new(-200, 200),
        });
    }

    /// <summary>
    /// How a coin of the pick lands, waits and turns, and the spray in which all of them leave the bowl.
    /// </summary>
    /// <param name="placeOf">Where each coin lands, y up from the middle of the screen.</param>
    /// <param name="mouths">The height of the bowl's mouth there, for each height of the reels from three rows
    /// on.</param>
    protected void PickedCoins(Sprite picture, Func<int, SKPoint> placeOf, params IReadOnlyList<float> mouths)
    {
        Figure(FigureKey("pick_coin"),
            Acts(CoinActs, [("coin", picture)], "coin_appear:appear", "coin_loop:loop", "coin_choose:choose"));

        int[] coins = [.. Enumerable.Range(0, PickCount)];
        string clips = string.Concat(coins.Select(coin => $"part coin{coin} coin\n"));
        foreach (var (index, mouth) in mouths.Index())
        {
            clips += $"anim spray{index} .8\n" + string.Concat(coins.Select(coin =>
            {
                var (place, lands) = (placeOf(coin), .9f - coin / 4 * .22f);
                return FormattableString.Invariant($"""
                    coin{coin}.move  0:0,{-mouth:0} {lands * .4f:0.00}:{place.X * .6f:0},{-mouth - 140:0}~out {lands:0.00}:{place.X},{-place.Y}~in
                    coin{coin}.scale 0:.2 {lands:0.00}:.8
                    coin{coin}.alpha 0:1 {lands:0.00}:1 {lands + .08f:0.00}:0

                    """);
            }));
        }
        Figure(FigureKey("spray"), Acts(
            clips, [("coin", picture)],
            [.. mouths.Select((_, index) => $"vozudarizev_jinbipenfa{index + 1}:spray{index}")]));
    }

    /// <summary>The place of a coin, four in a row from the top.</summary>
    protected GameObject PickButton(int coin, SKPoint place) => Node("coin_" + coin, 146, 170)
        .Has<Image>(area => area.Color = Color.Clear).Has<Engine.Button>().At(place.X, place.Y);

    /// <summary>The frame in which a jackpot is counted up.</summary>
    /// <param name="tier">One of the four.</param>
    /// <param name="ending">Of the clips' names, for a tier with several forms.</param>
    protected void JackpotWindow(string tier, string words, Sprite doll, string ending = "")
    {
        var board = CabinetBoard("board", 560, 230).Get<Image>()!.Sprite!;
        var heading = Sign(Texture($"won_{tier}{ending}"), Theme, 500, 96, (canvas, box) =>
            Theme.LoudWords(JackpotPlate.ColorOf(tier)).DrawByInk(canvas, words + " JACKPOT", box.Shrink(4)));
        Figure(FigureKey($"window_{tier}{ending}"), Acts(
            WindowActs,
            [("doll", doll), ("board", board), ("heading", heading)],
            $"{tier}_jp_window_appear{ending}:appear",
            $"{tier}_jp_window_loop{ending}:loop"));
    }

    /// <summary>The template that those frames are put into.</summary>
    protected GameObject JackpotWindows(int order, Color shade, ParticleData coins) =>
        Node("jackpot_win").StillingLayer(order).With(
            Node("shade", 2000, 2000).Has<Shade>(image => image.Color = shade),
            Weather("jackpot_coins", coins).At(0, -100),
            Node("jp_frame").At(0, -40),
            Node("win_frame").At(0, -60).With(Amount("plate", "win_lable", 0)));

    /// <summary>A page of the pay table: a text over rows of plates, the first with headings.</summary>
    protected void DrawTable(SKCanvas canvas, SKRect area, string[][] table, string text)
    {
        const float textHeight = 150;
        Prose.Draw(canvas, text, SKRect.Inflate(area with { Bottom = area.Top + textHeight }, -24, 0), 30);
        var lines = new SKRect(area.Left + 20, area.Top + textHeight, area.Right - 20, area.Bottom - 10)
            .Split(1, table.Length).ToArray();
        float width = (lines[0].Width - 48) / table[0].Length - 20;
        float wordHeight = HeightOf(Theme.PlainWords, 25, table.SelectMany(row => row).Where(IsWord));
        float numberHeight = HeightOf(HouseStyle.GoldNumbers, Math.Min(lines[0].Height * .36f, 32),
            table.SelectMany(row => row).Where(entry => !IsWord(entry)));
        foreach (var (row, line) in table.Zip(lines))
        {
            Theme.Cabinet.DrawPlate(canvas, line.Shrink(5), Material.Ebony);
            foreach (var (entry, cell) in row.Zip(SKRect.Inflate(line, -24, -10).Split(row.Length)))
            {
                var (letters, height) = IsWord(entry)
                    ? (Theme.PlainWords, wordHeight)
                    : (HouseStyle.GoldNumbers, numberHeight);
                letters.Draw(canvas, entry, Shapes.Box(cell.MidX, cell.MidY, cell.Width, height));
            }
        }

        static bool IsWord(string entry) => char.IsLetter(entry[0]);

        // The longest entry decides for all.
        float HeightOf(Lettering letters, float most, IEnumerable<string> entries) =>
            Math.Min(most, entries.Min(entry => width / letters.WidthOf(entry, 1)));
    }
}
