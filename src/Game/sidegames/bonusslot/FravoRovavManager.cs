using System.Collections;
using VELKPS.timingbonus;

namespace VELKPS.fravoslots;

/// <summary>Opens the bonus slot, one at a time.</summary>
public sealed class FravoRovavManager : PlaySystem<FravoRovavManager>
{
    private Routine? _visit;

    private bool IsOpen => _visit is { IsDone: false };

    /// <summary>A routine that opens the free slot and ends when the panel is gone again.</summary>
    public IEnumerator Open()
    {
        if (!IsOpen)
        {
            yield return _visit = StartRoutine(Visit(isBought: false));
        }
    }

    /// <summary>
    /// A routine that opens the paid slot for a spin that is bought already, and ends as soon as it shows.
    /// </summary>
    public IEnumerator OpenBought()
    {
        while (IsOpen)
        {
            yield return null;
        }
        _visit = StartRoutine(Visit(isBought: true));
        while (IsOpen && TimingBonusRovavPanel.Instance is null)
        {
            yield return null;
        }
    }

    private static IEnumerator Visit(bool isBought)
    {
        yield return BonusAssets.Slot.Load();
        if (BonusAssets.Slot.IsLoaded)
        {
            var panel = BonusAssets.Slot.Create("rovav_panel").Add<TimingBonusRovavPanel>();
            if (isBought)
            {
                panel.ShopPayRovav();
            }
            yield return Wait.Until(() => panel == null);
        }
    }
}
