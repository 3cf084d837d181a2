namespace Rovav.Engine;

/// <summary>What the player operates: buttons, toggles, sliders, fields.</summary>
public abstract class Control : Component
{
    private bool _isInteractable = true;

    public bool IsInteractable
    {
        get => _isInteractable;
        set
        {
            if (_isInteractable != value)
            {
                _isInteractable = value;
                OnInteractableChanged();
            }
        }
    }

    /// <summary>Whether it responds: switched on itself, and no group above it is switched off.</summary>
    [Transient]
    public bool Responds
    {
        get
        {
            if (!IsActiveAndEnabled || !IsInteractable)
            {
                return false;
            }
            for (var at = GameObject; at is not null; at = at.Parent)
            {
                if (at.Get<CanvasGroup>() is { IsInteractable: false })
                {
                    return false;
                }
            }
            return true;
        }
    }

    protected virtual void OnInteractableChanged()
    {
    }
}
