using System.Collections;

/// <summary>Turns the window's shape to what a scene is made for.</summary>
public static class ScreenTurn
{
    /// <summary>A window that its owner doesn't turn, such as a maximised one, isn't waited for for ever.</summary>
    private const double LongestWait = 2;

    /// <summary>A routine that ends when the window has its new shape.</summary>
    public static IEnumerator To(bool portrait)
    {
        if (Screen.IsPortrait != portrait)
        {
            Screen.WantPortrait(portrait);
            double end = Time.RealNow + LongestWait;
            yield return Wait.Until(() => Screen.IsPortrait == portrait || Time.RealNow > end);
        }
        DynamicAdaptation.SwitchOrientation();
    }
}
