/*
 * Compares chains of direction pieces, laid around clusters of diamonds or inside their holes,
 * with short texts. Read turns a drawn board into positions, LockFeature computes the pieces, and
 * Describe writes them back as column, row and the first letter of the direction. LockFeature is
 * called statically with its whole input, so there is no machine to open. The order of pieces is
 * part of what is checked.
 */
using VELKRovav;
using VELKRovav.vazovevudizur;

namespace Rovav.Game.Tests.Machines;

/// <summary>The ways of Ruby Padlock's chains.</summary>
public class VazovevuDizurTests
{
    /// <param name="board">The rows from the top, with an x for each diamond.</param>
    /// <param name="start">The column and the row, from the bottom, of the first piece.</param>
    /// <param name="expected">Each piece's cell and direction.</param>
    [Theory]
    [InlineData("x....|.....|.....", "02", "02R 02D 02L 02U")]
    [InlineData("xxx..|.....|.....", "02", "02R 12R 22R 22D 22L 12L 02L 02U")]
    [InlineData("x....|xx...|.....", "02", "02R 02D 11R 11D 11L 01L 01U 02U")]
    [InlineData("..x..|.x...|.....", "11", "11R 11D 11L 11U")]
    [InlineData("xxxxx|xxxxx|xxxxx", "02", "02R 12R 22R 32R 42R 42D 41D 40D 40L 30L 20L 10L 00L 00U 01U 02U")]
    public void A_chain_runs_clockwise_around_diamonds_that_touch_side_by_side(
        string board, string start, string expected) =>
        Assert.Equal(expected, Describe(LockFeature.Lock(Read(board), ReadCell(start))));

    /// <summary>
    /// The cell (1, 1) has a diamond on all four sides, so there is no open edge at which a chain
    /// could start.
    /// </summary>
    [Fact]
    public void A_chain_that_begins_within_a_cluster_is_given_up() =>
        Assert.Empty(LockFeature.Lock(Read("xxx..|xxx..|xxx.."), new Position(1, 1)));

    /// <summary>Those of a cluster that has grown have an older chain, which must go.</summary>
    [Theory]
    [InlineData(".x...|xxx..|.x...", "01", "11", true)]
    [InlineData("x.x..|x.x..|.....", "02", "21", false)]
    [InlineData("x....|.x...|.....", "02", "11", false)]
    public void A_chain_encloses_the_diamonds_of_its_own_cluster(
        string board, string start, string bonus, bool isWithin) =>
        Assert.Equal(isWithin, LockFeature.IsWithin(ReadCell(bonus), LockFeature.Lock(Read(board), ReadCell(start))));

    /// <summary>
    /// A ring opens and closes with the same piece, so holes of one, two and three cells give 5, 7
    /// and 9 pieces. Separate holes give separate rings. In the last board the hole has diamonds on
    /// its four sides but not at its upper left corner, and that is enough to give no ring.
    /// </summary>
    [Theory]
    [InlineData("xxx..|x.x..|xxx..", "11U 11R 11D 11L 11U")]
    [InlineData("xxxxx|x.x.x|xxxxx", "11U 11R 11D 11L 11U, 31U 31R 31D 31L 31U")]
    [InlineData("xxxx.|x..x.|xxxx.", "11U 11R 21R 21D 11L 21L 11U")]
    [InlineData("xxxxx|x...x|xxxxx", "11U 11R 21R 31R 31D 11L 21L 31L 11U")]
    [InlineData(".xx..|x.x..|xxx..", "")]
    public void A_ring_lies_in_each_hole_that_diamonds_enclose_on_all_sides(string board, string expected) =>
        Assert.Equal(expected, string.Join(", ", LockFeature.CenterChain(Read(board)).Select(Describe)));

    /// <summary>
    /// One digit each for column and row, which is enough for a board of five by three.
    /// </summary>
    private static Position ReadCell(string cell) => new(cell[0] - '0', cell[1] - '0');

    /// <summary>
    /// Boards are drawn from the top but rows count from the bottom, hence 2 - row.Index: the first
    /// of three rows becomes row 2.
    /// </summary>
    private static List<Position> Read(string board) =>
    [
        .. from row in board.Split('|').Index()
           from cell in row.Item.Index()
           where cell.Item == 'x'
           select new Position(cell.Index, 2 - row.Index),
    ];

    /// <summary>
    /// The first letter of the direction's name stands for it, so the names must differ in that
    /// letter.
    /// </summary>
    private static string Describe(IEnumerable<Chain> pieces) =>
        string.Join(' ', pieces.Select(piece => $"{piece.cur_pos.Column}{piece.cur_pos.Row}{$"{piece.direction}"[0]}"));
}
