/*
 * Gives the machine an enter class of its own that inherits its whole behaviour.
 */
namespace VELKRovav.vazevurezoviri;

public class VazevurEzoviriThemeEnter : ThemeEnterClassV2;
