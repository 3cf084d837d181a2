using System.Collections;
using System.Text.Json.Nodes;
using VELKModel;
using VELKNet;
using VELKPS;
using static VELKRovav.zoreravaradaru.ZorerAvarAdaruAssets;

namespace VELKRovav.zoreravaradaru;

/// <summary>
/// The player plays the series that he has won, or exchanges it for free spins. The panel goes away once the server has
/// settled that.
/// </summary>
public class SelectFeature : Component
{
    private const int FreeSpins = 8;

    /// <summary>Seconds, so that the pressed side can play.</summary>
    private const float Min_Play_Time = 2;

    private const float FadeSeconds = .5f;

    private readonly List<Button> _buttons = [];
    private SpinResult _trigger = null!;
    private ChoiceRequest? _request;

    private static ZorerAvarAdaru Machine => ZorerAvarAdaru.Instance!;

    private static ThemeSession Session => ThemeSession.Instance;

    /// <param name="trigger">The spin that has won the choice.</param>
    /// <param name="text">What its coins are worth.</param>
    public void Init(SpinResult trigger, string text)
    {
        PlaySound("select_popup", GameObject);
        _trigger = trigger;
        AddSide("respin", "choose_respin", 0);
        AddSide("freespin", "choose_fg", FreeSpins);
        GameObject.SetText("each_win", text);
    }

    public void SendChooseFreeMsg(int free_count, int freespin_id, MessageCallback callback)
    {
        _request = new ChoiceRequest(this, new() { ["free_spin_id"] = freespin_id, ["free_spin_count"] = free_count });
        _request.Send(callback);
    }

    public void OnChooseFreeSpin(ReceiveMessage message)
    {
        LumexDebug.Log("The choice is answered with code " + message.Code);
        if (message.IsSucceed() && message.Data is { } data)
        {
            StartRoutine(Settle(data));
            return;
        }

        // Whoever comes back finds the series paid.
        LumexDebug.LogError(message.ToString());
        TopBarUIController.Instance?.OpenAnew();
    }

    private void AddSide(string name, string animation, int spins)
    {
        var button = GameObject.Part<Button>(name);
        var figure = SpineAnimation.CreateSpineItem(animation + "_appear", button.GameObject, loop: false,
            removeMask: true);
        figure?.AddAnimation(0, animation + "_loop", true);
        _buttons.Add(button);
        button.Clicked += () =>
        {
            _buttons.ForEach(each => each.IsInteractable = false);
            TopBarUIController.Instance?.SetButtonStatus(false);
            PlaySound("select_click", button.GameObject);
            figure?.SetAnimation(0, animation + "_click", false);
            SendChooseFreeMsg(spins, _trigger.FreeSpinId, OnChooseFreeSpin);
        };
    }

    private IEnumerator Settle(JsonNode data)
    {
        yield return _request!.Linger(Min_Play_Time);
        if (JsonUtil.GetJsonData(data, "free_spin_count") is not null)
        {
            OnSelectFreeSpin(data);
        }
        else
        {
            OnSelectRespin(data);
        }
    }

    /// <summary>The coins that won the choice are the first win of the free spins.</summary>
    private void OnSelectFreeSpin(JsonNode data)
    {
        long wins = JsonUtil.GetLong(data, "total_wins");
        Session.AddBonusCoins(wins);
        SpinTotalWinLabel.Instance?.AddCoins(wins, 0, 0);
        Machine.free_each_coins = Machine.free_bonus_coins = JsonUtil.GetLong(data, "first_bonus_wins");

        Session.EndReSpin();
        Session.ClearReSpinData();
        Session.HitFreeSpinResult = _trigger;
        Session.ReBuildFreeSpin(new FreeSpinInfo());
        int count = JsonUtil.GetInt(data, "free_spin_count");
        Session._FreeSpinInfo.AddFreeSpin(JsonUtil.GetInt(data, "free_spin_id"), count, count, 0,
            Session.TotalBets, null, 0);
        StartRoutine(ChangeScene());
    }

    private IEnumerator ChangeScene()
    {
        Painter.FadeOut(this, FadeSeconds, includeInactive: true);
        GoldFlood.Play();
        yield return Wait.Seconds(GoldFlood.CoveredAfter);
        UILogicController.Instance?.SwitchFreeScene();
        Machine.OnExitNormal();
        GameObject.Destroy(FadeSeconds);
    }

    /// <summary>The server has paid the whole series, which is shown now.</summary>
    private void OnSelectRespin(JsonNode data)
    {
        if (JsonUtil.GetJsonData(data, "series") is { } series)
        {
            // Our server tells what the respins bring only now, so that nobody knows before he chooses.
            var list = new ZorerAvarAdaruSpinResultList(series);
            Session.UpdateReSpinData(list);
            Session.ReSpinLeft = list.RespinCount;
            SpinData.Instance().UpdateSpinResultList(list);
        }
        long coins = JsonUtil.GetLong(data, "total_wins");
        (Session.SpinResultList as ZorerAvarAdaruSpinResultList)?.PaidWins = coins;
        UserData.user.AddCoins(coins);
        Session.ClearFreeSpin();
        GameObject.Destroy();
    }
}
