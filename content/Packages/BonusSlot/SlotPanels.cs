/*
 * Builds the slot machine's prefabs and the data for its reels. Machine makes a pay table, a
 * cabinet and a settlement board from two materials; Build calls it twice, adds the pay button and
 * the badge to the paid one, and puts both into one panel. The paid machine and its golden sky
 * start hidden, so the panel opens as the free one. Nodes count y upwards and SlotArt's drawings
 * downwards, hence the changes of sign.
 */
using Rovav.Content.Kit;
using Rovav.Content.Packages.TimingBonus;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.BonusSlot;

/// <summary>
/// Spark Trio: the free machine in blue, the paid one in gold, and the offer that the paid one repeats.
/// </summary>
internal sealed class SlotPanels() : BonusPackage("FravoRovav", "fravolots__")
{
    /// <summary>The height of the pay line on the screen.</summary>
    public const float PayLine = 60;

    /// <summary>
    /// A row's height, and with it the height of a symbol's cell on the reels.
    /// </summary>
    private const float RowHeight = 138;
    private const float ReelWidth = 210;
    private const float ReelGap = 14.79f;

    /// <summary>
    /// The window is 659.58 by 276, two rows high. Around the pay line it shows the middle row in
    /// full and half a row above and below it.
    /// </summary>
    private static readonly SKSize Window = new(3 * ReelWidth + 2 * ReelGap, 2 * RowHeight);

    /// <summary>It covers wide and narrow windows, to which the panel is scaled.</summary>
    private static readonly SKSize Sky = new(1720, 970);

    protected override void Build()
    {
        // The pay button has the place of the spin button, comes after it and is 60 wider, so it
        // covers it while it is visible.
        var paid = Machine("pay_rovav", Material.Amber, Material.Gold, "BONUS MULTIPLIER NOT INCLUDED").Hidden();
        paid.Part("rotation_panel").With(
            Button("pay_btn", "", Material.Emerald, 380, 104).At(0, -232).With(
                Label("word", "SPIN FOR", 180, 56, TextStyle.Button.At(40)).At(-68, 3),
                Label("price_text", "", 130, 56, TextStyle.Gold.At(48)).At(96, 3)),
            Drawn("badge", "badge", 136, 136, (canvas, box) =>
                Plaque.DrawGlossy(canvas, box, Cuts.Scalloped(14), Material.Gold, 5, Material.Ruby)).At(-384, 272)
                    .Turned(10).With(
                Label("caption", "ALL PRIZES", 100, 22, TextStyle.Button.At(19)).At(0, 28),
                Label("paid_multiplier", "", 96, 60, TextStyle.Gold.At(58)).At(0, -12)));
        // Both skies are in the panel from the start. Whoever shows the paid machine has to show
        // pay_bg as well, or it stands before the blue sky.
        Prefab(Backdrop("rovav_panel", 0).With(Picture("bg", Storm(isGolden: false)).With(
            Picture("pay_bg", Storm(isGolden: true)).Hidden(),
            Machine("free_rovav", Material.Sapphire, Material.Chrome, "EVERY SPIN WINS"),
            paid.With(CloseButton("close_btn").At(590, 312)))));
        Prefab(Shade("rovav_confirm_panel", .75f).With(Node("bg").With(
            Node("bg_animation"), LastOffer("STILL CHARGED!", SlotArt.Title, "multiplier_text"))));
        // For three lightnings, until the board with the prize rises.
        Prefab(Shade("jackpot", .88f).Sized(2000, 2000).With(
            Triumph("bg", Words("title", "JACKPOT", SlotArt.Title, 900, 140), "won_coins")
                .Has<Engine.Animator>(animator => animator.Data = PopupAnimator())));
        BuildReels();
    }

    /// <summary>
    /// The flag is part of the sprite's name, which keeps the two skies apart.
    /// </summary>
    private Engine.Sprite Storm(bool isGolden) =>
        Sprite($"fravolots__texture__storm_{isGolden}", Sky.Width, Sky.Height, canvas =>
            SlotArt.DrawStorm(canvas, Sky, isGolden));

    /// <summary>
    /// The pictures are named after the enamel, so the two machines need different ones. The view's
    /// mask cuts the symbols off at the window, and the glass follows the view to lie over them.
    /// The offsets of 10 cancel out: 60 + 10 - 10 puts both on the pay line, where the cabinet's
    /// window is painted.
    /// </summary>
    private GameObject Machine(string name, Material enamel, Material metal, string words) => Node(name).With(
        PayTable(enamel, metal),
        Drawn("rotation_panel", $"cabinet_{enamel.Name}", 900, 690, (canvas, box) =>
            SlotArt.DrawCabinet(canvas, box, Shapes.Box(box.MidX, box.MidY - PayLine, Window.Width, Window.Height),
                enamel, metal, words)).With(
            Node("machine").At(0, PayLine + 10).With(
                Node("view", Window.Width, Window.Height).Has<Engine.RectMask>().At(0, -10),
                Drawn("glass", $"glass_{enamel.Name}", Window.Width + 44, Window.Height + 44, (canvas, box) =>
                    SlotArt.DrawGlass(canvas, box.Shrink(22), enamel, metal)).At(0, -10)),
            Key("spin_btn", "SPIN", Material.Emerald, 320, 104).At(0, -232)),
        SettlementBoard(Material.Violet));

    private GameObject PayTable(Material enamel, Material metal)
    {
        GameObject values = Node("num_value_panel"), loops = Node("line_particle_group"),
        bursts = Node("burst_particle_group");
        for (int line = 0; line < SlotArt.Lines; line++)
        {
            var field = SlotArt.Field(line);
            loops.With(Node($"{line}").At(field.MidX, -field.MidY));
            bursts.With(Node($"{line}").At(field.MidX, -field.MidY));
            values.With(line switch
            {
                0 => Label("jackpot_value", "", 250, 40, TextStyle.Gold.At(36)).At(0, 22 - field.Bottom),
                < 4 => Label($"{line}_text", "", 120, 38, TextStyle.Gold.At(34)).At(64, -field.MidY),
                _ => Label($"{line}_text", "", 120, 28, TextStyle.Gold.At(26)).At(field.MidX, 16 - field.Bottom),
            });
        }
        // The groups of particles come last, so that they lie over the prizes.
        return Drawn("left_panel", $"pay_table_{enamel.Name}", 296, 690, (canvas, box) =>
            SlotArt.DrawPayTable(canvas, box, enamel, metal))
            .With(Node("jackpot_frame").At(0, -SlotArt.Field(0).MidY), values, Node("top_panel").With(loops, bursts));
    }

    private void BuildReels()
    {
        // The list ties an id to the name of its picture. The ids are the ones that DrawSymbol
        // knows.
        Json("FravoRovav__symbol", Enumerable.Range(1, SlotArt.Symbols).Select(id => new
        {
            id,
            image = Art($"symbol_{id}", 170, 118, (canvas, box) => SlotArt.DrawSymbol(canvas, box, id)).Name,
        }).ToArray());
        // The property names become the keys of the data, so renaming one here changes what its
        // reader has to look for. The port is three rows high, 414, while the mask in Machine
        // shows 276 of it.
        Json("FravoRovav__config", new
        {
            rows = 3,
            columns = 3,
            UI = new
            {
                view_ports = new { width = Window.Width, height = 3 * RowHeight },
                spin_background = new { column_separator_width = ReelGap },
            },
            rotation = new { item_width = ReelWidth, item_height = RowHeight, panel_groups = (int[][])[[0], [1], [2]] },
        });
    }
}
