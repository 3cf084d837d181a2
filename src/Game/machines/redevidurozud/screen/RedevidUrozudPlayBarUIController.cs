/*
 * Keeps one flag for the whole bar, so that the mermaid changes her animation once however many
 * columns speed up. Columns call SpeedUpMermaidAnimation through Instance, which is null when the
 * present bar is of another type. The end of the rotation resets the flag for the next spin.
 */
namespace VELKRovav.redevidurozud;

/// <summary>The mermaid watches the columns that turn faster.</summary>
public class RedevidUrozudPlayBarUIController : PlayBarUIControllerV2
{
    public static new RedevidUrozudPlayBarUIController? Instance =>
        PlayBarUIControllerV2.Instance as RedevidUrozudPlayBarUIController;

    public bool IsSpeedUp { get; private set; }

    public void SpeedUpMermaidAnimation()
    {
        if (!IsSpeedUp)
        {
            IsSpeedUp = true;
            RedevidUrozudHelper.PlayMermaid("kan");
        }
    }

    public void StopSpeedUpMermaidAnimation()
    {
        if (IsSpeedUp)
        {
            IsSpeedUp = false;
            RedevidUrozudHelper.CalmMermaid();
        }
    }

    public override void OnRotationStoped(SpinResult? spinResult)
    {
        base.OnRotationStoped(spinResult);
        StopSpeedUpMermaidAnimation();
    }
}
