/*
 * Builds the benchmark's scene from engine objects: a background, a masked window of symbols,
 * swinging figures, particle emitters, labels and a counter. The constructor creates everything
 * once. For each frame Change moves the symbols and sets the counter, and must come before
 * Loop.Frame and Renderer.Draw for them to show that frame. Figures and particles aren't touched
 * by Change and rely on the loop's time.
 */
using System.Numerics;
using Rovav.Engine;

namespace Rovav.Benchmarks;

/// <summary>The scene of engine objects.</summary>
internal sealed class EngineScene
{
    private readonly GameObject[] _symbols = new GameObject[BenchmarkArt.Symbols];
    private readonly Text _counter;

    public EngineScene(BenchmarkArt art)
    {
        var root = new GameObject("root");
        root.Add<Canvas>();
        var font = new FontAsset("bench") { Typeface = art.Typeface };
        Add<Image>(root, 0, 0, 1280, 720).Sprite = new Sprite("background", art.Background);

        var window = new GameObject("window", root) { Size = new Vector2(750, 450) };
        window.Add<RectMask>();
        // One sprite serves all the symbols and the figures' parts.
        var symbol = new Sprite("symbol", art.Symbol);
        for (int i = 0; i < _symbols.Length; i++)
        {
            var image = Add<Image>(window, 0, 0, BenchmarkArt.SymbolSize, BenchmarkArt.SymbolSize);
            image.Sprite = symbol;
            _symbols[i] = image.GameObject;
        }

        // The ten figures share this data, and each gets its own component to play it.
        var figure = CreateFigure(symbol);
        for (int i = 0; i < BenchmarkArt.Figures; i++)
        {
            var place = PlaceOfFigure(i);
            var shown = Add<Figure>(root, place.X, place.Y, 100, 100);
            shown.Data = figure;
            shown.SetAnimation(0, "swing", loop: true);
        }

        var sparks = new ParticleData("sparks")
        {
            Sprite = new Sprite("spark", art.Spark),
            Rate = BenchmarkArt.ParticlesOfEach,
            MostAlive = BenchmarkArt.ParticlesOfEach,
            Loops = true,
            Speed = new Vector2(50, 300),
            ColorOverLife = [Color.White, Color.Parse("#ff8020"), Color.Parse("#ff802000")],
        };
        for (int i = 0; i < BenchmarkArt.Emitters; i++)
        {
            // The emitters stand 200 apart, from -500 to 500.
            Add<Particles>(root, i * 200 - 500, 0, 10, 10).Data = sparks;
        }

        for (int i = 0; i < BenchmarkArt.Texts; i++)
        {
            var place = PlaceOfText(i);
            var text = Add<Text>(root, place.X, place.Y, 180, 40);
            (text.Value, text.Font, text.FontSize, text.OutlineWidth) = ("Label " + i, font, 28, 2);
        }
        _counter = Add<Text>(root, 0, 280, 800, 90);
        (_counter.Font, _counter.FontSize, _counter.OutlineWidth) = (font, 72, 3);
        (_counter.GradientTop, _counter.GradientBottom) = (Color.White, Color.Parse("#ffa020"));
    }

    /// <summary>
    /// Five columns and five rows, 150 apart. Each frame adds 20 to y, which wraps after 750, the
    /// height of five rows. Symbol 7 is at (0, -225) in frame 0 and at (0, -375) in frame 30, where
    /// it has just wrapped. The jump lies beyond the window's edges at -225 and 225, so it isn't
    /// seen.
    /// </summary>
    public static Vector2 PlaceOfSymbol(int index, int frame) =>
        new(index % 5 * 150 - 300, (index / 5 * 150 + frame * 20) % 750 - 375);

    public static Vector2 PlaceOfFigure(int index) => new(index * 120 - 540, -290);

    /// <summary>
    /// Even numbers go left and odd ones right, in seven rows. Whole division puts 4 and 5 in the
    /// same row: text 5 is at (530, -60).
    /// </summary>
    public static Vector2 PlaceOfText(int index) => new(index % 2 * 1060 - 530, index / 2 * 60 - 180);

    public void Change(int frame)
    {
        for (int i = 0; i < _symbols.Length; i++)
        {
            _symbols[i].Position = PlaceOfSymbol(i, frame);
        }
        // The new string is made within the measured part of the frame, so it counts among the
        // engine's allocated bytes.
        _counter.Value = BenchmarkArt.Counter(frame);
    }

    private static FigureData CreateFigure(Sprite picture)
    {
        FigureMotion Swing(int part)
        {
            // Properties without a curve stay null.
            var curves = new FigureCurve?[FigureMotion.Properties];
            // This curve and the one for scale end on the values they start with, -20 and .5, so
            // the loop has no jump.
            curves[FigureMotion.Rotation] = new FigureCurve([0, 0, -20, .5f, 0, 20, 1, 0, -20]);
            curves[FigureMotion.ScaleX] = curves[FigureMotion.ScaleY] =
                new FigureCurve([0, 0, .5f, .5f, 0, .7f, 1, 0, .5f]);
            return new FigureMotion(part, curves);
        }
        // Parts and motions are both made from these numbers, so that each motion names a part
        // that exists. The parts sit at 0, 20 and 40.
        int[] parts = [.. Enumerable.Range(0, BenchmarkArt.FigureParts)];
        return new FigureData("figure")
        {
            Parts = [.. parts.Select(part => new FigurePart(picture, new Vector2(0, part * 20), false))],
            Animations =
                new Dictionary<string, FigureAnimation> { ["swing"] = new("swing", 2, [.. parts.Select(Swing)]) },
        };
    }

    /// <summary>
    /// Returns the component rather than its object, so that callers can set it up at once; the
    /// object is reached through GameObject.
    /// </summary>
    private static T Add<T>(GameObject parent, float x, float y, float width, float height)
        where T : Component, new() =>
        new GameObject(typeof(T).Name, parent) { Position = new Vector2(x, y), Size = new Vector2(width, height) }
            .Add<T>();
}
