/*
 * Builds the popups as prefabs: the start and the extension of the free spins, the prizes, the
 * sign for the collected ribbons and the board for a raise. Prize adds a line, an amount and a
 * button to Cheered, which makes the panel with its heading and jumping pup. BuildRaise frames its
 * board with three sequences from Cycle, two of which are painted by DrawLamps.
 */
using Rovav.Content.Kit;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.PuppyGrand;

/// <summary>The popups. Most of them stand over the reels, so that the ring stays in sight.</summary>
internal sealed class PuppyGrandPopups() : PuppyGrandPackage()
{
    private const float Width = 540;

    protected override void Build()
    {
        Prefab(Cheered("trigger_free", "FREE SPINS", 320,
            Label("times", "8", 400, 130, TextStyle.Gold.At(130)).At(0, 72),
            Line("line", "WITH MORE WILD PUPPIES", 480, 28).At(0, -18),
            CabinetButton("start", "START").At(0, -98)));
        // Cheered places heading and pup from the panel's height. At 260 the heading sits at 130 +
        // 48 = 178, at 320 at 208, so a new height moves both along.
        Prefab(Cheered("extra_freespin", "FETCH!", 260,
            Label("times", "8", 400, 130, TextStyle.Gold.At(130)).At(0, 42),
            Picture("word", Words(Texture("more_free_spins"), "MORE FREE SPINS", 500, 84)).At(0, -68)));
        Prefab(WithBeams(Prize("statement_free", "GOOD DOG!", "THE FREE SPINS HAVE WON")));
        Prefab(WithFireworks(Prize("jackpot_grand", "GRAND JACKPOT", "ALL TEN FIRES ARE BURNING")));
        // This sign and the raise board carry no button and are marked untouchable; the popups
        // with START or COLLECT are not.
        Prefab(Node("respin_collect").With(Node("sign").At(0, -146).With(
            [.. Amount("plate", "label_win", -10, 560),
                Picture("word", Words(Texture("collected"), "RIBBONS WON", 340, 64)).At(0, 72)]))
            .Untouchable());
        BuildRaise();
    }

    /// <summary>A row of lamps along which the colours of the rainbow run.</summary>
    private static void DrawLamps(SKCanvas canvas, SKRect box, float time, int count)
    {
        // A wide box is split into columns and a tall one into rows, so one method serves all four
        // sides.
        var places = box.Width > box.Height ? box.Split(count) : box.Split(1, count);
        foreach (var (index, place) in places.Index())
        {
            // Each picture moves the colours on by one lamp. There are as many pictures as
            // colours, so time * 6 is a whole number but for float error, which the rounding
            // removes. After six steps the row is back at its start.
            var color = Yard.Rainbow[(index + (int)MathF.Round(time * Yard.Rainbow.Length)) % Yard.Rainbow.Length];
            float radius = Math.Min(box.Width, box.Height) / 2;
            Rays.DrawGlow(canvas, place.Center(), radius, color.ColorAt(.7f));
            Piece.DrawBall(canvas, place.Center(), radius * .56f, color.Darker(-.15f));
        }
    }

    private GameObject Prize(string name, string heading, string line) => Cheered(name, heading, 320,
        [Line("line", line, 480, 28).At(0, 112), .. Amount("plate", "label_win", 22, 480),
            CabinetButton("btn_collect", "COLLECT").At(0, -98)]);

    /// <summary>A small kennel with the puppy jumping on its roof.</summary>
    private GameObject Cheered(string name, string heading, float height, params GameObject[] parts) =>
        Panel(name, Width, height,
    [
        Node("roof").At(0, height / 2 + 244).With(Actor("pup", Pup.Key, "cheer")),
        Heading("heading", heading, 400, 76).At(0, height / 2 + 48),
        .. parts,
    ]);

    private void BuildRaise()
    {
        // Distances of the frame from the board's middle. The upper strip is 432 wide and ends at
        // 216, where the side strip, 32 wide around 232, begins. The rosettes cover the corners.
        const float x = 232, y = 124;
        int count = Yard.Rainbow.Length;
        var center = Cycle("increase_frame_center", count, 432, 32, (canvas, box, time) =>
            DrawLamps(canvas, box, time, 12));
        var side = Cycle("increase_frame_left_right", count, 32, 208, (canvas, box, time) =>
            DrawLamps(canvas, box, time, 6));
        // A rosette has 18 pleats, 20 degrees apart, so a pass of 20 degrees brings each pleat to
        // its neighbour's place. That needs pleats of one colour.
        var corner = Cycle("increase_frame_corner", count, 64, 64, (canvas, box, time) =>
            Layers.Turned(canvas, box.Center(), time * 20, () =>
                Yard.DrawRosette(canvas, box.Center(), 30, Material.Ruby)));
        Prefab(Node("bonus_increase").With(
            Prop("raise_board", 520, 304, (canvas, box) =>
                Plaque.DrawDark(canvas, box.Shrink(8), Cuts.Round(30), Theme.Cabinet.Trim, 5, Material.Violet)),
            Node("center").With(Picture("top", center).At(0, y), Picture("bottom", center).At(0, -y)),
            Node("left_right").With(Picture("left", side).At(-x, 0), Picture("right", side).At(x, 0)),
            Node("corner").With([.. new SKRect(-x, -y, x, y).Corners()
                .Select(place => Picture("rosette", corner).At(place.X, place.Y))]),
            Picture("heading", Words(Texture("raise"), "RIBBON RAISE", 400, 84)).At(0, 62),
            Actor("pup", Pup.Key, "cheer").Scaled(.42f).At(-146, -40),
            Label("label_raise", "", 280, 80, TextStyle.Gold.At(62)).At(62, -38),
            Node("fireStartTarget").At(0, 20)).Untouchable());
    }
}
