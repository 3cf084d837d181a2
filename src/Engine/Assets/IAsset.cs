namespace Rovav.Engine;

/// <summary>What a package holds by key: sprites, fonts, templates, figures, particles, sounds, texts.</summary>
public interface IAsset
{
    string Name { get; }
}
