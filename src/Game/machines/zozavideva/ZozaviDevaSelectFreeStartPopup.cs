/*
 * Fills the start popup of the free game with pictures for the current award, then leaves the
 * opening and closing to the base popup.
 */
namespace VELKRovav.zozavideva;

/// <summary>Tells how many free spins wait behind the picked horse, and how many wilds come with them.</summary>
public class ZozaviDevaSelectFreeStartPopup : LinkStartPopup
{
    private const string Pictures = "rovav__zozavideva__dynamicloadassets__";

    protected override string ButtonName => "button_5";

    protected override string OpeningSound => "free_spin_start";

    protected override void OnCreate()
    {
        base.OnCreate();
        var award = ZozaviDevaAward.Current;
        // The number is part of the picture's name, so eight spins need a sprite ending in
        // tancuang_cishu_8.
        Show("1_1", $"{Pictures}tancuang_cishu_{award.Spins}");
        Show("3_1/Image1", $"{Pictures}wild_{award.Wilds}");
    }

    public override void OnStartClick()
    {
        RovavSoundPlayer.Instance?.PlayCollectDialogClose();
        base.OnStartClick();
    }

    private void Show(string name, string picture)
    {
        if (Body.Root.Find(name)?.Get<Image>() is { } image)
        {
            ImageHelper.ReplaceSprite(image, RovavResourcesLoader.GetSprite(picture));
            // Pictures may differ in size, and the image would otherwise stretch the new one to
            // the old bounds.
            image.SetNativeSize();
        }
    }
}
