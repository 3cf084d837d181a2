/*
 * Builds what the jackpots need in three steps: the row of plates, the spinning reel with its
 * lamps and flames, and the popup with a wall of fire behind it. The reel is a stack of layers,
 * with the ground at the back and the housing in front of the masked view. The popup starts as an
 * ordinary win board and is changed afterwards. Lamps serves both the reel and the boards of the
 * free games, whose pictures differ only in size and distance.
 */
using Rovav.Content.Kit;
using static Rovav.Content.Packages.Machines.RorevUdodid.RorevUdodidLook;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Machines.RorevUdodid;

// The jackpots: their plates, their reel and their popup.
internal sealed partial class RorevUdodid
{
    /// <summary>
    /// Ground, housing and lamps are all measured from this one size; a change here moves them
    /// together, but the housing's picture of 220 by 540 must still hold the band and the sign.
    /// </summary>
    private static readonly SKSize JackpotWindow = new(146, 384);

    private void BuildJackpots()
    {
        Prefab(Jackpots(Base, JackpotPlate.Row(new Spot(98, 297, 976, 54), 14, JackpotPlate.FourTiers)));
        BuildJackpotReel();
        BuildJackpotPopup();
    }

    /// <summary>
    /// The flames start and end at a tenth of their height, moved by 215. That is nearly half of
    /// the 480 times .9, so one edge of the fire stays in place while it grows and shrinks.
    /// </summary>
    private void BuildJackpotReel()
    {
        Prefab(Node("jackpot_rotation_unit").With(
            Prop("jackpot_ground", JackpotWindow.Width, JackpotWindow.Height, (canvas, box) =>
            {
                (PinkDoor with { Reels = ("#200204", "#b0280c") }).DrawReel(canvas, box);
                Rays.DrawGlow(canvas, box.Center(), 90, SKColor.Parse("#80ffb030"));
            }),
            Node("fast_money_view").Has<Engine.RectMask>(),
            Prop("jackpot_housing", 220, 540, DrawJackpotHousing),
            Node("fast_money"),
            Node("jackpot_speed_up")).Untouchable());

        // Because of "hold" the lamps jump between lit and dark instead of fading. The second
        // animation borrows the tracks of the first and only runs faster: .12 seconds for each
        // half instead of .8.
        const string lamps = """
            part even even
            part odd  odd
            anim fastmoney2 1.6 loop
              even.alpha 0:1 .5:0~hold 1:1~hold
              odd.alpha  0:0 .5:1~hold 1:0~hold
            anim fastmoney .24 loop like fastmoney2
            """;
        // The distance of 9 is half the band of 18 that DrawJackpotHousing draws, which sets the
        // lamps on its rivets.
        Animate(lamps, Lamps("reel", JackpotWindow, 9, 5), "fastmoney2", "fastmoney");

        // A flame on either side, which leaves the reel's words free.
        Figure(Prefix + "animation__jiasuhuo", Acts(
            Flicker("blaze", 6, 18, "body.scale 0:1,.1 .07:1~out .93:1 1:1,.1~in",
                "body.move 0:0,215 .07:0,0~out .93:0,0 1:0,215~in"),
            Phases("reel_fire", 340, 480, (canvas, box, time) =>
            {
                // Two flames of 104 in a picture of 340 leave 132 free in the middle.
                Vapour.DrawFlames(canvas, box with { Right = 104 }, Material.Fire, time);
                // The right flame runs .4 ahead, so that the sides don't move alike. The remainder
                // keeps the time below 1: .8 becomes .2.
                Vapour.DrawFlames(canvas, box with { Left = box.Right - 104 }, Material.Fire, (time + .4f) % 1);
            }),
            "jiasuhuo:blaze"));
    }

    private static void DrawJackpotHousing(SKCanvas canvas, SKRect box)
    {
        var window = Shapes.Box(box.MidX, box.MidY, JackpotWindow.Width, JackpotWindow.Height);
        // The clear colours between the two dark ones keep the shade to the top and bottom, so the
        // reel looks curved while its middle stays bright.
        using var shade = Paints.VerticalGradient(
            window.Top, window.Bottom, SKColors.Black.Fade(.35f), SKColors.Empty, SKColors.Empty, SKColors.Empty,
            SKColors.Black.Fade(.35f));
        canvas.DrawRect(window, shade);
        (PinkDoor with { Enamel = Material.Ruby }).DrawBand(canvas, window, 18);
        // The arrows are centred on the window's edges, half over the reel and half over the band,
        // and point at the middle row.
        Piece.Draw(canvas, "M0 0 L100 50 L0 100Z", Shapes.Box(window.Left, window.MidY, 28, 38), Material.Gold, 6);
        Piece.Draw(canvas, "M100 0 L0 50 L100 100Z", Shapes.Box(window.Right, window.MidY, 28, 38), Material.Gold, 6);
        // The window begins at 78 in this picture and the band at 60; the sign, from 13 to 59,
        // just clears it.
        var sign = Shapes.Box(window.MidX, window.Top - 42, 176, 46);
        Plaque.DrawDark(canvas, sign, Cuts.Pill, Material.Gold, 4, Material.Ruby);
        Base.LoudWords(Material.Ruby).Draw(canvas, "JACKPOT", SKRect.Inflate(sign, -16, -12));
    }

    private void BuildJackpotPopup()
    {
        // The game stops drawing the machine half a second into the wall, so the smoke must cover it by then.
        const string wall = """
            part smoke  smoke
            part first  first  @0,75
            part second second @0,180
            preset rise
              $.move 0:0,620 .005:0,0~out
            anim fire_wall 90
              smoke.scale  0:4 1:4
              smoke.alpha  0:0 .005:1
              use rise first
              use rise second
              first.scale  wave 1.5,1.4 1.55,1.6 110
              second.scale wave -1.55,1.5 -1.5,1.3 150
            """;
        // The smoke is drawn small and enlarged four times, to 1800 by 1040. It is opaque at .005
        // of 90 seconds, which is .45 and just in time. The second row starts half a phase later
        // and has a negative width in the script, so the two rows of flames don't look the same.
        Animate(wall, new()
        {
            ["smoke"] = Drawing("fire_smoke", 450, 260, (canvas, box) => new Scenery(canvas, box.Size)
                .Sky("#14020c", "#500810", "#c02808", "#ff8818").Clouds(0, .8f, "#70100008", 2)
                .Bokeh(60, 3, "#ffc040", "#ff6020")),
            ["first"] = RowOfFire("fire_first", 0),
            ["second"] = RowOfFire("fire_second", .5f),
        }, "fire_wall");

        const string board = """
            part board board
            part even  even
            part odd   odd
            anim tanchuang2 .5 loop
              even.alpha 0:1 .5:0~hold 1:1~hold
              odd.alpha  0:0 .5:1~hold 1:0~hold
            """;
        var pictures = BoardLamps();
        // Only the picture of this board is wanted, as a part of the animation; the object made
        // for it is not placed anywhere.
        pictures["board"] = CabinetBoard("board", BoardSize.Width, BoardSize.Height).Get<Engine.Image>()!.Sprite!;
        Animate(board, pictures, "tanchuang2");

        // A sign is made for every tier, since any of them may be won; the popup starts with the
        // last.
        var names = JackpotPlate.FourTiers
            .Select(tier => JackpotSign($"{Prefix}popup_jackpot__{tier}_jackpot", tier, 560)).ToArray();
        var popup = WithFireworks(WinBoard("jackpot_collect_panel", Picture("jackpot_type", names[^1]), "coins_text"));
        // The wall of fire behind it is to be seen.
        popup.Get<Engine.Image>()!.Color = Engine.Color.Clear;
        // Cover turns this on for every panel, so it has to be turned off after WinBoard has built
        // the popup.
        popup.Get<Engine.Canvas>()!.StillsBackdrop = false;
        Prefab(popup);
    }

    private Engine.Sprite RowOfFire(string name, float time) => Drawing(name, 1200, 420, (canvas, box) =>
        Vapour.DrawFlames(canvas, box, Material.Fire, time));

    /// <summary>Every other lamp around a window, as the pictures "even" and "odd".</summary>
    private Dictionary<string, Engine.Sprite> Lamps(string name, SKSize window, float distance, float radius) =>
        ((string[])["even", "odd"]).Index().ToDictionary(set => set.Item, set =>
            Drawing($"lamps_{name}_{set.Item}", window.Width + 64, window.Height + 64, (canvas, box) =>
            {
                // The picture is 32 larger than the window on each side. A distance of 9 therefore
                // shrinks it by 23, and distance and radius together must stay below 32 or the
                // lamps are cut off.
                using var line = Shapes.RoundRectangle(box.Shrink(32 - distance), 12);
                foreach (var (place, _) in Shapes.Along(line, 37).Where((_, index) => index % 2 == set.Index))
                {
                    Lamp.Draw(canvas, place, radius, isLit: true);
                }
            }));
}
