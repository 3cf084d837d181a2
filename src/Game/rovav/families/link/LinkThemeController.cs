using System.Text.Json.Nodes;
using VELKCom;
using VELKModel;
using VELKNet;

namespace VELKRovav;

/// <summary>Spins a hold-and-spin machine: bonus symbols are held, and a series survives leaving the machine.</summary>
public class LinkThemeController : ThemeControllerV2
{
    /// <summary>Respins that the player sees left when a series starts and after each new bonus symbol.</summary>
    public const int FullRespins = 3;

    /// <summary>A series was left while its values were collected. The coins may have been credited by then.</summary>
    private bool _isCollectedAgain;

    public new static LinkThemeController? Instance => ThemeControllerV2.Instance as LinkThemeController;

    public ThemeRespinState? RespinState => _themeState?.themeRespinState;

    /// <summary>The cells with bonus symbols, once a series has started.</summary>
    public override List<int> GetFixedUnitId(SpinResult result) =>
        Session.IsInRespin() || Session.IsHitRespin()
            ? GetFixedUnitId(result.FindItemPositions(Constants.ITEM_BONUS_ID))
            : [];

    public List<int> GetFixedUnitId(List<Position> positions) => PositionToUnitID(positions);

    public override void InitRespinData(ReceiveMessage receiveMessage)
    {
        base.InitRespinData(receiveMessage);
        _themeState!.themeRespinState = CreateRespinState(Session.ThemeName ?? "", receiveMessage.Data!);
    }

    /// <summary>A machine that stores more with a series also overrides <c>GetThemeRespin</c>.</summary>
    protected virtual ThemeRespinState CreateRespinState(string themeName, JsonNode data) =>
        new(themeName, data, FullRespins);

    /// <summary>Turns to the cells, which show the result that has started the series.</summary>
    public void TurnToRespins() => ChangeScene(
        new ThemeState
        {
            themeScene = GameType.Respin,
            spinResult = Session.SpinResult,
            themeRespinState = RespinState,
        });

    /// <summary>Forgets the series. The reels show again what started it.</summary>
    public void ReturnFromRespins()
    {
        RespinState?.Clear();
        ChangeScene(new ThemeState
        {
            themeScene = Session.IsFreeSpin() ? GameType.Free : GameType.Normal,
            spinResult = Session.SpinResultList?.resultList[0],
        });
        Session.ClearReSpinData();
    }

    public override void OnReSpinResult()
    {
        base.OnReSpinResult();
        if (RespinState is not { } state)
        {
            return;
        }
        state._ResultIndex++;
        state._RespinLeft = Session.SpinResult is LinkSpinResult { bonus_feature.Count: > 0 }
            ? FullRespins
            : state._RespinLeft - 1;
        state.Serializer();
    }

    public override void OnEnterRespin()
    {
        if (RespinState is { } state && Session.SpinResultList?.resultList.Count == state._ResultIndex + 1)
        {
            // All respins have been played: only the collecting is left. The screen isn't ready before the next frame.
            Session._IsInRespin = true;
            CallLater(PresentLastResult, 0);
            return;
        }
        base.OnEnterRespin();
    }

    private void PresentLastResult()
    {
        if (!Session.IsFreeSpin() && Session.SpinResultList is { } list)
        {
            // The server pays what it still owes. If it has forgotten the series, that is no news for the player.
            _isCollectedAgain = true;
            SetCollectMsg(list.RespinID);
        }
        OnRotationStoped(_themeState!.spinResult);
    }

    public override void OnCollectFreeCoins(ReceiveMessage msg)
    {
        if (msg.Code == 0 || !_isCollectedAgain)
        {
            base.OnCollectFreeCoins(msg);
        }
        if (JsonUtil.GetString(msg.request?.Data, "spin_type") == "respin" && JsonUtil.GetLong(msg.Data, "coins") == 0)
        {
            // It was paid earlier, perhaps on another computer, and the top bar holds its win already.
            _isCollectedAgain = true;
        }
    }

    public override void AddCoinsToUserLabel(SpinResult? result)
    {
        if (!_isCollectedAgain)
        {
            base.AddCoinsToUserLabel(result);
            return;
        }
        _isCollectedAgain = false;
        UserCoinsLabel.Instance?.SyncBackedCoins(UserData.user.Coins);
    }
}
