/*
 * The amounts live in the session's RevoRarEveJackpotInfo, and the JackpotText items, five to a
 * ladder, show them. A spin or a collected win changes the info first and then calls RefreshLabel;
 * a change of bet needs the refresh alone, since the base values follow the bet. The glow is a
 * separate routine that starts the items one pair after another.
 */
using System.Collections;

namespace VELKRovav.revorareve;

/// <summary>
/// The bar with both ladders. It lets them grow with every spin, and starts a jackpot anew when it is collected.
/// </summary>
public class RevoRarEveJackpotUIController : JackPotUIController
{
    /// <summary>The glow jumps between the ends of the ladders and meets in their middle.</summary>
    private static readonly int[] GlowOrder = [4, 0, 3, 1, 2];

    private RevoRarEveJackpotInfo jackpotInfo = null!;
    private JackpotText[] fireJackpots = [];
    private JackpotText[] iceJackpots = [];
    private Routine? kuangAni;

    public static RevoRarEveJackpotUIController? Instance => instance as RevoRarEveJackpotUIController;

    protected override void OnCreate()
    {
        base.OnCreate();
        // InitJackpotText reads its first amounts from this, so it has to be set before that runs.
        jackpotInfo = (RevoRarEveJackpotInfo)ThemeSession.Instance.GetJackpotInfo()!;
    }

    protected override void OnDestroy()
    {
        // Spins add to the amounts in memory; this stores what has grown since the last save.
        jackpotInfo.Save();
        base.OnDestroy();
    }

    public override void InitJackpotText()
    {
        (fireJackpots, iceJackpots) = (InitLadder(isFire: true), InitLadder(isFire: false));
        RestartGlow();
    }

    public override void InitJackpotBarValue() => RefreshLabel();

    public override void RefreshJackpotBarOnBetChange()
    {
        RefreshLabel();
        RestartGlow();
    }

    public override void RefreshJackpotBarOnSpinResult(SpinResult? spinResult)
    {
        if (spinResult is not null)
        {
            // One call stands for one spin, so a repeated call would add its share twice. At a
            // total bet of 100,000 the jackpot of index 0 grows by .004 × 100,000 = 400 coins.
            jackpotInfo.AddJackpotValue();
            RefreshLabel();
        }
    }

    public void ShowJackPotAni(RevoRarEveJackpotWin win) => FindItem(win)?.JackpotWin(win.jackpot_win);

    /// <summary>A win has been collected.</summary>
    public void ClearJackpotCoins(RevoRarEveJackpotWin win)
    {
        if (FindItem(win) is { } item)
        {
            // The growth goes before the refresh, so that the label falls back to the base value
            // at the present bet.
            jackpotInfo.ClearJackpotAdd(win.IsFire, win.Index);
            RefreshLabel();
            item.ClearJackpot();
        }
    }

    /// <summary>
    /// "fire_7" gives index 2. A fixed prize such as "ice_jackpot_4" gives -1, for which
    /// ElementAtOrDefault returns null, and both callers then do nothing.
    /// </summary>
    private JackpotText? FindItem(RevoRarEveJackpotWin win) =>
        (win.IsFire ? fireJackpots : iceJackpots).ElementAtOrDefault(win.Index);

    /// <summary>
    /// The names run from "fire_jackpot_5_item" to "fire_jackpot_9_item", and likewise for the ice;
    /// the scene's parts must match them.
    /// </summary>
    private JackpotText[] InitLadder(bool isFire) =>
        [.. Enumerable.Range(0, RevoRarEveJackpotInfo.ItemCount).Select(index =>
    {
        string name = $"{Elements.NameOf(isFire)}_jackpot_{index + RevoRarEveJackpotInfo.LowestCount}_item";
        var item = GameObject.Part(name).GetOrAdd<JackpotText>();
        item.Init(RevoRarEveJackpotInfo.GetUnlockBet(index), jackpotInfo.GetValue(isFire, index));
        return item;
    })];

    private void RefreshLabel()
    {
        for (int index = 0; index < fireJackpots.Length; index++)
        {
            fireJackpots[index].Refresh(jackpotInfo.GetValue(isFire: true, index), isInit: false);
            iceJackpots[index].Refresh(jackpotInfo.GetValue(isFire: false, index), isInit: false);
        }
    }

    /// <summary>
    /// The old sequence is stopped along with the items, as it would otherwise go on starting glows
    /// out of step with the new one.
    /// </summary>
    private void RestartGlow()
    {
        foreach (var item in fireJackpots.Concat(iceJackpots))
        {
            item.StopKuangAni();
        }
        StopRoutine(kuangAni);
        kuangAni = StartRoutine(JackpotKuangAni());
    }

    /// <summary>
    /// The pairs start at seconds 0 to 4. Each repeats its own 7-second cycle from then on, so the
    /// order holds after this routine has ended. Locked items skip their turn.
    /// </summary>
    private IEnumerator JackpotKuangAni()
    {
        foreach (int index in GlowOrder)
        {
            fireJackpots[index].KuangAni();
            iceJackpots[index].KuangAni();
            yield return Wait.Seconds(1);
        }
    }
}
