namespace VELKRovav.rarariduv;

/// <summary>The cells of a series. They are made anew for each one.</summary>
public class RararIduvGridRotationController : GridRotationController
{
    private int count;

    public static new RararIduvGridRotationController? Instance =>
        RotationController.Instance as RararIduvGridRotationController;

    public override void Initialize()
    {
        rotationRules.STOP_INTERVAL = .1f;
        var documents = ThemeConfigData.Instance!;
        ThemeConfigPool.Instance.LoadThemeConfigByJson(documents.GetJsonData(documents.GetRespinConfig()), null);
        RararIduvPlayBarUIController.Instance?.HideGridRotationPanel();
        base.Initialize();
    }

    public override void OnStartRotation()
    {
        base.OnStartRotation();
        count = 0;
    }

    /// <summary>True for the first cell that asks in a respin: it sounds for all when the player stops them.</summary>
    public bool IsLastColumn() => count++ == 0;
}
