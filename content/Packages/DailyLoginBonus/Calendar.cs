using System.Numerics;
using Rovav.Content.Kit;
using Rovav.Content.Packages.DailyTasks;
using Rovav.Content.Packages.GameBase;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.DailyLoginBonus;

/// <summary>A week of check-in rewards, and the way to those of the tenth, twentieth and thirtieth day.</summary>
internal sealed class Calendar : GiftPackage
{
    private const string Folder = "dailyloginbonus__";
    private const float BarWidth = 712;

    /// <summary>Two stand side by side in the small days.</summary>
    private const float RewardWidth = 96;

    private const float RewardSize = 82;

    private static readonly SKSize Day = new(206, 152);
    private static readonly SKSize LastDay = new(276, 314);

    protected override void Build()
    {
        var board = Dialog("bg", "DAILY GIFT", 1100, 660, BoardStyle.Violet);
        for (int day = 1; day <= 6; day++)
        {
            board.With(Cell(day, Day).At(-374 + (day - 1) % 3 * 216, day <= 3 ? 178 : 16));
        }
        board.With(
            Cell(7, LastDay).At(318, 97),
            ProgressBar().At(-BarWidth / 2, -138),
            DrawnButton("claim", "collect", 280, 84, Material.Emerald, (canvas, box) =>
                HouseStyle.WhiteText.Draw(canvas, "COLLECT", SKRect.Create(box.MidX - 90, box.MidY - 17, 180, 34)))
                .At(0, -246),
            CloseButton("close_btn").From(1, 1).At(-20, -30));
        Template(Folder + "prefabs__dailyloginbonus", Shade("dailyloginbonus").With(board.At(0, -8)));
        BuildRewards();
        BuildEffects();
    }

    private GameObject Cell(int day, SKSize size)
    {
        bool isLast = day == 7;
        string look = isLast ? "last" : "day";
        var plate = Sprite($"{Folder}texture__{look}", size.Width, size.Height,
            canvas => DrawCell(canvas, size, isLast, isTaken: false));
        var taken = Sprite($"{Folder}texture__{look}_taken", size.Width, size.Height,
            canvas => DrawCell(canvas, size, isLast, isTaken: true));
        float scale = isLast ? 1.5f : 1;
        float apart = isLast ? 62 : 48;
        return Node($"day_{day}", size.Width, size.Height).With(
            Picture("bottom_normal", plate),
            Node("content", size.Width, size.Height).With(
                Node("item_1", 90, 90).Scaled(scale * .84f).At(-apart, -8),
                Node("item_2", 90, 90).Scaled(scale * .84f).At(apart, -8),
                Node("item_3", 90, 90).Scaled(scale).At(0, -3)),
            Picture("bottom_get", taken).With(
                Picture("right_icon", Tick()).At(0, -10)).Hidden(),
            Label("caption", $"DAY {day}", size.Width * .7f, 32, TextStyle.Button.At(isLast ? 34 : 24))
                .From(0, 1).At(0, isLast ? -34 : -24),
            Node("ani_target", size.Width, size.Height)).Untouchable();
    }

    private static void DrawCell(SKCanvas canvas, SKSize size, bool isLast, bool isTaken)
    {
        var bounds = new SKRect(5, 4, size.Width - 5, size.Height - 8);
        var glass = isTaken ? Material.Pearl : isLast ? Material.Ruby : Material.Sapphire;
        Panel.DrawDisplay(canvas, bounds, 18, glass, isTaken ? Material.Silver : Material.Gold);
        if (!isTaken)
        {
            using var window = Shapes.RoundRectangle(bounds.Shrink(5), 14);
            var middle = new SKPoint(size.Width / 2, size.Height * .56f);
            canvas.Save();
            canvas.ClipPath(window, antialias: true);
            Rays.Draw(canvas, middle, size.Width, 18, glass.ColorAt(.6f).Fade(.4f), softness: 2);
            Rays.DrawGlow(canvas, middle, size.Width * .5f, glass.ColorAt(.75f).Fade(.7f));
            canvas.Restore();
        }
    }

    /// <summary>Its pivot is the left end, from where the game measures.</summary>
    private GameObject ProgressBar()
    {
        const float height = 34;
        var fill = Picture("progress", Ui("days_bar", BarWidth, height - 10, canvas =>
            InterfaceArt.DrawProgress(canvas, new SKSize(BarWidth, height - 10), Material.Amber)));
        (fill.Get<Image>()!.Kind, fill.Pivot) = (ImageKind.Filled, new Vector2(0, .5f));
        var group = Node("progress_group", 0, height);
        foreach (int days in (int[])[10, 20, 30])
        {
            group.With(Picture($"box_{days}", Icon(Folder + "texture__box", "wrapped-gift", 76))
                .With(Label("days", $"{days} DAYS", 110, 24, TextStyle.Button.At(20)).At(0, -46))
                .At(BarWidth * days / 30, 8));
        }
        var ground = Display("ground", BarWidth + 10, height);
        ground.Pivot = new Vector2(5 / (BarWidth + 16), .5f);
        return Node("days", 0, height).With(ground, fill, group).Untouchable();
    }

    private void BuildRewards()
    {
        Reward("coins_item", Icon($"{Folder}texture__coins_item", "money-bag", RewardSize));
        Reward("xp_boost_item", Icon($"{Folder}texture__xp_boost_item", "rocket", RewardSize));
        Reward("vip_item", VipTiers.Points);
        foreach (var (name, isTop) in ((string, bool)[])[("normal_card_item", false), ("top_card_item", true)])
        {
            var pack = Stars(Picture(name, CardPack($"{Folder}texture__{name}", 82, isTop)), Folder);
            pack.FindChild("star_group")!.At(0, -46)
                .Has<HorizontalLayout>(row => (row.Spacing, row.ChildAlignment) = (new(-3, 0), TextAlignment.Center));
            Template($"{Folder}prefabs__{name}",
                pack.With(Label("label", "", 104, 24, TextStyle.Gold.At(20)).At(0, -27)));
        }
    }

    private Sprite Tick() =>
        Sprite(Folder + "texture__tick", 96, 84, canvas => DailyTaskStyle.DrawTick(canvas, new SKRect(8, 6, 88, 76)));

    private void Reward(string name, Sprite picture) => Template($"{Folder}prefabs__{name}",
        Picture(name, picture).Sized(RewardSize, RewardSize)
            .With(Label("label", "", RewardWidth, 32, TextStyle.Gold.At(28)).At(0, -42)));

    private void BuildEffects()
    {
        Due("1", Day);
        Due("2", LastDay);
        Figure(Folder + "animation__tick",
            new Act("lingqutexiao_duigou", "picture/appear", Tick()));
        const string particles = Folder + "particles__prefabs__";
        Effect(particles + "shenti", Glitter(BarWidth, 16, 6));
        Effect(particles + "dianji_1", Burst("#80ffb0"));
        Effect(particles + "dianji_2", Burst("#ffd060", 70));
        Effect(particles + "guangqiu", Glitter(40, 40, 50));
        Effect(particles + "jindutiaotou", Glitter(20, 30, 40));
    }

    private void Due(string number, SKSize size)
    {
        var light = Sprite($"{Folder}texture__due_{number}", size.Width + 20, size.Height + 20, canvas =>
        {
            using var glow = Paints.Soften(Paints.Stroke(new SKColor(0xff, 0xe0, 0x70), 9), 5);
            using var line = Paints.Stroke(new SKColor(0xff, 0xf8, 0xd0), 4);
            var bounds = new SKRect(15, 14, size.Width + 5, size.Height + 2);
            canvas.DrawRoundRect(bounds, 18, 18, glow);
            canvas.DrawRoundRect(bounds, 18, 18, line);
        });
        Figure(Folder + "animation__due_" + number,
            new Act("lingqutexiao_loop" + number, "due/wait", light),
            new Act("lingqutexiao_dianji" + number, "due/take", light));
    }
}
