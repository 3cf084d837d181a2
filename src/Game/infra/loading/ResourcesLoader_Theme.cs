/*
 * Answers look-ups by key from one opened package. LoadAll runs the steps in a fixed order:
 * DownloadMissing fetches what the device lacks, OpenPackage sets Package, InitConfig reads the
 * tables of sounds, animations and symbols, and only then is isReady set. Getters that take a path
 * go through Get, which turns it into a key and reads Package; sounds and animations are looked up
 * by name in the tables first, which give the paths. Before LoadAll and after Clear there is no
 * Package, so asset look-ups find nothing.
 */
using System.Collections;
using System.Text.Json.Nodes;
using VELKAssets;
using VELKModel;
using VELKNet;
using VELKRovav;

namespace Velk.addressable;

/// <summary>
/// A whole package, loaded before its screen opens, so that every look-up answers at once. Machines, the lobby and
/// shared art come through it.
/// </summary>
/// <param name="label">The package's label; with "__" also the beginning of its configurations' keys.</param>
public class ResourcesLoader_Theme(string label, IReadOnlyList<string> spriteAtlasList)
    : ResourcesLoader(spriteAtlasList), IResourcesLoader
{
    private const int DownloadAttempts = 2;
    /// <summary>
    /// {0} is filled with AssetsPath and {1} with the key; a getter that passes its own message has
    /// to keep these two in that order.
    /// </summary>
    private const string MissingMessage = "AssetsBundle:{0}  Cann't Find Resource: {1}";

    private SoundConfig? _SoundConfig;
    private SymbolConfig? _SymbolConfig;
    private AnimationConfig? _AnimationConfig;
    /// <summary>
    /// Stays null when nothing had to be downloaded; GetPercentage and DownloadMissing tell the
    /// cases apart by that.
    /// </summary>
    private AssetDownload? download_handle;

    /// <summary>
    /// Serves as the label for size, download and opening, and as the start of the table keys, so
    /// it has to be right before LoadAll runs.
    /// </summary>
    public string AssetsPath { get; set; } = label;

    /// <summary>What the look-ups read; none before loading and after <see cref="Clear"/>.</summary>
    protected IAssetPackage? Package { get; set; }

    public bool IsFinished() => isReady;

    public virtual string GetResourcePrefix() => AssetsPath + "__";

    /// <summary>
    /// Loads the package. It becomes ready even when something failed: screens wait for that, and what is missing is
    /// told by the look-ups.
    /// </summary>
    public virtual IEnumerator LoadAll()
    {
        if (isReady)
        {
            yield break;
        }
        double start = Time.RealNow;
        GameManager.SetLoadResName(" path = " + AssetsPath);
        yield return DownloadMissing();
        yield return OpenPackage();
        InitConfig();
        // Set last, so that whoever polls IsFinished finds the tables already built.
        isReady = true;
        LumexDebug.LogFormat("{0} : loaded in {1:0.00} s", AssetsPath, Time.RealNow - start);
    }

    /// <summary>Once all packages of a screen are open.</summary>
    public void ReadAhead() => (Package as PackageFile)?.ReadAhead();

    /// <summary>For the machine that opens, whose features show their pictures again and again.</summary>
    public void FavorPictures() => (Package as PackageFile)?.FavorPictures(
        key => key.Contains("__paytable", StringComparison.OrdinalIgnoreCase));

    /// <summary>
    /// With a download, fetching and opening count half each: a download at 0.6 gives 0.3, a
    /// finished one 0.5 until Package is set. Without a download it goes from 0 straight to 1.
    /// </summary>
    public virtual float GetPercentage()
    {
        if (isReady)
        {
            return 1;
        }
        float opened = Package is null ? 0 : 1;
        return download_handle is null ? opened : .5f * download_handle.Progress + .5f * opened;
    }

    /// <summary>
    /// Unlike the base method, this leaves isReady alone: a size of 0 only means that nothing is
    /// left to fetch, while the package still has to be opened and its tables read.
    /// </summary>
    public override AssetRequest<long> GetDownloadSizeAsync(string label) => Assets.GetDownloadSize(label);

    public AssetRequest<long> GetDownloadSizeAsync() => GetDownloadSizeAsync(AssetsPath);

    /// <summary>
    /// Doesn't set isReady as the base method does; otherwise a finished download would pass for a
    /// finished load.
    /// </summary>
    public override AssetDownload DownloadDependenciesAsync(string label) => Assets.Download(label);

    public AssetDownload DownloadDependenciesAsync() => DownloadDependenciesAsync(AssetsPath);

    public Sprite? GetSprite(string path) => Get<Sprite>(path);

    public Template? GetGameObject(string path) => Get<Template>(path);

    public Material? GetMaterial(string path) => Get<Material>(path);

    public FontAsset? GetFont(string path) =>
        Get<FontAsset>(path, "[ResourcesLoader] AssetsBundle:{0}  Cann't Find Resource: {1}");

    public AnimatorData? GetAnimationClip(string path) =>
        Get<AnimatorData>(path, "AssetsBundle:{0}  Cann't Find AnimationClip Resource: {1}");

    public SoundClip? GetAudioClip(string path) => Get<SoundClip>(path);

    /// <summary>
    /// Takes paths with slashes as well as finished keys, and looks at the name only, not at the
    /// asset's type. Null gives false, which ContainsSounds relies on for names without a path.
    /// </summary>
    public bool Contains(string? name) => name is not null && Package?.Has(ToKey(name)) == true;

    /// <param name="fileName">A key as it stands; slashes aren't converted.</param>
    public JsonNode? GetJsonData(string fileName)
    {
        // Text that isn't valid JSON makes Parse throw; only a missing text ends in the warning
        // and null.
        if (GetText(fileName) is { } text)
        {
            return JsonNode.Parse(text);
        }
        WarnMissing(fileName);
        return null;
    }

    /// <summary>
    /// A name that the table lacks gives null without a warning; a path that the package lacks is
    /// logged by GetAudioClip.
    /// </summary>
    public SoundClip? GetSound(string name) => _SoundConfig?.GetPath(name) is { } path ? GetAudioClip(path) : null;

    public bool ContainsSounds(string name) => Contains(_SoundConfig?.GetPath(name));

    /// <summary>
    /// Null when the name is unknown. Frames that can't be found are logged and left out, so the
    /// list can be shorter than the configured one, or even empty.
    /// </summary>
    public List<Sprite>? GetAnimation(string name)
    {
        if (FindAnimation(name) is not { } paths)
        {
            return null;
        }
        var frames = new List<Sprite>();
        foreach (string path in paths)
        {
            if (Package?.Get(path, typeof(Sprite)) is Sprite frame)
            {
                frames.Add(frame);
            }
            else
            {
                LumexDebug.LogErrorFormat(
                    "AssetsBundle:{0}  Cann't Find Animation path: {1}, paht : {2}", AssetsPath, name, path);
            }
        }
        return frames;
    }

    /// <summary>
    /// Reads only the first path of the animation, as a template rather than as pictures; an empty
    /// list gives null.
    /// </summary>
    public Template? GetSpinAnimation(string name) =>
        FindAnimation(name) is [var path, ..] ? Package?.Get(path, typeof(Template)) as Template : null;

    public AnimationConfig? GetAnimationConfig() => _AnimationConfig;

    /// <summary>
    /// 0 for an unknown name, 1 for a single path, 2 for any other list, an empty one included. It
    /// asks the table directly, so an unknown name isn't logged.
    /// </summary>
    public int GetAnimationType(string name) => _AnimationConfig?.GetPathList(name) switch
    {
        null => 0,
        { Count: 1 } => 1,
        _ => 2,
    };

    /// <summary>
    /// Throws when the package brought no symbol table, whereas GetSymbolList then answers with an
    /// empty list.
    /// </summary>
    public Symbol GetSymbol(int itemId) =>
        (_SymbolConfig ?? throw new KeyNotFoundException($"{AssetsPath} has no symbols.")).GetSymbol(itemId);

    public List<Symbol> GetSymbolList() => _SymbolConfig?.GetSymbolList() ?? [];

    /// <summary>Empties the loader. It counts as ready still: a new one is made to load again.</summary>
    public virtual void Clear()
    {
        _AnimationConfig?.Clear();
        _SymbolConfig?.Clear();
        _SoundConfig?.Clear();
        ReleaseAll();
        if (Package is not null)
        {
            // ReleaseAll covers only what was loaded through the base class, so the opened package
            // is released here, by its own label, since AssetsPath can be changed. Setting Package
            // to null keeps a second Clear from releasing it again.
            Assets.Release(Package.Label);
            Package = null;
        }
    }

    /// <summary>Makes <see cref="Package"/> from what is on the device.</summary>
    protected virtual IEnumerator OpenPackage()
    {
        var missing = GetDownloadSizeAsync();
        if (!missing.IsDone)
        {
            yield return missing;
        }
        // Only a package with nothing left to fetch is opened. Otherwise Package stays null, which
        // is reported below, and LoadAll carries on.
        if (missing.Result == 0)
        {
            var opening = Assets.Open(AssetsPath);
            if (!opening.IsDone)
            {
                yield return opening;
            }
            Package = Assets.GetPackage(AssetsPath);
        }
        if (Package is null)
        {
            LumexDebug.LogError($"LoadAsset {AssetsPath} Cache Error");
            MessageSender.Instance.Fronts_Error("load", AssetsPath + "_Cache");
        }
    }

    private IEnumerator DownloadMissing()
    {
        for (int attempt = 0; attempt < DownloadAttempts; attempt++)
        {
            var size = GetDownloadSizeAsync();
            if (size is { IsDone: true, Result: 0 })
            {
                // A wait would cost a frame.
                break;
            }
            yield return size;
            // Reached in the second round too: a download that succeeded isn't repeated, even if
            // the size still isn't 0.
            if (size.Result <= 0 || download_handle is { HasSucceeded: true })
            {
                break;
            }
            double start = Time.RealNow;
            MessageSender.Instance.UserEvent("download.start." + AssetsPath);
            download_handle = DownloadDependenciesAsync();
            yield return download_handle;
            string result = download_handle.HasSucceeded ? "success" : "failed";
            MessageSender.Instance.UserEvent($"download.{result}.{AssetsPath}", (float)(Time.RealNow - start));
        }
        // Looks at the last download only, so a first failure made good by the second try isn't
        // told to the player.
        if (download_handle is { HasSucceeded: false } failed)
        {
            StorageHelper.TellDownloadFailed(failed.LacksRoom);
        }
    }

    /// <summary>The package of the machine that is being entered.</summary>
    protected virtual bool IsOfMachine => string.Equals(
        ThemeManager.current_theme?.GetThemeNameNotVIP(), AssetsPath, StringComparison.OrdinalIgnoreCase);

    /// <summary>Builds the package's tables of sounds, animations and symbols.</summary>
    protected void InitConfig()
    {
        LumexDebug.LogFormat("LoadAsset {0} InitConfig: ", AssetsPath);
        double start = Time.RealNow;
        // A machine may bring its tables in its code instead of its package.
        var compiledIn = IsOfMachine ? ThemeConfigData.Instance : null;
        string prefix = GetResourcePrefix();
        // The package's own text wins over the compiled-in one. For the label "lobby" the key is
        // "lobby__sounds". With neither, the field stays null and the look-ups treat the table as
        // empty or missing.
        if ((GetText(prefix + "sounds") ?? compiledIn?.GetSoundsConfig()) is { } sounds)
        {
            _SoundConfig = new SoundConfig(sounds);
        }
        if ((GetText(prefix + "animation") ?? compiledIn?.GetAnimationConfig()) is { } animations)
        {
            _AnimationConfig = new AnimationConfig(animations);
        }
        if ((GetText(prefix + "symbol") ?? compiledIn?.GetSymbolConfig()) is { } symbols)
        {
            _SymbolConfig = new SymbolConfig(symbols);
        }
        LumexDebug.LogFormat("Finished Init {0} Config, taking time: {1}", AssetsPath, Time.RealNow - start);
    }

    private List<string>? FindAnimation(string name)
    {
        var paths = _AnimationConfig?.GetPathList(name);
        if (paths is null)
        {
            LumexDebug.LogWarningFormat("AssetsBundle:{0}  Cann't Find Animation: {1}", AssetsPath, name);
        }
        return paths;
    }

    private string? GetText(string key) => (Package?.Get(key, typeof(TextAsset)) as TextAsset)?.Value;

    private T? Get<T>(string path, string warning = MissingMessage)
        where T : class, IAsset
    {
        string key = ToKey(path);
        if (Package?.Get(key, typeof(T)) is T asset)
        {
            return asset;
        }
        // An entry that exists under another type also gives null, but isn't logged as missing.
        if (!Contains(key))
        {
            WarnMissing(key, warning);
        }
        return null;
    }

    private void WarnMissing(string key, string warning = MissingMessage)
    {
        LumexDebug.LogWarningFormat(warning, AssetsPath, key);
        // Machines are asked first for what the shared packages have.
        if (!Assets.Has(key))
        {
            Log.Missing(key);
        }
    }

    /// <summary>
    /// "icons/coin" becomes "icons__coin". A finished key has no slash and stays as it is, so
    /// converting twice does no harm.
    /// </summary>
    private static string ToKey(string path) => path.Replace("/", "__");

    // The game doesn't use what follows; the names are given.

    protected override IEnumerable<string> Labels => Package is null ? [] : [Package.Label];

    public T? Find<T>(string path)
        where T : class
    {
        string key = ToKey(path);
        // JSON isn't stored as an asset of its own type but parsed from a text, and only for
        // exactly JsonNode, not for classes derived from it.
        if (typeof(T) == typeof(JsonNode))
        {
            return GetJsonData(key) as T;
        }
        if (Package?.Get(key, typeof(T)) is T asset)
        {
            return asset;
        }
        if (Contains(key))
        {
            LumexDebug.LogError($"ResourcesLoader convert T failure  = {typeof(T)} path= {path} key= {key}");
        }
        else
        {
            WarnMissing(key);
        }
        return null;
    }

    public List<Symbol> GetSymbolAnimationList() => _SymbolConfig?.GetSymbolAnimationList() ?? [];

    /// <summary>
    /// Unlike Clear, this leaves Package and the tables set.
    /// </summary>
    public void UnloadAssetBundle() => ReleaseAll();
}
