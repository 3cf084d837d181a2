/*
 * Builds a package with a ten-frame hit light, three particle effects and a set of sounds, then
 * writes a JSON list that leads from each sound's short name to its asset. The names share one
 * prefix.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.RaviduDudi;

/// <summary>The frame, the effects and the sounds that a machine of the family gets unless it brings its own.</summary>
internal sealed class BaseRaviduDudi() : Package("BaseRaviduDudi")
{
    private const string Prefix = "rovav__baseravidududi__";

    /// <summary>
    /// Name goes into the asset's name and the JSON list; Sound picks what is played.
    /// </summary>
    private static readonly (string Name, string Sound)[] Sounds =
    [
        ("ravidu_dudi_start", "feature-won"), ("respin_start_statement", "feature-over"), ("respin_grand_x2", "rush"),
        ("select_spintimes", "pick"), ("collect_fly", "fly"), ("collect_win", "prize-arrive"),
        ("jackpot_win", "upgrade"),
    ];

    protected override void Build()
    {
        var cell = new SKSize(172, 144);
        Frames("light_20", Prefix + "animation__light_20__light_{0}", 10, cell.Width, cell.Height, (canvas, share) =>
            FeatureArt.DrawHitFrame(canvas, cell, Material.Gold, share));
        Effect(Prefix + "particle__click", Burst("#ffe070"));
        Effect(Prefix + "particle__collect_line", Glitter(50, 50, 120));
        Effect(Prefix + "particle__collect_win", Burst("#ffe070", 16));
        // Sound is called while the list is built, and the name it returns becomes the path.
        Json(PackageLabel + "__sounds", Sounds
            .Select(each => new { name = each.Name, path = Sound($"{Prefix}sounds__{each.Name}", each.Sound).Name })
            .ToArray());
    }
}
