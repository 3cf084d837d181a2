using Rovav.Content.Kit;
using Rovav.Content.Packages.Ranking;

namespace Rovav.Content.Packages.Bingo;

internal sealed class BingoRanking() : RankingPackage("Bingo")
{
    private const string Keys = "bingogame__big_ranking__";

    protected override string Rules =>
        "Every number that you mark earns 1 star, and every finished card earns 10.\n"
        + "When the time is up, the best twenty share the prize pool: 25%, 15% and 10% go to the first three.\n"
        + "Your prize comes to your inbox.";

    protected override Material Glass => BingoStyle.Cocoa;

    protected override void Build() => BuildRanking(Keys + "prefabs__rank_panel", Keys + "prefabs__rank_item_bar", Keys + "texture__");

    protected override void DrawPanel(SKCanvas canvas, SKRect box) => BingoStyle.DrawPanel(canvas, box);

    protected override void DrawSign(SKCanvas canvas, SKRect box) => BingoStyle.DrawSign(canvas, box, "BINGO LEGENDS");
}
