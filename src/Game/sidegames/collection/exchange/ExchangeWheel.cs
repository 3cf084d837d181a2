using System.Collections;
using System.Text.Json.Nodes;
using VELKFunction.FlyCoins;
using VELKPS;

namespace VELKCollection;

/// <summary>
/// Turns to the wedge that the server has paid already. It takes the exchange's page along when it goes.
/// </summary>
public sealed class ExchangeWheel : Component
{
    private const int Wedges = 12;
    private const int OnlyCoins = -1;
    private const string Pictures = "collection__texture__exchange__wheel__popup__";

    /// <summary>A slow start, fastest in the middle, a little too far and back.</summary>
    private static readonly Curve Motion = new(
        Key(0, 0, 0), Key(.1047f, .019f, .198f), Key(.401f, .2306f, 1.37f),
        Key(.8491f, .9699f, .7048f), Key(.9506f, 1.004f, .0923f), Key(1, 1, -.21f));

    private Figure win_spine = null!;
    private GameObject wheel = null!;
    private Animator animator = null!;
    private Button btn_spin = null!;
    private JsonNode? _reply;
    private Prize _prize = null!;

    public void Init(JsonNode? data, float dollar, Prize prize)
    {
        (_reply, _prize) = (data, prize);
        prize.Screen = this;
        win_spine.GameObject.Active = false;
        foreach (var (index, wedge) in (JsonUtil.GetJsonData(data, "exchange_wheel") as JsonArray ?? []).Take(Wedges)
            .Index())
        {
            ShowWedge(wheel.Part($"c_{index}"), wedge);
        }
        wheel.Rotation = 0;
        btn_spin.IsInteractable = true;
        GameObject.SetText("title", $"WIN UP TO {CollectionCoins.Digits(CollectionCoins.Of(dollar))} COINS");
        CollectionAssets.PlaySound("open", GameObject);
    }

    protected override void OnCreate()
    {
        win_spine = GameObject.Part<Figure>("win_spine");
        wheel = GameObject.Part("wheel");
        animator = Get<Animator>()!;
        btn_spin = GameObject.Bind("btn_spin", WheelRotate);
    }

    private static Curve.Key Key(float time, float value, float tangent) => new(time, value, tangent, tangent);

    private static void ShowWedge(GameObject wedge, JsonNode? entry)
    {
        int type = JsonUtil.GetInt(entry, "card_type", OnlyCoins);
        var card = wedge.Part<Image>("card");
        CollectionAssets.Show(card, Pictures + (type == 0 ? "kabao" : "wild-card"));
        card.GameObject.Active = type != OnlyCoins;
        wedge.Part("coin").Active = type == OnlyCoins;
        wedge.SetText(
            type == OnlyCoins ? "coin" : "coin_2",
            CollectionCoins.Brief(CollectionCoins.Of(JsonUtil.GetFloat(entry, "dollar"))));
    }

    private void WheelRotate()
    {
        btn_spin.IsInteractable = false;
        animator.Play("");
        CollectionAssets.PlaySound("wheel", wheel);
        int stop_pos = Wedges - JsonUtil.GetInt(_reply, "stop_position");
        wheel.GetOrAdd<SpinWheel>()
            .RotateUp(10, 6, Wedges, stop_pos, Motion, callback: () => StartRoutine(OpenWheelPopup()));
    }

    private IEnumerator OpenWheelPopup()
    {
        win_spine.GameObject.Active = true;
        win_spine.SetAnimation(0, "lunpan_win", true);
        CollectionAssets.PlaySound("wheel_win", GameObject);
        yield return Wait.Seconds(2);
        var page = GameObject.Parent!;
        var popup = CollectionAssets.Create("wheel_popup", page.Parent).Add<ExchangeWheelPopup>();
        _prize.Screen = popup;
        popup.Init(
            JsonUtil.GetLong(_reply, "coins"), JsonUtil.GetInt(_reply, "wild_card"),
            JsonUtil.GetJsonData(_reply, "cards"));
        GameObject.Active = page.Active = false;
    }
}
