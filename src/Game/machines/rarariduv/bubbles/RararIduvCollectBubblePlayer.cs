/*
 * Runs the pick game when the record is full, outside free spins and respins. The request comes
 * first, and its answer stores the picks, credits the win and empties the record before anything
 * is shown. Then the full bar is celebrated, and after the transition the bar and the bubbles
 * start anew and the pick panel opens.
 */
using System.Collections;
using System.Text.Json.Nodes;
using VELKModel;

namespace VELKRovav.rarariduv;

/// <summary>
/// Asks for the pick game once all bubbles have burst, and plays it. After a refusal the next spin asks again.
/// </summary>
public class RararIduvCollectBubblePlayer : SpecialFeaturePlayer
{
    /// <summary>None until the server has granted the game.</summary>
    private RararIduvPicks? _picks;

    private static RararIduvHelper Helper => RararIduvHelper.Instance!;

    public override bool IsReady() => !Session.IsFreeSpin() && !Session.IsInRespin() && Helper.spinRecord.IsFull();

    public override IEnumerator PlayAnimationCoroutines()
    {
        yield return RequestPickInfo();
        if (_picks is null)
        {
            yield break;
        }
        Helper.CollectBar.FinishAni();
        yield return Wait.Seconds(2);
        PlaySystemThemeSiderBar.Current?.Hide();
        yield return Helper.FreeTransition();
        // The record has been empty since the answer came, but the lights stay on until here so
        // that FinishAni plays on a full bar.
        Helper.CollectBar.ResetPointer();
        Helper.Bubbles.ReSetBubble();
        var playBar = PlayBarUIController.Instance!.GameObject;
        var panel = playBar.Part("collect_feature_panel").Clone(playBar);
        panel.Active = true;
        panel.Add<RararIduvClickBubblePanel>().InitData(_picks);
        // The variable is not assigned again, so the wait ends when the panel object itself is
        // destroyed.
        yield return Wait.While(() => panel != null);
        PlaySystemThemeSiderBar.Current?.Show(.2f);
        yield return Wait.Seconds(1.5f);
    }

    private Wait RequestPickInfo()
    {
        var record = Helper.spinRecord;
        // The count sent excludes this game, as AddCollectTimes runs only on success. Without a
        // positive average bet the current total bet is sent.
        var request = new JsonObject
        {
            ["collect_times"] = record.collect_times,
            ["avg_bet"] = record.GetAvarageBet() > 0 ? record.GetAvarageBet() : Session.TotalBets,
            ["free_spin_id"] = 0,
        };
        return this.SendAction("collect_game", request, answer =>
        {
            if (answer.Code != 0)
            {
                LumexDebug.LogErrorFormat("RararIduv Request collect_game Error: {0}", answer.Msg);
                return;
            }
            _picks = new RararIduvPicks(answer.Data);
            record.AddCollectTimes();
            UserData.user.AddCoins(_picks.totalwins);
            record.ClearAllData();
        });
    }
}
