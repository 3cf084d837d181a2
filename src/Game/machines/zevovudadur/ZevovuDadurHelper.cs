using System.Collections;
using System.Text.Json.Nodes;

namespace VELKRovav.zevovudadur;

/// <summary>
/// Lives as long as the machine's screen, and holds what its reels, its board and its controllers share.
/// </summary>
public sealed class ZevovuDadurHelper : Component
{
    public static ZevovuDadurHelper? Instance { get => field.OrNull(); private set; }

    public ZevovuDadurSpinRecord spinRecord { get; } = new();

    public ZevovuDadurBonusManager Boards { get; private set; } = null!;

    public BingoRecoverData RecoverData { get; private set; } = BingoRecoverData.Load();

    /// <summary>What scatters play while later reels turn faster.</summary>
    public List<Figure> scatter_animation { get; } = [];

    /// <summary>What bingos have won since the free game began or was entered again.</summary>
    public long free_Bingo_reward { get; set; }

    /// <summary>The wild in the middle is showing its multiplier, which the count of the win waits for.</summary>
    public bool free_spin_wild_hit_line { get; set; }

    /// <summary>The bet whose board is shown outside a super game.</summary>
    public long currentTotalBet { get; set; }

    /// <summary>For whatever exists only on this machine's screen.</summary>
    internal static ZevovuDadurHelper Shared =>
        Instance ?? throw new InvalidOperationException("Bigtop Tally isn't open.");

    public bool IsSuperFree() => spinRecord.IsSuperFree();

    public long GetCurrentTotalBet() =>
        IsSuperFree() && spinRecord.average_bet != 0 ? spinRecord.average_bet : currentTotalBet;

    public ZevovuDadurData GetZevovuDadurData() => Boards.GetZevovuDadurData(GetCurrentTotalBet());

    public bool HasBingo() => GetZevovuDadurData().GetHitLineNo().Count > 0;

    public void UpdateRecoverData(BingoRecoverData data)
    {
        RecoverData = data;
        data.Save();
    }

    /// <summary>Puts a spin's balloons on the board, and counts the spin towards the super game.</summary>
    public void TakeOver(ZevovuDadurSpinResult result, JsonNode reply)
    {
        if (Boards.TakeOver(reply))
        {
            ZevovuDadurBingoPanelController.Instance?.SwitchBingoPanelData();
        }
        if (result.bonus_features.Count > 0)
        {
            var board = GetZevovuDadurData();
            result.Land(board, spreads: IsSuperFree());
            Boards.Save(board);
        }
        spinRecord.Count(result);
        spinRecord.TakeOver(reply);
    }

    /// <summary>The count starts again, and the board of the average bet is a new one from here on.</summary>
    public void EndSuperFree()
    {
        Boards.Delete(GetCurrentTotalBet());
        spinRecord.ClearAllData();
    }

    /// <summary>Balloons rise over the screen. The routine ends while they cover it.</summary>
    public static IEnumerator SwitchScene(bool isSuper)
    {
        var balloons = PlayBarUIController.Instance!.TopView!.AddActor(
            isSuper ? "maxituan_qiqiu_zhuancheng1" : "maxituan_qiqiu_zhuancheng2");
        ZevovuDadurAssets.PlaySound(isSuper ? "super_switch_scene" : "free_switch_scene", balloons);
        balloons.Add<Transition>();
        balloons.Destroy(4.773f);
        yield return Wait.Seconds(2.16f);
    }

    protected override void OnCreate()
    {
        var session = ThemeSession.Instance;
        Instance = this;
        currentTotalBet = session.TotalBets;
        session.FixedUnitID = [ZevovuDadurData.Centre];
        MachineVisit.Current.LineSeconds = 2;

        Boards = new ZevovuDadurBonusManager(
            new InitBingoData(JsonUtil.GetJsonData(session.EnterThemeData, "init_bingo")));
        Boards.TakeOver(session.EnterThemeData, [.. session.AllBets]);
        spinRecord.TakeOver(session.EnterThemeData);
        if (!session.IsFreeSpin() && IsSuperFree() && !HasBingo())
        {
            spinRecord.ClearAllData();
        }
        MachineSaver.Add(spinRecord.SaveDataOnExit);
    }

    protected override void OnDestroy() => Instance = null;
}
