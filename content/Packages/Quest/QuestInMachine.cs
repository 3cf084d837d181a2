/*
 * Builds the templates that the quest shows while a machine is played: the task list on entry, its
 * rows, the side bar and its cells, the notice of completion and the offer to skip a hard machine.
 * Build registers each under the shared prefab prefix, and one method makes each tree from the
 * helpers of QuestPackage. The lists are registered empty, apart from the rows and cells whose
 * sizes they match. Many labels start without text, and the animators wait for integers that are
 * set from outside.
 */
using System.Numerics;
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Quest;

/// <summary>What a machine of the quest shows. All of it is narrow enough for a portrait machine.</summary>
internal sealed class QuestInMachine : QuestPackage
{
    /// <summary>
    /// It sets both the width of the side bar's column and the size of a cell, so the two must
    /// change together.
    /// </summary>
    private const float CellSize = 78;

    protected override void Build()
    {
        Template(Prefabs + "theme_task", Welcome());
        Template(Prefabs + "task", WelcomeRow());
        Template(Prefabs + "sidebar", TaskBar());
        Template(Prefabs + "task_cell", Cell());
        Template(Prefabs + "excellect_finished", Complete());
        Template(Prefabs + "pop__toohard_pop", StagePass());
    }

    /// <summary>
    /// Both lists get a node of the same name, "task_view", and differ only in size. The welcome
    /// column of 270 holds three rows of 80 with two gaps of 10, which is 260. The side bar's 250
    /// holds three cells of 78 with two gaps of 2, which is 238. A taller row or a fourth one would
    /// not fit.
    /// </summary>
    private static GameObject Column(float width, float height, float spacing) => Node("task_view", width, height)
        .Has<VerticalLayout>(
            layout => (layout.Spacing, layout.ChildAlignment) = (new Vector2(spacing), TextAlignment.Center));

    /// <summary>
    /// The islet precedes the card, so the card stands in front of the sand. The column to the
    /// right is left empty and is as wide as the "task" template, 520.
    /// </summary>
    private GameObject Welcome() => Dusk("theme_task").With(Node("theme_task_bg").With(Popping(
        Deck("bg", "YOUR TASKS", 880, 500).At(0, -16).With(
            Picture("islet", Art("berth", 270, 110, SeaArt.DrawIslet)).At(-268, -76),
            MachineCard("1-1", 1).At(-268, 46),
            Column(520, 270, 10).At(132, 44),
            Button("play_btn", "LET'S GO", Material.Emerald, 280).At(0, -160).LeadingBack()))));

    /// <summary>It waits unseen until the game sets "popup" to 1, and leaves at 2.</summary>
    private GameObject WelcomeRow() => Node("task", 520, 80).With(Animated(
        Plate("3_1_ani", 490, 70).At(14, 0).With(
            Picture("ring", Ring(76)).At(-226, 0),
            Label("index", "", 40, 44, TextStyle.Gold.At(38)).At(-226, 0),
            Label("task_content", "", 400, 50, IsleStyle.Foam.At(29), TextAlignment.Left).At(28, 0)),
        "row",
        new AnimatorState("wait", 0, new AnimatorMove("", AnimatedProperty.Alpha, (0, 0), (1, 0))),
        new AnimatorState(
            "come",
            .3f,
            new AnimatorMove("", AnimatedProperty.Alpha, (0, 0), (.6f, 1)),
            new AnimatorMove("", AnimatedProperty.Scale, (0, .6f), (.7f, 1.05f),
                (1, 1))) { Integer = "popup", Value = 1 },
        new AnimatorState("go", .2f, new AnimatorMove("", AnimatedProperty.Alpha, (0, 1), (1, 0)))
        {
            // The same integer that brings the row in at 1 sends it away at 2. Key times are
            // shares of the state's length, so this fade takes the full .2 seconds.
            Integer = "popup",
            Value = 2,
        }));

    /// <summary>It stands high enough to clear the reels of a portrait machine.</summary>
    private GameObject TaskBar() => Animated(
        Node("sidebar").At(0, 96).With(
            Picture("body", Art("task_bar", 100, 276, (canvas, box) => IsleStyle.DrawPanel(canvas, box, 9))).With(
                Column(CellSize, 250, 2).At(0, 8),
                ArrowButton("up_btn", isLeft: false, 44).Turned(90).At(0, -138))),
        "task_bar",
        new AnimatorState("open", .25f, new AnimatorMove("body", AnimatedProperty.ScaleY, (0, 0), (.7f, 1.05f), (1, 1)))
        {
            // The value 1 of "hide" plays this opening state, and the closing one listens to the
            // same integer. Only "body" is scaled, so the "sidebar" node keeps its own size and
            // place.
            Integer = "hide",
            Value = 1,
        },
        new AnimatorState("close", .2f,
            new AnimatorMove("body", AnimatedProperty.Scale, (0, 1), (1, 0))) { Integer = "hide" });

    /// <summary>A swim ring that fills with water.</summary>
    private GameObject Cell()
    {
        // This is the width of the plate with the task's text. The mask is 20 wider and centred
        // 177 to the right, so its left edge lies at 32, beneath the ring, whose radius is 38.
        // Whatever slides out of the mask on that side therefore vanishes behind the ring.
        const float plate = 270;
        // The ball's radius is 29, half the sprite, so it fills the sprite exactly and the fill
        // amount matches the height of the water. The dark ball behind it has a radius of 32 and
        // shows wherever the water has not risen.
        var water = Picture("process", Sprite("quest__texture__water", 58, 58, canvas =>
            Piece.DrawBall(canvas, new SKPoint(29, 29), 29, Material.Emerald)));
        // Picture gives the node its Image, which is changed here before the tree is put together.
        // The fill starts at 0, an empty ring; at .5 the lower or upper half of the ball would
        // show.
        var level = water.Get<Image>()!;
        (level.Kind, level.FillDirection, level.FillAmount) = (ImageKind.Filled, FillDirection.Vertical, 0);
        // The text's mask comes first and the porthole after it, so the porthole covers the
        // plate's near end. Inside the porthole the water lies under the ring, and the number and
        // the tick, hidden at first, lie on top. The porthole alone takes touches, not what is
        // drawn on it.
        return Node("task_cell", CellSize, CellSize).With(
            Node("describe_mask", plate + 20, CellSize).At(plate / 2 + 42, 0).Has<RectMask>().Hidden().With(
                Plate("describe_di", plate, 62).With(Label("describe", "", plate - 30, 50, IsleStyle.Foam.At(22))))
                .Untouchable(),
            Picture("process_di", Sprite("quest__texture__porthole", CellSize, CellSize, canvas =>
                Piece.DrawBall(canvas, new SKPoint(CellSize / 2, CellSize / 2), 32, IsleStyle.Deep.Darker(.25f))))
            .Has<Engine.Button>().With(
                water,
                Picture("ring", Art("cell_ring", 76, 76, (canvas, box) => IsleStyle.DrawRing(canvas, box, 10))),
                Label("percentage", "", 54, 28, IsleStyle.Foam.At(21)),
                Picture("completed", Art("white_tick", 42, 36, (canvas, box) =>
                    Piece.Draw(canvas, TickOutline, box, Material.Pearl, 4))).Hidden())
                    .Untouchable(exceptItself: true));
    }

    /// <summary>
    /// At .95 the card reaches right to about -49 and down to -68, so the tick at (-70, -56) sits
    /// on its lower right corner. It must follow the card to lie over it. The sparks are a sibling
    /// of the deck inside the popup's animator, so they may spread past the panel while they open
    /// and close with it.
    /// </summary>
    private GameObject Complete() => Dusk("excellect_finished").With(Popping(
        Deck("bg", "EXCELLENT!", 660, 520).At(0, -20).With(
            Picture("light", Light(400)).At(-150, 40).Untouchable(),
            MachineCard("3_1", .95f).At(-150, 46),
            Picture("tick", Tick).Scaled(1.2f).At(-70, -56),
            Label("caption", "All tasks done.\nHere is your reward!", 270, 70, IsleStyle.Foam.At(28)).At(134, 130),
            Amount("text_4 (1)", CoinPicture(44), 250).At(134, 40),
            Amount("text_5", Star, 250).At(134, -32),
            Button("Button", "SAIL ON", Material.Emerald, 280).At(0, -160)),
        Sparks("well_done", Glitter(640, 520, 20)).Untouchable()));

    /// <summary>
    /// Only the ferry is wrapped in Bobbing, so the light behind it stays still. The button's own
    /// caption is empty, and the child "text_4" carries its text instead, so that label can be
    /// found and filled by name.
    /// </summary>
    private GameObject StagePass() =>
        Dusk("toohard_pop").With(Popping(Deck("bg", "TOO HARD?", 660, 540).At(0, -20).With(
            Picture("light", Light(300)).At(-170, 80),
            Bobbing(Picture("ferry", Thing("passenger-ship", 200)).At(-170, 84)),
            Label("hint", "Take the ferry!\nIt finishes this machine,\nand you get its reward.", 320, 120,
                IsleStyle.Foam.At(29)).At(116, 100),
            Label("caption", "PLUS", 200, 28, IsleStyle.Foam.At(24)).At(0, -24),
            Amount("text_3", CoinPicture(44), 380).At(0, -72),
            Button("button_4", "", Material.Emerald, 260).At(0, -170)
                .With(Label("text_4", "", 200, 54, TextStyle.Button.At(42)).At(0, 3)),
            CloseButton("button_5").At(314, 254))));
}
