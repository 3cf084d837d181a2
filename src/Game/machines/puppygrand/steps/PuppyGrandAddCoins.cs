namespace VELKRovav.puppygrand;

/// <summary>The sum of the stripes that have been paid so far.</summary>
public class PuppyGrandAddCoins : AddWinCoinsWithDollar;
