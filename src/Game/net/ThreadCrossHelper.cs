/*
 * Carries work from other threads to the main thread. ExecuteOnMainThread notes an action and its
 * due time in a list under a lock; OnUpdate takes out what is due and runs it. Create has to come
 * first, since Instance is null until the component exists and again after its end.
 */
namespace Common;

/// <summary>Runs actions from any thread on the main thread, after a delay if wanted.</summary>
public sealed class ThreadCrossHelper : Component
{
    private readonly Lock _gate = new();
    private readonly List<DelayedItem> actionList = [];
    private static ThreadCrossHelper? _instance;

    public static ThreadCrossHelper? Instance => _instance.OrNull();

    /// <summary>Adds it to the game manager's object, once.</summary>
    public static void Create()
    {
        if (Instance is null)
        {
            GameManager.Instance!.Add<ThreadCrossHelper>();
        }
    }

    public void ExecuteOnMainThread(Action action, float delay = 0)
    {
        lock (_gate)
        {
            actionList.Add(new DelayedItem(action, Time.RealNow + delay));
        }
    }

    protected override void OnCreate() => _instance = this;

    protected override void OnUpdate()
    {
        List<DelayedItem> due;
        lock (_gate)
        {
            if (actionList.Count == 0)
            {
                return;
            }
            due = actionList.FindAll(item => item.Time <= Time.RealNow);
            actionList.RemoveAll(item => item.Time <= Time.RealNow);
        }
        // Runs outside the lock, so a slow action doesn't hold up threads that want to add one.
        // What an action itself adds goes into actionList and waits for a later update.
        foreach (var item in due)
        {
            // Caught one by one, so that a failing action doesn't keep the rest of the due ones,
            // already off the list, from running.
            try
            {
                item.CurrentAction();
            }
            catch (Exception error)
            {
                LumexDebug.LogException(error);
            }
        }
    }

    protected override void OnDestroy() => _instance = null;

    private readonly record struct DelayedItem(Action CurrentAction, double Time);
}
