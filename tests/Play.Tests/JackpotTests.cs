/*
 * Wins the same jackpot three times in a row and compares each payment with the amount offered on
 * its plate. The frame handler drives this: whenever the server has met a wish, it notes the win
 * and orders the next outcome. It must be attached before the spin.
 */
using Rovav.Server.Machines;
using VELKRovav;

namespace Rovav.Play.Tests;

public sealed class JackpotTests : PlayTest
{
    private const int Jackpots = 3;

    [Theory]
    [InlineData("RedevidUrozud", "major")]
    [InlineData("VodurudIdariz", "minor")]
    public void The_same_jackpot_in_one_free_spin_after_the_other_pays_what_its_plate_shows(string machine, string tier)
    {
        List<(long Shown, long Paid)> won = [];
        Run("set level 200", "set coins 900000000000", "enter " + machine, "set outcome freespin");
        Session.FramePassed += () =>
        {
            var wish = Session.LocalServer.GetWish();
            if (wish?.State != WishState.Met)
            {
                return;
            }
            // The first wish to be met is "freespin", which is no jackpot and only leads to the
            // first order.
            if (wish.Name == tier)
            {
                long shown = (long)ThemeSession.Instance.JackpotsInPlay.Offered![tier]!;
                won.Add((shown, wish.Jackpots.First(win => win.Tier == tier).Coins));
            }
            Session.LocalServer.SetNextOutcome(won.Count < Jackpots ? tier : "none");
        };
        Run("click Button_Spin", "rest", "coins");

        Assert.Equal(Jackpots, won.Count);
        Assert.All(won, win => Assert.Equal(win.Shown, win.Paid));
        Assert.Empty(Complaints);
    }
}
