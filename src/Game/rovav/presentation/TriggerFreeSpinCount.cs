using Rovav.Engine;

namespace VELKRovav;

/// <summary>Tells how many free spins were won.</summary>
public class TriggerFreeSpinCount : Component
{
    public virtual void SetFreeSpinCount(int count)
    {
    }
}
