/*
 * Builds the screens, symbols, animations, jackpots and super bar of this machine. Build is the
 * way in: it makes the symbols, then the two games with their backgrounds and settings, and then
 * the jackpots and the bar. A symbol's id is its index in the pictures of BuildSymbols, and the
 * table, the figures, Multipliers and the excluded ids rely on that same number. Figures and nodes
 * are known by name, so the strings here must agree with whatever looks them up.
 */
using Rovav.Content.Kit;
using static Rovav.Content.Packages.Machines.ZevovuDadur.ZevovuDadurLook;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Machines.ZevovuDadur;

/// <summary>The machine's screen in its games, and its symbols with all that they do.</summary>
internal sealed class ZevovuDadur() : MachinePackageV1("ZevovuDadur", Base)
{
    private const string Figures = "rovav__zevovudadur__animation__";

    /// <summary>Five such cells and the game's four gaps of 2.75 fill the window.</summary>
    private const float CellHeight = 86.2f;

    /// <summary>Where the bar of the super game hangs above the middle of the reels.</summary>
    private const float BarY = 629;

    /// <summary>Each cell cuts its symbol off at its edges, so these moves stay small.</summary>
    private const string Moves = """
        part body  symbol
        part face  other
        part shine symbol add
        anim win 2 loop
          body.scale   0:1 .12:.88 .25:1.03 .37:.88 .5:1.03 .6:1
          body.rotate  0:0 .12:-5 .37:5 .55:0
          face.alpha   0:0
          shine.alpha  .5:0 .62:.4 .8:0
        anim appear .5
          body.scale   0:1 .3:1.12,.82~out .65:.94,1.06 1:1
          face.alpha   0:0
        anim waiting .6 loop
          body.scale   wave 1 .94
          face.alpha   0:0
          shine.scale  wave 1 .94
          shine.alpha  wave .4 0
        anim turn 1                                   // the new face covers the old one before that goes
          body.scale   0:1 .1:.88 .3:1~out
          body.alpha   .5:1 .55:0
          face.scale   .08:0 .5:1.7~out .8:1.6 1:1~in
        anim multiply 1 loop
          body.alpha   0:0
          face.scale   wave 1 1.14
        """;

    /// <summary>
    /// Pairs the id of each wild with what it multiplies by. Entry 0 is the plain wild of ReelSet;
    /// the others get their pictures in BuildSymbols, numbered from 13 in this order. The ids 13 to
    /// 16 are repeated in the Excluded rule of Build, so change both.
    /// </summary>
    private static readonly (int Id, int Factor)[] Multipliers = [(1, 1), (13, 2), (14, 3), (15, 5), (16, 10)];

    protected override bool HasAnimationTable => true;

    protected override void Build()
    {
        BuildSymbols();
        MachineGame[] games = [Game("normal", Base), Game("free", Free, FreeBanner())];
        Screens(games);
        // The super game has no entry in games; its background is made from the free game, at
        // index 1, with another look.
        Background("rovav__zevovudadur__base__super_free_bg", games[1] with { Look = Super });
        var rules =
            new ReelRules { HasCells = true, Excluded = _ => [13, 14, 15, 16], JackpotsY = 0, Change = TurnOnlyCells };
        Array.ForEach(games, game => Configuration(game, rules));
        BuildJackpots();
        JackpotMoments(
            new JackpotMatter(Props.Balloons, "#ffd050", JackpotFlow.Rising) { Emblem = Clown.Bust }, isPortrait: true,
            [.. JackpotPlate.FourTiers, "mega"]);
        BuildSuperBar();
    }

    /// <summary>
    /// Sets the height of a cell in the settings before they are used. The same height stands in
    /// three places and has to agree. The ! marks expect the rotation sections to be there already:
    /// without them this throws.
    /// </summary>
    private static void TurnOnlyCells(System.Text.Json.Nodes.JsonObject document)
    {
        document["rotation_type"] = "Grid";
        document["rotation"]!["item_height"] = CellHeight;
        document["symbol_rotation"]!["rotation"]!["item_height"] = CellHeight;
        document["symbol_rotation"]!["view_ports"]!["height"] = CellHeight;
    }

    private MachineGame Game(string name, MachineTheme look, params GameObject[] parts)
    {
        // The sign is drawn 10 inside the picture and the title a further 20 at the sides, which
        // leaves 190 by 70 for the letters.
        var title = Prop("title_" + name, 250, 116, (canvas, box) =>
        {
            look.Cabinet.DrawSign(canvas, SKRect.Inflate(box, -10, -10));
            look.DrawTitle(canvas, SKRect.Inflate(box, -30, -23));
        });
        // Title is null because the sign is passed as a part instead. The free game adds its
        // banner through the same list of parts.
        return new(name, look, Window, [title.At(0, 758), .. parts])
        {
            IsGrid = true,
            Title = null,
            Behind =
            [
                Floating(Prop("balloons", 104, 260, (canvas, box) =>
                {
                    // The bunch ends at 152 and this cord starts at 150, so it meets the knot of
                    // cords without a gap.
                    using var cord = Paints.Stroke(SKColors.White.Fade(.8f), 1.4f);
                    canvas.DrawLine(box.MidX, 150, box.MidX, box.Bottom, cord);
                    Props.Balloons.Draw(canvas, new SKRect(2, 2, box.Right - 2, 152));
                }), 3, 5).At(-304, 212),
            ],
        };
    }

    /// <summary>It hangs in the place of the bar, which a free game hides.</summary>
    private GameObject FreeBanner() => Prop("free_banner", 600, 56, (canvas, box) =>
    {
        Theme.Cabinet.DrawPlate(canvas, box.Shrink(7), Material.Rose);
        Theme.PlainWords.Draw(canvas, "THE MIDDLE WILD PAYS x2, x3, x5 OR x10", SKRect.Inflate(box, -30, -19));
    }).At(0, BarY + 4);

    private void BuildSymbols()
    {
        const string key = "rovav__zevovudadur__symbol__{0:00}";
        // Index and id must stay equal: ReelSet has to fill 0 to 12, so that the multiplying wilds
        // start at 13.
        Engine.Sprite[] pictures = [.. Symbols(key, Cells, ReelSet),
            .. Symbols(key, Cells, Multipliers[1..].Select(wild => Multiplier(wild.Factor)), 13)];
        // Binds the two picture names in Moves: "symbol" is what the cell shows and "other" is
        // what it turns into. Acts that do not turn pass the same id twice and keep the face at
        // alpha 0.
        Act[] Play(int id, int other, params string[] acts) =>
            Acts(Moves, [("symbol", pictures[id]), ("other", pictures[other])], acts);

        // Names the acts that the loop below builds. Just the symbols 0 and 2 get an act for their
        // arrival here, though each figure contains one. Lower ids lie in front: 0 gets 50 and 16
        // gets 34.
        Json("ZevovuDadur__symbol", pictures.Select((picture, id) => new
        {
            id,
            image = picture.Name,
            animation = $"symbol_{id}_win",
            appear_animation = id is 0 or 2 ? $"symbol_{id}_appear" : "",
            remove_mask = 1,
            zindex = 50 - id,
        }).ToArray());
        foreach (int id in Enumerable.Range(0, pictures.Length))
        {
            Figure($"{Figures}symbol_{id}", Play(id, id, $"symbol_{id}_win:win", $"symbol_{id}_appear:appear"));
        }
        Figure(Figures + "scatter",
            Play(0, 0, "maxituan_scatter_appear:appear", "maxituan_scatter_jiasuzhuan:waiting"));
        foreach (var (id, factor) in Multipliers)
        {
            // Starts from the plain wild, id 1, and turns it into the one for this factor; for
            // factor 1 it turns into itself.
            Figure($"{Figures}wild_{factor}",
                Play(1, id, $"maxituan_wild_appear_{factor}:turn", $"maxituan_wild_loop_{factor}:multiply"));
        }
        Figure(Figures + "frames",
            LightFrames("hit_line_frame", "maxituan_jiasuzhuan", Window, SKColor.Parse("#ffc030")));
        Prefab(Node("hit_line_frame"));
    }

    private void BuildJackpots()
    {
        // The gap of 244 in the upper row leaves room for the title between the plates, since its
        // sign is 230 wide. Each plate there is (708 - 244) / 2 = 232 wide.
        JackpotPlate[] plates =
        [
            .. JackpotPlate.Row(new Spot(0, 760, 708, 66), 244, "grand", "mega"),
            .. JackpotPlate.Row(new Spot(0, 686, 700, 54), 14, "major", "minor", "mini"),
        ];
        var bar = Jackpots(Theme, plates);
        foreach (var plate in plates)
        {
            var holder = bar.Part(plate.Tier + "_bg").With(Node(plate.Tier + "_effect"));

            // The light of an opened lock lies between the plate and the digits.
            holder.Part(plate.Tier + "_effect").SiblingIndex = 1;
            // Puts the lock 20 from the plate's left end, at -96 for a plate of 232. The new name
            // is given last, since the lock is looked up by its old one, and it keeps the locks of
            // the tiers apart.
            holder.Part("lock").At(20 - plate.Spot.Width / 2, 15).Scaled(.56f).Name = plate.Tier + "_lock";
        }
        Prefab(bar);
    }

    private void BuildSuperBar()
    {
        const int points = 10;
        // The ten stars stand from -300 to 168. With 17 on each side the last ends at 185, before
        // the goal, which starts at 198.
        static float X(int point) => -300 + point * 52;
        Engine.Sprite Bulb(string name, Material color) =>
            Sprite(Texture(name), 34, 34, canvas => BigTop.DrawStar(canvas, new(17, 16), 14, color));

        var rail = Prop("super_rail", 680, 56, (canvas, box) =>
        {
            // Counted from the left edge of the picture; on the bar, whose middle is 0, it covers
            // 198 to 334.
            var goal = new SKRect(box.Right - 142, 4, box.Right - 6, 50);
            Plaque.DrawDark(canvas, SKRect.Inflate(box, -8, -9), Cuts.Pill, Material.Gold, 4, Material.Violet);
            Theme.Cabinet.DrawButton(canvas, goal, Material.Ruby);
            Theme.PlainWords.Draw(canvas, "SUPER", Shapes.Box(goal.MidX, 19, 100, 14));
            Theme.PlainWords.Draw(canvas, "FREE SPINS", Shapes.Box(goal.MidX, 36, 108, 11));
        });
        // At -64 the veil reaches from -324 to 196, so it covers the stars and leaves the goal in
        // view. It is added after the stars and the clown because it has to lie over them.
        var padlock = Prop("super_lock", 530, 40, (canvas, box) =>
        {
            using var veil = Paints.Fill(SKColor.Parse("#e0140628"));
            canvas.DrawRoundRect(box.Shrink(5), 15, 15, veil);
            Motif.Emblem("padlock", Material.Silver).Draw(canvas, Shapes.Box(56, 20, 38, 38));
            Theme.PlainWords.Draw(canvas,
                $"BET {Facts.Coins("superFrom")} TO COLLECT STARS",
                new SKRect(84, 12, 490, 28));
        });
        // The picture keeps the name super_lock; just the node is renamed.
        padlock.Name = "lock";
        Prefab(Node("super_free_bar").With(
        [
            rail,
            .. Enumerable.Range(0, points).Select(point =>
                Picture($"point_red_{point}", Bulb("star_off", Material.Ruby.Darker(.15f))).At(X(point), 0)
                    .With(Picture("point_green", Bulb("star_on", Material.Emerald.Darker(-.15f))))),
            Prop("jocker", 48, 70, Clown.Riding.Draw).At(0, 14).With(Node("effect_pos")),
            padlock.At(-64, 0),
            Node("full_effect_pos"),
        ]).Untouchable());
    }
}
