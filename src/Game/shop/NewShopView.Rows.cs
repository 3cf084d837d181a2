/*
 * Makes one row for each package from a template and lets the rows spring in one by one.
 * InitShopItems clones all rows, starts PopupProduct beside itself and then fills the rows in
 * turn, waiting for the sprites of each. In a row, the texts and the buy button are set before the
 * first wait and the pictures after it. The close button, hidden in OnCreate, fades in at the end
 * of PopupProduct.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;
using VELKAss;
using VELKMod;
using VELKModel;
using VELKPurchase;
using VELKRovav;

namespace VELKFunction.Shop;

/// <summary>The packages' rows.</summary>
public sealed partial class NewShopView
{
    private const float RowSeconds = .6f;
    private const float RowPause = .06f;
    private const float ClosePause = .3f;

    /// <summary>Places in the list whose rows have a wide ribbon where the design puts it.</summary>
    private static readonly int[] Ribboned = [3, 5];

    private readonly List<GameObject> product = [];

    public GameObject? productUITemplate { get; set; }

    /// <summary>The dearest package comes first.</summary>
    private IEnumerator InitShopItems()
    {
        var goods = ShopData.GoodsList;
        for (int row = 0; row < goods.Count; row++)
        {
            // All rows exist before the first is filled, because PopupProduct needs the whole list
            // while the filling still waits for sprites.
            product.Add(productUITemplate!.Clone());
        }
        StartRoutine(PopupProduct(product));
        for (int row = 0; row < goods.Count; row++)
        {
            // The list is read backwards. With 6 packages, row 0 shows id 5 with label number 1,
            // and row 5 shows id 0 with number 6.
            int id = goods.Count - 1 - row;
            yield return InitProductUI(goods[id], product[row], id, row + 1);
        }
    }

    private IEnumerator PopupProduct(IReadOnlyList<GameObject> rows)
    {
        // The template may be hidden only now that the clones have been taken.
        productUITemplate!.Active = false;
        foreach (var row in rows)
        {
            row.Active = false;
        }
        foreach (var row in rows)
        {
            row.Active = true;
            row.Scale = Vector2.Zero;
            // The stars of its cards may still be hidden.
            Painter.FadeIn(row, 1, RowSeconds, includeInactive: true);
            row.ScaleTo(1, RowSeconds, Ease.OutBack);
            // Each row moves to the end of its siblings as it appears, so the rows end up in the
            // order of the list.
            row.SetAsLastSibling();
            yield return Wait.Seconds(RowPause);
        }
        yield return Wait.Seconds(ClosePause);
        // With 6 rows this begins after 6 × .06 + .3 = .66 seconds.
        Painter.FadeTo(btn_close, 1, ClosePause, true);
    }

    /// <param name="id">The package's place in the list.</param>
    /// <param name="number">The row's, from 1.</param>
    private static IEnumerator InitProductUI(Goods goods, GameObject row, int id, int number)
    {
        if (!GameConf.IsShowShopWheel)
        {
            CloseUpForWheel(row);
        }
        else if (row.Find("wheel") is { } wheel)
        {
            wheel.Active = goods.Wheel == 1;
        }
        SetText(row, "Price", "$" + goods.Price);
        // Show writes the amounts now and again whenever the server has told new ones, each time
        // from the goods that ShopData.Renew returns. Price and discount are written only once.
        LivePrices.Show(row, () => ShowAmounts(ShopData.Renew(goods), row));
        // The discount is a fraction: .5 becomes "50%".
        SetText(row, "extra_value",
            string.Create(CultureInfo.InvariantCulture, $"{MathF.Round(goods.Extra_Discount * 100)}%"));
        // Without a discount there is no old amount to compare with, so that and the label go, and
        // the sale amount moves to Y 0.
        if (goods.Extra_Discount <= 0)
        {
            Hide(row, "extra");
            Hide(row, "original_coins");
            var coins = row.Part("sale_coins");
            coins.Position = coins.Position with { Y = 0 };
        }
        row.Part("Purchase").Get<Button>()!.Clicked += () =>
        {
            BaseSoundPlayer.Instance?.PlayShopBuyClick(id);
            Purchase.Instance.PurchaseProduct(goods, "shopping");
        };
        yield return ShowCards(goods, row);
        yield return ShowLabel(row, id, number);
    }

    private static void ShowAmounts(Goods goods, GameObject row)
    {
        SetText(row, "sale_coins", Write(goods.Coins));
        SetText(row, "extra_label", $"+{goods.Vip_Point}");
        SetText(row, "original_coins", "WAS " + Write(goods.Origin_coins));
    }

    private static void CloseUpForWheel(GameObject row)
    {
        if (row.Find("item/wheel") is { } wheel && row.Find("item/vippoint") is { } points)
        {
            wheel.Active = false;
            // The points move halfway towards the hidden wheel: from X 100, with the wheel at 300,
            // to 200.
            points.Position = points.Position with { X = (points.Position.X + wheel.Position.X) / 2 };
        }
    }

    /// <summary>The cards that come with the package.</summary>
    private static IEnumerator ShowCards(Goods goods, GameObject row)
    {
        var group = row.Part("star_group");
        group.Active = goods.Star_Count > 0;
        SetText(row, "desc", $"MIN {goods.Min_Count} OF");
        var star = ResourcesLoaderPool.Shop!.LoadAssetAsync<Sprite>(GetStarSpriteName(goods.Star_Count));
        yield return star;
        // The row may have been destroyed while the sprite was loading, hence the test of the
        // group. A count of 3 shows star_0 to star_2 and hides the other two.
        for (int index = 0; index < 5 && group != null; index++)
        {
            var place = group.Part($"star_{index}");
            place.Active = index < goods.Star_Count;
            place.Get<Image>()!.Sprite = star.Result;
        }
    }

    private static string GetStarSpriteName(int stars)
    {
        // More stars give a lower number: 2 stars use star_3, 3 use star_2 and 4 use star_1.
        int metal = stars switch
        {
            < 3 => 3,
            3 => 2,
            _ => 1,
        };
        return $"shop_atlas[buy__texture__{(DynamicAdaptation.IsVertical() ? "vertical" : "horizonal")}__star_{metal}]";
    }

    private static IEnumerator ShowLabel(GameObject row, int id, int number)
    {
        bool isPortrait = DynamicAdaptation.IsVertical();
        // Ribboned holds ids, not row numbers. With 6 packages, ids 3 and 5 are rows 2 and 0.
        bool hasRibbon = Ribboned.Contains(id);
        // Only a ribboned row in portrait takes the vertical label. The spelling "horizonal"
        // belongs to the asset key and must not be changed here alone.
        string shape = isPortrait && hasRibbon ? "vertical" : "horizonal";
        var picture =
            ResourcesLoaderPool.Shop!.LoadAssetAsync<Sprite>($"shop_atlas[buy__texture__{shape}__label_{number}]");
        yield return picture;
        // The shop may have closed during the load, so the row is tested before its label is
        // looked up.
        if (row == null || row.Find("biaoqian")?.Get<Image>() is not { } label)
        {
            yield break;
        }
        label.Sprite = picture.Result;
        label.SetNativeSize();
        if (!hasRibbon)
        {
            // Labels without a ribbon are placed here; ribboned ones keep the template's position.
            label.GameObject.Position = new Vector2(isPortrait ? -252 : -416, 0);
        }
    }

    private static void Hide(GameObject row, string name)
    {
        if (row.Find(name) is { } part)
        {
            part.Active = false;
        }
    }
}
