using System.Numerics;
using Rovav.Content.House;
using Rovav.Content.Kit;
using Rovav.Content.Widgets;
using Rovav.Engine;
using SkiaSharp;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Lobby;

internal sealed partial class LobbyScene
{
    private static readonly SKSize SwitchSize = new(104, 50);

    /// <summary>A gear, and the page that grows out of it.</summary>
    private GameObject Settings()
    {
        const float size = 64;
        var gear = Sprite("hall__texture__gear", size, size, canvas =>
        {
            var bounds = SKRect.Create(5, 3, size - 10, size - 10);
            Kit.Button.Draw(canvas, bounds, bounds.Height / 2, Material.Violet, Material.Gold);
            Sticker.DrawIcon(canvas, "gear", Shapes.Square(bounds.Center(), size * .31f), new SKColor(0xff, 0xe9, 0xa8));
        });
        const float width = 470;
        const float height = 520;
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
        page.Pivot = new Vector2(.93f, 1);
        page.Scale = Vector2.Zero;
        return Node("setting", size, size).With(Picture("Btn_setting_open", gear).Has<Engine.Button>(), page.From(0, 1).At(0, -26))
            .Script("VELKFunction.Setting.SettingCtrl");
    }

    private GameObject Row(string name, string word, float y)
    {
        var isOn = Sprite("hall__texture__switch_on", SwitchSize.Width, SwitchSize.Height, canvas => LobbyArt.DrawSwitch(canvas, SwitchSize, isOn: true));
        var isOff = Sprite("hall__texture__switch_off", SwitchSize.Width, SwitchSize.Height, canvas => LobbyArt.DrawSwitch(canvas, SwitchSize, isOn: false));
        return Node(name + "_row", 340, 56).At(0, y).With(
            Label("caption", word, 190, 40, TextStyle.Button.At(32), TextAlignment.Left).At(-70, 0),
            Picture(name, isOn).Has<Toggle>().With(Picture("Background", isOff).Untouchable()).At(110, 0));
    }
}
