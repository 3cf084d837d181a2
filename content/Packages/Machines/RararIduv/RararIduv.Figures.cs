/*
 * Builds the animated figures around the reels: the logo, the cheering bear, two transitions, the
 * frame of a series and the bubbles. BuildFigures makes most of them, while ChocolateDoors returns
 * its act to its caller. A figure pairs a text of clips with the limbs or sprites that it moves,
 * and the names in both must match. Times in the clips are shares of the length given after the
 * clip's name. DrawLogo is shared by the logo and the icing curtain.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Packages.Machines.RararIduv.RararIduvLook;

namespace Rovav.Content.Packages.Machines.RararIduv;

// The logo, the transitions, the frame of a series and the bubbles.
internal sealed partial class RararIduv
{
    private void BuildFigures()
    {
        var sign = new SKRect(-310, 104, 310, 232);
        // The limb's bounds begin at 10 rather than at the sign's top, because the chick rises
        // above it: its middle is at 74 and it is 124 high, so it starts at 12. DrawLogo still
        // gets the sign itself.
        Character(Figures + "logo_role", "anim kanban_loop 9 loop\n" + Bear.Idle,
            [.. Bear.Whole().Select(limb => limb.Placed(1.08f, 0, -28)),
                new Limb("sign", sign with { Top = 10 }, canvas => DrawLogo(canvas, sign))]);
        Character(Figures + "cheering_bear", "anim cheer 2.4 loop\n" + Bear.Cheer,
            [.. Bear.Whole().Select(limb => limb.Placed(.86f, 0, 0))]);
        BuildIcingCurtain();
        BuildRespinFrame();
        BuildBubbles();
    }

    private void DrawLogo(SKCanvas canvas, SKRect box)
    {
        // Both animals are drawn before the sign, so it covers their lower parts and they look out
        // over it.
        Critter.Chick.Alone.Draw(canvas, Shapes.Box(box.Left + 122, box.Top - 30, 124, 124));
        Critter.Snail.Alone.Draw(canvas, Shapes.Box(box.Right - 84, box.Top - 26, 108, 108));
        var bar = SKRect.Inflate(box, -46, -12);
        Theme.Cabinet.DrawSign(canvas, bar);
        Theme.Letters.DrawByInk(canvas, Theme.Title, Shapes.Box(bar.MidX, bar.MidY + 6, bar.Width - 50, 76), .08f);
    }

    /// <summary>
    /// Icing runs down over the screen with the bear on it, and covers all of it from 1.2 to 1.9 seconds.
    /// </summary>
    private void BuildIcingCurtain()
    {
        // Far taller than its travel needs at rest: moved up by 1800 its lowest edge is at -840,
        // and moved down by 1720 its top is at 860. A smaller sheet or a shorter move could leave
        // a strip on the screen.
        var sheet = new SKRect(-370, -860, 370, 960);
        var icing = new Limb("icing", sheet, canvas =>
        {
            // The drops hang below the box that DrawIcing fills. Keeping 140 free holds the drip
            // of 130 inside the limb's bounds.
            var body = sheet with { Bottom = sheet.Bottom - 140 };
            Sweets.DrawIcing(canvas, body, 130, Sweets.Strawberry);
            Rays.Draw(canvas, new SKPoint(0, -40), 370, 18, SKColors.White.Fade(.6f));
            Sweets.DrawSprinkles(canvas, body.Shrink(24), 150, 24);
        });
        var sign = new SKRect(-310, 130, 310, 270);
        // The bear's limbs without a parent are hung on the icing; the others follow through their
        // own parents. Bear and sign thus slide with the sheet while the cheer tracks go on. The
        // line with the clip's name has to precede the tracks of Bear.Cheer.
        Character(
            Figures + "logo_role_transitions",
            $"anim xiaoxiong_zhuanchang 3\n  icing.move 0:0,-1800 .38:0,0~out .64:0,0 .96:0,1720~in\n{Bear.Cheer}",
            [
                icing,
                .. Bear.Whole().Select(limb => limb.Placed(1.4f, 0, -80))
                    .Select(limb => limb.Parent is null ? limb.On("icing") : limb),
                new Limb("sign", sign with { Top = 30 }, canvas => DrawLogo(canvas, sign)).On("icing"),
            ]);
    }

    /// <summary>Two bars of chocolate meet behind a spinning bonbon, and are shut from 0.7 to 1.2 seconds.</summary>
    private Act ChocolateDoors()
    {
        // The bars are 372 wide and stand at -185 and 185, so when shut they overlap by 2 and
        // leave no slit. A move of 380 takes their inner edges to 379 from the middle. The candy
        // is the last part, so it lies in front.
        const string clips = """
            part left  bar @-185,0
            part right bar @185,0
            part candy candy
            anim shut 2
              left.move    0:-380,0 .33:0,0~in .6:0,0 .95:-380,0~in
              right.move   0:380,0 .33:0,0~in .6:0,0 .95:380,0~in
              candy.scale  .12:0 .38:1.15~out .48:1 .62:1.1 .8:0~in
              candy.rotate .12:-300 .42:0~out .6:0 .8:120~in
            """;
        var bar = Sprite(Texture("chocolate_door"), 372, 1620, canvas =>
            Sweets.DrawChocolate(canvas, SKRect.Create(372, 1620), 2, 10));
        var candy = Sprite(Texture("large_bonbon"), 520, 360, canvas =>
            Sweets.DrawBonbon(canvas, new SKPoint(260, 180), 160, Material.Amber, Material.Aqua));
        // One act is asked for, so the first entry is the result. The text before the colon is the
        // act's outer name, and the text after it is the clip above.
        return Acts(clips, [("bar", bar), ("candy", candy)], "bonus_zhuanchang:shut")[0];
    }

    /// <summary>The canes grow and lift the roof from four rows to eight.</summary>
    private void BuildRespinFrame()
    {
        // Ground and roof must agree at each key: one row is .125 of the scale and 85 of the move,
        // which fits a window 680 high. At .625 the ground lacks three rows, so the roof is 255
        // down. panel_ani2 holds the start and panel_ani3 the end. The pauses between steps are
        // matched by the starts in BuildGridLines.
        const string acts = """
            anim panel_ani2 .5
              ground.scale 0:1,.5
              roof.move    0:0,340
            anim panel_ani 3.33
              ground.scale 0:1,.5 .12:1,.625~out .17:1,.625 .29:1,.75~out .34:1,.75 .46:1,.875~out .51:1,.875 .63:1~out
              roof.move    0:0,340 .12:0,255~out .17:0,255 .29:0,170~out .34:0,170 .46:0,85~out .51:0,85 .63:0,0~out
            anim panel_ani3 .1
              roof.move    0:0,0
            """;
        var window = Shapes.Box(0, 0, Cells.Width, 2 * Cells.Height);
        // The bounds are wider than the window to hold the canes.
        var ground = new Limb("ground", SKRect.Inflate(window, 28, 8), canvas =>
        {
            DuskCabinet.DrawReel(canvas, window);
            DuskCabinet.DrawCanes(canvas, window);
        });
        // The ground is hung at the window's bottom, so scaling makes it grow upwards. Foot and
        // roof are limbs of their own, so the one stays and the other moves without being
        // stretched.
        Character(
            Figures + "respin_frame",
            acts,
            ground.On(null, 0, window.Bottom),
            new Limb("foot", SKRect.Inflate(window.Below(28, 60), 0, 30),
                canvas => CandyCabinet.DrawFoot(canvas, window)),
            new Limb("roof", window.Above(62, 56), canvas => DuskCabinet.DrawRoof(canvas, window)));
    }

    private void BuildBubbles()
    {
        // Twenty of them lie over the turning reels and move in step, so they only breathe.
        const string resting = """
            part film film
            anim rest 4 loop
              film.alpha wave 1 .8
            """;
        // The candy comes first, so the film lies over it. In turn, the film has burst and faded
        // by .3, and the candy then narrows to no width at full height, like a card seen edge on.
        const string floating = """
            part candy candy
            part film  film
            anim float 2.4 loop
              candy.rotate wave -16 16
              film.scale   wave 1.04,.96 .96,1.04 2
            anim turn .45
              film.scale   0:1 .3:1.3
              film.alpha   0:1 .3:0
              candy.scale  0:1 .3:1.25 1:0,1.25~in
            """;
        // The margin of 1.5 keeps the rim, whose stroke reaches .9 outwards, inside the picture.
        var film = Sprite(Texture("bubble"), 114, 85, canvas =>
            Sweets.DrawCellBubble(canvas, SKRect.Create(114, 85).Shrink(1.5f)));
        Figure(Figures + "paopao_spine", Acts(resting, [("film", film)], "paopao_2:rest"));
        var large = Sprite(Texture("large_bubble"), 184, 184, canvas =>
            Sweets.DrawBubble(canvas, SKRect.Create(184, 184).Shrink(2)));
        // The wrapper is one and a half times the radius to each side, about 70 of the 80
        // available.
        var candy = Sprite(Texture("pick_candy"), 160, 110, canvas =>
            Sweets.DrawBonbon(canvas, new SKPoint(80, 54), 47, Material.Rose, Material.Gold));
        Figure(
            Figures + "bubble_overtune",
                Acts(floating, [("film", large), ("candy", candy)], "tangguo_loop:float", "tangguo_fanzhuan:turn"));
    }
}
