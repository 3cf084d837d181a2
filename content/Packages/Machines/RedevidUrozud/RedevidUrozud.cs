/*
 * Assembles a slot machine's symbols, animated figures, two reel panels and pay table, all set off
 * from Build. Game makes the base and the free panel from one plan, and the panel's name decides
 * which extras go behind the reels. The symbol methods take their art from ReelSet, Fish and Suits
 * in RedevidUrozudLook by position, so the order of those arrays is a contract with the indexes
 * used here. Figures are registered under keys that begin with Figures, and whatever plays one, as
 * Jellyfish does, has to spell the same key.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.RedevidUrozud.RedevidUrozudLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.RedevidUrozud;

/// <summary>Pearl Drift: the mermaid sits on a giant shell, whose mouth holds the reels.</summary>
internal sealed partial class RedevidUrozud() : MachinePackageV2("RedevidUrozud", Base)
{
    private const string Prefabs = "rovav__redevidurozudsceneassets__prefabs__";
    private const string Particles = "rovav__redevidurozudsceneassets__particle__prefad__";

    /// <summary>How large the mermaid is beside her drawing.</summary>
    private const float MermaidScale = .86f;

    protected override void Build()
    {
        BuildSymbols();
        BuildBubbles();
        JackpotMoments(
            new JackpotMatter(
                new Motif((canvas, box) => Nacre.DrawPearl(canvas, box.Center(), box.Width * .44f)), "#ffb0e8",
                JackpotFlow.Rising)
            {
                Emblem = Mermaid.Bust,
            },
            isPortrait: true,
            JackpotPlate.FourTiers);
        Character(Figures + "mermaid_icon", Mermaid.Acts,
            [.. Mermaid.Limbs.Select(limb => limb.Placed(MermaidScale, 0, 0))]);
        Character(Figures + "jellyfish", Swimmer.Drift, [.. Swimmer.Jellyfish.Select(limb => limb.Placed(.62f, 0, 0))]);
        var playBar = PlayBar(Game("normal_panel", Base), Game("free_panel", Free));
        // The bubble space goes inside the play bar's own plane, so the bar is kept in a variable
        // and completed before Scene receives it.
        playBar.Part("Base_Plane").With(BuildBubbleSpace());
        Scene(playBar, BuildPool(), BuildPopups());
        BuildPayTable();
    }

    /// <summary>
    /// Build calls this once for each panel. The name is a suffix that keeps the drift, the fan and
    /// the shell bar of the two panels apart, and it is also compared with "free_panel" to choose
    /// the greenish embers and add the jellyfish. Renaming the panel in Build alone would silently
    /// give the free game the base decoration.
    /// </summary>
    private MachineGame Game(string name, MachineTheme look) => new(
        name,
        look,
        Cells,
        Node("Mermaid").At(0, 414),
        Node("mouth_pos").At(24, 490),
        ShellBar(name, look).At(0, 252),
        JackpotBar(look))
    {
        Title = new(0, 614, 430, 76),
        Behind =
        [
            Weather("drift_" + name, DriftingBubbles(700, 1200, 3)).At(0, -200),
            Weather("fireflies", Embers(name == "free_panel" ? "#80ffe8" : "#ffd8f0", 700, 700, 5)).At(0, 200),
            .. name == "free_panel" ? Jellyfish() : [],
            Prop("fan_" + name, 660, 420, (canvas, box) => Nacre.DrawFan(canvas, box.Shrink(26))).At(0, 214),
        ],
    };

    /// <summary>
    /// Both actors play the one figure that Build registers under this key; they differ only in
    /// place and size.
    /// </summary>
    private static GameObject[] Jellyfish() =>
    [
        Actor("jellyfish_large", Figures + "jellyfish", "drift").At(-304, 250),
        Actor("jellyfish_small", Figures + "jellyfish", "drift").Scaled(.7f).At(312, 318),
    ];

    /// <summary>They rise from the depths, swaying, and fade at the surface.</summary>
    /// <param name="haste">So many times faster, and as much sooner gone.</param>
    private ParticleData DriftingBubbles(float width, float height, float rate, float haste = 1) => new("bubbles")
    {
        Sprite = Sprite(Texture("drop"), 64, 64, canvas => Nacre.DrawBubble(canvas, new SKPoint(32, 32), 30)),
        AddsLight = false,
        Rate = rate,
        Loops = true,
        Life = new(5 / haste, 9 / haste),
        Area = new(width, height),
        IsBox = true,
        Direction = new(70, 110),
        Speed = new(30 * haste, 90 * haste),
        Gravity = new(0, 8),
        Scale = new(.14f, .7f),
        ScaleOverLife = [.3f, 1, 1, 1.1f],
        ColorOverLife = [Color.White with { A = 0 }, Color.White, Color.White, Color.White with { A = 0 }],
        Spin = new(-14, 14),
    };

    /// <summary>Ten shells on the way to the super game.</summary>
    private GameObject ShellBar(string name, MachineTheme look)
    {
        // Both states are drawn on the same 52 by 46 canvas with the scallop in the same place, so
        // a lit badge laid over a dark one covers it exactly. The glow is painted first to stay
        // behind the shell.
        Sprite Badge(string state, Material material, bool glows) => Sprite(Texture("badge_" + state), 52, 46, canvas =>
        {
            if (glows)
            {
                Rays.DrawGlow(canvas, new SKPoint(26, 23), 25, SKColor.Parse("#ffffc060"));
            }
            Nacre.DrawScallop(canvas, new SKRect(8, 8, 44, 39), material);
        });
        var (off, on) = (Badge("off", Nacre.Night.Darker(.05f), false), Badge("on", Material.Gold, true));
        // The pill at the right spans 498 to 616, so its middle is 557, where both lines of words
        // are centred. Move the three together.
        var plate = Prop("shell_bar_" + name, 640, 62, (canvas, box) =>
        {
            look.Cabinet.DrawPlate(canvas, box.Shrink(8), Nacre.Night);
            Plaque.DrawDark(canvas, new SKRect(498, 13, 616, 49), Cuts.Pill, Material.Gold, 3, Material.Rose);
            look.PlainWords.Draw(canvas, "SUPER", Shapes.Box(557, 24, 92, 13));
            look.PlainWords.Draw(canvas, "FREE SPINS", Shapes.Box(557, 39, 96, 11));
        });
        // It has to hide all ten shells. Their centres run from -276 to -276 + 9 * 47 = 147, and
        // with badges 52 wide they fill -302 to 173. The lock is 500 wide around -60, which gives
        // -310 to 190.
        var closed = Prop("shell_lock", 500, 44, (canvas, box) =>
        {
            // The colour is written alpha first: e8 is 232 of 255, so the shells behind the veil
            // are barely visible.
            using var veil = Paints.Fill(SKColor.Parse("#e808082c"));
            canvas.DrawRoundRect(box.Shrink(4), 18, 18, veil);
            Motif.Emblem("padlock", Material.Silver).Draw(canvas, Shapes.Box(40, 22, 30, 30));
            look.PlainWords.Draw(canvas,
                $"BET {Facts.Coins("superFrom")} TO COLLECT SHELLS",
                new SKRect(66, 14, 480, 31));
        }).Named("lock");
        // Each dark shell carries its lit picture as a hidden child named "light", so lighting a
        // shell means showing that child, not swapping a sprite. The lock comes last in the list
        // because it belongs over the shells.
        return Node("free_count_collect").With(
        [
            plate,
            .. Enumerable.Range(0, 10)
                .Select(shell => Picture($"sheel_{shell}", off).At(-276 + shell * 47, 0)
                    .With(Picture("light", on).Hidden())),
            closed.At(-60, 0),
        ]).Untouchable();
    }

    private GameObject JackpotBar(MachineTheme look) => Jackpots(look,
    [
        .. JackpotPlate.Row(new Spot(0, 752, 370, 62), 0, "grand"),
        .. JackpotPlate.Row(new Spot(0, 685, 684, 54), 14, "major", "minor", "mini"),
    ]);

    private void BuildSymbols()
    {
        // The pictures follow the order of ReelSet: 0 is the scatter, 2 the pearl and 11 the coin.
        // Inserting a symbol there shifts these indexes and the 7 in BuildPayingSymbols.
        var pictures = Symbols("rovav__redevidurozud__symbol__redevidurozud_{0:00}", Cells, ReelSet);
        Figure(Figures + "scatter", [.. Prize(pictures[0], "scatter_appear", "scatter_loop", "scatter_win")]);
        BuildNecklace();
        BuildPearl(pictures[2]);
        BuildCoin(pictures[11]);
        BuildPayingSymbols();
    }

    /// <summary>A string of pearls that turns around each winning symbol.</summary>
    private void BuildNecklace()
    {
        // The thread has radius 55 around the middle of a 132 square. The largest pearls reach 55
        // + 8 = 63 of the 66 available, so a wider ring or bigger pearls would be cut off at the
        // edge.
        var pearls = Sprite(Texture("necklace"), 132, 132, canvas =>
        {
            var middle = new SKPoint(66, 66);
            using var thread = Shapes.Circle(middle, 55);
            using var light = Paints.Soften(Paints.Stroke(SKColor.Parse("#ff80d8"), 9), 4);
            canvas.DrawPath(thread, light);
            Tubes.Draw(canvas, thread, 4, Material.Gold);
            // Twenty pearls stand 18 degrees apart, and numbers 0, 5, 10 and 15 are the large
            // ones, one in each quarter of the ring.
            for (int pearl = 0; pearl < 20; pearl++)
            {
                Nacre.DrawPearl(canvas, middle.Around(55, pearl * MathF.Tau / 20), pearl % 5 == 0 ? 8 : 5.4f);
            }
        });
        // Both parts use the one necklace picture, the second as an additive shine with the same
        // turn and scale, so that the two stay aligned. The linear turn from 0 to 360 ends where
        // it began, which hides the seam of the loop.
        Figure(Figures + "hit_line_frame", Acts("""
            part string string
            part shine  string add
            anim turn 6 loop
              string.rotate 0:0 1:360~linear
              string.scale  wave 1 1.05 6
              shine.rotate  0:0 1:360~linear
              shine.scale   wave 1 1.05 6
              shine.alpha   wave 0 .5 6
            """, [("string", pearls)], "zhongxiankuang:turn"));
    }

    /// <summary>
    /// The fish and the suits are one figure: each of its animations shows the limbs of a single symbol.
    /// </summary>
    private void BuildPayingSymbols()
    {
        // Converts from the size in which symbols are drawn to the height of a cell. The 112
        // repeats Cells.CellHeight, since a constant can't read it from there; change both
        // together.
        const float unit = 112 / SymbolArt.Size;
        var cell = Shapes.Box(0, 0, Cells.CellWidth, Cells.CellHeight);

        // The clear one tells how large the figure is, since all others are hidden at first.
        List<Limb> limbs = [new("cell", cell, _ => { })];
        foreach (var (name, swimmer, water) in Fish)
        {
            // Only the empty tile, without its fish. As a limb of its own it can stay in place
            // while the fish moves in front of it.
            var window = new MachineSymbol((canvas, theme, _) =>
                theme.Cabinet.DrawTile(canvas, Shapes.Square(SymbolArt.Middle, 86), water, () => { }));
            limbs.Add(new Limb(name + "_ring", cell, canvas => SymbolArt.Draw(canvas, window, Theme, cell)).Hidden());
            // The still picture in ReelSet fits 186 units of a fish into a square of 2 * 84 = 168,
            // and the same ratio here keeps the size steady when the animation takes over. All
            // fish share one figure, so names and parents get the fish's prefix: a limb "fin" of
            // yu_1 becomes "yu_1_fin". A limb without a parent stays without one.
            limbs.AddRange(swimmer.Select(limb => limb.Placed(unit * 168 / 186, 0, 0) with
            {
                Name = $"{name}_{limb.Name}", Parent = limb.Parent is null
                    ? null
                    : $"{name}_{limb.Parent}", IsHidden = true,
            }));
        }
        // The suits start at 7 in ReelSet, so Suits[0] shows the heart at 7 and Suits[3] the
        // diamond at 10.
        foreach (var (index, suit) in Suits.Index())
        {
            limbs.Add(new Limb(suit, cell, canvas => SymbolArt.Draw(canvas, ReelSet[7 + index], Theme, cell)).Hidden());
        }
        // The pieces are joined without separators, so the empty line that opens each suit's text
        // supplies the line break before its "anim". Limbs start hidden, which is why each suit's
        // animation first sets its alpha to 1. The fish script is filled in by plain replacement
        // of "{0}", not by formatting.
        Character(
            Figures + "normal_item",
            string.Concat(Fish.Select(fish => Swimmer.Act.Replace("{0}", fish.Name))) + string.Concat(
                Suits.Select(suit => $"""

                    anim {suit} 2
                      {suit}.alpha  0:1
                      {suit}.scale  0:1 .1:.9 .24:1.24~out .5:1.14 .74:1.24 1:1
                      {suit}.rotate 0:0 .24:-10 .5:9 .74:-6 1:0
                    """)),
            [.. limbs]);
    }
}
