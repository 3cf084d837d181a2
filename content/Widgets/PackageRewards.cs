using Rovav.Content.Kit;
using Rovav.Content.Packages.Bingo;
using Rovav.Content.Packages.GameBase;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packing;

// How a player is shown what he has got, wherever it comes from.
public abstract partial class Package
{
    /// <summary>The items that <see cref="RewardItem"/> draws, but for the coins.</summary>
    private static readonly (string Name, string Word, Action<SKCanvas, SKRect> Draw)[] SmallRewards =
    [
        ("xp_boost_item", "DOUBLE XP", (canvas, box) => Sticker.DrawIcon(canvas, "rocket", box, RewardRim)),
        ("vip_points_item", "VIP POINTS", VipTiers.DrawPoints),
        ("bingo_item", "BINGO BALLS", BallArt.DrawHeap),
        ("quest_boost_item", "FAIR WINDS", (canvas, box) =>
            Sticker.DrawIcon(canvas, "hourglass-not-done", box, RewardRim)),
    ];

    private static SKColor RewardRim => new(0xff, 0xcf, 0x5a);

    /// <summary>A whole screen for rewards; see <see cref="RewardStage"/>.</summary>
    protected GameObject ClaimPanel(string name, string title, int most = 1) =>
        Shade(name, .88f).With(RewardStage(title, most));

    /// <summary>
    /// "group" with the places "group_1/item_1", "group_2/item_1" and so on, the first one large and the others below it,
    /// "collect" at the foot and "bg_animation" behind.
    /// </summary>
    /// <param name="most">Rewards at the most.</param>
    protected GameObject RewardStage(string title, int most)
    {
        var items = Node("item_group");
        for (int count = 1; count <= most; count++)
        {
            var places = Node($"group_{count}", 880, 400).Hidden().With(
                Node("item_1", 440, 180).Scaled(2).At(0, count == 1 ? 12 : 58));
            for (int index = 2; index <= count; index++)
            {
                places.With(Display($"item_{index}", 286, 92, Material.Ruby)
                    .At((index - 1 - count / 2f) * 300, -184));
            }
            items.With(places);
        }
        return Node("group", 1280, 720).With(
            Node("bg_animation", 100, 100),
            Ribbon("title", title, 560).Scaled(1.2f).At(0, 290),
            items,
            Button("collect", "COLLECT", Material.Emerald, 320, 96).At(0, -288)).Script("VELKPopup.RewardStage");
    }

    /// <summary>A stage for coins alone, with its own light.</summary>
    /// <param name="label">The amount's name.</param>
    /// <param name="key">For the particles.</param>
    protected GameObject CoinStage(string title, string label, string key)
    {
        var group = RewardStage(title, 1);
        group.Part("group_1").Active = true;
        group.Part("item_1").With(CoinReward(label));
        group.Part("bg_animation").With(RewardRays(), EffectNode("shower", key, RewardCoins));
        return group;
    }

    /// <summary>A hill of coins with the amount on it, at half its size.</summary>
    /// <param name="width">Of the amount.</param>
    protected GameObject CoinReward(string label, float width = 430) => Picture("coins_item",
            Ui("reward_coins", 880, 300, canvas => DrawCoins(canvas, new SKSize(880, 300)))).Sized(440, 150)
        .With(Label(label, "", width, 92, new TextStyle("fonts/win", 74)).At(0, -50)).Untouchable();

    /// <summary>Light over the whole screen.</summary>
    protected static GameObject RewardRays() => Node("rays", 1500, 1500)
        .Has<LightRays>(rays => (rays.Color, rays.IsTouchable) = (Color.Parse("#ffa850e0"), false));

    /// <summary>A reward with its amount in "label", for a place of a stage.</summary>
    /// <param name="name">"coins_item" or one of the small ones.</param>
    protected GameObject RewardItem(string name)
    {
        if (name == "coins_item")
        {
            return CoinReward("label");
        }
        var (_, word, draw) = SmallRewards.First(reward => reward.Name == name);
        var picture = Ui("reward_" + name, 90, 90, canvas => draw(canvas, SKRect.Create(5, 5, 80, 80)));
        return Picture(name, picture).At(-88, 0).With(
            Label("label", "", 170, 46, TextStyle.Gold.At(44)).At(136, 12),
            Label("word", word, 170, 22, TextStyle.Body.At(20)).At(136, -24));
    }

    /// <summary>Light that turns behind a stage, named as the game calls it.</summary>
    protected void ClaimRays(string key) => Figure(key, new Act("denglutanchuang_loop", "turning/slow",
        Ui("rays_gold_900", 900, 900, canvas => InterfaceArt.DrawRays(canvas, 900, Material.Amber))));

    protected void ClaimCoins(string key) => Effect(key, RewardCoins);

    /// <summary>The coins that leap up behind rewards.</summary>
    protected ParticleData[] RewardCoins => [Burst("#ffb040"), CoinFountain(60), new("spring")
    {
        Sprite = CoinPicture(46),
        AddsLight = false,
        Rate = 13,
        Loops = true,
        Life = new(1.5f, 2.2f),
        Area = new(560, 60),
        IsBox = true,
        Direction = new(50, 130),
        Speed = new(520, 980),
        Gravity = new(0, -1150),
        Scale = new(.5f, 1.2f),
        ColorOverLife = [Color.White, Color.White, Color.White, Color.White with { A = 0 }],
        Spin = new(-300, 300),
    }];

    /// <summary>A hill of coins, the farther ones darker.</summary>
    protected static void DrawCoins(SKCanvas canvas, SKSize size)
    {
        const int rows = 9;
        var random = new Random(4);
        for (int row = 0; row < rows; row++)
        {
            float depth = row / (rows - 1f);
            float radius = 27 + 13 * depth;
            float half = (size.Width / 2 - radius - 6) * (.1f + .9f * MathF.Pow(depth, .8f));
            int count = (int)(half / radius * 1.5f) + 1;
            for (int index = 0; index < count; index++)
            {
                float place = count == 1 ? 0 : 2f * index / (count - 1) - 1;
                var center = new SKPoint(
                    size.Width / 2 + place * half + random.Next(-5, 6),
                    radius + 6 + depth * (size.Height - 2 * radius - 20) + 14 * place * place * (1 - depth)
                        + random.Next(-6, 7));
                Layers.Turned(canvas, center, random.Next(-40, 40), () => CoinArt.Draw(canvas, center, radius));
                using var dusk = Paints.Fill(new SKColor(0x60, 0x20, 0).Fade(.42f * (1 - depth)));
                canvas.DrawCircle(center, radius, dusk);
            }
        }
    }
}
