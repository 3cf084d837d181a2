/*
 * Holds the wild symbol as a script of movements and a list of limbs for it to move. The script
 * names its limbs by the strings given to each Limb, so a renamed limb must be renamed in both
 * places; the tile has no track and stays still. The limbs are listed from back to front: the gold
 * waits between the dark hole and the door that hides it.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.RorevUdodid;

/// <summary>The wild: a vault whose handle spins and whose door swings open on a heap of gold.</summary>
internal static class WildDoor
{
    /// <summary>
    /// Key times are shares of the 2.9 seconds. The handle has turned by .28, and only then does
    /// the door swing; the handle is hidden from .33 and comes back at .83, just before the door is
    /// shut at .84. The door's negative width mirrors it about its hinge, which the limb sets at x
    /// -50, so it swings out to the left.
    /// </summary>
    public const string Acts = """
        anim wild_win 2.9
          handle.rotate 0:0 .08:-40 .28:360~out .84:360 1:0
          door.scale    .28:1 .38:-.24,1.04~out .76:-.22,1.04 .84:1~in
          handle.alpha  .3:1 .33:0 .8:0 .83:1
          gold.scale    .3:.8 .42:1.3~out .52:1.1 .62:1.25 .74:1.1 .82:.8
          flash.alpha   .3:0 .38:1 .76:1 .84:0
          flash.rotate  0:0 1:160~linear
          word.scale    0:1 .08:1.18~out .2:1 .4:1.2 .52:1.04 .62:1.2 .8:1
          word.move     0:0,0 .08:0,-9~out .82:0,-9 .9:0,0
          word.rotate   .36:0 .46:-5 .6:5 .74:0
        """;

    private static readonly SKPoint Middle = new(0, -7);

    public static Limb[] Limbs(MachineTheme look)
    {
        var tile = Piggy.Cell.Shrink(4);
        var word = Shapes.Box(0, 39, 114, 34);
        return
        [
            new Limb("tile", tile, canvas =>
            {
                // The hole's 50 is less than the door's 54, so the shut door covers its edge.
                using var hole = Shapes.Circle(Middle, 50);
                Plaque.Draw(canvas, tile, Cuts.Round(13), Material.Gold, 6, () =>
                    Plaque.FillWithRays(canvas, tile, Material.Emerald));
                Piece.Draw(canvas, hole, Material.Ebony, 4);
            }),
            Rig.Flash("flash", Middle.X, Middle.Y, 84),
            new Limb("gold", Shapes.Box(0, 0, 76, 60), canvas => Treasure.DrawHeap(canvas, Shapes.Box(0, 0, 74, 56)))
                .On(null, 0, 26),
            new Limb("door", Shapes.Square(Middle, 55), canvas => Treasure.DrawDoor(canvas, Middle, 54, Material.Ruby))
                .On(null, -50, Middle.Y),
            new Limb("handle", Shapes.Square(Middle, 34), canvas => Treasure.DrawHandle(canvas, Middle, 33)).On("door"),
            new Limb("word", word, canvas =>
                look.LoudWords(Material.Ruby).DrawByInk(canvas, "WILD", word, arch: -.08f)),
        ];
    }
}
