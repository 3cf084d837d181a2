/*
 * Builds what moves over the reels and around them: the pulsing lights on a cell or a reel,
 * falling dust, the miner, and two changes of scene. Each change covers the view for a while, and
 * the client acts behind that cover at a fixed time, so the clip's length and keys must keep it
 * closed at that moment. BuildExplosion joins a Blast to a large bomb and a wall of fire;
 * BuildCaveIn moves a single picture that DrawRocks fills with stones.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.DizeDerur.DizeDerurLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.DizeDerur;

// The miner at work, what flies about, and the changes from one game to another.
internal sealed partial class DizeDerur
{
    private void BuildEffects()
    {
        // The frame runs along the cell's edge, where it leaves a word at the symbol's foot free.
        var cell = new SKSize(Layout.CellWidth + 18, Layout.CellHeight + 18);
        var reel = new SKSize(Layout.CellWidth, Layout.Height);
        Prefab(Effects + "zhongxian_kuang", Pulsing(Prop("hit_frame", cell.Width, cell.Height, (canvas, _) =>
            FeatureArt.DrawHitFrame(canvas, cell, Material.Amber, .1f)), .5f, .6f));
        Prefab(
            Effects + "jiasuzhuan",
            Pulsing(Prop("rush", reel.Width, reel.Height,
                (canvas, _) => FeatureArt.DrawRush(canvas, reel, SKColor.Parse("#ff8020"), .3f)), .6f, .16f).At(0, -19),
            EffectNode("embers", Effects + "embers", Embers("#ffb050", Layout.CellWidth, Layout.Height, 40)));
        // Dust() drops half of the count at once and the rest .25 later, within its duration of
        // .3: 50 crumbs fall as 25 and 25. The halves are whole numbers, so an odd count loses
        // one.
        Effect(Effects + "kunpanzhen", Dust("dust", 700, 50));
        Effect(Effects + "dingzhen", Dust("dust", 1100, 60));
        Effect(Effects + "zhuanchang", Burst("#ffb040", 90));
        Character(Prefix + "animation__miner", Miner.Acts,
            [.. Miner.Limbs.Select(limb => limb.Placed(.86f, -521, 126))]);
        BuildExplosion();
        BuildCaveIn();
    }

    /// <summary>
    /// The node is named after the last piece of the key: one that ends in "__rush" gives "rush".
    /// </summary>
    private void Prefab(string key, params ReadOnlySpan<GameObject> parts) =>
        Template(key, Node(key.Split("__")[^1]).With(parts).Untouchable());

    /// <summary>Crumbs that fall from the ceiling.</summary>
    private ParticleData Dust(string name, float width, int count) => new(name)
    {
        Sprite = Sprite(Texture("crumb"), 22, 20,
            canvas => Piece.Draw(canvas, "M8 60L30 8L80 4L98 50L70 96L24 92Z", SKRect.Create(3, 3, 16, 14),
                Material.Sandstone.Darker(.1f), 3)),
        AddsLight = false,
        Bursts = [new(0, count / 2), new(.25f, count / 2)],
        Duration = .3f,
        Life = new(.8f, 1.5f),
        Area = new(width, 10),
        IsBox = true,
        Direction = new(250, 290),
        Speed = new(60, 220),
        Gravity = new(0, -900),
        Scale = new(.4f, 1.2f),
        ColorOverLife = [Color.White, Color.White, Color.White with { A = 0 }],
        Spin = new(-260, 260),
    };

    /// <summary>A bomb drops in and goes off. The client changes the reels after 2.2 of 2.8 seconds.</summary>
    private void BuildExplosion()
    {
        // Drawn at half its size.
        var wall = SKRect.Create(1000, 620);
        // The fire starts at .54, just before the swollen bomb disappears at .56.
        var blast = new Blast(new SKSize(1180, 620), 13, .54f);
        // The client's 2.2 of 2.8 seconds is a share of .786. The wall's alpha is 1 from .66 to
        // .82, which is 1.85 to 2.3 seconds, so the reels change out of sight. Keep that moment
        // inside the span when a key or the length changes.
        Figure(Prefix + "animation__explosion", Acts(
            $"""
            part bomb  bomb
            part shine bomb add
            part star  sparkle add @88,-148
            part wall  wall
            {blast.Parts}
            anim boom 2.8
              bomb.move    0:0,-620 .16:0,0~in .2:0,-40~out .25:0,0~in 1:0,0
              shine.move   0:0,-620 .16:0,0~in .2:0,-40~out .25:0,0~in 1:0,0
              bomb.rotate  0:-30 .16:0 .25:0 .4:-4 .43:4 .46:-4 .49:4 .52:-4 .55:0
              bomb.scale   0:1 .4:1 .55:1.35~in .56:0 1:0
              shine.scale  0:1 .4:1 .55:1.35~in .56:0 1:0
              shine.alpha  0:0 .3:0 .34:.5 .38:0 .42:.6 .46:0 .5:.8 .55:1
              star.scale   0:0 .22:0 .26:2.4 .3:1.6 .35:2.8 .4:1.8 .46:3 .52:2 .55:0
              star.rotate  0:0 1:700~linear
              wall.scale   .56:1.7 .68:2~out 1:2.4
              wall.tint    .68:#ffffff .8:#e08850 1:#502820
              wall.alpha   0:0 .57:0 .66:1 .82:1 .96:0
            {blast.Tracks}
            """,
            [
                ("bomb", Sprite(Texture("large_bomb"), 380, 380, Bomb)),
                ("wall", Sprite(Texture("wall_of_fire"), wall.Width, wall.Height, canvas =>
                {
                    // The colour fills the picture first, and the blast is drawn larger than the
                    // picture, so its ragged rim falls outside and leaves no holes.
                    canvas.Clear(Material.Fire.ColorAt(.2f));
                    Vapour.DrawBlast(canvas, SKRect.Inflate(wall, 420, 260), Material.Fire, 100);
                })),
                .. BlastPictures,
            ],
            "guochang7:boom"));
    }

    /// <summary>
    /// Rocks fall through the screen; it shows another game behind them. The client waits for 1.16 seconds until they
    /// cover it.
    /// </summary>
    private void BuildCaveIn()
    {
        var screen = SKRect.Create(1680, 1240);
        // The rocks rest from .38 to .66 of 2.6 seconds, which is .99 to 1.72, so the client's
        // 1.16 falls within the rest.
        Figure(Effects + "zhuanchang2", Acts(
            """
            part rocks rocks
            anim fall 2.6
              rocks.move 0:0,-1110 .3:0,14~in .34:0,-14~out .38:0,0~in .66:0,0 1:0,1110~in
            """,
            [("rocks", Sprite(Texture("cave_in"), screen.Width, screen.Height, canvas => DrawRocks(canvas, screen)))],
            "mine_cave_in:fall"));
    }

    /// <summary>No stone is cut by the upper or the lower edge, since both are seen while the rocks fall.</summary>
    private static void DrawRocks(SKCanvas canvas, SKRect screen)
    {
        const float step = 150;
        // Must exceed a stone's greatest radius, which is .82 * 150 = 123 for noise from 0 to 1.
        const float margin = 130;
        using var dark = Paints.Fill(SKColor.Parse("#180c06"));
        Material[] stones = [Material.Sandstone.Darker(.27f), Material.Sandstone.Darker(.34f),
            Material.Granite.Darker(.24f), Material.Sandstone.Darker(.42f)];
        // Dark ground for the gaps between stones. It ends 160 units short of the upper and the
        // lower edge, so that stones alone form the outline there.
        canvas.DrawRect(SKRect.Inflate(screen, 0, -margin - 30), dark);
        for (int index = 0; index < 120; index++)
        {
            // Rows from the top, each a little before the one above it.
            float random = Noise.Fractal(index * 7.3f, 3);
            // The remainder is the column and the whole quotient the row, and odd rows shift by
            // half a step. Stone 14 is in column 2 of row 1, so it starts from 2.5 * 150 = 375
            // across and 130 + 105 = 235 down, before the random part.
            var center = new SKPoint((index % 12 + (index / 12 % 2 == 0 ? 0 : .5f) + random * .5f) * step,
                margin + index / 12 * 105 + random * 30);
            // Nine corners, 40 degrees apart, go once around the middle. The noise depends on the
            // indices alone, so each build draws the same stones.
            SKPoint[] corners = [.. Enumerable.Range(0, 9).Select(corner => center.Around(
                step * (.62f + .2f * Noise.Fractal(index * 3.1f + corner * 5.7f, 9)),
                float.DegreesToRadians(corner * 40 + random * 90)))];
            using var stone = Shapes.Polygon(corners);
            Piece.Draw(canvas, stone, stones[index * 7 % 4], 14);
        }
    }
}
