using System.Collections;
using System.Numerics;

namespace VELKRovav.dizederur;

/// <summary>The body "bg" of a panel that drops in from above on its chains and is pulled up again.</summary>
public sealed class HangingBoard
{
    private const float Above = 627;

    private readonly GameObject _panel;
    private readonly GameObject _body;

    public HangingBoard(GameObject panel)
    {
        _panel = panel;
        _body = panel.Find("bg") ?? throw new InvalidOperationException($"The panel {panel} has no bg.");
        _body.Scale = DynamicAdaptation.GetScaleUniform(_body, fixWidth: false);
        _body.Position = new Vector2(0, Above);
    }

    /// <summary>Counts an amount up on "label_win".</summary>
    public AddWinCoins? Count(long coins, float seconds)
    {
        var counter = _body.Find("label_win")?.Add<AddWinCoins>();
        counter?.AddCoins(coins, seconds, 0);
        return counter;
    }

    public IEnumerator MoveDown()
    {
        foreach (var (height, seconds) in ((float, float)[])[(110, .13f), (56, .1f), (110, .13f)])
        {
            _body.MoveYTo(height, seconds);
            yield return Wait.Seconds(seconds);
        }
    }

    /// <summary>Ends when the board begins to leave.</summary>
    public IEnumerator MoveUp()
    {
        Painter.ClearShade(_panel);
        _body.MoveYTo(63, .27f);
        yield return Wait.Seconds(.27f);
        _body.MoveYTo(Above, .17f);
        // Its light would still reach down into the picture.
        Painter.FadeOut(_body, .17f);
    }
}
