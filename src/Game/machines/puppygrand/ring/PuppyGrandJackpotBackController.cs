using System.Collections;
using System.Numerics;

namespace VELKRovav.puppygrand;

/// <summary>
/// The ring of thirty stripes between the jackpots and the reels. It drifts to the right without end.
/// </summary>
public class PuppyGrandJackpotBackController : Component
{
    /// <summary>Units a second.</summary>
    private const float DriftSpeed = 30;
    private const float CreepSeconds = .2f;

    private PuppyGrandStripeControllerBase[] back_stripe_list = [];
    private GameObject backTiao = null!;

    /// <summary>Carries the stripes from a fast spin until they drift again.</summary>
    private GameObject? moveTarget;
    private float STRIPE_WIDTH;

    /// <summary>The part of a unit that has not been moved yet.</summary>
    private float _drift;

    public static PuppyGrandJackpotBackController? Instance { get => field.OrNull(); private set; }

    /// <summary>
    /// The stored raises are ahead of what the player has seen, so the ring keeps what it shows, even if a new level
    /// changes the bet meanwhile.
    /// </summary>
    public bool IsHeld { get; set; }

    private float Circumference => STRIPE_WIDTH * back_stripe_list.Length;

    public void InitBackStripe(PuppyGrandStripeData[] dataArray)
    {
        back_stripe_list = [.. dataArray.Select(CreateStripe)];
        Carry(backTiao);
    }

    public void Show(PuppyGrandConfig config)
    {
        foreach (var (stripe, data) in back_stripe_list.Zip(PuppyGrandStripeDataList.BuildStripeData(config)))
        {
            if (stripe.stripeData != data)
            {
                stripe.Init(data);
            }
        }
    }

    public void RefreshJackpotStripeOnBetChange()
    {
        if (!IsHeld && PuppyGrandHelper.instance is { } helper)
        {
            Show(helper.current_rainbowConfig);
        }
    }

    /// <summary>
    /// Puts the ring midway between the jackpots and the reels, and again once both have found their places for good.
    /// </summary>
    public IEnumerator ResetUI()
    {
        FitBetween();
        yield return null;
        FitBetween();
    }

    private void FitBetween()
    {
        var panel = PuppyGrandAssets.BasePanel;
        GameObject.Scale = panel.Scale;
        if (JackPotUIController.instance?.GameObject is { } bar)
        {
            float above = bar.WorldPosition.Y - bar.Size.Y * bar.Scale.Y / 2;
            float below = panel.WorldPosition.Y + PlayBarUIController.Instance!.view_1!.Size.Y * panel.Scale.Y / 2;
            GameObject.WorldPosition = new Vector2(0, MathF.Round((above + below) / 2) + 5);
        }
    }

    /// <param name="multipler">Whole turns.</param>
    public void SwitchHighSpeed(int index, HighSpeedStopType type, int multipler, float time)
    {
        SwitchNormalSpeed();
        float place = FindStripe(index, nameof(SwitchHighSpeed))?.GameObject.Position.X ?? 0;
        float start = place - Circumference * multipler;
        float stop = type == HighSpeedStopType.Left ? -4.5f * STRIPE_WIDTH : 0;
        var carrier = moveTarget = new GameObject("moveTarget", backTiao) { Position = new Vector2(start, 0) };
        Carry(carrier);
        carrier.MoveXTo(stop - STRIPE_WIDTH / 2, time - CreepSeconds, Ease.InOutQuad)
            .OnDone(() => carrier.MoveXTo(stop, CreepSeconds));
    }

    public void SwitchNormalSpeed()
    {
        Carry(backTiao);
        moveTarget?.Destroy();
        moveTarget = null;
    }

    public void HideStripe(List<int> hitIndexList, float delay) => CallLater(nameof(HideStripe), () =>
    {
        foreach (int index in Enumerable.Range(0, back_stripe_list.Length).Except(hitIndexList))
        {
            back_stripe_list[index].Hide();
        }
    }, delay);

    public void BonusIncreaseHit(int index, int multipler) =>
        back_stripe_list.ElementAtOrDefault(index)?.BonusIncreaseHit(multipler);

    public void RecoveryStripe()
    {
        Array.ForEach(back_stripe_list, stripe => stripe.RecoveryStripe());
        SwitchNormalSpeed();
    }

    /// <summary>None for a stripe that the ring doesn't have.</summary>
    public PuppyGrandStripeData? GetStripeValue(int index) => FindStripe(index, nameof(GetStripeValue))?.stripeData;

    /// <summary>Where a stripe stands, in the world.</summary>
    public Vector2 GetStripePosition(int index) =>
        FindStripe(index, nameof(GetStripePosition))?.GameObject.WorldPosition ?? Vector2.Zero;

    protected override void OnCreate()
    {
        Instance = this;
        backTiao = GameObject.Part("back_tiao");
    }

    protected override void OnUpdate()
    {
        // The stripes move by whole units, since pictures between two pixels cost several times as much to draw.
        _drift += moveTarget is null ? DriftSpeed * Time.Delta : 0;
        float step = MathF.Floor(_drift);
        _drift -= step;
        float edge = Screen.CanvasSize.X / 2 / GameObject.Scale.X + 3 * STRIPE_WIDTH - (moveTarget?.Position.X ?? 0);
        foreach (var stripe in back_stripe_list)
        {
            float x = stripe.GameObject.Position.X + step;
            stripe.GameObject.Position = new Vector2(x > edge ? x - Circumference : x, 0);
        }
    }

    private PuppyGrandStripeControllerBase CreateStripe(PuppyGrandStripeData data, int index)
    {
        var holder = PuppyGrandAssets.Create(data.assetsName, backTiao);
        STRIPE_WIDTH = holder.Size.X;
        holder.Name = $"BackStripe_{index:D2}";
        holder.Position = new Vector2((index - (PuppyGrandConfig.Stripes - 1) / 2f) * STRIPE_WIDTH, 0);
        PuppyGrandStripeControllerBase stripe =
            data.IsJackpot()
                ? holder.Add<PuppyGrandStripeControllerJackpot>()
                : holder.Add<PuppyGrandStripeControllerCoins>();
        stripe.Init(data);
        return stripe;
    }

    /// <summary>The jackpots come last, since their letters swell over their neighbours.</summary>
    private void Carry(GameObject parent)
    {
        foreach (var stripe in back_stripe_list.OrderBy(each => each.stripeData.IsJackpot()))
        {
            stripe.SwitchSpeed(parent);
            stripe.GameObject.SetAsLastSibling();
        }
    }

    private PuppyGrandStripeControllerBase? FindStripe(int index, string asker)
    {
        var stripe = back_stripe_list.ElementAtOrDefault(index);
        if (stripe is null)
        {
            LumexDebug.LogErrorFormat("PuppyGrandJackpotBackController.{0}(int index) out of range : index = {1}",
                asker, index);
        }
        return stripe;
    }
}
