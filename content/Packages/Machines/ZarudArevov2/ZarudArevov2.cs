/*
 * Assembles the whole machine: Build makes the symbols, temple, jackpots, series, popups and
 * effects, then describes three games, normal, free and respin, and adjusts the configuration of
 * each. Symbol ids run through all of this. They are positions in ReelSet, and a second, darkened
 * set follows DimShift places later for the series. BuildSymbols draws both sets and writes the
 * symbol table, whose rows name the acts and frames made by DrawPearls and DrawSymbolWins, so a
 * name changed in one place must be changed in the other.
 */
using System.Text.Json.Nodes;
using Rovav.Content.Kit;
using static Rovav.Content.Widgets.Nodes;
using static Rovav.Content.Packages.Machines.ZarudArevov2.ZarudArevov2Look;

namespace Rovav.Content.Packages.Machines.ZarudArevov2;

/// <summary>
/// Ember Steps. The game hangs the temple above the reels in the base game, and the slabs, the counter and the lines of
/// the grid into their places in a series; all of them are measured from the middle of the present reels.
/// </summary>
internal sealed partial class ZarudArevov2() : MachinePackageV1("ZarudArevov2", Base)
{
    private const string Prefix = "rovav__zarudarevov2__";
    /// <summary>
    /// The position of Burning in ReelSet, counted from zero.
    /// </summary>
    private const int Bonus = 2;
    /// <summary>
    /// Equals the number of symbols in ReelSet, so bright ids are 0 to 11 and dim ones 12 to 23. It
    /// must grow with the set, or the two ranges would overlap.
    /// </summary>
    private const int DimShift = 12;

    protected override bool HasAnimationTable => true;

    protected override void Build()
    {
        BuildSymbols();
        BuildTemple();
        BuildJackpots();
        JackpotMoments(
            new JackpotMatter(Motif.Emblem("aztec-calendar-sun", Material.PolishedGold), "#ff8030")
            {
                Emblem = Motif.Emblem("ceremonial-mask", Material.Jade),
            },
            isPortrait: true, JackpotPlate.FourTiers);
        BuildSeries();
        BuildPopups();
        BuildTransition();
        BuildEffects();
        BuildPayTable();
        var normal =
            Game("normal", Base, Reels4) with { Behind = [Weather("birds", Passing(Bird(), 1000, 260, 4)).At(0, 300)] };

        // The game hides the temple with the machine's name in free spins, so theirs belongs to the frame.
        var free = Game("free", Free, Reels4,
            FreeTemple()) with { Behind = [Weather("fireflies", Embers("#d0ff90", 720, 420, 9)).At(0, 180)] };
        // The respin game alone uses the layout of eight rows and is marked as a grid.
        var respin = Game("respin", Respin,
            Grid8) with { IsGrid = true, Behind = [Weather("sparks", Embers("#ff9040", 720, 200, 8)).At(0, 480)] };
        Screens(normal, free, respin);
        foreach (var game in Games)
        {
            // Excluded lists ids 12 to 23, the dim copies. Change then edits the document in place
            // and relies on its having a UI object.
            Configuration(game, new()
            {
                HasCells = true,
                Excluded = _ => [.. Enumerable.Range(DimShift, DimShift)],
                Change = document =>
                {
                    document.Remove("game_prefabs");
                    document["UI"]!["jackpot_bar"] = Prefix + "prefabs__jackpotbar";
                    document["UI"]!["jackpot_offset_y"] = 86;
                    if (game == respin)
                    {
                        // The reels show the lower half of the grid while the lines of the first spin play.
                        document["spinLines"] = new JsonArray([.. Facts.Lines.Select(line =>
                            (JsonNode)new JsonArray([.. line.Select(row => (JsonNode)(row + Reels4.Rows))]))]);
                    }
                },
            });
        }
    }

    /// <summary>
    /// The games carry no title of their own, since the name is on the temple's sign in the title
    /// prefab.
    /// </summary>
    private static MachineGame Game(
        string name, MachineTheme look, MachineLayout layout, params IReadOnlyList<Engine.GameObject> parts) =>
        new(name, look, layout, parts) { Title = null };

    private Engine.Sprite Bird() =>
        Sprite(Texture("bird"), 54, 54, Motif.Emblem("hummingbird", Masonry.Turquoise, isMirrored: true));

    private void BuildSymbols()
    {
        // Makes a set of pictures and frames for each pearl in ByWorth, told apart by its Ending.
        Array.ForEach(Pearl.ByWorth, DrawPearls);
        Prefab(Node("bonustext").With(Label("coins", "", 118, 52, PrizeStyle).At(0, -10)).Untouchable());
        foreach (string tier in JackpotPlate.FourTiers)
        {
            JackpotBadge(Prefix + "symbol__" + tier, tier, 0, 10);
        }
        // The image is clear and its halo blank, so the node shows nothing until something else is
        // put on it.
        Prefab(Node("freespinanibase").Has<Engine.Image>(image => image.Color = Engine.Color.Clear)
            .With(Picture("halo", Blank("halo", 210, 210))).Untouchable());
        Frames("freespin_itemwin", Texture("freespin_itemwin_{0}"), 10, 210, 210, (canvas, share) =>
        {
            // Rays grow from 40 to 105 while fading from full to .2, and the glow from 50 to 105
            // while fading out. 105 is half of the 210 frame, so both reach its edge at the last
            // share.
            Rays.Draw(canvas, new SKPoint(105, 105), 40 + 65 * share, 14, SKColor.Parse("#ffb030")
                .Fade(1 - share * .8f), 1);
            Rays.DrawGlow(canvas, new SKPoint(105, 105), 50 + 55 * share, SKColor.Parse("#ff8010").Fade(1 - share));
        });
        var pictures = Symbols(Prefix + "symbol__{0:00}", Pictures, ReelSet);
        // The same numbering starts again at 12, so the dim copy of symbol 5 is symbol__17.
        var dimmed = Symbols(Prefix + "symbol__{0:00}", Pictures, ReelSet.Select(Dim), DimShift);
        DrawSymbolWins(pictures);
        // Bright symbols get a zindex of 40 down to 29, so lower ids lie higher, and the dim ones
        // all get 1, beneath them. The dim pearl, id 14, is left out of the table, because pearls
        // stay bright in a series.
        Json("ZarudArevov2__symbol", pictures.Select((picture, id) => Row(picture, id, 40 - id)).Concat(
            dimmed.Select((picture, id) => Row(picture, id + DimShift, 1)).Where((_, id) => id != Bonus)).ToArray());
    }

    private static TextStyle PrizeStyle => TextStyle.Button.At(46) with { Outline = 7, OutlineColor = "#5a1400" };

    /// <summary>How a pearl lies still, lands, burns, and burns in a frame of light.</summary>
    private void DrawPearls(Pearl pearl)
    {
        var size = new SKSize(Pictures.CellWidth, Pictures.CellHeight);
        // Every picture of the pearl goes through this one function, so the still at share 0 and
        // the moving frames agree in size and place.
        void Draw(SKCanvas canvas, float share) => SymbolArt.Draw(
            canvas, new((layer, _, cell) => pearl.Paint(layer, cell, share)), Base, SKRect.Create(size));

        var still = Sprite($"{Prefix}symbol__{Bonus:00}{pearl.Ending}", size.Width, size.Height,
            canvas => Draw(canvas, 0));
        Figure($"{Prefix}animation__pearl{pearl.Ending}", new Act("pearl_appear" + pearl.Ending, "held/appear", still));
        Frames("pearl_burning" + pearl.Ending, Texture($"pearl_burning{pearl.Ending}_{{0}}"), 16, size.Width,
            size.Height, Draw);
        // The burning pearl again, over a glowing edge painted first. The alpha of the glow is
        // forced to 255, so the edge is opaque whatever the pearl's own colour holds.
        Frames("item_frame" + pearl.Ending, Texture($"item_frame{pearl.Ending}_{{0}}"), 12, size.Width, size.Height,
            (canvas, share) =>
            {
                FeatureArt.DrawGlowingEdge(canvas, size, pearl.Glow.WithAlpha(255));
                Draw(canvas, share);
            });
    }

    private void DrawSymbolWins(IReadOnlyList<Engine.Sprite> pictures)
    {
        // The pearl is skipped, as DrawPearls makes its moments.
        foreach (var (id, picture) in pictures.Index().Where(symbol => symbol.Index != Bonus))
        {
            string key = $"{Prefix}animation__symbol_{id}";
            // The first symbol has an act for landing as well, which Row names as its
            // appear_animation.
            if (id == 0)
            {
                Figure(key, new("symbol_0_win", "held/win", picture), new("symbol_0_appear", "held/appear", picture));
            }
            else
            {
                Figure(key, new Act($"symbol_{id}_win", "worded/dance", picture));
            }
        }
    }

    /// <summary>
    /// The property names are the keys of the table. The dim range is tested first: id 17 gets no
    /// animation, id 2 pearl_burning and id 5 symbol_5_win. Only ids 0 and 2 have something to play
    /// on landing.
    /// </summary>
    private static object Row(Engine.Sprite picture, int id, int order) => new
    {
        id,
        image = picture.Name,
        animation = id >= DimShift ? "" : id == Bonus ? "pearl_burning" : $"symbol_{id}_win",
        appear_animation = id == 0 ? "symbol_0_appear" : id == Bonus ? "pearl_appear" : "",
        remove_mask = 1,
        zindex = order,
    };

    /// <summary>In a series only pearls are bright.</summary>
    private static MachineSymbol Dim(MachineSymbol symbol) => symbol with
    {
        Draw = (canvas, theme, cell) =>
            Layers.Tinted(canvas, SKColor.Parse("#a8140806"),
                () => Layers.Faded(canvas, .7f, () => symbol.Draw(canvas, theme, cell))),
    };
}
