using System.Collections;

namespace VELKRovav;

/// <summary>Flies the value of each bonus symbol into the total, one a second, and twice from a full grid.</summary>
public class RaviduDudiRespinSettlementPlayer : RespinSettlementPlayer
{
    private const int FullGrid = 15;
    private const float FlightSeconds = .5f;

    /// <summary>A flight is ended a little before it arrives.</summary>
    private const float BurstAfter = .4f;

    private const float BurstSeconds = 2;

    /// <summary>The coins of the first win of that tier in the series; 0 when there is none.</summary>
    public static long GetJackpotCoins(RaviduDudiSpinResult result, JackpotType? tier) =>
        result.SeriesJackpots.Find(win => win.jackpotType == tier)?.coins ?? 0;

    public override bool IsReady() => Session.IsLastRespin();

    public override IEnumerator PlayAnimationCoroutines()
    {
        var result = (RaviduDudiSpinResult)spinResult!;
        RovavMusicPlayer.Instance?.Stop();
        RovavSoundPlayer.Instance?.Play("respin_start_statement");
        yield return Wait.Seconds(6);
        foreach (var feature in result.Bonus_Feature)
        {
            var (coins, sound) = feature.type == "TOTAL_BET"
                ? (feature.GetCoins(), "collect_win")
                : (GetJackpotCoins(result, feature.GetJackpot()), "jackpot_win");
            for (int left = result.Bonus_Count == FullGrid ? 2 : 1; left > 0; left--)
            {
                SpinTotalWinLabel.Instance?.AddCoins(coins, FlightSeconds, 0);
                StartRoutine(Bonus_Ptc_OneByOne(RotationController.Instance?.GetItemImage(feature.position), sound));
                yield return Wait.Seconds(1);
            }
        }
        RovavSoundPlayer.Instance?.Play("settlement");
        Finish();
    }

    public virtual IEnumerator Bonus_Ptc_OneByOne(ItemImage? bonus, string winSound)
    {
        var family = RaviduDudi.Instance!;
        return Fly(
            bonus, SpinTotalWinLabel.Instance?.GameObject, (family.Path_ptc_collect_line, "collect_fly"),
            (family.Path_ptc_collect_win, winSound));
    }

    public override void Stop()
    {
        IsSettlementFinished = true;
        base.Stop();
    }

    /// <summary>A trail flies from a symbol to a label and bursts there.</summary>
    protected static IEnumerator Fly(
        ItemImage? symbol, GameObject? target, (string Effect, string Sound) trail, (string Effect, string Sound) burst)
    {
        if (symbol is null || target is null)
        {
            yield break;
        }
        var flight = Show(trail, symbol.Image.GameObject);

        // Its cell would cut it off.
        flight?.SetParent(PlayBarUIController.Instance?.TopView, keepWorldPlace: true);
        flight?.MoveWorldTo(target.WorldPosition, FlightSeconds);
        flight?.Destroy(BurstAfter);
        yield return Wait.Seconds(BurstAfter);
        var light = Show(burst, target);
        light?.Destroy(BurstSeconds);

        // The amount that stands on a plate can be read on.
        light?.SetAsFirstSibling();
    }

    /// <summary>Gives the screen and the music back to the game that the series came from.</summary>
    protected void Finish()
    {
        RaviduDudiPlayBarUIController.Instance?.EndRespin();
        if (Session.IsFreeSpin())
        {
            RovavMusicPlayer.Instance?.PlayFreeBGM();
        }
        else
        {
            RovavMusicPlayer.Instance?.PlayNormalBGM();
        }
        IsSettlementFinished = true;
    }

    protected override void OnDestroy()
    {
        RaviduDudiPlayBarUIController.Instance?.EndRespin();
        IsSettlementFinished = true;
        base.OnDestroy();
    }

    private static GameObject? Show((string Effect, string Sound) what, GameObject parent)
    {
        var effect = ParticleManager.AddParticle(what.Effect, parent);
        effect?.Play();
        RovavSoundPlayer.Instance?.Play(what.Sound, effect?.GameObject);
        return effect?.GameObject;
    }
}
