/*
 * Registers two looping figures for each face in Posters.Faces: the poster, layered from a card
 * and three icons, and its title as a separate logo. The sprites are made first because the acts
 * take them as named pictures.
 */
using Rovav.Engine;

namespace Rovav.Content.Packages.Icon;

/// <summary>The posters in motion. The lobby takes its figures from its own package.</summary>
internal sealed class MovingPosters() : Package("Lobby")
{
    protected override void Build()
    {
        foreach (var face in Posters.Faces)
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
                    ["left"] = Hero(key + "_left", face.Friends.Left, 120),
                    ["right"] = Hero(key + "_right", face.Friends.Right, 120),
                },
            });
            Figure(key + "_logo", new Act(face.Key + "_logo", "sign/flare") { Pictures = { ["title"] = title } });
        }
    }

    /// <summary>
    /// The icon is drawn smaller than its square sprite: for 196 the radius passed is 98, which
    /// DrawIcon cuts to 98 * .88 = 86.24.
    /// </summary>
    private Sprite Hero(string key, string icon, float size) => Sprite(key, size, size, canvas =>
        FaceArt.DrawIcon(canvas, icon, new SKPoint(size / 2, size / 2), size / 2));
}
