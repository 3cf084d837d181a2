/*
 * Plays five frames of a tenth of a second each and expects the label to tell 10 pictures a
 * second, whatever the computer's number format.
 */
using System.Globalization;
using Rovav.Engine;

namespace Rovav.Game.Tests.App;

public sealed class FrameRateTests : GameTest
{
    [Fact]
    public void A_slow_computer_is_told_how_many_pictures_it_draws()
    {
        new GameObject("label").Add<ShowFPS>();
        for (int frame = 0; frame < 5; frame++)
        {
            Loop.Play(.1);
        }
        string told = Assert.Single(Scenes.FindComponents<Text>()).Value;
        Assert.Equal(10, float.Parse(told["FPS: ".Length..], CultureInfo.InvariantCulture), .01f);
    }
}
