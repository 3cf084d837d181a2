namespace VELKRovav.puppygrand;

public enum JackpotRotationState
{
    Init = 0,
    Started = 1,

    /// <summary>A respin is over, and more will come.</summary>
    Stoped = 2,
    End = 3,
}
