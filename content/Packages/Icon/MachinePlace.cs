/*
 * Paints a backdrop from a single material, so that a machine needs only a kind of ground and an
 * icon. Paint lays down the sky, then the ground from far to near, then the landmarks; each step
 * covers the one before, so the order matters. FaceArt dims and lights the result afterwards.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Icon;

public enum Ground
{
    City,
    Hills,
    Mesas,
    Sea,
    Space,
}

/// <summary>The country behind a machine that is still to come, painted in the machine's colour.</summary>
/// <param name="Landmark">An icon whose outline stands on both sides.</param>
public sealed record MachinePlace(Ground Ground, string Landmark)
{
    private static readonly SKColor Evening = new(0xff, 0xd8, 0x90);

    public void Paint(Scenery scenery, Material color)
    {
        // Takes a shade of the material and mixes in the evening colour by the share warmth; with
        // 0 the shade stays as it is.
        string Tone(float tone, float warmth = 0) => Colors.Mix(color.ColorAt(tone), Evening, warmth).ToString();

        scenery
            .Sky(Ground == Ground.Space
                ? [Tone(.02f), Tone(.12f), Tone(.4f), Tone(.2f), Tone(.04f)]
                : [Tone(.1f), Tone(.3f), Tone(.55f), Tone(.72f, .35f), Tone(.6f, .2f)]);
        string far = Tone(.36f);
        string near = Tone(.2f);
        string dark = Tone(.08f);
        // There is no default case: a new Ground without a case here would get a sky and landmarks
        // but no land.
        switch (Ground)
        {
            case Ground.City:
                scenery.Stars(40, 5, .5f)
                    .Skyline(.9f, .62f, 4, Tone(.3f), far, "#ffe6a0")
                    .Skyline(1, .42f, 9, near, dark, "#ffd070");
                break;
            case Ground.Hills:
                scenery.Stars(24, 3, .4f)
                    .Hills(.66f, .22f, 5, far, near)
                    .Hills(.82f, .16f, 2, near, dark);
                break;
            case Ground.Mesas:
                scenery.Hills(.62f, .26f, 9, far, near, terraces: 3)
                    .Hills(.82f, .18f, 4, near, dark, terraces: 2);
                break;
            case Ground.Sea:
                scenery.Hills(.8f, .16f, 7, far, near)
                    .Hills(.9f, .12f, 3, near, dark)
                    .Bubbles(60, 4);
                break;
            case Ground.Space:
                scenery.Stars(140, 6, 1).Sun(.8f, .2f, .05f, "#fff4d0");
                break;
        }
        // Space has no land to stand on, so Landmark is not read there. Elsewhere the two outlines
        // stand at .09 and 1 - .09 = .91 of the width.
        if (Ground != Ground.Space)
        {
            const float side = .09f;
            scenery.Silhouette(Landmark, side, .88f, .46f, dark).Silhouette(Landmark, 1 - side, .86f, .38f, dark);
        }
    }
}
