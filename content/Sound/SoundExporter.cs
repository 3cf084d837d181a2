/*
 * Parses each .snd file found under the project's data/sounds, renders its sources one at a time
 * and writes each to the given folder under its own name.
 */
using Rovav.Content.Art;

namespace Rovav.Content.Sound;

/// <summary>Renders every .snd file in content/sounds: effects as .wav, music as .opus.</summary>
public static class SoundExporter
{
    public static void Export(string folder)
    {
        string content = ProjectFolder.At("data", "sounds");
        foreach (string file in Directory.GetFiles(content, "*.snd").Order(StringComparer.Ordinal))
        {
            // Parse is lazy, so the sources ahead of a faulty block are already written when it
            // throws.
            foreach (var source in SoundParser.Parse(File.ReadAllText(file)))
            {
                Write(source, folder);
            }
        }
    }

    private static void Write(ISoundSource source, string folder)
    {
        var sound = source.Render();
        string file = Path.Combine(folder, source.Name + (source.IsMusic ? ".opus" : ".wav"));
        if (source.IsMusic)
        {
            OpusWriter.Write(file, sound);
        }
        else
        {
            WavWriter.Write(file, sound);
        }
        // The size is read back from disk, so the writer must have closed the file by now; it is
        // rounded down to whole KB.
        Console.WriteLine($"{source.Name}: {sound.Seconds:F1} s, {new FileInfo(file).Length / 1024} KB");
    }
}
