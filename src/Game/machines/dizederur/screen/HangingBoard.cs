using System.Collections;
using System.Numerics;
using Rovav.Engine;

namespace VELKRovav.dizederur;

/// <summary>The body "bg" of a panel that drops in from above on its chains and is pulled up again.</summary>
public sealed class HangingBoard
{
    private const float Above = 627;

    private readonly GameObject _body;

    public HangingBoard(GameObject panel)
    {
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

    public IEnumerator MoveDown() => Move((110, .13f), (56, .1f), (110, .13f));

    public IEnumerator MoveUp() => Move((63, .27f), (Above, .17f));

    private IEnumerator Move(params (float Height, float Seconds)[] way)
    {
        foreach (var (height, seconds) in way)
        {
            _body.MoveYTo(height, seconds);
            yield return Wait.Seconds(seconds);
        }
    }
}
