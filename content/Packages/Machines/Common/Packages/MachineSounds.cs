using System.Globalization;
using System.Runtime.CompilerServices;

namespace Rovav.Content.Packages.Machines;

/// <summary>A machine's music and sounds; Sound/README.md tells how they are written.</summary>
/// <param name="table">
/// Each line is a sound of the folder's .snd file or of data/sounds, then the ends of the keys that play it.
/// <c>drop_2+2</c> plays it two steps of the scale higher, <c>close+-1</c> one lower.
/// </param>
internal abstract class MachineSounds(string label, string table, [CallerFilePath] string file = "")
    : Package(label, file)
{
    /// <summary>Lines that most tables have; whatever else plays one of these sounds has a line of its own.</summary>
    protected const string Usual = """
        base           bg_bgm
        free           fg_bgm
        reel-stop      col_stop_1 col_stop_2 col_stop_3 col_stop_4 col_stop_5
        scatter-one    scatter_1
        scatter-two    scatter_2
        scatter-three  scatter_3 scatter_4+1 scatter_5+2
        win-small      smallwin_0_1
        win-middle     smallwin_0_5_v2
        win-large      smallwin_5_10_v2
        """;

    private const int HighestStep = 6;

    protected override bool HasAnimationTable => false;

    /// <summary>What stands before each key of the table.</summary>
    protected virtual string Prefix => $"rovav__{PackageLabel.ToLowerInvariant()}__sounds__";

    /// <summary>
    /// Whether the package brings the table of its sounds; the ends of the keys are then their names.
    /// </summary>
    protected virtual bool HasSoundTable => false;

    /// <summary>Keys numbered from 1, each a step higher than the one before, up to a sixth above the sound.</summary>
    protected static string Rising(string key, int count, int from = 0) => string.Join(
        ' ', Enumerable.Range(0, count).Select(index => $"{key}_{index + 1}+{Math.Min(from + index, HighestStep)}"));

    protected override void Build()
    {
        const float stepsInOctave = 7;
        var names = new List<string>();
        foreach (string line in table.Split('\n'))
        {
            string[] words = line.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
            foreach (string[] key in words.Skip(1).Select(word => word.Split('+')))
            {
                int steps = key.Length > 1 ? int.Parse(key[1], CultureInfo.InvariantCulture) : 0;
                Sound(Prefix + key[0], words[0], MathF.Pow(2, steps / stepsInOctave));
                names.Add(key[0]);
            }
        }
        if (HasSoundTable)
        {
            Json(PackageLabel + "__sounds", names.Select(name => new { name, path = Prefix + name }).ToArray());
        }
    }
}
