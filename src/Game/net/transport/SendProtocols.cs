namespace VELKNet;

/// <summary>The names travel in the request envelope.</summary>
public enum SendProtocols
{
    None = 0,
    TCP = 1,
    HTTPS = 2,
}
