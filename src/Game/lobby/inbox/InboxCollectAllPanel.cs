/*
 * Shows the sum of a collect-all and lets the player dismiss it. SetRewardData loads the coin item
 * and starts its counter, while OnCreate sets up the button and the decoration. A press flies the
 * coins, closes the panel and only then sets isFinished.
 */
using System.Collections;
using VELKAss;
using VELKFunction.FlyCoins;
using VELKPopup;
using VELKRovav;

namespace VELKFunction.Lobby.Inbox;

/// <summary>Shows what all messages together have brought.</summary>
public sealed class InboxCollectAllPanel : LobbyPanel
{
    private GameObject group = null!;
    private Button collect_btn = null!;

    public bool isFinished { get; private set; }

    protected override GameObject Body => group;

    public void SetRewardData(long coins)
    {
        var loading = ResourcesLoaderPool.Inbox?.InstantiateGameObjectAsync(
            InboxController.Folder + "coins_item", RewardStage.ShowPlaces(GameObject, 1)[0]);
        // The counter is added once the item has loaded; if loading fails, the panel simply shows
        // no amount.
        loading?.OnDone(() => loading.Result?.Find("label")?.Add<AddWinCoins>().FormatAddCoins(coins, 1, 0));
    }

    protected override void OnCreate()
    {
        group = GameObject.Part("group");
        collect_btn = GameObject.Part("collect").Get<Button>()!;
        collect_btn.Clicked += CollectOnClick;
        PopIn();
        if (group.Find("bg_animation") is { } ground)
        {
            SpineAnimation.InboxCreateSpineItem("denglutanchuang_loop", ground, true);
        }
        var effect = ResourcesLoaderPool.Inbox?.InstantiateGameObjectAsync(
            InboxController.Folder + "meiridenglu_lingqujieguo", group);
        effect?.OnDone(() => RewardStage.PutBehind(effect.Result));
        BaseSoundPlayer.Instance?.PlayRewardSound();
    }

    private void CollectOnClick()
    {
        // Disabled at once, so that a second press can't start the routine again.
        collect_btn.IsInteractable = false;
        StartRoutine(FlyCoins());
    }

    private IEnumerator FlyCoins()
    {
        Prize.Fly(this, collect_btn.GameObject);
        yield return Wait.Seconds(1);
        yield return PopOut();
        // Set after the closing animation has ended, so whoever waits for it doesn't go on while
        // the panel is still visible.
        isFinished = true;
    }
}
