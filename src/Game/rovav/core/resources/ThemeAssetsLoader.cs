using System.Collections;
using VELKAssets;
using VELKCom;
using VELKCommon;
using VELKFunction.Lobby;
using VELKModel;

namespace VELKRovav;

/// <summary>The package of a machine that comes as an enciphered file of its own.</summary>
public class ThemeAssetsLoader(Theme theme, string path) : ResourcesLoader(path)
{
    private Wait? _reading;
    private ArraySegment<byte>? _bytes;

    public ThemeAssetsLoader(Theme theme)
        : this(theme, theme.GetLocalPath())
    {
    }

    protected override bool IsOfMachine => true;

    public override string GetResourcePrefix() => theme.GetResourceName().Replace("/", "__") + "__";

    /// <summary>
    /// Begins before the loader is run, on another thread: deciphering takes as long as the first frames of the loading
    /// screen.
    /// </summary>
    public void ReadEarly()
    {
        string? file = FileUtils.GetWWWFullPath(AssetsPath + ".bytes", false);
        LumexDebug.Log("Start to Load theme resources at: " + file);
        bool isRead = false;
        _reading = Wait.Until(() => isRead);
        Background.Run(() => ReadFile(file), (bytes, error) =>
        {
            if (error is not null)
            {
                LumexDebug.LogException(error);
            }
            (_bytes, isRead) = (bytes, true);
        });
    }

    /// <summary>
    /// Without its file the player goes back to the lobby. With a damaged one the loader never becomes ready.
    /// </summary>
    protected override IEnumerator Loading()
    {
        GameManager.SetLoadResName(" path = " + AssetsPath);
        if (_reading is null)
        {
            ReadEarly();
        }
        yield return _reading;
        if (_bytes is null && FileUtils.IsFileExist(AssetsPath + ".bytes"))
        {
            // The copy came from another server, or from an earlier build, and each has a key of its own.
            yield return new AssetsDownloader().Download(theme, (_, _) => { });
            ReadEarly();
            yield return _reading;
        }
        var file = _bytes;
        (_reading, _bytes) = (null, null);
        if (file is not { } bytes)
        {
            LumexDebug.LogError("Failed Loading Resource:" + AssetsPath);
            NewsTeller.Tell("THIS MACHINE IS LOCKED", "Please ask the server's owner for the machine file key");
            MachineVisit.End();
            Scenes.Load(SceneNames.LoadingLobby);
            yield break;
        }
        try
        {
            Package = Assets.OpenFile(AssetsPath, bytes);
        }
        catch (Exception error) when (error is InvalidDataException or IOException)
        {
            LumexDebug.LogError("failed loading " + AssetsPath);
            yield break;
        }
        InitConfig();
        isReady = true;
    }

    private static ArraySegment<byte>? ReadFile(string? file)
    {
        const string Address = "file:///";
        string? path = file?.StartsWith(Address, StringComparison.Ordinal) == true ? file[Address.Length..] : file;
        return path is not null && File.Exists(path)
            ? XXTEADecrypt.DecryptInPlace(File.ReadAllBytes(path), Constants.PASSWORD)
            : null;
    }

    // The game doesn't use what follows; the names are given.

    public override bool IsResReady() => FileUtils.IsFileExist(AssetsPath + ".bytes");
}
