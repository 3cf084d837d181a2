/*
 * Fits the common jackpot scene to this machine: it gives the names of the panel and the button
 * and the counting time, and puts in the pictures of the tier that was won. The protected
 * SetJackpotFrame finds the two images in the popup and passes them to the public one, which
 * builds the picture names through GetTypeName.
 */
namespace VELKRovav.zarudarevov2;

/// <summary>The scene of a grand jackpot.</summary>
public class ZarudArevov2JackPotPlayingController : JackpotWinScene
{
    protected override string PanelName => "jackpot0715";

    protected override string ButtonName => "collect";

    protected override float CountSeconds => 1.3f;

    public static string? GetTypeName(JackpotType type) => type switch
    {
        JackpotType.MINI => "mini",
        JackpotType.MINOR => "minor",
        JackpotType.MAJOR => "major",
        JackpotType.GRAND => "grand",
        _ => null,
    };

    public void SetJackpotFrame(Image jackpotTypeImage, Image progressive_awarde)
    {
        string? type = GetTypeName(jackpotType);
        LumexDebug.Log("jackpot type: " + type);
        Show(jackpotTypeImage, $"{ZarudArevov2Assets.Keys}base__pop__{type}");
        // For MINOR the name ends in "awarden_minor"; the spelling is part of the resource's name.
        Show(progressive_awarde, $"{ZarudArevov2Assets.Keys}base__pop__awarden_{type}");
    }

    protected override void SetJackpotFrame(GameObject popup)
    {
        // Both images must be there, otherwise neither is changed.
        if (popup.Find("type")?.Get<Image>() is { } type && popup.Find("awarded")?.Get<Image>() is { } awarded)
        {
            SetJackpotFrame(type, awarded);
        }
    }

    protected override void ClickBtn()
    {
        RovavSoundPlayer.Instance?.Play("click");
        base.ClickBtn();
    }

    private static void Show(Image image, string picture)
    {
        ImageHelper.ReplaceSprite(image, RovavResourcesLoader.GetSprite(picture));
        // Comes after the replacement, so that the size is that of the new picture.
        image.SetNativeSize();
    }
}
