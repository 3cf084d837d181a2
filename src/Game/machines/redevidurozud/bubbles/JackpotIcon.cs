namespace VELKRovav.redevidurozud;

/// <summary>The name of a jackpot, in a bubble or on a pearl.</summary>
internal static class JackpotIcon
{
    public static Image Create(string tier, GameObject parent)
    {
        var icon = RovavPrefabs.NewImage(parent);
        icon.Sprite = icon.OverrideSprite =
            RovavResourcesLoader.GetSprite("rovav__redevidurozud__dynamicloadassets__" + tier);
        icon.SetNativeSize();
        icon.IsTouchable = false;
        return icon;
    }
}
