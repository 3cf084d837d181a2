namespace Rovav.Engine;

/// <summary>Decodes pictures on threads of its own, those first that something waits for.</summary>
internal static class PictureLoader
{
    private const int Threads = 3;

    private static readonly UrgentQueue<(Sprite Sprite, Action Loaded)> Waiting = new();

    static PictureLoader()
    {
        for (int thread = 0; thread < Threads; thread++)
        {
            PatientThread.Start("picture loader", Run);
        }
    }

    /// <param name="loaded">Called on the loader's thread.</param>
    public static void Load(Sprite sprite, bool isUrgent, Action loaded) => Waiting.Add((sprite, loaded), isUrgent);

    private static void Run()
    {
        while (Waiting.Take(out var next))
        {
            Guard.Run(next.Sprite.LoadAhead);
            next.Loaded();
        }
    }
}
