using System.Collections;
using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>
/// The resources of one package by name, "/" in a path standing for "__". What is missing is logged and none is given;
/// only an unknown symbol is an error.
/// </summary>
public interface IResourcesLoader
{
    void Clear();

    bool Contains(string? name);

    bool ContainsSounds(string name);

    /// <summary>The frames of an animation.</summary>
    List<Sprite>? GetAnimation(string name);

    AnimationConfig? GetAnimationConfig();

    /// <summary>0 for an unknown name, 1 for a figure, 2 for frames.</summary>
    int GetAnimationType(string name);

    FontAsset? GetFont(string name);

    Template? GetGameObject(string name);

    Material? GetMaterial(string name);

    SoundClip? GetSound(string name);

    /// <summary>The template of a figure.</summary>
    Template? GetSpinAnimation(string name);

    Sprite? GetSprite(string name);

    Symbol GetSymbol(int itemId);

    /// <summary>0 to 1.</summary>
    float GetPercentage();

    JsonNode? GetJsonData(string fileName);

    List<Symbol> GetSymbolList();

    // The game doesn't use what follows; the names are given.

    string AssetsPath { get; set; }

    /// <summary>An asset of the kind T, or a text parsed when T is <see cref="JsonNode"/>.</summary>
    T? Find<T>(string name)
        where T : class;

    bool IsResReady();

    /// <summary>Loads the package; a routine that waits across frames.</summary>
    IEnumerator LoadAll();

    bool IsFinished();

    void UnloadAssetBundle();
}
