using Rovav.Engine;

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
        Log.ResourceMissing += missing.Add;
        try
        {
            string folder = Path.Combine(BuiltContent.Folder, "packages");
            foreach (var info in PackageInfo.Read(File.ReadAllBytes(Path.Combine(folder, "index.json"))))
            {
                var package = PackageFile.Read(info.Label, File.ReadAllBytes(Path.Combine(folder, info.File)));
                _packages.Add(package);
                Assets.Add(package);
            }

            Assert.NotEmpty(_packages);
            foreach (var package in _packages)
            {
                Assert.All(package.Entries, entry => Assert.NotNull(package.Get(entry.Key, entry.Type)));
            }
            Assert.Empty(missing);
        }
        finally
        {
            Log.ResourceMissing -= missing.Add;
        }
    }
}
