using System.Collections;

namespace VELKRovav;

/// <summary>Lets an object fade in and out for as long as it is shown. Templates set its times, in seconds.</summary>
public class Flash : Component
{
    public float fadeInTime { get; set; } = 1;

    public float fadeInStayTime { get; set; }

    public float fadeOutTime { get; set; } = 1;

    public float fadeOutStayTime { get; set; }

    public float minAlpha { get; set; }

    public float maxAlpha { get; set; } = 1;

    /// <summary>Everything under the object fades too.</summary>
    public bool includeChild { get; set; } = true;

    protected override void OnEnable()
    {
        StopAllRoutines();
        Fade(minAlpha, 0);
        StartRoutine(Run());
    }

    private IEnumerator Run()
    {
        while (true)
        {
            Fade(maxAlpha, fadeInTime);
            yield return Wait.Seconds(fadeInTime + fadeInStayTime);
            Fade(minAlpha, fadeOutTime);
            yield return Wait.Seconds(fadeOutTime + fadeOutStayTime);
        }
    }

    private void Fade(float alpha, float time)
    {
        if (includeChild)
        {
            Painter.FadeTo(this, alpha, time, true);
        }
        else
        {
            Painter.FadeToSelf(this, alpha, time);
        }
    }
}
