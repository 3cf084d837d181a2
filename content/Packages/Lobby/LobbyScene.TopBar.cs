/*
 * Builds the bar along the window's top edge: account, coins, shop, name, level, tier, piggy bank
 * and settings. TopBar sets the places, counted from the window's middle, and the other methods
 * each build one item around its own centre. Labels, fill and badge start empty or with a
 * placeholder, and the attached scripts find their nodes by name or, for the tier's badge, by a
 * reference handed over here.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Lobby;

internal sealed partial class LobbyScene
{
    private const float TopHeight = 72;
    /// <summary>
    /// The strip is 86 high with its centre 43 below the window's top; six units up is 37, about
    /// the middle of the 72 that count as the bar.
    /// </summary>
    private const float Middle = 6;

    private GameObject TopBar()
    {
        var crest = new SKSize(288, 108);
        // Later items lie over earlier ones, so the logo covers the crest. The items span about
        // -630 to 632 and fit a window of 1280, whatever the strip's own width.
        var bar = Picture("topbar_bar", Strip(TopHeight, isTop: true)).From(0, 1).With(
            Account().At(-598, Middle),
            CoinsBar(268).At(-414, Middle),
            ShopButton().At(-224, Middle),
            Picture("crest",
                Sprite("hall__texture__crest", crest.Width, crest.Height, canvas => LobbyArt.DrawCrest(canvas, crest)))
                .At(0, -11).Untouchable(),
            Picture("logo",
                Sprite("hall__texture__logo", 252, 92, canvas => LobbyArt.DrawName(canvas, new SKSize(252, 92))))
                .At(0, 2).Has<Engine.Button>(button => button.ShrinksWhenPressed = false)
                .Script("VELKRovav.TestBackdoorBtn"),
            LevelBar(210).At(304, Middle),
            LevelHint(210).At(304, Middle - 10),
            VipButton().At(456, Middle),
            IconButton("pig_btn", "pig-face", 58, Material.Ruby).At(528, Middle).Script("VELKFunction.Shop.PigBankBtn"),
            SettingsPage().At(600, Middle));
        // The pivot at the upper edge hangs the bar from the window's top, so its height grows
        // downwards only.
        bar.Pivot = new System.Numerics.Vector2(.5f, 1);
        return bar.Sized(2600, TopHeight + 14);
    }

    /// <summary>
    /// Hands over the gear, the page's height and its buttons. The two account buttons lie on the
    /// same spot, with only the first visible at the start.
    /// </summary>
    private GameObject SettingsPage() => Settings(
        IconButton("Btn_setting_open", "gear", 54),
        520,
        Button("FaceBook", "SIGN IN", Material.Sapphire, 300, 64).At(0, 6),
        Button("FaceBookLogout", "SIGN OUT", Material.Ruby, 300, 64).At(0, 6).Hidden(),
        Button("RedeemCode", "GIFT CODE", Material.Emerald, 186, 58).At(-98, -74),
        Button("ContactUs", "SUPPORT", Material.Violet, 186, 58).At(98, -74),
        Button("RateUs", "RATE US", Material.Amber, 186, 58).At(-98, -142),
        Button("Policy", "TERMS", Material.Violet, 186, 58).At(98, -142));

    /// <summary>A guest signs in here; afterwards the account's picture shows.</summary>
    private GameObject Account()
    {
        const float size = 64;
        // The sizes are shares of 64: the ring is about 56 across, the default face 47 and the
        // avatar 45, so both pictures stay within the ring.
        var ring = Sprite("hall__texture__account", size, size, canvas => Medallion.Draw(
            canvas, new SKPoint(size / 2, size / 2 - 1), size * .44f, Material.Gold, Material.Sapphire));
        var face = Icon("hall__texture__avatar", "smiling-face-with-sunglasses", size * .74f);
        var mask = Node("avatar_mask", size * .74f, size * .74f).With(Picture("default_avatar", face).At(0, 1))
            .Untouchable();
        // The avatar lies over the default face but is clear, so the face shows until the image
        // gets a picture and a visible colour. The back button takes the same place and starts
        // hidden.
        return Node("account", size, size).With(
            Node("facebook_frame", size, size).With(
                Picture("facebook_btn", ring).Has<Engine.Button>(),
                mask,
                Node("avatar", size * .7f, size * .7f).Has<Image>(image => image.Color = Color.Clear).Untouchable()),
            ArrowButton("back_btn", isLeft: true, 58).LeadingBack().Hidden());
    }

    /// <summary>The game puts the badge of the player's tier on it.</summary>
    private GameObject VipButton()
    {
        // Kept in a variable because it is used twice: as a child of the button and as the image
        // the script receives as image_vip.
        var badge = Node("badge", 68, 68).Has<Image>();
        var word = Sprite("hall__texture__vip", 52, 28, canvas =>
        {
            Plaque.DrawDark(canvas, SKRect.Create(3, 2, 46, 21), Cuts.Pill, Material.Gold, 2, Material.Ebony);
            HouseStyle.GoldNumbers.Draw(canvas, "VIP", SKRect.Create(10, 6.5f, 32, 12));
        });
        return Node("vip_btn", 64, 64).Has<Engine.Button>().With(badge, Picture("word", word).At(0, -24))
            .Script("VELKFunction.Lobby.VIP.VipBtn", ("image_vip", badge.Get<Image>()));
    }

    /// <summary>
    /// The counter and the empty coins_bar node have the same size and place, and the whole is
    /// untouchable.
    /// </summary>
    private GameObject CoinsBar(float width) =>
        Node("coins", width, 50).With(CoinCounter("display", "chips_text", width, 50), Node("coins_bar", width, 50))
            .Untouchable();

    /// <summary>The gift shows while a free bonus waits in the shop.</summary>
    private GameObject ShopButton() => Node("shop_bar", 124, 60).With(
        Button("shop_btn", "SHOP", Material.Amber, 124, 54).Script("VELKFunction.Shop.BuyButtonScript"),
        GiftButton().At(54, -20));

    private GameObject LevelBar(float width)
    {
        const float height = 48;
        // Six units stay free at each end, so a bar of 210 has a fill of 198. The number is part
        // of the picture's key, which gives each width a picture of its own.
        float inner = width - 12;
        var fill = Picture("lev_bar", Ui($"lobby_level_{inner}", inner, height - 12, canvas =>
            InterfaceArt.DrawProgress(canvas, new SKSize(inner, height - 12), Material.Sapphire)));
        // The picture is drawn at full length and uncovered by its fill amount, here zero, so the
        // bar starts empty.
        fill.Get<Image>()!.Kind = ImageKind.Filled;
        fill.Get<Image>()!.FillAmount = 0;
        // At 78 the star stands out above and below the bar of 48. It is fixed to the left end
        // together with the level's number, which is added after it so as to lie on top.
        const float star = 78;
        return Display("level", width, height, Material.Sapphire).With(
            fill.At(0, 1),
            Label("caption", "LEVEL", width * .5f, 28, TextStyle.Button.At(24)).At(16, 1),
            Node("level_bar", width, height),
            Picture("star", Sprite("hall__texture__star", star, star, canvas => LobbyArt.DrawStar(canvas, star)))
                .From(-1, 0).At(14, 2),
            Label("lev_text", "1", 46, 30, TextStyle.Button.At(27)).From(-1, 0).At(14, -1))
            .Script("VELKFunction.Level.RefreshLevel").Untouchable();
    }
}
