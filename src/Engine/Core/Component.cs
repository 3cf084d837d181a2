using System.Collections;

namespace Rovav.Engine;

/// <summary>
/// A behaviour of a <see cref="GameObject"/>. Its life, in order:
/// <list type="number">
/// <item><see cref="OnCreate"/>: inside <c>Add</c> if the object is visible, else when it is first shown.</item>
/// <item><see cref="OnEnable"/>: each time it becomes active; right after creation the first time.</item>
/// <item><see cref="OnStart"/>: once, when everything added in that frame exists, before it is updated or drawn.</item>
/// <item><see cref="OnUpdate"/>, <see cref="OnLateUpdate"/>: each frame, in order of creation.</item>
/// <item><see cref="OnDisable"/>: each time it is hidden or switched off, and before destruction.</item>
/// <item><see cref="OnDestroy"/>: once, if it was ever created.</item>
/// </list>
/// An error in one of these calls is logged and ends that call only.
/// </summary>
public abstract class Component : EngineObject
{
    private bool _enabled = true;
    internal bool IsCreated;
    internal bool IsActive;
    internal bool IsStarted;
    internal bool IsDying;

    /// <summary>Stays readable after destruction, like every field of a removed component.</summary>
    [Transient]
    public GameObject GameObject { get; internal set; } = null!;

    /// <summary>Switched on by itself; it is active only while its object is visible too.</summary>
    public bool Enabled
    {
        get => _enabled;
        set
        {
            if (_enabled != value)
            {
                _enabled = value;
                Lifecycle.Refresh(this);
            }
        }
    }

    [Transient]
    public bool IsActiveAndEnabled => IsActive;

    protected internal virtual void OnCreate()
    {
    }

    protected internal virtual void OnEnable()
    {
    }

    protected internal virtual void OnStart()
    {
    }

    protected internal virtual void OnUpdate()
    {
    }

    protected internal virtual void OnLateUpdate()
    {
    }

    /// <summary>Fifty times per second of game time.</summary>
    protected internal virtual void OnFixedUpdate()
    {
    }

    protected internal virtual void OnDisable()
    {
    }

    protected internal virtual void OnDestroy()
    {
    }

    public T Add<T>()
        where T : Component, new() => GameObject.Add<T>();

    public T? Get<T>()
        where T : class => GameObject.Get<T>();

    /// <summary>
    /// Runs the steps at once up to their first wait; they end with this component or when its object is hidden.
    /// </summary>
    public Routine StartRoutine(IEnumerator steps) => Routines.Start(steps, this);

    public void StopRoutine(Routine? routine) => routine?.Stop();

    public void StopAllRoutines() => Routines.StopAll(this);

    /// <summary>
    /// Calls a method later, never inline: a delay of 0 means the next frame. Hiding the object doesn't stop it.
    /// </summary>
    public void CallLater(Action method, float seconds) =>
        DelayedCalls.Add(this, method.Method.Name, method, seconds, 0);

    /// <summary>The same for a call with arguments; <paramref name="name"/> is what cancels it.</summary>
    public void CallLater(string name, Action call, float seconds) => DelayedCalls.Add(this, name, call, seconds, 0);

    public void CallEvery(Action method, float delay, float interval) =>
        DelayedCalls.Add(this, method.Method.Name, method, delay, interval);

    /// <summary>Cancels all pending calls of that name on this component.</summary>
    public void CancelCalls(string name) => DelayedCalls.Cancel(this, name);

    public void CancelCalls() => DelayedCalls.Cancel(this, null);

    /// <summary>Removes the component at the end of the frame.</summary>
    public void Destroy() => Lifecycle.DestroyLater(this);

    public void DestroyNow() => Lifecycle.DestroyNow(this);

    internal void MarkDestroyed() => IsDestroyed = true;

    /// <summary>
    /// Called when the whole scene is gone. Singletons and listeners may hold a component long after that, and one
    /// picture keeps its package in memory.
    /// </summary>
    internal virtual void ForgetAssets()
    {
    }
}
