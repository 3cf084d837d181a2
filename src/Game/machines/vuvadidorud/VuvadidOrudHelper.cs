namespace VELKRovav.vuvadidorud;

/// <summary>The values on the coins move along with them.</summary>
public class VuvadidOrudHelper : LinkHelper
{
    /// <param name="movement">"isappear" when the coin lands, "istext" when it wins respins.</param>
    public static void MoveValue(ItemImage bonus, string movement) =>
        bonus.Image.GameObject.GetInChildren<Animator>().FirstOrDefault()?.SetBool(movement, true);

    protected override Image CreateBadge(GameObject bonus) => Copy("bonusimg", bonus).Get<Image>()!;
}
