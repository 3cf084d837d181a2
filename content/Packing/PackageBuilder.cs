/*
 * Finds the package classes by reflection, lets them declare their entries, and writes package
 * files, resources and an index. Build keeps a fixed order: Declare collects the entries,
 * MakeMissing runs the slow work in parallel, RefuseSharedKeys can stop the build before any
 * package is written, and Write then turns each PackageEntries into a file. What the new build
 * doesn't name is deleted before the index is written.
 */
using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text.Json;
using Rovav.Content.Art;
using Rovav.Engine;

namespace Rovav.Content.Packing;

/// <summary>Builds all packages into out/, where the server and the client find them.</summary>
internal sealed class PackageBuilder(EntryCache cache)
{
    private static readonly string Output = ProjectFolder.At("out");
    private static readonly string Packages = ProjectFolder.At("out", "packages");
    private static readonly string Resources = ProjectFolder.At("out", "resources");

    /// <summary>What all packages declare; nothing is drawn yet.</summary>
    public IReadOnlyList<PackageEntries> Declare()
    {
        // The other packages get this one as their shared package, to leave out animators that it
        // already has.
        var builtIn = new PackageEntries(Assets.BuiltInLabel, cache);
        var packages = new Dictionary<string, PackageEntries> { [builtIn.Label] = builtIn };
        Package[] classes = [.. FindClasses()];

        // This takes longer than all the rest, and the classes must be built one after another.
        classes.AsParallel().ForAll(package => package.HashSources());
        foreach (var package in classes)
        {
            if (!packages.TryGetValue(package.PackageLabel, out var entries))
            {
                packages[package.PackageLabel] = entries = new PackageEntries(package.PackageLabel, cache);
            }
            package.BuildInto(entries, entries == builtIn ? null : builtIn);
        }
        // Only now, as several classes may add animations to one label, and one class that wants
        // the table is enough.
        foreach (var entries in packages.Values.Where(
            entries => entries.HasAnimationTable && entries.Animations.Count > 0))
        {
            byte[] table = JsonSerializer.SerializeToUtf8Bytes(
                entries.Animations.Select(animation => new { name = animation.Key, path = animation.Value }));
            entries.Add(entries.Label + "__animation", AssetKind.Text, () => table);
        }
        return [.. packages.Values];
    }

    public void Build()
    {
        Directory.CreateDirectory(Packages);
        var declared = Declare();
        MakeMissing(declared);
        // Before the first write to the output, so that a clash leaves the last build's packages
        // and index in place.
        RefuseSharedKeys(declared);
        // Settled once before the parallel writing, so that all machine files share one key.
        string key = MachineFiles.SettleKey(Output);
        // AsOrdered keeps the index in the order of declaration, whichever package is finished
        // first.
        PackageInfo[] packages = [.. declared.AsParallel().AsOrdered().Select(package => Write(package, key))];
        // The old index.json isn't among these names either, so it goes too, and there is none
        // until the new one is written.
        foreach (string file in Directory.GetFiles(Packages).Except(packages.Select(PathOf)))
        {
            File.Delete(file);
        }
        RemoveOldResources(declared);

        // Last, as its date tells the build that everything is there.
        AtomicFile.Write(Path.Combine(Packages, "index.json"), PackageInfo.Write(packages));
        cache.RemoveOld();
    }

    /// <summary>
    /// The built-in classes come first, so that their entries are there when others look for them.
    /// The ordinal order of names makes the result independent of reflection and culture; it
    /// matters because the first class to declare a key keeps it. Each class needs a constructor
    /// without parameters.
    /// </summary>
    private static IEnumerable<Package> FindClasses() => typeof(Package).Assembly.GetTypes()
        .Where(type => type.IsSubclassOf(typeof(Package)) && !type.IsAbstract)
        .Select(type => (Package)Activator.CreateInstance(type)!)
        .OrderByDescending(package => package.PackageLabel == Assets.BuiltInLabel)
        .ThenBy(package => package.GetType().FullName, StringComparer.Ordinal);

    /// <summary>
    /// Entries of the same source are made once, under the label of the first package that has
    /// them. Eight processors give 8 * 5 / 4 = 10 workers; 512 is the most that PLINQ accepts.
    /// </summary>
    private static void MakeMissing(IReadOnlyList<PackageEntries> packages)
    {
        var missing = packages.SelectMany(package => package.Missing, (package, entry) => (package.Label, entry))
            .DistinctBy(work => work.entry.Source)
            .ToList();
        if (missing.Count == 0)
        {
            return;
        }
        string[] labels = [.. missing.Select(work => work.Label).Distinct()];
        Console.WriteLine(
            $"content: making {missing.Count} pictures and sounds for " +
            (labels.Length > 6 ? $"{labels.Length} packages" : string.Join(", ", labels)));
        var progress = new BuildProgress(missing.Count, Console.Out);

        // One at a time, since a song takes a hundred times as long as a button. Some always wait for Node.js or the disk.
        Partitioner.Create(missing, EnumerablePartitionerOptions.NoBuffering).AsParallel()
            .WithDegreeOfParallelism(Math.Min(Environment.ProcessorCount * 5 / 4, 512)).ForAll(work =>
            {
                // The bytes are dropped here; Write asks for them again.
                Make(work.entry.Key, work.entry.Make);
                progress.Advance(work.Label);
            });
    }

    /// <summary>
    /// The game finds a key in whichever package is open, so it must mean one thing. Classes may share a picture that the
    /// same code draws.
    /// </summary>
    internal static void RefuseSharedKeys(IEnumerable<PackageEntries> packages)
    {
        // Grouped by kind as well, since a figure and its template rightly share a key.
        foreach (var entries in packages.SelectMany(package => package.Entries.Concat(package.Repeated))
            .GroupBy(entry => (entry.Key, entry.Kind)))
        {
            // Comparing each with the first is enough: if A and B agree but C differs, A and C are
            // named. A key that occurs once isn't made here.
            var first = entries.First();
            if (entries.Skip(1).FirstOrDefault(other => !first.Make().AsSpan().SequenceEqual(other.Make())) is { } rival)
            {
                throw new InvalidOperationException(
                    $"{first.Writer} and {rival.Writer} both write {first.Key}, each something else: take another key.");
            }
        }
    }

    private static PackageInfo Write(PackageEntries package, string machineFileKey)
    {
        // For a machine's package KeyOf renames the keys: "ZedaZazovar__animation" becomes
        // "rovav__zedazazovar__animation".
        PackedAsset[] assets =
        [
            .. package.Entries.Select(entry =>
                new PackedAsset(MachineFiles.KeyOf(package.Label, entry.Key), entry.Kind, Make(entry.Key, entry.Make))),
        ];
        byte[] bytes = PackageFile.Write(assets);
        string hash = Convert.ToHexStringLower(SHA256.HashData(bytes));
        // The name carries the start of the content's hash, so changed content gets a new file
        // name, and a file that exists already needn't be written again.
        string name = $"{package.Label.ToLowerInvariant()}-{hash[..12]}{PackageFile.Extension}";
        var info = new PackageInfo(
            package.Label, name, bytes.Length, hash, [.. assets.Select(asset => asset.Key).Distinct()]);
        if (!File.Exists(PathOf(info)))
        {
            AtomicFile.Write(PathOf(info), bytes);
        }
        // Outside the condition above, since the key may have changed while the package did not.
        MachineFiles.Write(Output, package.Label, bytes, machineFileKey);
        WriteResources(package);
        return info;
    }

    private static void WriteResources(PackageEntries package)
    {
        foreach (var (path, make) in package.Resources)
        {
            AtomicFile.Write(Path.Combine(Resources, path), Make(path, make));
        }
    }

    /// <summary>Such as the loading screen of a machine that is no longer there.</summary>
    private static void RemoveOldResources(IEnumerable<PackageEntries> packages)
    {
        // Full paths, to compare with those that Directory.GetFiles lists. Machine files are
        // spared below, because MachineFiles writes them and no package lists them as a resource.
        var current = packages.SelectMany(package => package.Resources.Keys)
            .Select(path => Path.GetFullPath(path, Resources))
            .ToHashSet();
        foreach (string file in Directory.GetFiles(Resources, "*", SearchOption.AllDirectories)
            .Where(file => !current.Contains(file) && !file.EndsWith(MachineFiles.Extension, StringComparison.Ordinal)))
        {
            File.Delete(file);
        }
    }

    private static string PathOf(PackageInfo package) => Path.Combine(Packages, package.File);

    /// <summary>
    /// Puts the key or path before the message, since an error from a parallel drawing wouldn't
    /// tell which entry failed; the first exception stays inside.
    /// </summary>
    private static byte[] Make(string key, Func<byte[]> make)
    {
        try
        {
            return make();
        }
        catch (Exception error)
        {
            throw new InvalidOperationException($"{key}: {error.Message}", error);
        }
    }
}
