/*
 * Runs a hold-and-spin series in which landed bombs join into larger blocks. The first step and
 * each respin go through Merge, which adds new bombs as single cells to the run's blocks and joins
 * them until no rectangle is left to fill. The block list lives on the BombRun and carries over
 * from step to step. Finish then draws one prize per block by its area and rewrites the last step
 * to show them.
 */
namespace Rovav.Server.Machines.Games.DizeDerur;

/// <summary>
/// Six respins, whatever lands. Bombs that fill a rectangle merge, and a merged block only ever grows. In the end each
/// block pays by its size.
/// </summary>
public sealed class BombRules : HoldAndSpin
{
    public const string BlockFeature = "block";

    private readonly DizeDerurData _machine;
    /// <summary>
    /// Keyed by block area, 1 for a lone bomb; Finish throws if an area that has formed has no
    /// entry.
    /// </summary>
    private readonly Dictionary<int, PrizeTable> _prizes;

    /// <summary>
    /// Every rectangle that bombs may form, the largest first. One that is a single row high is a single cell.
    /// </summary>
    private readonly BombBlock[] _shapes;

    public BombRules(DizeDerurData machine)
        : base(machine)
    {
        _machine = machine;
        _prizes = machine.Blocks.ToDictionary(block => block.Key,
            block => new PrizeTable(block.Value.Values, block.Value.Jackpots ?? []));
        var (columns, rows) = (machine.Reels.Length, machine.Rows);
        _shapes =
        [
            .. from height in Enumerable.Range(2, rows - 1)
               from width in Enumerable.Range(1, columns)
               from column in Enumerable.Range(0, columns - width + 1)
               from row in Enumerable.Range(0, rows - height + 1)
               orderby height * width descending, column, row
               select new BombBlock(column, row, height, width),
        ];
    }

    /// <summary>
    /// Whether the series is rich is drawn once, here, and holds for all its respins.
    /// </summary>
    protected override SeriesRun Begin(int[][] grid, Round round) =>
        new BombRun(grid, round) { IsRich = round.Random.NextDouble() < _machine.RichShare };

    protected override SeriesStep FirstStep(SeriesRun run) => Merge((BombRun)run, run.Grid, []);

    /// <summary>
    /// Only the grid of the base respin is used; run.Grid must still be the screen before it.
    /// </summary>
    protected override SeriesStep Respin(SeriesRun run) => Merge((BombRun)run, base.Respin(run).Grid, run.Grid);

    protected override double LandingIn(SeriesRun run) =>
        Math.Max(base.LandingIn(run), ((BombRun)run).IsRich ? _machine.RichLanding : 0);

    protected override Series Finish(SeriesRun run)
    {
        var blocks = ((BombRun)run).Blocks;
        // ToList fixes the draws: a lazy query would draw new prizes at each reading. The order
        // matches that of the blocks, which WriteBlocks pairs by index.
        var won = blocks.Select(block => DrawPrize(_prizes[block.Area], block.Column, block.Row, run.Round)).ToList();
        var wins = won.Where(prize => prize.Jackpot is not null)
            .Select(prize => new JackpotWin(prize.Jackpot!, prize.Coins)).ToList();
        // Jackpots are kept apart: prizes of 500, 300 and a jackpot of 10,000 give 800 here.
        var coins = won.Sum(prize => prize.Coins) - wins.Sum(win => win.Coins);
        var last = run.Steps[^1];
        return new(
            [.. run.Steps.SkipLast(1), last with { Write = element => WriteBlocks(element, blocks, won) }],
            coins,
            wins)
        {
            Features = blocks.Any(block => block.Area >= BombBlock.LeastStripArea) ? [BlockFeature] : [],
            Write = reply =>
            {
                reply["bonus_wins"] = coins;
                reply["jackpot_wins"] = wins.Sum(win => win.Coins);
            },
        };
    }

    /// <param name="before">The screen before this step; empty at first.</param>
    private SeriesStep Merge(BombRun run, int[][] grid, int[][] before)
    {
        var landed = Land(grid, before.Length == 0 ? null : before, run.Round);
        // A new list for each step, so the Write of an earlier step still shows the blocks as they
        // were then.
        var blocks = run.Blocks.Concat(landed.Select(bomb => new BombBlock(bomb.Column, bomb.Row, 1, 1))).ToList();
        while (FindMerger(blocks) is { } merged)
        {
            // Must come before the Add, as a block contains itself.
            blocks.RemoveAll(merged.Contains);
            blocks.Add(merged);
        }

        run.Blocks = blocks;
        return new(grid, landed) { Write = element => WriteBlocks(element, blocks, []) };
    }

    /// <summary>The largest rectangle that whole blocks fill.</summary>
    private BombBlock? FindMerger(List<BombBlock> blocks)
    {
        foreach (var shape in _shapes)
        {
            var covered = 0;
            foreach (var block in blocks)
            {
                // Blocks don't overlap, so equal areas mean a full shape: a 2 by 1 block and two
                // single bombs beside it make 2 + 1 + 1 = 4. A block that sticks out adds nothing.
                // Skipping the shape itself lets the loop in Merge end.
                covered += shape.Contains(block) && block != shape ? block.Area : 0;
            }

            if (covered == shape.Area)
            {
                return shape;
            }
        }

        return null;
    }

    /// <param name="prizes">Only the last step tells them.</param>
    private static void WriteBlocks(JsonObject element, IReadOnlyList<BombBlock> blocks,
        IReadOnlyList<BonusSymbol> prizes)
    {
        element.Remove("bonus_features");
        element["bonus_blocks"] = Json.List(blocks.Index(), each =>
        {
            var (block, prize) = (each.Item, prizes.ElementAtOrDefault(each.Index));
            return new JsonArray(block.Column, block.Row, block.Height, block.Width, prize.Jackpot
                ?? "TB", prize.Coins);
        });
    }
}
