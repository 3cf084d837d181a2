/*
 * Checks saving and finding files across two storage roots, with real folders in a temporary
 * directory. The constructor points StorageHelper at them and adds a package in memory that lists
 * the shipped files; Dispose undoes both and deletes the directory. Saving tries the first root
 * before the second, and lookups prefer a stored file to a shipped one. A disk that fails is
 * imitated by a folder standing where the temporary ".partial" file has to be written.
 */
using System.Text;
using Rovav.Engine;
using VELKAssets;

namespace Rovav.Game.Tests.Infra;

public class StorageTests : GameTest
{
    /// <summary>
    /// xUnit builds a new instance for each test case, so each case gets its own empty directory.
    /// </summary>
    private readonly string _folder = Directory.CreateTempSubdirectory("rovav-storage-").FullName;

    public StorageTests()
    {
        StorageHelper.SetRoots(First, Second);
        Assets.Add(new MemoryPackage("lists")
            .Add("resources", new TextAsset("resources", """["rules.json"]"""))
            .Add("streamingassets", new TextAsset("streamingassets", """["android/shipped.bytes"]"""))
            .Add("rules", new TextAsset("rules", """{"lines":[1,2]}""")));
    }

    private string First => Path.Combine(_folder, "first");

    private string Second => Path.Combine(_folder, "second");

    /// <summary>
    /// The roots and the package are shared beyond this instance, so they are put back for later
    /// tests before the directory goes.
    /// </summary>
    public override void Dispose()
    {
        Assets.Release("lists");
        StorageHelper.SetRoots();
        Directory.Delete(_folder, true);
        base.Dispose();
    }

    [Fact]
    public void A_full_disk_is_left_for_the_next_and_the_old_copy_goes()
    {
        Assert.True(StorageHelper.SaveData("rovav/state", Encoding.UTF8.GetBytes("old")));
        // A folder in the way of the new file's first copy: writing fails there.
        Directory.CreateDirectory(Path.Combine(First, "rovav", "state.partial"));
        Assert.True(StorageHelper.SaveData("rovav/state", Encoding.UTF8.GetBytes("new")));
        // The first root comes first in a lookup, so a path in the second also shows that the old
        // copy there no longer counts.
        string path = StorageHelper.GetStorageFullFile("rovav/state")!;
        Assert.StartsWith(Second, path);
        Assert.Equal("new", File.ReadAllText(path));
        ExpectError("state.partial");
    }

    [Fact]
    public void When_no_disk_takes_the_file_the_old_copy_stays_and_it_is_said_so()
    {
        Assert.True(StorageHelper.SaveData("state", [1]));
        foreach (string root in (string[])[First, Second])
        {
            Directory.CreateDirectory(Path.Combine(root, "state.partial"));
        }
        // SaveFile reports failure by returning false, and the old byte 1 stays readable. The
        // notice to the player is on screen only after the next frame.
        Assert.False(FileUtils.SaveFile([2], "state"));
        Assert.Equal([1], File.ReadAllBytes(StorageHelper.GetStorageFullFile("state")!));
        Loop.Frame(0);
        Assert.Contains("disk is full", Scenes.FindComponent<Text>()!.Value);
        ExpectError("couldn't save data to any");
        ExpectError("state.partial");
    }

    /// <summary>
    /// The three ways out: up from the root, an absolute path, which Path.Combine would take in
    /// place of the root, and one folder down followed by two up.
    /// </summary>
    [Theory]
    [InlineData("../outside")]
    [InlineData("/tmp/outside")]
    [InlineData("rovav/../../outside")]
    public void Nothing_leaves_the_storage(string path)
    {
        Assert.False(StorageHelper.SaveData(path, [1]));
        Assert.Null(StorageHelper.GetStorageFullFile(path));
        // This overload, which takes a range of the bytes, throws where SaveData returns false.
        Assert.Throws<IOException>(() => FileUtils.SaveFile([1], 0, 1, path));
    }

    [Fact]
    public void Stored_files_come_before_shipped_ones()
    {
        // A name from the shipped list becomes a file address, a resource keeps its plain name,
        // and an unknown name gives null.
        Assert.StartsWith("file:///", FileUtils.GetWWWFullPath("shipped.bytes", true));
        Assert.Equal("rules.json", FileUtils.GetWWWFullPath("rules.json", true));
        Assert.Null(FileUtils.GetWWWFullPath("nowhere", true));
        FileUtils.SaveFile([7], "shipped.bytes");
        string address = FileUtils.GetWWWFullPath("shipped.bytes", true)!;
        Assert.EndsWith("first/shipped.bytes", address.Replace('\\', '/'));
        var request = WebRequest.Get(address);
        WaitForOutsideWork();
        Run();
        Assert.Equal([7], request.Bytes);
        Assert.Equal(2, (int)FileUtils.LoadJsonFromResources("rules.json")["lines"]![1]!);
        Assert.Throws<FileNotFoundException>(() => FileUtils.LoadJsonFromResources("absent.json"));
    }

    [Theory]
    [InlineData("name", "name")]
    [InlineData("a.b.json", "a.b")]
    public void Extensions_are_cut_at_the_last_dot(string path, string expected) =>
        Assert.Equal(expected, FileUtils.RemoveFileExtension(path));
}
