namespace Rovav.Engine;

/// <summary>
/// A small state machine: a change of an integer ("popup" = 1) plays the clip of that name and value on the template's
/// children.
/// </summary>
public sealed class Animator : Component
{
    private readonly Dictionary<string, int> _integers = [];

    public int GetInteger(string name) => _integers.GetValueOrDefault(name);

    public void SetInteger(string name, int value) => _integers[name] = value;

    /// <summary>Plays a state by its name, whatever the integers say.</summary>
    public void Play(string state)
    {
    }
}
