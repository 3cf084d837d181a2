using Rovav.Content.Animation;
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.RudedazOvezovure;

/// <summary>One of the three potions, with the monster that sleeps in it.</summary>
/// <param name="Name">Its colour in the names of animations and effects.</param>
/// <param name="FullName">The same for the effects of a full jar.</param>
/// <param name="Light">The colour of its glow.</param>
/// <param name="Jar">The name of its jar.</param>
/// <param name="Panel">The name of the panel that announces its feature.</param>
internal sealed record Brew(
    string Name, string FullName, Material Color, string Light, Func<Limb[]> Monster, string Jar, string Panel,
    string Word, string Promise)
{
    public static readonly Brew Blue = new(
        "lan", "lan", Material.Sapphire, "#30b0ff", Monsters.Werewolf, "Wolf_Jar", "expand_reel_start", "TALL REELS",
        "SIX ROWS, 75 LINES");

    public static readonly Brew Pink = new(
        "fen", "zi", Material.Rose, "#ff40b8", Monsters.Bride, "Zombie_bride_jar", "random_wilds_start", "MORE WILDS",
        "WILDS RAIN DOWN");

    public static readonly Brew Green = new(
        "lv", "lv", Material.Emerald, "#60ff40", Monsters.Ogre, "Ogre_jar", "multiplier_wilds_start", "DOUBLE WILDS",
        "WILDS PAY TWICE");

    /// <summary>From left to right on the shelf.</summary>
    public static readonly Brew[] All = [Blue, Pink, Green];

    public SKColor Glow => SKColor.Parse(Light);
}
