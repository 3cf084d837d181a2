using Rovav.Engine;
using VELKRovav;

namespace VELKPS;

/// <summary>Keeps the open machine waiting for as long as its object is there.</summary>
public sealed class MachineHold : Component
{
    protected override void OnCreate() => OpenMachine.SetPopupState(true);

    /// <summary>Other popups let the machine go when they close.</summary>
    protected override void OnUpdate()
    {
        if (!OpenMachine.IsPopupOpen)
        {
            OpenMachine.SetPopupState(true);
        }
    }

    protected override void OnDestroy() =>
        OpenMachine.SetPopupState(Scenes.FindComponents<MachineHold>().Any(other => !ReferenceEquals(other, this)));
}
