namespace VELKFunction.Setting;

/// <summary>A button that writes to the support.</summary>
public sealed class Support : Component
{
    protected override void OnCreate()
    {
        if (Get<Button>() is { } button)
        {
            button.Clicked += () => PlatformHelper.GetPlatformHelper().SendEmails(null, null, null);
        }
    }
}
