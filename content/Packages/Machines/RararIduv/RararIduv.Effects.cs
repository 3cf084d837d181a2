/*
 * Builds the game objects of the pool: bonus amounts, particle effects and the lines between the
 * cells of a series. BuildPool draws a few small sprites and a number font once, then shares them
 * among the effects. Pooled turns a short name into the full key, while Sparks and Scatter supply
 * the emitters. BuildGridLines is timed against the growing frame of BuildRespinFrame, so the two
 * have to change together.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.RararIduv.RararIduvLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.RararIduv;

// What the game copies out of the scene's pool.
internal sealed partial class RararIduv
{
    /// <summary>
    /// Returns the objects in one list. The names inside are keys, so they have to stay exactly as
    /// they are spelt.
    /// </summary>
    private GameObject[] BuildPool()
    {
        var bubble =
            Sprite(Texture("small_bubble"), 36, 36, canvas => Sweets.DrawBubble(canvas, SKRect.Create(1, 1, 34, 34)));
        var sweet = Sprite(Texture("small_sweet"), 44, 32, canvas =>
            Sweets.DrawBonbon(canvas, new SKPoint(22, 15), 12, Material.Rose, Material.Gold));
        // The swirl has a radius of 15 in a picture of 72, and the rest is room for the glow,
        // which reaches the picture's edge.
        var ball = Sprite(Texture("ball"), 72, 72, canvas =>
        {
            Rays.DrawGlow(canvas, new SKPoint(36, 36), 36, SKColor.Parse("#ffe080"));
            Sweets.DrawSwirl(canvas, new SKPoint(36, 36), 15, Sweets.Rainbow);
        });
        var digits =
            new SolidStyle(Sweets.Sugar) { Bevel = 3, OutlineWidth = 15, OutlineColor = SKColor.Parse("#500828") };
        // One font made at 64 serves both sizes of amount, which set 24 and 68 as their font size.
        var amounts = NumberFont("rovav__rarariduv__font__bonus", new Lettering(Fonts.Lilita, digits), 64);
        return
        [
            Amounts("small", 24),
            Amounts("big", 68),
            BuildGridLines(),
            Pooled("item_bubble_burst", Scatter(bubble, 7, 170), Sparks("#a0e8ff", 5, 200)),
            Pooled("guangqiu_fei2").With(Picture("ball", ball)),
            Pooled("feiqiu", Glitter(50, 50, 40)).With(Picture("ball", ball).Scaled(1.5f)),
            Pooled("collect_bar_drop_burst", Sparks("#ffe060", 5, 110)),
            Pooled("shoujitiao_tishi", Glitter(560, 60, 50), Scatter(sweet, 26, 420, 520)),
            Pooled("spin_chongzhi_zhadian", Sparks("#ffe060", 20, 300)),
            Pooled("paopao_jiesuo", Scatter(bubble, 60, 260, 560), Glitter(560, 70, 16)),
            Pooled("bonus_chufa", Scatter(sweet, 5, 300), Sparks("#ffd040", 10, 300)),
            Pooled("tangguo_bonus_appear_particle", Sparks("#ffd040", 16, 380)),
            Pooled("totalwin", Sparks("#ffe060", 14, 320), Scatter(sweet, 4, 320)),
            Pooled("bangbangtang_sanxuanyi", Sparks("#ffe060", 26, 460), Scatter(sweet, 10, 460)),
            Pooled("paopao_dianji_baozha", Scatter(bubble, 12, 380), Sparks("#ffe060", 12, 380)),
            Pooled("paopao_baozha", Scatter(bubble, 10, 320)),
        ];

        GameObject Amounts(string size, float height) =>
            Node("rovav__rarariduv__prefabs__bonus_text_" + size)
                .Has<Text>(text => (text.Font, text.FontSize) = (amounts, height));
    }

    private GameObject Pooled(string name, params ReadOnlySpan<ParticleData> emitters)
    {
        // The full key is passed on twice to EffectNode. Its spelling is part of the key. Without
        // emitters the effect still exists and can carry a picture, as guangqiu_fei2 does.
        string key = "rovav__rarariduvsceneassest__particle__prefabs__" + name;
        return EffectNode(key, key, emitters);
    }

    /// <summary>The common burst, but one that stays near a small cell.</summary>
    private ParticleData Sparks(string color, int count, float speed)
    {
        var burst = Burst(color, count);
        // The properties are copied one by one and only life and speed are replaced. Whatever else
        // Burst sets is not carried over and has to be added here. A speed of 200 gives sparks
        // between 60 and 200.
        return new(burst.Name)
        {
            Sprite = burst.Sprite,
            Bursts = burst.Bursts,
            Duration = burst.Duration,
            Scale = burst.Scale,
            ScaleOverLife = burst.ScaleOverLife,
            ColorOverLife = burst.ColorOverLife,
            Life = new(.35f, .8f),
            Speed = new(speed * .3f, speed),
        };
    }

    /// <summary>Small things that fly apart once.</summary>
    /// <param name="width">Of the strip that they start from.</param>
    private static ParticleData Scatter(Sprite thing, int count, float speed, float width = 0) => new("things")
    {
        Sprite = thing,
        AddsLight = false,
        Bursts = [new(0, count)],
        Duration = .1f,
        Area = new(width, width / 10),
        IsBox = true,
        Life = new(.5f, 1),
        Speed = new(speed * .4f, speed),
        Gravity = new(0, -260),
        Drag = 1.2f,
        Scale = new(.45f, 1),
        ScaleOverLife = [1, 1, 0],
        ColorOverLife = [Color.White, Color.White],
        Spin = new(-200, 200),
    };

    /// <summary>Threads of icing between the cells of a series, each piped once the frame has grown past it.</summary>
    private GameObject BuildGridLines()
    {
        // A thread's times are shares of these seconds. It stays at zero length until its start,
        // is full .14 later and then holds. A start must not exceed .86; the latest is .82, so
        // that thread is done at .96.
        const float seconds = 3.2f;
        var across = Enumerable.Range(1, 7).Select(row =>
            Thread($"row_line_{row}", Cells.Width, 2, AnimatedProperty.ScaleX,
                row < 4 ? .04f * row : .177f * row - .58f)
                .At(0, (row - 4) * Cell.Height));
        // Half a cell and half a gap to the side of a column's middle is the middle of the gap.
        // These lines span the full eight rows, so they start at .70 to .82, after the last line
        // across has begun.
        var upright = Enumerable.Range(1, 4).Select(column =>
            Thread($"column_line_{column}", 3, 2 * Cells.Height, AnimatedProperty.ScaleY, .66f + .04f * column)
                .At(Cells.ColumnX(column) - (Cell.Width + Cells.Gap) / 2, 0));
        // A faint shade over half of the grown window, as high as the usual four rows.
        var dark = Node("view_Dark", Cells.Width, Cells.Height).At(0, -Cells.Height / 2)
            .Has<Image>(image => image.Color = Color.Parse("#18062030"));
        // The shade comes first, so the threads lie over it. The whole is untouchable and lets
        // input through to what is beneath.
        return Node("line_ani").With(dark, Node("GameObject").With([.. across, .. upright])).Untouchable();

        GameObject Thread(string name, float width, float height, AnimatedProperty length, float start) =>
            Node(name, width, height)
            .Has<Image>(image => image.Color = Color.Parse("#f088c8"))
            .Has<Animator>(animator => animator.Data = Animator(new AnimatorData("rovav__rarariduv__animators__" + name)
            {
                States = [new AnimatorState(
                    "pipe", seconds, new AnimatorMove("", length, (0, 0), (start, 0), (start + .14f, 1), (1, 1)))],
            }));
    }
}
