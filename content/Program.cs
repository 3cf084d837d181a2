/*
 * Runs the one command that the arguments name and turns its outcome into the exit code: 0 when it
 * is done, 1 for unknown arguments, for a picture with nothing in it and for expected failures.
 * Commands that draw a picture end in Save, which writes a PNG or reports why there is none.
 * Expected failures may be thrown from anywhere below a command; the catch at the end prints their
 * cause as a single line, while other exceptions pass through.
 */
using System.Reflection;
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Content.Sheets;
using Rovav.Content.Sound;
using Rovav.Engine;

const string usage = """
    dotnet run --project content -- build              all packages, into content/out; the normal build does it too
    dotnet run --project content -- sheet WORD FILE    a picture of all assets whose keys contain a word
    dotnet run --project content -- icons WORD FILE    a picture of the icons and emblems with one of these,words
    dotnet run --project content -- machine NAME FILE  a picture of a machine's games, popups and pay table
    dotnet run --project content -- kit FILE           a picture of the kit's parts, materials and typefaces
    dotnet run --project content -- sound NAME FILE    an effect or a song, such as Lobby/music, as a .wav file
    dotnet run --project content -- icon FOLDER        the files of the program's icon; src/Desktop/Icon has them
    dotnet run --project content -- sounds WORD        length, peak, loudness and seam of the sounds named with a word
    dotnet run --project content -- sounds             the sounds in which an ear or a musician would find a fault
    """;

try
{
    // The patterns match the exact number of arguments and their case, so "sounds" and "sounds
    // WORD" are separate commands and a forgotten file name ends in the usage text.
    switch (args)
    {
        case ["build"]:
            new PackageBuilder(EntryCache.ForUser()).Build();
            return 0;
        case ["sheet", var word, var file]:
            return Sheet(word, file);
        case ["icons", var word, var file]:
            return Save(IconSheet.Draw(word), file, $"No icon or emblem has a name with {word}.");
        case ["machine", var name, var file]:
            return Save(MachineSheet.Draw(name), file, "");
        case ["kit", var file]:
            return Save(KitSheet.Draw(), file, "");
        case ["icon", var folder]:
            ProgramIcon.Write(folder);
            return 0;
        case ["sound", var name, var file]:
            var all = Sounds.All().ToDictionary(sound => sound.Path);
            var found = all.TryGetValue(name, out var sound) ? sound : throw Names.Unknown("sound", name, all.Keys);
            // Rendered straight from the notation, without the compression and the lowered peaks
            // of Sounds.Pack.
            File.WriteAllBytes(file, WavFile.Write(found.Book.Read(found.Name).Render()));
            return 0;
        case ["sounds", var word]:
            Console.WriteLine(SoundReport.Of(word));
            return 0;
        case ["sounds"]:
            Console.WriteLine(SoundReport.OfFaults());
            return 0;
        case ["--help"]:
            Console.WriteLine(usage);
            return 0;
        default:
            Console.Error.WriteLine(usage);
            return 1;
    }
}
catch (Exception error)
    when (Cause(error) is InvalidOperationException or IOException or FormatException or KeyNotFoundException)
{
    // MSBuild recognises this form as an error when a build runs the tool.
    Console.Error.WriteLine($"content: error : {Cause(error).Message}");
    return 1;
}

// Parallel work, reflection and static constructors wrap what went wrong, sometimes in several
// layers. An IOException inside an AggregateException inside a TypeInitializationException comes
// out as the IOException, which the filter above then accepts.
static Exception Cause(Exception error) =>
    error is AggregateException or TargetInvocationException or TypeInitializationException
        ? Cause(error.InnerException!)
        : error;

static int Sheet(string word, string file)
{
    var declared = new PackageBuilder(EntryCache.ForUser()).Declare();
    DeclaredPackage[] packages = [.. declared.Select(all => new DeclaredPackage(all))];
    // Assets may refer to others by key, so every package is registered before the query below,
    // which runs only when the pictures are collected, renders the first.
    foreach (var package in packages)
    {
        Assets.Add(package);
    }
    var assets = packages.SelectMany(package => package.Entries
        .Where(entry => IsWanted(entry.Key))
        .SelectMany(entry => AssetSheet.Render(entry.Key, package.Get(entry.Key, entry.Type)!)));
    var files = declared.SelectMany(package => package.Resources)
        .Where(resource => IsWanted(resource.Key))
        .Select(resource => (resource.Key, SKImage.FromEncodedData(resource.Value())));
    (string, SKImage)[] pictures = [.. assets, .. files];
    // Without a match Save gets null, so it prints the message and leaves the file alone.
    return Save(pictures.Length == 0 ? null : AssetSheet.Draw(pictures), file,
        $"Nothing to see has a key with {word}.");

    // Matches any part of a key or path; an empty word selects everything.
    bool IsWanted(string key) => key.Contains(word, StringComparison.OrdinalIgnoreCase);
}

static int Save(SKImage? picture, string file, string problem)
{
    if (picture is null)
    {
        Console.Error.WriteLine(problem);
        return 1;
    }
    File.WriteAllBytes(file, Picture.EncodePng(picture));
    return 0;
}
