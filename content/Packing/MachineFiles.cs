using System.Security.Cryptography;
using System.Text;
using Rovav.Engine;
using VELKCommon;

namespace Rovav.Content.Packing;

/// <summary>
/// The machines that the client downloads as one enciphered file. Their packages are written like all others; the
/// plain copy among the packages is for tools and tests.
/// </summary>
public static class MachineFiles
{
    public const string Extension = ".bytes";

    private const int KeyLength = 18;

    /// <summary>By label, the version folder in which the client looks for the file.</summary>
    public static IReadOnlyDictionary<string, string> Versions { get; } = new Dictionary<string, string>
    {
        ["ZarudArevov"] = "V1.00.40",
        ["ZazodezuViduvoz"] = "v1.00.56",
        ["ZedaZazovar"] = "V1.00.40",
    };

    /// <summary>
    /// The key that the environment gives, else the one of the last build, else a new one. It is left in the output
    /// folder for the program, under a name with a dot, which the server doesn't hand out.
    /// </summary>
    public static string SettleKey(string output)
    {
        string file = Path.Combine(output, ".machine-file-key");
        string key = Environment.GetEnvironmentVariable("ROVAV_MACHINE_FILE_KEY")
            ?? (File.Exists(file) ? File.ReadAllText(file) : RandomNumberGenerator.GetHexString(KeyLength));
        AtomicFile.Write(file, Encoding.UTF8.GetBytes(key));
        return key;
    }

    /// <summary>
    /// In such a file the client looks for the tables under the machine's resource name, not under its label.
    /// </summary>
    public static string KeyOf(string label, string key) =>
        Versions.ContainsKey(label) && key.StartsWith(label + "__", StringComparison.Ordinal)
            ? "rovav__" + key.ToLowerInvariant()
            : key;

    /// <summary>Does nothing for a package that isn't one of these machines.</summary>
    public static void Write(string output, string label, byte[] package, string key)
    {
        if (Versions.TryGetValue(label, out string? version))
        {
            uint[] words = Xxtea.ToWords(package, extraWords: 1);
            words[^1] = (uint)package.Length;
            Xxtea.Encipher(words, Xxtea.FixKey(Encoding.UTF8.GetBytes(key)));
            AtomicFile.Write(
                Path.Combine(output, "resources", "rovav", version, label.ToLowerInvariant() + Extension),
                Xxtea.ToBytes(words));
        }
    }
}
