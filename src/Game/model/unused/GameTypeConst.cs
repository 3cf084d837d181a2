/*
 * Repeats three GameType values under upper-case names, without literals of its own.
 */
namespace VELKCommon;

public static class GameTypeConst
{
    public const string RARADERIR_UZAV = GameType.Raraderir_Uzav;
    public const string FAST_VOVA = GameType.Fast_Vova;
    public const string VODIZE_RUZA = GameType.Vodize_Ruza;
}
