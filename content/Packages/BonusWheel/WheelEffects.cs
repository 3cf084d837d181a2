/*
 * Makes what moves on the wheel's stage apart from the panels: the curtain, the charging battery
 * with its spark, the light on the winning segment, the tapping hand, two bursts of particles and
 * the sounds. The battery and the spark are two figures, so they have to start together for their
 * times to agree. The segment's light takes its size from WheelPanels.Radius to fit the wheel.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using Rovav.Content.Packages.TimingBonus;

namespace Rovav.Content.Packages.BonusWheel;

/// <summary>What the game's code puts on the wheel's stage, and its sounds.</summary>
internal sealed class WheelEffects() : BonusPackage("FravoWheel", "fravowheel__")
{
    private static readonly SKColor Charge = SKColor.Parse("#50e8ff");

    protected override void Build()
    {
        Character(FigureKey("curtain"), Theatre.CurtainActs, Theatre.Curtain);
        BuildBattery();
        BuildWinningSegment();
        Figure(FigureKey("hand"),
            new Act("shou1", "hand/tap", Icon("fravowheel__texture__hand", "backhand-index-pointing-up", 110)));
        Particles("x45", Halo(280, "#a0f0ff"), Burst("#60e0ff"));
        // The same recipe as x45, but with a halo more than twice as wide.
        Particles("raise", Halo(620, "#ffe090"), Burst("#ffd060", 70));
        Clips(
            ("bgm", "revue"), ("curtain", "whoosh"), ("click", "click-strong"), ("spin", "wheel-spin"),
            ("stamp", "stamp"),
            ("hit", "ta-da"), ("win", "win-large"), ("jackpot", "jackpot-grand"), ("fly", "fly"), ("charge", "zap"), ("raise", "upgrade"));
    }

    /// <summary>
    /// The battery fills up, and its spark reaches the hub when the game writes the multiplier there, after 5.1 s.
    /// </summary>
    private void BuildBattery()
    {
        // The charge's cell is the can less 14 on every side, and the gap is the way of the bolt,
        // from 390 beside the hub's middle to 70.
        SKRect can = Shapes.Box(0, 10, 160, 250), cell = can.Shrink(14), gap = new(60, -60, 400, 60);
        // The charge grows from 1.4 to 4.5 seconds, and the can shakes from 4.6 on, when the spark
        // begins.
        Character(
            FigureKey("battery"),
            """
            anim dianchi_shouji 5.6
              charge.scale 0:1,.05 .25:1,.05 .8:1
              can.rotate   .8:0 .83:-4 .86:4 .89:-4 .92:4 .96:0
            """,
            new Limb("can", can with { Top = -140 }, canvas =>
            {
                // The cap comes before the can, which covers its lowest 5. It is also why the
                // limb's bounds start at -140.
                Piece.Draw(canvas, Shapes.Box(0, -124, 64, 28), Material.Gold, 8, 6);
                Plaque.DrawDark(canvas, can, Cuts.Round(22), Material.Gold, 9, Material.Sapphire);
            }),
            new Limb("charge", cell, canvas =>
            {
                // The five bars are one limb and are stretched together. The pivot at the cell's
                // bottom makes them rise from there.
                foreach (var bar in cell.Split(1, 5))
                {
                    Piece.Draw(canvas, bar.Shrink(3), Material.Aqua, 6, 8);
                }
            }).On("can", 0, cell.Bottom));
        // The act is as long as the battery's, so equal fractions are equal moments. The bolt runs
        // from right to left and is flipped for a moment, like the arc of a real spark.
        Character(
            FigureKey("spark"),
            """
            anim dian 5.6
              bolt.alpha 0:0 .83:0 .84:1 .86:.2 .87:1 .89:.3 .9:1 .95:1 1:0
              bolt.scale 0:1 .86:1 .861:1,-1 .89:1,-1 .891:1
            """,
            new Limb("bolt", gap,
                canvas => Neon.DrawLightning(canvas, new SKPoint(390, 0), new SKPoint(70, 0), Charge, 5)));
    }

    private void BuildWinningSegment() => Character(
        FigureKey("segment"),
        """
        anim zhongxian .5 loop
          light.alpha wave 1 .3
        """,
        new Limb("light", new SKRect(-70, -WheelPanels.Radius, 70, 10), canvas =>
        {
            // A sixteenth of the circle is 22.5 degrees. Starting at -101.25 centres it on -90,
            // which is straight up, under the pointer.
            using var segment = Shapes.Slice(default, WheelPanels.Radius * .87f, -101.25f, 22.5f);
            using var shine = Paints.Fill(SKColors.White.Fade(.25f));
            canvas.DrawPath(segment, shine);
            Neon.Draw(canvas, segment, SKColor.Parse("#ffe040"));
        }));
}
