/*
 * Draws the icon once at full size and packs reduced copies, encoded as PNG, into an .ico and an
 * .icns file. Write is the way in: WriteIco puts a table of sizes and offsets before the pictures,
 * whereas WriteIcns nests one block per picture in an outer block. The two formats differ in byte
 * order, little-endian for Windows and big-endian for macOS.
 */
using System.Buffers.Binary;
using System.Text;
using Rovav.Content.Kit;

namespace Rovav.Content.House;

/// <summary>The program's icon in the file formats of Windows and macOS: the same picture in several sizes.</summary>
internal static class ProgramIcon
{
    /// <summary>
    /// No listed size exceeds this, so pictures are reduced and never enlarged.
    /// </summary>
    private const int Full = 512;

    private static readonly int[] WindowsSizes = [16, 24, 32, 48, 64, 256];

    /// <summary>What macOS calls the pictures, by the pixels of a side.</summary>
    private static readonly (string Type, int Size)[] MacSizes =
        [("ic11", 32), ("ic12", 64), ("ic07", 128), ("ic08", 256), ("ic09", Full)];

    /// <summary>Writes Rovav.ico and Rovav.icns.</summary>
    public static void Write(string folder)
    {
        // Both files come from this one picture; files of the same names in the folder are
        // overwritten.
        using var icon = Picture.Draw(Full, Full, Draw);
        File.WriteAllBytes(Path.Combine(folder, "Rovav.ico"), WriteIco(icon));
        File.WriteAllBytes(Path.Combine(folder, "Rovav.icns"), WriteIcns(icon));
    }

    private static void Draw(SKCanvas canvas)
    {
        const float edge = 30;
        var bounds = SKRect.Create(Full, Full).Shrink(18);
        var middle = bounds.Center();
        using var tile = Shapes.RoundRectangle(bounds, 112);
        using var border = Shapes.Border(bounds, 112, edge);
        using var night = Paints.RadialGradient(
            middle, Full * .62f, new SKColor(0xb0, 0x3a, 0xc0), new SKColor(0x6a, 0x1a, 0x8a), new SKColor(0x24, 0x08, 0x4a));
        canvas.DrawPath(tile, night);
        canvas.Save();
        // Keeps the rays, which reach beyond the tile, inside its rounded corners. The gold border
        // follows after Restore and covers their ends.
        canvas.ClipPath(tile, antialias: true);
        Rays.Draw(canvas, middle, Full * .7f, 16, new SKColor(0xff, 0xd8, 0x80, 0x48));
        canvas.Restore();
        Emboss.Draw(canvas, border, Material.Gold, edge / 2);
        Boulevard.Letters.DrawByInk(canvas, "R", bounds.Shrink(96));
    }

    private static byte[] WriteIco(SKImage icon)
    {
        const int headLength = 6;
        const int entryLength = 16;
        byte[][] pictures = [.. WindowsSizes.Select(size => Resize(icon, size))];
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        writer.Write((ushort)0);
        writer.Write((ushort)1);
        writer.Write((ushort)pictures.Length);
        // Offsets count from the start of the file. With six pictures the first begins at 6 + 16 *
        // 6 = 102, and each next one where the last ended.
        int start = headLength + entryLength * pictures.Length;
        foreach (var (size, picture) in WindowsSizes.Zip(pictures))
        {
            // A side of 256 pixels is written as 0. Then come colours, planes and bits of a pixel.
            writer.Write([(byte)size, (byte)size, 0, 0, 1, 0, 32, 0]);
            writer.Write(picture.Length);
            writer.Write(start);
            start += picture.Length;
        }
        // Must keep the order of the entries, since their offsets were added up in it.
        foreach (byte[] picture in pictures)
        {
            writer.Write(picture);
        }
        return stream.ToArray();
    }

    private static byte[] WriteIcns(SKImage icon)
    {
        byte[] pictures = [.. MacSizes.SelectMany(each => Block(each.Type, Resize(icon, each.Size)))];
        return Block("icns", pictures);
    }

    /// <summary>Four letters, the length of the whole block, and what it holds.</summary>
    private static byte[] Block(string type, byte[] content)
    {
        byte[] length = new byte[sizeof(int)];
        // The length counts its own 4 bytes and the 4 of the type: a picture of 100 bytes gives
        // 108. The outer block counts its inner blocks with their heads in the same way.
        BinaryPrimitives.WriteInt32BigEndian(length, Encoding.ASCII.GetByteCount(type) + length.Length + content.Length);
        return [.. Encoding.ASCII.GetBytes(type), .. length, .. content];
    }

    private static byte[] Resize(SKImage icon, int size)
    {
        using var picture = Picture.Draw(size, size, canvas => canvas.DrawFitted(icon, SKRect.Create(size, size)));
        return Picture.EncodePng(picture);
    }
}
