/*
 * Grows a bubble with a reward's coins and stars beside a given point, and shrinks it away again.
 * The object is destroyed only when the shrinking has had its time.
 */
using System.Numerics;
using VELKPS;

/// <summary>Shows a machine's reward.</summary>
public sealed class GiftTip : Bubble
{
    private const float Seconds = .2f;
    private const float Aside = 15;

    private bool _isClosing;

    protected override GameObject Body => GameObject.Part("bubble");

    /// <summary>The point from which it grows.</summary>
    private GameObject Anchor => GameObject.Part("bg");

    /// <param name="pos">The gift's place in the world.</param>
    public void updateNumber(long coins, long star, Vector2 pos)
    {
        GameObject.SetText("coins_number", QuestText.Short(coins));
        GameObject.SetText("star_number", QuestText.Short(star));
        // Limits X to equal distances either side of zero: a canvas 1000 wide and an anchor 200
        // wide give 400, so a gift at 450 moves to 465 and is held at 400.
        float reach = (Screen.CanvasSize.X - Anchor.Size.X) / 2;
        Anchor.WorldPosition = pos with { X = Math.Clamp(pos.X + Aside, -reach, reach) };
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Anchor.Scale = Vector2.Zero;
        Anchor.ScaleTo(1, Seconds);
    }

    protected override void close()
    {
        // A second call during the shrinking would repeat the sound and schedule another removal.
        if (_isClosing)
        {
            return;
        }
        _isClosing = true;
        BaseSoundPlayer.Instance?.PlaySettingClose();
        Anchor.ScaleTo(0, Seconds);
        CallLater(Remove, Seconds);
    }

    private void Remove() => GameObject.Destroy();
}
