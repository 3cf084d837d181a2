/*
 * Holds the building blocks for bonus screens: VIP stones, the settlement board, a last offer, and
 * the particles and sounds of the settlement. A derived package calls them from its own Build and
 * places the nodes they return. SettlementBoard uses VipStone for its row of levels, and
 * SettlementEffects should be called by the package that shows the board. Node names are the
 * handles by which code reaches the parts, so they matter more than the order in which parts are
 * written.
 */
using System.Runtime.CompilerServices;
using Rovav.Content.Kit;
using Rovav.Content.Packages.GameBase;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.TimingBonus;

/// <summary>The parts that the ladder, the bonus wheel and the bonus slot share.</summary>
internal abstract class BonusPackage(string label, string prefix, [CallerFilePath] string file = "")
    : ScreenPackage(label, prefix, file)
{
    /// <summary>A VIP level's stone with its name below it.</summary>
    protected GameObject VipStone(string name, int level) => Drawn(name, $"vip_{level}", 96, 70, (canvas, box) =>
    {
        // The level is used as an index without a check, so it must exist in VipTiers.All. The
        // name below the stone is the first word of the title.
        var tier = VipTiers.All[level];
        Gem.Draw(canvas, new SKPoint(box.MidX, box.Top + 25), 25, level + 3, tier.Stone);
        HouseStyle.WhiteText.Draw(canvas, tier.Title.Split(' ')[0], Shapes.Box(box.MidX, box.Bottom - 8, 92, 13));
    });

    /// <summary>
    /// The board on which a prize is worked out, with the row of VIP levels and the button to collect.
    /// </summary>
    protected GameObject SettlementBoard(Material enamel)
    {
        // The enamel's name is part of the art's name, so boards in different enamels get pictures
        // of their own.
        var board = Picture("bottom_group", Art($"settlement_{enamel.Name}", 1200, 330, (canvas, box) =>
        {
            Panel.Draw(canvas, box,
                new FrameStyle(Material.Gold, enamel, Material.Ruby) { Width = 22, LampSpacing = 30 },
                enamel.ColorAt(.25f), enamel.ColorAt(.04f));
            // The signs are painted into the board and stand in the middle of the gaps between the
            // fields. The coins end at -420 + 130 = -290 and the multiplier starts at -166 - 68 =
            // -234, so "x" goes to -262. Move or widen a field and its sign must follow. The
            // height is -52 here but 52 for the fields, because the canvas counts downwards.
            foreach (var (sign, x) in ((string, float)[])[("x", -262), ("+", -70), ("=", 226)])
            {
                HouseStyle.WhiteText.DrawByInk(canvas, sign,
                    Shapes.Square(new SKPoint(box.MidX + x, box.MidY - 52), 14));
            }
        }));
        board.With(
            Field("coins_caption", "COINS", "gold_coins_text", 260).At(-420, 52),
            Field("multiplier_caption", "MULTIPLIER", "multiplier_text", 136).At(-166, 52),
            Field("vip_bonus", "VIP BONUS", "vip_bonus_text", 240).At(78, 52),
            Field("total_caption", "TOTAL", "all_coins_text", 300).At(404, 52),
            Label("all_coins_text_pre", "", 280, 50, TextStyle.Gold).At(404, 52).Hidden(),
            Key("collect_btn", "COLLECT", Material.Emerald, 270, 86).At(404, -66));
        // Levels count from 1 and include the last. The first card stands at -500, and steps of
        // 108 leave 4 between cards 104 wide. The collect button's left edge is at 269, which
        // limits how far the row can grow.
        for (int level = 1; level <= VipTiers.Names.Length; level++)
        {
            board.With(Node($"vip_{level}").At(-608 + level * 108, -62).With(
                Drawn("light", "vip_light", 104, 124, (canvas, box) =>
                    Plaque.DrawGlossy(canvas, box, Cuts.Round(14), Material.Gold, 4, Material.Amber)).Hidden(),
                VipStone("stone", level).At(0, 17),
                Label("factor", "", 90, 30, TextStyle.Gold.At(26)).At(0, -37)));
        }
        // The board starts 1000 below its parent's middle, which is out of sight on a screen 720
        // high until something moves it.
        return board.At(0, -1000);

        // The caption is a child of the plate, so it moves along with the field, 56 above its
        // middle.
        GameObject Field(string captionName, string caption, string name, float width) =>
            Plate("field", width, 66, enamel).With(
            Label(captionName, caption, width + 10, 30, TextStyle.Button.At(24)).At(0, 56),
            Label(name, "", width - 26, 50, TextStyle.Gold.At(42)));
    }

    /// <summary>What a board of 780 by 500 says to a player who is about to leave a paid spin unbought.</summary>
    protected GameObject LastOffer(string heading, Lettering lettering, string multiplierName) => Node("content").With(
        Words("title", heading, lettering, 560, 58).At(0, 162),
        Label("offer", "One more spin, with all prizes", 420, 40, TextStyle.Body.At(31)).At(-70, 82),
        Label(multiplierName, "", 140, 80, TextStyle.Gold.At(76)).At(218, 84),
        Label("caption", "AND A JACKPOT OF", 400, 32, TextStyle.Button.At(26)).At(0, 22),
        Plate("plate", 560, 80, Material.Violet)
            .With(Label("coins_text", "", 520, 66, TextStyle.Gold.At(58))).At(0, -44),
        Button("spin_btn", "", Material.Emerald, 400, 84).At(0, -154).With(
            Label("word", "SPIN NOW", 190, 50, TextStyle.Button.At(38)).At(-68, 3),
            Label("price_text", "", 120, 50, TextStyle.Gold.At(40)).At(104, 3)),
        CloseButton("close_btn").At(372, 232));

    /// <summary>The particles and sounds that the settlement's code asks for.</summary>
    protected void SettlementEffects()
    {
        Particles("qian_shu", Halo(200, "#ffc850"), Burst("#ffd060", 18));
        Particles("guangqiu_shouji", Halo(130, "#fff0a0", loops: true, life: .2f), Glitter(60, 60, 70));
        foreach (int size in (int[])[1, 2, 3])
        {
            // The last argument grows with the size: 4, 8 and 12.
            Particles($"shouji{size}", Halo(200, "#ffe080"), Glitter(100, 120, 4 * size));
        }
        Clips(("board", "panel-open"), ("fly", "fly"), ("amount", "prize-arrive"), ("total", "win-middle"));
    }
}
