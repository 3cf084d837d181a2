using System.Text.Json;

namespace Rovav.Content.Packages.Machines;

// The client's configurations and tables, for machines that don't have them in their code. Written here, they can't
// disagree with the pictures or with the server's lines.
public abstract partial class MachinePackageV1
{
    /// <summary>How far the client's screen itself puts the reels above its middle, in landscape.</summary>
    private const float LandscapeRise = 24;

    private string PayTableBoard => $"rovav__{Name}__paytable__board";

    /// <summary>The configuration of the game "normal" or "free", which <see cref="Screens"/> has drawn.</summary>
    protected void Configuration(MachineGame game, ReelRules rules)
    {
        var layout = game.Layout;
        _jackpotsY[game.Name] = rules.JackpotsY ?? 0;
        int[] columns = [.. Enumerable.Range(0, layout.Columns)];
        var document = JsonSerializer.SerializeToNode(new
        {
            name = Name,
            playing_name = PackageLabel,
            rows = layout.Rows,
            columns = layout.Columns,
            rotation_type = rules.HasCells ? "ClassicAndGrid" : "Classic",
            UI = new
            {
                background = Texture(game.Name + "_background"),
                Background_Adaptation = 0,
                play_frame = Texture(game.Name + "_frame"),
                item_line = "",
                spin_background = new { image = Texture(game.Name + "_reels"), column_separator_width = layout.Gap },
                view_ports = new { width = layout.Width, height = layout.Height },
                offset_y = layout.Y - (layout.IsPortrait ? 0 : LandscapeRise),
            },
            rotation = new
            {
                symbols = columns.Select(rules.Excluded),
                single_symbols = rules.Singles,
                panel_groups = columns.Select(column => (int[])[column]),
                item_width = layout.CellWidth,
                item_height = layout.CellHeight,
            },
            symbol_rotation = rules.HasCells ? DescribeCells(layout) : null,
            game_prefabs = rules.JackpotsY is { } y ? DescribeJackpots(y) : [],
            PayTables = new { Frame = PayTableBoard },
            spinLines = Facts.Lines,
        })!.AsObject();
        rules.Change?.Invoke(document);
        Json($"rovav__{Name}__{Name}_{game.Name}", document);
    }

    /// <summary>
    /// The table of symbols, and a figure with the clips of each. The package then brings its table of animations too.
    /// </summary>
    /// <param name="symbols">In the order of their ids. Lower ids are drawn over higher ones.</param>
    protected void SymbolTable(IReadOnlyList<ReelSymbol> symbols)
    {
        BringsTables = true;
        Json(PackageLabel + "__symbol", symbols.Select((symbol, place) =>
        {
            int id = symbol.Id ?? place;
            var win = symbol.WinAct is null ? new Act($"symbol_{id}_win", symbol.Win, symbol.Picture) : null;
            var appear = symbol.Appear is null ? null : new Act($"symbol_{id}_appear", symbol.Appear, symbol.Picture);
            Act[] acts = [.. new[] { win, appear }.OfType<Act>()];
            if (acts.Length > 0)
            {
                Figure($"rovav__{Name}__animation__symbol_{id}", acts);
            }
            return new
            {
                id,
                image = symbol.Picture.Name,
                animation = symbol.WinAct ?? win!.Name,
                appear_animation = appear?.Name ?? "",
                remove_mask = 1,
                rows = symbol.Rows,
                zindex = (symbol.IsLifted ? LiftedOrder : 0) + symbols.Count - place,
            };
        }).ToArray());
    }

    /// <summary>The pay table under the keys that <see cref="Configuration"/> names.</summary>
    protected void PayTable(MachineLayout layout, params IReadOnlyList<PayTablePage> pages) =>
        PayTable(layout.IsPortrait, PayTableBoard, $"rovav__{Name}__paytable__{{0}}", drop: 0, pages);

    private static object DescribeCells(MachineLayout layout) => new
    {
        spin_background = new { column_separator_width = layout.Gap },
        view_ports = new { width = layout.CellWidth, height = layout.CellHeight },
        rotation = new
        {
            item_width = layout.CellWidth,
            item_height = layout.CellHeight,
            unit_groups = Enumerable.Range(0, layout.Columns)
                .Select(column => Enumerable.Range(0, layout.Rows).Select(row => (int[])[column, row])),
        },
    };

    private object[] DescribeJackpots(float y) =>
    [
        new
        {
            object_name = "jackpotbar",
            data = new { res_path = PrefabKey("jackpotbar"), transform_data = new { offset_position = new { x = 0,
                y, z = 0 } } },
        },
    ];
}
