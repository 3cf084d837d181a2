/// <summary>The side games' bar in a landscape machine: one strip of entries.</summary>
public sealed class PlaySystemThemeSiderBar_H : PlaySystemThemeSiderBar
{
    protected override float GetDelay(float time) => time == FirstShowSeconds ? time : 0;

    // The game doesn't use what follows; the names are given.

    public static PlaySystemThemeSiderBar_H? Instance => Current as PlaySystemThemeSiderBar_H;
}
