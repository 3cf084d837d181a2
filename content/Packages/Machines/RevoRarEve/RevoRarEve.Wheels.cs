/*
 * Builds, for each element, a screen with the big wheel and the small multiplier wheel, and a lock
 * to lay over a segment. BuildWheels makes the lamp frames that both elements share, then paints
 * the land and hangs BigWheel and SmallWheel on it. The discs are nodes apart from their rims,
 * pointers and lights, so a disc can turn while the rest stands still. Children are listed from
 * back to front. The segment counts 16 and 8 are written out here and have to match the tables in
 * Wheels.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.RevoRarEve;

// The fire and the ice wheel, each a screen of its own.
internal sealed partial class RevoRarEve
{
    /// <summary>
    /// Both the pictures and the lights over them are measured from these radii, as are the places
    /// of the pointers.
    /// </summary>
    private const float BigRadius = 272;
    private const float SmallRadius = 124;
    /// <summary>
    /// Used for the balls on the rim and for the lit frames alike. ChasingLamps lights every third
    /// one, so both counts should remain multiples of three.
    /// </summary>
    private const int BigLamps = 24;
    private const int SmallLamps = 12;

    private void BuildWheels()
    {
        ChasingLamps("wheel_frame", BigRadius, BigLamps);
        ChasingLamps("bottom_frame_light", SmallRadius, SmallLamps);
        foreach (var element in Element.Both)
        {
            string keys = $"{Prefix}frames__{element.Name}_spin_{{0}}";
            Frames(element.IsFire ? "spin_red" : "spin_blue", keys, 20, 210, 210, (canvas, share) =>
            {
                // The ring spreads twice in a pass and fades as it grows: at a share of .25 it is
                // halfway, with a radius of 82 and half its strength.
                using var ring = Shapes.Circle(new SKPoint(105, 105), 72 + 20 * (share * 2 % 1));
                Layers.Faded(canvas, 1 - share * 2 % 1, () => Neon.Draw(canvas, ring, element.Glow, 4));
            });

            // The game turns a lock by 45 degrees less than its segment.
            Prefab(Node(element.Name + "_wheel_lock").With(Node("segment").Turned(45).With(
                Prop(element.Name + "_lock", 112, BigRadius, DrawLock).At(0, BigRadius / 2))));

            // The land fills the whole screen and is the root that the wheels hang on.
            var land = Sprite(Texture(element.Name + "_land"), Layout.Screen.Width, Layout.Screen.Height, canvas =>
                RevoRarEveLook.LandOf(element)(new Scenery(canvas, Layout.Screen)));
            var screen = Picture(element.Name + "_wheel", land).Layer(WheelOrder).With(Node("bg").With(
                Node("left").At(-20, -26).With(BigWheel(element)),
                Node("right").At(474, 0).With(SmallWheel(element).At(0, -130))));
            screen.Get<Canvas>()!.HidesBackdrop = true;
            Prefab(screen);
        }
    }

    private static void DrawLock(SKCanvas canvas, SKRect box)
    {
        // The hub is the middle of the lower edge, and the angles are those of one of 16 segments
        // centred on the top. At a radius of 272 the slice is about 106 wide, which fits the 112
        // of the picture. BuildWheels raises the picture by half its height, which brings the hub
        // to the node's origin, so turning the node swings the lock round the wheel.
        using var segment = Shapes.Slice(new SKPoint(box.MidX, box.Bottom), box.Height, -101.25f, 22.5f);
        using var shade = Paints.Fill(SKColors.Black.Fade(.58f));
        canvas.DrawPath(segment, shade);
        // .325 from the top is .675 from the hub, where DrawDisc puts the element's sign, so the
        // padlock covers it.
        Ornament.Draw(canvas, "padlock", Shapes.Box(box.MidX, box.Height * .325f, 44, 50), Material.Silver);
    }

    /// <summary>
    /// Rounds half the size and then doubles it, so the result is even and the centre falls on a
    /// whole number: 272 at 1.01 gives 275 and so 550.
    /// </summary>
    private static float SizeOf(float radius, float factor) => 2 * MathF.Round(radius * factor);

    /// <summary>Three pictures take turns, six times in a pass.</summary>
    private void ChasingLamps(string name, float radius, int lamps)
    {
        float size = SizeOf(radius + 40, 1);
        // Each picture lights the lamps one place further on than the picture before it.
        string[] phases = [.. Enumerable.Range(0, 3).Select(phase =>
            Sprite($"{Prefix}frames__{name}_{phase}", size, size, canvas =>
            Wheels.DrawLitLamps(canvas, new SKPoint(size / 2, size / 2), radius, lamps, phase)).Name)];
        // The names are repeated, not the pictures: 18 frames run on three sprites.
        NameFrames(name, [.. Enumerable.Repeat(phases, 6).SelectMany(keys => keys)]);
    }

    /// <summary>
    /// The name serves for the node and, with the element before it, for the texture, so it has to
    /// be different for each piece of an element. The box given to draw starts at zero.
    /// </summary>
    private GameObject Piece(Element element, string name, float width, float height, Action<SKCanvas, SKRect> draw) =>
        Picture(name, Sprite(Texture($"{element.Name}_{name}"), width, height, canvas =>
            draw(canvas, SKRect.Create(width, height))))
            .Untouchable();

    private GameObject Round(Element element, string name, float size, Action<SKCanvas, SKPoint> draw) =>
        Piece(element, name, size, size, (canvas, box) => draw(canvas, box.Center()));

    /// <summary>
    /// The white glow is drawn second and reaches two thirds as far, which leaves the element's
    /// colour as a fringe.
    /// </summary>
    private GameObject Halo(Element element, string name, float size) => Round(element, name, size, (canvas, center) =>
    {
        Rays.DrawGlow(canvas, center, size / 2, element.Glow);
        Rays.DrawGlow(canvas, center, size / 3, SKColors.White);
    });

    private GameObject Sparks(Element element, string name, int count) =>
        EffectNode(name, $"{Prefix}particles__{element.Name}_{name}", Burst(element.Light, count)).Hidden();

    /// <summary>Light that pulses on the segment under the pointer for as long as the wheel rests there.</summary>
    private GameObject Landing(Element element, string name, float radius, int segments)
    {
        // Room on all sides for the neon, which spreads past the segment's outline.
        const float glow = 50;
        float degrees = 360f / segments, hub = radius * .3f;
        // The sine gives half the segment's chord: about 53 for 272 and 16 segments, and with the
        // glow added the picture is 206 wide.
        float width = SizeOf(radius * MathF.Sin(MathF.PI / segments) + glow, 1);
        var light = Sprite(Texture($"{element.Name}_{name}"), width, radius + 2 * glow, canvas =>
        {
            var center = new SKPoint(width / 2, radius + glow);
            using var slice = Shapes.Slice(center, radius - 3, -90 - degrees / 2, degrees);
            using var middle = Shapes.Circle(center, hub);
            // Takes the hub out of the slice, so the outline ends where the middle of the wheel
            // begins.
            using var segment = slice.Op(middle, SKPathOp.Difference);
            Neon.Draw(canvas, segment, SKColor.Parse("#30f070"), 7);
        });
        // The colours begin and end faint with four bright steps between, so the single particle
        // pulses four times in its life. In the picture the hub lies half a radius below the
        // middle, and moving the node up by as much puts it back on the wheel's centre.
        var faint = Engine.Color.White with { A = .35f };
        return EffectNode(name, $"{Prefix}particles__{element.Name}_{name}", new ParticleData("segment")
        {
            Sprite = light,
            AddsLight = false,
            Bursts = [new(0, 1)],
            Life = new(3),
            ColorOverLife = [.. Enumerable.Range(0, 9).Select(step => step % 2 == 0 ? faint : Engine.Color.White)],
        }).At(0, radius / 2).Hidden();
    }

    /// <summary>
    /// The rim comes after the disc and covers its edge, and the pointer after both. The pointer,
    /// its halo and the winning sparks share one place, 26 above the disc's edge.
    /// </summary>
    private GameObject BigWheel(Element element) => Node("wheel").With(
        Actor("bird", Bird.KeyOf(element), "hover").Scaled(.7f).At(-474, -70),
        Piece(element, "big_wheel_title_bg", 340, 260, (canvas, box) =>
        {
            using var glow = Paints.Soft(element.Glow, 26);
            canvas.DrawOval(box.Shrink(60), glow);
        }).At(-450, 250),
        Piece(element, "title", 280, 170, (canvas, box) =>
        {
            element.Letters.DrawByInk(canvas, element.Word, Shapes.Box(box.MidX, 50, 240, 72));
            element.Letters.DrawByInk(canvas, "WHEEL", Shapes.Box(box.MidX, 126, 240, 56));
        }).At(-450, 250),
        Round(element, "wheel_rotation", SizeOf(BigRadius, 1.01f), (canvas, center) =>
            Wheels.DrawDisc(canvas, element, center, BigRadius)),
        Round(element, "rim", SizeOf(BigRadius, 1.28f), (canvas, center) =>
            Wheels.DrawRim(canvas, element, center, BigRadius, BigLamps)),
        LightSpot("wheel_frame_light"),
        Landing(element, "wheel_win_00", BigRadius, 16),
        Halo(element, "wheel_point_light", 130).At(0, BigRadius + 26),
        Piece(element, "pointer", 72, 96, (canvas, box) =>
            Wheels.DrawPointer(canvas, element, box.Shrink(12))).At(0, BigRadius + 26),
        Halo(element, "spin_light", 200).Hidden(),
        SpinButton(element),
        Sparks(element, "wheel_win", 90).At(0, BigRadius + 26));

    /// <summary>The caption is a green cap on the hub. The game takes it off while the wheel turns.</summary>
    private GameObject SpinButton(Element element) =>
        Round(element, "wheel_spin", 200, (canvas, center) => element.DrawOrb(canvas, center, 96))
        .Has<Engine.Button>()
        .With(
            LightSpot("wheel_spin_light"),
            Round(element, "spin_fnt", 164, (canvas, center) =>
            {
                // The cap has a radius of 72 on an orb of 96, so a band of the orb shows around
                // it. As a child of its own it can be hidden and leave the orb in place.
                Plaque.DrawGlossy(canvas, Shapes.Square(center, 72), Cuts.Oval, element.Metal, 9, Material.Emerald);
                Theme.PlainWords.DrawByInk(canvas, "SPIN", Shapes.Box(center.X, center.Y, 100, 40));
            }),
            Sparks(element, "spin_click", 40))
        .Untouchable(exceptItself: true);

    private GameObject SmallWheel(Element element) => Node("bonus_wheel").With(
        Round(element, "bonus_wheel_rotation", SizeOf(SmallRadius, 1.02f), (canvas, center) =>
            Wheels.DrawMultipliers(canvas, element, center, SmallRadius)),
        Round(element, "bonus_rim", SizeOf(SmallRadius, 1.32f), (canvas, center) =>
        {
            Wheels.DrawRim(canvas, element, center, SmallRadius, SmallLamps);
            // Belongs to the rim's picture, so the hub lies over the disc and doesn't turn with
            // it.
            element.DrawOrb(canvas, center, 46);
        }),
        LightSpot("bonus_wheel_light"),
        Landing(element, "bottom_wheel_win_0", SmallRadius, 8),
        Piece(element, "bonus_pointer", 52, 66, (canvas, box) =>
            Wheels.DrawPointer(canvas, element, box.Shrink(11))).At(0, SmallRadius + 12),
        Piece(element, "bonus_title_bg", 280, 90, (canvas, box) =>
        {
            Plaque.DrawDark(canvas, box.Shrink(12), Cuts.Pointed(18), element.Metal, 5, Material.Violet);
            Theme.PlainWords.DrawByInk(canvas, "MULTIPLIER", SKRect.Inflate(box, -42, -31));
        }).At(0, 210),
        Sparks(element, "bottom_wheel_win", 60));
}
