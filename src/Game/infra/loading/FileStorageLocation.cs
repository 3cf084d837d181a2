namespace VELKAssets;

public enum FileStorageLocation
{
    /// <summary>Built into the program, found by name.</summary>
    Resources = 0,

    /// <summary>Files that come with the program.</summary>
    StreamingAssets = 1,

    /// <summary>Files that the game has written.</summary>
    LocalStorage = 2,
}
