/*
 * Checks that settings survive what can happen to their file: damage, loss, and a second window
 * writing to it at the same time. Settings is static, so a test reopens the file to see what was
 * really stored, and Dispose closes it before the folder goes. The last two tests cover
 * AtomicFile, its whole-or-nothing writing and its check of paths.
 */
namespace Rovav.Engine.Tests.Storage;

public sealed class SettingsTests : EngineTest
{
    /// <summary>
    /// The test framework makes a new instance for each case, so no two cases share a folder.
    /// </summary>
    private readonly string _folder = Directory.CreateTempSubdirectory("settings-").FullName;

    public override void Dispose()
    {
        Settings.Open(null);
        Directory.Delete(_folder, recursive: true);
        base.Dispose();
    }

    [Fact]
    public void Settings_keep_their_type_and_tell_absent_from_empty()
    {
        string file = Path.Combine(_folder, "settings.json");
        Settings.Open(file);
        Settings.SetInt("whole", 7);
        Settings.SetFloat("part", .1f);
        Settings.SetString("empty", "");
        Settings.Save();
        // Reopening makes the values below come from the file rather than from memory.
        Settings.Open(file);

        Assert.Equal(7, Settings.GetInt("whole"));
        Assert.Equal(.1f, Settings.GetFloat("part"));
        Assert.Equal("", Settings.GetString("empty", "standard"));
        Assert.Equal("standard", Settings.GetString("absent", "standard"));
        Assert.True(Settings.Has("empty"));
        Assert.False(Settings.Has("absent"));
        Assert.Empty(Directory.GetFiles(_folder, "*.partial"));
    }

    /// <summary>
    /// Null stands for a missing file. The other cases are contents that count as damage, among
    /// them valid JSON such as an empty object or a repeated key.
    /// </summary>
    [Theory]
    [InlineData(null)]
    [InlineData("")]
    [InlineData("null")]
    [InlineData("{}")]
    [InlineData("[1, 2]")]
    [InlineData("{\"device\": \"fi")]
    [InlineData("{\"device\": \"other\", \"device\": \"third\"}")]
    [InlineData("\0\0\0\0\0\0\0\0")]
    [InlineData("\u0007\ud7ff\u0001%x}")]
    public void A_damaged_file_is_set_aside_and_its_copy_read(string? damage)
    {
        string file = Path.Combine(_folder, "settings.json");
        Settings.Open(file);
        Settings.GetOrMake("device", () => "first");
        Settings.SetInt("visits", 1);
        Settings.Save();
        File.Delete(file);
        if (damage is not null)
        {
            File.WriteAllText(file, damage);
        }

        // The second start shows that the first one's Save left a good file: the value is still
        // there, and nothing more has been set aside.
        for (int start = 0; start < 2; start++)
        {
            Settings.Open(file);
            Assert.Equal("first", Settings.GetOrMake("device", () => "new"));
            Settings.Save();
        }
        Assert.Equal(damage is null ? [] : [damage],
            Directory.GetFiles(_folder, "*.damaged-*").Select(File.ReadAllText));
    }

    [Fact]
    public void What_two_windows_make_at_their_first_start_is_the_same()
    {
        string file = Path.Combine(_folder, "settings.json");
        Settings.Open(file);
        // The other window came a moment earlier, after this one had found no file.
        File.WriteAllText(file, "{\"device\": \"other window's\"}");
        // The file appeared after Open, so GetOrMake has to look at it again before it calls the
        // maker.
        Assert.Equal("other window's", Settings.GetOrMake("device", () => "mine"));
    }

    [Fact]
    public void Two_windows_keep_each_others_settings()
    {
        string file = Path.Combine(_folder, "settings.json");
        File.WriteAllText(file, """{"music": 1, "bet": 10, "old": 1}""");
        Settings.Open(file);
        File.WriteAllText(file, """{"music": 0, "bet": 20, "old": 1, "new": 1}""");
        // A clearly later time makes the change visible even where file times are coarse.
        File.SetLastWriteTimeUtc(file, DateTime.UtcNow.AddSeconds(1));

        Settings.SetInt("bet", 30);
        Settings.Delete("old");
        Settings.Save();

        // Music and new come from the other window, bet from this one. The fallback 5 tells a
        // stored 0 from a missing value.
        Assert.Equal((0, 30, 1), (Settings.GetInt("music", 5), Settings.GetInt("bet"), Settings.GetInt("new")));
        Settings.Open(file);
        Assert.Equal((0, 30, 1), (Settings.GetInt("music", 5), Settings.GetInt("bet"), Settings.GetInt("new")));
        Assert.False(Settings.Has("old"));
    }

    [Fact]
    public void Two_downloads_of_one_file_leave_it_whole()
    {
        string file = Path.Combine(_folder, "machine.bytes");
        Parallel.For(0, 200, write =>
        {
            // The numbers 0 to 199 each fit a byte, so every writer has its own value and a mixed
            // file would show two.
            byte[] bytes = new byte[100_000];
            Array.Fill(bytes, (byte)write);
            AtomicFile.Write(file, bytes, waitForDisk: false);
        });
        Assert.Single(File.ReadAllBytes(file).Distinct());
        Assert.Equal([file], Directory.GetFiles(_folder));
    }

    /// <summary>
    /// Inside gives null for a path that leaves the folder, be it rooted or climbing:
    /// "a/../../b.txt" goes down one level and up two.
    /// </summary>
    [Theory]
    [InlineData("a/b.txt", true)]
    [InlineData("../b.txt", false)]
    [InlineData("a/../../b.txt", false)]
    [InlineData("/etc/passwd", false)]
    public void A_path_from_outside_stays_in_its_folder(string path, bool isInside) =>
        Assert.Equal(isInside, AtomicFile.Inside(_folder, path) is not null);
}
