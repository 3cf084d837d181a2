/*
 * Builds the machine's popups and the full-screen panel of the Candy Pick. BuildPopups makes the
 * animated board once, as acts for six numbered popups, and returns five of them; the sixth, where
 * the player chooses a lollipop, is made inside BuildPickPanel. They all go through CandyPopup,
 * which sets the bear, the heading, the confetti and an empty holder for the board, while
 * CoinsPopup adds the body that the three popups with a coin total share. Node and act names are
 * the link to the game, so they have to stay as they are.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.RararIduv.RararIduvLook;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Machines.RararIduv;

// The six popups, which share one board, and the pick game's panel.
internal sealed partial class RararIduv
{
    /// <summary>
    /// Key times run from 0 to 1 within each clip. In appear the lollipops start to grow at .5,
    /// when the board is nearly full size, and in leave they are gone by .5, before the board has
    /// vanished. Appear holds them at -16 and 16, the first angles of the waves in loop, so that
    /// the two clips join.
    /// </summary>
    private const string BoardClips = """
        part left  lollipop @-206,-216
        part right lollipop @206,-216
        part board board
        anim appear .55
          board.scale  0:0 .6:1.1,1.06~out .8:.97 1:1
          left.scale   .5:0 1:1~back
          right.scale  .5:0 1:1~back
          left.rotate  0:-16
          right.rotate 0:16
        anim loop 2.4 loop
          left.rotate  wave -16 -26
          right.rotate wave 16 26
        anim leave .5
          board.scale  0:1 .5:1.06 1:0~in
          left.scale   0:1 .5:0
          right.scale  0:1 .5:0
        """;

    private GameObject[] BuildPopups()
    {
        var reach = Theme.Cabinet.Reach;
        // The field starts at the cabinet's reach, and the sprite adds the same margin on the far
        // side. A reach 10 wide would put the field from 10 to 550 in a sprite 560 wide, which
        // leaves the board's rim room on both sides.
        var field = SKRect.Create(reach.Width, reach.Height, 540, 400);
        var board = Sprite(Texture("popup_board"), field.Right + field.Left, field.Bottom + field.Top, canvas =>
            Theme.Cabinet.DrawBoard(canvas, field));
        var lollipop = Sprite(Texture("popup_lollipop"), 150, 380, canvas =>
            Sweets.DrawLollipop(canvas, new SKPoint(75, 75), 66, 200, Sweets.Peppermint));
        // Each number gets its own three act names, such as tanchuang1_appear, tanchuang1_loop and
        // tanchuang1_dianji, but all of them play the same clips with the same two sprites.
        Figure(Figures + "popup", [.. Enumerable.Range(1, 6).SelectMany(number => Acts(
            BoardClips, [("board", board), ("lollipop", lollipop)],
            $"tanchuang{number}_appear:appear", $"tanchuang{number}_loop:loop", $"tanchuang{number}_dianji:leave"))]);
        // In the jackpot popup the four tier pictures lie on one spot and start hidden, so only
        // the tier that was won should be shown.
        return
        [
            CandyPopup("free_spin_start", "SWEET!", "popup_ani",
                Picture("words", Words(Texture("free_spins"), "FREE SPINS", 500, 130)).At(0, 80),
                Line("first", "Two games with every spin,", 480, 26).At(0, -4),
                Line("second", "each with a giant symbol!", 480, 26).At(0, -44),
                CabinetButton("start", "START").At(0, -132)),
            CoinsPopup("free_spin_end", "FREE SPINS", Friend("chick", Critter.Chick)),
            CoinsPopup("respin_spin_end", "BONBON BONUS", Friend("hedgehog", Critter.Hedgehog)),
            CoinsPopup("rovav__rarariduvsceneassest__prefabs__bubble_collect_panel", "CANDY PICK",
                Friend("snail", Critter.Snail)),
            CandyPopup("jackpot_end", "JACKPOT", "popup_ani",
            [
                .. JackpotPlate.FourTiers.Select(tier =>
                    Picture("jp_" + tier, Sprite(Texture("won_" + tier), 340, 110, canvas =>
                    DrawTier(canvas, Shapes.Box(170, 55, 310, 88), tier))).At(0, 100).Hidden()),
                .. Amount("plate", "coins_text", -12, 490),
                CabinetButton("collect", "COLLECT").At(0, -132),
            ]),
        ];

        GameObject Friend(string name, Critter critter) =>
            Picture("friend", Sprite(Texture("friend_" + name), 170, 170, critter.Alone)).At(-204, -136);
    }

    /// <summary>
    /// The caller makes the friend, so that each popup can have another animal beside the same
    /// words, amount and button.
    /// </summary>
    private GameObject CoinsPopup(string name, string heading, GameObject friend) => CandyPopup(name,
        heading, "popup_ani",
    [
        Picture("words", Words(Texture("you_won"), "YOU WON", 360, 100)).At(0, 102),
        .. Amount("plate", "coins_text", 0, 490),
        friend,
        CabinetButton("collect", "COLLECT").At(0, -132),
    ]);

    /// <param name="holder">The name of the object into which the game puts the board.</param>
    private GameObject CandyPopup(string name, string heading, string holder, params ReadOnlySpan<GameObject?> parts)
    {
        var sprinkles = EffectNode(
            "sweep_light", "rovav__rarariduv__particles__sprinkles_" + name,
            Glitter(560, 460, 10), Confetti(700, "#ff70b8", 8), Confetti(700, "#50e8d0", 8),
            Confetti(700, "#ffe050", 8));
        // The first child is the glitter, which stays in the middle. The three confetti showers
        // after it are raised so that they fall from above the board, so an effect put in front of
        // them would change the count to skip.
        foreach (var shower in sprinkles.Children.Skip(1))
        {
            shower.At(0, 520);
        }
        var words = Node("fade_group").With(
            [Actor("bear", Figures + "cheering_bear", "cheer").At(0, 384),
                Heading("heading", heading, 400, 84).At(0, 212), .. parts]);
        // The holder comes before the words, so that the board lies behind them, and the sprinkles
        // come last, over both. The sprinkles stay hidden until they are wanted.
        return Shade(name).With(LetTouchesThrough(Node("bg").At(0, -50).With(Node(holder), words, sprinkles.Hidden())));
    }

    private GameObject BuildPickPanel()
    {
        // The layers are painted in the order of the calls. The chick and the snail follow the
        // blurred clouds, so they stay sharp and seem to sit on them, and the last two clouds
        // cover the feet of the lollipops.
        var sky = Sprite(Texture("pick_sky"), 720, 1600, canvas => new Scenery(canvas, new SKSize(720, 1600))
            .Sky("#3020a0", "#2878e0", "#60c8f8", "#ffc0e8")
            .Shafts(.5f, 0, "#30ffffff")
            .Blurred(2,
                far => far.Cloud(.1f, .36f, .5f, "#ffe8f8", "#e090e0").Cloud(.92f, .54f, .56f, "#ffe8f8", "#e090e0"))
            .Thing(Critter.Chick.Alone, .14f, .366f, .17f)
            .Thing(Critter.Snail.Alone, .85f, .545f, .16f)
            .Paint((paper, screen) =>
            {
                // The heights come out as 1130, 1156, 1182 and 1130, and the flavours take turns,
                // so that the row does not look stiff.
                foreach (var (index, x) in ((float[])[40, 250, 470, 680]).Index())
                {
                    string[] flavour = index % 2 == 0 ? Sweets.Rainbow : Sweets.Peppermint;
                    Sweets.DrawLollipop(paper, new SKPoint(x, 1130 + index % 3 * 26), 62, 300, flavour);
                }
            })
            .Cloud(.15f, .8f, .8f, "#fff4fc", "#ff98d0").Cloud(.85f, .81f, .8f, "#fff4fc", "#ff98d0"));
        var header = Node("bg").With(
            Counter("picks", Base, new Spot(-236, 510, 200, 96), "PICKS", "times_text"),
            Counter("sum", Base, new Spot(110, 510, 456, 96), "CANDY WIN", "coins_text"),
            Line("hint", "Pop the bubbles!", 480, 32).At(0, 422)).Untouchable();
        // Shows no number of picks until one is set. The name must match the one given to the
        // "picks" counter above.
        header.Part("times_text").Get<Text>()!.Value = "";
        // The label is untouchable, so that a press on the number still reaches the button beneath
        // it.
        var sugar = Node("sugar", 184, 184).Has<Image>().Has<Engine.Button>(button => button.ShrinksWhenPressed = false)
            .With(Label("coins_text", "", 230, 80, TextStyle.Gold.At(68)).Untouchable());
        // The three pointer objects stand at x -220, 0 and 220. The header and the hidden sugar
        // follow them.
        return Node("collect_feature_panel", 720, 1600).With(
            Picture("sky", sky),
            Node("collect_coins_panel").With(
                Node("create_pointer_group").With([.. Enumerable.Range(1, 3)
                    .Select(number => Node("pointer_" + number).At(220 * (number - 2), -620))]),
                header,
                sugar.Hidden()),
            CandyPopup("choose_popup", "CANDY PICK", "bg_ani",
                [Line("ask", "Choose a lollipop to get your picks", 500, 25).At(0, 128),
                    .. Enumerable.Range(0, 3).Select(BuildChoice)]));
    }

    private GameObject BuildChoice(int index)
    {
        // One flavour for each index from 0 to 2, so a further choice needs an entry here as well
        // as a larger range in BuildPickPanel.
        string[][] flavours = [["#20c8a8", "#f0fff8"], Sweets.Rainbow, ["#ff9020", "#fff0b0"]];
        var lollipop = Sprite(Texture("choice_" + index), 170, 270, canvas =>
            Sweets.DrawLollipop(canvas, new SKPoint(85, 84), 76, 174, flavours[index]));
        // The dark picture is the same sprite under another colour. It covers the bright one when
        // shown, and both number labels come after it so that they stay readable.
        var dark = Picture("btn_dark", lollipop).Hidden();
        dark.Get<Image>()!.Color = Color.Parse("#604868");
        // The sprites are 170 wide and stand 172 apart, at x -172, 0 and 172, so neighbours do not
        // overlap.
        return Picture("btn_" + index, lollipop).Has<Engine.Button>().At(172 * (index - 1), -46).With(
            dark,
            Label("times_dark", "", 140, 90, TextStyle.Button.At(60)).At(0, 50),
            Label("times_light", "", 150, 110, TextStyle.Gold.At(96) with { Outline = 12 }).At(0, 50));
    }
}
