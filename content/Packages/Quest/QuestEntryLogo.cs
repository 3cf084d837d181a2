using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Quest;

/// <summary>The quest's picture in a machine's side bar, whose own package has it.</summary>
internal sealed class QuestEntryLogo() : Package("ThemeBase")
{
    protected override void Build() => Sprite("logo_03", 108, 100, canvas =>
    {
        var ring = Shapes.Box(54, 46, 74, 74);
        Piece.DrawBall(canvas, ring.Center(), 32, Material.Aqua);
        IsleStyle.DrawRing(canvas, ring, 11);
        Sticker.DrawIcon(canvas, "sailboat", ring.Shrink(12), SKColors.White);
        IsleStyle.Heading.Draw(canvas, "QUEST", Shapes.Box(54, 79, 94, 21));
    });
}
