/*
 * Builds the free and the paid wheel of the lobby, their result boards, and the pictures of the
 * VIP tiers. Both wheels come from the one Wheel method, which takes their colours, script names,
 * titles and extra parts, and tells them apart by the display's name. TierRow adds the bar of
 * tiers to the free wheel alone, while the paid one gets a board for buying. The result boards
 * refer by name to tier pictures that BuildTiers draws.
 */
using Rovav.Content.Kit;
using Rovav.Content.Packages.GameBase;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.WheelDaily;

/// <summary>The lobby's two wheels of sixteen wedges, the free one and the one whose turns are bought.</summary>
internal sealed class DailyWheels() : Package("wheeldaily")
{
    private const string Folder = "wheeldaily__";
    private const string Parts = Folder + "prefabs__";
    private const string Classes = "VELKFunction.Lobby.DailyBonus.";
    /// <summary>
    /// The disc, the rim and the pointer are all drawn on squares of this size around one centre,
    /// so they fit when laid over each other.
    /// </summary>
    private const float Size = 600;
    /// <summary>
    /// A multiple of four, the number of colours. The last wedge then has the fourth colour and
    /// meets the first wedge with the first, so no neighbours match.
    /// </summary>
    private const int Wedges = 16;
    /// <summary>
    /// The highest tier. Tier 0, for a player without one, comes in addition, so VipTiers.All is
    /// read from 0 to 7.
    /// </summary>
    private const int Tiers = 7;

    private static readonly Material[] Free = [Material.Ruby, Material.Sapphire, Material.Emerald, Material.Violet];
    private static readonly Material[] Paid = [Material.Ruby, Material.Violet, Material.Rose, Material.Amber];

    protected override void Build()
    {
        BuildFreeWheel();
        BuildPaidWheel();
        BuildResults();
        BuildTiers();
        Effect(Parts + "bg_ptc", Glitter(1200, 640, 20));
        Template(Folder + "animation__spin_click__spinbtn_material", Sheen());
        Template(Folder + "animation__spin_click__paid_spinbtn_material", Sheen());
    }

    /// <summary>
    /// The skip button goes in among the wheel's extra parts, so it sits on the wheel's frame and
    /// shares its shift and its scale of .95. The foot is a sibling of the wheel and keeps its own
    /// place.
    /// </summary>
    private void BuildFreeWheel() =>
        Template(Parts + "dailybonus", Shade("dailybonus").Script(Classes + "FreeDailyBonusCtrl").With(
            Wheel(Free, "FreeWheelDisplay", "FreeBonusSpinCtrl", "DAILY WHEEL", "SPIN FOR FREE!",
                Button("skipbtn", "SKIP", Material.Sapphire, 150, 60).At(440, -170)),
            Node("foot", 1280, 100).From(0, -1).At(0, 36).With(TierRow())));

    /// <summary>
    /// Here the extra parts are the board with the multiplier and the arrow, which stands left of
    /// the wheel and points right at it. The close button and the board for buying hang from the
    /// shade instead, clear of the wheel's frame.
    /// </summary>
    private void BuildPaidWheel() =>
        Template(Parts + "gold_dailybonus", Shade("gold_dailybonus").Script(Classes + "PaidDailyBonusCtrl").With(
            Wheel(Paid, "PaidWheelDisplay", "PaidBonusSpinCtrl", "GOLDEN WHEEL", "PRIZES MULTIPLIED!",
                Display("infor_di", 300, 150, Material.Ruby).At(460, -200).With(
                    Node("infor", 260, 120).With(
                        Label("arrow_num", "*10!", 220, 60, TextStyle.Gold.At(54)).At(0, 26),
                        Label("sale_dollar", "", 220, 40, TextStyle.Button.At(30)).At(0, -34))),
                Picture("arrows", Sprite(Folder + "texture__arrow", 130, 100, DrawArrow)).At(-390, 0).Untouchable()),
            CloseButton("close").From(1, 1).At(-60, -60),
            OnShade("buy_view", "ONE MORE THING",
                Label("up_to", "WIN UP TO", 560, 40, TextStyle.Body.At(32)).At(0, 120),
                Label("win_coins", "", 560, 90, TextStyle.Gold.At(80)).At(0, 50),
                Label("vipmultiply", "", 560, 44, TextStyle.Body.At(30)).At(0, -46),
                Button("buy", "BUY", Material.Emerald).At(0, -140),
                CloseButton("buy_close").From(1, 1).At(-24, -34)).Script(Classes + "PurchaseBonusDisplay")));

    /// <summary>A board that stands alone: its shade is so dark that nothing of the bright wheel distracts from it.</summary>
    private GameObject OnShade(string name, string title, params GameObject[] parts) =>
        Shade(name, .9f).With(Dialog("board", title, 700, 450, BoardStyle.Ruby, parts));

    private GameObject Wheel(
        Material[] colors, string display, string control, string title, string secondTitle,
        params GameObject?[] others)
    {
        var center = new SKPoint(Size / 2, Size / 2);
        const float radius = Size * .46f;
        // Any display but the free one counts as paid. This name picks the disc's picture, the
        // names of the effects and the layout, so renaming the free display's class means changing
        // it here too.
        string name = display == "FreeWheelDisplay" ? "free" : "paid";
        // The slices carry no text, because the amounts are labels laid over them. That way one
        // picture serves whatever the prizes are.
        var disc = Picture("wheel_kuang", Sprite(Folder + "texture__disc_" + name, Size, Size, canvas =>
            Kit.Wheel.DrawDisc(
                canvas, center, radius,
                [.. Enumerable.Range(0, Wedges).Select(wedge => new WheelSlice("", colors[wedge % 4]))],
                HouseStyle.GoldNumbers, Material.Gold)));
        // Each wedge turns 22.5 degrees further, so the fifth points to the right at -90. The
        // label is turned to read along the radius and reaches from 90 to 204, between the hub's
        // edge at 79 and the rim at 276. As children of the disc the labels turn with it, while
        // the rim, pointer and button are its siblings and stand still.
        for (int wedge = 0; wedge < Wedges; wedge++)
        {
            // From the hub to the pointer's tip, the first at the top and the others clockwise.
            disc.With(Node($"wedge_{wedge + 1}").Turned(-360f / Wedges * wedge).With(
                Label($"coin_{wedge + 1}", "", 114, 36, TextStyle.Gold.At(32)).At(0, 147).Turned(90)));
        }
        // A corner radius of half the side makes the button a circle. The picture leaves 14 below
        // it but 4 above, so the circle sits above the picture's middle, and the word on it is
        // raised to match.
        var hub = Sprite(Folder + "texture__hub", 170, 176, canvas =>
            Kit.Button.Draw(canvas, SKRect.Create(6, 4, 158, 158), 79, Material.Emerald, Material.Gold));
        var word = Sprite(Folder + "texture__spin", 120, 60, canvas =>
            HouseStyle.WhiteText.Draw(canvas, "SPIN", new SKRect(10, 10, 110, 48)));
        // The button starts switched off, and has to be made interactable before the wheel can be
        // spun. The extra parts are added last, after the wheel's own.
        var frame = Node("wheel_bg", Size, Size).Script(Classes + control).With(
            disc,
            Picture("rim",
                Sprite(Folder + "texture__rim", Size, Size,
                    canvas => Kit.Wheel.DrawRim(canvas, center, radius, Material.Gold))),
            Light("wheel_frame", Glitter(560, 560, 16)),
            Picture("pointer", Sprite(Folder + "texture__pointer", Size, Size, canvas =>
                Kit.Wheel.DrawPointer(canvas, center, radius, Material.Gold, Material.Ruby))).Untouchable(),
            Picture("spin_btn", hub).At(0, -2).Has<Engine.Button>(button => button.IsInteractable = false)
                .With(Picture("spin_wd", word).At(0, 4).Untouchable())).With(others);
        // The free wheel drops in from above.
        return Node("wheel", 900, 680).Script(Classes + display).At(0, name == "free" ? 300 : 0).With(
            // The tiers' bar lies below the free wheel.
            name == "free" ? frame.At(0, -20).Scaled(.95f) : frame.At(0, -28),
            Light("wheel_end_ptc", Glitter(560, 560, 60)).Hidden(),
            Light("wheel_end_ptc 1", Burst("#ffe080", 80)).Hidden(),
            Light("fireworks", Burst("#ff60c0", 40), CoinFountain(24)).Hidden(),
            Light("spin_click", Burst("#ffffff", 30)).Hidden(),
            Node(Parts + "wheel_title", 560, 90).From(0, 1).At(0, -30).With(Ribbon("title", title, 560)),
            Node(Parts + "wheel_title1", 560, 90).From(0, 1).At(0, -30).With(
                Ribbon("title", secondTitle, 560, Material.Violet),
                // The light waits beside the ribbon's face, and is seen only while it runs over that.
                Node("face", 456, 70).At(0, 12).Has<RectMask>().With(
                    Picture("titlelight", Ui("street_light", 260, 26, _ => { })).At(-450, 0).Untouchable())).Hidden());

        // The node has the same name on both wheels, but the effect has the wheel's name in it, as
        // in free_fireworks and paid_fireworks, so each wheel keeps effects of its own.
        GameObject Light(string part, params ReadOnlySpan<ParticleData> emitters) =>
            EffectNode(Parts + part, $"{Parts}{name}_{part}", emitters);
    }

    /// <summary>Points at the wheel.</summary>
    private static void DrawArrow(SKCanvas canvas)
    {
        // The shaft is 28 thick and centred on the tip's height, 48. The margin around the shape
        // leaves room for the outline and the shadow, which is drawn first to lie beneath.
        using var arrow = Shapes.Polygon(
            new SKPoint(8, 34), new SKPoint(66, 34), new SKPoint(66, 10), new SKPoint(120, 48),
            new SKPoint(66, 86), new SKPoint(66, 62), new SKPoint(8, 62));
        Shadow.Draw(canvas, arrow, 4);
        Solid.Draw(canvas, arrow, new SolidStyle(Material.Gold) { Bevel = 9, OutlineWidth = 3 });
    }

    /// <summary>Below the screen until the wheel opens.</summary>
    private GameObject TierRow()
    {
        var row = Display("viplev_di", 960, 60).At(0, -160).Script(Classes + "DailyVipBonusDisplay");
        // Seven tiers stand 132 apart around the fourth, from -396 to 396. There is no place for
        // tier 0, which has no badge to show.
        for (int tier = 1; tier <= Tiers; tier++)
        {
            row.With(Node($"viplev_{tier}", 100, 60).At((tier - 4) * 132, 0).With(
                Picture("badge", VipTiers.Badge(VipTiers.All[tier].Name)).Scaled(.48f).At(-28, 0),
                Label("text", "", 60, 36, TextStyle.Gold.At(30), TextAlignment.Left).At(28, 0)));
        }
        return row.With(
            EffectNode(Parts + "vip_ptc_1", Parts + "vip_ptc_1", Glitter(100, 60)),
            EffectNode(Parts + "vip_ptc_2", Parts + "vip_ptc_2", Glitter(80, 50)),
            Label("viplev", "", 100, 50, TextStyle.Gold.At(40))).Untouchable();
    }

    private void BuildResults()
    {
        Result("dailybonus_result", "FreeDailyBonusResult", "wheel_wins");
        Result("paid_dailybonus_result", "PaidDaillyBonusResult", "win_coins");
    }

    /// <summary>
    /// The label's name differs between the two boards, so it is passed in along with the script
    /// that goes with it. The logo and level start with the pictures of tier 0, named here without
    /// a drawing. Their names and sizes must agree with those in BuildTiers.
    /// </summary>
    private void Result(string name, string className, string label) => Template(Parts + name,
        Shade(name, .9f).With(CoinStage("YOU WON", label, Parts + name + "_coins").Named("board").With(
            Picture("viplogo", new Sprite(Folder + "viplogo_0", new(100, 100), () => null)).Scaled(.8f).At(-350, -286),
            Picture("viplev", new Sprite(Folder + "viplev_0", new(130, 44), () => null)).At(-246, -286),
            Label("vipmultiply", "", 150, 50, TextStyle.Gold.At(44)).At(260, -286))).Script(Classes + className));

    /// <summary>The player's tier beside the win; without one there is nothing to see.</summary>
    private void BuildTiers()
    {
        for (int tier = 0; tier <= Tiers; tier++)
        {
            // These locals are new on each turn, while the loop's own counter is shared. A drawing
            // that used tier directly and ran after the loop would see 8.
            string word = $"VIP {tier}";
            var look = VipTiers.All[tier];
            bool hasTier = tier > 0;
            // Tier 0 still gets its two pictures, left blank, so that the names exist for every
            // tier and a board can show them without a special case.
            Sprite($"{Folder}viplev_{tier}", 130, 44, canvas =>
            {
                if (hasTier)
                {
                    HouseStyle.WhiteText.Draw(canvas, word, new SKRect(8, 8, 122, 34));
                }
            });
            Sprite($"{Folder}viplogo_{tier}", 100, 100, canvas =>
            {
                if (hasTier)
                {
                    look.DrawBadge(canvas, 100);
                }
            });
        }
    }

    /// <summary>A light that crosses the spin button every five seconds.</summary>
    private GameObject Sheen()
    {
        // The circle's radius of 68 keeps the light inside the button, whose radius is 79. It
        // can't be touched, so clicks aren't caught by it.
        var sheen = Picture("sheen", Sprite(Folder + "texture__sheen", 150, 150, canvas =>
        {
            using var glass = Paints.Fill(SKColors.White.Fade(.16f));
            canvas.DrawCircle(75, 75, 68, glass);
        })).At(0, 4).Untouchable();
        // One pass at this speed takes 1 / .67, about 1.5 seconds, and with the pause of 3.5 that
        // makes the five. Change either number and the rhythm changes.
        sheen.Get<Image>()!.Material =
            new Engine.Material(MaterialEffect.Flash) { ["_Speed"] = .67f, ["_Pause"] = 3.5f };
        return sheen;
    }
}
