using System.Numerics;

namespace VELKRovav;

/// <summary>
/// Dresses the bonus symbols of the open machine, and knows the keys of its resources. A machine adds its own subclass
/// to its scene.
/// </summary>
public partial class RaviduDudi : Component
{
    public const int MysteryId = 30;

    /// <summary>The loops of an animation that plays for as long as its object is there.</summary>
    public const int Lasting = 10000;

    private const float JackpotShare = .1f;
    private const float PassingTextSize = 30;

    private static readonly string[] PassingJackpots = ["mini", "minor", "major"];

    public static RaviduDudi? Instance { get => field.OrNull(); private set; }

    /// <summary>The bonus symbols of the running series, for machines that keep them.</summary>
    public List<BonusFeature> bonusFeaturesList { get; } = [];

    /// <summary>Where a value or a badge stands on a symbol that passes by.</summary>
    protected virtual Vector2 LabelPlace => Vector2.Zero;

    /// <summary>The animation around a symbol that has landed, and the seconds of one run.</summary>
    protected virtual (string Name, float Seconds) FrameAnimation => ("light_20", 1.25f);

    private FontAsset? PassingFont => field ??= RovavResourcesLoader.GetFont(Key("font__bonus"));

    /// <summary>In the short form, such as 2.5K.</summary>
    public static string GetBet(long coins) => Painter.FormatDigit((ulong)Math.Max(0, coins), false);

    /// <summary>A plain picture in its own size.</summary>
    public static Image CreateImage(string name, GameObject parent, Vector2 position, string spriteKey)
    {
        var image = RovavPrefabs.SpareImage(parent);
        ImageHelper.ReplaceSprite(image, RovavResourcesLoader.GetSprite(spriteKey));
        image.SetNativeSize();
        (image.GameObject.Name, image.GameObject.Position) = (name, position);
        return image;
    }

    /// <summary>Takes values, badges and frames off a symbol.</summary>
    public static void Undress(GameObject symbol)
    {
        for (int index = symbol.Children.Count - 1; index >= 0; index--)
        {
            if (symbol.Children[index].Get<Graphic>() is Image or Text)
            {
                symbol.Children[index].DestroyNow();
            }
        }
    }

    public virtual int GetCurrentBonusId() => 1;

    public virtual bool IsBonus(int id) => id == GetCurrentBonusId();

    /// <summary>How many of the lowest bets the multiplier strip tells apart.</summary>
    public virtual int GetNumMulti() => 4;

    /// <summary>The word for the multiplier strip's look at a bet.</summary>
    /// <param name="index">The bet's place in the session's list, or -1 for the present bet.</param>
    public virtual string GetColor(int index) => "";

    /// <summary>A bonus symbol of a series has landed.</summary>
    public virtual void AddbonusFeature(BonusFeature feature)
    {
    }

    public void ClearbonusFeatures() => bonusFeaturesList.Clear();

    public List<BonusFeature> GetColumnBonusFeature(int column) =>
        bonusFeaturesList.FindAll(feature => feature.position.Column == column);

    /// <summary>Gives a bonus symbol the picture of the present bonus id.</summary>
    public virtual void ReplaceBonus(Image? image, Item item)
    {
        if (IsBonus(item.symbol.ItemID) && image != null)
        {
            ImageHelper.ReplaceSprite(image, RovavResourcesLoader.GetSymbolSprite(GetCurrentBonusId()));
            image.SetNativeSize();
        }
    }

    /// <summary>Dresses a symbol that only passes by. Its value is a sample, which nobody can win.</summary>
    public virtual void CreateSymbolUp(Image image, int id)
    {
        if (id == MysteryId)
        {
            CreateImage("mystery_bonus", image.GameObject, LabelPlace, Path_BonusMysteryImage);
        }
        if (!IsBonus(id))
        {
            return;
        }
        if (Chance.NextSingle() < JackpotShare)
        {
            CreateImage("bonus_JACKPOT", image.GameObject, LabelPlace,
                Path_BonusJackpotImage + Chance.Pick(PassingJackpots));
            return;
        }
        long coins = ThemeSession.Instance.TotalBets * Chance.Next(1, 3);
        BonusLabels.DrawCoins(image.GameObject, coins, PassingFont, PassingTextSize, LabelPlace);
    }

    /// <summary>Dresses a symbol with what the server has given it.</summary>
    /// <param name="questionmark">A mystery symbol still hides its prize.</param>
    public virtual void CreateBuonus_Up(ItemImage symbol, BonusFeature feature, bool questionmark)
    {
        var target = symbol.Image.GameObject;
        Undress(target);
        if (feature.type == "JACKPOT")
        {
            CreateBadge(target, Vector2.Zero, feature.reward);
        }
        else if (feature.type == "TOTAL_BET")
        {
            CreateText("bonus_TOTALBET_" + feature.reward, target, Vector2.Zero, feature.GetCoins());
        }
        CreateBonusFrame(symbol);
    }

    public void CreateBonusFrame(ItemImage symbol)
    {
        var frame = CreateImage("bonus_frame", symbol.Image.GameObject, Vector2.Zero, Path_frameSprite);
        if (RovavResourcesLoader.GetAnimation(FrameAnimation.Name) is not null)
        {
            SymbolAnimationBuilder.BuildFrameAnimation(frame, FrameAnimation.Name)?.Play(
                FrameAnimation.Seconds, 0, Lasting);
        }
    }

    public void CreateText(string name, GameObject parent, Vector2 position, long coins) =>
        Write(Path_bonusText, name, parent, position, coins);

    /// <summary>The value of a mystery symbol, which has letters of its own.</summary>
    public void CreateText_Mysterious(string name, GameObject parent, Vector2 position, long coins) =>
        Write(Path_bonusText_Mysterious, name, parent, position, coins);

    protected override void OnCreate() => Instance ??= this;

    protected void CreateBadge(GameObject symbol, Vector2 position, string tier) =>
        CreateImage("bonus_JACKPOT_" + tier, symbol, position, Path_BonusJackpotImage + tier.ToLowerInvariant());

    private static void Write(string template, string name, GameObject parent, Vector2 position, long coins)
    {
        if (RovavResourcesLoader.GetGameObject(template)?.Instantiate(parent) is { } label)
        {
            (label.Name, label.Position) = (name, position);
            label.Get<Text>()?.Value = GetBet(coins);
        }
    }
}
