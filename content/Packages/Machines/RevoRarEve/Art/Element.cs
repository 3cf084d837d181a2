using Rovav.Content.Art;
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.RevoRarEve;

/// <summary>One of the machine's two halves. Nearly everything in it is drawn once in each.</summary>
/// <param name="Name">As the game writes it in keys.</param>
/// <param name="Bright">The element itself: flames or crystals.</param>
/// <param name="Deep">The ground that it stands out from.</param>
/// <param name="Metal">What it is set in.</param>
/// <param name="Light">The colour of its glow.</param>
/// <param name="Icon">Its sign.</param>
internal sealed record Element(string Name, Material Bright, Material Deep, Material Metal, string Light, string Icon)
{
    public static readonly Element Fire = new(
        "fire",
        Material.Enamel("#400400", "#a01400", "#f04a00", "#ff9410", "#ffd040", "#fff8c0"),
        Material.Lacquer,
        Material.Gold,
        "#ff7a18",
        "fire");

    public static readonly Element Ice = new(
        "ice",
        Material.Enamel("#06184c", "#0c48a8", "#1c8ce8", "#58ccff", "#b0f0ff", "#ffffff"),
        Material.Sapphire,
        Material.Metal("#0c1c3c", "#34588c", "#6c9ccc", "#a8d0f0", "#d8f0ff", "#ffffff"),
        "#38b8ff",
        "snowflake");

    public static readonly Element[] Both = [Fire, Ice];

    public bool IsFire => this == Fire;

    /// <summary>The fire has the left of the screen, -1, and the ice its right, 1.</summary>
    public int Side => IsFire ? -1 : 1;

    public string Word => Name.ToUpperInvariant();

    public SKColor Glow => SKColor.Parse(Light);

    public Motif Sign => Motif.Icon(Icon, Bright.ColorAt(.9f));

    /// <summary>A tongue of flame or a shard, one unit long and pointing up from the origin.</summary>
    public string Spike => IsFire
        ? "M0 0C-.22 -.24 -.2 -.5 -.06 -.7C.02 -.82 .01 -.92 -.05 -1C.17 -.86 .27 -.42 0 0Z"
        : "M0 0L-.15 -.62L0 -1L.15 -.62Z";

    public Lettering Letters => new(Fonts.Righteous, new SolidStyle(Bright with { Horizon = .16f, FaceTone = .74f })
    {
        Rim = Deep.Darker(.12f),
        RimWidth = 6,
        Bevel = 6,
        OutlineWidth = 3,
        OutlineColor = Deep.Darkest,
        Depth = 6,
    })
    {
        Spacing = .07f,
    };

    /// <summary>Draws what lies left of a line in fire, and what lies right of it in ice.</summary>
    public static void DrawHalves(SKCanvas canvas, float x, Action<Element> draw)
    {
        const float far = 4000;
        foreach (var element in Both)
        {
            canvas.Save();
            canvas.ClipRect(SKRect.Create(element.IsFire ? x - far : x, -far, far, 2 * far));
            draw(element);
            canvas.Restore();
        }
    }

    /// <param name="lighter">How much brighter than usual it is, as a share of the material's ramp.</param>
    public SolidStyle SpikeStyle(float length, float lighter = 0) => new(Bright.Darker(-lighter))
    {
        Bevel = length * .13f,
        Profile = IsFire ? BevelProfile.Round : BevelProfile.Chiselled,
        OutlineWidth = 1.4f,
        OutlineColor = Bright.Darkest,
    };

    /// <param name="angle">Degrees clockwise from upright.</param>
    public void DrawSpike(SKCanvas canvas, SKPoint foot, float length, float angle, float lighter = 0)
    {
        using var spike = Shapes.Place(Spike, foot, length, angle);
        Solid.Draw(canvas, spike, SpikeStyle(length, lighter));
    }

    /// <summary>Long and short spikes all around a circle.</summary>
    public void DrawCorona(SKCanvas canvas, SKPoint center, float radius, float length, int count)
    {
        foreach (int index in Enumerable.Range(0, count).OrderByDescending(index => index % 2))
        {
            float angle = 360f * index / count;
            var foot = center.Around(radius - length * .52f, float.DegreesToRadians(angle - 90));
            DrawSpike(canvas, foot, length * (index % 2 == 0 ? 1 : .86f), angle, index % 2 == 0 ? .06f : -.1f);
        }
    }

    /// <summary>A glass ball with the element's sign in it: the symbol that its ladder counts.</summary>
    public void DrawOrb(SKCanvas canvas, SKPoint center, float radius)
    {
        float ball = radius * .74f;
        using var ring = Shapes.Ring(center, ball, ball * .88f);
        using var glass = Paints.RadialGradient(center, ball, Deep.ColorAt(.6f), Deep.ColorAt(.3f), Deep.ColorAt(.04f));
        Rays.DrawGlow(canvas, center, radius * 1.04f, Glow);
        DrawCorona(canvas, center, ball, radius * .56f, 20);
        canvas.DrawCircle(center, ball, glass);
        Piece.Draw(canvas, ring, Metal, ball * .06f);
        Sign.Draw(canvas, Shapes.Square(center, ball * .9f));
    }
}
