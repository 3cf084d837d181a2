/*
 * Opens the coin pick with its music and, for a gold win, upgrades the jackpot boxes before the
 * pick goes on. The upgrade walks the ranks in order, swapping each box's picture and label, so
 * the panel's shared label array points to the gold texts afterwards.
 */
using System.Collections;
using System.Numerics;
using static VELKRovav.vadavideza.VadavIdezaAssets;

namespace VELKRovav.vadavideza;

/// <summary>The pick of coins. Before a gold jackpot is picked, the four tiers turn gold one after another.</summary>
public class WildJackpotUIController : WildJackpotPanel
{
    protected override float HighlightSeconds => 4;

    protected override string GetPickSound(bool isLast) => "click_coins";

    protected override IEnumerator Open(GameObject dark)
    {
        RovavMusicPlayer.Instance?.PlaySpecialBGM("jackpot_bgm");
        bool isGold = WildJackpotPicks.IsGold(jackpotWin.jackpotType);
        // A plain win syncs its value at once; a gold one waits until the upgrade reaches its
        // tier.
        if (!isGold)
        {
            SyncJackpotValue();
        }
        yield return CoinsAppearAni(dark);
        if (isGold)
        {
            yield return UpgradeJackpot();
        }
    }

    protected override IEnumerator OnSelectCompleted()
    {
        PlaySound("select_complete", GameObject.Parent);
        return base.OnSelectCompleted();
    }

    private IEnumerator UpgradeJackpot()
    {
        yield return Wait.Seconds(.5f);
        var light = AddEffect(Path_ptc_jackpot_upgrade, GameObject, GameObject.Part("coins_bg").Position);
        PlaySound("jp_upgrade", light);
        yield return Wait.Seconds(.5f);
        // One rank indexes the labels and the plain and gold tiers alike, so the three must keep
        // the same order.
        for (int rank = 0; rank < Labels.Length; rank++)
        {
            yield return ShowGold(rank);
        }
        light?.ScaleTo(new Vector2(1, 0), .3f);
        light?.Destroy(.3f);
    }

    private IEnumerator ShowGold(int rank)
    {
        var tier = WildJackpotPicks.Gold[rank];
        var box = GameObject.Part(WildJackpotPicks.Plain[rank].ToString().ToLowerInvariant());
        // Aims at .1 over a full second but is stopped after .2, so the box only shrinks part of
        // the way before its picture changes.
        box.ScaleTo(.1f, 1);
        PlaySound("jackpot_upgrade", AddEffect(Path_ptc_gold_zhadian, box));
        yield return Wait.Seconds(.2f);

        ShowPicture(box, $"{Pictures}jackpot__jackpot_xuanze_{tier.ToString().ToLowerInvariant()}");
        Labels[rank].GameObject.Active = false;
        // Replaced in the array itself, so that later readers of this rank reach the gold text and
        // not the hidden one.
        Labels[rank] = box.Part<Text>("text_gold");
        Labels[rank].GameObject.Active = true;
        ShowMeter(Labels[rank], tier);
        if (tier == jackpotWin.jackpotType)
        {
            SyncJackpotValue();
        }
        // The running tween has to go first, or two would pull at the same scale.
        box.KillTweens();
        box.ScaleTo(1.35f, .5f);
        yield return Wait.Seconds(.3f);

        box.KillTweens();
        box.ScaleTo(1, .5f);
        // Shorter than the tween, so the next box starts while this one still settles; a tier
        // takes .2 + .3 + .2 = .7 seconds.
        yield return Wait.Seconds(.2f);
    }
}
