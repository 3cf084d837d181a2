/*
 * Plays one spin of a bonus slot: the buttons, reels, line effects and win display that the free
 * and the paid slot share. A press on the spin button calls the subclass's SenderSpinMessage,
 * which leads to Spin with the server's answer. StartSpin stores that answer, turns the reels and
 * stops them on the given symbols; the reels' stop event then starts SettlementChain, which plays
 * the hit and hands over to the Settlement. OnCollected, given to the Settlement at creation, lets
 * the subclass decide what follows. The stored line_no links the two routines, so it must be set
 * before the reels stop.
 */
using System.Collections;
using System.Numerics;
using System.Text.Json.Nodes;
using VELKPS.timingbonus;
using VELKRovav;

namespace VELKPS.fravoslots;

/// <summary>
/// One spin of the bonus slot, from its entrance to the collected win. It shows the answer and works nothing out.
/// </summary>
public abstract class BonusSlotController : Component
{
    protected static readonly BonusAssets Art = BonusAssets.Slot;

    private const int BoardOrder = 220;
    /// <summary>
    /// The line whose hit also opens the jackpot display in PlayHitLine. Its amount has a label of
    /// its own, outside the numbered pay table.
    /// </summary>
    private const int JackpotLine = 0;
    private const float ReelPitch = 224.79f;

    /// <summary>By line: which of the six sizes of particles fits its field in the pay table.</summary>
    private static readonly int[] ParticleSizes = [1, 2, 2, 2, 3, 4, 3, 4, 3, 4, 3, 4, 5, 6];

    private RovavClassicRotationController rotationController = null!;
    private int line_no;

    /// <summary>
    /// The panel sets its Instance before it adds a slot controller, which is why the controllers
    /// can use it without a null check.
    /// </summary>
    protected static TimingBonusRovavPanel Panel => TimingBonusRovavPanel.Instance!;

    protected Button spin_btn { get; private set; } = null!;

    protected Settlement Settlement { get; private set; } = null!;

    /// <summary>What the pay table's values are multiplied by.</summary>
    protected abstract float Factor { get; }

    /// <summary>The lights around the jackpot.</summary>
    protected abstract string FrameAnimation { get; }

    private GameObject machine => GameObject.Part("machine");

    protected override void OnCreate()
    {
        // Subclasses that override OnCreate must call this one first, since it fills Settlement
        // and spin_btn. It also reads Factor and FrameAnimation, so both must be ready before the
        // subclass's own set-up runs.
        Settlement = new Settlement(this, Art, OnCollected);
        UGUIOrder.AddUGUIOrder(Settlement.Board).SetOrder(BoardOrder);
        rotationController = GameObject.Part("view").Add<RovavClassicRotationController>();
        rotationController.Initialize();
        rotationController.Event_OnRotateStop += _ => StartRoutine(SettlementChain());
        InitPaytable();
        SpineAnimation.FravoRovavCreateSpineItem(FrameAnimation, GameObject.Part("jackpot_frame"), true);
        spin_btn = GameObject.Part<Button>("spin_btn");
        spin_btn.OnClick(() =>
        {
            BaseSoundPlayer.Instance?.PlayButtonClick();
            // The button is locked before the request goes out, so that a second press can't ask
            // for another spin. Nothing in this class unlocks it again.
            spin_btn.IsInteractable = false;
            SenderSpinMessage();
        });
        Slide("left_panel", -1500, -480.35f);
        Slide("rotation_panel", 1800, 161.1f);
        Art.PlaySound("open", GameObject);

        void Slide(string part, float from, float to)
        {
            // The panel is put outside first and then moved in, with its other coordinate kept.
            // The left panel, for example, goes from -1500 to -480.35 in half a second.
            var panel = GameObject.Part(part);
            panel.Position = panel.Position with { X = from };
            panel.MoveXTo(to, .5f, Ease.OutQuad);
        }
    }

    /// <summary>The spin button has been pressed.</summary>
    protected abstract void SenderSpinMessage();

    /// <summary>A routine that follows the press on the collect button.</summary>
    protected abstract IEnumerator OnCollected();

    protected void Spin(JsonNode? data) => StartRoutine(StartSpin(data));

    protected void ClosePanel()
    {
        Settlement.HideIfOutOfSight();
        Panel.Close();
    }

    /// <summary>
    /// What three lightnings pay. The ladder's own value falls back a little as soon as the free spin is taken.
    /// </summary>
    protected long GetJackpot() => (long)(Factor
        * (double)BonusFactors.ToCoins(TimingBonusData.GetInstance().fravoBonusConfig?.rovav_max_dollar ?? 0));

    private void InitPaytable()
    {
        GameObject.SetText("jackpot_value", BonusFactors.Amount(GetJackpot()));
        var values = GameObject.Part("num_value_panel");
        foreach (var (index, dollars) in FravoRovavConfigData.GetInstance().rovav_config.Take(ParticleSizes.Length - 1)
            .Index())
        {
            values.SetText($"{index + 1}_text", TextFormat.Format(Factor * BonusFactors.ToCoins(dollars)));
        }
    }

    private IEnumerator StartSpin(JsonNode? data)
    {
        Settlement.SetData(data);
        line_no = JsonUtil.GetInt(data, "line_no");
        Flash("dianji", machine, Vector2.Zero, 1);
        Art.PlaySound("spin", machine);
        yield return Wait.Seconds(.56f);
        rotationController.StartRotation();
        yield return Wait.Seconds(2);
        // The answer is applied only when the reels are told to stop, after two seconds of
        // turning. If there is no item list, an empty one is passed and GetSpinResult fills the
        // middle row with random symbols from 2 to 10.
        rotationController.StopRotation(
            rotationController.GetSpinResult(JsonUtil.GetArray(JsonUtil.GetJsonData(data, "item_list")) ?? []));
    }

    private IEnumerator SettlementChain()
    {
        // One frame for each of the three reels, centred on the middle one: x is -224.79, 0 and
        // 224.79.
        for (int column = -1; column <= 1; column++)
        {
            Flash("zhongxiankuang", machine, new Vector2(column * ReelPitch, -10), 1.967f);
        }
        Art.PlaySound("hit", machine);
        yield return Wait.Seconds(2);
        // A line number outside 0 to 13 has no particle size or field, so its effects are left out
        // while the settlement still goes on.
        if (line_no >= 0 && line_no < ParticleSizes.Length)
        {
            StartRoutine(PlayHitLine());
        }
        // PlayHitLine runs beside this wait. Its jackpot branch needs .2 + .6 + 2.15 seconds and a
        // fade of .25, which is just these 3.2 seconds, so a change to one side must be matched on
        // the other.
        yield return Wait.Seconds(3.2f);
        yield return Settlement.Rise();
        yield return Settlement.AnimationChain(null);
    }

    private IEnumerator PlayHitLine()
    {
        Flash($"shandian_{line_no + 1}", GameObject, Vector2.Zero, 1);
        Art.PlaySound("strike", GameObject);
        yield return Wait.Seconds(.2f);
        Art.Particle($"zhadian_{ParticleSizes[line_no]}", GameObject.Part($"burst_particle_group/{line_no}"), 2);
        Art.Particle($"loop_{ParticleSizes[line_no]}", GameObject.Part($"line_particle_group/{line_no}"), 3);
        if (line_no == JackpotLine)
        {
            yield return Wait.Seconds(.6f);
            var jackpot = Art.Create("jackpot", GameObject);
            jackpot.SetText("won_coins", BonusFactors.Amount(Settlement.coins));
            Art.PlaySound("jackpot", jackpot);
            yield return Wait.Seconds(2.15f);
            jackpot.Part<Animator>("bg").SetInteger("popup", 1);
            Painter.FadeOutSelf(jackpot, .25f);
            jackpot.Destroy(.25f);
        }
    }

    /// <summary>Plays an animation once, above its parent's other children.</summary>
    private static void Flash(string animation, GameObject parent, Vector2 position, float seconds)
    {
        // The animation gets a holder of its own, so that destroying it after the given time
        // removes the effect and leaves the parent alone.
        var holder = new GameObject("flash", parent) { Position = position };
        SpineAnimation.FravoRovavCreateSpineItem(animation, holder, false);
        holder.Destroy(seconds);
    }
}
