using System.Collections;

namespace VELKRovav.zerorizide;

/// <summary>A bubble of the pick board, which rises and sways until it is picked or fades away.</summary>
public sealed class ZerorIzideFreeMove : Component
{
    private Button bt = null!;
    private Routine _sway = null!;

    /// <summary>The height above which it fades away.</summary>
    public float posy { get; set; } = 50;

    /// <summary>In units a second.</summary>
    private float speed { get; } = Chance.Next(120, 150);

    protected override void OnCreate()
    {
        bt = Get<Button>()!;
        _sway = StartRoutine(IEOnClick());
    }

    protected override void OnUpdate()
    {
        if (!bt.IsInteractable)
        {
            return;
        }
        GameObject.Position = GameObject.Position with { Y = GameObject.Position.Y + Time.Delta * speed };
        if (GameObject.Position.Y > posy)
        {
            Hide();
        }
    }

    public void StopMove()
    {
        bt.IsInteractable = false;
        _sway.Stop();
        GameObject.KillTweens();
    }

    private void Hide()
    {
        const float fadeSeconds = .3f;
        StopMove();
        Painter.FadeOut(GameObject, fadeSeconds);
        GameObject.Destroy(fadeSeconds);
    }

    private IEnumerator IEOnClick()
    {
        int distance = Chance.Next(40, 60);
        while (true)
        {
            GameObject.MoveXTo(GameObject.Position.X + distance, 1, Ease.InOutSine);
            yield return Wait.Seconds(1);
            distance = -distance;
        }
    }
}
