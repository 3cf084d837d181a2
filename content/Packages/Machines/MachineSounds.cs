namespace Rovav.Content.Packages.Machines;

/// <summary>A machine's music and sounds.</summary>
/// <param name="sounds">The end of each key, an effect or song of data/sounds, and for effects the pitch.</param>
internal abstract class MachineSounds(string label, params (string File, string Sound, float Pitch)[] sounds) : Package(label)
{
    protected override bool HasAnimationTable => false;

    protected override void Build()
    {
        foreach (var (file, sound, pitch) in sounds)
        {
            Sound($"rovav__{PackageLabel.ToLowerInvariant()}__sounds__{file}", sound, pitch);
        }
    }
}
