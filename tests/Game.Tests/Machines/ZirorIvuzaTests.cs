/*
 * Checks a panel on which the player chooses between free spins and a credit, and the rule that
 * speeds up the last reels. OpenScales builds the panel's parts and the session's 25 free spins;
 * the tests then let time run, choose a side or hand over a reply, and look at texts, angles,
 * buttons and the player's coins. Several results appear only after RunSeconds or Run has moved
 * the animations on.
 */
using System.Text.Json.Nodes;
using Rovav.Engine;
using Rovav.Game.Tests.Slots;
using VELKModel;
using VELKNet;
using VELKRovav;
using VELKRovav.zirorivuza;

namespace Rovav.Game.Tests.Machines;

/// <summary>Panda Path: what its tours can't see.</summary>
public class ZirorIvuzaTests : GameTest
{
    public ZirorIvuzaTests() => TestMachine.Open();

    /// <summary>
    /// A string is a column and its digits are symbol ids. Both first columns need a 0 or a 1 in
    /// some row; two 0s in the first don't make up for a second without one.
    /// </summary>
    [Theory]
    [InlineData("033", "313", true)]
    [InlineData("330", "033", true)]
    [InlineData("003", "333", false)]
    [InlineData("333", "011", false)]
    public void The_last_three_reels_speed_up_when_both_first_ones_hold_a_lotus_or_a_panda(
        string first, string second, bool isSpedUp)
    {
        var result = new ZirorIvuzaSpinResult([.. ((string[])[first, second, "000", "333", "333"])
            .Select(column => column.Select(id => new Item(RovavResourcesLoader.GetSymbol(id - '0'))).ToList())]);

        Assert.Equal(
            [false, false, isSpedUp, isSpedUp, isSpedUp],
            Enumerable.Range(0, 5).Select(column => new ZirorIvuzaRotaionUnitHelper().IsSpeedUp(result, column)));
    }

    /// <summary>
    /// The amounts are 25/3 and 125/3 of the bet: 4,500,000,030 / 3 = 1,500,000,010, and 25 times
    /// that is 37,500,000,250. This is beyond the range of int and the precision of float, so
    /// rounding would show in the last digits.
    /// </summary>
    [Theory]
    [InlineData(300_000, "2,500,000", "12,500,000")]
    [InlineData(4_500_000_030, "37,500,000,250", "187,500,001,250")]
    public void The_scales_tell_the_least_and_the_most_to_the_coin(long bet, string least, string most)
    {
        var panel = OpenScales(bet);

        Assert.Equal([least, most, "25"],
            ((string[])["min", "max", "free_spin_time"]).Select(name => panel.Part(name).Get<Text>()!.Value));
    }

    [Fact]
    public void The_scales_listen_once_they_hang_and_settle_on_the_chosen_side()
    {
        var panel = OpenScales();
        var spins = panel.Part("Btn_freespin").Get<Button>()!;
        var rod = panel.Part("rod");
        // The buttons are still dead after 2.8 seconds and respond by 3.3, when the rod hangs at a
        // small positive angle.
        RunSeconds(2.8f);
        Assert.False(spins.Responds);
        RunSeconds(.5f);
        Assert.True(spins.Responds);
        Assert.InRange(ZirorIvuzaBalance.GetRotationZ(rod.Rotation), .2f, 5.2f);

        panel.Get<ZirorIvuzaTriggerFree>()!.FreeSpinOnClick();
        // After the choice the rod has tipped to -5 with the right light fully shown. The panel is
        // still there, but no button responds, so the player can't choose twice.
        RunSeconds(.6f);
        Assert.Equal((-5, 1),
            (ZirorIvuzaBalance.GetRotationZ(rod.Rotation), rod.Part("light_right").Get<Image>()!.Color.A));
        Assert.DoesNotContain(panel.GetInChildren<Button>(), button => button.Responds);
        RunSeconds(1.5f);
        // The variable still refers to an object. The comparison holds because the engine's
        // operator treats a destroyed object as null, which Assert.Null would not do.
        Assert.True(panel == null);
    }

    /// <summary>
    /// One reply has a code other than 0, the other lacks total_wins. Either way no coins are
    /// added, the panel closes and the click mark, set below, is cleared so that it can't block
    /// what follows.
    /// </summary>
    [Theory]
    [InlineData(100301, """{"total_wins":900}""")]
    [InlineData(0, """{"left_wins":900}""")]
    public void A_credit_that_fails_gives_the_player_his_spins(int code, string data)
    {
        var panel = OpenScales();
        var (scales, helper) = (panel.Get<ZirorIvuzaTriggerFree>()!, ZirorIvuzaHelper.Instance!);
        long coins = UserData.user.Coins;
        helper.IsClickFeature = true;
        scales.CreditOnClick();

        scales.OnChooseFreeSpin(new ReceiveMessage(code, "", "rovav_theme_api", JsonNode.Parse(data)));
        Run();

        Assert.True(panel == null);
        Assert.Equal((CollectType.None, false), (helper.collectType, helper.IsClickFeature));
        Assert.Equal((coins, 25), (UserData.user.Coins, ThemeSession.Instance.FreeSpinLeft()));
    }

    /// <summary>
    /// The bet, the free spins, the helper and the named parts come first; ZirorIvuzaTriggerFree is
    /// added last, when what it works with exists.
    /// </summary>
    private static GameObject OpenScales(long bet = 300_000)
    {
        ThemeSession.Instance.TotalBets = bet;
        ThemeSession.Instance._FreeSpinInfo.AddFreeSpin(7, 25, 25, 0, bet, null, 0);
        var root = Bars.AddRoot();
        root.Add<ZirorIvuzaHelper>();
        var panel = new GameObject("choose_free", root);
        _ = new GameObject("backdrop", panel);
        var body = new GameObject("body", panel);
        var rod = new GameObject("rod", new GameObject("balance", body));
        Array.ForEach(["light_left", "light_right"], name => new GameObject(name, rod).Add<Image>());
        Array.ForEach(["tittle", "total_win", "min", "max", "free_spin_time"],
            name => new GameObject(name, body).Add<Text>());
        Array.ForEach(["Btn_collect", "Btn_freespin"], name =>
            new GameObject("high_light", new GameObject(name, body).Add<Button>().GameObject).Add<Image>());
        panel.Add<ZirorIvuzaTriggerFree>();
        return panel;
    }
}
