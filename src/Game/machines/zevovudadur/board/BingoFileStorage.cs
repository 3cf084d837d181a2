using VELKAssets;

namespace VELKRovav.zevovudadur;

/// <summary>
/// The machine's files. Each holds one text, as the root object of a record stream in the format MS-NRBF.
/// </summary>
public static class BingoFileStorage
{
    private const byte MessageEnd = 0x0B;

    /// <summary>The stream's header, then the beginning of a string object with the id 1.</summary>
    private static ReadOnlySpan<byte> Head =>
        [0, 1, 0, 0, 0, 255, 255, 255, 255, 1, 0, 0, 0, 0, 0, 0, 0, 6, 1, 0, 0, 0];

    public static void Save(string name, string text)
    {
        using var bytes = new MemoryStream();
        using var writer = new BinaryWriter(bytes);
        writer.Write(Head);
        writer.Write(text);
        writer.Write(MessageEnd);

        // This happens on opening and while the reels turn, and a busy disk can keep a frame waiting for seconds.
        StorageHelper.SaveData(PathOf(name), bytes.ToArray(), waitForDisk: false);
    }

    /// <summary>Null for a file that is missing or damaged.</summary>
    public static string? Load(string name)
    {
        if (!FileUtils.IsStorageFile(PathOf(name)))
        {
            return null;
        }
        try
        {
            using var reader = new BinaryReader(File.OpenRead(StorageHelper.GetStorageFullFile(PathOf(name))!));
            return Head.SequenceEqual(reader.ReadBytes(Head.Length)) ? reader.ReadString() : null;
        }
        catch (Exception error) when (error is IOException or FormatException or UnauthorizedAccessException)
        {
            LumexDebug.LogWarning($"{PathOf(name)} can't be read and starts again.");
            return null;
        }
    }

    public static void Delete(string name)
    {
        if (StorageHelper.GetStorageFullFile(PathOf(name)) is { } path)
        {
            FileUtils.RemoveFile(path);
        }
    }

    private static string PathOf(string name) => "ZevovuDadur/Bingo_" + name;
}
