using System.Numerics;

namespace VELKRovav.puppygrand;

/// <summary>
/// The strip of one column in one respin. Its result is the uppermost cell, which lies at its origin.
/// </summary>
public class PuppyGrandJackpotRotationUnit : Component
{
    /// <summary>Per cent of the cells that only pass by.</summary>
    private const float NOT_HIT_PROBABILITY = 60;

    /// <summary>Units a second.</summary>
    private const float Speed = 2000;
    private const float ShrinkSeconds = .9f;

    private static readonly Vector2 Shrunk = new(.66f, .4f);

    private PuppyGrandJackpotRotationController _board = null!;
    private Image? hitImage;
    private Image? fireImage;

    public bool IsHit => hitImage is not null;

    public void Init(PuppyGrandJackpotRotationController board, int cell_count, bool isHit)
    {
        _board = board;
        float height = 0;
        for (int place = 0; place < cell_count; place++)
        {
            int below = cell_count - 1 - place;
            var cell = PuppyGrandAssets.Create("columnpanel", GameObject);
            height = cell.Size.Y;
            cell.Position = new Vector2(0, -below * height);
            bool showsHit = below == 0 ? isHit : place > 0 && Chance.Between(0, 100) > NOT_HIT_PROBABILITY;
            var dollar = showsHit ? TurnIntoHit(cell) : null;
            hitImage = below == 0 ? dollar : null;
        }
        GameObject.Position = new Vector2(0, (cell_count - 1) * height);
    }

    public void StartRotation() => GameObject.MoveYTo(0, GameObject.Position.Y / Speed).OnDone(OnRotationStoped);

    /// <summary>The fire shrinks into a beam towards its stripe.</summary>
    public GameObject PlayShootFireAnimation()
    {
        var beam = PuppyGrandAssets.CreateOverRing("respin_shoot_fire", GameObject.WorldPosition);
        beam.Scale = _board.bg.Scale;
        beam.Add<PuppyGrandShootFireFlash>().PlayAnimation(Shrunk.X, Shrunk.Y, ShrinkSeconds);
        foreach (var image in new[] { hitImage, fireImage }.OfType<Image>())
        {
            image.GameObject.ScaleTo(image.GameObject.Scale * Shrunk, ShrinkSeconds);
            Painter.FadeOut(image, ShrinkSeconds);
        }
        return beam;
    }

    /// <summary>A cell comes with three misses; a hit has only its dollar, in the middle.</summary>
    private static Image TurnIntoHit(GameObject cell)
    {
        cell.Children[0].Active = cell.Children[2].Active = false;
        var dollar = cell.Children[1].Get<Image>()!;
        dollar.GameObject.Name = "Hit";
        dollar.Show("jackpotrotation/symbol_hit");
        return dollar;
    }

    private void OnRotationStoped()
    {
        if (hitImage is not null)
        {
            Ignite(hitImage);
        }
        _board.OnColumnStoped();
    }

    /// <summary>Both pictures leave the column, so that they stay when the board's ground fades.</summary>
    private void Ignite(Image dollar)
    {
        var scale = _board.bg.Scale;
        fireImage = RovavPrefabs.NewImage(_board.GameObject);
        fireImage.Show("animation/fire/fire_00");
        fireImage.Loop("fire");
        fireImage.GameObject.WorldPosition = dollar.GameObject.WorldPosition;
        fireImage.GameObject.Scale = scale with { Y = 0 };
        fireImage.GameObject.ScaleTo(scale, .3f);
        dollar.GameObject.SetParent(_board.GameObject, keepWorldPlace: true);
        dollar.Show("animation/fire_dollar/fire_dollar_00");
        dollar.Loop("fire_dollar");
        PuppyGrandAssets.Play("dollar_land", GameObject);
    }
}
