using Rovav.Content.Kit;
using Rovav.Engine;

namespace Rovav.Content.Packages.Icon;

/// <summary>A machine's poster in motion. The lobby takes its figures from its own package.</summary>
internal abstract class MovingPoster(MachineFace face) : Package("Lobby")
{
    protected override void Build()
    {
        string key = "hall__poster__" + face.Key;
        var card = Sprite(key + "_card", Posters.Size.Width, Posters.Size.Height, canvas =>
            FaceArt.DrawPosterGround(canvas, face, Posters.Size));
        var title = Sprite(key + "_title", Posters.Logo.Width, Posters.Logo.Height, canvas =>
            FaceArt.DrawTitle(canvas, face, Posters.Logo));
        Figure(key, new Act(face.Key + "_loop", "poster/loop")
        {
            Pictures =
            {
                ["card"] = card,
                ["hero"] = Hero(key + "_hero", face.Hero, 196),
                ["left"] = Hero(key + "_left", face.Left, 120),
                ["right"] = Hero(key + "_right", face.Right, 120),
            },
        });
        Figure(key + "_logo", new Act(face.Key + "_logo", "sign/flare") { Pictures = { ["title"] = title } });
    }

    /// <param name="size">Of the motif's box. A hat or a sword may reach beyond it.</param>
    private Sprite Hero(string key, Motif motif, float size)
    {
        float whole = size + 60;
        return Sprite(key, whole, whole, canvas =>
            FaceArt.DrawIcon(canvas, motif, new SKPoint(whole / 2, whole / 2), size / 2));
    }
}
