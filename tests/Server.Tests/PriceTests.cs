using System.Text.Json.Nodes;
using Rovav.Server.Accounts;
using Rovav.Server.Commands;
using Rovav.Server.Economy;
using Rovav.Server.Net;
using Rovav.Server.SideGames;
using Rovav.Server.SideGames.TimingBonus;
using Xunit.Abstractions;

namespace Rovav.Server.Tests;

/// <summary>
/// What a dollar buys in each offer, against the shop's own packages. The month card and the season pass pay over
/// weeks, and the shop's wheel multiplies what was bought just before, so these can't be compared.
/// </summary>
public sealed class PriceTests(ITestOutputHelper output) : IDisposable
{
    private const int Draws = 20_000;

    /// <summary>The client works the amounts out in single precision, and so does the server.</summary>
    private const double Rounding = 1e-6;

    private static readonly string[] OtherKinds = ["shopping", "shopping_wheel", "monthly_vip", "spin_pass"];

    private static readonly ServerOptions Options =
        new() { CipherKey = "", SideGames = SideGameSet.Only("timingbonus") };

    private readonly AccountStore _accounts = new(null);

    public void Dispose() => _accounts.Dispose();

    /// <param name="multiplier">Of the timing bonus, whose wheel and slot are also sold.</param>
    [Theory]
    [InlineData(1, 0, 1)]
    [InlineData(12, 1, 2)]
    [InlineData(60, 2, 3)]
    [InlineData(170, 4, 4)]
    [InlineData(400, 6, 5)]
    [InlineData(400, 7, 10)]
    public void Offers_give_more_than_the_shop_for_the_same_price_and_none_more_than_its_best_value(
        int level, int vipLevel, int multiplier)
    {
        var buyer = new Buyer(_accounts, level, vipLevel, multiplier);
        (int Dollars, double Value)[] packages = [.. DataFile.Section("shop_item_list")["shop_items"]!.AsArray()
            .Select(item => ShopCommands.Products.First(product => product.Sku == (string?)item!["sku_id"]))
            .Select(package => (package.Dollars, buyer.ValueOf(package)))];

        // Its row is the first in the shop, and has the ribbon.
        var bestValue = packages[^1].Value;
        Assert.Equal(packages.Max(package => package.Value), bestValue);
        foreach (var product in ShopCommands.Products.Where(product => !OtherKinds.Contains(product.Type)))
        {
            var value = buyer.ValueOf(product);
            var inShop = packages.Last(package => package.Dollars <= product.Dollars).Value;
            output.WriteLine($"{product.Sku}: {value:F3}, in the shop {inShop:F3}, at best {bestValue:F3}");
            Assert.InRange(value, inShop - Rounding, bestValue);
        }
    }

    /// <summary>The client names what a price brings without its extra, in the shop as in an offer.</summary>
    [Fact]
    public void The_shop_and_the_offers_name_the_same_amount_for_the_same_price()
    {
        var player = new Player { Level = 30 };
        var skus = DataFile.Section("shop_item_list")["shop_items"]!.AsArray()
            .Concat(DataFile.Section("get_promotion_list")["promotions"]!.AsArray()
                .SelectMany(offer => offer!["sale_items"]!.AsArray()))
            .Select(item => (string)item!["sku_id"]!);
        var prices = skus.Select(sku => ShopCommands.Products.First(product => product.Sku == sku))
            .GroupBy(product => product.Price, product =>
                Shop.Coins(player, product with { Extra = Math.Min(product.Extra, 0) }));
        Assert.All(prices, amounts => Assert.Single(amounts.Distinct()));
    }

    /// <summary>Offers always show how much more they give, the shop's rows only where it is more.</summary>
    [Fact]
    public void No_offer_shows_that_it_gives_less() => Assert.All(
        ShopCommands.Products.Where(product => !OtherKinds.Contains(product.Type)),
        product => Assert.True(product.Extra >= 0));

    /// <summary>He bets the highest for an hour or half of it, and collects whatever may speed up his levels.</summary>
    [Theory]
    [InlineData(1, 500)]
    [InlineData(10, 350)]
    public void The_welcome_offer_gives_more_than_the_shop_does_an_hour_later(int level, int spins)
    {
        var options = new ServerOptions { CipherKey = "", SideGames = SideGameSet.Only("levelupbombs") };
        var player = new Player { Level = level };
        var calls = new TestCall(player, options, new Random(1), _accounts);
        var welcome = Shop.Coins(player, ShopCommands.Products.First(product => product.Sku == "first_4.99"));
        var gifts = 0;
        for (var spin = 0; spin < spins; spin++)
        {
            var call = calls.Of("rovav_spin", []);
            Levels.Gain(player, BetTables.HighestUsual(player.Level), player.BoostEnds > call.BoosterTime ? 2 : 1);
            options.SideGames.SignIn(call);
            for (var place = 0; place < 3; place++)
            {
                var gift = new JsonObject { ["bombs_id"] = 1, ["task_no"] = place };
                gifts += CommandTable.All["collect_level_up_bombs"].Answer(calls.Of("", gift)).Code == ReplyCode.Success ? 1 : 0;
            }
        }

        Assert.Equal(3, gifts);
        var package = Shop.PackageFor(ShopCommands.Products.First(product => product.Sku == "first_4.99"));
        Assert.InRange(Shop.Coins(player, package), 1, welcome);
    }

    /// <summary>A player who buys, and remains what he was.</summary>
    private sealed class Buyer
    {
        private readonly Player _player;
        private readonly int _vipLevel;
        private readonly TestCall _calls;

        public Buyer(AccountStore accounts, int level, int vipLevel, int multiplier)
        {
            (_player, _vipLevel) = (new() { Level = level, VipLevel = vipLevel }, vipLevel);
            _calls = new(_player, Options, new Random(1), accounts);
            _player.StateOf<Ladder>().Multiplier.Set(_calls.Of("", []), multiplier);
        }

        /// <summary>The coins of a dollar, measured in those that it is worth to the player.</summary>
        public double ValueOf(Shop.Product product)
        {
            var coins = Shop.Coins(_player, product) is > 0 and var sure ? sure : MeanOf(product);
            return coins / product.Dollars / Levels.OneDollar(_player);
        }

        /// <summary>What wheels and slots bring on average.</summary>
        private double MeanOf(Shop.Product product)
        {
            var sum = 0.0;
            for (var draw = 0; draw < Draws; draw++)
            {
                if (product.Type == BonusWheel.Product.Type)
                {
                    _player.StateOf<Ladder>().GoldCount = Ladder.GoldsForWheel;
                    _calls.Ask("collect_fravo_wheel",
                        new() { ["fravo_id"] = Ladder.Id, ["wheel_name"] = "fravo_wheel", ["wheel_multi"] = 1 });
                }

                _player.Coins = 0;
                ShopCommands.Accept(_calls.Of("", []), "order", product);
                _calls.Ask(
                    product.HandOver is null ? product.Confirmation : "paid_wheel_spin",
                    new() { ["orderid"] = "order", ["jackpot_value"] = long.MaxValue });
                sum += _player.Coins;
                _player.Orders.Clear();
                (_player.VipLevel, _player.VipPoints) = (_vipLevel, 0);
            }

            return sum / Draws;
        }
    }
}
