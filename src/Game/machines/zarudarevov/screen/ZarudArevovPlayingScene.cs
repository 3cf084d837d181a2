namespace VELKRovav.zarudarevov;

/// <summary>The screen, which keeps the placement of the bonus symbols for all of the machine's games.</summary>
public class ZarudArevovPlayingScene : PlayingScene
{
    protected override void OnCreate()
    {
        base.OnCreate();
        GameObject.Add<ZarudArevov>();
    }
}
