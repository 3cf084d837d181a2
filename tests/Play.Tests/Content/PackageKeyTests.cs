/*
 * Packs small classes that all write one sprite key and checks when this is refused. Pack builds
 * each class into the entries of its label and then compares the keys of all packages: different
 * pictures must throw, equal ones pass.
 */
using Rovav.Content.Packing;
using Rovav.Content.Packing.Cache;
using SkiaSharp;

namespace Rovav.Play.Tests;

/// <summary>The game finds a key in whichever package is open, so no two classes may mean different things by one.</summary>
public sealed class PackageKeyTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("content-").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    /// <summary>
    /// "Jars" puts both classes into one package and "Sweets" into two; the clash must be told
    /// either way.
    /// </summary>
    [Theory]
    [InlineData("Jars")]
    [InlineData("Sweets")]
    public void Two_classes_that_write_one_key_are_both_named(string label)
    {
        string message = Assert.Throws<InvalidOperationException>(() => Pack(new CookieJar(), new SweetJar(label))).Message;

        Assert.Contains(nameof(CookieJar), message);
        Assert.Contains(nameof(SweetJar), message);
        Assert.Contains("jars__texture__jar", message);
    }

    /// <summary>
    /// Passes if Pack doesn't throw: both classes paint the same brown.
    /// </summary>
    [Fact]
    public void Classes_may_share_what_is_the_same() => Pack(new CookieJar(), new SecondCookieJar());

    private void Pack(params Package[] packages)
    {
        var cache = new EntryCache(_folder);
        // Classes with one label share one PackageEntries. Without Distinct the repeated label
        // would make ToDictionary throw.
        var entries = packages.Select(package => package.PackageLabel).Distinct()
            .ToDictionary(label => label, label => new PackageEntries(label, cache));
        foreach (var package in packages)
        {
            package.BuildInto(entries[package.PackageLabel], shared: null);
        }
        PackageBuilder.RefuseSharedKeys(entries.Values);
    }

    /// <summary>
    /// Key and size are fixed here, so the colour alone decides whether two jars are the same.
    /// </summary>
    private abstract class Jar(string label, SKColor color) : Package(label)
    {
        protected override void Build() =>
            Sprite("jars__texture__jar", 4, 4, canvas => canvas.Clear(color));
    }

    private sealed class CookieJar() : Jar("Jars", SKColors.Brown);

    private sealed class SecondCookieJar() : Jar("Jars", SKColors.Brown);

    private sealed class SweetJar(string label) : Jar(label, SKColors.Pink);
}
