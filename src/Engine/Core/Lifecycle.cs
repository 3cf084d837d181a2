/*
 * Turns the visibility of objects and the switches of components into lifecycle calls. Refresh
 * compares what a component should be with its flags, makes the calls for the difference and
 * registers it for the updates that its class overrides. New components wait in a queue for
 * RunStarts, and objects to be destroyed wait in a list for RunDestroys; Loop calls both, and the
 * update runs between them, in a fixed order each step. The state is static, so Reset must empty
 * it between worlds. Component calls go through Guard, so one that throws is logged and the rest
 * go on.
 */
using System.Reflection;

namespace Rovav.Engine;

/// <summary>Runs the components' calls in their order; see <see cref="Component"/>.</summary>
internal static class Lifecycle
{
    /// <summary>
    /// Reset leaves this filled, since what a class overrides doesn't depend on the world.
    /// </summary>
    private static readonly Dictionary<Type, UpdateKinds> KindsByType = [];
    /// <summary>
    /// Can hold a component twice: enabled, disabled and enabled again before its start, it is
    /// queued two times, and RunStarts skips the second.
    /// </summary>
    private static readonly Queue<Component> Unstarted = new();
    private static readonly UpdateList Updates = new(component => component.OnUpdate());
    private static readonly UpdateList LateUpdates = new(component => component.OnLateUpdate());
    private static readonly UpdateList FixedUpdates = new(component => component.OnFixedUpdate());
    private static readonly List<EngineObject> Dying = [];
    private static double _fixedTime;

    [Flags]
    private enum UpdateKinds
    {
        None = 0,
        Update = 1,
        Late = 2,
        Fixed = 4,
    }

    public static void Reset()
    {
        Unstarted.Clear();
        Updates.Clear();
        LateUpdates.Clear();
        FixedUpdates.Clear();
        Dying.Clear();
        _fixedTime = 0;
    }

    /// <summary>Brings a component into the state that its object's visibility and its own switch ask for.</summary>
    public static void Refresh(Component component)
    {
        bool visible = component.GameObject.IsVisible && !component.IsDestroyed;
        // The component's own switch isn't asked here: a disabled one on a visible object is
        // created, but not enabled.
        if (visible && !component.IsCreated)
        {
            // Set before the call, so that a Refresh from within OnCreate doesn't create it again.
            component.IsCreated = true;
            Register(component);
            Guard.Run(component, static live => live.OnCreate());
        }
        // The creation call may have hidden or removed the component.
        bool active = component.GameObject.IsVisible && !component.IsDestroyed && component.Enabled;
        if (active == component.IsActive)
        {
            return;
        }
        // Set before the calls below, so that a nested Refresh compares with the new state.
        component.IsActive = active;
        if (active)
        {
            Guard.Run(component, static live => live.OnEnable());
            if (!component.IsStarted)
            {
                Unstarted.Enqueue(component);
            }
        }
        else
        {
            Guard.Run(component, static live => live.OnDisable());
            // Switching off only the component leaves its routines running; hiding its object ends
            // them.
            if (!component.GameObject.IsVisible)
            {
                Routines.StopAll(component);
            }
        }
    }

    private static void Register(Component component)
    {
        var kinds = KindsOf(component.GetType());
        if ((kinds & UpdateKinds.Update) != 0)
        {
            Updates.Add(component);
        }
        if ((kinds & UpdateKinds.Late) != 0)
        {
            LateUpdates.Add(component);
        }
        if ((kinds & UpdateKinds.Fixed) != 0)
        {
            FixedUpdates.Add(component);
        }
    }

    /// <summary>Thousands of pictures never override an update; they cost nothing each frame.</summary>
    private static UpdateKinds KindsOf(Type type)
    {
        // Reflection runs once per class; later components of it take the stored answer.
        if (!KindsByType.TryGetValue(type, out var kinds))
        {
            kinds = (Overrides(nameof(Component.OnUpdate)) ? UpdateKinds.Update : 0)
                | (Overrides(nameof(Component.OnLateUpdate)) ? UpdateKinds.Late : 0)
                | (Overrides(nameof(Component.OnFixedUpdate)) ? UpdateKinds.Fixed : 0);
            KindsByType[type] = kinds;
        }
        return kinds;

        // An override in any class between Component and this type counts, since the lookup gives
        // the most derived declaration.
        bool Overrides(string method) =>
            type.GetMethod(method, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, [])
                ?.DeclaringType != typeof(Component);
    }

    /// <summary>First-frame calls; those added meanwhile follow in the same frame.</summary>
    public static void RunStarts()
    {
        while (Unstarted.TryDequeue(out var component))
        {
            // It may have been disabled or destroyed while it waited. Once enabled again, it is
            // queued anew.
            if (component.IsActive && !component.IsStarted)
            {
                component.IsStarted = true;
                Guard.Run(component, static live => live.OnStart());
            }
        }
    }

    public static void RunUpdates() => Updates.Run();

    public static void RunLateUpdates() => LateUpdates.Run();

    public static void RunFixedUpdates(double seconds)
    {
        // The rest carries over to the next call. With a FixedDelta of 0.02, 0.05 seconds give two
        // runs and leave 0.01.
        for (_fixedTime += seconds; _fixedTime >= Time.FixedDelta; _fixedTime -= Time.FixedDelta)
        {
            FixedUpdates.Run();
        }
    }

    public static void DestroyLater(EngineObject target)
    {
        // Contains compares by reference, so a second request in the same frame adds nothing.
        if (!target.IsDestroyed && !Dying.Contains(target))
        {
            Dying.Add(target);
        }
    }

    public static void RunDestroys()
    {
        // Destruction calls may destroy more.
        for (int index = 0; index < Dying.Count; index++)
        {
            if (Dying[index] is GameObject gameObject)
            {
                DestroyNow(gameObject);
            }
            else
            {
                DestroyNow((Component)Dying[index]);
            }
        }
        // Cleared only after the loop, which reads Count anew each round and so reaches what was
        // added meanwhile.
        Dying.Clear();
    }

    public static void DestroyNow(GameObject target)
    {
        if (target.IsDestroyed)
        {
            return;
        }
        target.IsDying = true;
        // A copy, because each destroyed component detaches itself from the list being walked.
        foreach (var component in target.Components.ToArray())
        {
            DestroyNow(component);
        }
        foreach (var child in target.Children.ToArray())
        {
            DestroyNow(child);
        }
        Tween.KillAll(target);
        // Comes last, so that the object still compares unequal to null while its components and
        // children are being destroyed.
        target.MarkDestroyed();
    }

    public static void DestroyNow(Component target)
    {
        // IsDying stops a second pass when OnDisable or OnDestroy destroys the same component
        // again.
        if (target.IsDestroyed || target.IsDying)
        {
            return;
        }
        target.IsDying = true;
        if (target.IsActive)
        {
            target.IsActive = false;
            Guard.Run(target, static live => live.OnDisable());
        }
        // One whose object was never visible had no OnCreate, so it gets no OnDestroy either.
        if (target.IsCreated)
        {
            Guard.Run(target, static live => live.OnDestroy());
        }
        target.MarkDestroyed();
        target.GameObject.Detach(target);
        Routines.StopAll(target);
        DelayedCalls.Cancel(target, null);
        Tween.KillAll(target);
    }
}
