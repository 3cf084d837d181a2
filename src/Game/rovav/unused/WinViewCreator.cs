/*
 * Gives every spin result a NoneWinView made from its total wins.
 */
namespace VELKRovav;

public static class WinViewCreator
{
    public static WinView Create(SpinResult spinResult) => new NoneWinView(spinResult.TotalWins);
}
