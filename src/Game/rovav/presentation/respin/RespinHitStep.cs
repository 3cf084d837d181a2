namespace VELKRovav;

/// <summary>
/// The symbols that start a respin series play. Machines say when it is due and which symbols they are.
/// </summary>
public abstract class RespinHitStep : BaseFeaturePlayer
{
    private const float Seconds = 2;

    protected List<ISymbolAnimation> symbolPlayerList { get; } = [];

    public override bool IsReady() => false;

    public override AnimationState GetAnimationState() => AnimationState.RespinHit;

    public override string GetSoundName() => "free_spin_hit";

    public override float GetMinimumPlayingTime() => Seconds;

    public override float GetMaximumPlayingTime() => Seconds;

    public virtual List<ItemImage> GetAllBonus() => [];

    public override void PlayAnimation()
    {
        OpenMachine.BottomBar?.CloseChooseAutoPanel();
        SymbolAnimationBuilder.PlayAll(GetAllBonus(), symbolPlayerList);
    }

    /// <summary>Panels come next.</summary>
    public virtual void HideSliderBar()
    {
        if (IsReady())
        {
            PlaySystemThemeSiderBar.Current?.Hide();
        }
    }

    public override void Stop()
    {
        HideSliderBar();
        symbolPlayerList.ForEach(animation => animation.Stop());
        symbolPlayerList.Clear();
        base.Stop();
    }
}
