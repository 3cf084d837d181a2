/// <summary>Swallows all touches while it is open.</summary>
public static class GlobalBaffle
{
    private static GameObject? baffle_go;

    public static void Open()
    {
        // Removes the previous one first, so that opening twice never leaves a baffle that Close
        // can't reach.
        Close();
        if (Scenes.Find("TopView") is { } topView && Assets.Get<Template>("prefabs/baffle") is { } template)
        {
            baffle_go = template.Instantiate(topView);
        }
        else
        {
            LumexDebug.LogError("GlobalBaffle can't open");
        }
    }

    public static void Close()
    {
        baffle_go.OrNull()?.DestroyNow();
        // Forgets the destroyed object, so that closing again does nothing.
        baffle_go = null;
    }
}
