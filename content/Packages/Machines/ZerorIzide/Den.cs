/*
 * Paints a darkened room with a violet glow before it as one character of two limbs, with an idle
 * loop and an exit in which both grow and fade.
 */
using Rovav.Content.Animation;

namespace Rovav.Content.Packages.Machines.ZerorIzide;

/// <summary>
/// The room around the pick board. At its end the view falls into the crystal ball and comes out in the free game.
/// </summary>
internal sealed class Den() : Package("ZerorIzide")
{
    /// <summary>
    /// Keys are shares of the length: in the 3 seconds of zc_tuichang the room starts to fade at
    /// 1.05 and is gone at 2.55, just after its growth ends at 2.4.
    /// </summary>
    private const string Acts = """
        anim zc_loop 6 loop
          room.alpha 0:1
          glow.scale wave 1 1.2 1
          glow.alpha wave .8 1 1
        anim zc_tuichang 3
          room.scale 0:1 .8:3.4~in
          room.alpha 0:1 .35:1 .85:0
          glow.scale 0:1 .5:4~in
          glow.alpha 0:1 .4:1 .8:0
        """;

    protected override bool HasAnimationTable => false;

    protected override void Build()
    {
        var room = Kit.Shapes.Box(0, 0, 720, 1600);
        Character(
            ZerorIzideLook.Figures + "free_bg",
            Acts,
            new Limb("room", room, canvas =>
            {
                // The box has its middle at 0, 0, but the scenery paints from a top left corner,
                // hence the shift by -360, -800.
                canvas.Translate(room.Left, room.Top);
                ZerorIzideLook.Free.Background(new Scenery(canvas, room.Size));
                using var dusk = Kit.Paints.Fill(SKColor.Parse("#80081830"));
                canvas.DrawRect(0, 0, room.Width, room.Height, dusk);
            }),
            new Limb("glow", Kit.Shapes.Box(0, 250, 700, 700),
                canvas => Kit.Rays.DrawGlow(canvas, new SKPoint(0, 250), 346, SKColor.Parse("#9070ff"))));
    }
}
