/*
 * Makes the sprites that dress the lobby's big icons: one gold frame for each entry of Borders,
 * set with that entry's two materials, and a small word tag where the entry has a name. Build does
 * it in one pass over the table, so an entry added there needs no other code.
 */
using Rovav.Content.Kit;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Icon;

/// <summary>The frames and tags of the big icons at the front of the lobby's list.</summary>
internal sealed class Posters() : Package("Icon")
{
    internal static readonly SKSize Size = new(264, 488);
    internal static readonly SKSize Logo = new(236, 132);

    /// <summary>By a machine's tag.</summary>
    private static readonly (string Tag, Material Enamel, Material Stone)[] Borders =
    [
        ("", Material.Violet, Material.Aqua),
        ("hot", Material.Ruby, Material.Emerald),
        ("new", Material.Emerald, Material.Ruby),
    ];

    protected override void Build()
    {
        foreach (var (tag, enamel, stone) in Borders)
        {
            Sprite("symbol__big_frame_" + tag, Size.Width, Size.Height, canvas => Frame.Draw(
                canvas,
                new SKRect(7, 6, Size.Width - 7, Size.Height - 12),
                new FrameStyle(Material.Gold, enamel, stone) { Width = 20, LampSpacing = 26 }));
            // The entry with the empty tag gets a frame only, since it has no word to show.
            if (tag.Length > 0)
            {
                Sprite("symbol__big_tag_" + tag, 118, 48, canvas =>
                    FaceArt.DrawTag(canvas, new SKSize(118, 48), tag.ToUpperInvariant(), enamel));
            }
        }
    }
}
