using System.Numerics;

namespace VELKRovav;

/// <summary>What the words share that sweep over the screen at the start and the end of a free game.</summary>
internal static class Sweep
{
    /// <summary>Seconds in which words come in or leave.</summary>
    public const float Fast = 1 / 6f;

    /// <summary>Seconds in which they cross the screen.</summary>
    public const float Slow = 10 / 3f;

    /// <summary>The markers "PointPos_0" and on, in the world.</summary>
    public static Vector2[] FindPoints(GameObject panel, int count) => [.. Enumerable.Range(0, count).Select(index =>
        (panel.Find("PointPos_" + index)
            ?? throw new InvalidOperationException($"The panel {panel} has no PointPos_{index}.")).WorldPosition)];

    public static void PlayFigure(GameObject panel)
    {
        if (panel.GetInChildren<Figure>().FirstOrDefault() is { } figure)
        {
            figure.SetToSetupPose();
            figure.ClearTracks();
            figure.SetAnimation(0, "youwon", false);
        }
    }

    /// <summary>Grows and shrinks a label, .6 seconds each time.</summary>
    public static IEnumerator<Wait> ScaleAction(GameObject label, int times, Vector2 scale)
    {
        const float step = .3f;
        for (int i = 0; i < times; i++)
        {
            label.ScaleTo(scale * 1.2f, step);
            yield return Wait.Seconds(step);
            label.ScaleTo(scale, step);
            yield return Wait.Seconds(step);
        }
    }
}
