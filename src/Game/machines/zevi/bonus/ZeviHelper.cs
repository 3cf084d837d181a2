/*
 * Draws a bonus symbol from its feature, and later finds the same symbol again by the name it was
 * given. CreateResultFeature picks the drawing by type; each one first clears the symbol and sets
 * its picture, then adds a text, a sign or a small reel. AddPrize is the shared way to write a
 * prize, and the queue and the small reels use it too. Texts and masks are copies of templates,
 * while pictures are loaded by key.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;

namespace VELKRovav.zevi;

/// <summary>
/// Gives bonus symbols their looks, and writes prizes onto them, into their small reels and into the queue.
/// </summary>
public class ZeviHelper : LinkHelper
{
    private const string Pictures = "rovav__zevi__dynamicloadassets__";
    private const string SmallText = "smallbonusText";
    private const string BigText = "bigbonusText";

    /// <summary>An amount of so many total bets or more is written in the large style.</summary>
    private const int BigAmount = 5;

    private static readonly Vector2 FrameSize = new(115, 68);

    public static new ZeviHelper? Instance => ThemeHelper.Instance as ZeviHelper;

    /// <summary>The bonus symbol that stands, lifted, in a feature's cell.</summary>
    public static GameObject? FindSymbol(BonusFeature feature) =>
        PlayBarUIControllerV2.Instance?.view_2?.FindChild(NameOf(feature));

    /// <param name="picture">The end of its key.</param>
    public static Image AddPicture(GameObject parent, string picture) => AddImage(parent, Pictures + picture);

    public static Image AddImage(GameObject parent, string key)
    {
        var image = RovavPrefabs.NewImage(parent);
        Show(image, key);
        return image;
    }

    /// <summary>
    /// The name is set whatever the type, as FindSymbol looks for it: column 2, row 1 gives
    /// bonus_2_1. An unknown type, or a jackpot feature for which GetJackpot gives null, leaves the
    /// picture and the children as they were.
    /// </summary>
    public override void CreateResultFeature(BonusFeature feature, ItemImage symbol)
    {
        var bonus = symbol.Image;
        bonus.GameObject.Name = NameOf(feature);
        switch (feature.type)
        {
            case ZeviBonusKind.CoinsType:
                long coins = feature.GetCoins();
                // The amount is measured in total bets: at a bet of 100, 499 coins stay below 5
                // and are small, and 500 are large.
                DrawCoinsFeature(
                    bonus, Shorten(coins), coins / ThemeSession.Instance.TotalBets >= BigAmount ? BigText : SmallText);
                break;
            case ZeviBonusKind.JackpotType when feature.GetJackpot() is { } jackpot:
                DrawJackpotFeature(bonus, jackpot);
                break;
            case ZeviBonusKind.LightningType:
                DrawLKFeature(bonus);
                break;
            case ZeviBonusKind.FramedType:
                DrawWBFeature(bonus, feature.reward);
                break;
        }
    }

    /// <summary>
    /// Without a style given, the amount is small whatever its size.
    /// </summary>
    public override void DrawCoinsFeature(Image bonus, string text) => DrawCoinsFeature(bonus, text, SmallText);

    public override void DrawJackpotFeature(Image bonus, JackpotType type)
    {
        Redraw(bonus, ZeviBonusKind.Plain);
        // A jackpot's name doesn't parse as a number, so AddPrize lowers its case and adds a sign:
        // Mini gives the key ending in small_mini.
        AddPrize(bonus.GameObject, type.ToString()).Name = "bonus_jackpot";
    }

    /// <summary>A lightning symbol has been struck and shows its prize.</summary>
    public void ChangeFeatureLk(BonusFeature feature)
    {
        // Does nothing if the symbol isn't in the lifted layer or has no figure. The prize is
        // added to the figure, so it moves with it.
        if (FindSymbol(feature) is { } symbol && symbol.GetInChildren<Figure>().FirstOrDefault() is { } figure)
        {
            figure.SetAnimation(0, "thunder_normal_loop", true);
            RovavSoundPlayer.Instance?.Play("bonusactivity", symbol);
            AddPrize(figure.GameObject, feature.reward);
        }
    }

    /// <summary>An amount as a text, or a jackpot as its sign, in the middle of the parent.</summary>
    public GameObject AddPrize(GameObject parent, string prize) =>
        long.TryParse(prize, CultureInfo.InvariantCulture, out long coins)
        ? AddText(parent, SmallText, Shorten(coins))
        : AddPicture(parent, "small_" + prize.ToLowerInvariant()).GameObject;

    /// <summary>Ends when the player has collected it.</summary>
    public IEnumerator ShowJackpot(long coins, JackpotType type)
    {
        // The popup opens only after the jackpot's moment has played out.
        yield return JackpotMoment.Show(type, coins);
        yield return ShowPopup("jackpot_end", LinkRovavClasses.Current.GetCollectJackpotPopup(), popup =>
            ((ZeviCollectJackpotPopup)popup).Init(coins, type));
    }

    private void DrawCoinsFeature(Image bonus, string feature_str, string text_obj)
    {
        Redraw(bonus, ZeviBonusKind.Plain);
        AddText(bonus.GameObject, text_obj, feature_str).Name = "bonus_text";
    }

    private static void DrawLKFeature(Image bonus) => Redraw(bonus, ZeviBonusKind.Lightning);

    private void DrawWBFeature(Image bonus, string reward)
    {
        Redraw(bonus, ZeviBonusKind.Framed);
        var window = Copy("bonusmask", bonus.GameObject);
        window.Name = "bonus_wb";
        // Init appends the real prize behind the random entries that the reel makes in OnCreate.
        window.Add<ZeviSmallBonus>().Init(reward);
        AddPicture(bonus.GameObject, "bonuskuang").GameObject.Size = FrameSize;
    }

    private GameObject AddText(GameObject parent, string template, string text)
    {
        var label = Copy(template, parent);
        label.Get<Text>()!.Value = text;
        return label;
    }

    private static void Redraw(Image bonus, ZeviBonusKind kind)
    {
        // Without this, a symbol drawn a second time would keep its old prize under the new one.
        bonus.GameObject.DestroyChildrenNow();
        // ZeviBonusKind.Of(Image) tells the kind by this picture, so it has to be the kind's own.
        Show(bonus, kind.Picture);
    }

    private static void Show(Image image, string key)
    {
        ImageHelper.ReplaceSprite(image, RovavResourcesLoader.GetSprite(key));
        // Pictures differ in size, so the image takes that of its new sprite.
        image.SetNativeSize();
    }

    private static string NameOf(BonusFeature feature) => $"bonus_{feature.position.Column}_{feature.position.Row}";

    /// <summary>
    /// The amount mustn't be negative, since the cast would turn it into a huge number.
    /// </summary>
    private static string Shorten(long coins) => Painter.FormatDigit((ulong)coins, false);
}
