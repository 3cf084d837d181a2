using System.Numerics;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Rovav.Engine;

/// <summary>How an emitter behaves. Ranges are (least, most); each particle draws its own value.</summary>
public sealed class ParticleData(string name) : IAsset
{
    private ParticleData()
        : this("")
    {
    }

    public string Name { get; } = name;

    public Sprite? Sprite { get; init; }

    public bool AddsLight { get; init; } = true;

    /// <summary>Particles a second while emitting.</summary>
    public float Rate { get; init; }

    /// <summary>Particles at once, each as (seconds from the start, count).</summary>
    public IReadOnlyList<Vector2> Bursts { get; init; } = [];

    /// <summary>Seconds of emitting; then it starts again, or stops and lets the particles live out.</summary>
    public float Duration { get; init; } = 1;

    public bool Loops { get; init; }

    public int MostAlive { get; init; } = 300;

    /// <summary>Seconds.</summary>
    public Vector2 Life { get; init; } = Vector2.One;

    /// <summary>Particles start anywhere in this ellipse around the emitter, or in this box.</summary>
    public Vector2 Area { get; init; }

    public bool IsBox { get; init; }

    /// <summary>Degrees, counter-clockwise from the right; a range of 360 goes all ways.</summary>
    public Vector2 Direction { get; init; } = new(0, 360);

    /// <summary>Units a second.</summary>
    public Vector2 Speed { get; init; }

    /// <summary>Units a second, gained each second.</summary>
    public Vector2 Gravity { get; init; }

    /// <summary>Share of the speed lost each second.</summary>
    public float Drag { get; init; }

    /// <summary>Times the picture's own size.</summary>
    public Vector2 Scale { get; init; } = Vector2.One;

    /// <summary>
    /// By what the scale is multiplied over the life: evenly spaced values with straight lines between them.
    /// </summary>
    public IReadOnlyList<float> ScaleOverLife { get; init; } = [1];

    /// <summary>The picture's tint and opacity over the life, evenly spaced.</summary>
    public IReadOnlyList<Color> ColorOverLife { get; init; } = [Color.White, Color.White with { A = 0 }];

    /// <summary>Degrees at the start.</summary>
    public Vector2 Rotation { get; init; }

    /// <summary>Degrees a second.</summary>
    public Vector2 Spin { get; init; }

    public static ParticleData Reference(string key) => new(key);

    public static ParticleData Read(string name, JsonElement json)
    {
        var data = new ParticleData(name);
        foreach (var (property, value) in PropertySet.Of(typeof(ParticleData)).Read(json))
        {
            property.SetValue(data, value);
        }
        return data;
    }

    public JsonObject Write()
    {
        var json = new JsonObject();
        PropertySet.Write(json, PropertySet.Of(typeof(ParticleData)).Capture(this));
        return json;
    }
}
