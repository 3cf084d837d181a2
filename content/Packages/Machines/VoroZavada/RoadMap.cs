/*
 * Builds the map prefab, its ingot figure and the particle effects. PlaceOf is the one source of
 * positions: At turns them into node positions, and WayTo bends a curve between neighbouring
 * steps. DrawScroll paints those curves as the bare road and Stretch paves the same curves, so the
 * two stay aligned when a place changes. The keys of superPoints decide which steps carry a pagoda
 * instead of a numbered stop, and the Pagodas table gives both the tiles and the colours of the
 * matching effects.
 */
using System.Text.Json.Nodes;
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.VoroZavada.VoroZavadaLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.VoroZavada;

/// <summary>
/// The map: a road that winds up a painted scroll, past ingots and four pagodas. Also the machine's particles.
/// </summary>
internal sealed class RoadMap() : MachinePackageV1("VoroZavada", Base)
{
    /// <summary>
    /// With four steps in a row this makes five rows, a number that DrawScroll repeats for its
    /// peaks and clouds. PlaceOf rises 160 for each row, so more steps would need a higher scroll.
    /// </summary>
    private const int Steps = 20;
    private const int StepsInRow = 4;
    private const float RoadWidth = 26;

    private static readonly SKSize Scroll = new(580, 860);

    /// <summary>
    /// The order matters: Build pairs the first entry with the first super point, and so on. The
    /// names go into the effect names, such as "map_green_firework".
    /// </summary>
    private static readonly (string Name, string Hex, Material Tiles)[] Pagodas =
        [("green", "#60ff80", Material.Emerald), ("blue", "#60b0ff", Material.Sapphire),
            ("pink", "#ff70d0", Material.Rose), ("red", "#ff5030", Material.Ruby)];

    /// <summary>
    /// Keyed by step number as text, which is why lookups format the step as a string.
    /// </summary>
    private JsonObject SuperPoints => Facts.Data["superPoints"]!.AsObject();

    /// <summary>Such as "2X to 5X".</summary>
    public static string Range(JsonNode multipliers) =>
        $"{multipliers.AsObject().First().Key}X to {multipliers.AsObject().Last().Key}X";

    protected override void Build()
    {
        BuildEffects();
        var ingot = Sprite(Texture("map_ingot"), 110, 110, canvas =>
        {
            Rays.DrawGlow(canvas, new SKPoint(55, 55), 54, SKColor.Parse("#ffe060"));
            Treasures.Ingot.Draw(canvas, Shapes.Square(new SKPoint(55, 50), 42));
        });
        Figure("rovav__vorozavada__animation__map_ingot", new Act("animation", "held/appear", ingot));
        var steps = Enumerable.Range(1, Steps).ToArray();
        // Zip pairs points and looks by order and ends with the shorter list, so a fifth super
        // point would get neither a pagoda nor a stop. A pagoda is raised by 22 units, and its
        // light is smaller and 6 units lower than the light of a plain stop.
        Prefab(Shade("map").With(Node("bg").With(Node("content").At(0, -10).With(
            CabinetBoard("board", Scroll.Width, Scroll.Height),
            Prop("scroll", Scroll.Width, Scroll.Height, DrawScroll),
            Node("line").With(
                Node("linegroup").With([.. steps.Select(Stretch)]),
                Node("stops").With(
                    [.. steps.Where(step => !SuperPoints.ContainsKey($"{step}")).Select(step => At(step, Stop(step)))]),
                Node("supergamepoint").With([.. SuperPoints.Zip(Pagodas, (point, look) =>
                    At(int.Parse(point.Key, null), Pagoda(point.Value!, look.Tiles), 22))]),
                Node("lightgroup").With([.. steps.Select(step => SuperPoints.ContainsKey($"{step}")
                    ? At(step, Picture($"light_{step}", ingot).Scaled(.6f), -6)
                    : At(step, Picture($"light_{step}", ingot)))])),
            Heading("heading", "Ingot Road", 400, 84).At(0, Scroll.Height / 2 + 40),
            CloseButton("close").At(Scroll.Width / 2 + 10, Scroll.Height / 2 + 10)))));
    }

    /// <summary>On the scroll, y downwards. Step 0 is where the road begins.</summary>
    private static SKPoint PlaceOf(int step)
    {
        if (step == 0)
        {
            return new SKPoint(14, 812);
        }
        // Even rows run to the right and odd rows back to the left, so the last step of a row
        // stands below the first of the next. Step 4 is row 0, column 3, at (482, 770); step 5 is
        // row 1, column 3, at (482, 620).
        var (row, place) = Math.DivRem(step - 1, StepsInRow);
        int column = row % 2 == 0 ? place : StepsInRow - 1 - place;
        // Within a row the road climbs 8 a step, and every second place drops by 14, which makes
        // it wavy: steps 1 to 4 lie at y 780, 786, 764 and 770. All terms are whole numbers, so
        // the path text in WayTo has no decimal separator.
        return new SKPoint(98 + column * 128, 780 - row * 160 - place * 8 + place % 2 * 14);
    }

    /// <summary>
    /// Changes from the scroll's top left corner with y downwards to its middle with y upwards.
    /// Step 1 at (98, 780) becomes (-192, -350); a positive rise lifts the thing.
    /// </summary>
    private static GameObject At(int step, GameObject thing, float rise = 0) =>
        thing.At(PlaceOf(step).X - Scroll.Width / 2, Scroll.Height / 2 - PlaceOf(step).Y + rise);

    /// <summary>The road to a step; from one row to the next it swings outwards.</summary>
    private static SKPath WayTo(int step)
    {
        var (from, to) = (PlaceOf(step - 1), PlaceOf(step));
        // Only the first step of a later row swings; step 1 is left out because its road comes
        // from the start point. For step 5 both control points move from x 482 to 578, and the
        // curve itself reaches three quarters of the way, x 554, which keeps it on the 580 wide
        // scroll.
        int swing = step > 1 && step % StepsInRow == 1 ? Math.Sign(from.X - Scroll.Width / 2) * 96 : 0;
        // Within a row both control points lie halfway across, so the road leaves and arrives
        // level. Where it swings, this is 0.
        int ahead = swing == 0 ? (int)(to.X - from.X) / 2 : 0;
        return Shapes.FromSvg(
            $"M{from.X} {from.Y}C{from.X + swing + ahead} {from.Y} {to.X + swing - ahead} {to.Y} {to.X} {to.Y}");
    }

    private static void DrawScroll(SKCanvas canvas, SKRect box)
    {
        using var paper = Paints.VerticalGradient(
            0, box.Height, SKColor.Parse("#ffdca0"), SKColor.Parse("#f4f0cc"), SKColor.Parse("#b8dcb0"));
        // Five wider than the road, so a dark border of 2.5 stays visible along each side.
        using var edge = Paints.Stroke(SKColor.Parse("#6c4420"), RoadWidth + 5);
        using var road = Paints.Stroke(SKColor.Parse("#c8a870"), RoadWidth);
        using var shape = Shapes.Rectangle(box);
        canvas.DrawRect(box, paper);
        Rays.DrawGlow(canvas, new SKPoint(470, 70), 150, SKColor.Parse("#ff7040"));
        for (int row = 0; row < 5; row++)
        {
            // The rows go from a pale tone at the top to a deeper one at the bottom, and each row
            // of peaks fades out over the 30 units it shares with the next.
            var top = Colors.Mix(SKColor.Parse("#5c9c98"), SKColor.Parse("#1c7850"), row / 4f);
            DrawPeaks(canvas, SKRect.Create(0, row * 160 + 10, box.Width, 190), row + 2, top, top.Fade(0));
            Treasures.DrawCloud(canvas, Shapes.Box(row % 2 == 0 ? 300 : 190 + row * 60, row * 160 + 48, 84, 40));
        }
        // The pairs come out paint by paint: the border of all steps first, then the road of all
        // steps. Painting border and road step by step would lay each new border across the end of
        // the road before it.
        foreach (var (paint, step) in ((SKPaint[])[edge, road]).SelectMany(_ =>
            Enumerable.Range(1, Steps), (paint, step) => (paint, step)))
        {
            using var way = WayTo(step);
            canvas.DrawPath(way, paint);
        }
        Piece.Sink(canvas, shape, 14, .5f);
    }

    /// <summary>The road to a step, paved with gold.</summary>
    private GameObject Stretch(int step)
    {
        using var way = WayTo(step);
        // The bounds grow by a road's width on every side, since the path is only the centre line
        // and the paving reaches 11 beyond it. Rounding gives the picture whole pixels.
        var box = (SKRect)SKRectI.Round(way.TightBounds.Shrink(-RoadWidth));
        return Prop($"way_{step}", box.Width, box.Height, (canvas, _) =>
        {
            // The path above is disposed when the method returns, so the drawing makes its own and
            // does not depend on when it is run.
            using var line = WayTo(step);
            using var paving = Shapes.Thicken(line, RoadWidth - 4);
            // Moves the stretch from its place on the scroll to the corner of its own small
            // picture; the position given to the prop puts it back.
            canvas.Translate(-box.Left, -box.Top);
            Emboss.Draw(canvas, paving, Material.Amber, 7);
        }).At(box.MidX - Scroll.Width / 2, Scroll.Height / 2 - box.MidY);
    }

    private GameObject Stop(int step) => Prop($"stop_{step}", 110, 130, (canvas, box) =>
    {
        Treasures.IngotOf(Material.Jade).Draw(canvas, Shapes.Square(new SKPoint(box.MidX, box.MidY - 5), 38));
        Theme.PlainWords.Draw(canvas, $"{step}", Shapes.Box(box.MidX, box.MidY + 12, 50, 19));
    });

    /// <summary>The game finds it by its multipliers, as "2Xto5X1".</summary>
    private GameObject Pagoda(JsonNode multipliers, Material tiles) =>
        Prop(Range(multipliers).Replace(" ", "") + "1", 160, 170, (canvas, box) =>
    {
        // The pagoda is centred at y 68 and ends at 124, just below the top edge of the plate,
        // which spans 123 to 157 and is drawn over it.
        Treasures.DrawPagoda(canvas, Shapes.Box(box.MidX, 68, 112, 112), tiles);
        var plate = Shapes.Box(box.MidX, 140, 136, 34);
        Plaque.DrawDark(canvas, plate, Theme.Cabinet.Cut, Material.Gold, 3, tiles);
        Theme.PlainWords.Draw(canvas, Range(multipliers), SKRect.Inflate(plate, -12, -9));
    });

    private void BuildEffects()
    {
        // Puts the shared prefix before each name, so the calls below list only what differs.
        void Add(string name, params ReadOnlySpan<ParticleData> emitters) =>
            Effect("rovav__vorozavada__particle__prefab__" + name, emitters);
        Add("bonusappear", Sparks("#ffb040", 8, 60));
        Add("bonusboom", Burst("#ff9020", 22));
        Add("remain_reset", Sparks("#ffd060", 24, 170));
        Add("flybonus", Sparks("#ff70e0", 8, 90));
        Add("collectbar_leftboom", Sparks("#ff70e0", 14, 50));
        Add("collectbar_add", Sparks("#ffd060", 10, 20));
        Add("collectbar_unlock", Sparks("#ffe090", 44, 520));
        Add("collectbar_win", Glitter(540, 50, 60), CoinFountain());
        Add("map_yuanbao", Burst("#ffd040", 24), CoinFountain(14));
        foreach (var (name, hex, _) in Pagodas)
        {
            // Three volleys start at 0, .6 and 1.2 seconds and the emitter lasts 1.3, which is .1
            // beyond the last. A single volley gives a duration of .1. The higher speed also
            // lengthens the life, to between .58 and 1.05.
            Add($"map_{name}_firework", Sparks(hex, 50, 30, speed: 420, volleys: 3));
            Add($"map_{name}", Burst(hex, 30));
        }
    }

    /// <summary>Sparks that start along a width, fly apart and die away.</summary>
    private ParticleData Sparks(string color, int count, float width, float speed = 150, int volleys = 1) =>
        new("sparks")
        {
            Sprite = Burst(color).Sprite,
            Bursts = [.. Enumerable.Range(0, volleys)
                .Select(volley => new System.Numerics.Vector2(volley * .6f, count))],
            Duration = volleys * .6f - .5f,
            Life = new(.3f + speed / 1500, .35f + speed / 600),
            Area = new(width, 30),
            Speed = new(speed * .5f, speed),
            Drag = 2,
            Scale = new(.3f, .7f),
            ScaleOverLife = [1, .8f, 0],
            ColorOverLife = [Color.White, Color.Parse(color), Color.Parse(color)],
        };
}
