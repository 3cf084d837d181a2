using System.Reflection;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Nodes;
using System.Xml.Linq;
using Rovav.Content.Art;

namespace Rovav.Content.Packing.Cache;

/// <summary>
/// Tells whether a picture or a sound must be made again. It depends on the code that its maker can reach, wherever
/// that lies, and on the drawings, machine data and npm packages which that code names.
/// </summary>
internal static class SourceHash
{
    private static readonly string Libraries = VersionsOfLibraries();
    private static readonly string[] Drawings = FilesIn(ProjectFolder.At("data", "svg"), "*.svg");
    private static readonly string[] MachineData =
        FilesIn(ProjectFolder.At("..", "src", "Server", "Machines"), "*.json");

    private static readonly (string Name, string Version)[] NpmPackages =
    [
        .. JsonNode.Parse(ProjectFolder.ReadText("package.json"))!["dependencies"]!.AsObject()
            .Select(package => (package.Key, (string)package.Value!)),
    ];

    /// <param name="folder">Where the class lies; the drawings beside it count too.</param>
    public static string OfPackage(Type package, string folder) => OfText(
        OfCode(package.GetConstructors(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic))
        + string.Concat(FilesIn(folder, "*.svg").Select(OfFile)));

    public static string OfCode(params IEnumerable<MemberInfo> roots)
    {
        var code = ReachedCode.From(roots);
        bool readsMachineData = code.Members.Any(member => member.Name == nameof(ProjectFolder.MachineData));
        var machines = MachineData.Where(file => IsNamed(file) || IsNamed(Path.GetDirectoryName(file)!));
        var files = Drawings.Where(IsNamed)
            .Concat(readsMachineData ? [ProjectFolder.CommonLines, .. machines] : []);
        var packages = NpmPackages.Where(package => code.Names(package.Name) || IsNamed(package.Name));
        return OfText($"{code.Hash} {Libraries} {string.Concat(files.Select(OfFile))} {string.Concat(packages)}");

        bool IsNamed(string path) => code.Names(Path.GetFileNameWithoutExtension(path));
    }

    public static string OfFile(string file) => Convert.ToHexStringLower(SHA256.HashData(File.ReadAllBytes(file)));

    public static string OfText(string text) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(text)));

    /// <summary>Of those that this program and the engine use; what else the game is built with draws nothing.</summary>
    private static string VersionsOfLibraries()
    {
        string[] projects = [ProjectFolder.At("Content.csproj"), ProjectFolder.At("..", "src", "Engine", "Engine.csproj")];
        var used = projects.SelectMany(project => XDocument.Load(project).Descendants("PackageReference"))
            .Select(library => (string)library.Attribute("Include")!)
            .ToHashSet();
        return string.Concat(XDocument.Load(ProjectFolder.At("..", "Directory.Packages.props"))
            .Descendants("PackageVersion")
            .Select(library => (Name: (string)library.Attribute("Include")!, Version: (string)library.Attribute("Version")!))
            .Where(library => used.Contains(library.Name))
            .Order());
    }

    private static string[] FilesIn(string folder, string pattern) =>
        [.. Directory.EnumerateFiles(folder, pattern, SearchOption.AllDirectories).Order(StringComparer.Ordinal)];
}
