using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.ZarudArevov2;

/// <summary>
/// Wooded mountains in the mist, with older temples on them. High windows also show the ferns below the reels.
/// </summary>
internal static class Highlands
{
    /// <param name="mist">The colour of the air, which whitens what is far away.</param>
    /// <param name="wood">Of the trees nearby.</param>
    public static Scenery Paint(Scenery sky, string mist, string wood)
    {
        string Air(string opacity) => $"#{opacity}{mist[1..]}";
        string Between(float share) => Colors.Mix(SKColor.Parse(wood), SKColor.Parse(mist), share).ToString();
        return sky
            .Clouds(.02f, .36f, Air("90"))
            .Blurred(2, far => far.Mountains(.46f, .34f, 4, Between(.75f), Between(.55f)).Haze(.42f, .16f, Air("a0")))
            .Blurred(1, far => far
                .Outline("mayan-pyramid", .12f, .47f, .2f, Between(.5f))
                .Outline("mayan-pyramid", .9f, .455f, .26f, Between(.45f))
                .Hills(.475f, .05f, 2, Between(.42f), Between(.3f))
                .Haze(.47f, .07f, Air("70")))
            .Row(.52f, .2f, Between(.2f), "palm-tree", "pine-tree", "oak")
            .Haze(.53f, .05f, Air("48"))
            .Hills(.53f, .03f, 6, Between(.12f), wood)
            .Row(.895f, .13f, Between(.22f), "fern", "agave", "high-grass")
            .Row(.92f, .12f, Between(.1f), "high-grass", "fern")
            .Vignette("#70000000");
    }
}
