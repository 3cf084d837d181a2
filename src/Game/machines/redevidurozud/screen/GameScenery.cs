using System.Numerics;
using System.Text.Json.Nodes;

namespace VELKRovav.redevidurozud;

/// <summary>
/// What the screens of both games have: the mermaid among rising bubbles, the shells of the super game, and bubbles
/// over the reels.
/// </summary>
internal sealed class GameScenery(GameObject panel)
{
    private Figure? mermaid_sg;
    private GameObject? bubble_ps;

    /// <summary>Puts the bubbles that a game has kept in place of those of the last game.</summary>
    /// <param name="superBet">What a super game is played at.</param>
    public static void LoadBubbles(JsonArray kept, long? superBet = null)
    {
        var shown = RedevidUrozudBubbleFeatureController.Instance;
        RedevidUrozudBubbleDataManager.Instance.ClearData();
        shown?.DestroyAllBubble();
        RedevidUrozudBubbleDataManager.Instance.Init(kept);
        shown?.Init(superBet);
    }

    /// <param name="idle">What the mermaid does in this game.</param>
    public void Show(string idle)
    {
        if (panel.Find("Mermaid") is { } place)
        {
            mermaid_sg = SpineAnimation.CreateSpineItem(idle, place, loop: true);
            bubble_ps =
                RedevidUrozudHelper.Instance!.ShowEffect(RedevidUrozudHelper.Particles + "mermaid_bubble", place);
            bubble_ps?.Position = new Vector2(0, 158);
            bubble_ps?.SetAsFirstSibling();
        }
        panel.Find("free_count_collect")?.GetOrAdd<RedevidUrozudSuperFreeBarController>();
    }

    public void Remove()
    {
        mermaid_sg.OrNull()?.GameObject.Destroy();
        bubble_ps.OrNull()?.Destroy();
    }
}
