using System.Collections;
using Rovav.Engine;
using VELKAssets;
using VELKCom;
using VELKCommon;
using VELKModel;

namespace VELKRovav;

/// <summary>The package of a machine that comes as an enciphered file of its own.</summary>
public class ThemeAssetsLoader(Theme theme, string path) : ResourcesLoader(path)
{
    public ThemeAssetsLoader(Theme theme)
        : this(theme, theme.GetLocalPath())
    {
    }

    protected override bool IsOfMachine => true;

    public override string GetResourcePrefix() => theme.GetResourceName().Replace("/", "__") + "__";

    public override bool IsResReady() => FileUtils.IsFileExist(AssetsPath + ".bytes");

    /// <summary>A loader whose file can't be read never becomes ready: the player goes back to the lobby.</summary>
    protected override IEnumerator Loading()
    {
        string? file = FileUtils.GetWWWFullPath(AssetsPath + ".bytes", false);
        LumexDebug.Log("Start to Load theme resources at: " + file);
        GameManager.SetLoadResName(" path = " + AssetsPath);
        yield return null;
        if (ReadFile(file) is not { } bytes)
        {
            LumexDebug.LogError("Failed Loading Resource:" + file);
            Scenes.Load(SceneNames.LoadingLobby);
            yield break;
        }
        try
        {
            Package = Assets.OpenFile(AssetsPath, bytes);
        }
        catch (Exception error) when (error is InvalidDataException or IOException)
        {
            LumexDebug.LogError("failed loading " + file);
            yield break;
        }
        InitConfig();
        isReady = true;
    }

    private static byte[]? ReadFile(string? file)
    {
        const string Address = "file:///";
        string? path = file?.StartsWith(Address, StringComparison.Ordinal) == true ? file[Address.Length..] : file;
        return path is not null && File.Exists(path)
            ? XXTEADecrypt.Decrypt(File.ReadAllBytes(path), Constants.PASSWORD)
            : null;
    }
}
