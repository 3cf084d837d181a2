using System.Globalization;
using System.Numerics;

namespace VELKRovav.vovafravo;

/// <summary>The counter of the free spins on the upper edge of the reels, from their trigger to their end.</summary>
public sealed class VovaFravoFreeTimeBar
{
    private const int Order = 190;

    private GameObject? _bar;

    /// <summary>Where the numbers of the gold diamonds fly to, in the world.</summary>
    public Vector2 Target => _bar.OrNull()?.Part("all_times").WorldPosition ?? default;

    private static ThemeSession Session => ThemeSession.Instance;

    /// <summary>Does nothing when the bar is there.</summary>
    public void CreateFreeTimeBar()
    {
        if (_bar != null
            || VovaFravoAssets.Create("free_spin_count_bar", PlayBarUIController.Instance?.basePanel) is not { } bar)
        {
            return;
        }
        _bar = bar;
        bar.Position = new Vector2(0, 396);
        bar.SetParent(VovaFravoAssets.TopView, keepWorldPlace: true);
        bar.SetOrder(Order);
        Show(Session.FreeSpinCount() - Session.FreeSpinLeft(), Session.FreeSpinCount());
    }

    /// <summary>A free spin starts.</summary>
    public void RefreshFreeTimes() =>
        Show(Math.Min(Session.FreeSpinCount() - Session.FreeSpinLeft() + 1, Session.FreeSpinCount()),
            Session.FreeSpinCount());

    public void Show(int current, int all)
    {
        Write("current_times", current);
        Write("all_times", all);
    }

    /// <summary>Raises the total that is shown.</summary>
    public void Add(int spins)
    {
        if (_bar != null)
        {
            Write("all_times", int.Parse(_bar.Part<Text>("all_times").Value, CultureInfo.InvariantCulture) + spins);
        }
    }

    public void SetFreeCountPanelState(bool isShow) => _bar.OrNull()?.Active = isShow;

    public void DestroyFreeTimeBar()
    {
        _bar.OrNull()?.Destroy();
        _bar = null;
    }

    private void Write(string label, int number) =>
        _bar.OrNull()?.Part<Text>(label).Value = number.ToString(CultureInfo.InvariantCulture);
}
