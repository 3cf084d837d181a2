namespace VELKRovav.duvidazodor;

/// <summary>Adds the machine's helper to the common screen, and lays the free game's own scenery.</summary>
public class DuvidazOdorPlayingScene : PlayingScene
{
    public override void SetStaticUI()
    {
        base.SetStaticUI();
        if (ThemeSession.Instance.IsFreeSpin())
        {
            DuvidazOdorHelper.Instance?.SetFreeBackground();
        }
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Add<DuvidazOdorHelper>();
    }
}
