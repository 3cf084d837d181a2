/*
 * Lays out the pages of the pay table. Symbol pages pick their entries from ReelSet by position,
 * so a change of its order would move symbols to other pages. The ladders and the extra free spins
 * are read from Facts.Data, while the 8 to 15 spins and the 2 to 5 are written into the text and
 * have to follow the tables in Wheels.
 */
using System.Globalization;
using Rovav.Content.Kit;
using static Rovav.Content.Packages.Machines.RevoRarEve.RevoRarEveLook;

namespace Rovav.Content.Packages.Machines.RevoRarEve;

internal sealed partial class RevoRarEve
{
    private void BuildPayTable() => PayTable(
        Layout,
        Page("SYMBOLS", ReelSet[7..]),
        Page("WILDS", ReelSet[1], ReelSet[4], ReelSet[5]),
        Page("ORBS", ReelSet[2], ReelSet[6], ReelSet[3]),
        new("TWO LADDERS", DrawLadders)
        {
            Note = "Below its bet a jackpot is locked: it pays without its growth, and no wheel stops on it.",
        },
        Page("THE WHEELS", ReelSet[0] with
        {
            Text = "Three or more anywhere let you choose the fire or the ice wheel. It gives 8 to 15 free spins, and "
                + "may "
                + "first stop on a prize of its ladder. On ×? the small wheel multiplies that prize by 2 to 5.\n"
                + $"Free spins have more wilds, and three wheels there win {Facts.Data["freeSpins"]!["3"]} more.",
        }),
        LinesPage("LINES", Layout) with { Note = "Lines pay from the left and from the right. Five pay once." });

    private void DrawLadders(SKCanvas canvas, SKRect area)
    {
        // The 130 on either side is for the orbs: with its middle 64 from the edge and a radius of
        // 60, each reaches from 4 to 124 and stays clear of the rows.
        var table = new SKRect(area.Left + 130, area.Top + 52, area.Right - 130, area.Bottom - 4);
        Prose.Draw(canvas, "Fire and ice symbols pay anywhere on the reels, each on their own ladder.",
            area with { Bottom = table.Top }, 24);
        foreach (var element in Element.Both)
        {
            element.DrawOrb(canvas, new SKPoint(area.MidX + element.Side * (area.Width / 2 - 64), table.MidY), 60);
        }

        var rungs = Facts.Data["rungs"]!.AsObject();
        using var ground = Paints.Fill(SKColors.Black.Fade(.38f));
        // Reversed, so the last rung in the data gets the top row. There is one row for each rung,
        // and Zip pairs them in order.
        foreach (var ((count, rung), row) in rungs.Reverse().Zip(table.Split(1, rungs.Count)))
        {
            // A rung without openFrom has no least bet. The invariant culture fixes the separator,
            // so 50000 reads 50,000 on any system.
            string growth = rung!["openFrom"] is { } bet
                ? string.Create(CultureInfo.InvariantCulture, $"grows; opens at a bet of {(long)bet:N0}")
                : "at any bet";
            canvas.DrawRoundRect(row.Shrink(2), 8, 8, ground);
            Prose.Draw(canvas, count, row with { Right = row.Left + 60 }, 30);
            Prose.Draw(canvas, $"{rung["bets"]} x bet", row with { Left = row.Left + 60, Right = row.Left + 220 }, 28,
                Material.Gold.ColorAt(.66f));
            Prose.Draw(canvas, growth, row with { Left = row.Left + 220 }, 21);
        }
    }
}
