using System.Collections;
using System.Numerics;
using VELKCom;

namespace VELKRovav;

/// <summary>
/// Carries a copy of a symbol on a curve into a collection bar. It swells, then shrinks and turns on its way.
/// </summary>
public class BonusFlight : Component
{
    private const int PointsForEachHandle = 10;
    private const float StepSeconds = .01f;
    private const float StepDegrees = -5;

    /// <param name="target">In the world.</param>
    /// <param name="arrived">Called before the copy is destroyed.</param>
    public void FlyTo(Vector2 target, Action? arrived)
    {
        var start = GameObject.WorldPosition;
        StartRoutine(MoveBonus(
            [
                start,
                start + new Vector2(Chance.Next(-100, 20), Chance.Next(30, 100)),
                target + new Vector2(Chance.Next(0, 100), Chance.Next(-99, -49)),
                target,
            ],
            arrived));
    }

    private IEnumerator MoveBonus(Vector2[] pathFly, Action? arrived)
    {
        var path = Bezier.CreatPath(pathFly, PointsForEachHandle);
        int third = path.Length / 3;
        float excess = .5f;
        for (int step = 0; step < path.Length; step++)
        {
            if (step > path.Length / 10)
            {
                GameObject.Scale -= new Vector2(excess / (third * 2));
            }
            else
            {
                GameObject.Scale += new Vector2(.2f / third);
                excess = GameObject.Scale.X - .7f;
            }
            GameObject.WorldPosition = path[step];
            GameObject.Rotation += StepDegrees;
            yield return Wait.RealSeconds(StepSeconds);
        }
        arrived?.Invoke();
        GameObject.Destroy();
    }
}
