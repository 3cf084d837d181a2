/*
 * Builds the transitions between games, the lightning that strikes and surrounds the lamps, the
 * frame of a winning symbol and some particle effects. Most methods follow one path: draw sprites,
 * describe their motion as clip text, and pass both to Figure through Acts, which ties the names
 * of acts to clips. Clip keys are fractions of the clip's length. Positions on the reels count y
 * upwards while clips count it downwards, so y changes its sign wherever a position enters clip
 * text. BuildTransitions, BuildLightning and BuildEffects are the three entry points, and the
 * other methods serve them.
 */
using Rovav.Content.Kit;
using Rovav.Content.Packages.Machines.RaraderirUzav;
using Rovav.Engine;
using static System.FormattableString;
using static Rovav.Content.Packages.Machines.ZovarededUruzeruri.ZovarededUruzeruriLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.ZovarededUruzeruri;

// Lightning on the reels, and what comes between two games.
internal sealed partial class ZovarededUruzeruri
{
    /// <summary>As it is drawn; the clips stretch it to the length of each strike.</summary>
    private const float BoltLength = 400;

    /// <summary>From the middle of a lamp's cell to its glass.</summary>
    private static readonly SKPoint Glass = new(-8, 7);

    /// <summary>Lightning ends here, so that it doesn't cross the value.</summary>
    private const float GlassRadius = 50;

    // She comes out of the dark towards the player until her lamp and her steam fill the screen. The game changes after
    // half of the time. Each cloud of steam is a heap, so the upper corners need their own.
    private const string ExpressClips = """
        part night  night
        part track  track  @0,230
        part engine engine @0,40
        part lamp   glow add @0,-30
        part steam1 steam @-500,100
        part steam2 steam @500,100
        part steam3 steam @0,-160
        part steam4 steam @-640,-360
        part steam5 steam @640,-360
        part white  white
        anim pass 3
          night.scale  0:46
          night.alpha  0:0 .1:1 .55:1 .56:0
          track.alpha  .04:0 .2:.9 .46:1 .5:0
          engine.scale .06:.06 .4:.9~in .5:3.4~in
          engine.move  .06:0,0 .1:4,0 .14:-4,2 .18:4,0 .22:-4,2 .26:5,0 .3:-5,3 .34:6,0 .38:-6,3 .42:0,0
          engine.alpha .06:0 .1:1 .5:1 .52:0
          lamp.scale   .06:.2 .4:2.6~in .5:9~in
          lamp.alpha   .06:0 .1:.8 .5:1 .56:0
          steam1.scale .3:.2 .47:3.8~out .8:4.2
          steam1.alpha .34:0 .44:1 .58:1 .84:0
          steam1.move  .56:0,0 1:-460,60~in
          steam2.scale .3:-.2,.2 .47:-3.8,3.8~out .8:-4.2,4.2
          steam2.alpha .34:0 .44:1 .58:1 .84:0
          steam2.move  .56:0,0 1:460,60~in
          steam3.scale .3:.2 .47:3.6~out .8:4.4
          steam3.alpha .34:0 .44:1 .58:1 .8:0
          steam3.move  .56:0,0 1:0,-300~in
          steam4.scale .3:.2 .44:3.8~out .8:4.4
          steam4.alpha .32:0 .42:1 .58:1 .8:0
          steam4.move  .56:0,0 1:-400,-200~in
          steam5.scale .3:-.2,.2 .44:-3.8,3.8~out .8:-4.4,4.4
          steam5.alpha .32:0 .42:1 .58:1 .8:0
          steam5.move  .56:0,0 1:400,-200~in
          white.scale  0:46
          white.alpha  .4:0 .475:1 .55:1 .7:0
        """;

    // The clouds meet after two thirds of the time, and she breaks through them. The game changes after three
    // quarters.
    private const string CloudburstClips = """
        part night night
        part left  cloud
        part right cloud
        part bolt1 bolt add @-180,-40
        part bolt2 bolt add @200,-60
        part engine engine @0,20
        part lamp  glow add @0,-50
        part flash white
        anim pass 2
          night.scale 0:46
          night.alpha .3:0 .6:1 .85:1 .97:0
          left.move   0:-1500,0 .62:-330,0~out .84:-330,0 1:-1500,0~in
          right.move  0:1500,0 .62:330,0~out .84:330,0 1:1500,0~in
          right.scale 0:-1,1
          bolt1.alpha 0:0~hold .5:1~hold .54:0~hold .57:1~hold .62:0~hold
          bolt1.scale 0:1.5
          bolt2.alpha 0:0~hold .64:1~hold .68:0~hold .71:1~hold .78:0~hold
          bolt2.scale 0:-1.6,1.6
          engine.scale .54:.4 .66:1~out .84:1.08 .95:1.7~in
          engine.alpha .54:0 .62:1 .84:1 .95:0
          engine.move  .62:0,0 .66:3,0 .7:-3,2 .74:3,0 .78:-3,2 .82:0,0
          lamp.scale  .54:.4 .66:2.4~out .84:3 .95:5~in
          lamp.alpha  .54:0 .64:.8 .84:.8 .95:0
          flash.scale 0:46
          flash.alpha .5:0 .51:.5 .56:0 .64:0 .65:.6 .72:0
        """;

    private void BuildTransitions()
    {
        // A flat square of 40 is enough, as the clips scale it by 46 to 1840 units a side. A
        // smaller scale there could leave the screen's edges bare.
        Sprite Plain(string name, string color) =>
            Sprite(Texture(name), 40, 40, canvas => canvas.Clear(SKColor.Parse(color)));
        var night = Plain("night", "#05070e");
        var white = Plain("white", "#e8f0ff");
        var engine = Sprite(Texture("large_engine"), 560, 620, Locomotive.Whole);
        var steam = Sprite(Texture("large_steam"), 420, 280, canvas =>
            Vapour.DrawCloud(canvas, SKRect.Create(420, 280), SKColors.White, SKColor.Parse("#a8b8d8"), 3));
        // The pass takes 3 s and the game changes at 1.5 s. White is opaque from .475 to .55, that
        // is from 1.425 to 1.65 s, and hides the change; night drops out just after .55, while
        // steam and white still cover it. Keep the change inside that span when you retime the
        // clip.
        Figure(Figures + "zc", Acts(
            ExpressClips,
            [("night", night), ("white", white), ("track", DrawTrack()), ("engine", engine), ("steam", steam)],
            "zc:pass"));
        // One picture serves both sides, since the clip mirrors the right cloud. With their
        // middles at -330 and 330 the 1300 wide clouds overlap from -320 to 320, and their soft
        // edges blend there.
        var cloud = Sprite(Texture("thundercloud"), 1300, 960, canvas =>
        {
            var size = new SKSize(1300, 960);
            new Scenery(canvas, size).Sky("#0a1024", "#26345c", "#101830")
                .Clouds(0, 1, "#e098acd8", seed: 3, stretch: 1.5f).Clouds(0, 1, "#f0080c1c", seed: 8, stretch: 1.2f)
                .Clouds(.2f, 1, "#a0b0c4f0", seed: 12, stretch: 2);
            // DstIn keeps what is already drawn in proportion to the alpha of this paint, so the
            // clouds have to be finished first. Left of 900 the gradient clamps to opaque, and
            // from there to 1300 the cloud fades out.
            using var edge = new SKPaint { BlendMode = SKBlendMode.DstIn };
            edge.Shader = SKShader.CreateLinearGradient(
                new SKPoint(900, 0), new SKPoint(1300, 0), [SKColors.White, SKColors.Transparent],
                SKShaderTileMode.Clamp);
            canvas.DrawPaint(edge);
        });
        // The pass takes 2 s and the game changes at 1.5 s. Night is opaque from 1.2 to 1.7 s and
        // covers the change, even where the clouds leave gaps. White plays the part called flash
        // here, and flares up just after each bolt first appears.
        Figure(Figures + "zc_respin", Acts(
            CloudburstClips,
            [("night", night), ("white", white), ("cloud", cloud), ("bolt", DrawBolt(3)), ("engine", engine)],
            "zc_respin:pass"));
    }

    /// <summary>Rails and sleepers that come out of the dark.</summary>
    private Sprite DrawTrack() => Sprite(Texture("track"), 900, 360, canvas =>
    {
        // Height, width and thickness all shrink with depth, so the sleepers converge on the point
        // 450, 0. The first is 760 wide at y = 360, the next 623 wide at 295. The loop draws 17
        // and stops once depth falls to .04; a factor of 1 or more would never end it.
        for (float depth = 1; depth > .04f; depth *= .82f)
        {
            float y = 360 * depth;
            Piece.Draw(canvas, Shapes.Box(450, y, 760 * depth, 26 * depth), Material.DarkWood, 5 * depth, 2);
        }
        // Drawn after the sleepers so that the rails lie on top of them.
        foreach (int side in (int[])[-1, 1])
        {
            using var rail =
                Shapes.FromSvg($"M{450 + side * 3} 6L{450 + side * 270} 360H{450 + side * 300}L{450 + side * 5} 6Z");
            Piece.Draw(canvas, rail, Material.Silver, 5);
        }
        using var dark = new SKPaint { BlendMode = SKBlendMode.DstIn };
        // Three colours spread evenly over the radius: opaque up to 230 from the centre, then
        // fading to nothing at 460. Below the middle of the track, 300 away, about .7 of the
        // picture remains.
        dark.Shader = SKShader.CreateRadialGradient(
            new SKPoint(450, 60), 460, [SKColors.White, SKColors.White, SKColors.Transparent], SKShaderTileMode.Clamp);
        canvas.DrawPaint(dark);
    });

    private void BuildLightning()
    {
        (string, Sprite)[] pictures = [("bolt1", DrawBolt(3)), ("bolt2", DrawBolt(11)), ("star", DrawStar())];
        // Gathers the strikes of all cells and the big one, so that a single figure holds them.
        List<Act> strikes = [];
        for (int row = 0; row < Window.Rows; row++)
        {
            for (int column = 0; column < Window.Columns; column++)
            {
                // Cells are numbered from 1, row after row. In a window of five columns, column 2
                // of row 1 gets 2 + 5 + 1 = 8. The aim is the lamp's glass, not the middle of its
                // cell.
                strikes.AddRange(Acts(
                    DescribeStrike(Window.ColumnX(column) + Glass.X, Window.RowY(row) + Glass.Y, 1), pictures,
                    $"lightning_{column + row * Window.Columns + 1}:strike"));
            }
        }
        // The big lamp's glass lies at -25, 26. The same point appears below for its charge and
        // its crackle, so move all three together.
        strikes.AddRange(Acts(DescribeStrike(-25, 26, 2), pictures, "lightning_big:strike"));
        Figure(Figures + "lightning", [.. strikes]);
        // Unlike the strikes, these are placed from the middle of the lamp itself. The bolt comes
        // straight down and isn't stretched: for the small lamp its middle is at -7 - 50 - 200 =
        // -257, so its lower end at -57 just meets the rim of the glass.
        Figure(
            Figures + "lightning_collect_all",
            [
                .. Acts(DescribeCharge(Glass.X, Glass.Y, 1), pictures, "lightning_collect_all_small:charge"),
                .. Acts(DescribeCharge(-25, 26, 2.2f), pictures, "lightning_collect_all_big:charge"),
            ]);
        Crackle("small", 118, Glass, 1);
        Crackle("big", 356, new(-25, 26), 2.2f);
        BuildRails();
        // TallWilds names its acts by the pattern, and Replace then cuts "_loop" out of any name
        // that contains it. Two acts that differ in nothing else would end up with the same name.
        Figure(
            Figures + "wild",
            [.. TallWilds("wild_1x{0}_{1}", new("WILD", Locomotive.Front, Material.Sapphire), Window)
                .Select(act => act with { Name = act.Name.Replace("_loop", "") })]);
    }

    private Sprite DrawBolt(int seed) => Sprite(Texture("bolt_" + seed), 340, BoltLength + 60, canvas =>
    {
        // The bolt runs from 30 to 430 in a picture 460 high, so its middle is the picture's
        // middle. DescribeStrike relies on that when it places, turns and stretches the bolt.
        var (from, to) = (new SKPoint(170, 30), new SKPoint(170, 30 + BoltLength));
        // Violet goes first and has another seed, so that it shows beside the broader blue bolt
        // instead of under it.
        Neon.DrawLightning(canvas, from, to, Thunder.Violet, seed + 7, 4);
        Neon.DrawLightning(canvas, from, to, Thunder.Blue, seed, 9);
    });

    /// <summary>Light around the glass of a lamp, whose value is read through the hole.</summary>
    private Sprite DrawStar() => Sprite(Texture("star"), 240, 240, canvas =>
    {
        var middle = new SKPoint(120, 120);
        Rays.DrawGlow(canvas, middle, 90, Thunder.Blue);
        Thunder.DrawStar(canvas, middle, GlassRadius, 86, 9, Thunder.Blue, 4);
        using var hole = Paints.Soft(SKColors.White, 4);
        // DstOut erases by the alpha of the paint, so the white itself never shows. The hole must
        // come last, or glow and star would cover the value again.
        hole.BlendMode = SKBlendMode.DstOut;
        canvas.DrawCircle(middle, GlassRadius, hole);
    });

    /// <summary>From the bar above the reels to a lamp on them, measured from their middle with y upwards.</summary>
    private static string DescribeStrike(float x, float y, float size)
    {
        // The bolt starts above the middle of the reels at this height, with y still upwards. For
        // top = 300 and a lamp at 300, -100, across is 300, down is 400 and distance is 500.
        float top = TitleSpot.Y - 34;
        var (across, down) = (x, top - y);
        float distance = MathF.Sqrt(across * across + down * down);
        // Stops at the rim of the glass: 500 - 50 = 450 at size 1. The lamp must be farther from
        // the start than this radius, or the length would be zero or negative.
        float length = distance - GlassRadius * size;
        // The share of the whole way at which the bolt's middle lies, here 450 / 500 / 2 = .45.
        float half = length / distance / 2;
        // The picture points straight down, and a positive turn is clockwise, which swings its
        // lower end to the left. Hence the minus: a lamp on the right gives about -36.9 degrees in
        // the example.
        float angle = float.RadiansToDegrees(MathF.Atan2(-across, down));
        // The middle of the bolt with y downwards, here 135 and 180 - 300 = -120. Invariant keeps
        // the decimal point, as a decimal comma would run into the comma between x and y.
        string place = Invariant($"{across * half:0.#},{down * half - top:0.#}");
        // Only the length is stretched to fit, here 450 / 400 = 1.125; the width follows the size
        // of the lamp.
        string bolt = Invariant($"{size:0.##},{length / BoltLength:0.###}");
        // With hold a value stays until its next key, so the bolts flicker instead of fading. They
        // take turns until .62, about .33 s, and then the star fades alone.
        return Invariant($"""
            part bolt1 bolt1 add @{place}
            part bolt2 bolt2 add @{place}
            part star  star  add @{x:0.#},{-y:0.#}
            anim strike .533
              bolt1.rotate 0:{angle:0.#}
              bolt1.scale  0:{bolt}
              bolt1.alpha  0:1~hold .25:0~hold .5:.8~hold .62:0~hold
              bolt2.rotate 0:{angle:0.#}
              bolt2.scale  0:{bolt}
              bolt2.alpha  0:0~hold .2:1~hold .5:0~hold
              star.scale   0:{.9f * size:0.##} .3:{1.1f * size:0.##}~out 1:{size:0.##}
              star.rotate  0:0 1:60
              star.alpha   0:1 .6:1 1:0
            """);
    }

    /// <summary>A bolt from the sky into a lamp, which flares up.</summary>
    private static string DescribeCharge(float x, float y, float size) => Invariant($"""
        part bolt1 bolt1 add @{x},{-y - GlassRadius * size - BoltLength / 2}
        part bolt2 bolt2 add @{x},{-y - GlassRadius * size - BoltLength / 2}
        part star  star  add @{x},{-y}
        anim charge 1
          bolt1.alpha 0:1~hold .12:0~hold .24:.8~hold .32:0~hold
          bolt2.alpha 0:0~hold .1:1~hold .24:0~hold
          star.scale  0:{.9f * size} .2:{1.15f * size}~out .5:{.95f * size} .7:{1.1f * size} 1:{.95f * size}
          star.rotate 0:0 1:90
          star.alpha  0:1 .7:1 1:0
        """);

    /// <summary>Arcs that take turns around the glass of a held lamp.</summary>
    private void Crackle(string size, float width, SKPoint middle, float strength)
    {
        // The clip text below names arc0 to arc2 one by one, so another count needs changes there
        // too.
        const int arcs = 3;
        (string, Sprite)[] pictures =
        [
            .. Enumerable.Range(0, arcs).Select(arc =>
                ($"arc{arc}", Sprite(Texture($"arc_{size}_{arc}"), width + 24, width + 24, canvas =>
                {
                    // The ring keeps 12 units free on each side of the picture, room for the arc
                    // to stray outwards. For the small lamp that is a radius of 59 in a square of
                    // 142.
                    using var ring = Shapes.Circle(new SKPoint(width / 2 + 12, width / 2 + 12), width / 2);
                    // The first number is 1, 6 or 11, so that the three arcs don't look alike. The
                    // other two grow with strength.
                    Thunder.DrawAlong(canvas, ring, Thunder.Blue, arc * 5 + 1, 2 * strength, 3.4f * strength);
                }))),
        ];
        string place = Invariant($"@{middle.X},{-middle.Y}");
        // Appear ends with only arc0 visible, which is how the loop begins, so the change doesn't
        // show. In the loop one arc is lit at a time, and from .7 to .8 none is, a pause of .15 s.
        string clips = Invariant($"""
            part arc0 arc0 add {place}
            part arc1 arc1 add {place}
            part arc2 arc2 add {place}
            anim appear .5
              arc0.scale 0:1.7 1:1~out
              arc0.alpha 0:0 .2:1
              arc1.scale 0:.5 1:1~out
              arc1.alpha 0:0 .2:1 1:0
              arc2.alpha 0:0
            anim loop 1.5 loop
              arc0.alpha 0:1~hold .1:0~hold .3:1~hold .4:0~hold .8:1~hold
              arc1.alpha 0:0~hold .1:1~hold .2:0~hold .5:1~hold .6:0~hold
              arc2.alpha 0:0~hold .2:1~hold .3:0~hold .4:1~hold .5:0~hold .6:1~hold .7:0~hold
            """);
        Figure(Figures + "bonus_" + size,
            Acts(clips, pictures, $"bonus_appear_{size}:appear", $"bonus_loop_{size}:loop"));
    }

    /// <summary>The four sides of a winning symbol's frame: brass rails along which a spark runs.</summary>
    private void BuildRails()
    {
        // The f makes this a division of floats; whole numbers would lose the fraction.
        const float width = 520 / 3f, height = 400 / 3f;
        foreach (var (side, length, isUpright) in (ReadOnlySpan<(string, float, bool)>)
            [("top", width, false), ("down", width, false), ("left", height, true), ("right", height, true)])
        {
            var size = isUpright ? new SKSize(16, length + 10) : new SKSize(length + 10, 16);
            // Opposite sides use the same texture name, which fits because they have the same size
            // and picture.
            var rail = Sprite(Texture(isUpright ? "rail_upright" : "rail_level"), size.Width, size.Height, canvas =>
            {
                // The margin of 5 holds the soft glow, which is drawn first and shows around the
                // brass. What remains is a rail 6 thick and as long as the side.
                var box = SKRect.Create(size).Shrink(5);
                using var glow = Paints.Soften(Paints.Stroke(SKColor.Parse("#ffb030"), 5), 3);
                canvas.DrawRect(box, glow);
                Piece.Draw(canvas, box, Material.PolishedGold, 3, 3);
            });
            // The spark starts at one end and leaves at the other, counted from the rail's middle:
            // -86.7 to 86.7 on the level rails, -66.7 to 66.7 on the upright ones, from top to
            // bottom.
            float end = length / 2;
            string way = isUpright
                ? Invariant($"0:0,-{end} 1:0,{end}~linear")
                : Invariant($"0:-{end},0 1:{end},0~linear");
            string clips = $"""
                part rail  rail
                part shine rail add
                part spark sparkle add
                anim run 2 loop
                  shine.alpha wave 0 .6 2
                  spark.move  {way}
                  spark.scale wave .35 .6 4
                """;
            string name = "hit_line_frame_" + side;
            Figure(Figures + name, Acts(clips, [("rail", rail)], name + ":run"));
            Prefab(Node(name));
        }
    }

    private void BuildEffects()
    {
        // A dark sheet as large as the window. It isn't touchable, so it doesn't take the taps
        // meant for what lies below.
        Prefab(Node("speedup_dark_panel", Window.Width, Window.Height).Has<Image>(image =>
            (image.Color, image.IsTouchable) = (Color.Parse("#02040cb0"), false)));
        Effect(Prefix + "particles__prefabs__respin_reset", Burst("#60c8ff", 30));
        var streak = Sprite(Texture("streak"), 10, 150, canvas =>
        {
            // SKColor.Parse reads alpha first, so the leading 00 makes the upper end a transparent
            // blue. The streak brightens to white at its lower end.
            using var light = Paints.VerticalGradient(0, 150, SKColor.Parse("#0040a0ff"), SKColor.Parse("#80d0ff"),
                SKColors.White);
            canvas.DrawRoundRect(new SKRect(3, 0, 7, 150), 2, 2, light);
        });
        // Both ends of the direction's range are 270, so the streaks run parallel. Living .22 to
        // .34 s at 700 to 1000, each covers between 154 and 340 units. The area is 16 narrower
        // than a cell, more than a streak's own 10, and the transparent ends of ColorOverLife keep
        // streaks from popping in and out.
        Effect(
            Prefix + "particles__prefabs__speed",
            new ParticleData("streaks")
            {
                Sprite = streak,
                Rate = 46,
                Loops = true,
                Life = new(.22f, .34f),
                Area = new(Window.CellWidth - 16, 120),
                IsBox = true,
                Direction = new(270, 270),
                Speed = new(700, 1000),
                Scale = new(.5f, 1),
                ColorOverLife = [Color.White with { A = 0 }, Color.White, Color.White with { A = 0 }],
            },
            Glitter(Window.CellWidth, Window.Height - 40, 26));
    }
}
