/*
 * Pairs the jackpot a mini spin won with that spin's total win.
 */
namespace VELKRovav.zaradevavivere;

public sealed record ZaraDeVavivereJackpotWin(ZaraDeVavivereJackpotType jackpot_type, long jackpot_coins);
