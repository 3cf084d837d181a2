using System.Collections;
using VELKAss;
using VELKMod;
using VELKPS;
using VELKPurchase;

namespace VELKFunction.Shop.MultipleWheel;

/// <summary>The wheel after a purchase: for the same price again, it multiplies the package's coins.</summary>
public sealed class MultipleWheelDisplay : Component
{
    public const string PurchaseType = "shopping_wheel";
    public const int Wedges = 12;

    /// <summary>The only wedge whose number stands before its sign.</summary>
    private const int BottomWedge = 6;

    private static MultipleWheelDisplay? _instance;
    private static AssetRequest<GameObject>? _opening;

    private IReadOnlyList<int> multiples = [];
    private Goods multipleItem = null!;
    private MultipleWheelEffect effect = null!;
    private Button sellWheel = null!;
    private Button closeBtn = null!;
    private int targetIndex;

    public static MultipleWheelDisplay? Instance => _instance.OrNull();

    /// <summary>A routine that opens the offer and ends when it is gone.</summary>
    /// <param name="index">The package's place among those that are sold with the wheel.</param>
    public static IEnumerator Show(int index)
    {
        // Two packages that were bought at the same time lead to one offer.
        if (MultipleWheelData.GetInstance().GetWheelMultiples().Count < Wedges
            || _opening is { IsDone: false } || Instance is not null)
        {
            yield break;
        }
        LoadingImage.Open(false, 20);
        ResourcesLoaderPool.Shop ??= new Velk.addressable.ResourcesLoader(["shop_atlas"]);
        var request = _opening = ResourcesLoaderPool.Shop.InstantiateGameObjectAsync(
            "buy__multiplewheel__shop_wheel", Scenes.Find("TopView"));
        yield return request;
        LoadingImage.Close();

        // It is gone already when the player has changed the scene meanwhile.
        var panel = request.Result.OrNull();
        panel?.Get<MultipleWheelDisplay>()!.SetMultipleWheelItemIndex(index);
        yield return Wait.While(() => panel != null);
    }

    public static bool HasWedge(int index) => index is >= 0 and < Wedges;

    /// <summary>The one spin on offer has been paid for.</summary>
    public void StopSelling() => sellWheel.IsInteractable = false;

    public void onBuySuccess(int targetPoint)
    {
        closeBtn.GameObject.Active = false;
        targetIndex = targetPoint;
        StartRoutine(StartWheel());
    }

    /// <summary>The wheel has come to rest.</summary>
    public void SpinAccount() => StartRoutine(Settle());

    protected override void OnCreate()
    {
        _instance = this;
        var multiple_wheel = GameObject.Part("multiple_wheel");
        multiple_wheel.Scale = DynamicAdaptation.GetScaleUniform(multiple_wheel, false);
    }

    private void SetMultipleWheelItemIndex(int index)
    {
        var data = MultipleWheelData.GetInstance();
        multiples = [.. data.GetWheelMultiples().Take(Wedges)];
        multipleItem = data.GetWheelMultipleItems()[index];
        sellWheel = GameObject.Part<Button>("spin_btn");
        sellWheel.IsInteractable = false;
        sellWheel.Clicked += onBuyClick;
        closeBtn = GameObject.Part<Button>("close");
        closeBtn.Clicked += CloseShopWheel;
        foreach (var (wedge, multiple) in multiples.Index())
        {
            GameObject.SetText($"mulitple_{wedge + 1}", wedge == BottomWedge ? $"{multiple}x" : $"x{multiple}");
        }
        GameObject.SetAmount("get_coins", multipleItem.Coins * multiples.Max());
        GameObject.SetText("infor2", "for an additional $" + multipleItem.Price);
        effect = Add<MultipleWheelEffect>();
        effect.FillWinTable(multiples, multipleItem.Coins);
        StartRoutine(Open());
    }

    private IEnumerator Open()
    {
        effect.ShowSellPart();
        yield return effect.ShowStartInAni();
        sellWheel.IsInteractable = true;
    }

    private void onBuyClick() => Purchase.Instance.PurchaseProduct(multipleItem, PurchaseType);

    private IEnumerator StartWheel()
    {
        yield return effect.ShowWheelWin();
        yield return null;
        GameObject.Part("wheel").Add<MultipleWheelController>().SetWheelTargetPoint(targetIndex);
    }

    private IEnumerator Settle()
    {
        yield return effect.WheelEndAni(multiples[targetIndex]);
        CloseShopWheel();
    }

    private void CloseShopWheel()
    {
        effect.ResumeMusic();
        GameObject.Destroy();
    }
}
