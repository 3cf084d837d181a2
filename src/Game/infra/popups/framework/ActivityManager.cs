using VELKRovav;

namespace VELKPopup;

/// <summary>
/// Shows queued popups one at a time while the open machine's reels pause. Names take turns as they were first queued;
/// within a name the one pushed last comes first. What is shown must call <see cref="OnActivityClosed"/> when it
/// closes.
/// </summary>
public class ActivityManager : Component
{
    private readonly Dictionary<string, Stack<Activity>> activityContainer = [];
    private readonly Queue<string> activityQueue = new();
    private Stack<Activity>? cur_Stack;
    private State _state;

    public enum State
    {
        Ready = 0,
        Push = 1,
        Pop = 2,
    }

    public static ActivityManager? Instance { get => field.OrNull(); private set; }

    protected override void OnCreate() => Instance = this;

    protected override void OnDestroy()
    {
        if (ReferenceEquals(Instance, this))
        {
            Instance = null;
        }
    }

    public void QueuePush(Activity activity)
    {
        if (!activityContainer.TryGetValue(activity._Name, out var stack))
        {
            activityContainer[activity._Name] = stack = new Stack<Activity>();
            activityQueue.Enqueue(activity._Name);
        }
        stack.Push(activity);
        OnUpdate();
    }

    protected override void OnUpdate()
    {
        if (_state == State.Ready && activityContainer.Count > 0)
        {
            ShowNext();
        }
    }

    public void OnActivityClosed()
    {
        if (cur_Stack is { Count: 0 })
        {
            activityContainer.Remove(activityQueue.Dequeue());
            cur_Stack = null;
        }
        _state = State.Ready;
        if (activityContainer.Count > 0)
        {
            ShowNext();
        }
        else
        {
            OpenMachine.SetPopupState(false);
        }
    }

    private void ShowNext()
    {
        OpenMachine.SetPopupState(true);
        if (cur_Stack is null or { Count: 0 })
        {
            cur_Stack = activityContainer[activityQueue.Peek()];
        }
        _state = State.Pop;
        try
        {
            cur_Stack.Pop().OnCreate();
        }
        catch (Exception error)
        {
            // What doesn't open will never tell that it has closed.
            LumexDebug.LogException(error);
            OnActivityClosed();
            return;
        }
        // Another popup may have let the reels go meanwhile. This one may have closed again.
        if (_state == State.Pop)
        {
            OpenMachine.SetPopupState(true);
        }
    }
}
