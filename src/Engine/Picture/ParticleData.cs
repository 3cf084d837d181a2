/*
 * Identifies an emitter's data by name alone; each Reference call makes a separate instance.
 */
namespace Rovav.Engine;

/// <summary>How an emitter behaves.</summary>
public sealed class ParticleData(string name) : IAsset
{
    public string Name { get; } = name;

    public static ParticleData Reference(string key) => new(key);
}
