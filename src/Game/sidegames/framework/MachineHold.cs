using VELKRovav;

namespace VELKPS;

/// <summary>
/// Keeps the open machine waiting for as long as its object is there, also when a popup above it closes and lets the
/// machine go.
/// </summary>
public sealed class MachineHold : Component
{
    private static readonly List<MachineHold> Holds = [];

    public static bool IsAny
    {
        get
        {
            Holds.RemoveAll(hold => hold == null);
            return Holds.Count > 0;
        }
    }

    protected override void OnCreate()
    {
        Holds.Add(this);
        OpenMachine.SetPopupState(true);
    }

    protected override void OnDestroy()
    {
        Holds.Remove(this);
        OpenMachine.SetPopupState(false);
    }
}
