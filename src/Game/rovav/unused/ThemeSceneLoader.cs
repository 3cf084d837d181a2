using VELKModel;

namespace VELKRovav;

/// <summary>The package with the scene of such a machine.</summary>
public class ThemeSceneLoader(Theme theme) : ThemeAssetsLoader(theme, theme.GetSceneLocalPath());
