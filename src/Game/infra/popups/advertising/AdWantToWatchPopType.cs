namespace VELKPopup.Advertising;

/// <summary>When a video is offered.</summary>
public enum AdWantToWatchPopType
{
    None = -1,

    /// <summary>While a machine is being fetched.</summary>
    ThemeDownload = 0,

    /// <summary>Back in the lobby from a machine.</summary>
    ReturnLobbyScene = 1,
}
