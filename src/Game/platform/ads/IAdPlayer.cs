namespace VELKAdv;

public interface IAdPlayer
{
    void Initialize();

    bool IsReady();

    void Play(Action<string> callback);
}
