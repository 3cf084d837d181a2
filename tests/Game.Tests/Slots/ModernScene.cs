/*
 * Builds the objects that a controller of the newer framework works with: a background with the
 * bottom bar and three play panels, and a top view with the free spin popups. Build returns the
 * background, to which a test adds its controller. PressPanels then plays the part of the player,
 * and BuiltInConfig writes the matching configuration for the normal, free and respin layouts.
 */
using System.Numerics;
using System.Text.Json.Nodes;
using Rovav.Engine;
using Rovav.Game.Tests.Machines;
using VELKRovav;

namespace Rovav.Game.Tests.Slots;

/// <summary>
/// The screen of a machine of the newer framework, with nothing on it but places for reels and bare panels.
/// </summary>
internal static class ModernScene
{
    public static GameObject Build()
    {
        var root = Bars.AddRoot();
        var background = new GameObject("BackGround", root);
        var topView = new GameObject("TopView", root);
        AddPanel(topView, "free_spin_start", "start");
        // No button here, so PressPanels can't close this panel.
        AddPanel(topView, "free_spin_extra", null);
        AddPanel(topView, "free_spin_end", "collect");
        Bars.AddBottom(background).Add<BottomBarUIControllerV2>();
        var playBar = new GameObject("PlayBar", background);
        foreach (string panelName in (string[])["normal_panel", "free_panel", "respin_panel"])
        {
            var panel = new GameObject(panelName, playBar);
            var view = new GameObject("View", panel) { Size = new Vector2(1000, 720) };
            _ = new GameObject("View_2", panel) { Size = new Vector2(1000, 720) };
            for (int column = 0; column < 5; column++)
            {
                // The normal and free panels turn whole columns and need 5 places; the respin
                // panel turns single cells and needs 15.
                if (panelName != "respin_panel")
                {
                    // Columns are 200 apart around the middle, from -400 for column 0 to 400 for
                    // column 4.
                    _ = new GameObject($"col_{column}", view)
                    {
                        Size = new Vector2(1000, 2160),
                        Position = new Vector2(200 * column - 400, 720),
                    };
                    continue;
                }
                for (int row = 0; row < 3; row++)
                {
                    // Rows go down from 240 over 0 to -240, so three cells of 240 fill the view's
                    // height of 720.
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

    /// <summary>Hidden, as machines keep them.</summary>
    private static void AddPanel(GameObject topView, string name, string? buttonName)
    {
        var panel = new GameObject(name, topView) { Active = false };
        var body = new GameObject("bg", panel);
        new GameObject("times", body).Add<Text>();
        new GameObject("label_win", body).Add<Text>();
        if (buttonName is not null)
        {
            new GameObject(buttonName, body).Add<Button>();
        }
    }

    /// <summary>What a player does with an open panel.</summary>
    public static void PressPanels()
    {
        foreach (string name in (string[])["start", "collect"])
        {
            // A button that is missing, hidden or not interactable fails the pattern and is left
            // alone, so this may be called at any moment.
            if (Scenes.Find(name)?.Get<Button>() is { IsInteractable: true, GameObject.IsVisible: true } button)
            {
                button.Click();
            }
        }
    }

    public sealed class BuiltInConfig(string playingName) : ThemeConfigData
    {
        /// <summary>As many lines as the server's machines have.</summary>
        private const int Lines = 50;

        public override string GetNormalConfig()
        {
            var document = TestMachine.Document(playingName, 720, 5, 3);
            document["spinLines"] = new JsonArray(
                [.. Enumerable.Range(0, Lines).Select(line => new JsonArray(line % 3, line / 3 % 3, 1, 1, 1))]);
            return document.ToJsonString();
        }

        public override string GetFreeConfig() => GetNormalConfig();

        /// <summary>
        /// The same grid and size as the normal layout, but with cells that turn singly.
        /// </summary>
        public override string GetRespinConfig() =>
            TestMachine.Document(playingName, 720, 5, 3, "\"rotation_type\":\"Grid\",").ToJsonString();
    }
}
