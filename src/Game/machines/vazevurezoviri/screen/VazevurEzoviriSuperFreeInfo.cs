using System.Numerics;

namespace VELKRovav.vazevurezoviri;

/// <summary>The panel that explains the lamps. It unfolds, and folds up again by itself.</summary>
public class VazevurEzoviriSuperFreeInfo : Component
{
    private const float FoldSeconds = .2f;
    private const float ShownSeconds = 3;

    private Button _opener = null!;
    private bool _isClosing;

    /// <param name="opener">It doesn't respond while the panel moves.</param>
    public void OpenDescription(Button opener, float scale)
    {
        _opener = opener;
        GameObject.Scale = new Vector2(scale, 0);
        Fold(scale, () => CallLater(CloseDescription, ShownSeconds));
    }

    public void CloseDescription()
    {
        if (!_isClosing)
        {
            _isClosing = true;
            Fold(0, GameObject.Destroy);
        }
    }

    private void Fold(float height, Action done)
    {
        _opener.IsInteractable = false;
        _opener.LeadsBack = height > 0;
        GameObject.KillTweens();
        GameObject.ScaleTo(GameObject.Scale with { Y = height }, FoldSeconds).OnDone(() =>
        {
            _opener.IsInteractable = true;
            done();
        });
    }
}
