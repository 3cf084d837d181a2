namespace VELKAdv;

/// <summary>How a rewarded video can end.</summary>
public enum AdPlayResult
{
    SUCCESS,
    INTERRUPT,
    FAILED,
}
