/*
 * Runs the end of a series as one coroutine: fanfare, one Collect per bonus, jackpot show, then
 * RespinEnd. Collect returns the coins that are summed for the win label, and shows them on the
 * way by bolt, doubled label and running sum. The frame of the series has to outlive the
 * collecting, since it knows whether all values are doubled and holds the badges; Stop removes it.
 * A machine can replace the sounds, the bolt, the jackpot show and the popups through the virtual
 * methods.
 */
using System.Collections;

namespace VELKRovav;

/// <summary>
/// Ends a series: lightning carries each value to the sum, thirteen symbols or more win a jackpot, and the reels go
/// back to the spin that started it all.
/// </summary>
public class ThunderStormRespinSettlementPlayer : RespinSettlementPlayer
{
    private const float FanfareSeconds = 6;
    private const float StepSeconds = 1;
    private const float CountSeconds = .5f;
    private const float PauseSeconds = 2;
    private const float PopupSeconds = 3;

    /// <summary>The length of the bolt at its own size.</summary>
    private const float BoltLength = 145;

    private static readonly Color Yellow = new(1, .92f, .016f);

    /// <summary>
    /// The doubled labels hang under the top view and not under their symbols, so they have to be
    /// removed through this list.
    /// </summary>
    private readonly List<GameObject> multiTextList = [];
    private GameObject? object_respin_won;

    private static ThunderStorm Storm => ThunderStorm.Instance!;

    private static PlayBarUIController PlayBar => PlayBarUIController.Instance!;

    public override bool IsReady() => Session.IsLastRespin();

    public virtual string GetLightningSound() => "lightning_" + Chance.Next(1, 4);

    public virtual string GetLightningSoundX2() => "lightningx2";

    public override IEnumerator PlayAnimationCoroutines()
    {
        RovavMusicPlayer.Instance?.Stop();
        RovavSoundPlayer.Instance?.Play("respin_finished");
        StartRoutine(StormJackpotShow.Charge(FanfareSeconds));
        yield return Wait.Seconds(FanfareSeconds);

        ThunderStormJackpotUIController.Current?.FadeOut();
        object_respin_won =
            RovavResourcesLoader.GetGameObject(ThunderStorm.Path_respin_won)?.Instantiate(PlayBar.basePanel);
        object_respin_won?.Position = ThunderStormRespinFrameManamger.PanelPlace;
        CreateWonAni(object_respin_won?.Find("win"));
        var sum = object_respin_won?.Find("win_lable")?.Add<AddWinCoins>();
        // Counted apart from the panel's own sum, so the win label gets the full amount even if
        // the panel couldn't be created.
        long total = 0;
        foreach (var bonus in Storm.BonusFeatureList)
        {
            total += Collect(bonus, sum);
            yield return Wait.Seconds(StepSeconds);
        }

        // In a free game the label holds what has been won so far.
        PlayBar.SetBottomText("");
        SpinTotalWinLabel.Instance?.SetLabelCoins(SpinTotalWinLabel.Instance.TotalWins + total);
        // The settlement waits for this coroutine, so an override has to come to an end or the
        // reels are never given back.
        yield return ShowJackpotWin();
        yield return Wait.Seconds(PauseSeconds);
        RespinEnd();
        yield return Wait.Seconds(PauseSeconds);

        ThunderStormJackpotUIController.Current?.FadeIn();
        // The end popup lives for 3 s and the pause was 2 s, so it's still up for about a second
        // after this point.
        IsSettlementFinished = true;
        RovavMusicPlayer.Instance?.PlaySpecialBGM(Session.IsFreeSpin() ? "fg_bgm" : "bg_bgm");
    }

    public override void Stop()
    {
        ThunderStormRespinFrameManamger.Instance?.GameObject.DestroyNow();
        base.Stop();
    }

    protected virtual IEnumerator ShowJackpotWin() => StormJackpotShow.Play(spinResult as ThunderStormSpinResult);

    protected virtual void CreateWonAni(GameObject? win)
    {
        Storm.CreateAnimation(win?.Find("ani_left")?.Get<Image>(), "reset");
        Storm.CreateAnimation(win?.Find("ani_right")?.Get<Image>(), "reset");
    }

    /// <summary>
    /// The bolt starts at the symbol and is then aimed at the sum. Without its template there is no
    /// bolt, and the coins are counted all the same.
    /// </summary>
    protected virtual void CreateParticle(GameObject symbol, GameObject sum)
    {
        if (RovavResourcesLoader.GetGameObject(ThunderStorm.Path_ptc_line) is { } bolt)
        {
            var line = EffectRunner.ShowOnce(bolt, symbol.WorldPosition).GameObject;
            AimedBolt.Aim(line, sum.WorldPosition, AimedBolt.DrawnSize / BoltLength);
        }
    }

    protected virtual void CreateRespinEndPopup()
    {
        var popup = RovavResourcesLoader.GetGameObject(ThunderStorm.Path_respin_end)?.Instantiate(PlayBar.basePanel);
        popup?.Add<Transition>();
        RovavSoundPlayer.Instance?.Play("respin_end", popup);
        popup?.Destroy(PopupSeconds);
    }

    /// <returns>What the symbol adds to the sum.</returns>
    private long Collect(ThunderStormBonusFeature bonus, AddWinCoins? sum)
    {
        // Either the bonus's own multi or the frame's IsAllMulti doubles the value, and both
        // together still double it only once: 50 coins become 100, not 200.
        bool isDoubled = bonus.multi == ThunderStormBonusFeature.Doubled
            || ThunderStormRespinFrameManamger.Instance?.IsAllMulti == true;
        long coins = isDoubled ? 2 * bonus.coins : bonus.coins;
        RovavSoundPlayer.Instance?.Play(isDoubled ? GetLightningSoundX2() : GetLightningSound());
        // The effects need both the panel's sum and the symbol's object. The coins are returned in
        // either case.
        if (sum is not null
            && RotationController.Instance?.GetItemImage(bonus.position)?.Image.GameObject is { } symbol)
        {
            if (isDoubled)
            {
                CreateMultiText(symbol, coins);
                ThunderStormRespinFrameManamger.Instance?.RemoveBadge(bonus.position);
            }
            CreateParticle(symbol, sum.GameObject);
        }
        sum?.AddCoins(coins, CountSeconds, 0);
        return coins;
    }

    private void CreateMultiText(GameObject symbol, long coins)
    {
        if (symbol.FindChild(ThunderStorm.TextName) is { } single)
        {
            // The single value gives way to the doubled one that is created next in the same
            // place.
            Painter.FadeOutSelf(single, .2f);
        }
        if (Storm.CreateText("double", symbol, coins) is not { GameObject: var label } text)
        {
            return;
        }
        text.Color = Yellow;
        label.SetParent(PlayBar.TopView, keepWorldPlace: true);
        // The label ends slightly larger than it was made and starts at .8 of that: with a scale
        // of 1 it grows from .84 to 1.05.
        var scale = label.Scale * 1.05f;
        label.Scale = scale * .8f;
        label.ScaleTo(scale, .3f);
        Painter.FadeInSelf(label, 1, .5f);
        multiTextList.Add(label);
    }

    /// <summary>
    /// There is no yield in here, so labels, reels and scenery change within one step of the
    /// coroutine. The won panel and the popup stay for 3 s more, over the reels of the triggering
    /// spin.
    /// </summary>
    private void RespinEnd()
    {
        Renderer.Dissolve();
        multiTextList.ForEach(label => label.DestroyNow());
        // Without this, another run of the same player would try to destroy labels that are
        // already gone.
        multiTextList.Clear();
        object_respin_won?.Destroy(PopupSeconds);
        CreateRespinEndPopup();
        Storm.RestoreHitRespin();
        UILogicController.Instance?.SwitchRespinRotation(Storm.respinHitResult);
        StormScenery.Clear();
    }
}
