namespace VELKRovav;

/// <summary>A small win on the older framework, where the bet can't be changed meanwhile.</summary>
public class SmallWinAnimationPlayerV2 : SmallWinShow
{
    public override float GetSmallWinTime() => 1.6f;

    public override void SetBaseValue(Text text) => CountFromTotal(text);

    protected override void OnMinimumTime()
    {
        base.OnMinimumTime();
        OpenMachine.BottomBar?.RefreshButton(false);
    }
}
