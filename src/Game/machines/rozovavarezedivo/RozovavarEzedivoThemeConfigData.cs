/*
 * Describes the machine to LinkThemeConfigData, which gets its tables through overridden
 * properties and its layout through BuildLayout. The order of Symbols gives the symbols their ids,
 * and the constants here, the star bar and MiniStrip all count on it. Figures, Sounds and the
 * symbol pictures are tied to the rest by name only, so a renamed entry must be changed wherever
 * it is used.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.rozovavarezedivo;

/// <summary>The machine's layouts, symbols, animations and sounds.</summary>
public class RozovavarEzedivoThemeConfigData : LinkThemeConfigData
{
    /// <summary>
    /// Places in Symbols: four symbols stand before the stars, which take 4 to 8, and the mini
    /// games' symbols take 19 to 27. A symbol put in before them shifts both numbers, and those
    /// that MiniStrip and ChristamsJackpotsMiniGameBar hold.
    /// </summary>
    private const int FirstStar = 4;
    private const int FirstMini = 19;

    /// <summary>
    /// One for each reel, in reel order. Symbols pairs them with five numbers through Zip, which
    /// stops at the shorter list, so a sixth name alone would add no symbol.
    /// </summary>
    private static readonly string[] Stars = ["1x", "2x", "3x", "5x", "235x"];

    /// <summary>Sounds whose files have their names.</summary>
    private static readonly string[] PlainSounds =
    [
        "classicdrop", "classicend", "classichit", "classicline", "classicmove", "classicpopopen", "star_spin",
        "star_stop_1", "star_stop_2", "star_stop_3", "xingfly", "xingxingdrop", "freespinbutton", "freespinover",
        "freespinpopclose", "freespinpopopen", "scatterdrop", "superfiredrop", "zhuanchang",
        "firejackpotpoploop", "firejackpotpopend",
    ];

    protected override string PlayingName => "RozovavarEzedivo";

    protected override float ItemWidth => 128;

    protected override float ItemHeight => 124;

    protected override float Gap => 5;

    /// <summary>
    /// Twenty-five lines of five digits, one digit for each reel, which gives the row from 0 to 2.
    /// The space that ends the first part keeps 21112 and 01010 apart.
    /// </summary>
    protected override string Lines =>
        "11111 00000 22222 01210 21012 10001 12221 00122 22100 12101 10121 01110 21112 "
        + "01010 21212 20002 12021 10201 02020 20202 02102 20120 10212 02120 21001";

    protected override (string Frame, float ButtonsUp) PayTable => ("paytable__di", 15);

    protected override IReadOnlyList<LinkSymbol> Symbols { get; } =
    [
        new(130, "scatter_win"), new(120, "huo_win", "huo_appear"), new(
            110, "huo_win2", "huo_appear2"), new(110, "lihe"),
        .. Stars.Zip(
            [110, 85, 80, 75, 70], (star, order) => new LinkSymbol(order, $"cla_{star}_win", $"cla_{star}_appear")),
        new(65, "sdlr_win"), new(60, "xiaonvhai_win3"), new(55, "nanhai"), new(50, "lu_win"),
        new(45, "a"), new(40, "k"), new(30, "q"), new(30, "j"), new(30, "10"), new(30, "9"),
        new(80, "1x"), new(75, "2x"), new(70, "3x"), new(65, "5x"),
        new(60, "7_1"), new(55, "7_2"), new(50, "bar_3"), new(45, "bar_2"), new(40, "bar_1"),
    ];

    /// <summary>
    /// Each key lists the animations found under it, and each animation that Symbols names has its
    /// place here. The light that the jackpot bar lays on a winning row, yingqiankuang_1, is also
    /// looked up by name.
    /// </summary>
    protected override IReadOnlyDictionary<string, string[]> Figures { get; } = new Dictionary<string, string[]>
    {
        ["animation__dipeilv"] = ["9", "10", "a", "k", "q", "j"],
        ["animation__juese"] = ["nanhai"],
        ["animation__lihe"] = ["lihe"],
        ["animation__lu"] = ["lu_win"],
        ["animation__nvhai"] = ["xiaonvhai_win3"],
        ["animation__rapid"] = ["huo_appear", "huo_appear2", "huo_win", "huo_win2"],
        ["animation__sdlr"] = ["sdlr_win"],
        ["animation__sds"] = ["scatter_win", "scatter_ld", "sactter_xh"],
        ["animation__star"] = [.. Stars.SelectMany(star => (string[])[$"cla_{star}_appear", $"cla_{star}_win"])],
        ["animation__xiaolaohuji_item"] = ["1x", "2x", "3x", "5x", "7_1", "7_2", "bar_1", "bar_2", "bar_3"],
        ["animation__jiangchi_zhong"] = ["yingqiankuang_1", "zhongxian"],
        ["animation__sdlr_zc"] = ["shengdan_zhuancang"],
    };

    protected override IReadOnlyDictionary<string, IEnumerable<string>> Frames { get; } =
        new Dictionary<string, IEnumerable<string>> { ["paytable"] = Numbered("paytable__{0:00}", 1, 9) };

    /// <summary>
    /// The list goes through the dictionary's constructor, which throws on a key given twice, while
    /// the indexed entries below it would overwrite. All the col_stop sounds share the one file
    /// reelstop.
    /// </summary>
    protected override IReadOnlyDictionary<string, string> Sounds { get; } = new Dictionary<string, string>(
    [
        .. PlainSounds.Select(name => KeyValuePair.Create(name, name)),
        .. Numbered("col_stop_{0}", 1, Columns).Select(name => KeyValuePair.Create(name, "reelstop")),
        .. Numbered("scatter_{0}", 1, Columns).Select(name => KeyValuePair.Create(name, name)),
    ])
    {
        ["bg_bgm"] = "normalbg",
        ["fg_bgm"] = "freebg",
        ["enter_theme"] = "entertheme",
        ["smallwin_0_1"] = "win1",
        ["smallwin_0_5_v2"] = "win2",
        ["smallwin_5_10_v2"] = "win3",
        ["free_spin_hit"] = "freespinhit",
        ["free_spin_start"] = "freespinstart",
    };

    public override string GetRespinConfig() => "[]";

    /// <summary>
    /// Mini game symbols have small pictures numbered from 01: id 19 gives 01 and id 27 gives 09.
    /// </summary>
    protected override string GetSymbolPicture(int id) =>
        id < FirstMini ? base.GetSymbolPicture(id) : $"rovav__{Name}__symbol__small__{id - FirstMini + 1:00}";

    protected override JsonObject BuildLayout(LinkGame game)
    {
        // The base builds the layout first, since the lines below overwrite values in it and need
        // its UI node to exist.
        var layout = base.BuildLayout(game);
        layout["rotation_type"] = "Classic";
        layout["UI"]!["Background_Adaptation"] = 0;
        return layout;
    }

    /// <summary>Each reel has a star of its own, and the symbols of the mini games are on none.</summary>
    protected override JsonArray GetExcluded(LinkGame game) => PerColumn(column => Ids(
        (game == LinkGame.Free ? FirstStar - 1 : FirstStar, FirstStar + column - 1),
        (FirstStar + column + 1, FirstStar + Columns - 1),
        (FirstMini, FirstMini + 9)));
}
