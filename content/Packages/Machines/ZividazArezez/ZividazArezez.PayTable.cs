/*
 * Lays out the pages of the pay table in the order in which they are listed. Symbols come from the
 * same ReelSet and Fire as the reels, while the count of free spins and the prizes of the burning
 * chillies are read from Facts.Data, so those figures follow the data. Most pages are lists of
 * symbols with a text; the one for the chillies is painted by DrawFires, which is handed over as a
 * drawing and not called here.
 */
using Rovav.Content.Kit;
using static System.FormattableString;
using static Rovav.Content.Packages.Machines.MachineSymbol;
using static Rovav.Content.Packages.Machines.ZividazArezez.ZividazArezezLook;

namespace Rovav.Content.Packages.Machines.ZividazArezez;

// The pay table. Its numbers come from the server's data.
internal sealed partial class ZividazArezez
{
    private void BuildPayTable()
    {
        // Read once for both texts that name it, so they can't disagree.
        var spins = Facts.Data["freeSpins"]!["3"];
        // The slices go by position: 1 is the wild, 2 to 5 fill the first page and all from 6 on
        // the second. A symbol inserted in ReelSet shifts the ones after it to other places.
        PayTable(
            Layout,
            Page("DESERT NEIGHBOURS", ReelSet[2..6]),
            Page("FROM THE GRILL", ReelSet[6..]),
            Page(
                "SPECIAL SYMBOLS",
                ReelSet[1] with { Text = "Stands for all but scatters and red chillies." },
                Fire(isWild: true) with
                {
                    Text = "Pays and stands in like the cactus, and counts as a burning chilli too.",
                },
                Scatter with { Text = $"On reels 2, 3 and 4. Three win {spins} free spins and a pick of chillies." }),
            new PayTablePage("BURNING CHILLIES", DrawFires)
            {
                Note = "Each bet has its own jackpots. Bets that open the top two have fewer wilds on the reels.",
            },
            Page(
                "PICK A CHILLI",
                Plain(Award(2).Zoomed(1.25f)) with
                {
                    Text = "2, 3 or 5 more free spins. Three scatters add five later on.",
                },
                Plain(Award(3).Zoomed(1.25f)) with { Text = "Doubles all wins, but not what a jackpot has grown by." },
                Plain(Award(4).Zoomed(1.25f)) with { Text = $"Two scatters are enough for {spins} more free spins." },
                Plain(Award(0, isLast: true).Zoomed(1.25f)) with
                {
                    Text = "Pick on until this ribbon shows. Its prize counts too.",
                }),
            Page("SUPER FREE SPINS", Plain(Dial.Picture.Zoomed(1.2f)) with
            {
                Text = "Each free game turns the dial. The tenth is a super game with more wilds. It pays at your "
                    + "average bet, or at the average of the ten if that is lower. Its jackpots pay their starting "
                    + "amounts.",
            }),
            LinesPage("LINES", Layout));
    }

    /// <summary>
    /// The left column, up to 184, shows both kinds of chilli with a note below; the prizes take
    /// the rest, from 196.
    /// </summary>
    private void DrawFires(SKCanvas canvas, SKRect area)
    {
        // Turns the order of the data round, so its last entry is the top row. The key of each
        // entry is the count that is shown.
        var prizes = Facts.Data["fires"]!.AsObject().Reverse().ToArray();
        using var ground = Paints.Fill(SKColors.Black.Fade(.45f));
        Fire(isWild: false).Beside(Fire(isWild: true)).AsMotif(Theme).Draw(
            canvas, SKRect.Create(4, area.Top + 20, 180, 180));
        Prose.Draw(canvas, "Both kinds pay anywhere on the reels.", SKRect.Create(4, area.Top + 210, 180, 110), 24);
        // There are as many rows as prizes and Zip pairs them in order, so the rows grow lower as
        // prizes are added.
        foreach (var ((count, prize), row) in prizes.Zip((area with { Left = 196 }).Split(1, prizes.Length)))
        {
            // Empty when the prize is the same below the opening bet. It is used only by the text
            // that names such a bet.
            string below = (int?)prize!["lockedBets"] == (int)prize["bets"]! ? "" : $"; {prize["lockedBets"]} x below";
            // There are three cases: no growth gives no text, growth without openFrom gives the
            // plain sentence, and growth with it names the bet. With openFrom 2000 and lockedBets
            // 50 against bets of 100 it reads "and grows from a bet of 2,000; 50 x below".
            string growth = prize["growth"] is null ? ""
                : (long?)prize["openFrom"] is { } bet ? Invariant($"and grows from a bet of {bet:N0}{below}")
                : "and grows with each paid spin";
            canvas.DrawRoundRect(row.Shrink(3), 8, 8, ground);
            Theme.PlainWords.Draw(canvas, count, Shapes.Box(row.Left + 28, row.MidY, 30, 26));
            HouseStyle.GoldNumbers.Draw(
                canvas, $"{prize["bets"]} x BET", Shapes.Box(row.Left + 136, row.MidY, 160, 22));
            // Starts at 226 because the box of the amount, 160 wide about 136, ends at 216.
            Prose.Draw(canvas, growth, row.Shrink(4) with { Left = row.Left + 226 }, 20);
        }
    }
}
