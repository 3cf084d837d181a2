namespace VELKRovav;

public static class FigureActs
{
    /// <summary>Plays one animation once and then repeats another.</summary>
    public static void PlayThenLoop(this Figure? figure, string once, string loop)
    {
        figure?.SetAnimation(0, once, false);
        figure?.AddAnimation(0, loop, true);
    }
}
