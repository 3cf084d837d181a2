/*
 * Creates the coin collection's record with the component, lets a count in the entry data replace
 * its numbers, and has MachineSaver store it.
 */
namespace VELKRovav.zazodezuviduvoz;

/// <summary>Keeps the coin collection for as long as the machine is open.</summary>
public sealed class ZazodezuViduvozHelper : Component
{
    public static ZazodezuViduvozHelper? Instance { get => field.OrNull(); private set; }

    public ZazodezuViduvozSpinRecord spinRecord { get; private set; } = null!;

    protected override void OnCreate()
    {
        // An Instance that already exists is kept, along with its own record.
        Instance ??= this;
        spinRecord = new ZazodezuViduvozSpinRecord(ThemeConfigPool.GetCurrentConfig()!.PlayingName, leastBet: 0);
        spinRecord.TakeOver(
            JsonUtil.GetJsonData(ThemeSession.Instance.EnterThemeData, ZazodezuViduvozSpinRecord.Member));
        MachineSaver.Add(spinRecord.SaveDataOnExit);
    }
}
