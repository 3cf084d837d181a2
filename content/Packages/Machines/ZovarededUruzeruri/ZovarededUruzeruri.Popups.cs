/*
 * Builds the game's popups: BuildPopups makes two steam backgrounds and then one prefab for each
 * message. Popup draws a board with its picture and heading into a single sprite, animates it with
 * BoardClips and wraps the live controls in a shaded node tree. The Draw methods at the end paint
 * the pictures and run as callbacks while the board is drawn. BuildSteam does the same for the
 * clouds and rays with SteamClips.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.ZovarededUruzeruri.ZovarededUruzeruriLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.ZovarededUruzeruri;

// Each popup is a board that springs up between clouds of steam, and what changes on it.
internal sealed partial class ZovarededUruzeruri
{
    /// <summary>
    /// Keys are fractions of the clip's length, so the overshoot to 1.07 comes .24 s into appear.
    /// The flash is the same picture laid over the board, and its scale keys must equal the board's
    /// or the two would drift apart. In the loop it glows faintly from 1.2 to 1.8 s.
    /// </summary>
    private const string BoardClips = """
        part board board
        part flash board add
        anim appear .4
          board.scale 0:.5 .6:1.07~out 1:1
          board.alpha 0:0 .3:1
          flash.scale 0:.5 .6:1.07~out 1:1
          flash.alpha 0:0 .3:.9 1:0
        anim loop 3 loop
          flash.alpha .4:0 .5:.12 .6:0
        anim click .3
          board.scale 0:1 .4:1.05 1:1
          flash.scale 0:1 .4:1.05 1:1
          flash.alpha 0:0 .3:.7 1:0
        """;

    /// <summary>
    /// One cloud picture serves four parts, and a negative x scale mirrors it. Moves are offsets
    /// from the place after the @: left starts at -330 + 180 = -150, near the middle, and drifts
    /// outwards. The loop begins with the scales on which appear ends, so change both together. Its
    /// rays turn by 180 degrees and start again, which shows no jump only if they look the same
    /// after half a turn.
    /// </summary>
    private const string SteamClips = """
        part rays  rays  add
        part left  steam @-330,120
        part right steam @330,120
        part low_l steam @-200,190
        part low_r steam @200,190
        anim appear .6
          rays.scale  0:0 1:3.4~out
          left.scale  0:.1 1:-1,1~out
          left.move   0:180,-60 1:0,0~out
          left.alpha  0:0 .4:1
          right.scale 0:.1 1:1~out
          right.move  0:-180,-60 1:0,0~out
          right.alpha 0:0 .4:1
          low_l.scale 0:.1 1:.9~out
          low_l.alpha 0:0 .4:1
          low_r.scale 0:.1 1:-.9,.9~out
          low_r.alpha 0:0 .4:1
        anim loop 6 loop
          rays.scale  0:3.4
          rays.rotate 0:0 1:180~linear
          left.scale  wave -1,1 -1.1,1.08
          left.move   wave 0,0 -14,-8 1
          right.scale wave 1 1.1,1.08 1 .3
          right.move  wave 0,0 14,-8 1 .3
          low_l.scale wave .9 1 2
          low_r.scale wave -.9,.9 -1,1 2 .4
        """;

    private void BuildPopups()
    {
        BuildSteam("fg_bg", "#f4f8ff", "#6878a0", "#80b8ff");
        BuildSteam("grand_bg", "#fff0c0", "#b06818", "#ffd040");
        Prefab(Popup("respin_start", "vova_link", "HOLD & SPIN", DrawCircuit,
            Line("first", "Every new headlamp brings", 480, 26).At(0, -22),
            Line("second", "all three respins back!", 480, 26).At(0, -58),
            CabinetButton("start", "START").At(0, -130)));
        Prefab(Popup("trigger_free", "fg", "FREE SPINS", DrawTickets,
            Label("times", "8", 260, 130, TextStyle.Gold.At(128)).At(0, 74),
            Line("line", "ONE GIANT SYMBOL ON THREE REELS", 490, 24).At(0, -44),
            CabinetButton("start", "START").At(0, -126)));
        Prefab(MoreFreeSpins("more_free").Untouchable());
        Prefab(WithBeams(Popup("statement_free", "collect_respin", "END OF THE LINE", DrawArrival,
        [
            .. Amount("plate", "label_win", -26),
            CabinetButton("collect", "COLLECT").At(0, -130),
        ])));
        Prefab(WithFireworks(Popup("grand_collect", "collect_grand", "GRAND JACKPOT", DrawGrand,
        [
            .. Amount("plate", "label_win", -26),
            CabinetButton("collect", "COLLECT").At(0, -130),
        ])));
    }

    /// <param name="front">The name of the board's animation.</param>
    /// <param name="picture">Draws on the board, in its field.</param>
    private GameObject Popup(
        string name, string front, string heading, Action<SKCanvas, SKRect> picture,
        params ReadOnlySpan<GameObject?> parts)
    {
        var reach = Theme.Cabinet.Reach;
        // The sprite is made as large as the field plus equal margins on opposite sides, which
        // keeps the field in its middle. The extra 30 make room for the sign, whose top lies 22 +
        // 46 = 68 above the field.
        var field = SKRect.Create(reach.Width, reach.Height + 30, 580, 380);
        var board = Sprite(Texture("board_" + front), field.Right + reach.Width, field.Bottom + field.Top, canvas =>
        {
            Theme.Cabinet.DrawBoard(canvas, field);
            picture(canvas, field);
            // Comes after the picture, so the sign covers the top 24 units of the field. The
            // pictures start lower down for that reason.
            var sign = Shapes.Box(field.MidX, field.Top - 22, 500, 92);
            Theme.Cabinet.DrawSign(canvas, sign);
            Theme.Letters.DrawByInk(canvas, heading, SKRect.Inflate(sign, -36, -18));
        });
        // Each entry pairs the name of an act with the clip it plays, so front_loop plays loop.
        Figure(Figures + front, Acts(
            BoardClips, [("board", board)], front + ":appear", front + "_loop:loop", front + "_click:click"));

        // The client hangs it beside the reels, where nothing is as large as the screen.
        var shade = Node(name, 2400, 1600).Has<Shade>(image => image.Color = Color.Parse("#040612b4"));
        // The parts hang under controls, whose animator moves them together and apart from the
        // board's own animation.
        return shade.With(Node("bg").At(0, -14).With(Node("content").With(
            Node("bg_ani"),
            Node("popup_ani"),
            Node("controls").Has<Animator>(animator => animator.Data = PopupAnimator()).With(parts))));
    }

    /// <summary>
    /// The two pictures and the two acts all take their names from name, so each call needs one of
    /// its own.
    /// </summary>
    private void BuildSteam(string name, string light, string shade, string beams)
    {
        var steam = Sprite(Texture(name + "_steam"), 420, 240, canvas =>
            Vapour.DrawCloud(canvas, SKRect.Create(420, 240), SKColor.Parse(light), SKColor.Parse(shade), 12));
        // A radius of 156 around the middle of a 320 square leaves 4 units free at the edge. The
        // clips enlarge it 3.4 times, to 1088.
        var rays = Sprite(Texture(name + "_rays"), 320, 320, canvas =>
            Rays.Draw(canvas, new SKPoint(160, 160), 156, 14, SKColor.Parse(beams).Fade(.6f), 2));
        Figure(Figures + name, Acts(
            SteamClips, [("steam", steam), ("rays", rays)], name + ":appear", name + "_loop:loop"));
    }

    /// <summary>Three headlamps with an arc between them.</summary>
    private void DrawCircuit(SKCanvas canvas, SKRect field)
    {
        // The middle lamp sits 8 higher than its neighbours.
        var places = (SKPoint[])[new(field.MidX - 170, field.Top + 112), new(field.MidX, field.Top + 104),
            new(field.MidX + 170, field.Top + 112)];
        // Both arcs go first, so that the lamps cover their ends. The seeds 4 and 8 give them
        // different shapes.
        Neon.DrawLightning(canvas, places[0], places[1], RaraderirUzav.Thunder.Blue, 4, 5);
        Neon.DrawLightning(canvas, places[1], places[2], RaraderirUzav.Thunder.Blue, 8, 5);
        // Zip pairs by position: mini left, major in the middle and larger, minor right.
        foreach (var (tier, place) in ((string[])["mini", "major", "minor"]).Zip(places))
        {
            SymbolArt.Draw(canvas, WithJackpot(Headlamp, tier), Theme, Shapes.Square(place, tier == "major" ? 76 : 64));
        }
    }

    private void DrawTickets(SKCanvas canvas, SKRect field)
    {
        foreach (int side in (int[])[-1, 1])
        {
            // The side, -1 or 1, mirrors both the place and the angle of the same symbol.
            var place = new SKPoint(field.MidX + side * 196, field.Top + 112);
            Layers.Turned(canvas, place, side * 12,
                () => SymbolArt.Draw(canvas, ReelSet[0], Theme, Shapes.Square(place, 72)));
        }
    }

    private void DrawArrival(SKCanvas canvas, SKRect field)
    {
        Theme.LoudWords(Material.Sapphire)
            .DrawByInk(canvas, "YOU HAVE WON", Shapes.Box(field.MidX, field.Top + 92, 380, 44));
        // The words end 190 from the middle and the bells begin at 236 - 32 = 204, so 14 units
        // stay free between them.
        foreach (int side in (int[])[-1, 1])
        {
            Motif.Emblem("ringing-bell", Material.PolishedGold)
                .Draw(canvas, Shapes.Box(field.MidX + side * 236, field.Top + 92, 64, 64));
        }
    }

    private void DrawGrand(SKCanvas canvas, SKRect field)
    {
        Theme.LoudWords(Material.Ruby)
            .DrawByInk(canvas, "EVERY HEADLAMP LIT", Shapes.Box(field.MidX, field.Top + 92, 420, 42));
        // Runs 34 inside the field on both sides, 27 below the box of the words, which ends at 92
        // + 21 = 113.
        using var row = Shapes.FromSvg($"M{field.Left + 34} {field.Top + 140}H{field.Right - 34}");
        RaraderirUzav.Thunder.DrawAlong(canvas, row, RaraderirUzav.Thunder.Blue, 5, 3, 4);
    }
}
