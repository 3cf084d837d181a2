/*
 * Parses a package's symbols and keeps them in three forms: by id for GetSymbol, in the order of
 * the config for GetSymbolList, and those with an animation sorted by priority. Init adds the
 * items and then sorts once, so a later Add needs ArrayAnimationSymbol again to restore that
 * order.
 */
using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>A package's symbols.</summary>
public sealed class SymbolConfig
{
    private readonly Dictionary<int, Symbol> _symbols = [];
    private readonly List<Symbol> _list = [];
    private List<Symbol> _animationSymbols = [];

    public SymbolConfig(string content) => Init(JsonNode.Parse(content)!);

    public void Init(JsonNode config)
    {
        foreach (var item in config.AsArray())
        {
            Add(item!);
        }
        ArrayAnimationSymbol();
    }

    /// <summary>
    /// The numeric flags are true only for exactly 1. An item that leaves them out gets RemoveMask
    /// false and Animation_order true.
    /// </summary>
    public Symbol _GetSymbol(JsonNode item) => new()
    {
        ItemID = JsonUtil.GetInt(item, "id"),
        Image = Json.RequireText(item, "image"),
        Rows = JsonUtil.GetInt(item, "rows", 1),
        Priority = JsonUtil.GetInt(item, "priority"),
        Zindex = JsonUtil.GetInt(item, "zindex", 1),
        RemoveMask = JsonUtil.GetInt(item, "remove_mask") == 1,
        Animation_order = JsonUtil.GetInt(item, "animation_order", 1) == 1,
        AnimationName = JsonUtil.GetString(item, "animation"),
        Appear_Animation = JsonUtil.GetString(item, "appear_animation"),
        SoundName = JsonUtil.GetString(item, "sound"),
    };

    public void Add(JsonNode item)
    {
        var symbol = _GetSymbol(item);
        // Comes first because a repeated id throws here, before either list has taken the symbol.
        _symbols.Add(symbol.ItemID, symbol);
        _list.Add(symbol);
        if (symbol.AnimationName != "")
        {
            _animationSymbols.Add(symbol);
        }
    }

    /// <summary>The highest priority first; equal ones keep their order.</summary>
    public void ArrayAnimationSymbol() =>
        _animationSymbols = [.. _animationSymbols.OrderByDescending(symbol => symbol.Priority)];

    /// <summary>
    /// Never gives null: an unknown id is logged and then thrown.
    /// </summary>
    public Symbol GetSymbol(int itemId)
    {
        if (_symbols.TryGetValue(itemId, out var symbol))
        {
            return symbol;
        }
        LumexDebug.LogWarning("Miss symbol resource: " + itemId);
        throw new KeyNotFoundException("Miss Symbol Resource: " + itemId);
    }

    /// <summary>
    /// Hands out the list itself, so a caller's change to it would change this config.
    /// </summary>
    public List<Symbol> GetSymbolList() => _list;

    public void Clear() => _animationSymbols.Clear();

    // The game doesn't use what follows; the names are given.

    public List<Symbol> GetSymbolAnimationList() => _animationSymbols;
}
