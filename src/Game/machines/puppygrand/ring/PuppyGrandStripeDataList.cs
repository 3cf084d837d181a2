/*
 * Turns a bet's config into one entry for each stripe, in index order, with raises changed from
 * total bets into coins: 3 at 200 is 600.
 */
namespace VELKRovav.puppygrand;

public static class PuppyGrandStripeDataList
{
    public static PuppyGrandStripeData[] BuildStripeData(PuppyGrandConfig config) =>
    [
        .. Enumerable.Range(0, PuppyGrandConfig.Stripes).Select(index => new PuppyGrandStripeData(
            PuppyGrandConfig.GetJackpot(index),
            PuppyGrandConfig.GetBaseValue(index),
            config.GetIncrease(index) * config.TotalBets,
            config.TotalBets)),
    ];
}
