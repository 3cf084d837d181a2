namespace VELKRovav;

/// <summary>What a panel is fading in; it only goes forward.</summary>
public enum FadeInStatus
{
    FadeInBg = 0,
    FadeInTitle = 1,
    FadeInTimes = 2,
    FadeInButton = 3,
    FadeInStop = 4,
}
