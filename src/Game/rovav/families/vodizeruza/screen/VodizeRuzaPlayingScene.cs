namespace VELKRovav;

/// <summary>The screen of one of the family's machines.</summary>
public class VodizeRuzaPlayingScene : PlayingScene
{
    public override Type? ThemeUI => typeof(VodizeRuzaUI);

    public override ThemeUtility? GetThemeUtility() => GameObject.GetOrAdd<VodizeRuzaThemeUtility>();
}
