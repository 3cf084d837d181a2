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
    [InlineData("freespin", "freespin")]
    [InlineData("respin", "freespin")]
    [InlineData("freespin", "respin")]
    public void After_a_lost_answer_the_first_choice_holds_whatever_is_pressed_next(string first, string second)
    {
        Session.LocalServer.LoseReplies(int.MaxValue);
        Run("click " + first, "run 125");
        Session.LocalServer.LoseReplies(0);

        Run("click button_5", "run 1", "click " + second, "gone select 10", "run 4");
        Assert.Equal(first == "freespin", ThemeSession.Instance.IsFreeSpin());
        Run("rest 200", "coins");
    }

    [Fact]
    public void A_refused_choice_stays_open_and_its_series_is_paid_to_whoever_leaves()
    {
        var trigger = ThemeSession.Instance.SpinResultList!.resultList[0];
        trigger.FreeSpinId++;
        Run("click respin", "run 3");
        trigger.FreeSpinId--;

        Run("wait respin 1", "leave", "enter ZorerAvarAdaru", "rest", "coins");
    }
}
