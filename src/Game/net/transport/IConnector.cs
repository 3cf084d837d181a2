namespace VELKNet;

/// <summary>A way to the server.</summary>
public interface IConnector
{
    // The game doesn't use what follows; the names are given.

    bool IsConnected();

    void Break();
}
