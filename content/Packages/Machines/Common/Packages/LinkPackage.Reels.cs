namespace Rovav.Content.Packages.Machines;

// What the client's common classes ask for, under the names that its LinkStyle fills in. The package then brings the
// client's tables too.
public abstract partial class LinkPackage
{
    /// <summary>The id of the first faint copy, however many symbols there are.</summary>
    private const int FirstCopy = 12;

    /// <summary>
    /// The symbols with their copies, clips and jackpots, the light around them and the transitions between the games.
    /// </summary>
    /// <param name="symbols">
    /// By id: scatter, wild, bonus symbol, and at most nine that pay. Without a series in the server's data there is no
    /// bonus symbol, and the third one pays too.
    /// </param>
    /// <param name="wild">Shown when several wilds have become one.</param>
    /// <param name="light">Of a reel that turns faster.</param>
    protected void Reels(
        MachineLayout layout, IReadOnlyList<MachineSymbol> symbols, SpecialSymbol wild, string light)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThan(symbols.Count, FirstCopy);
        string key = $"rovav__{Name}__symbol__{{0:00}}";
        var pictures = Symbols(key, layout, symbols);
        Engine.Sprite[] copies = [];
        int firstOrdinary = HasSeries ? FirstOrdinary : FirstOrdinary - 1;
        string[] wins =
        [
            "scatter_win", "wild_win", .. HasSeries ? [Name + "_bonus_win"] : Array.Empty<string>(),
            .. Enumerable.Range(firstOrdinary, pictures.Length - firstOrdinary).Select(id => $"symbol_{id}_win"),
        ];
        if (HasSeries)
        {
            copies = Symbols(key, layout, symbols.Skip(FirstOrdinary).Select(symbol => symbol.Faint()), FirstCopy);
            JackpotNames($"rovav__{Name}__dynamicloadassets__popup_", 0, 0);
            Figure(Clip("bonus"),
            [
                .. Prize(pictures[2], Name + "_bonus_appear", Name + "_bonus_loop", wins[2], "bonus_respin_loop_dyz"),
            ]);
            Figure(Clip("respin_transition"),
                Curtain(Name + "_bonus_zhuanchang", symbols[2].AsMotif(Theme), Theme.Cabinet.DrawField));
        }
        Figure(Clip("symbols"),
        [
            .. Prize(pictures[0], "scatter_appear", "scatter_loop", wins[0]),
            new Act(wins[1], "picture/dance", pictures[1]),
            .. pictures.Zip(wins, (picture, win) => new Act(win, "picture/dance", picture)).Skip(firstOrdinary),
        ]);
        Figure(Clip("wilds"), [.. TallWilds(Name + "_wild_1x{0}_{1}", wild, layout)]);
        Figure(Clip("light"), LightFrames("win", "speedup", layout, SKColor.Parse(light)));
        Figure(Clip("transition"),
            Curtain(Name + "_scatter_zhuanchang", symbols[0].AsMotif(Theme), Theme.Cabinet.DrawField));
        BringsTables = true;
        Json($"rovav__{Name}__reels", new
        {
            rows = layout.Rows,
            item_width = layout.CellWidth,
            item_height = layout.CellHeight,
            gap = layout.Gap,
            lines = Facts.Lines,
        });
        Json(PackageLabel + "__symbol",
            pictures.Select((picture, id) => Row(
                picture, id, wins[id], id == 0 ? "scatter_appear" : "", id < firstOrdinary ? LiftedOrder : 0))
            .Concat(copies.Select((picture, index) => Row(picture, FirstCopy + index, "", "", -FirstCopy))));
    }

    /// <summary>The base game, the free game and the respins with what counts their spins.</summary>
    /// <param name="counter">Where that stands.</param>
    /// <param name="parts">Whatever else each of them has: jackpots, a character.</param>
    protected MachineGame[] ThreeGames(
        MachineLayout layout, MachineTheme free, MachineTheme respin, Spot counter,
        Func<MachineTheme, IEnumerable<GameObject>> parts) =>
    [
        .. TwoGames(layout, free, counter, parts),
        new("respin_panel", respin, layout,
            [.. parts(respin), Counter("times_left_bar", respin, counter, "RESPINS", "left_count")]) { IsGrid = true },
    ];

    /// <summary>The same without respins.</summary>
    protected MachineGame[] TwoGames(
        MachineLayout layout, MachineTheme free, Spot counter, Func<MachineTheme, IEnumerable<GameObject>> parts) =>
    [
        new("normal_panel", Theme, layout, [.. parts(Theme)]),
        new("free_panel", free, layout,
            [.. parts(free), Counter("times_left_bar", free, counter, "FREE SPINS", "current_times", "all_times")]),
    ];

    private static object Row(Engine.Sprite picture, int id, string win, string appear, int lift) => new
    {
        id,
        image = picture.Name,
        animation = win,
        appear_animation = appear,
        remove_mask = 1,
        rows = 1,
        zindex = 2 * FirstCopy - id + lift,
    };

    private string Clip(string name) => $"rovav__{Name}__animation__{name}";
}
