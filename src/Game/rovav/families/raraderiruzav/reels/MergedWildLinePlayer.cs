using System.Numerics;

namespace VELKRovav;

/// <summary>Shows the winning lines with one tall picture over wilds that stand on top of each other.</summary>
public abstract class MergedWildLinePlayer : LineAnimationPlayer
{
    private const string Start = "start_";
    private const string Loop = "loop_";

    /// <summary>How far each further wild moves the middle of the picture down.</summary>
    private const float HalfCell = 75;

    private readonly List<GameObject> wildImages = [];

    /// <summary>Seconds in which the wilds grow together, and of each round of their loop.</summary>
    protected abstract float WildSeconds { get; }

    protected List<WildAnimationData> Blocks { get; private set; } = [];

    public override void SetSpinResult(SpinResult spinResult)
    {
        base.SetSpinResult(spinResult);
        Blocks = (spinResult as RaraderirUzavSpinResult)?.GetWildList() ?? [];
    }

    public override void ClearAni()
    {
        wildImages.ForEach(picture => picture.OrNull()?.Destroy());
        wildImages.Clear();
        base.ClearAni();
    }

    protected void StartWilds()
    {
        foreach (var block in Blocks)
        {
            RovavSoundPlayer.Instance?.Play("wild", PlayWildAnimation(block, Start, 1));
        }
    }

    /// <summary>Columns that loop already are left alone.</summary>
    protected void WildHitLineAnimationLoop()
    {
        foreach (var block in Blocks.Where(block => !wildImages.Exists(picture => picture.Name == Loop + block.Column)))
        {
            PlayWildAnimation(block, Loop, int.MaxValue);
        }
    }

    private GameObject PlayWildAnimation(WildAnimationData block, string perName, int loops)
    {
        var image = RovavPrefabs.NewImage(PlayBarUIController.Instance?.view_2);
        var picture = image.GameObject;
        picture.Name = perName + block.Column;
        picture.Position = Reels!.GetItemCenterPosition(block.Column, block.PosId)
            - new Vector2(0, (block.Count - 1) * HalfCell);
        wildImages.Add(picture);
        image.Carry(perName + block.Count);
        var animation = SymbolAnimationBuilder.BuildFrameAnimation(image, perName + block.Count);
        animation?.SetRecover(false);
        animation?.Play(WildSeconds, 0, loops);
        return picture;
    }
}
