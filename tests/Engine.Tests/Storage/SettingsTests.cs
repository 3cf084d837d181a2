namespace Rovav.Engine.Tests.Storage;

public sealed class SettingsTests : EngineTest
{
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
        Settings.Open(file);

        Assert.Equal(7, Settings.GetInt("whole"));
        Assert.Equal(.1f, Settings.GetFloat("part"));
        Assert.Equal("", Settings.GetString("empty", "standard"));
        Assert.Equal("standard", Settings.GetString("absent", "standard"));
        Assert.True(Settings.Has("empty"));
        Assert.False(Settings.Has("absent"));
        Assert.Equal([file], Directory.GetFiles(_folder));
    }

    [Fact]
    public void A_damaged_file_is_told_of_and_begins_anew()
    {
        string file = Path.Combine(_folder, "settings.json");
        File.WriteAllText(file, "{\"whole\": 7");
        Settings.Open(file);
        Assert.Equal(1, Settings.GetInt("whole", 1));
        Assert.Single(Errors);
        Errors.Clear();
    }

    [Fact]
    public void Two_downloads_of_one_file_leave_it_whole()
    {
        string file = Path.Combine(_folder, "machine.bytes");
        Parallel.For(0, 200, write =>
        {
            byte[] bytes = new byte[100_000];
            Array.Fill(bytes, (byte)write);
            AtomicFile.Write(file, bytes, waitForDisk: false);
        });
        Assert.Single(File.ReadAllBytes(file).Distinct());
        Assert.Equal([file], Directory.GetFiles(_folder));
    }

    [Theory]
    [InlineData("a/b.txt", true)]
    [InlineData("../b.txt", false)]
    [InlineData("a/../../b.txt", false)]
    [InlineData("/etc/passwd", false)]
    public void A_path_from_outside_stays_in_its_folder(string path, bool isInside) =>
        Assert.Equal(isInside, AtomicFile.Inside(_folder, path) is not null);
}
