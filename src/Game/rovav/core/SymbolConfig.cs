/*
 * Reads a package's symbols from JSON once, in the constructor, and then serves them from two
 * collections: a dictionary for lookup by id, and a list of animated symbols sorted by priority. A
 * missing id is logged and throws, so callers of GetSymbol never get null.
 */
using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>A package's symbols by id.</summary>
public sealed class SymbolConfig
{
    private readonly Dictionary<int, Symbol> _symbols = [];
    private readonly List<Symbol> _animationSymbols = [];

    /// <param name="content">A JSON array of symbols.</param>
    public SymbolConfig(string content)
    {
        foreach (var item in JsonNode.Parse(content)!.AsArray())
        {
            var symbol = _GetSymbol(item!);
            // A repeated id replaces the earlier symbol here, while the animation list keeps both.
            _symbols[symbol.ItemID] = symbol;
            if (symbol.AnimationName != "")
            {
                _animationSymbols.Add(symbol);
            }
        }
        // Right is compared with left to sort downwards: priorities 1, 5, 3 become 5, 3, 1. Equal
        // priorities have no guaranteed order.
        _animationSymbols.Sort((left, right) => right.Priority.CompareTo(left.Priority));
    }

    /// <exception cref="KeyNotFoundException">There is no such symbol.</exception>
    public Symbol GetSymbol(int itemId)
    {
        if (_symbols.TryGetValue(itemId, out var symbol))
        {
            return symbol;
        }
        LumexDebug.LogWarning("Miss symbol resource: " + itemId);
        throw new KeyNotFoundException("Miss Symbol Resource: " + itemId);
    }

    public List<Symbol> GetSymbolList() => [.. _symbols.Values];

    /// <summary>Those with an animation, the highest priority first.</summary>
    public List<Symbol> GetSymbolAnimationList() => _animationSymbols;

    /// <summary>
    /// GetSymbolAnimationList hands out this same list, so its holders see it emptied too; lookup
    /// by id still works.
    /// </summary>
    public void Clear() => _animationSymbols.Clear();

    private static Symbol _GetSymbol(JsonNode item) => new()
    {
        ItemID = (int?)item["id"] ?? 0,
        Image = (string)item["image"]!,
        Rows = (int?)item["rows"] ?? 1,
        Priority = (int?)item["priority"] ?? 0,
        Zindex = (int?)item["zindex"] ?? 1,
        RemoveMask = (int?)item["remove_mask"] == 1,
        Animation_order = ((int?)item["animation_order"] ?? 1) == 1,
        AnimationName = (string?)item["animation"],
        Appear_Animation = (string?)item["appear_animation"],
        SoundName = (string?)item["sound"],
    };
}
