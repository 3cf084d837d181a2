using Rovav.Engine;

namespace VELKRovav;

/// <summary>Shows the respins left as one of its object's children "remaining_0" to "remaining_3".</summary>
public sealed class RemainingCounter : Component
{
    private readonly RespinCounter _count = new();

    /// <inheritdoc cref="RespinCounter.Refilled"/>
    public event Action? Refilled
    {
        add => _count.Refilled += value;
        remove => _count.Refilled -= value;
    }

    public int ReSpinLeft => _count.ReSpinLeft;

    /// <inheritdoc cref="RespinCounter.CountDown"/>
    public void CountDown()
    {
        _count.CountDown();
        SetReMainingButton();
    }

    public void RunOut()
    {
        _count.Show(0);
        SetReMainingButton();
    }

    /// <summary>A result of the series has been shown, the one that starts it included.</summary>
    /// <param name="bonusCount">Its bonus symbols, held ones included.</param>
    public void Take(int bonusCount)
    {
        _count.ResetRespinCount(bonusCount);
        SetReMainingButton();
    }

    private void SetReMainingButton()
    {
        for (int left = 0; left <= RespinCounter.Full; left++)
        {
            GameObject.Find($"remaining_{left}")?.Active = left == _count.ReSpinLeft;
        }
    }
}
