/*
 * Puts the machine's package together: the symbols, a normal and a free game, the jackpot bar, and
 * through the other Build methods the panels, wheels and pay table. Symbol ids are positions in
 * ReelSet, and the tests on ids here rest on that order just as the pages of the pay table do.
 * What comes in pairs is made by going through Element.Both, and Side sends each half to its own
 * side of the middle. Sprites that several nodes share are made at first use and kept.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.RevoRarEve.RevoRarEveLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.RevoRarEve;

/// <summary>Flame &amp; Frost. The two ladders stand over the reels, with a bird beside each.</summary>
internal sealed partial class RevoRarEve() : MachinePackageV1("RevoRarEve", Base)
{
    /// <summary>
    /// Begins the keys of sprites, frames and particles that are given in full; a change renames
    /// them all.
    /// </summary>
    private const string Prefix = "rovav__revorareve__";

    /// <summary>How far the middle of the jackpot bar lies above that of the reels.</summary>
    private const float BarY = 350;

    /// <summary>
    /// Measured from the middle of the reels' screen, like the places of the birds, and not from
    /// BarY.
    /// </summary>
    private const float CrestY = 266;

    private static readonly MachineLayout Layout = new() { CellWidth = 160, CellHeight = 126, Gap = 2, Y = -42 };

    /// <summary>What a picture shows while no light runs over it.</summary>
    private Sprite Nothing => field ??= Sprite(Texture("nothing"), 2, 2, _ => { });

    protected override void Build()
    {
        var pictures = Symbols(Prefix + "symbol__{0:00}", Layout, ReelSet);
        // The position in the list is the symbol's id. Ids 1, 4 and 5 are the wilds and 2, 3 and 6
        // the orbs of the pay table; 7 to 10 reach the last arm and get no animation.
        SymbolTable([.. pictures.Select((picture, id) => id switch
        {
            0 => new ReelSymbol(picture, "held/win", "held/appear") { IsLifted = true },
            2 or 3 or 6 => new(picture, "held/win"),
            1 or 4 or 5 => new(picture, "held/swell"),
            >= 11 => new(picture, "picture/sway"),
            _ => new(picture),
        })]);

        MachineGame[] games =
        [
            Game("normal", Base, "hover", "FLAME", "&", "FROST"),
            Game("free", Free, "soar", "FREE", "SPINS"),
        ];
        Screens(games);
        // Both games get the same rules. The first and the fifth column leave out the wilds, 1, 4
        // and 5. JackpotsY has to be the BarY that Ladder subtracts, or the rungs would shift
        // against the crest and the reels.
        Array.ForEach(games, game => Configuration(game, new ReelRules
        {
            JackpotsY = BarY,
            Excluded = column => column is 0 or 4 ? [1, 4, 5] : [],
            Change = document => document["UI"]!["min_width"] = 1000,
        }));

        Prefab(Node("jackpotbar").With([.. Element.Both.SelectMany(Ladder)]).Untouchable());
        BuildPanels();
        BuildWheels();
        BuildPayTable();
        foreach (var element in Element.Both)
        {
            // The jackpot scene follows the element: its matter rises for fire and falls for ice,
            // as the embers and the snow do in Air.
            var flow = element.IsFire ? JackpotFlow.Rising : JackpotFlow.Falling;
            JackpotMoments(
                new JackpotMatter(element.Sign, element.Light, flow)
                {
                    Name = element.Name,
                    Guests = (Bird.Whole(element).Zoomed(1.3f, .12f), Bird.Whole(element).Zoomed(1.3f, .12f)),
                },
                isPortrait: false,
                JackpotTitle.Ladder(element.Name + "_", element.Word));
        }
    }

    /// <summary>The six-sided plate between the ladders.</summary>
    private static void DrawCrest(SKCanvas canvas, SKRect box, string[] words)
    {
        // Leaves 14 at the sides and 10 above and below within the crest's picture of 240 by 150.
        var plate = Shapes.Box(box.MidX, box.MidY, 212, 130);
        // The same plate is drawn for each element, split at the middle, so the two metals meet
        // there in one outline.
        Element.DrawHalves(canvas, box.MidX, element =>
            Plaque.Draw(canvas, plate, Cuts.Pointed(22), element.Metal, 6, () =>
                Base.Cabinet.DrawField(canvas, plate)));
        Element.Fire.Letters.DrawByInk(canvas, words[0], Shapes.Box(box.MidX, box.MidY - 30, 150, 38));
        Element.Ice.Letters.DrawByInk(canvas, words[^1], Shapes.Box(box.MidX, box.MidY + 28, 150, 38));
        // The first and the last word have been drawn already, so a third one goes between them:
        // "&" in the normal game, nothing for FREE SPINS. An empty list would fail at words[0].
        if (words is [_, var between, _])
        {
            Base.PlainWords.DrawByInk(canvas, between, Shapes.Box(box.MidX, box.MidY, 30, 24));
        }
    }

    /// <summary>
    /// The name goes into the nodes of the crest and the air, which keeps those of the two games
    /// apart. The birds have the same node names in both and differ in their act.
    /// </summary>
    private MachineGame Game(string name, MachineTheme look, string act, params string[] words) =>
        new(name, look, Layout,
        [
            Prop(name + "_crest", 240, 150, (canvas, box) => DrawCrest(canvas, box, words)).At(0, CrestY),
            .. Element.Both.Select(element =>
                Actor(element.Name + "_bird", Bird.KeyOf(element), act).Scaled(.46f).At(element.Side * 548, 248)),
        ])
        {
            Title = null,
            Behind = [.. Element.Both.Select(element => Air($"{name}_{element.Name}", element).At(element.Side * 560, 0))],
        };

    /// <summary>Embers that rise, or snow that falls.</summary>
    private GameObject Air(string name, Element element) =>
        Weather(name, element.IsFire ? Embers("#ffb040", 260, 600, 7) : Drifting(Snowflake, 260, 700, 3));

    private Sprite Snowflake => field ??= Sprite(Texture("snowflake"), 20, 20, canvas =>
        Ornament.Paint(canvas, "snowflake-2", SKRect.Create(2, 2, 16, 16), SKColors.White));

    /// <summary>
    /// Nine symbols have the whole top row, which leaves room for the countdown under the level bar. Below it the higher
    /// jackpots stand nearer to the middle.
    /// </summary>
    private GameObject[] Ladder(Element element)
    {
        // Range gives 5 to 9. The 9 spans both columns below: they are 172 wide around 192 and
        // 368, so they reach from 106 to 454 with a gap of 4, which makes its 348. For the rest,
        // even counts take the inner column, and 7 and 8 the upper row.
        GameObject[] rungs = [.. Enumerable.Range(5, 5).Select(count =>
        {
            var spot = count == 9
                ? new Spot(280, 308, 348, 40)
                : new Spot(count % 2 == 0 ? 192 : 368, count > 6 ? 266 : 224, 172, 40);
            return Rung(element, count, spot).At(element.Side * spot.X, spot.Y - BarY);
        })];
        // Rank gets the rungs from 9 down to 5, while the array returned keeps them rising.
        JackpotBars.Rank([.. rungs.Reverse().Select(rung => rung.Part("jackpot"))]);
        return rungs;
    }

    private GameObject Rung(Element element, int count, Spot spot)
    {
        const float margin = 10;
        // The left part that the number and the sign take up. The amount gets what remains, 112 of
        // 172, and moves 23 to the right, which keeps it clear of them.
        const float badge = 50;
        var box = SKRect.Create(margin, margin, spot.Width, spot.Height);
        var cut = Cuts.Chamfered(8);
        string name = $"{element.Name}_jackpot_{count}_item";
        // All layers have one size and the same margin, so they cover each other exactly when the
        // game shows or hides them.
        GameObject Layer(string part, Action<SKCanvas> draw) =>
            Picture(part, Sprite(Texture($"{name}_{part}"), box.Right + margin, box.Bottom + margin, draw));

        // Drawn on "bg" and again on "di", because the lit plate covers the first one.
        void DrawBadge(SKCanvas canvas)
        {
            Theme.PlainWords.DrawByInk(
                canvas, $"{count}", Shapes.Box(box.Left + 17, box.MidY - 1, 18, box.Height * .52f));
            element.Sign.Draw(canvas, Shapes.Box(box.Left + 38, box.MidY - 1, 33, 33));
        }

        // The game lifts "bg" over its neighbours while the jackpot is won.
        return Node(name, spot.Width, spot.Height).With(Layer("bg", canvas =>
        {
            Plaque.DrawDark(canvas, box, cut, element.Metal, 3.5f, element.Deep);
            DrawBadge(canvas);
        }).Has<Canvas>(canvas => canvas.OwnOrder = true).With(
            Layer("di", canvas =>
            {
                using var edge = cut(box);
                Plaque.DrawDark(canvas, box, cut, element.Metal, 3.5f, element.Bright.Darker(-.1f));
                Neon.Draw(canvas, edge, element.Glow, 5);
                DrawBadge(canvas);
            }).Hidden(),
            Layer("kuang", canvas =>
            {
                using var edge = cut(box.Shrink(1));
                Neon.Draw(canvas, edge, element.Glow, 3);
            }),
            Label("jackpot", "", spot.Width - badge - 10, spot.Height - 8, TextStyle.Gold.At(spot.Height * .76f))
                .At(badge / 2 - 2, 0),
            Layer("black", canvas =>
            {
                // Comes after the amount in the list and so dims it as well. The padlock has the
                // same middle as the sign in DrawBadge and lies over it.
                using var shape = cut(box);
                using var shade = Paints.Fill(SKColors.Black.Fade(.45f));
                canvas.DrawPath(shape, shade);
                Ornament.Draw(canvas, "padlock", Shapes.Box(box.Left + 38, box.MidY, 26, 28), Material.Silver);
            }).Hidden(),
            EffectNode("jp_frame_win_point", Prefix + "particles__" + name, Glitter(spot.Width, 2 * spot.Height, 12))
                .Hidden()));
    }

    /// <summary>A picture for a frame animation of the game to run on.</summary>
    private GameObject LightSpot(string name) => Picture(name, Nothing).Untouchable();
}
