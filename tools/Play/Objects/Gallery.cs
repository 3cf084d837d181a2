/*
 * Draws assets straight from the package files in the content folder, with no session needed. Show
 * opens the packages first, since its lookups read what is open, then asks for the key once per
 * asset type and lets AssetSheet render the matches.
 */
using Rovav.Content.Sheets;
using Rovav.Engine;
using Rovav.Server;
using SkiaSharp;

namespace Rovav.Play;

/// <summary>Pictures of single assets from the built packages, without the game.</summary>
internal static class Gallery
{
    public static void Show(string key, string file)
    {
        OpenPackages();
        IAsset?[] assets =
        [
            Assets.TryGet<Template>(key), Assets.TryGet<Sprite>(key), Assets.TryGet<FigureData>(key),
            Assets.TryGet<ParticleData>(key), Assets.TryGet<FontAsset>(key),
        ];
        (string Caption, SKImage Picture)[] pictures =
            [.. assets.OfType<IAsset>().SelectMany(asset => AssetSheet.Render(key, asset))];
        // Pictures are counted here, not assets, as one asset may yield several; more than one are
        // joined on a single captioned sheet.
        Script.Save(pictures.Length switch
        {
            0 => throw new StepFailed($"no package holds a template, sprite or animation {key}"),
            1 => pictures[0].Picture,
            _ => AssetSheet.Draw(pictures),
        }, file);
    }

    private static void OpenPackages()
    {
        string folder = Path.Combine(
            ContentFolder.Find() ?? throw new StepFailed("the content isn't built"), "packages");
        foreach (var package in PackageInfo.Read(File.ReadAllBytes(Path.Combine(folder, "index.json"))))
        {
            // Passing over open labels lets Show run repeatedly.
            if (!Assets.IsOpen(package.Label))
            {
                Assets.Add(PackageFile.Read(package.Label, File.ReadAllBytes(Path.Combine(folder, package.File))));
            }
        }
    }
}
