/*
 * Turns a full collection into coins. Play asks the server and waits; CollectRecive credits the
 * user, empties the record and sets isReceive and reward, on which ShowCollectWin then runs. The
 * coins are thus granted before anything is shown, and the window and labels only display them.
 * After an error the record stays full, so IsReady holds again later.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;
using VELKCom;
using VELKCommon;
using VELKModel;
using VELKNet;

namespace VELKRovav.zazodezuviduvoz;

/// <summary>
/// Claims a full coin collection and shows what the server grants. A claim that fails is made again after the next
/// spin.
/// </summary>
public class ZazodezuviduvozSpecialFeaturePlayer : SpecialFeaturePlayer
{
    private const string CollectAction = "collect";
    private const float DropHeight = 540;
    private const float DropSeconds = 1.5f;
    private const float FoldSeconds = .3f;
    private const float CountSeconds = .5f;

    private bool isReceive;
    private long reward;

    private static ZazodezuViduvozSpinRecord? Record => ZazodezuViduvozHelper.Instance?.spinRecord;

    /// <summary>
    /// Without a helper the comparison gives false, so RequestBonusAward can rely on Record being
    /// there.
    /// </summary>
    public override bool IsReady() => !Session.IsFreeSpin() && !Session.IsInRespin() && Record?.IsFull == true;

    public override IEnumerator Play()
    {
        if (!IsReady())
        {
            yield break;
        }
        yield return RequestBonusAward();
        if (isReceive)
        {
            startTime = Time.RealNow;
            AnimationChain.GetInstance()?.SetAnimationState(GetAnimationState());
            yield return ShowCollectWin();
        }
    }

    /// <summary>
    /// The parts are joined without separators and in the invariant culture, so the device's
    /// language does not change the hash.
    /// </summary>
    private static string GetMd5(long coins, string action, long timestamp) => Constants.GetMD5(string.Create(
        CultureInfo.InvariantCulture,
        $"{Deployment.RewardWord}{UserData.user.GetUserID()}{timestamp}{coins}{action}{Session.ThemeName}"));

    private Wait RequestBonusAward()
    {
        LoadingImage.Open();
        long coins = Record!.collect_wins;
        // Read once, because the message and its hash must carry the same time.
        long now = TimeUtils.GetCurrentTimeUnix();
        return this.Ask(
            reply => MessageSender.Instance.CollectThemeBonus(
                coins, now, CollectAction, Session.ThemeName ?? "", GetMd5(coins, CollectAction, now), reply),
            CollectRecive);
    }

    private void CollectRecive(ReceiveMessage message)
    {
        // Closed before the code is checked, or a failed claim would leave the loading image open.
        LoadingImage.Close();
        if (message.Code != 0)
        {
            LumexDebug.LogErrorFormat("{0} collect_theme_bonus Error: {1}", Session.ThemeName, message);
            return;
        }
        (isReceive, reward) = (true, JsonUtil.GetLong(message.Data, "coins"));
        // The server's amount counts here, which may differ from the coins that were claimed.
        UserData.user.AddCoins(reward);
        Record?.ClearAllData();
    }

    private IEnumerator ShowCollectWin()
    {
        var playBar = ZazodezuViduvozPlayBarUIController.Instance;
        yield return Wait.Seconds(1);
        yield return playBar?.Collection_Bonus?.ShowFull();
        var window = ZazodezuViduvozAssets.Create("collectwin", playBar?.TopView);
        // Without the window or its body there is no button to wait for, and the counting starts
        // at once.
        if (window?.Find("bg") is { } body)
        {
            yield return WaitForCollect(body);
            body.ScaleTo(new Vector2(1, 0), FoldSeconds);
        }
        UserCoinsLabel.Instance?.AddCoins(reward, CountSeconds, 0, false);
        SpinTotalWinLabel.Instance?.ShowPaid(reward);
        yield return Wait.Seconds(CountSeconds);
        // The record was emptied when the reply came, but the bar drops only now, after the win
        // has been counted.
        playBar?.Collection_Bonus?.InitCollection_Bonus();
        // Folding takes .3 seconds and the wait above .5, so the window has closed before it is
        // destroyed.
        window?.Destroy();
    }

    private Wait WaitForCollect(GameObject body)
    {
        bool isCollected = false;
        body.Part("win_coins").Get<Text>()!.Value = reward.ToString("N0", CultureInfo.InvariantCulture);
        // Attached before the drop begins, so a click during the fall counts too.
        body.Part("Collect").Get<Button>()!.Clicked += () => isCollected = true;
        DynamicAdaptation.SetLocalPosition(body, new Vector2(0, DropHeight));
        body.MoveTo(Vector2.Zero, DropSeconds, Ease.OutQuad);
        return Wait.Until(() => isCollected);
    }
}
