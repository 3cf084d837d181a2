namespace VELKRovav.radazuzovu;

/// <summary>Neither a picked series nor a pick that is still open has free spins to count.</summary>
public class RadazuZovuPlayBarUIController : RaraderirUzavPlayBarUIController
{
    /// <summary>Lays the lines between the cells over the grid.</summary>
    public static void DrawGridLines()
    {
        if (Instance?.view_4 is { } view)
        {
            string key = RaraderirUzavThemeUtility.Current!.path + "__base__item_tiao_1";
            ImageHelper.CreateImage("item_tiao_1", view, default, key).GameObject.SetAsFirstSibling();
        }
    }

    public override void RefreshFreeTimeText()
    {
        if (ThemeSession.Instance.FreeSpinCount() > 1)
        {
            base.RefreshFreeTimeText();
        }
    }
}
