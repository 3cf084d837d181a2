/// <summary>
/// A whole effect. It sits on the root, so moving or destroying its object takes every emitter along.
/// </summary>
public sealed class ParticleEffect : Component
{
    public IEnumerable<Particles> Emitters => GameObject.GetInChildren<Particles>();

    /// <summary>The seconds that its longest-lived particle may live.</summary>
    public float Lifetime => Emitters.Max(emitter => emitter.Data?.Life.Y) ?? 0;

    /// <summary>Emits from the beginning.</summary>
    public void Play()
    {
        foreach (var emitter in Emitters)
        {
            emitter.Play();
        }
    }

    /// <param name="clear">Remove the living particles too; else they live out.</param>
    public void Stop(bool clear = false)
    {
        foreach (var emitter in Emitters)
        {
            emitter.Stop(clear);
        }
    }
}
