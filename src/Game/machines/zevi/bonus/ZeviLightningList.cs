using System.Numerics;

namespace VELKRovav.zevi;

/// <summary>
/// A column of the prizes that wait for lightning symbols. The short one has the next prize at its foot, and the long
/// one begins with the prize after that.
/// </summary>
public class ZeviLightningList : Component
{
    private const string Ground = "rovav__zevi__dynamicloadassetsl__02";
    private const float LongScale = .8f;

    private GameObject parent = null!;
    private bool islong;

    /// <summary>The height of an entry at its full size.</summary>
    private float height;

    private float Step => islong ? LongScale * height + 5 : height + 21;

    protected override void OnCreate()
    {
        parent = GameObject.Part("Parent");
        height = RovavResourcesLoader.GetSprite(Ground)?.Size.Y ?? 0;
    }

    public void Init(IReadOnlyList<string> lightning, bool islong)
    {
        this.islong = islong;
        var (first, scale, foot) = islong ? (1, LongScale, 0) : (0, 1f, 8);
        for (int index = first; index < lightning.Count; index++)
        {
            var entry = ZeviHelper.AddImage(parent, Ground).GameObject;
            (entry.Name, entry.Scale) = ($"lightning{index}", new Vector2(scale));
            entry.Position = new Vector2(0, foot + (index - first) * Step + scale * height / 2);
            if (!islong)
            {
                SpineAnimation.CreateSpineItem(ZeviBonusKind.Plain.Collected, entry, loop: true);
            }
            ZeviHelper.Instance!.AddPrize(entry, lightning[index]);
            entry.Active = false;
        }
    }

    /// <summary>The entries drop in from above.</summary>
    public void ChangeSmall(float time)
    {
        parent.Position = new Vector2(0, time > 0 ? 100 : 0);
        foreach (var entry in parent.Children)
        {
            entry.Active = true;
        }
        if (time > 0)
        {
            parent.MoveYTo(0, time).OnDone(PlayDrop);
        }
    }

    /// <summary>Scrolls down by one prize.</summary>
    public void Move(float time)
    {
        float target = parent.Position.Y - Step;
        if (time <= 0)
        {
            parent.Position = new Vector2(0, target);
            return;
        }
        parent.MoveYTo(target, time).OnDone(() =>
        {
            foreach (var figure in parent.GetInChildren<Figure>())
            {
                figure.SetAnimation(0, ZeviBonusKind.Plain.Appear, false);
            }
            PlayDrop();
        });
    }

    public void DestoryParentChild()
    {
        parent.DestroyChildrenNow();
        parent.Position = Vector2.Zero;
    }

    private void PlayDrop() => RovavSoundPlayer.Instance?.Play("onbonusdrop", parent);
}
