namespace VELKRovav;

/// <summary>The screen of one of the family's machines.</summary>
/// <typeparam name="TUtility">Its keys and measures.</typeparam>
/// <typeparam name="THelper">Its panels.</typeparam>
public class RaraderirUzavPlayingScene<TUtility, THelper> : PlayingScene
    where TUtility : RaraderirUzavThemeUtility, new()
    where THelper : RaraderirUzavHelper, new()
{
    public override Type? ThemeUI => typeof(RaraderirUzavUI);

    public override ThemeUtility? GetThemeUtility() => GameObject.GetOrAdd<TUtility>();

    protected override void OnCreate()
    {
        base.OnCreate();
        GameObject.Add<THelper>();
    }
}
