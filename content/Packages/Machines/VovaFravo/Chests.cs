/*
 * Builds one animated chest for each colour of the map's stretches, and still pictures of an
 * emerald chest, shut and open. LimbsOf is the common source: it returns all the parts, with those
 * of the open chest hidden. Build adds a Sheen and the clips that move, show and hide these parts
 * by name. Limb names are therefore shared between LimbsOf, the clip text and the filter in Open,
 * and have to change together.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;
using static Rovav.Content.Packages.Machines.VovaFravo.Cast;

namespace Rovav.Content.Packages.Machines.VovaFravo;

/// <summary>The chests of the bar and of the map, in the colours of the five stretches.</summary>
internal sealed class Chests() : Package("VovaFravo")
{
    /// <summary>
    /// Paired with Marchers.Colors by position, so "lv" is emerald and "jin" is gold. Zip stops at
    /// the shorter list: a colour without a name here gets no chest.
    /// </summary>
    private static readonly string[] ColorNames = ["lv", "lan", "zi", "hong", "jin"];

    /// <summary>
    /// The hidden parts stay out of this picture. The box reaches lower than that of Open, which in
    /// turn starts a little higher.
    /// </summary>
    public static Motif Closed => Limb.Still(new SKRect(-52, -48, 52, 46), LimbsOf(Material.Emerald));

    /// <summary>
    /// Takes away the lid and the glint and reveals the rest, which leaves the raised lid, the
    /// coins and the base.
    /// </summary>
    public static Motif Open => Limb.Still(
        new SKRect(-52, -50, 52, 34), [.. LimbsOf(Material.Emerald).Where(limb => limb.Name is not ("lid" or "glint"))
            .Select(limb => limb with { IsHidden = false })]);

    protected override void Build()
    {
        // The opening clips change over while the chest is stretched: the gold appears between .66
        // and .68, then the lid fades out between .68 and .7 just as the open one fades in. Keep
        // those keys together, or both lids or neither will show.
        foreach (var (name, color) in ColorNames.Zip(Marchers.Colors))
        {
            // On the map twenty of them stand at once, so there they keep still while they wait. The game dims
            // them there, and the sheen gives them back enough light to keep their colours.
            Character("rovav__vovafravo__animation__chest_" + name, $"""
                anim jindutiao_baoxiang_loop1_{name} 3 loop
                  base.rotate .8:0 .84:-5 .88:5 .92:-3 .96:0
                  lid.move    .8:0,0 .86:0,-5 .92:0,0
                anim jindutiao_baoxiang_loop1_{name}2 3 loop
                  sheen.alpha 0:.55
                anim jindutiao_baoxiang_loop2_{name} 2 loop
                  lid.alpha   0:0
                  open.alpha  0:1
                  gold.alpha  0:1
                  glint.alpha wave 0 1
                anim jindutiao_baoxiang_loop2_{name}2 2 loop like jindutiao_baoxiang_loop2_{name}
                anim jindutiao_baoxiang_dakai_{name} 1.4
                  base.rotate 0:0 .1:-7 .2:7 .3:-7 .4:7 .5:-5 .6:0
                  base.scale  .5:1 .62:1.14,.84 .74:1.2,1.3~out 1:1
                  lid.move    .62:0,0 .7:0,-14
                  lid.alpha   .68:1 .7:0
                  open.alpha  .68:0 .7:1
                  gold.alpha  .66:0 .68:1
                  glint.alpha .68:0 .76:1 1:0
                  glint.scale .68:1 .8:3.4 1:1
                anim jindutiao_baoxiang_dakai_{name}2 1.4 like jindutiao_baoxiang_dakai_{name}
                """, [.. LimbsOf(color), Sheen(color)]);
        }
    }

    /// <summary>
    /// Paints the shut chest a second time as a single limb that adds light. It is one picture, so
    /// its lid can't follow lid.move; the clip that reveals it moves nothing. It stays hidden until
    /// that clip sets its alpha to .55.
    /// </summary>
    private static Limb Sheen(Material color) => new Limb("sheen", new SKRect(-46, -40, 46, 40), canvas =>
    {
        foreach (var limb in LimbsOf(color).Where(limb => !limb.IsHidden))
        {
            limb.Draw(canvas);
        }
    })
    { AddsLight = true }.On("base").Hidden();

    private static Limb[] LimbsOf(Material color)
    {
        var paint = new SolidStyle(color) { Bevel = 7, OutlineWidth = 2.2f };
        // Braid is gold as well and would be lost on the gold chest, so that one gets ruby bands.
        var band = color == Material.Gold ? Braid with { Face = Material.Ruby } : Braid;
        (int X, int Y)[] coins = [(0, -20), (-14, -14), (14, -14), (-27, -5), (27, -5), (-9, -4), (10, -4)];
        // Listed from back to front: the raised lid and the coins come before the base, which
        // covers their lower parts. A limb can hang on one that comes later, as these two do on
        // the base. The base rocks about (0, 36), its bottom edge.
        return
        [
            new Limb("open", ("M-38 -2 L-43 -38 Q0 -52 43 -38 L38 -2Z",
                new(color.Darker(.34f)) { Rim = band.Face, RimWidth = 4, OutlineWidth = 2 }))
                .On("base").Hidden(),
            new Limb("gold", [.. coins.Select(coin => (Oval(coin.X, coin.Y, 11, 9), Braid with { Bevel = 5 }))])
                .On("base").Hidden(),
            new Limb("base",
                ("M-41 -2 H41 L37 36 H-37Z", paint),
                ("M-31 -2 H-21 L-20 37 H-29Z M31 -2 H21 L20 37 H29Z", band),
                ("M-43 -4 H43 V4 H-43Z", band),
                ("M-10 -2 H10 V14 L0 21 L-10 14Z", band),
                (Oval(0, 9, 3, 4), Dark)).On(null, 0, 36),
            new Limb("lid",
                ("M-42 -5 C-44 -28 -34 -36 -22 -36 H22 C34 -36 44 -28 42 -5Z", paint with { Gloss = .3f }),
                ("M-31 -5 Q-32 -30 -25 -37 H-16 Q-22 -28 -21 -5Z M31 -5 Q32 -30 25 -37 H16 Q22 -28 21 -5Z", band))
                    .On("base"),
            new Limb("glint", Shapes.Box(12, -20, 36, 36), canvas =>
                Rays.DrawSparkle(canvas, new(12, -20), 18)) { AddsLight = true }.On("base").Hidden(),
        ];
    }
}
