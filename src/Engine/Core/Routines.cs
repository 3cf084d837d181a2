/*
 * Keeps the running routines in one list, in the order of their start, and polls each once per
 * Run. Start runs the first steps before it returns; routines that are done stay listed until a
 * later Run drops them.
 */
using System.Collections;

namespace Rovav.Engine;

internal static class Routines
{
    private static readonly List<Routine> Running = [];

    public static Routine Start(IEnumerator steps, EngineObject owner)
    {
        var routine = new Routine(steps, owner);
        if (owner.IsDestroyed)
        {
            // A removed component may still be called; what it starts has nothing to run on.
            routine.Stop();
            return routine;
        }
        // Listed before its first steps run, so that a StopAll from within them finds it.
        Running.Add(routine);
        routine.Resume();
        return routine;
    }

    public static void Run()
    {
        int count = Running.Count;
        bool anyDone = false;
        // Routines started by a poll lie beyond count and wait for the next Run.
        for (int index = 0; index < count && index < Running.Count; index++)
        {
            Running[index].Poll();
            anyDone |= Running[index].IsDone;
        }
        if (anyDone)
        {
            Running.RemoveAll(routine => routine.IsDone);
        }
    }

    public static void StopAll(EngineObject owner)
    {
        for (int index = 0; index < Running.Count; index++)
        {
            if (ReferenceEquals(Running[index].Owner, owner))
            {
                Running[index].Stop();
            }
        }
    }

    public static void Reset() => Running.Clear();
}
