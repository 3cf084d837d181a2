using System.Collections;
using System.Numerics;

namespace VELKRovav.vazovevudizur;

// The diamonds and their values.
public sealed partial class VazovevuDizur
{
    public const int BonusId = 2;

    /// <summary>What the cells of a series show in place of a diamond that nobody has won.</summary>
    public const int FillerId = 9;

    /// <summary>The face of a diamond with coins.</summary>
    public const int RedId = 12;

    /// <summary>The face of a diamond with a jackpot.</summary>
    public const int GoldId = 13;

    private const string Red = "red";
    private const string Gold = "gold";
    private const string CoinsType = "TB";
    private const string JackpotLabel = "bonus_jackpot";
    private const string CoinsLabel = "bonus_text";
    private const float LabelSize = 34;
    private const float TokenStep = 90;
    private const float TokenSeconds = 1;

    /// <summary>The most that a diamond which only passes by shows, in bets.</summary>
    private const int MostRandomBets = 5;

    private const float RandomJackpotShare = .1f;

    private static readonly Vector2 JackpotPlace = new(0, 14);
    private static readonly Vector2 TokenPlace = new(506, 180);

    /// <summary>What each held diamond is worth now.</summary>
    public Dictionary<Position, long> bonusRewards { get; private set; } = [];

    /// <summary>The jackpots that are still to be paid, beside the reels, in the order of their coming.</summary>
    public OrderedDictionary<GameObject, JackpotType> JP_Dic { get; private set; } = [];

    private FontAsset? Digits => field ??= RovavResourcesLoader.GetFont(Prefix + "font__bonus");

    public static string NameOf(Position cell) => $"bonus_{cell.Column}_{cell.Row}";

    public static bool IsBonus(Item item) => item.symbol.ItemID == BonusId;

    public static bool IsGold(Figure? figure) =>
        figure?.StartingAnimation.EndsWith(Gold, StringComparison.Ordinal) == true;

    /// <summary>Which of an animation's two forms suits a diamond.</summary>
    public static string ColorOf(Figure? figure) => IsGold(figure) ? Gold : Red;

    public static string ColorOf(BonusFeature feature) => feature.type == CoinsType ? Red : Gold;

    /// <summary>The lines of the board: from the top row down, each from left to right.</summary>
    public List<Position> GetDisplayOrder() =>
        [.. bonusRewards.Keys.OrderByDescending(cell => cell.Row).ThenBy(cell => cell.Column)];

    /// <summary>In bets, for a diamond whose value nobody wins. 0 stands for a jackpot.</summary>
    public static int DrawRandomBets() =>
        Chance.NextSingle() > RandomJackpotShare ? Chance.Next(1, MostRandomBets + 1) : 0;

    /// <summary>Shows a value that nobody wins.</summary>
    /// <param name="image">The diamond.</param>
    /// <param name="bets">As <see cref="DrawRandomBets"/> draws them.</param>
    public void DrawIdleFeature(Image image, int bets)
    {
        if (bets > 0)
        {
            ImageHelper.ReplaceSprite(image, RovavResourcesLoader.GetSymbolSprite(RedId));
            BonusLabels.DrawCoins(
                image.GameObject, bets * ThemeSession.Instance.TotalBets, Digits, LabelSize, Vector2.Zero);
        }
        else
        {
            ImageHelper.ReplaceSprite(image, RovavResourcesLoader.GetSymbolSprite(GoldId));
            BonusLabels.DrawJackpot(image.GameObject, "mini", GetJackpotPicture(JackpotType.MINI), JackpotPlace);
        }
    }

    /// <summary>Dresses a diamond that has landed on a column as the server says. Only the dress is seen.</summary>
    public void DrawBonusFeature(Image image, BonusFeature bonusFeature)
    {
        image.Enabled = false;
        var bonus = RovavPrefabs.NewImage(image.GameObject);
        bonus.GameObject.Name = NameOf(bonusFeature.position);
        if (bonusFeature.GetJackpot() is { } type && bonusFeature.type != CoinsType)
        {
            DrawJackpotFeature(bonus, type);
        }
        else
        {
            DrawCoinsFeature(bonus, bonusFeature.GetCoins());
        }
    }

    public void DrawCoinsFeature(Image bonus, long coins)
    {
        ShowFace(bonus, RedId);
        CreateCoinsLabel(bonus.GameObject, coins);
        Act(bonus.GameObject, "respin_appear_" + Red);
    }

    public static void DrawJackpotFeature(Image bonus, JackpotType type)
    {
        ShowFace(bonus, GoldId);
        var label = RovavPrefabs.NewImage(bonus.GameObject);
        ImageHelper.ReplaceSprite(label, RovavResourcesLoader.GetSprite(GetJackpotPicture(type)));
        label.SetNativeSize();
        (label.GameObject.Name, label.GameObject.Position) = (JackpotLabel, JackpotPlace);
        Act(bonus.GameObject, "respin_appear_" + Gold);
    }

    /// <summary>Dresses a diamond that has landed on a cell. Its value shows once it has joined the chain.</summary>
    public static void DrawBonus(ItemImage symbol)
    {
        if (!IsBonus(symbol.Item))
        {
            return;
        }
        var bonus = RovavPrefabs.NewImage(symbol.Image.GameObject);
        bonus.GameObject.Name = NameOf(new Position(symbol.Column, RovavClasses.GetDefault()!.GetCellRow(symbol.Row)));
        ShowFace(bonus, RedId);
        Act(bonus.GameObject, "respin_appear_" + Red);
    }

    /// <param name="reward">None for one total bet.</param>
    public void AddBonusReward(Position position, long? reward = null) =>
        bonusRewards[position] = bonusRewards.GetValueOrDefault(position) + (reward ?? ThemeSession.Instance.TotalBets);

    public void IncreaseBonusReward()
    {
        foreach (var position in bonusRewards.Keys.ToArray())
        {
            AddBonusReward(position);
        }
    }

    /// <summary>Shows a jackpot beside the reels; those that hang there already move down.</summary>
    public GameObject DrawJPTexture(JackpotType type)
    {
        var token = RovavPrefabs.NewImage(PlayBar!.basePanel);
        (token.GameObject.Name, token.GameObject.Scale, token.GameObject.Position) = ("JP",
            new Vector2(.5f), TokenPlace);
        DrawJackpotFeature(token, type);
        Painter.FadeIn(token.GameObject, 1, TokenSeconds);
        foreach (var older in JP_Dic.Keys)
        {
            older.MoveBy(new Vector2(0, -TokenStep), TokenSeconds);
        }
        JP_Dic.Add(token.GameObject, type);
        return token.GameObject;
    }

    /// <summary>A diamond has given its jackpot away and shows its own value from now on.</summary>
    public void ReplaceJPReward(GameObject bonus, Position bonusPos)
    {
        if (bonus.Find(JackpotLabel) is { } label)
        {
            label.DestroyNow();
            StartRoutine(IncreaseBonusText(bonusPos));
        }
    }

    /// <summary>Refreshes one value.</summary>
    public IEnumerator IncreaseBonusText(Position bonusPos) => IncreaseBonusText(bonusPos, "", .1f, .1f);

    /// <param name="bonusPos">Of the diamond.</param>
    /// <param name="time">Which of the three passes over a full board it is.</param>
    public IEnumerator IncreaseBonusText(Position bonusPos, int time) =>
        IncreaseBonusText(bonusPos, time == 2 ? "_full_2" : "_full_1", .2f, 0);

    /// <summary>Refreshes all values, one after another.</summary>
    public IEnumerator _DisplayBonusText()
    {
        foreach (var position in GetDisplayOrder())
        {
            RovavSoundPlayer.Instance?.Play("heart_reward", GameObject);
            yield return IncreaseBonusText(position);
        }
    }

    /// <summary>
    /// Refreshes all values of a full board together, three times; the last two passes add a bet to each.
    /// </summary>
    public IEnumerator _DisplayFullBonusText()
    {
        for (int pass = 0; pass < 3; pass++)
        {
            if (pass > 0)
            {
                IncreaseBonusReward();
            }
            RovavSoundPlayer.Instance?.Play($"full_{pass + 1}", GameObject);
            foreach (var position in GetDisplayOrder())
            {
                StartRoutine(IncreaseBonusText(position, pass));
            }
            yield return Wait.Seconds(1);
        }
    }

    /// <summary>Light runs over the diamonds, twice in the time given.</summary>
    public IEnumerator Shine(float seconds)
    {
        const int rounds = 2;
        var order = GetDisplayOrder();
        for (int index = 0; index < rounds * order.Count; index++)
        {
            if (PlayBar?.bonus_parent?.Find(NameOf(order[index % order.Count]))?.GetInChildren<Figure>()
                .FirstOrDefault() is { } figure)
            {
                figure.SetAnimation(1, "respin_add_num_" + ColorOf(figure), false);
            }
            yield return Wait.Seconds(seconds / rounds / order.Count);
        }
    }

    public static GameObject? FindLabel(GameObject? bonus) => bonus?.Find(CoinsLabel);

    private static string GetJackpotPicture(JackpotType type) =>
        Prefix + "symbol__" + type.ToString().ToLowerInvariant();

    private static void ShowFace(Image bonus, int id)
    {
        ImageHelper.ReplaceSprite(bonus, RovavResourcesLoader.GetSymbolSprite(id));
        bonus.SetNativeSize();
    }

    private static GameObject CreateCoinsLabel(GameObject bonus, long coins)
    {
        var label = BasePrefabs.New(RovavResourcesLoader.GetGameObject(Prefix + "prefabs__bonus_text"),
            bonus, CoinsLabel);
        label.Get<Text>()?.Value = Painter.FormatDigit((ulong)coins, false);
        return label;
    }

    private IEnumerator IncreaseBonusText(Position position, string ending, float lead, float rest)
    {
        const float seconds = .5f;
        var small = new Vector2(.1f);
        if (PlayBar?.bonus_parent?.Find(NameOf(position)) is not { } bonus)
        {
            yield break;
        }
        if (bonus.GetInChildren<Figure>().FirstOrDefault() is { } figure)
        {
            figure.SetAnimation(1, $"respin_add_num_{ColorOf(figure)}{ending}", false);
        }
        long coins = bonusRewards.GetValueOrDefault(position);
        var label = FindLabel(bonus);
        if (label is null)
        {
            label = CreateCoinsLabel(bonus, coins);
        }
        else
        {
            label.SetAsLastSibling();
            label.ScaleTo(small, seconds);
        }
        yield return Wait.Seconds(lead);
        label.KillTweens();
        label.Get<Text>()?.Value = Painter.FormatDigit((ulong)coins, false);
        label.Scale = small;
        label.ScaleTo(1, seconds);
        yield return Wait.Seconds(rest);
    }
}
