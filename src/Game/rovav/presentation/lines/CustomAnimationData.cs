using System.Collections;

namespace VELKRovav;

/// <summary>
/// A step of a family's feature. Their player calls the first event, plays it, waits, and calls the other.
/// </summary>
public class CustomAnimationData
{
    public Action<CustomAnimationData>? BeforPlayEvent { get; set; }

    public Action<CustomAnimationData>? AfterPlayEvent { get; set; }

    /// <returns>The seconds that it takes.</returns>
    public virtual float PlayCustomAnim(object? lightningAnimationData) => 0;

    /// <summary>Hands out a value in equal parts.</summary>
    /// <param name="interval_time">Seconds from part to part.</param>
    /// <param name="totalTime">Seconds for all.</param>
    /// <param name="data">Not used.</param>
    protected IEnumerator OnUpdateDoSomething(
        float interval_time,
        float totalTime,
        float totalValue,
        object? data,
        Action? breforEvent,
        Action<float>? intervalEvent,
        Action? afterEvent)
    {
        if (totalTime <= 0 || interval_time <= 0)
        {
            LumexDebug.LogError("参数错误请检查");
            yield break;
        }
        float part = totalValue / (totalTime / interval_time);
        breforEvent?.Invoke();
        for (float sum = 0; sum < totalValue; sum += part)
        {
            intervalEvent?.Invoke(part);
            yield return Wait.Seconds(interval_time);
        }
        afterEvent?.Invoke();
    }
}
