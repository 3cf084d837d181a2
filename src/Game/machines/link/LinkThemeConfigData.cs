/*
 * Builds the JSON configuration of a machine's normal, free and respin games from one shared
 * layout. The three getters each pass their game to BuildLayout, which fills in sizes, excluded
 * symbols and lines, and for respins adds a grid of single cells. A subclass supplies its name and
 * the excluded symbols, and can extend the layout or the cells by overriding their builders. The
 * small helpers at the end create fresh nodes on each call, because a JSON node can have only one
 * parent.
 */
using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>What the hold-and-spin machines of the newer framework configure alike: five columns of three, fifty lines.</summary>
public abstract class LinkThemeConfigData : ThemeConfigData
{
    protected const int Columns = 5;
    protected const int Rows = 3;

    /// <summary>For each line the row on every reel, from the top.</summary>
    private const string Lines =
        "11111 00000 22222 01210 21012 00100 22122 12221 10001 01110 21112 01010 21212 10101 12121 11011 11211 "
        + "02020 20202 10201 12021 00200 22022 02220 20002 02120 20102 11112 00122 22100 01112 21110 01212 21010 "
        + "00001 22221 01012 21210 10121 12101 11000 11222 10012 12210 10122 12100 21001 01221 00121 22101";

    /// <summary>The machine's name as in its classes.</summary>
    protected abstract string PlayingName { get; }

    /// <summary>Lower case, as in keys.</summary>
    protected string Name => PlayingName.ToLowerInvariant();

    /// <summary>
    /// Each call builds the tree anew and turns it into text, so an override of BuildLayout shows
    /// up here and in the two getters below.
    /// </summary>
    public override string GetNormalConfig() => BuildLayout(LinkGame.Normal).ToJsonString();

    public override string GetFreeConfig() => BuildLayout(LinkGame.Free).ToJsonString();

    public override string GetRespinConfig() => BuildLayout(LinkGame.Respin).ToJsonString();

    /// <summary>The layout of one of the machine's games. Machines add what is their own.</summary>
    protected virtual JsonObject BuildLayout(LinkGame game)
    {
        // The view port follows from the cells: five columns of 172 and four separators of 3 make
        // 872, and three rows of 144 make 432. Change the item size, the separator or the counts,
        // and these numbers must follow.
        var layout = new JsonObject
        {
            ["name"] = Name,
            ["playing_name"] = PlayingName,
            ["rows"] = Rows,
            ["columns"] = Columns,
            ["UI"] = new JsonObject
            {
                ["background"] = "",
                ["play_frame"] = "",
                ["item_line"] = "",
                ["spin_background"] = new JsonObject { ["image"] = "", ["column_separator_width"] = 3 },
                ["view_ports"] = Size("width", 872, "height", 432),
                ["offset_y"] = 0,
                ["Background_Adaptation"] = 0,
                ["min_width"] = 1000,
            },
            ["rotation"] = new JsonObject
            {
                ["symbols"] = GetExcluded(game),
                ["single_symbols"] = new JsonArray(0),
                ["panel_groups"] = PerColumn(column => new JsonArray(column)),
                ["item_width"] = 172,
                ["item_height"] = 144,
            },
            ["spinLines"] = game == LinkGame.Respin ? new JsonArray() : BuildLines(),
            ["animationNames"] = new JsonArray(),
        };
        // In a respin every cell turns by itself, so the layout switches to a grid and gets the
        // cell settings; its line list above stays empty.
        if (game == LinkGame.Respin)
        {
            layout["rotation_type"] = "Grid";
            layout["symbol_rotation"] = BuildCells();
        }
        return layout;
    }

    /// <summary>For each column the symbols that never pass by.</summary>
    protected abstract JsonArray GetExcluded(LinkGame game);

    /// <summary>
    /// The view port here is exactly one item. The groups pair column and row, so column 1 gives
    /// [1,0], [1,1] and [1,2].
    /// </summary>
    protected virtual JsonObject BuildCells() => new()
    {
        ["spin_background"] = new JsonObject
        {
            ["image"] = "", ["column_separator_width"] = 3, ["row_separator_width"] = 0,
        },
        ["view_ports"] = Size("width", 172, "height", 144),
        ["rotation"] = new JsonObject
        {
            ["item_width"] = 172,
            ["item_height"] = 144,
            ["unit_groups"] = PerColumn(column =>
                new JsonArray([.. Enumerable.Range(0, Rows).Select(row => new JsonArray(column, row))])),
        },
    };

    /// <summary>
    /// The delegate runs once per column and must return a new node each time, since adding a node
    /// that already has a parent throws.
    /// </summary>
    protected static JsonArray PerColumn(Func<int, JsonNode> build) =>
        [.. Enumerable.Range(0, Columns).Select(build)];

    /// <summary>
    /// Both ends are included: 3 and 5 give 3, 4, 5. A last that is one below first gives an empty
    /// array, and anything lower throws.
    /// </summary>
    protected static JsonArray Ids(int first, int last) =>
        [.. Enumerable.Range(first, last - first + 1).Select(id => (JsonNode)id)];

    protected static JsonObject Size(string first, float width, string second, float height) =>
        new() { [first] = width, [second] = height };

    /// <summary>
    /// Subtracting '0' turns a digit into its row, so "01210" becomes [0,1,2,1,0], a line that dips
    /// to the bottom row in the middle. Digits must stay below Rows; nothing checks that.
    /// </summary>
    private static JsonArray BuildLines() =>
        [.. Lines.Split(' ').Select(line => new JsonArray([.. line.Select(row => (JsonNode)(row - '0'))]))];
}

public enum LinkGame
{
    Normal,
    Free,
    Respin,
}
