/*
 * Checks how a text is placed, shrunk and broken into lines, using a font of plain blocks so that
 * sizes can be worked out by hand. Some tests measure the drawn pixels through Ink, others ask for
 * PreferredSize without drawing. At font size 20 a block is 10 wide and 20 high, a line takes 24,
 * and the text starts in a room of 200 by 100 around the middle of the screen.
 */
using System.Numerics;

namespace Rovav.Engine.Tests.Picture;

public sealed class TextTests : EngineTest
{
    /// <summary>Every letter half as wide as high.</summary>
    private static readonly FontAsset Blocks = new("blocks")
    {
        Glyphs = "abcdefghijklmnopqrstuvwxyz0123456789,"
            .ToDictionary(letter => letter, letter => Pictures.Plain(letter.ToString(), Color.White, 10, 20)),
    };

    private readonly Text _text;

    public TextTests()
    {
        var holder = new GameObject("text") { Size = new Vector2(200, 100) };
        _text = holder.Add<Text>();
        (_text.Font, _text.FontSize) = (Blocks, 20);
    }

    /// <summary>
    /// Finds the box around all pixels brighter than half in red, then turns it from pixels into
    /// distances from the middle of a 1280 by 720 screen, with y upwards. Right and bottom lie one
    /// past the last pixel, so right - left is the full width. With nothing drawn the start values
    /// remain and right comes out far below left.
    /// </summary>
    private (float Left, float Top, float Right, float Bottom) Ink()
    {
        using var screen = Renderer.Capture();
        using var pixels = screen.PeekPixels();
        var (left, top, right, bottom) = (9999, 9999, -9999, -9999);
        for (int y = 0; y < screen.Height; y++)
        {
            for (int x = 0; x < screen.Width; x++)
            {
                if (pixels.GetPixelColor(x, y).Red > 127)
                {
                    (left, top, right, bottom) =
                        (Math.Min(left, x), Math.Min(top, y), Math.Max(right, x + 1), Math.Max(bottom, y + 1));
                }
            }
        }
        return (left - 640, 360 - top, right - 640, 360 - bottom);
    }

    [Fact]
    public void Letters_are_as_high_as_the_font_and_stand_where_they_are_aligned()
    {
        _text.Value = "abcd";
        Assert.Equal((-20, 10, 20, -10), Ink());
        _text.Alignment = TextAlignment.Left;
        Assert.Equal((-100, 10, -60, -10), Ink());
        _text.Alignment = TextAlignment.BottomRight;
        var (left, _, right, bottom) = Ink();
        Assert.Equal((60, 100), (left, right));
        // The line is 24 high and the block 20, so up to 4 may be left between the ink and the
        // lower edge at -50.
        Assert.InRange(bottom, -50, -46);
    }

    /// <summary>
    /// Ten blocks are 100 wide. Digits are squeezed to 80 at full height, but at 34 that no longer
    /// does: they drop to height 10, where they would be 50 wide, and are squeezed from there.
    /// Letters are not squeezed, so at 80 the whole text shrinks to height 16.
    /// </summary>
    [Theory]
    [InlineData("1234567890", 100, 20)]
    [InlineData("1234567890", 90, 20)]
    [InlineData("1234567890", 80, 20)]
    [InlineData("1234567890", 34, 10)]
    [InlineData("abcdefghij", 80, 16)]
    public void A_long_number_gets_narrower_before_it_gets_lower(string value, float width, float height)
    {
        (_text.Value, _text.BestFit, _text.MinSize) = (value, true, 5);
        _text.GameObject.Size = new Vector2(width, 100);
        var (left, top, right, bottom) = Ink();
        Assert.Equal(width, right - left, 2f);
        Assert.Equal(height, top - bottom, 1f);
    }

    [Theory]
    [InlineData(200)]
    [InlineData(90)]
    [InlineData(40)]
    public void A_number_stands_still_while_it_counts(float width)
    {
        // Here the "1" is a third as wide as the other digits. Both values begin and end with an
        // 8, so their ink has the same edges only if each digit takes the same room. Nine glyphs
        // of 12 make 108, so the rooms of 90 and 40 test this on shrunk numbers too.
        _text.Font = new("slim ones")
        {
            Glyphs = "0123456789,".ToDictionary(
                letter => letter, letter => Pictures.Plain(letter.ToString(), Color.White, letter == '1' ? 4 : 12, 20)),
        };
        (_text.Value, _text.BestFit, _text.MinSize) = ("8,888,888", true, 5);
        _text.GameObject.Size = new Vector2(width, 100);
        var wide = Ink();
        _text.Value = "8,111,118";
        Assert.Equal(wide, Ink());
    }

    /// <summary>
    /// The lesser amount gets .93 of the greater one's size as seen on the screen: 20 becomes 18.6,
    /// and digits 3.4 wide become 3.2. With scale 2 the greater one's digits are 6.8 wide, which
    /// gives 6.3. A font size of 6 is already below the limit of 9.3 and stays.
    /// </summary>
    [Theory]
    [InlineData(200, 1, 20, 18.6f, 9.3f)]
    [InlineData(34, 1, 20, 9.3f, 3.2f)]
    [InlineData(34, 1, 6, 6, 3)]
    [InlineData(34, 2, 20, 18.6f, 6.3f)]
    public void A_lesser_amount_has_lower_and_no_wider_digits_than_a_greater_one(
        float room, float scale, float fontSize, float height, float width)
    {
        var greater = new GameObject("greater") { Size = new Vector2(room, 100), Scale = new Vector2(scale) }.Add<Text>();
        (greater.Font, greater.FontSize, greater.Value, greater.BestFit, greater.MinSize) =
            (Blocks, 20, "1234567890", true, 5);
        // Far above the screen, so that Ink sees only the lesser amount.
        greater.GameObject.Position = new Vector2(0, 2000);
        (_text.Value, _text.FontSize, _text.BestFit, _text.Greater) = ("1234", fontSize, true, greater);
        var (left, top, right, bottom) = Ink();
        Assert.Equal(height, top - bottom, 1f);
        Assert.Equal(4 * width, right - left, 2f);
    }

    [Fact]
    public void A_lesser_amount_fits_any_room_that_a_greater_one_fits()
    {
        var greater = new GameObject("greater").Add<Text>();
        foreach (var text in (Text[])[greater, _text])
        {
            (text.Font, text.FontSize, text.Value, text.BestFit, text.MinSize) = (Blocks, 20, "1234567890", true, 5);
        }
        // Both texts hold the same number in the same room, so the lesser one must still fit at
        // each width, yet fill at least nine tenths of it.
        _text.Greater = greater;
        for (float room = 34; room < 68; room += .1f)
        {
            greater.GameObject.Size = _text.GameObject.Size = new Vector2(room, 100);
            Assert.InRange(_text.PreferredSize.X, .9f * room, room);
        }
    }

    /// <summary>
    /// Sixteen letters in a room of 50 go five to a line, which takes four lines. In the last case
    /// the spaces at the break must not count, or the line would be wider than 40.
    /// </summary>
    [Theory]
    [InlineData("one two three", 100, 2)]
    [InlineData("one two three", 130, 1)]
    [InlineData("one\ntwo", 500, 2)]
    [InlineData("abcdefghijklmnop", 50, 4)]
    [InlineData("ab      ab", 40, 2)]
    public void Lines_break_between_words_and_at_last_within_one(string value, float width, int lines)
    {
        (_text.Value, _text.Wrap) = (value, true);
        _text.GameObject.Size = new Vector2(width, 100);
        var size = _text.PreferredSize;
        Assert.Equal(lines, MathF.Round(size.Y / 24));
        Assert.InRange(size.X, 1, width);
    }

    [Fact]
    public void Best_fit_shrinks_a_text_but_never_grows_it()
    {
        (_text.Value, _text.BestFit) = ("abcd", true);
        Assert.Equal(40, _text.PreferredSize.X);
        _text.Value = new string('a', 40);
        // Forty letters would be 400 wide, so they shrink to about half size.
        Assert.InRange(_text.PreferredSize.X, 195, 200);
        _text.MinSize = 15;
        // The least size goes before the room: 40 letters of 7.5 are 300 wide and stick out of the
        // 200.
        Assert.Equal(300, _text.PreferredSize.X, 1f);

        (_text.Value, _text.Wrap, _text.MinSize) = (string.Join(' ', Enumerable.Repeat("abcd", 30)), true, 5);
        // The 120 letters alone would need at least six lines of 24 at full size, more than the
        // height of 100, so a wrapped text has to shrink by its height as well.
        Assert.InRange(_text.PreferredSize.X, 1, 200);
        Assert.InRange(_text.PreferredSize.Y, 60, 104);
    }
}
