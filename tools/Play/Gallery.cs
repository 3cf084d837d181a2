/*
 * Saves the picture that a key stands for, after loading the packages that the built content's
 * index lists.
 */
using Rovav.Desktop;
using Rovav.Engine;

namespace Rovav.Play;

/// <summary>Pictures of single assets, without the game.</summary>
public static class Gallery
{
    public static void Show(string key, string file)
    {
        OpenPackages();
        // A template wins over a sprite of the same key. It must be instantiated and run for a
        // frame before its capture, while a sprite's image is saved as it is.
        if (Assets.TryGet<Template>(key) is { } template)
        {
            var shown = template.Instantiate(null);
            Loop.Frame(Session.FrameSeconds);
            Script.Save(Renderer.Capture(shown), file);
            shown.DestroyNow();
        }
        else if (Assets.TryGet<Sprite>(key)?.Image is { } image)
        {
            Script.Save(image, file);
        }
        else
        {
            throw new StepFailed($"no package holds a template, sprite or animation {key}");
        }
    }

    /// <summary>
    /// Must run before any lookup, which finds only what was added to Assets.
    /// </summary>
    private static void OpenPackages()
    {
        string folder = Path.Combine(
            ContentFolder.Find() ?? throw new StepFailed("the content isn't built"), "packages");
        foreach (var package in PackageInfo.Read(File.ReadAllBytes(Path.Combine(folder, "index.json"))))
        {
            Assets.Add(PackageFile.Read(package.Label, File.ReadAllBytes(Path.Combine(folder, package.File))));
        }
    }
}
