/*
 * Plays Plump Wallet through its mystery jackpot, its extra respins and its free spins, and checks
 * at set moments that the screen agrees with the results held by the machine. Amounts are taken
 * from the session while the series is on, then sought on the screen or in the meters. The last
 * test needs no spin: it puts small effects on an object of its own and measures them as time
 * runs.
 */
using System.Numerics;
using Rovav.Engine;
using VELKRovav;
using VELKRovav.rireviv;

namespace Rovav.Play.Tests;

/// <summary>
/// What the tours of Plump Wallet can't see: where the strip stops, the counter, the sums and the meters.
/// </summary>
public sealed class RirEvivTests : OpenWallet
{
    [Fact]
    public void The_strip_stops_on_the_mystery_jackpot_which_the_cells_then_name_and_whose_meter_starts_anew()
    {
        Run("set outcome mysteryjackpot", "click Button_Spin", "wait respinstart", "run 23.5");
        // Tier and cell are noted now, while this spin's result is still the current one.
        string tier = ((RirEvivSpinResult)Machine.SpinResult!).mysteryBonus!.type;
        var cell = Machine.SpinResult.FindItemPositions(RaviduDudi.MysteryId)[0];
        var middle = Scenes.Find("prize")!;

        Assert.Equal(Scenes.Find("Itemparent")!.WorldPosition.X, middle.WorldPosition.X, .5f);
        Assert.EndsWith("wheel__" + tier, middle.Get<Image>()!.Sprite!.Name);

        Run("wait mighty_image", "run 1", "click mighty_image", "wait RespinHint");
        Assert.NotNull(RotationController.Instance!.GetItemImage(cell)!.Image.GameObject.Find("bonus_JACKPOT_" + tier));

        var meters = (JackpotMeters)Machine.GetJackpotInfo()!;
        var won = meters.Tiers.Single(each => each.Name == tier);
        // The series either ends or stops for a pick, which has to be clicked before the hint can
        // go.
        Assert.True(
            Session.RunUntil(() => Scenes.Find("RespinHint") is null || Scenes.Find("pick_0") is not null, 200));
        if (Scenes.Find("pick_0") is not null)
        {
            Run("run 2", "click pick_0");
        }
        Assert.True(Session.RunUntil(() => Scenes.Find("RespinHint") is null, 200));
        // At the bet of 200,000 a base multiple of 10, say, would allow 2,000,000 to 2,001,000.
        Assert.InRange(meters.GetValue(won.Type, Machine.TotalBets) - won.BaseMultiple * Machine.TotalBets, 0, 1000);
        Assert.Equal(["mini", "minor", "major", "grand"], meters.GetInfo(Machine.TotalBets)!.AsObject()
            .Select(pair => pair.Key));
    }

    [Fact]
    public void The_pick_comes_when_the_counter_runs_out_and_each_series_adds_up_to_what_the_server_pays()
    {
        for (int round = 0; round < 3; round++)
        {
            Run("set outcome extra", "click Button_Spin", "wait mighty_image 90", "run 1", "click mighty_image",
                "wait pick_2 90", "run 2");
            var series = (RirEvivSpinResultList)Machine.SpinResultList!;
            // The counter must leave out the extra respins until the pick: with 4 known and 2
            // extra it shows 4 here and 6 afterwards.
            Run($"expect left {series.UICount}", $"expect count {series.UICount}", "click pick_2");
            string[] boxes = [.. Scenes.Find("youwon")!.Children.Select(box => box.Children[0].Name)];

            Assert.EndsWith($"respinlight_{series.extra_respin_time}", boxes[2]);
            // The names end in their number, so three different last characters mean three
            // different offers.
            Assert.Equal(3, boxes.DistinctBy(box => box[^1]).Count());

            Run("run 2.5", $"expect count {series.UICount + series.extra_respin_time}", "wait respin_settlement 200");
            Run(FormattableString.Invariant($"expect amount {series.TotalWins:N0}"), "rest", "run 3", "coins");
        }
    }

    [Fact]
    public void A_statement_that_is_left_alone_collects_by_itself()
    {
        Run("set outcome freespin", "click Button_Spin", "wait start", "run 2", "click start");
        Assert.True(Session.RunUntil(() => Scenes.FindComponent<StatementFreeSpin>() is not null, 300));
        // Still open at 4.5 and gone at 6.5, without a click in between.
        Run("run 4.5");
        Assert.False(Scenes.FindComponent<StatementFreeSpin>()!.isEnd);

        Run("run 2");
        Assert.Null(Scenes.FindComponent<StatementFreeSpin>());
        Run("rest", "run 3", "coins");
    }

    [Fact]
    public void Small_effects_drift_turn_rise_wait_and_go()
    {
        // Kept inactive until the effects have their values, so that they start with them.
        var thing = new GameObject("thing") { Active = false };
        var image = thing.Add<Image>();
        var drift = thing.Add<UVAnimation>();
        (drift.uvDefaultOffset, drift.uvOffsetSpeed) = (new Vector2(.9f, 0), new Vector2(.5f, 0));
        thing.Add<EffectRotate>().SpeedY = 60;
        thing.Add<Upward>().speed = 100;
        thing.Add<DelayedDestroyController>();
        thing.Active = true;
        var late = new GameObject("late", thing);
        late.Add<Delay>();

        Run("run .9");
        Assert.False(late.Active);
        Run("run .1");
        // After one second the offset is .9 + .5 = 1.4, which wraps to .4. A turn of 60 degrees
        // about the upright axis narrows the width to cos 60 = .5, and a speed of 100 has raised
        // the thing by 100.
        Assert.Equal(.4f, image.TileOffset.X, .05f);
        Assert.Equal(.5f, thing.Scale.X, .05f);
        Assert.Equal(100, thing.Position.Y, 6f);
        Run("run .2");
        Assert.True(late.Active);
        Run("run 1.5");
        // The variable still holds a reference; the object's own comparison is what reports a
        // destroyed object as null, so Assert.Null wouldn't serve here.
        Assert.True(thing == null);
    }
}
