using System.Collections;
using System.Text.Json.Nodes;

namespace VELKRovav.goldfish;

/// <summary>Owns the meters of the present bet and the way to the super game.</summary>
public class GoldFishHelper : CopyingThemeHelper
{
    internal static readonly ShadedPopupStyle Popups = new("text_4", "text_5", () => Instance!.ChangeScene());

    private const float CoveredAfter = 2.4f;
    private const float ClearedSeconds = .1f;
    private const float TransitionSeconds = 4;

    /// <summary>
    /// The bet that the meters belong to. The session's may have moved on by the time they are stored.
    /// </summary>
    private long _bet;

    public static new GoldFishHelper? Instance => ThemeHelper.Instance as GoldFishHelper;

    public GoldFishWildData fishWildData { get; private set; } = new();

    public GoldFishSpinRecord spinRecord { get; private set; } = null!;

    /// <summary>What the present game shows of the meters; none while the games change.</summary>
    public MeterPanel? Meters { get; private set; }

    private static ThemeSession Session => ThemeSession.Instance;

    protected override void OnCreate()
    {
        base.OnCreate();
        spinRecord = new GoldFishSpinRecord(Session.ThemeName ?? "", 0);
        spinRecord.TakeOverCount(Session.EnterThemeData, isInFreeGame: Session.IsFreeSpin());
        Session.TakeOverEachBet(
            "wild_cols_by_bet", (bet, meters) => (GoldFishWildData.FromPairs(meters) ?? new()).Save(bet));
        InitWildData();
        MachineSaver.Add(() =>
        {
            spinRecord.SaveDataOnExit();
            SaveWildData();
        });
    }

    public void InitWildData()
    {
        _bet = Session.TotalBets;
        fishWildData = GoldFishWildData.Load(_bet);
        SaveWildData();
    }

    public void SaveWildData() => fishWildData.Save(_bet);

    /// <summary>
    /// A copy of the meters that a spin starts with. While they are short, the server takes spare points away at a paid
    /// spin, and the player has to see them go before the reels stop.
    /// </summary>
    public GoldFishWildData TakeSnapshot()
    {
        var snapshot = fishWildData.Copy();
        if (!Session.IsFreeSpin() && spinRecord.IsSuperFreeSpin())
        {
            snapshot.Shorten();
        }
        return snapshot;
    }

    /// <summary>Counts a spin towards the super game.</summary>
    public void Count(SpinResult result, JsonNode reply)
    {
        spinRecord.Count(result);
        spinRecord.TakeOverCount(reply, isInFreeGame: true);
    }

    /// <param name="result">None after a failed spin, which leaves the meters alone.</param>
    public void UpdateWildData(SpinResult? result)
    {
        if (result is not GoldFishSpinResult spin)
        {
            return;
        }
        if (fishWildData.GetGold().Count > 0 || spin.IsnNotAllZero())
        {
            fishWildData.SetWildData(spin.GetAllBonusCount(), spinRecord.IsSuperFreeSpin());
        }
        fishWildData = spin.ServerMeters ?? fishWildData;
        SaveWildData();
    }

    /// <summary>Builds the meters of a game's panel.</summary>
    /// <param name="isSuper">They have the fewer slots of the super game.</param>
    public void InitPanel(GameObject panel, bool isSuper)
    {
        InitWildData();
        Meters = new MeterPanel(panel, fishWildData, isSuper);
    }

    /// <summary>A wave with a shoal in it crosses the screen. This ends while it hides the reels.</summary>
    public IEnumerator ChangeScene()
    {
        var leaving = Meters;
        Meters = null;
        var cover = Copy("transition", TopView);
        cover.Add<Transition>();
        SpineAnimation.CreateSpineItem("zhuanchang", cover, loop: false);
        RovavSoundPlayer.Instance?.Play("transition", cover);
        cover.Destroy(TransitionSeconds);
        yield return Wait.Seconds(CoveredAfter);
        leaving?.Clear();
        yield return Wait.Seconds(ClearedSeconds);
    }
}
