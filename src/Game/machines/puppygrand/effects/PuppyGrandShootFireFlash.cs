/*
 * Plays a beam in timed steps on parts that OnCreate hides first: a light that swells and shrinks,
 * a blow that stretches in height, and laser images that grow from no height. The owner starts the
 * steps with PlayAnimation; only the ptc_fire particles run without it.
 */
using System.Collections;
using System.Numerics;

namespace VELKRovav.puppygrand;

/// <summary>The beam that rises from a column that has hit. It shines until its owner removes it.</summary>
public class PuppyGrandShootFireFlash : Component
{
    private GameObject ptc_light = null!;
    private GameObject ptc_blow = null!;
    private Image[] laser = [];

    public void PlayAnimation(float lightMaxScaleX, float lightMaxScaleY, float lightAnimationTime) =>
        StartRoutine(Play(new Vector2(lightMaxScaleX, lightMaxScaleY), lightAnimationTime));

    protected override void OnCreate()
    {
        (ptc_light, ptc_blow) = (GameObject.Part("ptc_light"), GameObject.Part("ptc_blow"));
        laser = GameObject.ImagesOf("laser");
        ptc_light.Active = ptc_blow.Active = false;
        Array.ForEach(laser, image => image.GameObject.Active = false);
        GameObject.Part("ptc_fire").PlayParticles();
    }

    private IEnumerator Play(Vector2 lightMaxScale, float lightAnimationTime)
    {
        yield return Wait.Seconds(.05f);
        var scale = ptc_light.Scale;
        ptc_light.PlayParticles();
        // Both ways share 1.2 seconds: with .4 for growing, the light takes .8 to return to its
        // first scale.
        ptc_light.ScaleTo(scale * lightMaxScale, lightAnimationTime)
            .OnDone(() => ptc_light.ScaleTo(scale, 1.2f - lightAnimationTime));
        yield return Wait.Seconds(1.05f);

        // Halved first, then only Y grows fivefold, so it ends at half its width and 2.5 times its
        // height.
        ptc_blow.Scale /= 2;
        ptc_blow.ScaleTo(ptc_blow.Scale * new Vector2(1, 5), .23f);
        ptc_blow.PlayParticles();
        yield return Wait.Seconds(.15f);

        foreach (var image in laser)
        {
            image.GameObject.Active = true;
            image.Loop("laser");
            image.GameObject.Scale = new Vector2(.5f, 0);
            image.GameObject.ScaleTo(new Vector2(.5f, 1), .3f);
        }
    }
}
