/// <summary>The side games' bar in a landscape machine: one strip of entries.</summary>
public sealed class PlaySystemThemeSiderBar_H : PlaySystemThemeSiderBar
{
    public static PlaySystemThemeSiderBar_H? Instance => Current as PlaySystemThemeSiderBar_H;

    protected override float GetDelay(float time) => time == FirstShowSeconds ? time : 0;
}
