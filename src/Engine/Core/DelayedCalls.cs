/*
 * Holds calls in one list until game time reaches their due time, then runs them through Guard. An
 * action may itself add or cancel calls: Add appends, and Cancel only marks. Run removes marked
 * entries after its loop, so indexes stay valid during it.
 */
namespace Rovav.Engine;

/// <summary>Calls that wait for their time, by owner and name; game time.</summary>
internal static class DelayedCalls
{
    private static readonly List<Call> Pending = [];

    private sealed class Call(EngineObject owner, string name, Action action, double due, float interval)
    {
        public EngineObject Owner { get; } = owner;
        public string Name { get; } = name;
        public Action Action { get; } = action;
        public double Due { get; set; } = due;
        public float Interval { get; } = interval;
        /// <summary>
        /// Run passes over a call in the step that added it, so even a delay of 0 waits for a later
        /// step.
        /// </summary>
        public int AddedIn { get; } = Time.StepCount;
        public bool IsCancelled { get; set; }
    }

    public static void Add(EngineObject owner, string name, Action action, float seconds, float interval)
    {
        if (!owner.IsDestroyed)
        {
            Pending.Add(new Call(owner, name, action, Time.Now + seconds, interval));
        }
    }

    public static void Cancel(EngineObject owner, string? name)
    {
        foreach (var call in Pending)
        {
            if (ReferenceEquals(call.Owner, owner) && (name is null || call.Name == name))
            {
                call.IsCancelled = true;
            }
        }
    }

    public static void Run()
    {
        if (Pending.Count == 0)
        {
            return;
        }
        // Taken before the loop, so calls that an action adds are left for a later Run.
        int count = Pending.Count;
        for (int index = 0; index < count; index++)
        {
            var call = Pending[index];
            if (call.IsCancelled || call.AddedIn == Time.StepCount || call.Due > Time.Now + 1e-6)
            {
                continue;
            }
            // Settled before the action runs, so a Cancel from inside it holds. The next time
            // counts from the last due time, so lateness doesn't add up: due at 2.0 with an
            // interval of 0.5 and run at 2.1, it is next due at 2.5.
            if (call.Interval > 0)
            {
                call.Due += call.Interval;
            }
            else
            {
                call.IsCancelled = true;
            }
            if (!call.Owner.IsDestroyed)
            {
                Guard.Run(call.Action, call.Owner);
            }
        }
        Pending.RemoveAll(call => call.IsCancelled || call.Owner.IsDestroyed);
    }

    public static void Reset() => Pending.Clear();
}
