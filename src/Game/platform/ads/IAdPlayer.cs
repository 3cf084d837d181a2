namespace VELKAdv;

public interface IAdPlayer
{
    // The game doesn't use what follows; the names are given.

    void Initialize();

    bool IsReady();

    void Play(Action<string> callback);
}
