/*
 * Keeps the respin counter on screen during a series. InitRespinHint creates it at 0 of the base
 * count, OnRotationStart raises the first number, SetReSpinCount raises the second, and EndRespin
 * removes it.
 */
using System.Numerics;

namespace VELKRovav.duvidazodor;

/// <summary>Counts the respins that have been played, of those that the player knows of.</summary>
public class DuvidazOdorPlayBarUIController : PlayBarUIController
{
    private GameObject? RespinHint;
    /// <summary>
    /// Counts up, in spite of its name: it is the number of respins that have been started.
    /// </summary>
    private int _RespinLeft;
    private int _RespinCount;

    public static new DuvidazOdorPlayBarUIController? Instance =>
        PlayBarUIController.Instance as DuvidazOdorPlayBarUIController;

    public override void OnRotationStart()
    {
        base.OnRotationStart();
        if (ThemeSession.Instance.HasReSpinLeft())
        {
            _RespinLeft++;
            SetRespinHint();
        }
    }

    public void InitRespinHint()
    {
        RespinHint = DuvidazOdorAssets.Create("respin_remaining", view_3);
        RespinHint.Name = "RespinRemaining";
        RespinHint.Position = new Vector2(0, ThemeConfigPool.GetCurrentConfig()!.UI.view_ports.Height * .5f - 14.5f);
        // The place is worked out within view_3, and keepWorldPlace holds it there under the new
        // parent.
        RespinHint.SetParent(TopView, keepWorldPlace: true);
        (_RespinLeft, _RespinCount) = (0, DuvidazOdorSpinResultList.Current?.GetBaseRespinCount() ?? 0);
        SetRespinHint();
    }

    /// <summary>The pick has revealed the extra respins.</summary>
    public void SetReSpinCount()
    {
        // A base of 6 with 2 extra respins becomes 8.
        _RespinCount += DuvidazOdorSpinResultList.Current?.extra_respin_time ?? 0;
        SetRespinHint();
    }

    public void EndRespin() => RespinHint.OrNull()?.Destroy();

    private void SetRespinHint()
    {
        RespinHint.OrNull()?.ShowNumber("left", _RespinLeft);
        RespinHint.OrNull()?.ShowNumber("all", _RespinCount);
    }
}
