using System.Numerics;
using Rovav.Engine;
using Rovav.Game.Tests.Machines;
using VELKRovav;

namespace Rovav.Game.Tests.Slots;

/// <summary>The screen of a machine of the newer framework, with nothing on it but places for reels.</summary>
internal static class ModernScene
{
    public static GameObject Build()
    {
        var background = new GameObject("BackGround", Bars.AddRoot());
        Bars.AddBottom(background).Add<BottomBarUIControllerV2>();
        var playBar = new GameObject("PlayBar", background);
        foreach (string panelName in (string[])["normal_panel", "free_panel", "respin_panel"])
        {
            var panel = new GameObject(panelName, playBar);
            var view = new GameObject("View", panel) { Size = new Vector2(1000, 720) };
            _ = new GameObject("View_2", panel) { Size = new Vector2(1000, 720) };
            for (int column = 0; column < 5; column++)
            {
                if (panelName != "respin_panel")
                {
                    _ = new GameObject($"col_{column}", view)
                    {
                        Size = new Vector2(1000, 2160),
                        Position = new Vector2(200 * column - 400, 720),
                    };
                    continue;
                }
                for (int row = 0; row < 3; row++)
                {
                    _ = new GameObject($"col_{column}_row_{row}", view)
                    {
                        Size = new Vector2(200, 240),
                        Position = new Vector2(200 * column - 400, 240 - 240 * row),
                    };
                }
            }
        }
        return background;
    }

    public sealed class BuiltInConfig(string playingName) : ThemeConfigData
    {
        public override string GetNormalConfig() => TestMachine.Document(playingName, 720, 5, 3).ToJsonString();

        public override string GetFreeConfig() => GetNormalConfig();

        public override string GetRespinConfig() =>
            TestMachine.Document(playingName, 720, 5, 3, "\"rotation_type\":\"Grid\",").ToJsonString();
    }
}
