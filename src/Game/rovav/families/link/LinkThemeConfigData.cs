using System.Globalization;
using System.Text.Json.Nodes;
using VELKModel;

namespace VELKRovav;

/// <summary>
/// Writes the configurations of a newer machine with five columns of three from a few tables. Sizes and lines are those
/// of the hold-and-spin machines unless it gives its own. A machine whose package brings its tables and the measures of its
/// reels gives none at all.
/// </summary>
public class LinkThemeConfigData : ThemeConfigData
{
    protected const int Columns = 5;
    protected const int Rows = 3;

    private const int FirstCopy = 12;
    private const int LastCopy = 20;

    /// <summary>For each line the row on every reel, from the top.</summary>
    protected virtual string Lines =>
        "11111 00000 22222 01210 21012 00100 22122 12221 10001 01110 21112 01010 21212 10101 12121 11011 11211 "
        + "02020 20202 10201 12021 00200 22022 02220 20002 02120 20102 11112 00122 22100 01112 21110 01212 21010 "
        + "00001 22221 01012 21210 10121 12101 11000 11222 10012 12210 10122 12100 21001 01221 00121 22101";

    /// <summary>The machine's name as in its classes.</summary>
    protected virtual string PlayingName => ThemeManager.current_theme?.GetThemeNameNotVIP() ?? "";

    /// <summary>Key of a symbol's picture, with {0:00} for its id.</summary>
    protected virtual string SymbolPicture => $"rovav__{Name}__symbol__{{0:00}}";

    /// <summary>The machine's symbols by their ids.</summary>
    protected virtual IReadOnlyList<LinkSymbol> Symbols => [];

    /// <summary>Keys after the machine's prefix, each with the animations that the figure plays.</summary>
    protected virtual IReadOnlyDictionary<string, string[]> Figures => new Dictionary<string, string[]>();

    /// <summary>Animations made of pictures: names, each with the keys after the machine's prefix.</summary>
    protected virtual IReadOnlyDictionary<string, IEnumerable<string>> Frames =>
        new Dictionary<string, IEnumerable<string>>();

    /// <summary>Names with their files.</summary>
    protected virtual IReadOnlyDictionary<string, string> Sounds => new Dictionary<string, string>();

    /// <summary>The board behind the pay table, as in its key, and how far its buttons are moved up.</summary>
    protected virtual (string Frame, float ButtonsUp) PayTable => ("paytable__board", 0);

    /// <summary>The height of the window that shows the reels.</summary>
    protected virtual float ReelsHeight => RowCount * ItemHeight;

    protected virtual float ItemHeight => JsonUtil.GetFloat(Reels, "item_height", 144);

    protected virtual float ItemWidth => JsonUtil.GetFloat(Reels, "item_width", 172);

    /// <summary>The gap between two columns.</summary>
    protected virtual float Gap => JsonUtil.GetFloat(Reels, "gap", 3);

    protected virtual int RespinRows => RowCount;

    /// <summary>The height of a cell that turns by itself.</summary>
    protected virtual float CellHeight => ItemHeight;

    /// <summary>Lower case, as in keys.</summary>
    protected string Name => PlayingName.ToLowerInvariant();

    private int RowCount => JsonUtil.GetInt(Reels, "rows", Rows);

    /// <summary>The measures that the package tells; none for a machine that has them in its code.</summary>
    private JsonNode? Reels
    {
        get
        {
            string key = $"rovav__{Name}__reels";
            var loader = RovavResourcesLoader.ThemeResourcesLoader;
            return field ??= loader?.Contains(key) == true ? loader.GetJsonData(key) : null;
        }
    }

    public override string GetNormalConfig() => BuildLayout(LinkGame.Normal).ToJsonString();

    public override string GetFreeConfig() => BuildLayout(LinkGame.Free).ToJsonString();

    public override string GetRespinConfig() => BuildLayout(LinkGame.Respin).ToJsonString();

    /// <summary>The layout of one of the machine's games. Machines add what is their own.</summary>
    protected virtual JsonObject BuildLayout(LinkGame game)
    {
        var layout = new JsonObject
        {
            ["name"] = Name,
            ["playing_name"] = PlayingName,
            ["rows"] = game == LinkGame.Respin ? RespinRows : RowCount,
            ["columns"] = Columns,
            ["UI"] = new JsonObject
            {
                ["background"] = "",
                ["play_frame"] = "",
                ["item_line"] = "",
                ["spin_background"] = new JsonObject { ["image"] = "", ["column_separator_width"] = Gap },
                ["view_ports"] = Size("width", Columns * (ItemWidth + Gap) - Gap, "height", ReelsHeight),
            },
            ["rotation"] = new JsonObject
            {
                ["symbols"] = GetExcluded(game),
                ["single_symbols"] = new JsonArray(0),
                ["panel_groups"] = PerColumn(column => new JsonArray(column)),
                ["item_width"] = ItemWidth,
                ["item_height"] = ItemHeight,
                ["rotation_units"] = new JsonArray(),
            },
            ["PayTables"] = new JsonObject
            {
                ["Frame"] = $"rovav__{Name}__{PayTable.Frame}", ["btn_offset_y"] = PayTable.ButtonsUp,
            },
            ["spinLines"] = game == LinkGame.Respin ? new JsonArray() : BuildLines(),
        };
        if (game == LinkGame.Respin)
        {
            layout["rotation_type"] = "Grid";
            layout["symbol_rotation"] = BuildCells();
        }
        return layout;
    }

    /// <summary>For each column the symbols that never pass by: plain copies, or scatter and wild in respins.</summary>
    protected virtual JsonArray GetExcluded(LinkGame game) =>
        PerColumn(_ => game == LinkGame.Respin ? Ids(0, 1) : Ids(FirstCopy, LastCopy));

    protected virtual JsonObject BuildCells() => new()
    {
        ["spin_background"] = new JsonObject
        {
            ["image"] = "", ["column_separator_width"] = Gap, ["row_separator_width"] = 0,
        },
        ["view_ports"] = Size("width", ItemWidth, "height", CellHeight),
        ["rotation"] = new JsonObject
        {
            ["item_width"] = ItemWidth,
            ["item_height"] = CellHeight,
            ["unit_groups"] = PerColumn(column =>
                new JsonArray([.. Enumerable.Range(0, RespinRows).Select(row => new JsonArray(column, row))])),
            ["rotation_units"] = new JsonArray(),
        },
    };

    /// <summary>What other machines put onto the play bar; these machines have it in their scenes.</summary>
    /// <param name="jackpots">Key of the bar's template.</param>
    protected static JsonArray BuildExtraObjects(string jackpots, float jackpotsY) => new(
        BuildExtraObject("jackpotbar", jackpots, jackpotsY),
        BuildExtraObject("bottom_text", "", -180),
        BuildExtraObject("top_text", "", 260));

    private static JsonObject BuildExtraObject(string name, string template, float y) => new()
    {
        ["object_name"] = name,
        ["data"] = new JsonObject
        {
            ["res_path"] = template,
            ["transform_data"] = new JsonObject
            {
                ["parent"] = "PlayBar",
                ["offset_position"] = new JsonObject { ["x"] = 0, ["y"] = y, ["z"] = 0 },
            },
        },
    };

    public override string GetSymbolConfig() => BuildSymbols().ToJsonString();

    /// <summary>The symbols by id. Machines change what is their own.</summary>
    protected virtual JsonArray BuildSymbols() => [.. Symbols.Select((symbol, id) => new JsonObject
    {
        ["id"] = id,
        ["image"] = GetSymbolPicture(id),
        ["rows"] = 1,
        ["appear_animation"] = symbol.Appear,
        ["animation"] = symbol.Animation,
        ["remove_mask"] = 1,
        ["zindex"] = symbol.Zindex,
    })];

    protected virtual string GetSymbolPicture(int id) => string.Format(CultureInfo.InvariantCulture, SymbolPicture, id);

    public override string GetAnimationConfig() => new JsonArray(
    [
        .. Frames.Select(frames => BuildAnimation(frames.Key, frames.Value)),
        .. Figures.SelectMany(figure => figure.Value.Select(name => BuildAnimation(name, [figure.Key]))),
    ]).ToJsonString();

    public override string GetSoundsConfig() => new JsonArray([.. Sounds.Select(sound => new JsonObject
    {
        ["name"] = sound.Key,
        ["path"] = $"rovav__{Name}__sounds__{sound.Value}",
    })]).ToJsonString();

    private JsonObject BuildAnimation(string name, IEnumerable<string> keys) => new()
    {
        ["name"] = name,
        ["path"] = new JsonArray([.. keys.Select(key => (JsonNode)$"rovav__{Name}__{key}")]),
    };

    /// <summary>Keys that differ by a number.</summary>
    /// <param name="key">With {0} or {0:00}.</param>
    protected static IEnumerable<string> Numbered(string key, int first, int count) =>
        Enumerable.Range(first, count).Select(number => string.Format(CultureInfo.InvariantCulture, key, number));

    protected static JsonArray PerColumn(Func<int, JsonNode> build) =>
        [.. Enumerable.Range(0, Columns).Select(build)];

    protected static JsonArray Ids(int first, int last) => Ids((first, last));

    protected static JsonArray Ids(params IEnumerable<(int First, int Last)> ranges) =>
        [.. ranges.SelectMany(range => Enumerable.Range(range.First, range.Last - range.First + 1))
            .Select(id => (JsonNode)id)];

    protected static JsonObject Size(string first, float width, string second, float height) =>
        new() { [first] = width, [second] = height };

    protected JsonArray BuildLines() => JsonUtil.GetJsonData(Reels, "lines")?.DeepClone() as JsonArray ??
        [.. Lines.Split(' ').Select(line => new JsonArray([.. line.Select(row => (JsonNode)(row - '0'))]))];
}

public enum LinkGame
{
    Normal,
    Free,
    Respin,
}
