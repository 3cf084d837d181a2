/*
 * Describes the machine to its base class: sizes, symbols, the animations that each figure holds
 * and the paytable's pictures. The tables hang together by name and by position: a symbol's place
 * in Symbols is its id in GoldFishSymbols, and its animations are listed under a figure in
 * Figures. BuildLayout then adjusts the layout that the base class has made.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.goldfish;

/// <summary>The machine's layouts, symbols and animations. Its package brings the table of its sounds.</summary>
public class GoldFishThemeConfigData : LinkThemeConfigData
{
    /// <summary>Begins the name of a gold twin's animation.</summary>
    private const string Gold = "jjj";

    /// <summary>
    /// Eleven symbols, which take the ids 5 to 15 and, as gold twins, 18 to 28. Adding or removing
    /// one shifts the ids after it, so the constants in GoldFishSymbols must change too.
    /// </summary>
    private static readonly LinkSymbol[] Paying =
    [
        new(85, "hongyu"), new(80, "zy"), new(75, "lanyu"), new(70, "ly"),
        new(65, "sh"), new(60, "haicao_win"), new(55, "hx"),
        new(50, "meihua_win"), new(45, "xin_win"), new(40, "tao_win"), new(30, "fangkuai_win"),
    ];

    protected override string PlayingName => "GoldFish";

    protected override float ItemWidth => 166;

    protected override float ItemHeight => 140;

    protected override float Gap => 6;

    protected override (string Frame, float ButtonsUp) PayTable => ("paytable__frame", 0);

    /// <summary>
    /// The order gives the ids: 0 for the scatter, 1 for jingyu, 2 to 4 for the pearls, 5 to 15 for
    /// Paying, then 16, 17 and 18 to 28 for the gold twins.
    /// </summary>
    protected override IReadOnlyList<LinkSymbol> Symbols { get; } =
    [
        new(130, "scaatter_win", "scatter"), new(120, "jingyu_win"),
        .. Numbered("bonus{0}_appear", 1, 3).Select(appear => new LinkSymbol(110, Appear: appear)),
        .. Paying,
        new(130, "jjjscaatter_win", "jjjscatter"), new(120, "jjj_jingyu_win"),
        .. Paying.Select(symbol => symbol with { Animation = Gold + symbol.Animation }),
    ];

    protected override IReadOnlyDictionary<string, string[]> Figures { get; } = new Dictionary<string, string[]>
    {
        ["animation__scatter"] = Twins("scatter", "scaatter_win"),
        ["animation__jinyu"] = ["jingyu_win"],
        ["animation__jinyu_gold"] = ["jjj_jingyu_win"],
        ["animation__gold_fishbonus"] = [.. Numbered("bonus{0}_appear", 1, 3)],
        ["animation__hongyu"] = ["hongyu"],
        ["animation__hongyu_gold"] = ["jjjhongyu"],
        ["animation__zy"] = ["zy"],
        ["animation__zy_gold"] = ["jjjzy"],
        ["animation__lany"] = ["lanyu"],
        ["animation__lany_gold"] = ["jjjlanyu"],
        ["animation__ly"] = ["ly"],
        ["animation__ly_gold"] = ["jjjly"],
        ["animation__sh"] = Twins("sh"),
        ["animation__hc"] = Twins("haicao_win"),
        ["animation__hx"] = Twins("hx"),
        ["animation__dipeil"] = Twins("fangkuai_win", "meihua_win", "xin_win", "tao_win"),
        ["animation__jiaus_jindi"] = ["jiasu_jindi", "jiasu_jindi2"],
        ["animation__wildxiao"] = ["chuxian", "xh"],
        ["animation__zc"] = ["zhuanchang"],
        ["animation__zxk"] = ["jsz", "zxk"],
        ["animation__yssj"] = ["ysyi", "ysyi_loop", "ysyi2", "ysyifan"],
    };

    protected override IReadOnlyDictionary<string, IEnumerable<string>> Frames { get; } =
        new Dictionary<string, IEnumerable<string>> { ["paytable"] = Numbered("paytable__{0:00}", 1, 7) };

    public override string GetRespinConfig() => "[]";

    protected override JsonObject BuildLayout(LinkGame game)
    {
        var layout = base.BuildLayout(game);
        // The base layout must hold a UI node, or this throws.
        layout["UI"]!["Background_Adaptation"] = 0;
        layout["rotation_type"] = "Classic";
        return layout;
    }

    /// <summary>
    /// One empty list per column, so nothing is excluded on any reel.
    /// </summary>
    protected override JsonArray GetExcluded(LinkGame game) => PerColumn(_ => new JsonArray());

    /// <summary>
    /// Plain names come first, then the gold ones: "sh" gives "sh" and "jjjsh".
    /// </summary>
    private static string[] Twins(params string[] names) => [.. names, .. names.Select(name => Gold + name)];
}
