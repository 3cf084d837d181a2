/*
 * Builds the templates and animated figures of the pump room. Landscape and Portrait put the same
 * pieces (room, tubes, logo, gauge, notice) in different places, and Gifts and Tube raise the
 * three tubes to the heights that each shape passes in. BuildFigures makes the moving water, lamps
 * and chests apart from the screens; Acts writes each set of tracks twice, once per shape, with a
 * decimal point whatever the machine's culture. Spacing ties the tubes to the lamps, and Chests
 * ties each still chest to its moving figure.
 */
using System.Numerics;
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.LevelUpBombs;

/// <summary>The pump room in both shapes, with its three tubes and their chests.</summary>
internal sealed class LevelUpBombsPanel : LevelUpBombsPackage
{
    private const string Folder = "level_up_bombs";
    private const string Promise =
        "Up to the last chest every level pays double, and the water rises with it. Fill a tube to open it!";

    /// <summary>The distance between two tubes on the screen, and so between their lamps.</summary>
    private const float Spacing = 228;

    private static readonly SKRect ChestBox = Shapes.Box(0, 0, 130, 104);

    /// <summary>
    /// The position here is the tube's number less one, and Tube reads it for each height it gets:
    /// a fourth height without a fourth chest would run past the end.
    /// </summary>
    private static readonly Coffer[] Chests =
        [new(Material.Emerald, Material.Silver), new(Material.Violet, Material.Gold),
            new(Material.Ruby, Material.Gold)];

    protected override void Build()
    {
        Publish(Folder, Landscape());
        Publish(Folder, Portrait());
        BuildFigures();
        // A bubble's path is its speed times its life, from 70 * 1.4 = 98 to 90 * 1.8 = 162 units.
        // The color begins and ends with no opacity, so bubbles fade in and out instead of
        // blinking.
        Template("publicbase__particles__prefabs__paopao", Node("paopao").With(Sparks("bubbles", new ParticleData(
            "bubbles")
        {
            Sprite = Art("bubble", 16, 16, (canvas, box) => Waterworks.DrawBubble(canvas, box.Center(), 8)),
            AddsLight = false,
            Rate = 6,
            Loops = true,
            Life = new(1.4f, 1.8f),
            Area = new(80, 20),
            IsBox = true,
            Direction = new(87, 93),
            Speed = new(70, 90),
            Scale = new(.4f, 1.1f),
            ColorOverLife = [Color.White with { A = 0 }, Color.White, Color.White, Color.White with { A = 0 }],
        }).At(0, -180)));
        Template("publicbase__particles__prefabs__guangxian_levelup", Node("guangxian_levelup")
            .With(Sparks("glints", Glitter(1200, 260, 8)).At(0, -340)));
        Clips(("bombs_bgm", "high-water"), ("bombs_gift", "chest-open"));
    }

    /// <summary>The same act under the names of both shapes.</summary>
    private static string Acts(string landscape, string portrait, float seconds, string tracks) =>
        FormattableString.Invariant(
            $"anim {landscape} {seconds} loop\n{tracks}\nanim {portrait} {seconds} loop\n{tracks}\n");

    /// <summary>
    /// Pipes and valves are given in the picture's coordinates, where y grows downwards, but nodes
    /// count y upwards. The tubes' group at -296 has feet 26 deep, down to -322, and the pipe at
    /// 330 runs right beneath them, so the two must be moved together.
    /// </summary>
    private GameObject Landscape() => Backdrop("level_up_bombs_horizonal", 1).With(Node("bg").With(
        Room(
            new SKSize(1600, 960),
            ["M-800 330H800", "M-800 -346H800", "M-690 -500V500", "M690 -500V500", "M-140 330V46Q-140 6 -180 6H-400"],
            [new(-140, 96), new(-690, 0), new(690, -60)]),
        Node("complete_current").At(200, 352),
        Gifts([341, 389, 433], 1).At(200, -296),
        Logo().At(-392, 206),
        Gauge().At(-400, -6),
        Notice(410).At(-400, -200),
        CloseButton("close_btn").At(592, 296)));

    /// <summary>
    /// The heights are those before scaling: the tallest tube, 350, shows as 350 * 1.3 = 455. The
    /// feet grow likewise, to 33.8, and end at -603.8 on the pipe that is drawn at 612.
    /// </summary>
    private GameObject Portrait() => Backdrop("level_up_bombs_vertical", 1).With(Node("bg").With(
        Room(new SKSize(1040, 1600), ["M-540 612H540", "M-540 -164H540", "M-236 -164V-300H100"], [new(114, -164)]),
        Node("complete_current").At(0, 160),
        Gifts([276, 315, 350], 1.3f).At(0, -570),
        Logo().At(-10, 506),
        Gauge().At(-240, 300),
        Notice(430).At(120, 312),
        CloseButton("close_btn").At(314, 594)));

    /// <summary>It is larger than the design's screen, since the game shrinks it for other windows.</summary>
    private GameObject Room(SKSize size, string[] pipes, SKPoint[] valves) => Picture("room", Sprite(
        $"publicbase__texture__pump_room_{size.Width}", size.Width, size.Height,
        canvas => Waterworks.DrawRoom(canvas, size, pipes, valves)));

    private GameObject Logo() => Drawn("title", "high_water", 440, 190, Waterworks.DrawLogo);

    /// <summary>The game shrinks the number to about a half, by its digits.</summary>
    private GameObject Gauge() => Drawn("gauge", "gauge", 190, 190, Waterworks.DrawGauge).With(
        Label("current_level_label", "", 230, 130, TextStyle.Gold.At(124)).At(0, 4),
        Label("caption", "YOUR LEVEL", 96, 22, Waterworks.Pale.At(18)).At(0, -46));

    private GameObject Notice(float width) => Riveted("notice", width, 130).With(
        Label("words", Promise, width - 44, 92, Waterworks.Pale.At(25)).At(0, 8),
        Riveted("clock", 240, 48).At(0, -72).With(
            Label("caption", "ENDS IN", 80, 24, Waterworks.Pale.At(20)).At(-62, 0),
            Label("time", "", 120, 32, TextStyle.Gold.At(27)).At(44, 0)));

    /// <param name="heights">How far the game lets the water rise in each tube.</param>
    private GameObject Gifts(float[] heights, float scale) => Node("gift_group").Scaled(scale)
        .With([.. heights.Select((height, index) => Tube(index, height).At((index - 1) * Spacing / scale, 0))]);

    /// <summary>Its places are measured from the bottom of the water.</summary>
    private GameObject Tube(int index, float height)
    {
        const float width = Waterworks.TubeWidth;
        var mask = Node("mask", width, height).Has<RectMask>().With(Node("progress_ani"), Node("ps_mask"));
        // With its pivot at the lower edge the mask reaches from 0 up to the height. The other
        // pictures are placed by their middles, so the back is raised by half the height to cover
        // the same space.
        mask.Pivot = new Vector2(.5f, 0);
        // The glass picture is 26 taller than the water and its middle sits 13 lower, so it spans
        // -26 to the height and its foot lies under the water. The height is part of the sprites'
        // names because each height needs a drawing of its own.
        return Node($"gift_{index + 1}").With(
            Drawn("back", $"tube_back_{height}", width, height, Waterworks.DrawTubeBack).At(0, height / 2),
            mask,
            Drawn("glass", $"tube_front_{height}", width + 28, height + 26, Waterworks.DrawTubeFront)
                .At(0, height / 2 - 13),
            Node("top_group").With(
                Dusk("dark", width, height - 24).At(0, height / 2 - 8),
                Picture("lock", Icon("publicbase__texture__tube_lock", "locked", 70)).At(0, height / 2).Untouchable(),
                Label("progress_label", "", width - 10, 44, TextStyle.Button.At(36)).At(0, height / 2),
                Drawn("completed", "tube_done", 150, 46, (canvas, box) =>
                {
                    Plaque.DrawGlossy(canvas, box, Cuts.Pointed(16), Material.Gold, 4, Material.Emerald);
                    HouseStyle.WhiteText.DrawByInk(canvas, "COLLECTED", Shapes.Box(box.MidX, box.MidY, 112, 20));
                }).At(0, height / 2).Turned(10),
                Picture("gift_btn", Art($"chest_{index}", ChestBox.Width, ChestBox.Height, Chests[index].Draw))
                    .Has<Engine.Button>()
                    .At(0, height + 80)
                    .With(Drawn("right", "chest_tick", 70, 60, DailyTasks.DailyTaskStyle.DrawTick).At(36, -14)),
                Riveted("reach_level_bg", 150, 50).At(0, height + 6).With(
                    Label("caption", "LV", 34, 26, Waterworks.Pale.At(22)).At(-42, -1),
                    Label("reach_level", "", 150, 72, TextStyle.Gold.At(66)).At(18, 0),
                    Dusk("dark", 138, 38))));
    }

    private static GameObject Dusk(string name, float width, float height) =>
        Node(name, width, height).Has<Image>(shade => shade.Color = new Color(0, .04f, .06f, .4f)).Untouchable();

    private void BuildFigures()
    {
        // Both layers travel one whole wavelength in a loop, in opposite directions, and then look
        // as they did at the start, so the loop has no visible seam. The near layer is 440 deep to
        // fill the tallest tube, which is 433.
        Character(FigureKey("water"), Acts("shui_heng", "shui_shu", 1.6f, FormattableString.Invariant($"""
              far.move  0:0,-3 1:{Waterworks.Wavelength},-3~linear
              near.move 0:0,0 1:-{Waterworks.Wavelength},0~linear
            """)),
            Waterworks.Water("far", 30, SKColor.Parse("#1890c8"), SKColor.Parse("#1070b0")),
            Waterworks.Water("near", 440, SKColor.Parse("#6cf0f4"), SKColor.Parse("#20a8e8"), SKColor.Parse("#1664cc"),
                SKColor.Parse("#0c3ca0")));
        // The lamps hang at -228, 0 and 228. Gifts divides the same spacing by its scale, so the
        // tubes end up there too: 228 / 1.3 is about 175.4 inside the group and 228 on the screen.
        Character(FigureKey("lamps"), Acts("deng", "deng2", 4, """
              lamp1.rotate wave -5 5
              lamp2.rotate wave -5 5 1 .3
              lamp3.rotate wave -5 5 1 .6
            """),
            [.. Enumerable.Range(1, 3).SelectMany(number => Waterworks.Lamp(number, (number - 2) * Spacing))]);
        foreach (var (index, chest) in Chests.Index())
        {
            // The body and the lid end in the pose they began with. The rays end elsewhere, at 30
            // degrees, but with 12 rays that is one whole step of 360 / 12, so the picture
            // matches.
            Character(FigureKey($"chest_{index + 1}"), Acts($"bx_{index + 1}_heng", $"bx_{index + 1}_shu", 1.4f, """
                  rays.rotate 0:0 1:30~linear
                  rays.scale  wave .9 1.1
                  body.scale  0:1 .12:1.08,.9 .3:.97,1.08 .5:1 1:1
                  body.rotate 0:0 .5:0 .62:-5 .74:5 .86:0 1:0
                  lid.move    0:0,0 .12:0,0 .3:0,-26~out .7:0,-20 .85:0,0~in 1:0,0
                  lid.rotate  0:0 .12:0 .3:-8 .7:5 .85:0 1:0
                """),
                new Limb("rays", Shapes.Square(default, 120), canvas =>
                    Rays.Draw(canvas, default, 120, 12, SKColor.Parse("#ffe090"), softness: 2))
                {
                    AddsLight = true,
                },
                new Limb("body", ChestBox, canvas =>
                {
                    // The coins come first so that the chest's body is painted over them.
                    Coffer.DrawCoins(canvas, ChestBox);
                    chest.DrawBody(canvas, ChestBox);
                }).On(null, 0, ChestBox.Bottom),
                new Limb("lid", Coffer.LidOf(ChestBox), canvas => chest.DrawLid(canvas, ChestBox)).On("body"));
        }
    }
}
