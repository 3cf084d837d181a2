using System.Collections;
using VELKPS.timingbonus;
using VELKRovav;

namespace VELKPS.fravowheel;

/// <summary>Opens the bonus wheel, in the lobby or over a machine, one at a time.</summary>
public sealed class FravoWheelManager : PlaySystem<FravoWheelManager>
{
    /// <summary>Stands for the player's present ladder where an identifier is asked for.</summary>
    public const int CurrentLadder = -10000;

    private Routine? _visit;

    private bool IsOpen => _visit is { IsDone: false };

    /// <summary>A routine that opens the free wheel and ends when it is gone again.</summary>
    /// <param name="wheel_multi">Below 1 for that of the ladder's first wheel.</param>
    /// <param name="wheel_name">Empty for that of the ladder's first wheel.</param>
    public IEnumerator Open(int id = CurrentLadder, int wheel_multi = 0, string wheel_name = "")
    {
        if (!IsOpen)
        {
            int ladder = id == CurrentLadder ? TimingBonusData.GetInstance().fravoBonusInfo!.id : id;
            yield return _visit = StartRoutine(Visit(
                "wheel_panel",
                panel => panel.Add<FravoWheelPanelController>().SetFravoId(ladder, wheel_multi, wheel_name)));
        }
    }

    /// <summary>
    /// A routine that opens the paid wheel for a spin that is bought already, and ends as soon as it shows.
    /// </summary>
    public IEnumerator OpenBought()
    {
        while (IsOpen)
        {
            yield return null;
        }
        _visit = StartRoutine(Visit("pay_wheel_reconnection", panel => panel.Add<PayWheelPanelController_S>()));
        while (IsOpen && PayWheelPanelController.Instance is null)
        {
            yield return null;
        }
    }

    private static IEnumerator Visit(string prefab, Action<GameObject> setUp)
    {
        // The screen that gives the wheel as a reward may hold the machine already, and go on holding it.
        bool wasHeld = OpenMachine.IsPopupOpen;
        OpenMachine.SetPopupState(true);
        yield return BonusAssets.Wheel.Load();
        if (BonusAssets.Wheel.IsLoaded)
        {
            yield return ScreenTurn.To(portrait: false);
            var panel = BonusAssets.Wheel.Create(prefab);
            panel.Add<MachineHold>();
            setUp(panel);
            yield return Wait.Until(() => panel == null);
        }
        OpenMachine.SetPopupState(wasHeld);
    }
}
