using System.Runtime.CompilerServices;
using Rovav.Engine;

namespace Rovav.Content.Packages.Machines.PuppyGrand;

/// <summary>What the machine's packages share.</summary>
internal abstract class PuppyGrandPackage([CallerFilePath] string file = "")
    : MachinePackageV1("PuppyGrand", PuppyGrandLook.Base, file)
{
    protected const string Root = "rovav__puppygrand__";

    /// <summary>
    /// A sequence for the game's cycle of three seconds. It goes through its pictures three times, which makes it
    /// smooth with few of them.
    /// </summary>
    /// <param name="draw">Gets the share of one pass that has gone by.</param>
    /// <returns>Its first picture.</returns>
    protected Sprite Cycle(string name, int count, float width, float height, Action<SKCanvas, SKRect, float> draw)
    {
        Sprite[] pictures = [.. Enumerable.Range(0, count).Select(index => Sprite(
            $"{Root}animation__{name}__{name}_{index:00}", width, height,
            canvas => draw(canvas, SKRect.Create(width, height), index / (float)count)))];
        NameFrames(name, [.. Enumerable.Range(0, 3 * count).Select(index => pictures[index % count].Name)]);
        return pictures[0];
    }
}
