using Rovav.Content.Art;
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.DailyTasks;

/// <summary>The stuff of a star chart: midnight enamel spangled with stars, gold rims and slips of paper.</summary>
internal static class DailyTaskStyle
{
    private const string Tick = "M0 56L16 38L38 60L84 0L100 16L39 100Z";

    public static readonly Material Midnight =
        Material.Enamel("#04061e", "#0c1448", "#18267c", "#2c44b4", "#5c7ce8", "#b4c8ff");
    public static readonly Material Berry =
        Material.Enamel("#1c0420", "#440a4c", "#741680", "#a82cb0", "#dc64d8", "#f8c0f4");

    public static readonly Lettering Heading =
        new(Fonts.Righteous, new SolidStyle(Material.Pearl with { FaceTone = .8f })
        {
            Bevel = 3,
            OutlineWidth = 8,
            OutlineColor = Midnight.Darkest,
            Depth = 5,
        });

    public static readonly Lettering Golden = new(
        Fonts.Righteous,
        new SolidStyle(Material.PolishedGold) { Bevel = 7, Rim = Berry, RimWidth = 6, OutlineWidth = 5, Depth = 8 })
    { Spacing = .08f };

    public static readonly TextStyle Moonlit = TextStyle.Button with { Bottom = "#cfdcff", OutlineColor = "#060a30" };
    public static readonly TextStyle Ink = new(TextStyle.House, 34) { Color = "#252a6c" };

    public static void DrawNight(SKCanvas canvas, SKSize size)
    {
        float moon = Math.Min(size.Width, size.Height);
        new Scenery(canvas, size)
            .Sky("#03041a", "#0a1250", "#242a8c", "#6a3aa4", "#e884a8")
            .Glow(.3f, .3f, .4f, "#4058a0ff")
            .Stars(320, 5, .85f)
            .Paint((_, all) => Layers.Faded(canvas, .55f, () => DrawConstellations(canvas, all, 12)))
            .Paint((_, all) =>
                Rays.DrawGlow(canvas, new SKPoint(all.MidX, all.Bottom), moon, SKColor.Parse("#40ffb0c0")))
            .Cloud(.12f, .86f, .42f, "#8a7cd8", "#342c84")
            .Cloud(.88f, .88f, .46f, "#9a80dc", "#3a2c88")
            .Hills(.93f, .05f, 4, "#1c1a60", "#070824")
            .Vignette("#70000014");
    }

    /// <summary>A field of enamel with small stars, in a gold rim with a large one in each corner.</summary>
    public static void DrawBoard(SKCanvas canvas, SKRect box, Material cloth)
    {
        Plaque.Draw(canvas, box, Cuts.Round(28), Material.Gold, 8, () => FillWithStars(canvas, box, cloth));
        using var line = Shapes.RoundRectangle(box.Shrink(17), 16);
        using var thread = Paints.Stroke(Material.Gold.ColorAt(.7f).Fade(.55f), 1.5f);
        canvas.DrawPath(line, thread);
        foreach (var corner in box.Shrink(15).Corners())
        {
            DrawStar(canvas, Shapes.Square(corner, 19));
        }
    }

    public static void FillWithStars(SKCanvas canvas, SKRect box, Material cloth)
    {
        using var ground = Paints.VerticalGradient(
            box.Top, box.Bottom, cloth.ColorAt(.48f), cloth.ColorAt(.3f), cloth.ColorAt(.14f));
        canvas.DrawRect(box, ground);
        var random = new Random(3);
        for (int star = 0; star < box.Width * box.Height / 2600; star++)
        {
            var place = new SKPoint(box.Left + random.NextSingle() * box.Width,
                box.Top + random.NextSingle() * box.Height);
            using var shape = Shapes.FromSvg(Shapes.Star,
                Shapes.Square(place, 2 + 7 * MathF.Pow(random.NextSingle(), 3)));
            using var paint = Paints.Fill(cloth.ColorAt(.9f).Fade(.12f + .25f * random.NextSingle()));
            canvas.DrawPath(shape, paint);
        }
    }

    public static void DrawStar(SKCanvas canvas, SKRect box, Material? metal = null)
    {
        using var star = Shapes.FromSvg(Shapes.Star, box);
        Solid.Draw(canvas, star,
            new SolidStyle(metal ?? Material.Gold) { Bevel = box.Width * .16f, OutlineWidth = 1 + box.Width * .025f });
    }

    public static void DrawTick(SKCanvas canvas, SKRect box)
    {
        using var tick = Shapes.FromSvg(Tick, box);
        float unit = box.Width / 100;
        Solid.Draw(canvas, tick,
            new SolidStyle(Material.Emerald)
            {
                Bevel = 9 * unit, Rim = Material.Pearl, RimWidth = 3 * unit, OutlineWidth = 2,
            });
    }

    /// <summary>A ruled slip of paper, pinned up by a star.</summary>
    public static void DrawSlip(SKCanvas canvas, SKRect box)
    {
        using var sheet = Shapes.Stretch("M1 3Q50 -2 99 2L100 88Q98 98 95 99Q50 96 0 100Z", box);
        Shadow.Draw(canvas, sheet, 5);
        using var paper = Paints.VerticalGradient(box.Top, box.Bottom, SKColor.Parse("#fffaf0"),
            SKColor.Parse("#ecdcc0"));
        canvas.DrawPath(sheet, paper);
        using var rule = Paints.Stroke(SKColor.Parse("#245868c8"), 1.5f);
        for (float y = box.Top + 30; y < box.Bottom - 10; y += 28)
        {
            canvas.DrawLine(box.Left + 16, y, box.Right - 16, y, rule);
        }
        DrawStar(canvas, Shapes.Square(new SKPoint(box.Left + 16, box.Top + 13), 15), Material.Ruby);
    }

    public static void DrawSign(SKCanvas canvas, SKRect box, string words, Material color)
    {
        Plaque.DrawGlossy(canvas, box, Cuts.Pointed(box.Height * .4f), Material.Gold, 5, color);
        Heading.DrawByInk(canvas, words,
            Shapes.Box(box.MidX, box.MidY, box.Width - box.Height * 1.2f, box.Height * .44f));
    }

    /// <summary>The title under a shooting star.</summary>
    public static void DrawLogo(SKCanvas canvas, SKRect box)
    {
        using var tail = Shapes.Stretch("M0 96Q30 -6 100 8L97 62Q40 20 0 96Z", new SKRect(
            box.Left + box.Width * .03f, box.Top + box.Height * .06f, box.Left + box.Width * .84f,
            box.Top + box.Height * .56f));
        using var glow = Paints.Soft(SKColor.Parse("#b070d8ff"), 6);
        canvas.DrawPath(tail, glow);
        Piece.Draw(canvas, tail, Material.Aqua, 5);
        var head = Shapes.Square(new SKPoint(box.Left + box.Width * .84f, box.Top + box.Height * .27f),
            box.Height * .26f);
        Layers.Turned(canvas, head.Center(), 14, () => DrawStar(canvas, head));
        Heading.DrawByInk(canvas, "STAR",
            Shapes.Box(box.MidX - box.Width * .02f, box.Top + box.Height * .28f, box.Width * .5f, box.Height * .33f));
        Golden.DrawByInk(canvas, "ERRANDS",
            Shapes.Box(box.MidX, box.Top + box.Height * .72f, box.Width * .94f, box.Height * .4f));
    }

    /// <summary>The emblem of the lobby's tile.</summary>
    public static void DrawEmblem(SKCanvas canvas, SKRect box)
    {
        DrawStar(canvas, box.Shrink(3));
        DrawTick(canvas, Shapes.Box(box.MidX + 3, box.MidY + 1, box.Width * .46f, box.Height * .42f));
    }

    private static void DrawConstellations(SKCanvas canvas, SKRect area, int count)
    {
        var random = new Random(11);
        using var line = Paints.Stroke(SKColor.Parse("#70a8c0ff"), 1.2f);
        for (int figure = 0; figure < count; figure++)
        {
            var star = new SKPoint(area.Width * (figure + random.NextSingle()) / count,
                area.Height * .75f * random.NextSingle());
            for (int step = 0; step < 4; step++)
            {
                var next = star.Around(40 + 40 * random.NextSingle(), random.NextSingle() * 3.4f - 1.2f);
                canvas.DrawLine(star, next, line);
                Rays.DrawSparkle(canvas, next, 7 + 6 * random.NextSingle());
                star = next;
            }
        }
    }
}
