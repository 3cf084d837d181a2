using System.Text.Json.Nodes;
using VELKModel;

namespace VELKRovav;

/// <summary>
/// Spins a machine whose games stand in separate parts of its scene. The screen hands the reels in.
/// </summary>
public class SceneThemeController : ThemeController
{
    protected override void OnCreate()
    {
        ThemeController.Instance = this;
        CurExtendData = GetExtendData();
    }

    protected override void OnDestroy()
    {
        ThemeController.Instance = null;
        RemoveListeners();
    }

    public override void OnRotationStoped(SpinResult? result)
    {
        UILogicController.Instance?.OnRotationStoped(result);
        OnResultAnimationFinished(result);
    }

    protected override void ParseQuest(JsonNode data)
    {
    }

    protected override void PaySeriesAtOnce(SpinResultList list)
    {
        if (list.app_version == 1)
        {
            UserData.user.AddCoins(list.TotalWins);
        }
    }

    protected override bool IsFreeGameOver() => Session.IsFreeSpin() && Session.FreeSpinLeft() == 0;

    // The game doesn't use what follows; the names are given.

    public static new SceneThemeController? Instance => ThemeController.Instance as SceneThemeController;
}
