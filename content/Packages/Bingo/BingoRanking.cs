/*
 * Dresses the shared ranking package for Bingo: the base class gets the rules, the glass and the
 * drawing of panel and sign through the overrides, and Build hands it two prefab keys and the
 * prefix of the textures.
 */
using Rovav.Content.Kit;
using Rovav.Content.Packages.Ranking;

namespace Rovav.Content.Packages.Bingo;

internal sealed class BingoRanking() : RankingPackage("Bingo")
{
    /// <summary>
    /// All three strings that Build passes on start with this, so a change here moves both prefabs
    /// and the textures together.
    /// </summary>
    private const string Keys = "bingogame__big_ranking__";

    protected override IEnumerable<(string Icon, string Text)> Rules =>
    [
        ("star", "Every number that you mark earns 1 star.\nEvery finished card earns 10 more."),
        ("trophy", "The best twenty share the prize pool.\nThe first three get 25%, 15% and 10% of it."),
        ("love-letter", "When the time is up, your coins come to your inbox,\nand your cards with the next spin."),
    ];

    protected override Material Glass => BingoStyle.Cocoa;

    protected override void Build() =>
        BuildRanking(Keys + "prefabs__rank_panel", Keys + "prefabs__rank_item_bar", Keys + "texture__");

    protected override void DrawPanel(SKCanvas canvas, SKRect box) => BingoStyle.DrawPanel(canvas, box);

    protected override void DrawSign(SKCanvas canvas, SKRect box) => BingoStyle.DrawSign(canvas, box, "BINGO LEGENDS");
}
