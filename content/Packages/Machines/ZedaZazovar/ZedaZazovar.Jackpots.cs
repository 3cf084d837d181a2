/*
 * Builds the prefab "jackpotbar": a plaster beam with four plates in a row. PlateOf draws the
 * blinking pictures of a plate with DrawPlate and DrawGlint, then sets up its nodes under names
 * made from the tier. The amounts are created empty and handed to JackpotBars.Rank once the row
 * exists. Node positions count upwards, whereas canvas positions count downwards.
 */
using Rovav.Content.Kit;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.ZedaZazovar;

// The jackpots on the front beam of the theatre, above every stage.
internal sealed partial class ZedaZazovar
{
    private const float BeamHeight = 66;

    /// <summary>Behind the top bar, which is lower in a narrow window.</summary>
    private const float BeamTop = 60;
    /// <summary>
    /// Steps in one round of the lamps. It must be even: DrawPlate lights every second lamp by
    /// turns, and an odd number would show the same picture twice where the round starts again.
    /// </summary>
    private const int Lights = 4;

    /// <summary>
    /// X is the middle of a plate. The widths leave 24 units between neighbours: mini ends at -443
    /// + 116 = -327 and minor begins at -180 - 123 = -303.
    /// </summary>
    private static readonly (string Tier, float X, float Width)[] Plates =
        [("mini", -443, 232), ("minor", -180, 246), ("major", 97, 260), ("grand", 397, 292)];

    private void BuildJackpots()
    {
        // Taller than what is seen by BeamTop and raised by half of that, so its lower 66 units
        // are centred on the plates at height 0.
        var beam = Prop("beam", 1600, BeamHeight + BeamTop, (canvas, box) =>
        {
            // Wider than the picture by 20 on both sides, so that the ends of the beam never show.
            Piece.Draw(canvas, SKRect.Inflate(box, 20, -3), Proscenium.Plaster, 7, 2);
            foreach (float y in (float[])[box.Bottom - BeamHeight + 8, box.Bottom - 8])
            {
                using var groove = Paints.Stroke(Material.Gold.ColorAt(.52f), 2.4f);
                canvas.DrawLine(box.Left, y, box.Right, y, groove);
            }
        }).At(0, BeamTop / 2);
        var row = Node("row").At(0, 16).With([beam, .. Plates.Select(PlateOf)]);
        // Reversed, so that the list goes from grand down to mini.
        JackpotBars.Rank([.. Plates.Reverse().Select(plate => row.Part($"{plate.Tier}_bg").Part(plate.Tier))]);
        Prefab(Node("jackpotbar").With(row).Untouchable());
    }

    private GameObject PlateOf((string Tier, float X, float Width) plate)
    {
        var (tier, x, width) = plate;
        bool isGrand = tier == "grand";
        var size = new SKSize(width + 12, 56);
        string frames = tier + "_frame";
        Blink(frames, Lights, size.Width, size.Height,
            (canvas, step) => DrawPlate(canvas, tier, SKRect.Create(size).Shrink(6), step));
        // The amount starts 11 units right of the tier's word and ends 18 before the edge of the
        // plate, whatever the width. For mini it spans -30 to 98.
        var amount = Label(tier, "", width - 104, 36, TextStyle.Gold.At(30)).At(34, 0);
        if (!isGrand)
        {
            string glint = tier + "_font_light";
            Blink(glint, 6, 76, 40, (canvas, step) => DrawGlint(canvas, step / 6f));
            return Lit(tier + "_bg", frames).At(x, 0)
                .With(Node("label_" + tier).With(Lit("light", glint).At(44 - width / 2, 0), amount));
        }
        // Grand has no glint but a lock, which takes up nearly the same room as the amount, so
        // just one of the two can be read at a time.
        return Node(tier + "_bg").At(x, 0).With(
            Lit("frame_animation", frames),
            amount,
            Node("grand_lock").With(
                Picture("padlock", Sprite(Texture("padlock"), 40, 40, Motif.Emblem("padlock", Material.Silver)))
                    .At(-40, 0),
                Label("bet", "BET", 46, 28, TextStyle.Body.At(21)).At(2, 0),
                Label("unlock_coins", "", 106, 28, TextStyle.Gold.At(23)).At(80, 0)));
    }

    private void DrawPlate(SKCanvas canvas, string tier, SKRect box, int step)
    {
        var color = JackpotPlate.ColorOf(tier);
        Plaque.DrawDark(canvas, box, Cuts.Notched(9), Material.Gold, 4, color);
        // So low that a short word isn't higher than GRAND, whose letters fill the width.
        Theme.PlainWords.Draw(canvas, tier.ToUpperInvariant(), Shapes.Box(box.Left + 44, box.MidY, 62, 14));
        // Neighbouring corners differ by one in their index, so they are lit by turns and swap
        // with each step.
        foreach (var (index, corner) in box.Shrink(1).Corners().Index())
        {
            Lamp.Draw(canvas, corner, 4.4f, (index + step) % 2 == 0);
        }
    }

    /// <summary>A gleam that runs over a word; a spark above it would read as an accent.</summary>
    private static void DrawGlint(SKCanvas canvas, float share)
    {
        // Moves from 8 towards 68. The sine makes the gleam fade in from nothing, peak at .6 in
        // the middle and fade again, so the loop has no jump.
        float x = 8 + 60 * share;
        using var gleam = Paints.Soften(Paints.Stroke(SKColors.White.Fade(.6f * MathF.Sin(share * MathF.PI)), 7), 2.5f);
        canvas.DrawLine(x + 5, 9, x - 5, 31, gleam);
    }
}
