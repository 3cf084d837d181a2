using System.Collections;

namespace VELKRovav;

/// <summary>Lets figures take the place of a symbol's picture.</summary>
internal static class LinkSymbols
{
    /// <summary>Plays an animation once, then another one over and over.</summary>
    /// <param name="first">None to begin with the loop.</param>
    /// <param name="loop">None to stay as the first one ends.</param>
    public static void Land(this RotationUnit unit, ItemImage symbol, string? first, string? loop)
    {
        if ((first ?? loop) is not { } name)
        {
            return;
        }
        var figure = SpineAnimation.CreateSpineItem(name, symbol.Image.GameObject, first is null, removeMask: true);
        if (first is not null && loop is not null)
        {
            figure?.AddAnimation(0, loop, true);
        }
        if (figure is not null)
        {
            unit.StartRoutine(SetSymbolColor(symbol.Image));
        }
    }

    /// <summary>The figure on a symbol, if it has one.</summary>
    public static Figure? GetFigure(this ItemImage symbol) =>
        symbol.Image.OrNull()?.GameObject.GetInChildren<Figure>(includeHidden: true).FirstOrDefault();

    /// <summary>Lets symbols that have won a feature play once, above all others.</summary>
    public static void Celebrate(IEnumerable<ItemImage> symbols, string sound)
    {
        var playBar = PlayBarUIControllerV2.Instance;
        foreach (var symbol in symbols)
        {
            playBar?.SetItemImageOrder(symbol);
            symbol.GetFigure()?.SetAnimation(0, symbol.Item.symbol.AnimationName!, false);
        }
        RovavSoundPlayer.Instance?.Play(sound, playBar?.GameObject);
    }

    /// <summary>The picture stays for a frame, until the figure is drawn.</summary>
    private static IEnumerator SetSymbolColor(Image image)
    {
        image.Color = Color.White;
        yield return null;
        if (image != null)
        {
            image.Color = Color.Clear;
        }
    }
}
