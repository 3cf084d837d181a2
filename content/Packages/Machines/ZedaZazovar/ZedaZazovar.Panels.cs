/*
 * Builds the three panels respin_start, respin_collect and jackpot_collect. BuildPanels first
 * draws the blinking pictures "pop_frame", "congratulation" and "button"; the small helpers then
 * refer to them by these names. Popup lays a shade and the board under the parts it is given, and
 * the order of the parts is their order from back to front. WithShow adds beams of light behind
 * the board of the two panels that pay out.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.ZedaZazovar.ZedaZazovarLook;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Machines.ZedaZazovar;

// The panels around a series. Their parts pop up one after another, and then lamps run around them.
internal sealed partial class ZedaZazovar
{
    private static readonly SKSize PanelSize = new(640, 300);

    private void BuildPanels()
    {
        // Lamps run up the two pilasters of the frame.
        var ring = new SKSize(PanelSize.Width + 60, PanelSize.Height);
        Blink("pop_frame", Lights, ring.Width, ring.Height, (canvas, step) =>
        {
            // The ring is 30 wider than the panel on each side, so 13 from its edge is 17 outside
            // the panel: the middle of a pilaster 34 wide. The lamps stop 46 above the bottom to
            // stay clear of its foot.
            DrawLamps(canvas, new(13, 22), new(13, ring.Height - 46), 9, step);
            DrawLamps(canvas, new(ring.Width - 13, 22), new(ring.Width - 13, ring.Height - 46), 9, step);
        });
        Blink("congratulation", 8, 520, 110, (canvas, step) =>
        {
            // Runs from 0 to 7/8. Halfway the sparkle is at x 260 with its full size of 24; at the
            // start it has a size of 2, so its return to the left is hardly seen.
            float share = step / 8f;
            Rays.DrawSparkle(canvas, new SKPoint(40 + 440 * share, 40 + 26 * MathF.Sin(share * 9)),
                2 + 22 * MathF.Sin(share * MathF.PI));
        });
        Blink("button", 8, 262, 88, (canvas, step) =>
        {
            float share = step / 8f;
            using var button = Cuts.Notched(13)(SKRect.Create(10, 10, 242, 68));
            using var gleam =
                Paints.Soften(Paints.Stroke(SKColors.White.Fade(.55f * MathF.Sin(share * MathF.PI)), 16), 7);
            // The slanting gleam is longer than the button is high and starts left of it, so it
            // has to be cut to the button's outline.
            Layers.Clipped(canvas, button, () => canvas.DrawLine(-30 + 320 * share, 88, 20 + 320 * share, 0, gleam));
        });

        Prefab(Popup("respin_start",
            Titled("CURTAIN UP"),
            Prop("cast", 560, 140, (canvas, box) =>
            {
                // Zip pairs performers with cells by position and stops at the shorter list, so a
                // fifth performer would be left out.
                foreach (var ((_, symbol), cell) in Performers.Zip(box.Split(4)))
                {
                    SymbolArt.Draw(canvas, symbol, Theme, cell.Shrink(2));
                }
            }).At(0, 56),
            Line("line", "LIGHTS STAY. PERFORMERS PLAY THEIR OWN GAMES.", 600, 24).At(0, -42),
            Pressed("btn_start", "START")));
        Prefab(WithShow(Popup("respin_collect",
            Fountain("ovation"), Titled("STANDING OVATION"), Won(), Pressed("btn_collect", "COLLECT"))));
        // ToArray makes JackpotSign run for every tier at once. The panel starts with the first
        // sign, and the others are named by the same pattern with their own tier.
        var names = JackpotPlate.FourTiers.Select(tier => JackpotSign($"{Prefix}pop__{tier}", tier, 520, 96)).ToArray();
        Prefab(WithShow(Popup("jackpot_collect",
            Fountain("jackpot"), Picture("jackpot_type", names[0]).Untouchable().At(0, 178), Won(),
            Pressed("btn_collect", "COLLECT"))));
    }

    /// <summary>
    /// The shade is far larger than a panel, so it darkens the whole screen around it.
    /// </summary>
    private GameObject Popup(string name, params GameObject[] parts) => Node(name).With(
        Node("shade", 4000, 4000).Has<Shade>(shade => shade.Color = new Engine.Color(.05f, 0, .06f, .74f)),
        Node("bg").With(CabinetBoard("board", PanelSize.Width, PanelSize.Height), Lit("frame_animation", "pop_frame")))
        .With(parts);

    /// <summary>
    /// At 178 the heading straddles the upper edge of the panel, which is 150 above the middle.
    /// </summary>
    private GameObject Titled(string text) => Node("congratulations").At(0, 178).With(
        Heading("heading", text, 520, 92), Lit("frame_animation", "congratulation"));

    private GameObject Won() => Node("win").At(0, 30).With(Amount("plate", "label_win", 0, 520));

    private GameObject Pressed(string name, string word) =>
        CabinetButton(name, word, width: 242, height: 68).At(0, -104).With(Lit("frame_animation", "button"));

    /// <summary>Stands first on its panel, so that no coin flies before a word or the amount.</summary>
    private GameObject Fountain(string panel) =>
        EffectNode("ptc_collect", $"{Prefix}particles__{panel}", CoinFountain(60)).At(0, -140);

    private static GameObject WithShow(GameObject popup)
    {
        var beams = Celebrations.Celebration.PrizeBeams(.9f);
        // With adds the beams as the last child, in front of the board, so they are then moved to
        // the first place. The popup needs a "bg", which Popup provides.
        popup.Part("bg").With(beams);
        beams.SetAsFirstSibling();
        return popup;
    }
}
