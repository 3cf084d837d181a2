using System.Numerics;

namespace VELKRovav.goldfish;

/// <summary>What marks a reel as gold: a gold back behind its symbols, and a small wild over each cell.</summary>
/// <param name="backPlace">Behind the middle of the reel.</param>
/// <param name="wildPlace">In front of it.</param>
internal sealed class GoldReel(GameObject backPlace, GameObject wildPlace)
{
    private const float MoveSeconds = .5f;
    private const float WildDrop = 45;

    private readonly List<Figure> _wilds = [];
    private Figure? _back;

    /// <param name="isAtOnce">The back is open already.</param>
    public void Open(bool isAtOnce)
    {
        if (_back != null)
        {
            return;
        }
        _back = SpineAnimation.CreateSpineItem("jiasu_jindi", backPlace, false, cur_time: isAtOnce ? MoveSeconds : 0);
        _back?.GameObject.Name = "jindispine";
        var config = ThemeConfigPool.GetCurrentConfig()!;
        for (int row = 0; row < config.Rows; row++)
        {
            if (SpineAnimation.CreateSpineItem(isAtOnce ? "xh" : "chuxian", wildPlace, loop: false) is { } wild)
            {
                float y = ((config.Rows - 1) / 2f - row) * config.rotation.Item_height;
                wild.GameObject.Position = new Vector2(0, y - WildDrop);
                wild.GameObject.Name = "wildxiao";
                wild.AddAnimation(0, "xh", loop: true);
                _wilds.Add(wild);
            }
        }
    }

    public void Close()
    {
        _back?.SetAnimation(0, "jiasu_jindi2", false);
        _back?.GameObject.Destroy(MoveSeconds);
        _back = null;
        foreach (var wild in _wilds)
        {
            wild.FadeTo(0, MoveSeconds);
            wild.GameObject.Destroy(MoveSeconds);
        }
        _wilds.Clear();
    }

    public void Clear()
    {
        TransformHelper.DestroyChild(backPlace);
        TransformHelper.DestroyChild(wildPlace);
    }
}
