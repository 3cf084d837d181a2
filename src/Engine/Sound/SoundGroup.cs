namespace Rovav.Engine;

/// <summary>Sources that fall silent together, such as all music. They play on meanwhile.</summary>
public sealed class SoundGroup
{
    private readonly HashSet<object> _silencers = new(ReferenceEqualityComparer.Instance);

    public bool IsSilent => _silencers.Count > 0;

    /// <param name="silencer">Who asks for it. The group is heard again when nobody wants it silent any more.</param>
    public void SetSilent(bool isSilent, object silencer)
    {
        if (isSilent ? _silencers.Add(silencer) : _silencers.Remove(silencer))
        {
            foreach (var source in Scenes.FindComponents<AudioSource>().Where(source => source.Group == this))
            {
                source.ApplyVolume();
            }
        }
    }
}
