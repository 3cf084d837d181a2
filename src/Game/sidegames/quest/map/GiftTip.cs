using System.Numerics;
using Rovav.Engine;
using VELKPS;

/// <summary>A bubble with a machine's reward. A tap anywhere closes it.</summary>
public sealed class GiftTip : Component
{
    private const float Seconds = .2f;
    private const float Aside = 15;

    private GameObject Bubble => GameObject.Part("bg");

    /// <param name="pos">The gift's place in the world.</param>
    public void updateNumber(long coins, long star, Vector2 pos)
    {
        GameObject.SetText("coins_number", QuestText.Short(coins));
        GameObject.SetText("star_number", QuestText.Short(star));
        float reach = (Screen.CanvasSize.X - Bubble.Size.X) / 2;
        Bubble.WorldPosition = pos with { X = Math.Clamp(pos.X + Aside, -reach, reach) };
    }

    protected override void OnCreate()
    {
        Get<Button>()!.OnClick(close);
        Bubble.Scale = Vector2.Zero;
        Bubble.ScaleTo(1, Seconds);
    }

    private void close()
    {
        Get<Button>()!.ClearListeners();
        BaseSoundPlayer.Instance?.PlaySettingClose();
        Bubble.ScaleTo(0, Seconds);
        CallLater(Remove, Seconds);
    }

    private void Remove() => GameObject.Destroy();
}
