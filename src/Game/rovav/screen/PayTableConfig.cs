/*
 * Reads one pay table button's pictures and offsets from its JSON section and applies them to the
 * button in ResetButton.
 */
using System.Numerics;
using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>How a machine wants a button of its pay table.</summary>
public sealed class PayTableConfig(JsonNode? data)
{
    public string normal_path { get; } = JsonUtil.GetString(data, "normal_path", "");

    public string press_path { get; } = JsonUtil.GetString(data, "press_path", "");

    public string disable_path { get; } = JsonUtil.GetString(data, "disable_path", "");

    public float OffsetX { get; } = JsonUtil.GetFloat(data, "OffsetX");

    /// <summary>
    /// Settable, because PayTableController replaces it with the offset shared by its buttons.
    /// </summary>
    public float OffsetY { get; set; } = JsonUtil.GetFloat(data, "OffsetY");

    public void ResetButton(Button button)
    {
        if (GetPicture(normal_path) is { } picture && button.Get<Image>() is { } image)
        {
            image.Sprite = picture;
            image.SetNativeSize();
        }
        // A path without a picture keeps the button's present one.
        button.PressedSprite = GetPicture(press_path) ?? button.PressedSprite;
        button.DisabledSprite = GetPicture(disable_path) ?? button.DisabledSprite;
        // The offset is added to the current position, so each call moves the button further; call
        // it once per button.
        button.GameObject.Position += new Vector2(OffsetX, OffsetY);
    }

    /// <summary>A single letter stands for nothing.</summary>
    private static Sprite? GetPicture(string path) => path.Length > 1 ? RovavResourcesLoader.GetSprite(path) : null;
}
