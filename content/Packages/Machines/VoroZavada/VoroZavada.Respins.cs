/*
 * Builds what the respins show: their background, the lines between rows, the fire and win rings,
 * the title, the counter, the win bar and the flights of the dragon heads. BuildRespins registers
 * it all and ends with BuildFlights; the Draw methods paint single pictures or frames for it. The
 * title and the win bar place their upper parts by DragonY, and the bar and the flights share
 * BarY, so these two values keep the scene together. The frames of the win ring must be registered
 * under the name that the local function Ring refers to.
 */
using Rovav.Content.Kit;
using static Rovav.Content.Packages.Machines.VoroZavada.VoroZavadaLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.VoroZavada;

// What a series shows in the dragon's place, and its fire. All is placed from the middle of the reels.
internal sealed partial class VoroZavada
{
    private void BuildRespins()
    {
        Background(Texture("respin_background"), new MachineGame("respin", Blaze, Wall));
        Sprite(Prefix + "base__item_tiao_1", Wall.Width, Wall.Height, canvas =>
        {
            using var line = Paints.Stroke(Material.Gold.ColorAt(.42f), 2);
            // Starts at 1 because lines go only between rows: Rows rows need one line fewer.
            for (int row = 1; row < Wall.Rows; row++)
            {
                canvas.DrawLine(0, row * Wall.CellHeight, Wall.Width, row * Wall.CellHeight, line);
            }
        });
        Frames("dragon_bonus_fire", Prefix + "animation__bonus__ring_long_{0}", 20, 152, 152, DrawRing);
        Frames("dragon_win_ring", Prefix + "animation__win_ring_{0}", 8, 120, 120, (canvas, share) =>
        {
            // The ring fades in fast and out slowly: share * 8 and 1 - share meet at share 1/9,
            // where it is brightest, and both ends are fully clear. The radius grows from 14 to
            // 54, which with half the stroke stays inside the 120 wide frame.
            using var ring =
                Paints.Soften(Paints.Stroke(SKColor.Parse("#ffc040").Fade(Math.Min(share * 8, 1 - share)), 9), 3);
            canvas.DrawCircle(60, 60, 14 + share * 40, ring);
        });
        Prefab(Node("respin_title_frame").With(Prop("respin_title", 700, 330, DrawRespinTitle).At(0, DragonY + 14).With(
            Label("count", "6", 170, 120, TextStyle.Gold.At(110)).At(0, 34))).Untouchable());
        // Four plates, for 0 to 3 respins left, each under a name that ends in its number.
        Prefab(Node("remainging").With(
        [
            .. Enumerable.Range(0, 4).Select(left =>
                Prop($"remaining_{left}", 460, 84, (canvas, box) => DrawCounter(canvas, box, left))),
            Node("boom_point").At(110, 0),
        ]).Untouchable());
        // The dragon's height is measured from the bar, so BarY is taken off. With the bar at BarY
        // it stands at DragonY + 14, just where the title stands.
        Prefab(Node("win_bar").With(
            Actor("dragon", Dragon.Key, "long_loop_1").At(0, DragonY - BarY + 14),
            Prop("win_plate", 520, 92, (canvas, box) =>
            {
                Theme.Cabinet.DrawPlate(canvas, box.Shrink(14), Material.Violet);
                Theme.PlainWords.Draw(canvas, "WIN", Shapes.Box(84, box.MidY, 90, 28));
            }),
            Node("bg").With(Label("win", "", 340, 54, TextStyle.Gold.At(48)).At(50, 0)),
            Ring("win_animation_1").At(-240, 0),
            Ring("win_animation_2").At(240, 0)).Untouchable());
        BuildFlights();

        static GameObject Ring(string name) =>
            Picture(name, Engine.Sprite.Reference(Prefix + "animation__win_ring_00")).Sized(150, 150);
    }

    /// <summary>Tongues of fire that lick around a pearl. They flicker twice in a run.</summary>
    private static void DrawRing(SKCanvas canvas, float share)
    {
        const int tongues = 16;
        var center = new SKPoint(76, 76);
        using var glow = Paints.Soften(Paints.Stroke(SKColor.Parse("#ff6010"), 9), 4);
        using var core = Paints.Soften(Paints.Stroke(SKColor.Parse("#fff0a0"), 3.5f), 1);
        canvas.DrawCircle(center, 56, glow);
        for (int index = 0; index < tongues; index++)
        {
            // The height swings between 11 and 23. Neighbours differ by .375 of a wave, and 16 of
            // them make exactly 6 waves, so the pattern closes around the ring without a seam.
            float height = 17 + 6 * MathF.Sin((share * 2 + index * .375f) * MathF.Tau);
            // In one run the ring turns by 8 of its 16 tongues, half a circle. Eight tongues are
            // also 3 whole waves apart, so the end looks like the start and the frames can loop.
            // Another number of tongues or turns has to keep both sums whole.
            Layers.Turned(canvas, center, (index + share * 8) * 360 / tongues, () =>
                Treasures.DrawFlame(canvas, SKRect.Create(66, 25 - height, 20, height)));
        }
        // Painted last, over the roots of the tongues, which lie at radius 51.
        canvas.DrawCircle(center, 53, core);
    }

    /// <summary>Two dragons guard the pearl on which the game counts.</summary>
    private void DrawRespinTitle(SKCanvas canvas, SKRect box)
    {
        var pearl = new SKPoint(box.MidX, box.MidY - 34);
        Rays.Draw(canvas, pearl, 130, 20, SKColor.Parse("#ffc040"));
        foreach (int side in (int[])[1, -1])
        {
            canvas.Save();
            // A scale of -1 about the middle mirrors the second dragon: the head at x 168 comes to
            // 532 in a box 700 wide. One set of coordinates thus serves both, and the tilt of the
            // head is mirrored with it.
            canvas.Scale(side, 1, box.MidX, 0);
            Serpent.Hide.DrawTuft(canvas, new SKPoint(46, 72), 54, -80);
            Serpent.Hide.DrawBody(canvas, "M180 110C250 170 200 236 130 226S40 150 46 72", 54, 16);
            Layers.Turned(canvas, new SKPoint(168, 104), -12, () =>
                Serpent.Portrait.Draw(canvas, Shapes.Square(new SKPoint(168, 104), 78)));
            canvas.Restore();
        }
        // After both dragons, so the pearl lies over whatever of them reaches the middle.
        SymbolArt.Draw(canvas, Pearl, Theme, Shapes.Square(pearl, 110));
        var plate = Shapes.Box(box.MidX, box.Bottom - 56, 440, 50);
        Theme.Cabinet.DrawPlate(canvas, plate, Material.Ruby);
        Theme.PlainWords.Draw(canvas, "15 PEARLS WIN THE GRAND", Shapes.Box(plate.MidX, plate.MidY, 380, 24));
    }

    /// <summary>A lantern burns for each respin left.</summary>
    private void DrawCounter(SKCanvas canvas, SKRect box, int left)
    {
        Theme.Cabinet.DrawPlate(canvas, box.Shrink(14), Material.Violet);
        Theme.PlainWords.Draw(canvas, left switch { 0 => "LAST SPIN", 1 => "1 SPIN LEFT", _ => $"{left} SPINS LEFT" },
            Shapes.Box(138, box.MidY, 200, 26));
        for (int lantern = 0; lantern < 3; lantern++)
        {
            var place = Shapes.Box(282 + lantern * 58, box.MidY, 46, 58);
            // With 2 left, lanterns 0 and 1 are lit and lantern 2 is dark. The glow goes first, so
            // it shines from behind its lantern.
            if (lantern < left)
            {
                Rays.DrawGlow(canvas, place.Center(), 40, SKColor.Parse("#ffb030"));
            }
            Garland.DrawLantern(canvas, place, lantern < left ? Material.Amber : Material.Ebony, Material.Gold);
        }
    }

    /// <summary>
    /// For each cell a dragon's head that carries its prize up to the win bar, with flames behind it.
    /// </summary>
    private void BuildFlights()
    {
        // Listed with the head last, while the flights below go through them in reverse, so the
        // head leads and f3 trails furthest.
        string[] parts = ["f3", "f2", "f1", "head"];
        var cells = Enumerable.Range(0, Wall.Columns * Wall.Rows).ToArray();
        string Flight(int cell)
        {
            // Cells count along each row from the top, and the script's y runs downwards, hence
            // the minus. Whole numbers keep decimal separators out of the text.
            var (x, y) = ((int)Wall.ColumnX(cell % Wall.Columns), -(int)Wall.RowY(cell / Wall.Columns));
            return $"anim to{cell} .8\n" + string.Concat(parts.Reverse().Select((part, late) =>
            {
                // Each part follows the one before by .06, so f3 starts .18 after the head. The
                // invariant format writes a decimal point whatever the system's culture.
                string At(float share) => FormattableString.Invariant($"{share + late * .06f:0.00}");
                // The head sets off from its cell, bends outwards halfway up and ends in the
                // middle of the win bar. From x 200 it passes x 200 * 3 / 4 + 50 = 200; a cell at
                // x 0 bends to the left, to -50. The empty last line ends the text with a line
                // break, so the next part starts on its own line.
                return $"""
                      {part}.move  {At(0)}:{x},{y} {At(.35f)}:{x * 3 / 4 + (x > 0 ? 50 : -50)},{(y - (int)BarY) / 2}~in {At(.62f)}:0,{-(int)BarY}~linear
                      {part}.scale {At(0)}:.2 {At(.15f)}:1~out {At(.6f)}:.9 {At(.8f)}:0

                    """;
            }));
        }
        // DrawFlame points its tip upwards; turned half round, the tip trails below a head that
        // flies up.
        var flame = Sprite(Texture("trail"), 76, 96, canvas =>
            Layers.Turned(canvas, new SKPoint(38, 48), 180,
                () => Treasures.DrawFlame(canvas, new SKRect(6, 6, 70, 90))));
        // The script first declares the four parts, where the three flames share one picture, and
        // then one animation for each cell. The public names count from 1, so "dragon_bonus_1"
        // plays "to0".
        Figure(Prefix + "animation__dragon_collect", Acts(
            string.Concat(parts.Select(part => $"part {part} {(part == "head" ? "head" : "flame")}\n")) + string.Concat(
                cells.Select(Flight)),
            [("head", Sprite(Texture("flying_head"), 150, 150, Serpent.Portrait.Zoomed(.86f))), ("flame", flame)],
            [.. cells.Select(cell => $"dragon_bonus_{cell + 1}:to{cell}")]));
    }
}
