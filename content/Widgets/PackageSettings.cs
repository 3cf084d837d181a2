using System.Numerics;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packing;

// The settings, in the top bars of the lobby and of the machines.
public abstract partial class Package
{
    /// <summary>
    /// A button, and the page that grows out of it. The screen needs a <see cref="SettingsShade"/> beside its top bar.
    /// </summary>
    /// <param name="opener">Named "Btn_setting_open".</param>
    /// <param name="height">The page's height.</param>
    /// <param name="links">What stands below the two switches.</param>
    protected GameObject Settings(GameObject opener, float height, params IEnumerable<GameObject> links)
    {
        float top = height / 2;
        var page = Board("setting_bg", 470, height, BoardStyle.Sapphire).Layer(0).With(
        [
            Ribbon("title", "SETTINGS", 330).From(0, 1).At(0, -14),
            SwitchRow("Sound", "SOUND", top - 114),
            SwitchRow("Music", "MUSIC", top - 178),
            .. links,
            Node("UID", 300, 24).At(0, 60 - top).With(Label("Text", "", 300, 24, TextStyle.Body.At(19))),
            CloseButton("Btn_setting_close", 58).From(1, 1).At(-14, -20),
        ]);
        // It grows out of its opener, and the cross at its corner still fits beside the edge of the screen.
        page.Pivot = new Vector2(.97f, 1);
        page.Scale = Vector2.Zero;
        return Node("setting", 64, 64).With(opener, page.From(0, 1).At(0, -38))
            .Script("VELKFunction.Setting.SettingCtrl");
    }

    /// <summary>Closes the settings when it is pressed.</summary>
    protected static GameObject SettingsShade() =>
        Shade("dark").Has<Engine.Button>(dark => dark.ShrinksWhenPressed = false).Hidden();

    private GameObject SwitchRow(string name, string word, float y)
    {
        return Node(name + "_row", 340, 56).At(0, y).With(
            Label("caption", word, 190, 40, TextStyle.Button.At(32), TextAlignment.Left).At(-70, 0),
            Picture(name, Draw(isOn: true)).Has<Toggle>()
                .With(Picture("Background", Draw(isOn: false)).Untouchable()).At(110, 0));

        Sprite Draw(bool isOn) => Ui($"switch_{(isOn ? "on" : "off")}", 118, 60, canvas =>
            InterfaceArt.DrawSwitch(canvas, new SKRect(4, 3, 114, 53), isOn));
    }
}
