using Rovav.Server.Accounts;

namespace Rovav.Server.Gifts.Videos;

public sealed class VideoState : IPlayerState
{
    public static string Key => "videos";

    public DateOnly LastVideo { get; set; }

    /// <summary>Videos watched on that day.</summary>
    public int Videos { get; set; }

    /// <summary>One has begun and wasn't paid yet.</summary>
    public bool IsWatching { get; set; }
}
