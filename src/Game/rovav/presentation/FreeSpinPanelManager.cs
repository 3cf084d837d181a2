using Rovav.Engine;

namespace VELKRovav;

/// <summary>A panel over the reels in a free game.</summary>
public class FreeSpinPanelManager : Component
{
    /// <summary>The player has finished with it.</summary>
    public bool isEnd { get; set; }

    public virtual void Init()
    {
    }

    public virtual void Open()
    {
    }

    public virtual void Close()
    {
    }

    protected override void OnStart()
    {
        Init();
        Open();
    }
}
