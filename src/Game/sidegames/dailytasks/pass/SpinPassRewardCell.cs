/*
 * Draws the two rewards of one threshold and collects them from the server. Init must come first,
 * as it supplies the rewards and the page that the other methods use. ShowArea then derives what
 * can be pressed from three facts: the stars reached, the lock and whether the reward was taken. A
 * press on the collect button starts CollectPassReward, which waits its turn among the cells,
 * sends the request, hands the answer to PassPayout and refreshes the area. UnlockSpinPass opens
 * the paid area in place once the pass is bought.
 */
using System.Collections;
using VELKNet;

namespace VELKPS.dailytasks;

/// <summary>One threshold of the pass, with its paid reward above and its free one below.</summary>
public sealed class SpinPassRewardCell : Component
{
    private const float UnlockSeconds = .5f;
    private const float PressSeconds = .9f;

    /// <summary>
    /// The cell whose reward is being asked for or shown. Others wait, so that one show follows the other.
    /// </summary>
    private static SpinPassRewardCell? _collecting;

    private DailyTaskReward paid_reward = null!;
    private DailyTaskReward? free_reward;
    private GameObject _page = null!;
    /// <summary>
    /// Concerns the paid area only. It is a copy of the model's state, so that the area stays shut
    /// until the padlock has faded.
    /// </summary>
    private bool _isLocked;

    public long stars_count => paid_reward.starsCount;

    public bool HasRewardDue => IsDue(is_free: true) || IsDue(is_free: false);

    /// <param name="trans">The page, over which descriptions open.</param>
    public void Init(DailyTaskReward paid_reward, DailyTaskReward? free_reward, GameObject trans)
    {
        (this.paid_reward, this.free_reward, _page) = (paid_reward, free_reward, trans);
        _isLocked = !TaskScreens.Mission.spin_pass.IsPaid();
        // Both variants get the number of stars, but only the one that fits the player's stars is
        // shown.
        foreach (var (name, isShown) in ((string, bool)[])[("achieve", IsAchieve()), ("not_achieve", !IsAchieve())])
        {
            GameObject.Part(name).Active = isShown;
            GameObject.Part(name).SetText("starscount", $"{stars_count}");
        }
        GetArea(is_free: false).Part("lock").Active = _isLocked;
        InitArea(is_free: true);
        InitArea(is_free: false);
    }

    public bool IsAchieve() => TaskScreens.Mission.Spin_stars >= stars_count;

    public void UnlockSpinPass()
    {
        var padlock = GetArea(is_free: false).Part("lock");
        TaskScreens.Particle("suo_jiesuo", padlock.Parent!).Position = padlock.Position;
        // The area is refreshed after the fade, since ShowArea reads _isLocked and would otherwise
        // still find it shut.
        padlock.GetOrAdd<CanvasGroup>().FadeTo(0, UnlockSeconds).OnDone(() =>
        {
            _isLocked = padlock.Active = false;
            ShowArea(is_free: false);
        });
    }

    public void OpenRewardDescribe(DailyTaskReward reward, GameObject area)
    {
        var bubble = TaskScreens.Create("describe", _page);
        bubble.WorldPosition = area.WorldPosition;
        // Half of what the bubble leaves free, which keeps it within the page's sides. A page 1000
        // wide and a bubble 300 wide give 350, so X stays between -350 and 350. The world position
        // must be set before, because the clamp works on the local one that follows from it.
        float room = (_page.Size.X - bubble.Size.X) / 2;
        bubble.Position = bubble.Position with { X = Math.Clamp(bubble.Position.X, -room, room) };
        bubble.SetText("describe_text", reward.describe);
        bubble.Scale = bubble.Scale with { Y = 0 };
        bubble.ScaleTo(1, .266f, Ease.OutQuad);
        TaskScreens.CatchPress(_page, bubble.Destroy);
    }

    private GameObject GetArea(bool is_free) => GameObject.Part(is_free ? "free" : "paid");

    private DailyTaskReward? GetReward(bool is_free) => is_free ? free_reward : paid_reward;

    private bool IsOpen(bool is_free) => IsAchieve() && (is_free || !_isLocked);

    /// <summary>
    /// Without a reward the comparison is null == false, which is false, so a missing free reward
    /// is never due.
    /// </summary>
    private bool IsDue(bool is_free) => IsOpen(is_free) && GetReward(is_free)?.IsCollect() == false;

    private void InitArea(bool is_free)
    {
        var area = GetArea(is_free);
        if (GetReward(is_free) is not { } reward)
        {
            area.Active = false;
            return;
        }
        area.Part<Image>("reward_image").Show(reward.rewardType);
        // The reward is looked up at the press, so the description comes from the current model;
        // the one the cell was built with serves if the model has no match.
        area.Get<Button>()!.OnClick(() => OpenRewardDescribe(
            TaskScreens.Mission.spin_pass.Find(reward.starsCount, is_free) ?? reward, area));
        area.Bind("collect_btn", () => OnClickCollect(reward, is_free));
        ShowArea(is_free);
    }

    private void ShowArea(bool is_free)
    {
        var area = GetArea(is_free);
        // Descriptions open only for areas that are still shut. An open one shows either the
        // collect button or, once taken, the dark cover.
        area.Get<Button>()!.IsInteractable = !IsOpen(is_free);
        area.Part("dark").Active = IsOpen(is_free) && !IsDue(is_free);
        var collect_btn = area.Part<Button>("collect_btn");
        collect_btn.GameObject.Active = collect_btn.IsInteractable = IsDue(is_free);
    }

    private void OnClickCollect(DailyTaskReward reward, bool is_free)
    {
        var area = GetArea(is_free);
        // Blocks a second press during the wait and the request; ShowArea brings the button back
        // if the reward is still due.
        area.Part<Button>("collect_btn").IsInteractable = false;
        TaskScreens.Particle("collect_dianji", area).Destroy(.5f);
        TaskScreens.PlaySound("collect", area);
        StartRoutine(CollectPassReward(reward, is_free));
    }

    private IEnumerator CollectPassReward(DailyTaskReward reward, bool is_free)
    {
        yield return Wait.Seconds(PressSeconds);
        // The turn is taken only after the press effect, and the loop looks again after each wait,
        // because another cell may have got it first.
        while (_collecting != null)
        {
            yield return null;
        }
        _collecting = this;
        var (isAnswered, areCards, end) = (false, false, Time.RealNow + DailyTaskManager.Patience);
        Routine? show = null;
        LoadingImage.Open(false, 20);
        var season = TaskScreens.Mission;
        MessageSender.Instance.CollectSpinPass(season.Mission_id, reward.starsCount, is_free ? 1 : 0, reply =>
        {
            isAnswered = true;
            // Closed before the result is checked, so a refusal takes the loading image away too.
            LoadingImage.Close();
            if (!reply.IsSucceed())
            {
                LumexDebug.LogError("Daily Task CollectPassReward Msg Error" + reply.Msg);
                return;
            }
            // This is the object that the cell's own IsDue reads, so it has to be marked even if
            // the model now holds another.
            reward.OnCollected();

            // A new day may have replaced the model meanwhile.
            TaskScreens.Mission.spin_pass.Find(reward.starsCount, is_free)?.OnCollected();
            areCards = JsonUtil.GetString(reply.Data, "reward_type") == "collection";
            // Runs on the manager, not on this cell, because the tab destroys its cells whenever
            // it is shown again.
            show = DailyTaskManager.Instance!.StartRoutine(PassPayout.Take(reply.Data, is_free));
        });
        // Gives up after the manager's patience, so that a missing answer doesn't hold the turn
        // for good.
        yield return Wait.Until(() => isAnswered || Time.RealNow > end);
        // Other rewards change to their taken look at once, behind the popup. After a refusal or
        // no answer the reward is still due, and the same call makes the button usable again.
        if (!areCards)
        {
            ShowArea(is_free);
        }
        yield return show;
        // Cards have popups of their own, and their reward is done when those are.
        ShowArea(is_free);
        _collecting = null;
    }
}
