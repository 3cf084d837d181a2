/*
 * Gives a pick of boxes its sound, its pictures and the change of frame after a choice, on top of
 * what the base class builds.
 */
using System.Numerics;

namespace VELKRovav.rireviv;

/// <summary>The pick of boxes, which changes its board and its heading when a box is opened.</summary>
public class RirEvivSelectSpins : RaviduDudiSelectSpins
{
    public override void InitErgodic()
    {
        foreach (var button in buttons)
        {
            OnPick(button, () => RovavSoundPlayer.Instance?.Play("spin_additional", GameObject));
        }
    }

    public override void SetYouWonUI(Button pressed)
    {
        base.SetYouWonUI(pressed);
        ImageHelper.ReplaceSprite(frame.Get<Image>()!,
            RovavResourcesLoader.GetSprite(RirEviv.Instance!.Path_spin_additional_frame));
        // The two headings share the frame, so one goes as the other comes.
        frame.Find("selectnum")?.Active = false;
        frame.Find("youhavewon")?.Active = true;
    }

    protected override Image CreateImage(GameObject box, string look, int number)
    {
        var image = base.CreateImage(box, look, number);
        // Raised a little, with the second picture 100 units below it.
        image.GameObject.Position = new Vector2(0, 10);
        RaviduDudi.CreateImage(look + "freespins", box, new Vector2(0, -90), look + "freespins");
        return image;
    }
}
