using System.Collections;
using System.Numerics;
using VELKCom;

namespace VELKRovav.duvidazodor;

/// <summary>
/// How the machine's panels come and go: a board "bg" drops in while its scroll "curtain" unrolls, and then the parts
/// in "group" pop up one after another.
/// </summary>
internal static class ScrollPanel
{
    private const float HighestPlace = 272;

    private static readonly (float Height, float Seconds)[] BoardDown = [(0, .23f), (5, .067f), (14, .067f)];
    private static readonly (float Scale, float Seconds)[] ScrollDown = [(1.06f, .4f), (.98f, .1f), (1, .1f)];
    private static readonly (float Height, float Seconds)[] BoardUp = [(48, .2f), (5, .1f), (239, .167f)];
    private static readonly (float Scale, float Seconds)[] ScrollUp = [(1.1f, .2f), (.3f, .1f), (0, .1f)];

    /// <param name="scale">Of the board, on top of what fits the screen.</param>
    public static IEnumerator Show(GameObject panel, float scale = 1)
    {
        var (board, group) = (panel.Part("bg"), panel.Part("group"));
        var parts = group.GetOrAdd<CanvasGroup>();
        parts.Alpha = 0;
        board.Position = new Vector2(0, HighestPlace);
        board.Scale = DynamicAdaptation.GetScaleUniform(board, fixWidth: false) * scale;
        panel.Part("curtain").Scale = new Vector2(1, 0);
        Run(panel, BoardDown, ScrollDown);
        yield return Wait.Seconds(.5f);
        parts.Alpha = 1;
        var effect = group.Add<PopupEffect>();
        effect.SetAdaptation(group.Scale);
        effect.Popup(null);
        yield return Wait.Seconds(.1f);
    }

    /// <summary>The panel itself stays, out of sight.</summary>
    public static IEnumerator Hide(GameObject panel)
    {
        yield return Wait.Seconds(.5f);
        Run(panel, BoardUp, ScrollUp);
        panel.Part("group").GetOrAdd<CanvasGroup>().FadeTo(0, .2f);
        Painter.ClearShade(panel);
        yield return Wait.Seconds(.5f);
    }

    private static void Run(GameObject panel, (float Height, float Seconds)[] moves,
        (float Scale, float Seconds)[] stretches)
    {
        var (board, scroll) = (panel.Part("bg"), panel.Part("curtain"));
        PlayInTurn(moves, (height, seconds) => board.MoveYTo(height, seconds));
        PlayInTurn(stretches, (scale, seconds) => scroll.ScaleTo(new Vector2(1, scale), seconds));
    }

    private static void PlayInTurn((float To, float Seconds)[] steps, Func<float, float, Tween> start)
    {
        if (steps is [var (to, seconds), .. var rest])
        {
            start(to, seconds).OnDone(() => PlayInTurn(rest, start));
        }
    }
}
