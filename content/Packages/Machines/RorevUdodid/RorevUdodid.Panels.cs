/*
 * Builds the panels that open and close the free games, the bar that shows what a pig pays, and
 * the vault scene. The panels are nested: Cover makes the shade, layer and touch handling, Board
 * puts the framed board with heading and banker on it, and WinBoard adds hoard, amount and button.
 * The jackpot popup is made by the same chain, so changes there reach it as well. Objects are
 * placed from the middle of their parent with y upwards, but the drawing callbacks count from the
 * top left corner with y downwards.
 */
using Rovav.Content.Kit;
using static Rovav.Content.Packages.Machines.RorevUdodid.RorevUdodidLook;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Machines.RorevUdodid;

// The panels of the free games, and the vault that closes between two games.
internal sealed partial class RorevUdodid
{
    /// <summary>Above the machine's bars, and below the popups of the house.</summary>
    private const int PanelOrder = 150;

    /// <summary>All panels have this field, since the game puts the same lamps around them.</summary>
    private static readonly SKSize BoardSize = new(620, 380);

    /// <summary>
    /// The strings given to panels, labels and nodes are names of objects, not words to be shown;
    /// the words on screen are the second argument of headings, labels and buttons. The numbers in
    /// the labels are only what they start with.
    /// </summary>
    private void BuildFreeGames()
    {
        Prefab(Board("trigger_free", Heading("heading", "FREE SPINS"),
            Label("times", "6", 300, 130, TextStyle.Gold.At(128)).At(0, 84),
            EachPig("coins").At(0, -24),
            CabinetButton("start", "START").At(0, -128)));
        Prefab(Board("extra_trigger_free", Heading("heading", "MORE FREE SPINS", 540),
            Actor("pig", Prefix + "animation__golden_piggy", "golden_trot").Scaled(1.5f).At(-140, -20),
            Label("times", "+6", 260, 170, TextStyle.Gold.At(160)).At(130, -14)));
        Prefab(WithBeams(WinBoard("statement_free", Heading("heading", "FREE SPINS WON", 540), "label_win")));
        Prefab(WithFireworks(
            WinBoard("super_freespin_collect_panel", Heading("heading", "SUPER WINNINGS", 540), "label_win")));
        // The boosters are set around index 2, at -236, -118, 0, 118 and 236. The step is the
        // width of a BoosterOnPanel node, and the two must stay equal.
        Prefab(WithBeams(Board("super_freespin_start", Heading("heading", "SUPER FREE SPINS", 560),
        [
            Node("spins").At(-200, 104).With(
                Label("freespin_count", "8", 150, 80, TextStyle.Gold.At(78)).At(0, 8),
                Line("word", "SPINS", 150, 22).At(0, -44)),
            EachPig("coins_text").Scaled(.86f).At(90, 98),
            .. Boosters.All.Select((booster, index) => BoosterOnPanel(index, booster).At((index - 2) * 118, -14)),
            CabinetButton("start", "START").At(0, -132),
        ])));
        // This one skips Cover, so it has no shade, and it lets touches through to what lies
        // below.
        Prefab(Node("each_pig_win_panel").With(EachPigBar()).Untouchable());
        Sprite(Prefix + "freespin__retrigger_pig_freegame", 140, 40, canvas =>
        {
            Plaque.DrawGlossy(canvas, SKRect.Create(4, 4, 132, 30), Cuts.Pill, Material.Gold, 3, Material.Emerald);
            Base.PlainWords.Draw(canvas, "+ FREE SPINS", SKRect.Create(14, 12, 112, 14));
        });

        // The game puts these lamps 11 units above the middle of a board.
        const string lamps = """
            part even even @0,11
            part odd  odd  @0,11
            anim tanchuangkuang .8 loop
              even.alpha 0:1 .5:0~hold 1:1~hold
              odd.alpha  0:0 .5:1~hold 1:0~hold
            """;
        // The pictures are the ones that the jackpot popup uses; only the pace differs, .8 seconds
        // here and .5 there.
        Animate(lamps, BoardLamps(), "tanchuangkuang");
        BuildSwitch();
    }

    /// <summary>
    /// Half the band is 13.5, and with a radius of 7 the lamps reach 20.5 beyond the board, well
    /// inside the margin of 32 that Lamps leaves.
    /// </summary>
    private Dictionary<string, Engine.Sprite> BoardLamps() => Lamps("board", BoardSize, VaultDoor.Band / 2, 7);

    /// <summary>The game opens panels under an object without a size, so the shade has one of its own.</summary>
    private static Engine.GameObject Cover(string name, Engine.GameObject bg) => Node(name, 3000, 2000)
        .Has<Engine.Shade>(shade => shade.Color = new(.04f, 0, .1f, .8f))
        .Has<Engine.Canvas>(layer =>
            (layer.OwnOrder, layer.SortingOrder, layer.StillsBackdrop) = (true, PanelOrder, true))
        .Has<Engine.TouchLayer>()
        .With(Node("content"), bg);

    /// <summary>A panel whose "bg" is the board itself, with the banker beside it.</summary>
    private Engine.GameObject Board(
        string name, Engine.GameObject heading, params ReadOnlySpan<Engine.GameObject> parts) =>
        Cover(name, CabinetBoard("bg", BoardSize.Width, BoardSize.Height).At(0, -24)
            .With(heading.At(0, BoardSize.Height / 2 + 26))
            .With(parts)
            .With(Actor("banker", BankerKey, "cheer").Scaled(1.15f).At(450, -50)));

    /// <summary>
    /// The label is the name under which the amount is found, and it differs between the free games
    /// and the jackpot. These parts are children of the board, so they move with it, and the
    /// heading and the banker come from Board.
    /// </summary>
    private Engine.GameObject WinBoard(string name, Engine.GameObject heading, string label) => Board(name, heading,
        Prop("hoard", 400, 150, (canvas, box) =>
        {
            // The heap goes first, so that the pig stands in front of the gold.
            Treasure.DrawHeap(canvas, Shapes.Box(box.MidX, box.Bottom - 50, 380, 96), 8);
            Piggy.Still(Piggy.Pink).Draw(canvas, box.Shrink(6));
        }).At(0, 86),
        Node("amount").With(Amount("plate", label, -22, 540)),
        CabinetButton("collect", "COLLECT").At(0, -132));

    /// <summary>
    /// The plate starts at 60 while the pig reaches to 126, so the pig overlaps its end. The label
    /// stands at 235 + 50 = 285, under the painted words at 284.
    /// </summary>
    private Engine.GameObject EachPig(string label) => Prop("each_pig", 470, 110, (canvas, box) =>
    {
        Base.Cabinet.DrawPlate(canvas, new SKRect(60, 12, box.Right - 12, box.Bottom - 12), Material.Ebony);
        Piggy.Still(Material.Gold).Draw(canvas, box with { Right = 126 });
        Base.PlainWords.Draw(canvas, "EACH PIG PAYS", Shapes.Box(284, 33, 280, 19));
    }).With(Label(label, "0", 290, 50, TextStyle.Gold.At(48)).At(50, -14));

    /// <summary>
    /// The same message as one line, in the look of the free games. The words end at 375 and the
    /// label begins at 387, and its offset of -6 is the line at 46 on which the sign and the words
    /// are centred. A longer text on either side has only those 12 units to grow into.
    /// </summary>
    private Engine.GameObject EachPigBar() => Prop("each_pig_bar", 640, 80, (canvas, box) =>
    {
        Free.Cabinet.DrawSign(canvas, Shapes.Box(box.MidX, 46, 600, 44));
        Piggy.Still(Material.Gold).Draw(canvas, Shapes.Box(70, 42, 82, 72));
        Free.PlainWords.Draw(canvas, "EACH PIG PAYS", Shapes.Box(250, 46, 250, 21));
    }).With(Label("coins_text", "0", 210, 42, TextStyle.Gold.At(38)).At(172, -6));

    /// <summary>Its width is the distance to the next one, by which the game centres a shorter row.</summary>
    private Engine.GameObject BoosterOnPanel(int index, Motif booster) => Node($"{index + 1}", 118, 118).With(
        Prop($"booster_{index}", 116, 116, booster.Draw),
        Picture("dark", Drawing($"booster_{index}_dark", 116, 116, (canvas, box) =>
            Layers.Tinted(canvas, SKColor.Parse("#c8141c38"), () => booster.Draw(canvas, box)))));

    private void BuildSwitch()
    {
        // Key times are shares of 5 seconds: the halves meet at .9 seconds, bounce once, stay shut
        // from 1.1 to 2.7 and are gone at 3.4. Each half is 900 wide, so at -450 and 450 their
        // edges touch in the middle. While closing, the door keeps 450 to the right of the left
        // half, as if fixed to it. The handle repeats the door's moves key by key and must be
        // changed with it; its turn ends at .52, before anything opens at .54.
        const string vault = """
            part left   half
            part right  half
            part rays   rays add
            part door   door
            part handle handle
            part pig1   pig
            part pig2   pig
            part pig3   pig
            anim switch_scene 5
              left.move     0:-1360,0 .18:-450,0~in .2:-464,0~out .22:-450,0~in .54:-450,0 .68:-1360,0~in
              right.move    0:1360,0 .18:450,0~in .2:464,0~out .22:450,0~in .54:450,0 .68:1360,0~in
              right.scale   0:-1,1 1:-1,1
              door.move     0:-910,0 .18:0,0~in .2:-14,0~out .22:0,0~in .54:0,0 .68:-1200,0~in
              handle.move   0:-910,0 .18:0,0~in .2:-14,0~out .22:0,0~in .54:0,0 .68:-1200,0~in
              handle.rotate .22:0 .32:-120 .52:480
              rays.alpha    .2:0 .3:.9 .52:1 .58:0
              rays.scale    .2:1.5 .54:3.2
              rays.rotate   0:0 1:140~linear
              pig1.move     .14:-1100,190 .6:1100,190~linear
              pig2.move     .18:-1100,196 .64:1100,196~linear
              pig3.move     .22:-1100,190 .68:1100,190~linear
              pig1.rotate   wave -9 9 18
              pig2.rotate   wave 9 -9 18
              pig3.rotate   wave -9 9 18 .3
            """;
        // One half is enough, since the script shows it mirrored on the right, and one pig serves
        // all three parts. Door and handle are separate pictures because only the handle turns.
        Animate(vault, new()
        {
            ["half"] = Drawing("vault_half", 900, 1000, (canvas, box) =>
            {
                // The plates stop 36 before the right edge, where the post stands. At 38 wide it
                // overlaps them by 2 and leaves no gap, and together with its mirrored twin it
                // forms the seam of the vault.
                foreach (var plate in (box with { Right = box.Right - 36 }).Split(4, 5))
                {
                    Piece.Draw(canvas, plate, Material.Rose.Darker(.2f), 6);
                    Plaque.DrawGlossy(canvas, plate.Shrink(16), Cuts.Round(22), Material.Gold, 6, Material.Rose);
                    Ornament.Draw(canvas, "piggy-bank", plate.Shrink(54), Material.Gold);
                }
                Posts.Draw(canvas, box with { Left = box.Right - 38 }, Material.Gold);
            }),
            ["door"] = Drawing("vault_door", 500, 500, (canvas, box) =>
                Treasure.DrawDoor(canvas, box.Center(), 238, Material.Sapphire)),
            ["handle"] =
                Drawing("vault_handle", 320, 320, (canvas, box) => Treasure.DrawHandle(canvas, box.Center(), 150)),
            ["pig"] = Drawing("running_pig", 190, 166, Piggy.Still(Material.Gold).Draw),
        }, "switch_scene");
        // The bursts follow the script: 16 coins at .9 seconds, when the halves meet, and 30 at
        // 2.8, just after they begin to part. If the keys of the scene move, these times must move
        // too. The area is narrow and high like the seam. Coins live 1.8 seconds at most, so the
        // last are gone by 4.6, before the scene ends, and the doubled white keeps them solid
        // before they fade.
        Effect(Particles("xiaozhu_zhuanchang"), new Engine.ParticleData("coins")
        {
            Sprite = CoinPicture(46),
            AddsLight = false,
            Bursts = [new(.9f, 16), new(2.8f, 30)],
            Duration = 3,
            Life = new(1.2f, 1.8f),
            Area = new(30, 400),
            IsBox = true,
            Speed = new(300, 900),
            Gravity = new(0, -1200),
            ColorOverLife = [Engine.Color.White, Engine.Color.White, Engine.Color.White with { A = 0 }],
            Spin = new(-360, 360),
        });
    }
}
