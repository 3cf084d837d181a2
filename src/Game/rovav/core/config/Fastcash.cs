/*
 * Holds the measures of a fast-cash column, read once from the "fastcash" node when the object is
 * built and fixed from then on. ThemeConfig starts with an instance built without data and
 * replaces it in ReadOptionalParts.
 */
using System.Numerics;
using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>Layout of a fast-cash column.</summary>
public sealed class Fastcash(JsonNode? data = null)
{
    public int col { get; } = JsonUtil.GetInt(data, "col");

    public int row { get; } = JsonUtil.GetInt(data, "row");

    public int result_row { get; } = JsonUtil.GetInt(data, "result_row");

    public float offset_x { get; } = JsonUtil.GetFloat(data, "offset_x");

    public float offset_y { get; } = JsonUtil.GetFloat(data, "offset_y");

    /// <summary>
    /// The document's key has this same spelling, so a rename here must leave the string alone.
    /// </summary>
    public int view_weight { get; } = JsonUtil.GetInt(data, "view_weight");

    public int view_height { get; } = JsonUtil.GetInt(data, "view_height");

    public int row_height { get; } = JsonUtil.GetInt(data, "row_height");

    public float interval_row { get; } = JsonUtil.GetFloat(data, "interval_row");

    // The game doesn't use what follows; the names are given.

    public Vector2 offset_position => new(offset_x, offset_y);
}
