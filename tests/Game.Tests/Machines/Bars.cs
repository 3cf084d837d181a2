/*
 * Builds the top and bottom bars of a machine's screen from bare objects, so that code which looks
 * its parts up by name can run without the real content. AddRoot gives the canvas, and AddBottom
 * and AddTop hang a bar below the parent they are given and return it. The names are the contract
 * here: a part that is renamed is no longer found.
 */
using System.Numerics;
using Rovav.Engine;

namespace Rovav.Game.Tests.Machines;

/// <summary>The bars of a machine's screen as the content builds them, without their pictures.</summary>
internal static class Bars
{
    /// <summary>
    /// Each of these becomes a child of the bottom bar with an image and a button.
    /// </summary>
    private static readonly string[] Buttons =
    [
        "Button_Spin", "Button_FastStop", "Button_Plus", "Button_Minus", "Button_Max", "Button_PayTable",
        "Button_DailyTask", "Button_AutoStop",
    ];

    /// <summary>The canvas that screens are measured by.</summary>
    public static GameObject AddRoot()
    {
        var root = new GameObject("RootCanvas").Stretch();
        root.Add<Canvas>();
        return root;
    }

    public static GameObject AddBottom(GameObject parent)
    {
        var bar = new GameObject("Bottom_Bar", parent) { Size = new Vector2(1280, 120) };
        foreach (string name in Buttons)
        {
            AddButton(bar, name);
        }
        // The loop has to run first, since this text hangs below one of its buttons.
        AddText(bar.Part("Button_AutoStop"), "auto_times");
        AddText(bar, "Label_Win");
        AddText(bar, "Label_TotalBet");
        AddText(bar, "Label_total_bet");
        AddText(new GameObject("Free_Times", bar), "Label_FreeTime");
        _ = new GameObject("Button_Max_disable", bar);
        var chooser = AddButton(bar, "auto_times_panel");
        // The chooser starts hidden; its children are still added to it below.
        chooser.Active = false;
        chooser.Add<Animator>();
        // The number is part of the name, as in Btn_500.
        foreach (int count in (int[])[500, 200, 100, 50, 25])
        {
            AddButton(chooser, $"Btn_{count}");
        }
        return bar;
    }

    public static GameObject AddTop(GameObject parent)
    {
        var bar = new GameObject("Top_Bar", parent) { Size = new Vector2(1280, 60) };
        AddButton(bar, "Home");
        AddText(bar, "chips_text");
        AddText(bar, "lev_text");
        AddText(bar, "lev_percent");
        new GameObject("lev_bar", bar).Add<Image>();
        _ = new GameObject("Level_up", bar);
        return bar;
    }

    /// <summary>
    /// Returns the button so that a caller can hang more below it, as the chooser does.
    /// </summary>
    private static GameObject AddButton(GameObject parent, string name)
    {
        var button = new GameObject(name, parent);
        button.Add<Image>();
        button.Add<Button>();
        return button;
    }

    private static void AddText(GameObject parent, string name) => new GameObject(name, parent).Add<Text>();
}
