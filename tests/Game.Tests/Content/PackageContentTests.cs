/*
 * Checks the built packages as a whole: that their entries load without a missing resource, and
 * that landing animations are visible from their first moment. LoadPackages must run first in a
 * test, since it fills the list that the queries read and registers the packages with Assets.
 * Dispose releases them again by label.
 */
using System.Text.Json.Nodes;
using Rovav.Engine;
using VELKRovav;

namespace Rovav.Game.Tests.Content;

public sealed class PackageContentTests : GameTest
{
    private readonly List<PackageFile> _packages = [];

    public override void Dispose()
    {
        _packages.ForEach(package => Assets.Release(package.Label));
        base.Dispose();
    }

    /// <summary>
    /// Templates, figures and effects name their pictures, fonts and sounds by key; each must be there.
    /// </summary>
    [Fact]
    public void Everything_in_the_packages_finds_what_it_is_made_of()
    {
        var missing = new List<string>();
        // Listens before loading, so that a resource missed during the load is reported too.
        Log.ResourceMissing += missing.Add;
        try
        {
            LoadPackages();

            Assert.NotEmpty(_packages);
            foreach (var package in _packages)
            {
                // Fetching an entry builds it, and whatever it can't find is gathered in the list
                // through the event. A null entry fails here, a missing part in the check below.
                Assert.All(package.Entries, entry => Assert.NotNull(package.Get(entry.Key, entry.Type)));
            }
            Assert.Empty(missing);
        }
        finally
        {
            // The event is static, so the handler must go even after a failure. A second method
            // group on the same list equals the first, which is why this removes it.
            Log.ResourceMissing -= missing.Add;
        }
    }
    /// <summary>
    /// It plays in place of a symbol that stands on its reel already, which would vanish for a moment.
    /// </summary>
    [Fact]
    public void A_landing_animation_begins_in_sight()
    {
        LoadPackages();
        // Symbols without a landing animation have null or an empty name and are dropped; the set
        // merges names that several symbols share.
        var landings = GetSymbolTables()
            .SelectMany(table => JsonNode.Parse(table)!.AsArray())
            .Select(symbol => (string?)symbol!["appear_animation"])
            .Where(name => !string.IsNullOrEmpty(name))
            .ToHashSet();
        // The query is lazy and runs again for each assertion below, so the packages must stay
        // loaded until the end.
        var played =
            from package in _packages
            from entry in package.Entries
            where entry.Type == typeof(FigureData)
            let figure = (FigureData)package.Get(entry.Key, entry.Type)!
            from animation in figure.Animations.Values
            where landings.Contains(animation.Name)
            select (figure, animation);

        Assert.NotEmpty(played);
        // Three moments cover the first tenth of a second. The message names figure and animation,
        // as a bare number wouldn't tell which one to mend.
        Assert.All(played, each => Assert.All((float[])[0, .05f, .1f], seconds =>
            Assert.True(
                GetShown(each.figure, each.animation, seconds) > .3f,
                $"{each.figure.Name} {each.animation.Name} shows nothing after {seconds} seconds")));
    }

    private void LoadPackages()
    {
        string folder = Path.Combine(BuiltContent.Folder, "packages");
        foreach (var info in PackageInfo.Read(File.ReadAllBytes(Path.Combine(folder, "index.json"))))
        {
            // The package is kept as well as registered, because the tests walk its entries and
            // Dispose needs its label.
            var package = PackageFile.Read(info.Label, File.ReadAllBytes(Path.Combine(folder, info.File)));
            _packages.Add(package);
            Assets.Add(package);
        }
    }

    /// <summary>Some machines bring theirs in a package, others have it in their code.</summary>
    private IEnumerable<string> GetSymbolTables() =>
    [
        .. from package in _packages
            from entry in package.Entries
            where entry.Type == typeof(TextAsset) && entry.Key.EndsWith("__symbol", StringComparison.Ordinal)
            select ((TextAsset)package.Get(entry.Key, entry.Type)!).Value,
        .. typeof(ThemeConfigData).Assembly.GetTypes()
            .Where(type => type.IsSubclassOf(typeof(ThemeConfigData)) && type != typeof(LinkThemeConfigData))
            .Select(type => ((ThemeConfigData)Activator.CreateInstance(type)!).GetSymbolConfig()),
    ];

    /// <summary>How much of its largest part is seen, from 0 to 1 at its usual size.</summary>
    private static float GetShown(FigureData figure, FigureAnimation animation, float seconds) => animation.Motions
        .Where(motion => !figure.Parts[motion.Part].AddsLight)
        .Max(motion =>
        {
            // Curves run over the animation's whole length, so the time is passed as a fraction of
            // it: .1 seconds of a 2-second animation is .05. A property without a curve counts as
            // 1. With alpha .5 and both scales .8 the result is .32, just above the test's limit;
            // Abs lets a mirrored part count as seen.
            float At(int property) => motion.Curves[property]?.At(seconds / animation.Seconds) ?? 1;
            return At(FigureMotion.Alpha) * MathF.Abs(At(FigureMotion.ScaleX) * At(FigureMotion.ScaleY));
        });
}
