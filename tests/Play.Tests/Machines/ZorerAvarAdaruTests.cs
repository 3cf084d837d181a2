/*
 * Checks the choice between free spins and respins when its answer is late or refused. The
 * constructor stops at the open choice, so a test only has to disturb it and click.
 */
using VELKRovav;

namespace Rovav.Play.Tests;

/// <summary>Bamboo Bowl when its choice fails.</summary>
public sealed class ZorerAvarAdaruTests : PlayTest
{
    public ZorerAvarAdaruTests()
    {
        Run("set level 31", "set coins 90000000", "enter ZorerAvarAdaru", "set outcome respin", "click Button_Spin",
            "wait select", "run 2");
    }

    [Theory]
    [InlineData("freespin")]
    [InlineData("respin")]
    public void A_choice_whose_answer_is_late_holds_and_is_played_when_it_comes(string choice)
    {
        Session.LocalServer.LoseReplies(int.MaxValue);
        Run("click " + choice, "run 125");
        Session.LocalServer.LoseReplies(0);

        Run("click button_5", "gone select 10", "run 4");
        Assert.Equal(choice == "freespin", ThemeSession.Instance.IsFreeSpin());
        Run("rest 200", "coins");
    }

    [Fact]
    public void After_a_refused_choice_the_machine_opens_anew_and_its_series_is_paid()
    {
        // Makes the client's id differ from the awarded one, so the choice that it sends is
        // refused.
        ThemeSession.Instance.SpinResultList!.resultList[0].FreeSpinId++;

        Run("click respin", "gone select 10", "rest", "coins");
    }
}
