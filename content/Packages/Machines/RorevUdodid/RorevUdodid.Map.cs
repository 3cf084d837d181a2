/*
 * Builds the scrolling map: one wide painted road, with a box on top of it for each point to be
 * reached. PointX and RoadY are the only source of positions, and both the painting and the placed
 * objects use them, so the two stay in line. They count from the middle of the road with y
 * upwards, while the painting counts from its top left corner with y downwards; DrawRoad converts
 * with MidX + x and MidY - y. The bank points, the banks and the lands go together by index.
 */
using Rovav.Content.Kit;
using static Rovav.Content.Packages.Machines.RorevUdodid.RorevUdodidLook;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Machines.RorevUdodid;

// The map: a road of safes and banks that leads from a farm in the morning to the city at night.
internal sealed partial class RorevUdodid
{
    /// <summary>Above the button that lies over the reels, so that the road can be dragged.</summary>
    private const int MapOrder = 12;

    private const int LastPoint = 18;
    /// <summary>
    /// Must be worked out again when points or rooms change. There are 16 units before the first
    /// room, then 15 rooms of 132 and 4 of 250, 2980 in all, which leaves 248 at the end for the
    /// heap of gold.
    /// </summary>
    private const float RoadLength = 3244;
    private const float SafeRoom = 132;
    private const float BankRoom = 250;

    /// <summary>
    /// In rising order, and as many as there are banks: the place in this list picks the bank, and
    /// the land that ends there.
    /// </summary>
    private static readonly int[] BankPoints = [3, 7, 12, LastPoint];

    private static readonly Motif[] Banks =
    [
        Treasure.Bank(Material.Emerald, 2), Treasure.Bank(Material.Sapphire, 4),
        Treasure.Bank(Material.Violet, 4), Treasure.Bank(Material.Ruby, 4),
    ];

    private void BuildMap()
    {
        // One picture serves every safe on the road. The open safe, its animation and its glitter
        // are only registered here, under their own names.
        var safe =
            Sprite(Prefix + "map__box_1", 150, 116, canvas => Treasure.ShutSafe.Draw(canvas, SKRect.Create(150, 116)));
        Sprite(Prefix + "map__box_open", 150, 116, canvas => Treasure.OpenSafe.Draw(canvas, SKRect.Create(150, 116)));
        Character(Prefix + "animation__safe", Treasure.SafeActs, Treasure.Safe());
        Effect(Particles("baoxianxinag_lizi"), Glitter(150, 150, 22));

        // Objects are placed by their middle, so this offset brings the left end of the road to
        // the left edge of the screen.
        var content = Picture("Content", Drawing("road", RoadLength, Layout.Height, DrawRoad))
            .At((RoadLength - Layout.Width) / 2, 0);
        for (int point = 1; point <= LastPoint; point++)
        {
            // This is -1 for a plain safe, and otherwise the index of the bank.
            int section = Array.IndexOf(BankPoints, point);
            float x = PointX(point), foot = RoadY(x) + 34;
            var box = section < 0
                ? Picture($"box_{point}", safe).At(x, foot + 54)
                : Bank(point, section).At(x, foot + 78);
            // Both offsets end at foot - 22, since 54 - 76 = 78 - 100. With the 34 in foot that is
            // 12 above RoadY, the same height as the pig's start, so it walks level with the road
            // past safes and banks alike.
            content.With(box.With(Node("pig_avatar_position").At(0, section < 0 ? -76 : -100)));
        }
        float start = PointX(0);
        content.With(
            Node("pig_avatar_origin_position").At(start, RoadY(start) + 12),
            Prop("pig_tray", 110, 44, (canvas, box) =>
                Plaque.DrawGlossy(canvas, box.Shrink(6), Cuts.Oval, Material.Gold, 4, Material.Rose))
                .At(start, RoadY(start) - 24),
            Actor("PiggyAvatar", PiggyKey, "pig_trot").Scaled(.7f));
        // The mask cuts the long road to the screen. The clear image gives the scroll view
        // something to be touched by, and the road itself lets touches through, so a drag that
        // begins on a box still moves the map.
        Prefab(Node("map_panel", Layout.Width, Layout.Height).Layer(MapOrder).Has<Engine.RectMask>().With(
            Node("map_scrollRect", Layout.Width, Layout.Height)
                .Has<Engine.Image>(touches => touches.Color = Engine.Color.Clear)
                .Has<Engine.ScrollView>(view => (view.Content, view.IsVertical) = (content, false))
                .With(content.Untouchable())));
    }

    /// <summary>From the middle of the road; point 0 is where the pig starts.</summary>
    private static float PointX(int point)
    {
        static float Room(int point) => BankPoints.Contains(point) ? BankRoom : SafeRoom;
        // Adds the rooms of all earlier points and half of its own. Point 0 gives 16 - 1622 + 66 =
        // -1540; point 3, a bank, gives 16 - 1622 + 396 + 125 = -1085.
        return 16 - RoadLength / 2 + Enumerable.Range(0, point).Sum(Room) + Room(point) / 2;
    }

    /// <summary>
    /// A gentle wave between -137 and -111, in whole units.
    /// </summary>
    private static float RoadY(float x) => MathF.Round(-124 + 13 * MathF.Sin(x / 130));

    private Engine.GameObject Bank(int point, int section)
    {
        var size = new SKSize(220, 170);
        void Draw(SKCanvas canvas) => Banks[section].Draw(canvas, SKRect.Create(size).Shrink(4));
        // Number 1 is the safe, so the banks start at 2. The dark twin is only registered, not
        // placed.
        var picture = Sprite($"{Prefix}map__box_{section + 2}", size.Width, size.Height, Draw);
        Sprite($"{Prefix}map__box_{section + 2}_dark", size.Width, size.Height, canvas =>
            Layers.Tinted(canvas, SKColor.Parse("#98201838"), () => Draw(canvas)));

        int count = section + 2;
        const float slot = 62;
        // Centres the row whatever its length: two slots stand at -31 and 31, three at -62, 0 and
        // 62.
        float SlotX(int index) => (index - (count - 1) / 2f) * slot;
        // The heading needs 250 even where the boosters don't, so only the fifth slot makes the
        // sign wider.
        var sign = Drawing($"bank_sign_{section}", Math.Max(count * slot, 250) + 30, 112, (canvas, box) =>
        {
            Plaque.DrawDark(canvas, box.Shrink(6), Cuts.Round(18), Material.Gold, 4, Material.Sapphire);
            Base.PlainWords.Draw(canvas, "SUPER FREE SPINS", Shapes.Box(box.MidX - 24, 25, 184, 15));
            // Only the total is painted. The number won is a label over the picture, and its
            // height of 31 above the middle is the line at 25 from the top.
            Base.PlainWords.Draw(canvas, $"/{count}", Shapes.Box(box.MidX + 110, 25, 26, 15));
            foreach (var (index, booster) in Boosters.All.Take(count).Index())
            {
                // A faint booster lies in each slot until its "get" or "lose" picture covers it.
                // Both use SlotX, and 68 from the top of a sign of 112 is the -12 of the nodes, so
                // move them together.
                Layers.Faded(canvas, .4f, () =>
                    booster.Draw(canvas, Shapes.Box(box.MidX + SlotX(index), 68, slot, slot)));
            }
        });
        return Picture($"box_{point}", picture).With(Picture("boosters", sign).At(0, 136).With(
        [
            Label("left_text", "0", 22, 26, TextStyle.Gold.At(22)).At(88, 31),
            .. Boosters.All.Take(count).Select((booster, index) => Node($"{index + 1}").At(SlotX(index), -12).With(
                Picture("get", Drawing($"booster_{index}_won", slot + 6, slot + 6, booster.Draw)),
                Picture("lose", Drawing("booster_missed", 52, 52, (canvas, box) =>
                    Piece.Draw(canvas, "M10 24L24 10L50 36L76 10L90 24L64 50L90 76L76 90L50 64L24 90L10 76L36 50Z", box,
                        Material.Ruby, 4))))),
        ]));
    }

    private static void DrawRoad(SKCanvas canvas, SKRect box)
    {
        (string[] Sky, string Grass, string Shade, Action<Scenery> Far)[] lands =
        [
            (["#38b0f0", "#c0f0ff", "#fff4d0"], "#9ce860", "#2c9c40", far => far.Sun(.3f, .2f, .09f, "#fff4b0")
                .Hills(.5f, .08f, 2, "#b8e8a0", "#68c070").Thing("house-with-garden", .12f, .6f, .26f)
                    .Thing("sunflower", .04f, .66f, .16f)),
            (["#2088e8", "#90d8ff", "#e0f8ff"], "#70d860", "#188848", far =>
                far.Mountains(.62f, .36f, 3, "#c8d8f8", "#7890d0")
                .Row(.62f, .2f, "#2c8860", "pine-tree")),
            (["#6838b0", "#f06890", "#ffc070"], "#a8b850", "#485830", far => far.Sun(.4f, .42f, .13f, "#ffe090")
                .Skyline(.62f, .26f, 4, "#904890", "#c86088", "#ffe8a0")),
            (["#080830", "#281868", "#8838a0"], "#387878", "#102840", far => far.Stars(90, 2)
                .Skyline(.62f, .46f, 7, "#201858", "#482880", "#ffd860")),
        ];
        foreach (var (index, (sky, grass, shade, far)) in lands.Index())
        {
            // Each land begins a little before the bank that ends the last one, and fades in over it.
            float left = index == 0 ? -200 : box.MidX + PointX(BankPoints[index - 1]) - 60;
            // A land goes on 200 past its bank, while the next begins 60 before it and is opaque
            // after 240, at 180 past. The old land thus ends only where the new one already hides
            // it.
            float right = index == lands.Length - 1 ? box.Right : box.MidX + PointX(BankPoints[index]) + 200;
            var size = new SKSize(right - Math.Max(left, 0), box.Height);
            // DstIn keeps the land only as far as the gradient is opaque. The first land has
            // nothing to blend with, so its gradient is next to nothing long.
            using var fade = new SKPaint { BlendMode = SKBlendMode.DstIn };
            fade.Shader = SKShader.CreateLinearGradient(
                default, new SKPoint(index == 0 ? .01f : 240, 0), [SKColors.Transparent, SKColors.White],
                SKShaderTileMode.Clamp);
            canvas.Save();
            canvas.Translate(Math.Max(left, 0), 0);
            canvas.ClipRect(SKRect.Create(size));
            // Without a layer of its own the fade would also wipe out the lands painted before.
            // The first Restore lays the layer down, the second takes back the shift and the clip.
            canvas.SaveLayer();
            var scenery = new Scenery(canvas, size).Sky([.. sky, sky[^1]]).Clouds(0, .45f, "#70ffffff", index + 1);
            far(scenery);
            scenery.Hills(.6f, .025f, index, grass, shade);
            canvas.DrawPaint(fade);
            canvas.Restore();
            canvas.Restore();
        }

        // Steps run from -1 to 82, so from x -40 to 3280, and both ends of the line lie outside
        // the picture.
        using var line = Shapes.FromSvg("M" + string.Join(" L", Enumerable.Range(-1, (int)RoadLength / 40 + 3)
            .Select(step => $"{step * 40} {box.MidY - RoadY(step * 40 - box.MidX) + 12}")));
        using var kerb = Paints.Stroke(SKColor.Parse("#8c4c18"), 62);
        using var road = Paints.Stroke(SKColor.Parse("#f8d080"), 54);
        // The kerb is 8 wider than the road and goes first, which leaves a brown edge of 4 on each
        // side.
        canvas.DrawPath(line, kerb);
        canvas.DrawPath(line, road);
        Rays.DrawGlow(canvas, new SKPoint(box.Right - 110, 260), 170, SKColor.Parse("#c0ffc040"));
        Treasure.DrawHeap(canvas, Shapes.Box(box.Right - 110, 280, 260, 170), 8);
        for (int point = 0; point <= LastPoint; point++)
        {
            var place = new SKPoint(box.MidX + PointX(point), box.MidY - RoadY(PointX(point)) + 14);
            Plaque.DrawDark(canvas, Shapes.Box(place.X, place.Y, 58, 34), Cuts.Pill, Material.Gold, 3, Material.Rose);
            Base.PlainWords.Draw(canvas, point == 0 ? "GO" : $"{point}", Shapes.Box(place.X, place.Y, 40, 17));
        }
    }
}
