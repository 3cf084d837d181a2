/*
 * Shows the jackpots' values and locks. InitJackpotText gives each tier's label a counter and
 * keeps it in _labels; InitJackpotBarValue then writes the values for the current total bet into
 * them. Spin starts, bet changes and resets all end in that redraw, so the values themselves live
 * in ZividazArezezJackpotInfo.
 */
using System.Numerics;
using static VELKRovav.zividazarezez.ZividazArezezJackpotInfo;

namespace VELKRovav.zividazarezez;

/// <summary>The five jackpots beside the reels, with a lock on those that the bet is too low for.</summary>
public class ZividazArezezJackpotUIController : JackPotUIController
{
    private const float AmountScale = .85f;
    private const float LabelShift = 19.72f;

    private readonly Dictionary<ZividazArezezJackpotType, AddWinCoins> _labels = [];

    public static ZividazArezezJackpotUIController? Current => instance as ZividazArezezJackpotUIController;

    private static ZividazArezezJackpotInfo jackpotInfo => ZividazArezezJackpotInfo.Current;

    public override void InitJackpotText()
    {
        foreach (var tier in Tiers)
        {
            // A second call must not add another counter or shift the label again. A tier whose
            // label isn't found is left out of _labels and so is never written.
            if (Find(tier.Type, "jackpot_value") is { } label && !_labels.ContainsKey(tier.Type))
            {
                _labels[tier.Type] = label.Add<AddWinCoins>();
                LabelScale.SetForAmount(label.Get<Text>()!, AmountScale);
                label.Position += new Vector2(LabelShift, 0);
            }
        }
    }

    public override void InitJackpotBarValue()
    {
        foreach (var (type, label) in _labels)
        {
            label.SetLabelCoins(jackpotInfo.GetValue(type, ZividazArezezHelper.GetCurrentTotalBet()));
        }
    }

    /// <summary>A spin starts. Only paid ones feed the jackpots.</summary>
    public void UpdateJackpotValue()
    {
        if (!ThemeSession.Instance.IsFreeSpin())
        {
            jackpotInfo.UpdataValue(ThemeSession.Instance.TotalBets);
        }
        InitJackpotBarValue();
    }

    public override void RefreshJackpotBarOnBetChange() => InitJackpotBarValue();

    /// <summary>
    /// The common jackpot type has no tier here, so this only redraws; the other overload resets a
    /// value.
    /// </summary>
    public override void ResetJackpot(JackpotType jackpotType) => InitJackpotBarValue();

    public void ResetJackpot(ZividazArezezJackpotType zividazArezezJackpotType)
    {
        jackpotInfo.ResetValue(zividazArezezJackpotType, ZividazArezezHelper.GetCurrentTotalBet());
        InitJackpotBarValue();
    }

    public void ShowLock(ZividazArezezJackpotType type, bool isLocked) => Find(type, "lock")?.Active = isLocked;

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var tier in Tiers)
        {
            // A bet equal to OpensAt is enough: at 20,000 super_fire_6 is unlocked and
            // super_fire_7, which needs 50,000, is locked.
            ShowLock(tier.Type, ThemeSession.Instance.TotalBets < tier.OpensAt);
        }
    }

    /// <summary>
    /// The objects are named by chilli count: super_fire_7 is 3, so 5 + (3 - 1) gives jackpot_7.
    /// </summary>
    private GameObject? Find(ZividazArezezJackpotType type, string part) =>
        GameObject.Find($"jackpot_{LeastCount + (type - ZividazArezezJackpotType.super_fire_5)}")?.Find(part);
}
