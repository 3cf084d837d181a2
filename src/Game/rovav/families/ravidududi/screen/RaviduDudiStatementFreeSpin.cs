using System.Collections;

namespace VELKRovav;

/// <summary>What a free game has won. Left alone it collects by itself, and then without a celebration.</summary>
public class RaviduDudiStatementFreeSpin : StatementFreeSpin
{
    private const float WaitSeconds = 5;

    public override void Init()
    {
        base.Init();
        StartRoutine(WaitForCloseDialog());
    }

    private IEnumerator WaitForCloseDialog()
    {
        yield return Wait.Seconds(WaitSeconds);
        if (!isEnd)
        {
            mBtnConllect!.IsInteractable = false;
            OnClickButtonClick();
        }
    }
}
