/*
 * Builds a settings button with its page, and the rows and switch pictures for sound and music.
 * The page is a child of the button's node and starts at scale zero, so it takes no room on screen
 * until something scales it up.
 */
using System.Numerics;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Lobby;

internal sealed partial class LobbyScene
{
    /// <summary>A gear, and the page that grows out of it.</summary>
    private GameObject Settings()
    {
        const float width = 470;
        const float height = 520;
        // Signing in and out share one place, and signing out starts hidden. The smaller buttons
        // stand in two columns: 186 wide at 98 from the middle, they leave a gap of 10.
        var page = Board("setting_bg", width, height, BoardStyle.Sapphire).Layer(0).With(
            Ribbon("title", "SETTINGS", 330).From(0, 1).At(0, -14),
            Row("Sound", "SOUND", 146),
            Row("Music", "MUSIC", 82),
            Button("FaceBook", "SIGN IN", Material.Sapphire, 300, 64).At(0, 6),
            Button("FaceBookLogout", "SIGN OUT", Material.Ruby, 300, 64).At(0, 6).Hidden(),
            Button("RedeemCode", "GIFT CODE", Material.Emerald, 186, 58).At(-98, -74),
            Button("ContactUs", "SUPPORT", Material.Violet, 186, 58).At(98, -74),
            Button("RateUs", "RATE US", Material.Amber, 186, 58).At(-98, -142),
            Button("Policy", "TERMS", Material.Violet, 186, 58).At(98, -142),
            Node("UID", 300, 24).At(0, -200).With(Label("Text", "", 300, 24, TextStyle.Body.At(19))),
            CloseButton("Btn_setting_close", 58).From(1, 1).At(-14, -20));
        // The page grows from this point, which sits at the gear: of its 470 units about 437 lie
        // to the left and 33 to the right.
        page.Pivot = new Vector2(.93f, 1);
        page.Scale = Vector2.Zero;
        return Node("setting", 64, 64).With(IconButton("Btn_setting_open", "gear", 54), page.From(0, 1).At(0, -26))
            .Script("VELKFunction.Setting.SettingCtrl");
    }

    /// <summary>
    /// The toggle sits on the lit picture and bears the plain name, without _row. In spite of its
    /// name, Background is a child and lies over that picture, so it must give way for the lit one
    /// to show.
    /// </summary>
    private GameObject Row(string name, string word, float y)
    {
        return Node(name + "_row", 340, 56).At(0, y).With(
            Label("caption", word, 190, 40, TextStyle.Button.At(32), TextAlignment.Left).At(-70, 0),
            Picture(name, SwitchPicture(isOn: true)).Has<Toggle>()
                .With(Picture("Background", SwitchPicture(isOn: false)).Untouchable()).At(110, 0));
    }

    private Sprite SwitchPicture(bool isOn) => Ui($"switch_{(isOn ? "on" : "off")}", 118, 60, canvas =>
        InterfaceArt.DrawSwitch(canvas, new SKRect(4, 3, 114, 53), isOn));
}
