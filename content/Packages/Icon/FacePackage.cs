using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Icon;

/// <summary>
/// A machine's card in the lobby's list and its loading screen. Each machine derives one in its own folder.
/// </summary>
internal abstract class FacePackage(params MachineFace[] faces) : Package("Icon")
{
    private static readonly SKSize Small = new(212, 240);
    private static readonly SKSize Landscape = new(1600, 720);
    private static readonly SKSize Portrait = new(720, 1600);

    protected override void Build()
    {
        foreach (var face in faces)
        {
            Sprite($"symbol__{face.Key}_small", Small.Width, Small.Height,
                canvas => FaceArt.DrawCard(canvas, face, Small));
            BuildLoading(face);
            if (face.HasPoster)
            {
                var (size, logo) = (Posters.Size, Posters.Logo);
                Sprite($"symbol__{face.Key}_big", size.Width, size.Height,
                    canvas => FaceArt.DrawPoster(canvas, face, size));
                Sprite($"symbol__{face.Key}_big_logo", logo.Width, logo.Height,
                    canvas => FaceArt.DrawTitle(canvas, face, logo));
            }
        }
    }

    /// <summary>
    /// The loading screen's background, then the ground, the filling and the ring of its progress bar.
    /// </summary>
    private void BuildLoading(MachineFace face)
    {
        string path = $"loading/loading_{face.Key}";
        var screen = face.IsPortrait ? Portrait : Landscape;
        var cabinet = face.Theme.Cabinet;
        Resource(path + ".jpg", screen.Width, screen.Height, canvas => FaceArt.DrawLoading(canvas, face, screen));
        Resource(path + "_1.png", 582, 50, canvas =>
            Panel.DrawDisplay(canvas, SKRect.Create(3, 2, 576, 42), 21, cabinet.Field, cabinet.Trim));
        Resource(path + "_2.png", 560, 30,
            canvas => InterfaceArt.DrawProgress(canvas, new SKSize(560, 30), Material.Amber));
        Resource(path + "_3.png", 576, 42, canvas => InterfaceArt.DrawShine(canvas, new SKSize(576, 42)));
    }
}
