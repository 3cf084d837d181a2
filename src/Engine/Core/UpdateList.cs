namespace Rovav.Engine;

/// <summary>Components that want one kind of call each frame, in order of creation.</summary>
internal sealed class UpdateList(Action<Component> call)
{
    private readonly List<Component> _components = [];

    public void Add(Component component) => _components.Add(component);

    public void Clear() => _components.Clear();

    public void Run()
    {
        int dead = 0;
        // Components created meanwhile have had no first-frame call yet and wait for the next frame.
        int count = _components.Count;
        for (int index = 0; index < count && index < _components.Count; index++)
        {
            var component = _components[index];
            if (component.IsDestroyed)
            {
                dead++;
            }
            else if (component.IsActive && component.IsStarted)
            {
                try
                {
                    call(component);
                }
                catch (Exception error)
                {
                    Log.Error(error, component);
                }
            }
        }
        if (dead > 0)
        {
            _components.RemoveAll(component => component.IsDestroyed);
        }
    }
}
