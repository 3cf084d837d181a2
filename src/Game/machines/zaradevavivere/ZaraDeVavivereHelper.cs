using System.Text.Json.Nodes;
using VELKCom;

namespace VELKRovav.zaradevavivere;

/// <summary>The way to the super game and the bet of that game, for the base game and the free game alike.</summary>
public class ZaraDeVavivereHelper : Component
{
    public const string Keys = "rovav__zaradevavivere__";

    private const string SuperBetKey = "zaradevavivere_lase_avg_bet";
    private const long LeastCountedBet = 10_000;

    private static ZaraDeVavivereHelper? _instance;

    public static ZaraDeVavivereHelper? Instance => _instance.OrNull();

    public SuperSpinRecord spinRecord { get; private set; } = null!;

    /// <summary>It holds until the game's end, although its last spin clears the record.</summary>
    public static bool IsInSuperGame =>
        Session.IsFreeSpin() && UILogicController.Instance is ZaraDeVavivereFreeUILogicController { isSuperFree: true };

    private static ThemeSession Session => ThemeSession.Instance;

    /// <summary>The two logic controllers take turns on one object, which keeps the helper.</summary>
    public static void InitZaraDeVavivere() => UILogicController.Instance!.GameObject.GetOrAdd<ZaraDeVavivereHelper>();

    /// <summary>One of the machine's templates, above everything else.</summary>
    public static GameObject Open(string prefab) =>
        RovavResourcesLoader.GetGameObject(Keys + "prefabs__" + prefab)!.Instantiate(Scenes.Find("TopView"));

    /// <summary>Lets a panel's parts pop up, while its "label_win" counts up to an amount.</summary>
    public static PopupEffect PopUp(GameObject panel, long? coins = null, float seconds = 2)
    {
        var effect = PopupEffect.AddTo(panel.Part("bg"));
        if (coins is { } amount)
        {
            effect.SetCoins((ulong)amount, "label_win", seconds, haveDollar: false);
        }
        effect.Popup(null);
        return effect;
    }

    /// <summary>The tubes beside the reels tell the games apart.</summary>
    public static void ReplacebgFrameColor(string color)
    {
        foreach (string side in (string[])["left", "right"])
        {
            if (Scenes.Find("background_frame")?.Find("frame_" + side)?.Get<Image>() is { } tubes)
            {
                tubes.Sprite =
                    tubes.OverrideSprite = RovavResourcesLoader.GetSprite($"{Keys}base__bg_frame_{side}_{color}");
            }
        }
    }

    protected override void OnCreate()
    {
        _instance = this;
        spinRecord = new SuperSpinRecord(ThemeConfigPool.GetCurrentConfig()!.PlayingName, LeastCountedBet);
        TakeOver(Session.EnterThemeData, isInFreeGame: Session.IsFreeSpin());
        MachineSaver.Add(spinRecord.SaveDataOnExit);
    }

    public bool IsSuperFree() => spinRecord.IsSuperFree();

    /// <summary>The bet that the jackpots stand at. Without a stored average a super game keeps its own bet.</summary>
    public long GetCurrentTotalBet() =>
        IsInSuperGame && Settings.GetInt(SuperBetKey) is > 0 and var average ? average : Session.TotalBets;

    /// <summary>Counts a paid spin. A super game is played at the average of the spins before it.</summary>
    public void Count(SpinResult result, JsonNode reply)
    {
        if (Session.IsFreeSpin())
        {
            return;
        }
        if (result.FreeSpinCount > 0)
        {
            StoreSuperBet(spinRecord.GetAvarageBet());
        }
        spinRecord.Count(result);
        TakeOver(reply, isInFreeGame: result.HasFreeSpin());
    }

    private static void StoreSuperBet(long bet) => Settings.SetInt(SuperBetKey, int.CreateSaturating(bet));

    private void TakeOver(JsonNode? reply, bool isInFreeGame)
    {
        spinRecord.TakeOverCount(reply, isInFreeGame);
        if (JsonUtil.Contains(reply, "avg_bet"))
        {
            StoreSuperBet(spinRecord.GetAvarageBet());
        }
    }
}
