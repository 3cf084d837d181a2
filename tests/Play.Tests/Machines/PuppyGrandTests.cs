/*
 * Spins for raises, changes the bet and reads what the ring shows on its stripes. The shown raises
 * are compared with those seen earlier in the same test, and with a stored setting that one test
 * overwrites to tell stored raises from the server's.
 */
using VELKRovav.puppygrand;
using Settings = Rovav.Engine.Settings;

namespace Rovav.Play.Tests;

/// <summary>Ribbon Pup's ring shows the raises that the server would pay.</summary>
public sealed class PuppyGrandTests : PlayTest
{
    private const string StoredRaises = "Brovanta_Rainbow_data:100000";

    public PuppyGrandTests()
    {
        Run("set level 31", "set coins 90000000", "enter PuppyGrand", "bet 100000");
    }

    [Fact]
    public void A_raise_is_shown_only_at_its_own_bet_and_until_a_board_has_been_played()
    {
        Spin("raise");
        var raise = Assert.Single(GetShownRaises());

        Run("bet 200000");
        Assert.Empty(GetShownRaises());

        Run("bet 100000");
        Assert.Equal([raise], GetShownRaises());

        Spin("respin");
        Assert.Empty(GetShownRaises());
    }

    [Fact]
    public void The_servers_raises_replace_wrong_ones_with_the_next_spin()
    {
        Spin("raise");
        var raise = Assert.Single(GetShownRaises());
        string? stored = Settings.GetString(StoredRaises);
        Run("bet 200000");
        // Written while another bet is chosen, so that going back to 100,000 reads it: 900 on
        // stripe 1 becomes 900 × 100,000 = 90,000,000 coins.
        Settings.SetString(StoredRaises, """{"1":900}""");
        Run("bet 100000");
        Assert.Equal([(1, 90_000_000)], GetShownRaises());

        Spin("none");

        Assert.Equal([raise], GetShownRaises());
        Assert.Equal(stored, Settings.GetString(StoredRaises));
    }

    /// <summary>
    /// Stripes without growth are left out, so an empty list means that no raise is shown.
    /// </summary>
    private static List<(int Stripe, long Coins)> GetShownRaises() =>
    [
        .. Enumerable.Range(0, PuppyGrandConfig.Stripes)
            .Select(stripe => (stripe, PuppyGrandJackpotBackController.Instance!.GetStripeValue(stripe)!.value_growth))
            .Where(raise => raise.value_growth > 0),
    ];

    private void Spin(string outcome) => Run("set outcome " + outcome, "click Button_Spin", "rest", "coins");
}
