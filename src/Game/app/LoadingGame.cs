using System.Collections;
using Rovav.Engine;
using VELKModel;
using VELKNet;

namespace VELKMod.Loading;

/// <summary>Waits for the sign-in, fetches the start-up configuration and opens the lobby.</summary>
public sealed class LoadingGame : Component
{
    private const float AskAgainSeconds = 10;

    private float timer = AskAgainSeconds + 2;
    private bool isDataReady;

    protected override void OnCreate() => GameConfig.SetCurScene("loading_game");

    protected override void OnStart() => StartRoutine(Enter());

    protected override void OnUpdate()
    {
        timer += Time.Delta;
        if (!isDataReady && GameManager.registered && timer > AskAgainSeconds)
        {
            timer = 0;
            MessageSender.Instance.All_Config(AllConfigResponse);
        }
    }

    private IEnumerator Enter()
    {
        yield return Wait.Until(() => isDataReady);
        Scenes.Load(SceneNames.Lobby);
    }

    private void AllConfigResponse(ReceiveMessage message)
    {
        if (message.IsSucceed())
        {
            UserData.UpdateData(JsonUtil.GetJsonData(message.Data, "get_profile"));
            isDataReady = true;
        }
    }
}
