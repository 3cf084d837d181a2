/*
 * Plays the payout of a finished series as one timed routine. It copies the controller's features,
 * shows the grand jackpot if the grid is full, then walks the features one by one while a running
 * sum grows on the win bar. That sum goes to the total win label at the end, and the jackpots won
 * are reset on their display.
 */
using System.Collections;
using VELKCom;
using static VELKRovav.vorozavada.VoroZavadaAssets;

namespace VELKRovav.vorozavada;

/// <summary>
/// Shows what a series has paid: first the grand jackpot of a full grid, then a dragon from each bonus symbol to the
/// win bar, and last the sum on the total win.
/// </summary>
public class VoroZavadaRespinSettlementPlayer : RespinSettlementPlayer
{
    private const int FullGrid = 15;
    private const float TotalSeconds = 4.5f;
    private const float GrandSeconds = 2.5f;

    /// <summary>
    /// Starts from the grand jackpot's coins on a full grid and grows by each feature: 10000, then
    /// symbols of 200 and 300, make 10200 and 10500.
    /// </summary>
    private long already;

    private static RespinDisplay? Display => VoroZavadaPlayBarUIController.Instance?.Respins;

    public override bool IsReady() => Session.IsLastRespin();

    public override IEnumerator Play()
    {
        if (!IsReady() || spinResult is not HoldSpinResult result)
        {
            yield break;
        }
        Display?.ShowWinBar();
        AnimationChain.GetInstance()?.SetAnimationState(GetAnimationState());
        PlaySound("bonus_collect");
        yield return Wait.Seconds(1);
        // A copy, because the last column clears the shared list and this routine runs over many
        // frames.
        BonusFeature[] features = [.. VoroZavadaController.Instance!.bonusFeaturesList];
        if (features.Length >= FullGrid)
        {
            already = result.SeriesJackpots.Find(win => win.jackpotType == JackpotType.GRAND)?.coins ?? 0;
            yield return WinGrand(already);
        }
        foreach (var feature in features)
        {
            yield return Ani_ShowReSpinOne(feature);
        }
        SpinTotalWinLabel.Instance?.AddCoins(already, TotalSeconds, 0);
        result.SeriesJackpots.ForEach(win => JackPotUIController.instance?.ResetJackpot(win.jackpotType));
    }

    private static IEnumerator WinGrand(long coins)
    {
        yield return JackpotMoment.Show(JackpotType.GRAND, coins);
        RovavMusicPlayer.Instance?.SetMusicVolumn();
        PlaySound("respin_collect_panel");
        if (Create("respin_settlement_jackpot", PlayingScene.Instance?.TopView) is { } panel)
        {
            var effect = panel.Part("bg").Add<PopupEffect>();
            effect.SetCoins((ulong)coins, "Text", GrandSeconds, haveDollar: false);
            effect.Popup(null);
            var button = panel.Part("collect").Get<Button>()!;
            // The button's own state is the signal: a click disables it, which ends the wait below
            // and also stops a second click.
            button.Clicked += () => button.IsInteractable = false;
            yield return Wait.While(() => button.IsInteractable);
            RovavSoundPlayer.Instance?.PlayButtonClick();
            panel.Destroy(.2f);
        }
        RovavMusicPlayer.Instance?.ResumeMusicVolumn();
        yield return Wait.Seconds(1);
    }

    private IEnumerator Ani_ShowReSpinOne(BonusFeature feature)
    {
        // A jackpot symbol has its own show first, and only then joins the same flight as coins.
        if (feature.type != VoroZavadaLabels.CoinsType)
        {
            yield return JackpotMoment.Show(feature.type, feature.GetCoins());
        }
        var symbol = RotationController.Instance?.GetItemImage(feature.position)?.Image.GameObject;
        AddParticle("bonusboom", Display?.GameObject)?.WorldPosition = symbol?.WorldPosition ?? default;
        PlaySound(feature.type == VoroZavadaLabels.CoinsType ? "collect_flybonus" : "collect_flybonus_jackpot", symbol);
        // The four waits add up to 1.2 seconds a symbol, so fifteen coin symbols take 18 seconds.
        // The sum changes .75 seconds after the dragon sets off, within the one second that it
        // exists.
        yield return Wait.Seconds(.25f);
        VoroZavadaUI.Instance?.DestroyFireByPos(feature.position);
        Display?.PlayDragonCollect(feature.position);
        yield return Wait.Seconds(.5f);
        Display?.PlayWinFrameAnimation();
        yield return Wait.Seconds(.25f);
        PlaySound("bonus_collect");
        already += feature.GetCoins();
        Display?.ShowWin(already);
        yield return Wait.Seconds(.2f);
    }
}
