using Rovav.Content.Kit;
using Rovav.Content.Packages.Collection;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.DailyLoginBonus;

/// <summary>What the calendar and the popup that pays its rewards share.</summary>
internal abstract class GiftPackage() : Package("DailyLoginBonus")
{
    /// <summary>A card's stars; the game chooses their metal.</summary>
    protected GameObject Stars(GameObject card, string folder)
    {
        Material[] metals = [Material.Gold, Material.Silver, Material.Bronze];
        for (int metal = 1; metal <= metals.Length; metal++)
        {
            var material = metals[metal - 1];
            Sprite($"{folder}texture__star_{metal}", 20, 20, canvas =>
            {
                using var star = Shapes.FromSvg(Shapes.Star, new SKRect(2, 1, 18, 17));
                Solid.Draw(canvas, star, new SolidStyle(material) { Bevel = 3, OutlineWidth = 1.5f });
            });
        }
        var group = Node("star_group", 100, 20).At(0, -30);
        for (int index = 0; index < 5; index++)
        {
            group.With(Node($"star_{index}", 20, 20).Has<Image>().At((index - 2) * 17, 0));
        }
        return card.With(group);
    }

    /// <summary>A pack of the collection's cards, in the place of an icon of this size.</summary>
    protected Sprite CardPack(string key, float size, bool isTop = false) => Sprite(key, size, size, canvas =>
        CardArt.DrawClosedPack(canvas, Shapes.Box(size / 2, size * .46f, size * .66f, size * .88f), isTop));
}
