/*
 * Builds one template, a dialog for picking a server and setting up the next spins. Build lays out
 * the labels, server buttons and closing buttons itself and lets Row and Fields fill the TestMode
 * node. The class handles no input: the root carries VELKRovav.TestBackdoorController, attached by
 * name.
 */
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.GameBase;

/// <summary>Where testers choose servers and what the next spins shall be.</summary>
internal sealed class TestPanel() : Package("GameBase")
{
    /// <summary>
    /// Order sets the place on the board, as Row counts by index. Name goes into the node names, so
    /// "mini" gives row_mini and Toggle_mini; Text is only the caption.
    /// </summary>
    private static readonly (string Name, string Text)[] Switches =
    [
        ("respin", "Respins"), ("bigWin", "Big win"), ("unitTest", "By script"),
        ("freeSpin", "Free spins"), ("chooseFreeSpin", "Choice of free spins"), ("mini", "Mini"),
        ("minor", "Minor"), ("major", "Major"), ("grand", "Grand"),
    ];

    protected override void Build() => Template("publicbase__test__fab_test_backdoor", Shade("fab_test_backdoor")
        .Script("VELKRovav.TestBackdoorController")
        .With(Dialog("board", "TEST", 1120, 620, BoardStyle.Violet,
            Info("UID").At(-270, 214),
            Info("Version").At(270, 214),
            Server("Button_test", "TEST").At(-330, 150),
            Server("Button_production", "PRODUCTION").At(0, 150),
            Server("Button_production_test", "PROD. TEST").At(330, 150),
            Node("TestMode", 1000, 300).At(0, -40).With([.. Switches.Select(Row), .. Fields()]),
            Button("Button_stats", "FPS", Material.Amber, 200, 66).At(-330, -238),
            Button("Button_cancel", "CANCEL", Material.Ruby, 260, 66).At(0, -238).LeadingBack(),
            Button("Button_confirm", "CONFIRM", Material.Emerald, 260, 66).At(330, -238))));

    private static GameObject Info(string name) => Label(name, "", 460, 34, TextStyle.Body.At(26));

    /// <summary>Grey for the servers in use.</summary>
    private GameObject Server(string name, string text) =>
        DrawnButton(name, text.ToLowerInvariant(), 290, 60, Material.Sapphire, (canvas, box) =>
            HouseStyle.WhiteText.Draw(canvas, text, SKRect.Inflate(box, -30, -17)));

    private GameObject Row((string Name, string Text) entry, int index) =>
        Node("row_" + entry.Name, 320, 56).At(-330 + 330 * (index % 3), 122 - 56 * (index / 3)).With(
            Switch("Toggle_" + entry.Name, 96).At(-108, 0),
            Label("label", entry.Text, 200, 34, TextStyle.Body.At(24), TextAlignment.Left).At(50, 0));

    private GameObject[] Fields() =>
    [
        Input("Input_testdata", "Conditions as JSON", 500, 52, 400).At(-245, -62),
        Input("Input_Speed", "Speed", 200, 52, 5).At(130, -62),
        Input("Input_showdata", "", 990, 52, 1000).At(0, -124),
    ];
}
