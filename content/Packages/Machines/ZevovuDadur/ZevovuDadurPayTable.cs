/*
 * Composes the pay table from the symbols of ZevovuDadurLook and from Facts, which supplies the
 * wheel's prizes, the bets that open jackpots and the free spin text. Build first picks the coin
 * prizes of the wheel, then passes all pages to PayTable in the order in which they are listed.
 * Explanations are attached to copies of symbols through Text, so the shared symbols stay as they
 * are.
 */
using Rovav.Content.Kit;
using static Rovav.Content.Packages.Machines.MachineSymbol;
using static Rovav.Content.Packages.Machines.ZevovuDadur.ZevovuDadurLook;

namespace Rovav.Content.Packages.Machines.ZevovuDadur;

/// <summary>The pay table. Its numbers come from the server's data.</summary>
internal sealed class ZevovuDadurPayTable() : MachinePackageV1("ZevovuDadur", Base)
{
    protected override void Build()
    {
        // Keys that begin with a digit are coin prizes; the others are left out. The text below
        // shows the first and the last as a range, so the data must list them in ascending order
        // and hold at least one. An empty key would fail at prize[0].
        string[] wheelCoins = [.. Facts.Data["wheel"]!.AsObject().Select(prize => prize.Key)
            .Where(prize => char.IsDigit(prize[0]))];
        // The word sits at y 84, a little above the middle of the balloon, which Balloon draws
        // around 94.
        MachineSymbol Marked(string word) =>
            Balloon.With(
                (canvas, look, cell) => look.PlainWords.Draw(canvas, word, Shapes.Box(cell.MidX, 84, 130, 44)));
        PayTable(
            Window,
            Page("STARS OF THE SHOW", ReelSet[3..7]),
            Page("SYMBOLS", ReelSet[7..]),
            Page(
                "THE BINGO BOARD",
                Marked("10K") with { Text =
                    "A balloon flies to its own cell of the board and adds its prize. Each bet has its own board." },
                Plain(Clown.Riding.Zoomed(1.2f)) with { Text = "Now and then the clown adds coins to a few cells." },
                Marked("BINGO") with { Text =
                    "A full row, column or diagonal pays all its cells. Then a new board begins." },
                Plain(new(DrawBall)) with
                {
                    Text = "The middle is free. A line through it also wins the wheel: "
                        + $"{wheelCoins[0]} to {wheelCoins[^1]} bets, or a jackpot.",
                }),
            Page(
                "JACKPOTS",
                Marked("MINI") with { Text =
                    "A jackpot on a balloon is won when its line is full. The wheel has jackpots too." },
                Plain(Motif.Emblem("padlock", Material.Silver)) with
                {
                    Text = $"MAJOR needs a bet of {Facts.OpensAt("major")}, MEGA\u00a0{Facts.OpensAt("mega")} and "
                        + $"GRAND\u00a0{Facts.OpensAt("grand")}. Balloons come a little less often at those bets.",
                }),
            Page(
                "FREE SPINS",
                ReelSet[0] with { Text = Facts.FreeSpins + " They can be won again." },
                ReelSet[1] with { Text = "Stands for all but scatters and balloons. The middle cell is always wild." },
                Multiplier(10) with { Text =
                    "In free spins, wins through the middle pay x2, x3, x5 or x10, and more balloons come." }),
            Page(
                "SUPER FREE SPINS",
                Plain(new((canvas, box) =>
                    BigTop.DrawStar(canvas, box.Center(), box.Height / 2, Material.Emerald))) with
                {
                    Text = $"Each free game won at a bet of {Facts.Coins("superFrom")} or more lights a star. "
                        + "The tenth is a super game. It pays at your average bet, or at the average of the ten if "
                        + "that is lower.",
                },
                Plain(Props.Balloons) with
                {
                    Text = "There each balloon also adds its coins to the cells above, below and beside it. "
                        + "Afterwards the board of that bet begins anew.",
                }),
            LinesPage("LINES", Window));
    }
}
