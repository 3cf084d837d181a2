using System.Numerics;
using VELKCom;
using static VELKRovav.duvidazodor.DuvidazOdorAssets;

namespace VELKRovav.duvidazodor;

/// <summary>The bonus symbols: two fish that swim around coins or the name of a jackpot.</summary>
internal static class TwinFish
{
    public const string CoinsType = "TB";

    private const int Id = Constants.ITEM_BONUS_ID;
    private const string AppearAct = "duvidazodor_item_shuangyu_appear";
    private const string LoopAct = "duvidazodor_item_shuangyu_loop";
    private const string LeapAct = "duvidazodor_item_shuangyu_win";
    private const string JackpotPictures = Keys + "base__respin__";
    private const float JackpotShare = .1f;
    private const float PassingTextSize = 27;

    /// <summary>A value of so many total bets or more is written in larger letters.</summary>
    private const float RichRatio = 5;

    private static readonly string[] PassingJackpots = ["mini", "minor", "major", "maxi"];

    public static bool IsFish(Item item) => item.symbol.ItemID == Id;

    /// <summary>All fish on the reels swim on.</summary>
    public static void PlayAll() =>
        RotationController.Instance?.FindItemImageList(Id).ForEach(fish => Swim(fish, LoopAct));

    /// <summary>They have won a series.</summary>
    public static void LeapAll() =>
        RotationController.Instance?.FindItemImageList(Id).ForEach(fish => Swim(fish, LeapAct));

    public static void Land(ItemImage fish) => Swim(fish, AppearAct);

    /// <summary>Shows what the server has given a fish.</summary>
    public static void CreateBonusGroup(ItemImage fish, BonusFeature feature)
    {
        var target = fish.Image.GameObject;
        if (feature.type == CoinsType)
        {
            BonusLabels.DrawCoins(target, feature.GetCoins(), GetPrefab(GetBonusText(feature.GetCoins())));
        }
        else
        {
            BonusLabels.DrawJackpot(target, feature.reward, JackpotPictures + feature.reward.ToLowerInvariant());
        }
    }

    /// <summary>Dresses a fish that only passes by. Its value is a sample, which nobody can win.</summary>
    public static void CreateRandomBonusText(Image image, Item item)
    {
        if (!IsFish(item))
        {
            return;
        }
        if (Chance.NextSingle() < JackpotShare)
        {
            string tier = Chance.Pick(PassingJackpots);
            BonusLabels.DrawJackpot(image.GameObject, tier, JackpotPictures + tier);
            return;
        }
        long coins = ThemeSession.Instance.TotalBets * Chance.Next(1, 3);
        BonusLabels.DrawCoins(
            image.GameObject, coins, RovavResourcesLoader.GetFont(Keys + "font__bonus"), PassingTextSize, Vector2.Zero);
    }

    private static string GetBonusText(long award) =>
        award / (float)ThemeSession.Instance.TotalBets < RichRatio ? "bonus_text_1" : "bonus_text_3";

    /// <summary>A fish that swims already only changes its stroke.</summary>
    private static void Swim(ItemImage fish, string act)
    {
        var target = fish.Image.GameObject;
        var figure = target.FindChild(AppearAct)?.Get<Figure>()
            ?? SpineAnimation.CreateSpineItem(AppearAct, target, loop: false, removeMask: true);
        figure.PlayThenLoop(act, LoopAct);
    }
}
