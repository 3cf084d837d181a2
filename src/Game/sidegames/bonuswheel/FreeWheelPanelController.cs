/*
 * Runs the free spin from its opening show to the paid wheel or the close. OnStart locks the
 * button and starts routines that keep in step by their waits alone; Charge, the last to finish,
 * unlocks it. While it is unlocked, OnUpdate keeps the prizes at the player's current multiplier
 * tier. A press locks it again and sends the request, and OnSpinReply settles the multiplier,
 * spins and notes whether a usable paid offer came along. OnCollected goes by that note.
 */
using System.Collections;
using System.Text.Json.Nodes;
using VELKNet;
using VELKPS.timingbonus;

namespace VELKPS.fravowheel;

/// <summary>
/// The free wheel. Before it may be spun, it shows how the multiplier and the VIP level raise its prizes.
/// </summary>
public sealed class FreeWheelPanelController : BonusWheelController
{
    private readonly int vip_level = BonusFactors.VipLevel;
    private int user_mulitplier = BonusFactors.GetTier(BonusFactors.Multiplier);
    private int fravoID;
    private string wheel_name = "fravo_wheel";
    private int wheel_multi = 1;
    private bool IsHavePayWheel;
    private Figure? hand_sg;

    /// <summary>
    /// Levels count from 1 and the factors from 0, so level 3 asks for index 2.
    /// </summary>
    private float VipMultiplier => BonusFactors.GetVipMultiplier(vip_level - 1);

    /// <summary>
    /// With a VIP factor of 1.5, a wheel of 2 and a tier of 3, this gives 9.
    /// </summary>
    private float last_wheel_multi => VipMultiplier * wheel_multi * user_mulitplier;

    private Text ButtonLabel => GameObject.Part<Text>("multiplier_label");

    protected override void OnCreate()
    {
        base.OnCreate();
        // A null or empty list doesn't match, which leaves "fravo_wheel" and 1.
        if (TimingBonusData.GetInstance().fravoBonusInfo?.wheel_multi_list is [var first, ..])
        {
            (wheel_name, wheel_multi) = first;
        }
    }

    protected override void OnStart()
    {
        spin_btn.OnClick(OnSpinButtonClick);
        spin_btn.IsInteractable = false;
        // Only the wheel's own factor counts at first; Charge brings in the VIP level and the
        // tier.
        ShowPrizes(wheel_multi);
        Stage.Jackpot.MultiJackpot(wheel_multi);
        SpineAnimation.FravoWheelCreateSpineItem("dian", GameObject.Part("light_ani_parent"), false);
        SpineAnimation.FravoWheelCreateSpineItem("dianchi_shouji", GameObject.Part("battery"), false);
        ShowMultiplier();
        var labels = GameObject.Part("multiplier_group");
        for (int level = 1; level <= BonusFactors.VipLevels; level++)
        {
            labels.SetText($"text_{level}", BonusFactors.Times(BonusFactors.GetVipMultiplier(level - 1)));
        }
        Stage.MoveCurtain("lianzi_he", "lianzi_loop");
        StartRoutine(MoveBottomBar());
        // A level without a label skips the flight, and Charge still writes the button's text.
        if (labels.Find($"text_{vip_level}") is { } own)
        {
            own.Part("particle_mask").Active = true;
            own.Part("ps").Destroy(8);
            StartRoutine(FlyVipMultiplier(own));
        }
        StartRoutine(Charge());
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // A tier that changes during the opening is caught up with on the first update after the
        // button unlocks.
        if (spin_btn.IsInteractable)
        {
            FollowMultiplier(BonusFactors.GetTier(BonusFactors.Multiplier));
        }
    }

    /// <summary>A multiplier below 1 and an empty name keep those of the ladder's first wheel.</summary>
    public void SetFravoId(int id, int wheel_multi, string wheel_name)
    {
        // OnStart shows wheel_multi, so a call after it would leave the first prizes at the old
        // factor.
        fravoID = id;
        this.wheel_multi = wheel_multi >= 1 ? wheel_multi : this.wheel_multi;
        this.wheel_name = wheel_name.Length > 0 ? wheel_name : this.wheel_name;
    }

    protected override void OnCollected()
    {
        if (IsHavePayWheel)
        {
            Leave(1);
            ((FravoWheelPanelController)Stage).OpenPayWheelPanel(wheel_rotation.Rotation);
        }
        else
        {
            // Over a portrait machine, Close drops this action and destroys the stage after the
            // screen has turned.
            Stage.Close(() => Leave(2), havePayWheel: false);
        }
    }

    private void Leave(int way)
    {
        GameObject.Part<Animator>("free_wheel_ani").SetInteger("finished", way);
        GameObject.Destroy(.9f);
    }

    private void ShowMultiplier() =>
        GameObject.SetText("battery/multiplier_text", BonusFactors.Times(user_mulitplier));

    /// <summary>Its period may end while the wheel waits for the press, which then wins by the lower one.</summary>
    private void FollowMultiplier(int present)
    {
        // OnUpdate calls this again and again, so the effects below must run only on a change.
        if (present == user_mulitplier)
        {
            return;
        }
        // The prizes take the whole factor, but the jackpot only the ratio: from tier 2 to 3 that
        // is 1.5, which integer division would cut to 1.
        float change = (float)present / user_mulitplier;
        user_mulitplier = present;
        ShowMultiplier();
        ButtonLabel.Value = BonusFactors.Times(VipMultiplier * user_mulitplier);
        ShowPrizes(last_wheel_multi);
        Stage.Jackpot.MultiJackpot(change);
        Art.Particle("raise", wheel_rotation, 2);
    }

    private IEnumerator MoveBottomBar()
    {
        var bottom_group = GameObject.Part("bottom_group");
        var home = bottom_group.Position;
        yield return Wait.Seconds(1.3f);
        foreach (var (place, seconds) in ((string, float)[])[("pos_1", .33f), ("pos_2", .2f),
            ("free_bottom_pos", .13f)])
        {
            bottom_group.MoveWorldTo(Stage.bg.Part(place).WorldPosition, seconds);
            yield return Wait.Seconds(seconds);
        }
        // The three moves end at 1.96 s, so the bar is home by 7.8 s, before the button unlocks at
        // 8.3 s.
        yield return Wait.Seconds(5.3f);
        bottom_group.MoveTo(home, .54f, Ease.InQuad);
    }

    private IEnumerator FlyVipMultiplier(GameObject label)
    {
        // The flyer lands at 4.5 s, so its VIP factor can be read before Charge overwrites it with
        // the full product at 5.1 s.
        yield return Wait.Seconds(3.3f);
        var flyer = Art.Create("bottom_group_text", GameObject);
        flyer.WorldPosition = label.WorldPosition;
        flyer.Get<Text>()!.Value = BonusFactors.Times(VipMultiplier);
        flyer.ScaleTo(3.17f, .56f, Ease.OutQuad);
        Art.PlaySound("fly", label);
        yield return Wait.Seconds(.56f);
        flyer.ScaleTo(2.066f, .64f, Ease.InOutQuad);
        flyer.MoveWorldTo(ButtonLabel.GameObject.WorldPosition, .64f, Ease.InOutQuad);
        yield return Wait.Seconds(.64f);
        ButtonLabel.Value = BonusFactors.Times(VipMultiplier);
        flyer.Destroy();
    }

    private IEnumerator Charge()
    {
        yield return Wait.Seconds(5.1f);
        ButtonLabel.Value = BonusFactors.Times(VipMultiplier * user_mulitplier);
        Art.PlaySound("charge", Art.Particle("x45", ButtonLabel.GameObject, 2));
        yield return Wait.Seconds(2.7f);
        RaisePrizes(last_wheel_multi, last_wheel_multi);
        yield return Wait.Seconds(.5f);
        hand_sg = SpineAnimation.FravoWheelCreateSpineItem("shou1", GameObject.Part("hand"), true);
        spin_btn.IsInteractable = true;
    }

    private void OnSpinButtonClick()
    {
        Art.PlaySound("click", spin_btn.GameObject);
        spin_btn.IsInteractable = false;
        hand_sg?.GameObject.Destroy();
        // Read now, so that the error log doesn't need the object when a reply comes late.
        string name = GameObject.Name;
        MessageSender.Instance.CollectFravoWheel(
            fravoID, wheel_multi, wheel_name, Stage.Jackpot.GetJackpotValue(), FreeSpinRequest.Await(
                this, OnSpinReply, Stage.ErrorClose,
                reply => LumexDebug.LogError(
                    $"{name}.CollectFravoWheel()-> message.Data : {reply.Data?.ToJsonString()}")));
    }

    private void OnSpinReply(JsonNode? data)
    {
        // The request has already told the server the jackpot's value, and FollowMultiplier would
        // change it on screen. For other segments, a reply without a multiplier keeps the present
        // one.
        if (JsonUtil.GetInt(data, "wheel_pos") != JackpotSegment)
        {
            FollowMultiplier(JsonUtil.GetInt(data, "multiplier", user_mulitplier));
        }
        Spin(data);
        // An empty offer or one without a price counts as none. Parsing also fills the shared
        // goods that the paid wheel reads when it is created.
        IsHavePayWheel = JsonUtil.GetJsonData(data, "paid_wheel_config") is JsonObject { Count: > 0 } offer
            && FravoWheelGoods.GetInstance().ParseWheelGoods(offer);
    }
}
