using System.Text.Json.Nodes;
using VELKFunction.FlyCoins;
using VELKNet;
using VELKPS;

namespace VELKCollection;

/// <summary>The page on which spare copies are traded for a turn of the wheel.</summary>
public sealed class ExchangeController : Component
{
    private Exchange_CardView exchange_CardView = null!;
    private ExchangeBottomUIController exchangeBottomUI = null!;
    private int totale_star_count;
    private float dollar;

    protected override void OnCreate()
    {
        exchange_CardView = GameObject.Part("view_container").Add<Exchange_CardView>();
        exchangeBottomUI = GameObject.Part("bottom_bg").Add<ExchangeBottomUIController>();
        exchange_CardView.Event_SelectCard += exchangeBottomUI.RP_OnSelect;
        exchangeBottomUI.Event_SelectAll += () => exchange_CardView.SelectOptimal(totale_star_count);
        exchangeBottomUI.Event_DeSelect += exchange_CardView.DeSelectOptimal;
        exchangeBottomUI.Event_OpenWheel += OpenWheel;
        var paytable = GameObject.Part("paytable");
        GameObject.Bind("btn_info", () => paytable.Active = true);
        paytable.Bind("btn_got", () => paytable.Active = false);
        GameObject.BindClose();
    }

    protected override void OnEnable()
    {
        var data = CollectionData.Instance;
        totale_star_count = data.GetCurExchangeLevel();
        dollar = data.exchangeConfig.GetValueOrDefault(totale_star_count);
        exchangeBottomUI.Show(totale_star_count, dollar);
        GameObject.Part("no_spares").Active = data.GetAllOwnCardsStar() == 0;
    }

    private static Prize TakeTrade(int[]?[] traded, JsonNode? data)
    {
        foreach (int[] copies in traded.OfType<int[]>())
        {
            CollectionData.Instance.ConsumeCard(copies[0], copies[1], copies[2]);
        }
        if (JsonUtil.GetInt(data, "wild_card") != 0)
        {
            CollectionData.Instance.AddWIldCard();
        }
        CollectionManager.Receive(JsonUtil.GetJsonData(data, "cards"));
        return Prize.Give(JsonUtil.GetLong(data, "coins"));
    }

    private void OpenWheel()
    {
        var cards = exchange_CardView.GetSelectCardData();
        var traded = JsonUtil.GetArrays(cards) ?? [];
        LoadingImage.Open(false, 20);
        MessageSender.Instance.CardExchange(totale_star_count, cards, reply =>
        {
            LoadingImage.Close();
            if (!reply.IsSucceed())
            {
                CollectionManager.OnRefused();
                return;
            }
            ShowWheel(TakeTrade(traded, reply.Data), reply.Data);
        });
    }

    private void ShowWheel(Prize prize, JsonNode? data)
    {
        // A very late reply finds the page closed, or the wheel busy with the trade after it.
        if (this == null || !IsActiveAndEnabled
            || GameObject.Part("wheel_parent") is not { Active: false } wheel_parent)
        {
            CollectionManager.CollectCard(JsonUtil.GetJsonData(data, "cards"));
            return;
        }
        wheel_parent.Active = true;
        wheel_parent.GetOrAdd<ExchangeWheel>().Init(data, dollar, prize);
    }
}
