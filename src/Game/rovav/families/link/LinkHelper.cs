using System.Collections;

namespace VELKRovav;

/// <summary>
/// What the parts of a hold-and-spin machine share: the labels on bonus symbols, the bonus symbols collected in a
/// series and the way from one game to another.
/// </summary>
public class LinkHelper : CopyingThemeHelper
{
    private const string CoinsName = "bonus_text";
    private const string BadgeName = "bonus_jackpot";

    /// <summary>How often a passing bonus symbol shows the smallest jackpot.</summary>
    private const float JackpotShare = .1f;

    private static readonly float[] Multiples = [1, 1.5f, 2, 2.5f, 3];

    public new static LinkHelper? Instance => ThemeHelper.Instance as LinkHelper;

    /// <summary>The bonus symbols of the running series, by column and row.</summary>
    public List<BonusFeature> BonusFeatureList { get; private set; } = [];

    protected static LinkStyle Style => LinkRovavClasses.CurrentStyle;

    public virtual void AddBonusFeatures(BonusFeature feature)
    {
        BonusFeatureList.Add(feature);
        BonusFeatureList = [.. BonusFeatureList.OrderBy(other => other.position.Column)
            .ThenBy(other => other.position.Row)];
    }

    public virtual void ClearBonusList() => BonusFeatureList = [];

    /// <summary>A value that the passing symbol might have had.</summary>
    public void CreateRandomFeature(Image image, int column) => CreateRandomFeature(image, Chance.Source);

    /// <param name="random">An equal one gives an equal value.</param>
    public void CreateRandomFeature(Image image, Random random)
    {
        if (random.NextSingle() <= JackpotShare)
        {
            DrawJackpotFeature(image, Style.Jackpots[0].Type);
            return;
        }
        float amount = Multiples[random.Next(Multiples.Length)] * ThemeSession.Instance.TotalBets;
        DrawCoinsFeature(image, Painter.FormatDigit((ulong)MathF.Round(amount, MidpointRounding.ToEven), false));
    }

    /// <summary>The value that the server has given.</summary>
    public virtual void CreateResultFeature(BonusFeature feature, ItemImage symbol)
    {
        symbol.Image.GameObject.Name = $"bonus_{feature.position.Column}_{feature.position.Row}";
        if (feature.GetJackpot() is { } jackpot)
        {
            DrawJackpotFeature(symbol.Image, jackpot);
        }
        else
        {
            DrawCoinsFeature(symbol.Image, Painter.FormatDigit((ulong)feature.GetCoins(), false));
        }
    }

    public virtual void DrawCoinsFeature(Image bonus, string text)
    {
        DestroyTempUI(bonus);
        var label = Copy(Style.BonusText, bonus.GameObject);
        (label.Name, label.Position) = (CoinsName, Style.BonusTextPlace);
        label.GetInChildren<Text>().First().Value = text;
    }

    public virtual void DrawJackpotFeature(Image bonus, JackpotType type)
    {
        DestroyTempUI(bonus);
        var badge = CreateBadge(bonus.GameObject);
        string key = $"rovav__{Style.Machine}__symbol__{type.ToString().ToLowerInvariant()}";
        ImageHelper.ReplaceSprite(badge, RovavResourcesLoader.GetSprite(key));
        badge.SetNativeSize();
        (badge.GameObject.Name, badge.GameObject.Position) = (BadgeName, Style.BonusBadgePlace);
    }

    /// <summary>An image for the name of a jackpot.</summary>
    protected virtual Image CreateBadge(GameObject bonus) => RovavPrefabs.SpareImage(bonus);

    public static void DestroyTempUI(Image bonus)
    {
        bonus.GameObject.FindChild(CoinsName)?.DestroyNow();
        bonus.GameObject.FindChild(BadgeName)?.DestroyNow();
    }

    public IEnumerator RespinTransitions() => Play(Style.RespinTransition);

    public IEnumerator FreeTransitions() => Play(Style.FreeTransition);

    /// <summary>Ends when nothing of the screen can be seen; the animation goes on by itself.</summary>
    private IEnumerator Play(LinkTransition transition)
    {
        var cover = RovavPrefabs.NewImage(TopView);
        cover.Color = Color.Clear;
        cover.GameObject.Add<Transition>();
        SpineAnimation.CreateSpineItem(transition.Animation, cover.GameObject, loop: true, removeMask: true);
        cover.GameObject.Destroy(transition.Seconds);
        RovavSoundPlayer.Instance?.Play(transition.Sound, cover.GameObject);
        yield return Wait.Seconds(transition.SecondsUntilCovered);
    }
}
