using System.Collections;
using System.Numerics;

namespace VELKRovav.redevidurozud;

/// <summary>
/// A bubble on the screen: drifts from place to place, and bursts when the mermaid's heart has reached it.
/// </summary>
public sealed class BubbleItem : Component
{
    private const float move_time = 2;
    private const float Sway = 15;
    private const float BurstsAfter = 1.5f;
    private const float BurstSeconds = 2;

    private static readonly Color Dim = Color.White with { A = .3f };

    private Figure? sg;
    private string burst_particle_name = "";
    private Vector2 target_position;

    public BubbleData bubbleData { get; private set; } = null!;

    /// <summary>The coins or the jackpot's name on it.</summary>
    public GameObject content { get; private set; } = null!;

    /// <summary>It hasn't moved yet.</summary>
    public bool IsNewCreate { get; private set; } = true;

    public bool IsOnBoard => !RedevidUrozudBubbleDataManager.IsInvalid(bubbleData);

    private static RedevidUrozudHelper Helper => RedevidUrozudHelper.Instance!;

    public void Init(Figure? sg, BubbleData bubbleData, GameObject content, string burst_particle_name) =>
        (this.sg, this.bubbleData, this.content, this.burst_particle_name) = (sg, bubbleData, content,
            burst_particle_name);

    /// <summary>Puts it where it rests, without a move.</summary>
    public void Rest(Vector2? place)
    {
        IsNewCreate = false;
        GameObject.Position = target_position = place ?? GameObject.Position;
    }

    /// <summary>Comes straight up to its first place.</summary>
    public void BubbleMove(Vector2 target_position)
    {
        SetOut(target_position);
        GameObject.MoveTo(target_position, move_time);
    }

    /// <summary>Drifts on to its next place, first to one side and then to the other.</summary>
    public void BubbleRockMove(Vector2 target_position)
    {
        SetOut(target_position);
        GameObject.MoveYTo(target_position.Y, move_time);
        float offset = Chance.Next(100) <= 50 ? Sway : -Sway;
        MoveX(target_position.X + offset).OnDone(() =>
            MoveX(target_position.X - offset).OnDone(() => MoveX(target_position.X)));

        Tween MoveX(float x) => GameObject.MoveXTo(x, move_time / 3, Ease.InOutSine);
    }

    /// <summary>Leaves the reels.</summary>
    /// <param name="action">Called when the heart has reached it.</param>
    public void BubbleMove(Vector2 target_position, float time, Action action)
    {
        SetOut(target_position);
        GameObject.MoveTo(target_position, time);
        StartRoutine(OnFinished(action));
    }

    public void FastStop()
    {
        GameObject.KillTweens();
        GameObject.Position = target_position;
    }

    public void DestroyBubble()
    {
        if (Helper.ShowEffect(burst_particle_name, GameObject.Parent, BurstSeconds) is { } burst)
        {
            (burst.Position, burst.Scale) = (GameObject.Position, GameObject.Scale);
        }
        GameObject.KillTweens();
        GameObject.Destroy();
    }

    public void BubbleFadeOut() => SetDim(true);

    public void BubbleFadeIn() => SetDim(false);

    private void SetDim(bool isDim)
    {
        sg?.Color = isDim ? Dim : Color.White;
        content.Active = !isDim;
    }

    private void SetOut(Vector2 target_position)
    {
        IsNewCreate = false;

        // The last move may still be going on.
        GameObject.KillTweens();
        this.target_position = target_position;
    }

    private IEnumerator OnFinished(Action action)
    {
        StartRoutine(FlyHeart(.75f));
        yield return Wait.Seconds(BurstsAfter);
        action();
    }

    private IEnumerator FlyHeart(float delay_time)
    {
        yield return Wait.Seconds(delay_time);
        var panel = Helper.GameObject.Part(ThemeSession.Instance.IsFreeSpin() ? "free_panel" : "normal_panel");
        RovavSoundPlayer.Instance?.Play("bubble_burst", panel);
        RedevidUrozudHelper.LetMermaidBlow();
        yield return Wait.Seconds(.55f);
        if (panel.Find("mouth_pos") is { } mouth
            && Helper.ShowEffect(RedevidUrozudHelper.Particles + "feidan_paopao", GameObject.Parent) is { } heart)
        {
            heart.WorldPosition = mouth.WorldPosition;
            heart.MoveTo(GameObject.Position, .2f).OnDone(heart.Destroy);
        }
    }
}
