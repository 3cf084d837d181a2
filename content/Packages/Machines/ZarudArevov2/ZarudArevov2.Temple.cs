/*
 * Builds the stepped temple with its burning bowls, and the plates and signs that go with it above
 * the reels. BuildTemple makes the bowl fire, the fireball frames and the title, rule and win
 * prefabs, while FreeTemple returns a node that Build hands to the free game as part of its frame.
 * Both put their scene together with Temple and Fires, and count heights up from TempleFoot. Fires
 * only refers to the fire by key and act, so those names must stay equal to the ones that
 * BuildTemple gives to Figure.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.ZarudArevov2.ZarudArevov2Look;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.ZarudArevov2;

// What stands above the reels while they have four rows. The game puts each template at a height of its own, so the
// heights here are those on the screen less that one.
internal sealed partial class ZarudArevov2
{
    /// <summary>The height of the temple's foot on the screen.</summary>
    private const float TempleFoot = -20;

    /// <summary>
    /// Passes the light round three flames: one is full at 0 and 1, two at .33 and three at .66,
    /// and each rests at .2 meanwhile. Every flame ends at the alpha with which it began, so the
    /// loop closes without a jump.
    /// </summary>
    private const string FireClips = """
        part glow glow add @0,10
        part one   one
        part two   two
        part three three
        anim burn 1.1 loop
          one.alpha   0:1 .3:.2 .66:.2 1:1
          two.alpha   0:.2 .33:1 .66:.2 1:.2
          three.alpha 0:.2 .33:.2 .66:1 1:.2
          one.scale   wave 1,.96 1,1.05 2
          two.scale   wave 1,1.05 1,.95 1
          three.scale wave .98,1 1.02,1.06 2
          glow.alpha  wave .35 .6 3
          glow.tint   0:#ff8020 1:#ff8020
          glow.scale  wave .6 .7 2
        """;

    private void BuildTemple()
    {
        // These are the heights of the title and rule templates, which have to be taken off again.
        // Title turns a height on the screen into one inside the title template: the foot at -20
        // becomes -20 - 355 + 246 = -129.
        const float titleRoot = 355, ruleRoot = 195;
        float Title(float y) => y - titleRoot - Reels4.Y;

        // The flames are the same drawing at phases 0, 1/3 and 2/3, in the order in which the clip
        // brings them up.
        Figure(Prefix + "animation__bowl_fire", Acts(
            FireClips,
            [.. ((string[])["one", "two", "three"]).Index().Select(flame =>
                (flame.Item, Sprite(Texture($"flame_{flame.Index}"), 60, 84, canvas =>
                    Vapour.DrawFlames(canvas, SKRect.Create(60, 84), Masonry.Ember, flame.Index / 3f))))],
            "bowl_fire:burn"));
        // The resting pearl takes a name in the pattern of the fireball frames below, and is drawn
        // without a share.
        var pearl = Sprite(Texture("fireball_00"), 150, 150, canvas => Pearl.Draw(canvas, SKRect.Create(150, 150)));
        Frames("fireball", Texture("fireball_{0}"), 20, 150, 150,
            (canvas, share) => Pearl.Draw(canvas, SKRect.Create(150, 150), share));
        Prefab(Node("title").With(
            Temple("temple", Base).At(0, Title(TempleFoot + StepTemple.Size.Height / 2)),
            Fires(Title(TempleFoot)),
            Picture("game_title_wdAni", pearl).At(0, Title(TempleFoot + StepTemple.Door + 8)),
            Picture("sign", Sign(Texture("title"), Base, 448, 82, Base.DrawTitle)).At(0, Title(TempleFoot + 146)))
            .Untouchable());
        // Both plates lie at the same point, -20 + 44 - 195 + 246 = 75, so they would cover each
        // other if shown together. Their numbers are read from the machine's facts, so the text
        // follows the rules of play.
        Prefab(Node("rule").With(
            Rule("4", (int)Facts.Data["highTrigger"]!).At(0, TempleFoot + 44 - ruleRoot - Reels4.Y),
            Rule("5", (int)Facts.Data["series"]!["trigger"]!).At(0, TempleFoot + 44 - ruleRoot - Reels4.Y))
            .Untouchable());

        // The bar's own frame lights up when something arrives.
        var size = new SKSize(500, 92);
        // The rim is 534 by 126 for a plate of 500 by 92, which leaves 17 on each side for the
        // glow.
        var rim = new SKSize(size.Width + 34, size.Height + 34);
        Prefab(Node("win").With(
            Node("Image").With(Picture("Image", Sprite(Texture("win_bar"), size.Width + 32, size.Height + 32, canvas =>
            {
                // The picture is 32 larger than the plate each way, so an inset of 16 centres it.
                // Canvas heights grow downwards but node heights upwards: the words sit near the
                // top, and the label at -13 below the middle.
                var box = SKRect.Create(16, 16, size.Width, size.Height);
                Free.Cabinet.DrawPlate(canvas, box, Material.Ebony);
                Free.PlainWords.Draw(canvas, "WON SO FAR", Shapes.Box(box.MidX, box.Top + 21, 200, 18));
            })).With(Label("Text", "", size.Width - 50, 52, TextStyle.Gold.At(48)).At(0, -13))),
            Node("freespin_winframebase", rim.Width, rim.Height)
                .Has<Engine.Image>(frame =>
                    (frame.Sprite, frame.Color) = (Sprite(Texture("win_glow"), rim.Width, rim.Height, canvas =>
                        FeatureArt.DrawGlowingEdge(canvas, rim, SKColor.Parse("#ff9020"))), Color.White with { A = 0 }))
                .With(Picture("freespin_winframe", Blank("win_frame", rim.Width, rim.Height)))).Untouchable());
        // These have the size of the blank win_frame picture above, which draws nothing itself.
        Frames("freespin_winframe", Texture("win_frame_{0}"), 10, rim.Width, rim.Height, (canvas, share) =>
            FeatureArt.DrawHitFrame(canvas, rim, Material.Gold, share));
    }

    private GameObject FreeTemple()
    {
        // This node hangs in the frame of the reels, so only their height is taken off: -20 + 246
        // = 226.
        float foot = TempleFoot - Reels4.Y;
        return Node("night_temple").With(
            Temple("temple_by_night", Free).At(0, foot + StepTemple.Size.Height / 2),
            Fires(foot),
            Picture("heart", Sprite(Texture("heart"), 130, 130, new Motif((canvas, box) => Pearl.Draw(canvas, box))))
                .At(0, foot + StepTemple.Door + 8),
            Prop("free_rule", 584, 96, (canvas, box) =>
            {
                Free.Cabinet.DrawPlate(canvas, box.Shrink(16), Free.Cabinet.Field);
                Free.PlainWords.Draw(canvas, "EACH PEARL PAYS AT ONCE", Shapes.Box(box.MidX, box.MidY, 460, 32));
            }).At(0, foot + 44),

            // The game puts the win bar here.
            Node("topPos").At(0, foot + 146)).Untouchable();
    }

    /// <summary>
    /// The tint is the only difference between the looks: a blue of alpha 0x78, about 47 percent,
    /// for Free and a fully transparent one otherwise. The name also names the texture, so each
    /// look needs its own.
    /// </summary>
    private GameObject Temple(string name, MachineTheme look) =>
        Picture(name, Sprite(Texture(name), StepTemple.Size.Width, StepTemple.Size.Height, canvas =>
            Layers.Tinted(canvas, SKColor.Parse(look == Free ? "#780a1c48" : "#00000000"),
                () => StepTemple.Draw(canvas, SKRect.Create(StepTemple.Size)))));

    /// <param name="foot">The temple's.</param>
    private static GameObject Fires(float foot) => Node("fires").With([.. StepTemple.Bowls.Select((bowl, index) =>
        Actor($"fire_{index}", Prefix + "animation__bowl_fire", "bowl_fire").At(bowl.X, foot + bowl.Y + 80))]);

    /// <summary>
    /// Laid out from the plate's left edge: the number spans 34 to 74, the pearl 81 to 155, and the
    /// words start at 172. A wider number or pearl would run into its neighbour.
    /// </summary>
    private GameObject Rule(string name, int pearls) => Prop(name, 584, 96, (canvas, box) =>
    {
        var plate = box.Shrink(16);
        Base.Cabinet.DrawPlate(canvas, plate, Base.Cabinet.Field);
        Base.PlainWords.Draw(canvas, $"{pearls}", Shapes.Box(plate.Left + 54, plate.MidY, 40, 42));
        Pearl.Draw(canvas, Shapes.Box(plate.Left + 118, plate.MidY - 6, 74, 84));
        Base.PlainWords.Draw(canvas, "OR MORE START THE RESPINS",
            new SKRect(plate.Left + 172, plate.MidY - 13, plate.Right - 20, plate.MidY + 13));
    });

    /// <summary>
    /// An empty picture still gives its node a sprite of the right size.
    /// </summary>
    private Sprite Blank(string name, float width, float height) =>
        Sprite(Texture("blank_" + name), width, height, _ => { });
}
