using Rovav.Server.Machines;

namespace Rovav.Play.Tests;

/// <summary>The released machines; or only the one that the variable MACHINE names, released or not.</summary>
internal static class PlayedMachines
{
    private static readonly MachineCatalogue Catalogue = new(withUnreleased: true);

    private static readonly string? Only =
        Environment.GetEnvironmentVariable("MACHINE") is { Length: > 0 } name ? name : null;

    public static bool IsOne => Only is not null;

    public static IReadOnlyList<string> Names { get; } = Only is null ? [.. new MachineCatalogue().Names] : [Only];

    /// <summary>The play tool's option for a slow computer.</summary>
    public static string[] SlowIf(bool isSlow) => isSlow ? ["--slow"] : [];

    public static IEnumerable<Wish> GetWishes(string name) =>
        Catalogue.Find(name)?.Wishes ?? throw new KeyNotFoundException($"There is no machine {name}.");
}
