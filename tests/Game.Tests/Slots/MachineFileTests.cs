/*
 * Checks how a machine's package is loaded from an enciphered file in a temporary folder. Load
 * writes the bytes to the theme's path, runs the loader's routine on a component made for it and
 * returns the loader for the test to look at. The constructor points the storage at the folder,
 * and Dispose takes that back.
 */
using Rovav.Engine;
using VELKAssets;
using VELKCom;
using VELKModel;
using VELKCommon;
using VELKRovav;

namespace Rovav.Game.Tests.Slots;

/// <summary>Machines that come as an enciphered file of their own.</summary>
public class MachineFileTests : GameTest
{
    private readonly string _folder = Directory.CreateTempSubdirectory("rovav-machine-").FullName;
    private readonly Theme _theme = new("ZarudArevov");

    public MachineFileTests() => StorageHelper.SetRoots(_folder);

    public override void Dispose()
    {
        // Assets and storage let go of the folder before it is deleted.
        Assets.Release(_theme.GetLocalPath());
        StorageHelper.SetRoots();
        Directory.Delete(_folder, true);
        base.Dispose();
    }

    [Fact]
    public void A_machines_file_opens_with_the_builds_key()
    {
        var loader = Load(XXTEAEncrypt.Encrypt(File.ReadAllBytes(BuiltContent.BuiltInPackage), Constants.PASSWORD));
        Assert.True(loader.IsFinished());
        Assert.NotNull(loader.GetJsonData("streamingassets"));
    }

    [Fact]
    public void One_with_another_key_leads_back_to_the_lobby()
    {
        Assert.False(Load(XXTEAEncrypt.Encrypt([1, 2, 3, 4, 5], "another key")).IsFinished());
        ExpectError("Failed to download");
        ExpectError("Failed Loading Resource:");
        Assert.Equal(SceneNames.LoadingLobby, Scenes.CurrentName);
    }

    [Fact]
    public void An_empty_one_never_gets_ready()
    {
        Assert.False(Load([]).IsFinished());
        ExpectError("failed loading ");
    }

    private ThemeAssetsLoader Load(byte[] file)
    {
        // Without this check a failed write would look like a failed load.
        Assert.True(FileUtils.SaveFile(file, _theme.GetLocalPath() + ".bytes"));
        var loader = new ThemeAssetsLoader(_theme);
        new GameObject("loading").Add<Runner>().StartRoutine(loader.LoadAll());
        // One that can't be read is fetched anew, and read again.
        for (int step = 0; step < 3; step++)
        {
            // The routine goes on only while frames run, so each round waits for the work outside
            // them and then gives it five frames to take up the result.
            WaitForOutsideWork();
            Run(5);
        }
        return loader;
    }

    private sealed class Runner : Component;
}
