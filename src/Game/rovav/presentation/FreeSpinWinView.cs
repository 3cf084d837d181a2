using Rovav.Engine;

namespace VELKRovav;

/// <summary>What a free game has won.</summary>
public class FreeSpinWinView : Component
{
    public bool IsShow { get; protected set; }

    public virtual void InitFreeSpinWinView(long totalWins)
    {
    }
}
