namespace VELKNet;

/// <summary>A way to the server.</summary>
public interface IConnector
{
    bool IsConnected();

    void Break();
}
