/*
 * Moves and draws many small pictures that live for a short time. Each update ages and moves the
 * living ones, then Emit adds those that are due; Draw turns them into parallel arrays for a
 * single DrawAtlas call. The living are the first _count entries of _particles, in no lasting
 * order. Their positions count from the object's middle with y upwards, and Draw flips them for
 * the canvas. Move also works out _reach, on which GetBounds relies.
 */
using System.Numerics;
using SkiaSharp;

namespace Rovav.Engine;

/// <summary>An emitter in the middle of its object. Whole effects are templates with several.</summary>
public class Particles : Graphic
{
    private const int FewestSlots = 16;

    private static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);
    /// <summary>
    /// Drawn on first use and shared by emitters whose data has no sprite.
    /// </summary>
    private static readonly Lazy<Sprite> Dot = new(DrawDot);

    /// <summary>
    /// Grows but doesn't shrink; entries from _count on are leftovers that Add overwrites.
    /// </summary>
    private Particle[] _particles = [];
    private int _count;
    private float _time;
    /// <summary>
    /// Particles due but not yet added. The fraction carries over: a rate of 30 at 60 frames a
    /// second owes half a particle a frame, so one appears every second frame.
    /// </summary>
    private float _owed;
    /// <summary>
    /// How far from the middle anything may be drawn, as of the last Move.
    /// </summary>
    private float _reach;

    // What is drawn at once. They are longer than needed as a rule; the rest stays invisible.
    private SKRect[] _sources = [];
    private SKRotationScaleMatrix[] _places = [];
    private SKColor[] _colors = [];
    /// <summary>
    /// The image whose size fills _sources; null makes PrepareSlots fill them again.
    /// </summary>
    private SKImage? _sourcesOf;

    private struct Particle
    {
        public Vector2 Position;
        public Vector2 Velocity;
        public float Age;
        public float Life;
        public float Scale;
        public float Rotation;
        public float Spin;
    }

    public ParticleData? Data { get; set; }

    internal override void ForgetAssets() => Data = null;

    internal override void ListMissing(List<Sprite> missing) => Data?.Sprite?.ListIfMissing(missing);

    public bool PlaysAtStart { get; set; } = true;

    [Transient]
    public bool IsEmitting { get; private set; }

    /// <summary>Still emitting, or with particles alive.</summary>
    [Transient]
    public bool IsAlive => IsEmitting || _count > 0;

    /// <summary>Emits from the beginning; living particles stay.</summary>
    public void Play()
    {
        IsEmitting = true;
        (_time, _owed) = (0, 0);
    }

    /// <param name="clear">Remove the living particles too; else they live out.</param>
    public void Stop(bool clear = false)
    {
        IsEmitting = false;
        if (clear)
        {
            _count = 0;
        }
    }

    protected internal override void OnEnable()
    {
        // Removes what OnDisable left alive.
        _count = 0;
        if (PlaysAtStart)
        {
            Play();
        }
    }

    /// <summary>The living particles stay until it is seen again: if a popup has taken them along, they fade with it.</summary>
    protected internal override void OnDisable() => Stop();

    protected internal override void OnUpdate()
    {
        if (Data is not { } data || !IsAlive)
        {
            return;
        }
        // Moving comes first, so that a new particle is drawn once at its starting place with age
        // 0.
        Move(data, Time.Delta);
        if (IsEmitting)
        {
            Emit(data, Time.Delta);
        }
    }

    protected internal override SKRect? GetBounds(Vector2 size) => _count == 0
        ? SKRect.Empty
        : new SKRect(size.X / 2 - _reach, size.Y / 2 - _reach, size.X / 2 + _reach, size.Y / 2 + _reach);

    protected internal override void Draw(SKCanvas canvas, SKSize size, float opacity)
    {
        if (_count == 0 || Data is not { } data)
        {
            return;
        }
        var sprite = data.Sprite ?? Dot.Value;
        if (sprite.GetImage() is not { } image)
        {
            return;
        }
        PrepareSlots(image);
        // Units per image pixel, since the atlas measures in pixels: a sprite 50 wide with an
        // image of 100 pixels gives .5.
        float pixel = sprite.Size.X / image.Width;
        // The opacity goes into each particle's colour, which is why the paint below is plain
        // white at 1.
        var color = Color with { A = Math.Clamp(Color.A, 0, 1) * opacity };
        for (int index = 0; index < _count; index++)
        {
            ref var particle = ref _particles[index];
            // Stays below 1, as Move removes a particle once its age reaches its life, and Add
            // keeps life above 0.
            float share = particle.Age / particle.Life;
            float scale = particle.Scale * ValueAt(data.ScaleOverLife, share) * pixel;
            // Negated because Rotation is counter-clockwise, while a positive angle turns
            // clockwise on a canvas with y downwards.
            var (sin, cos) = MathF.SinCos(-particle.Rotation * MathF.PI / 180);
            (sin, cos) = (sin * scale, cos * scale);
            float halfWidth = image.Width / 2f;
            float halfHeight = image.Height / 2f;
            // Skia turns and scales around the image's top left corner. The last two values shift
            // it so that the image's middle lands on the particle.
            _places[index] = new SKRotationScaleMatrix(
                cos,
                sin,
                particle.Position.X - cos * halfWidth + sin * halfHeight,
                -particle.Position.Y - sin * halfWidth - cos * halfHeight);
            _colors[index] = (ColorAt(data.ColorOverLife, share) * color).ToSkia();
        }
        // DrawAtlas takes whole arrays, so slots left from a fuller frame must be emptied; a scale
        // of zero draws nothing.
        Array.Clear(_places, _count, _places.Length - _count);
        Array.Clear(_colors, _count, _colors.Length - _count);

        var paint = Paints.ForPicture(Color.White, Material, 1);
        if (data.AddsLight)
        {
            paint.BlendMode = SKBlendMode.Plus;
        }
        canvas.Translate(size.Width / 2, size.Height / 2);
        canvas.DrawAtlas(image, _sources, _places, _colors, SKBlendMode.Modulate, Smooth, paint);
    }

    private void Emit(ParticleData data, float seconds)
    {
        float before = _time;
        _time += seconds;
        // Counts only the part of the frame within Duration: with a duration of 1, a step from .9
        // to 1.1 owes for .1 seconds.
        _owed += data.Rate * Math.Min(seconds, Math.Max(0, data.Duration - before));
        // A burst at 0 belongs to the first frame.
        float from = before == 0 ? -1 : before;
        for (int index = 0; index < data.Bursts.Count; index++)
        {
            var burst = data.Bursts[index];
            // Open at the start and closed at the end, so a burst on the border of two frames
            // fires in the first only.
            if (burst.X > from && burst.X <= _time)
            {
                _owed += burst.Y;
            }
        }
        for (; _owed >= 1; _owed--)
        {
            // What exceeds MostAlive is still paid off, so no backlog bursts out when room
            // appears.
            if (_count < data.MostAlive)
            {
                Add(data);
            }
        }
        if (_time >= data.Duration)
        {
            // Without Loops this ends the emitting. With it, the time of 0 makes the next frame a
            // first one, and a burst at 0 fires again.
            IsEmitting = data.Loops;
            _time = 0;
        }
    }

    private void Add(ParticleData data)
    {
        if (_count == _particles.Length)
        {
            // Goes from 0 to 16, then doubles, so adding rarely copies.
            Array.Resize(ref _particles, Math.Max(FewestSlots, _count * 2));
        }
        var (sin, cos) = MathF.SinCos(Pick(data.Direction) * MathF.PI / 180);
        // The least life of .01 seconds keeps Draw from dividing by zero.
        _particles[_count++] = new Particle
        {
            Position = PickPlace(data),
            Velocity = new Vector2(cos, sin) * Pick(data.Speed),
            Life = Math.Max(.01f, Pick(data.Life)),
            Scale = Pick(data.Scale),
            Rotation = Pick(data.Rotation),
            Spin = Pick(data.Spin),
        };
    }

    private void Move(ParticleData data, float seconds)
    {
        // A drag of 2 over .1 seconds keeps .8 of the speed. The floor of 0 stops a long frame
        // from reversing it.
        float kept = MathF.Max(0, 1 - data.Drag * seconds);
        float farthest = 0;
        for (int index = 0; index < _count; index++)
        {
            ref var particle = ref _particles[index];
            particle.Age += seconds;
            if (particle.Age >= particle.Life)
            {
                // The last one takes the place, and its turn comes next.
                particle = _particles[--_count];
                index--;
                continue;
            }
            particle.Velocity = (particle.Velocity + data.Gravity * seconds) * kept;
            particle.Position += particle.Velocity * seconds;
            particle.Rotation += particle.Spin * seconds;
            // Squares compare just as well, so one root after the loop is enough.
            farthest = Math.Max(farthest, particle.Position.LengthSquared());
        }
        float size = (data.Sprite ?? Dot.Value).Size.Length() * Math.Max(data.Scale.X, data.Scale.Y);
        // Emit runs after this, so the area is included to make room for particles born in the
        // same frame. The picture's diagonal covers any rotation.
        _reach = MathF.Sqrt(farthest) + Math.Max(data.Area.X, data.Area.Y) + size;
    }

    private void PrepareSlots(SKImage image)
    {
        if (_places.Length < _count)
        {
            // The three arrays must be equally long for DrawAtlas. Taking the length of _particles
            // means new ones are needed only after that has grown.
            int slots = _particles.Length;
            (_places, _colors, _sources) = (new SKRotationScaleMatrix[slots], new SKColor[slots], new SKRect[slots]);
            // The new source rectangles are empty until filled.
            _sourcesOf = null;
        }
        if (_sourcesOf != image)
        {
            Array.Fill(_sources, SKRect.Create(image.Width, image.Height));
            _sourcesOf = image;
        }
    }

    private static float Pick(Vector2 range) => Chance.Between(range.X, range.Y);

    /// <summary>
    /// Both shapes are centred on the emitter and Area is their full size: a width of 100 gives
    /// places from -50 to 50.
    /// </summary>
    private static Vector2 PickPlace(ParticleData data)
    {
        if (data.IsBox)
        {
            return new Vector2(Chance.NextSingle() - .5f, Chance.NextSingle() - .5f) * data.Area;
        }
        // The root spreads them evenly over the area.
        float distance = MathF.Sqrt(Chance.NextSingle()) / 2;
        var (sin, cos) = MathF.SinCos(Chance.NextSingle() * MathF.Tau);
        return new Vector2(cos, sin) * distance * data.Area;
    }

    /// <summary>
    /// Needs at least one value. With three values a share of .25 gives place .5, halfway between
    /// the first and the second; a single value holds throughout.
    /// </summary>
    private static float ValueAt(IReadOnlyList<float> values, float share)
    {
        float place = share * (values.Count - 1);
        int index = (int)place;
        return index + 1 < values.Count ? float.Lerp(values[index], values[index + 1], place - index) : values[^1];
    }

    /// <summary>
    /// Works as ValueAt does, blending opacity along with the colour.
    /// </summary>
    private static Color ColorAt(IReadOnlyList<Color> values, float share)
    {
        float place = share * (values.Count - 1);
        int index = (int)place;
        return index + 1 < values.Count ? Color.Lerp(values[index], values[index + 1], place - index) : values[^1];
    }

    private static Sprite DrawDot()
    {
        const int size = 32;
        using var surface = SKSurface.Create(new SKImageInfo(size, size));
        using var paint = new SKPaint();
        paint.Shader = SKShader.CreateRadialGradient(
            new SKPoint(size / 2, size / 2),
            size / 2,
            [SKColors.White, SKColors.White.WithAlpha(90), SKColors.White.WithAlpha(0)],
            [0, .5f, 1],
            SKShaderTileMode.Clamp);
        surface.Canvas.DrawPaint(paint);
        // The snapshot is an image of its own and outlives the surface disposed here.
        return new Sprite("dot", surface.Snapshot());
    }
}
