/*
 * Gives the shared ranking screen the look and words of the isles. Build passes the template keys
 * and the prefix for texture names to BuildRanking of the base class, which in turn asks these
 * overrides for the rules, the material of the rows and the drawing of panel and sign.
 */
using Rovav.Content.Kit;
using Rovav.Content.Packages.Ranking;

namespace Rovav.Content.Packages.Quest;

internal sealed class QuestRanking() : RankingPackage("ZevurOvoda")
{
    protected override IEnumerable<(string Icon, string Text)> Rules =>
    [
        ("star", "Every machine that you finish on the isles earns stars.\nYour stars from bingo count in this "
            + "ranking too."),
        ("trophy", "The best twenty share the prize pool.\nThe first three get 25%, 15% and 10% of it."),
        ("love-letter", "When the time is up, your coins come to your inbox,\nand your cards with the next spin."),
    ];

    protected override Material Glass => IsleStyle.Deep;

    protected override void Build() => BuildRanking("paihangbang_panel", "paihangbang_item_bar", "quest__ranking__");

    protected override void DrawPanel(SKCanvas canvas, SKRect box) => IsleStyle.DrawPanel(canvas, box, 20);

    protected override void DrawSign(SKCanvas canvas, SKRect box) => IsleStyle.DrawSign(canvas, box, "LEGENDS");
}
