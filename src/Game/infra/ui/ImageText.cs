/*
 * Turns tags in a text into child images laid over gaps in the letters. Reading ShownValue parses
 * a changed Value, putting a gap in place of each picture tag and its sprite into a list of the
 * same order. OnLateUpdate then rebuilds the images when the shown text, the area or the font size
 * differs from last time.
 */
using System.Globalization;
using System.Numerics;
using System.Text.RegularExpressions;
using VELKRovav;

/// <summary>
/// A text with pictures between its letters: "&lt;item:3&gt;" is the picture of symbol 3 of the open machine, and any
/// other word before the colon is followed by the name of a sprite.
/// </summary>
public sealed partial class ImageText : Text
{
    /// <summary>Pictures are a little larger than the letters.</summary>
    private const float Margin = 10;

    private readonly List<GameObject> objs = [];
    private readonly List<Sprite?> _sprites = [];
    private string _source = "";
    private string _shown = "";
    private (string Text, Vector2 Area, float Size) _picturesOf = ("", default, 0);

    /// <summary>The value with a gap for each picture.</summary>
    protected override string ShownValue
    {
        get
        {
            if (_source != Value)
            {
                _source = Value;
                _sprites.Clear();
                _shown = TagRegex().Replace(Value, TakePicture);
            }
            return _shown;
        }
    }

    /// <summary>
    /// The pictures are objects of their own, so disabling this component alone would leave them
    /// showing.
    /// </summary>
    protected override void OnEnable() => objs.ForEach(picture => picture.Active = true);

    protected override void OnDisable() => objs.ForEach(picture => picture.Active = false);

    protected override void OnLateUpdate()
    {
        // Reading ShownValue also refreshes the sprites, so it must come before they are paired
        // with gaps.
        var wanted = (ShownValue, GameObject.Size, FontSize);
        if (wanted == _picturesOf)
        {
            return;
        }
        _picturesOf = wanted;
        objs.ForEach(picture => picture.Destroy());
        objs.Clear();
        foreach (var (sprite, place) in _sprites.Zip(FindGaps()))
        {
            var picture = new GameObject("TextImage", GameObject)
            {
                SizeDelta = new Vector2(ShownSize + Margin),
                Position = place,
            };
            var image = picture.Add<Image>();
            (image.Sprite, image.IsTouchable) = (sprite, false);
            objs.Add(picture);
        }
    }

    private string TakePicture(Match tag)
    {
        // Splits at the first colon only: "item:3" gives "item" and "3", while "a:b:c" gives "a"
        // and "b:c".
        string[] parts = tag.Groups[1].Value.Split(':', 2);
        if (parts is not [var kind, var value])
        {
            // Without a colon the tag stays as plain text and takes no sprite.
            return tag.Value;
        }
        // A symbol that can't be found still adds its null, which keeps later sprites matched to
        // their own gaps.
        _sprites.Add(kind == "item" ? FindSymbol(value) : RovavResourcesLoader.GetSprite(value));
        return Gap.ToString();
    }

    private static Sprite? FindSymbol(string id)
    {
        try
        {
            return RovavResourcesLoader.GetSymbolSprite(int.Parse(id, CultureInfo.InvariantCulture));
        }
        catch (Exception error) when (error is FormatException or OverflowException or KeyNotFoundException)
        {
            LumexDebug.LogException(error);
            return null;
        }
    }

    [GeneratedRegex(@"<(\S+)>", RegexOptions.Singleline)]
    private static partial Regex TagRegex();
}
