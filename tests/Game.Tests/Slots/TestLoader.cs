/*
 * Serves the symbols, documents and templates of a test machine from memory, so that reels can be
 * built without any package. Tests fill the public collections by name and the lookups read them
 * at each call, so entries may be added after the machine is opened. Kinds of asset that are not
 * kept here come back as null, and loading counts as finished from the start.
 */
using System.Collections;
using System.Numerics;
using System.Text.Json.Nodes;
using Rovav.Engine;
using VELKRovav;

namespace Rovav.Game.Tests.Slots;

/// <summary>A machine's resources, made in memory.</summary>
/// <param name="tallSymbol">Three rows high; -1 for none.</param>
internal sealed class TestLoader(int tallSymbol, int symbols) : IResourcesLoader
{
    /// <summary>
    /// The index in the list is the id, which GetSymbol relies on; an id outside the range throws.
    /// Draw order follows the id, except that HighSymbol is lifted to 100.
    /// </summary>
    private readonly List<Symbol> _symbols = [.. Enumerable.Range(0, symbols).Select(id => new Symbol
    {
        ItemID = id,
        Image = $"symbol_{id}",
        Rows = id == tallSymbol ? 3 : 1,
        Priority = id,
        Zindex = id == TestMachine.HighSymbol ? 100 : id,
    })];

    public Dictionary<string, JsonNode> Documents { get; } = [];

    public Dictionary<string, Template> Templates { get; } = [];

    /// <summary>The names that give two frames; at first only the light of a reel that builds tension.</summary>
    public HashSet<string> Animations { get; } = ["baseSpeedUp"];

    /// <summary>Every name gives a silent clip.</summary>
    public bool HasSounds { get; set; }

    public string AssetsPath { get; set; } = "test";

    public void Clear()
    {
    }

    public bool Contains(string? name) => name is not null && Documents.ContainsKey(name);

    /// <summary>
    /// The one name left out is reported as missing even with sounds on.
    /// </summary>
    public bool ContainsSounds(string name) => HasSounds && name != "win_sound_bg";

    public T? Find<T>(string name)
        where T : class => null;

    public List<Sprite>? GetAnimation(string name) =>
        Animations.Contains(name) ? [GetSprite("1")!, GetSprite("2")!] : null;

    public AnimationConfig? GetAnimationConfig() => null;

    public int GetAnimationType(string name) => 0;

    public FontAsset? GetFont(string name) => null;

    public Template? GetGameObject(string name) => Templates.GetValueOrDefault(name);

    public Material? GetMaterial(string name) => null;

    public SoundClip? GetSound(string name) => HasSounds ? new SoundClip(name, .1f, () => []) : null;

    public Template? GetSpinAnimation(string name) => null;

    /// <summary>
    /// Any name gives a sprite of 180 by 200 without a picture, enough for layout.
    /// </summary>
    public Sprite? GetSprite(string name) => new(name, new Vector2(180, 200), () => null);

    public Symbol GetSymbol(int itemId) => _symbols[itemId];

    public float GetPercentage() => 1;

    public bool IsResReady() => true;

    /// <summary>
    /// Ends at its first step, in keeping with IsResReady and IsFinished.
    /// </summary>
    public IEnumerator LoadAll()
    {
        yield break;
    }

    public bool IsFinished() => true;

    public JsonNode? GetJsonData(string fileName) => Documents.GetValueOrDefault(fileName);

    public void UnloadAssetBundle()
    {
    }

    public List<Symbol> GetSymbolList() => _symbols;
}
