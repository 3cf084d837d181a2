using System.Collections;

namespace VELKPS.timingbonus;

/// <summary>Has the ladder's package ready when the lobby opens, and opens its panel.</summary>
public sealed class TimingBonusManager : PlaySystem<TimingBonusManager>
{
    private Routine? _visit;

    /// <summary>The loader downloads what is missing by itself.</summary>
    public override void InitRes() => StartRoutine(BonusAssets.Ladder.Renew().LoadAll());

    public void Open()
    {
        if (BonusAssets.Ladder.GetLoader() is not null && _visit is not { IsDone: false })
        {
            _visit = StartRoutine(Visit());
        }
    }

    private static IEnumerator Visit()
    {
        yield return BonusAssets.Ladder.Load();
        if (BonusAssets.Ladder.IsLoaded)
        {
            var panel = BonusAssets.Ladder.Create("timing_bonus_panel").Add<TimingBonusShowPanel>();
            yield return Wait.Until(() => panel == null);
        }
    }
}
