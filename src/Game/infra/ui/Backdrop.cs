/// <summary>The lobby or the machine, behind popups and the pages of side games.</summary>
public static class Backdrop
{
    public static bool IsCovered => Scenes.FindComponents<Shade>().Any()
        || Scenes.FindComponents<Canvas>().Any(canvas => canvas.StillsBackdrop || canvas.HidesBackdrop);
}
