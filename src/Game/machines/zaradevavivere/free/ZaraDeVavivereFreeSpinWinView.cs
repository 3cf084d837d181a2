using System.Collections;
using System.Globalization;

namespace VELKRovav.zaradevavivere;

/// <summary>Counts up what the free game has won, and stays until that is collected.</summary>
public class ZaraDeVavivereFreeSpinWinView : FreeSpinWinView
{
    public override IEnumerator ShowAnimation()
    {
        IsShow = true;
        GameObject.Part("label_count").Get<Text>()!.Value =
            ThemeSession.Instance.FreeSpinCount().ToString(CultureInfo.InvariantCulture);
        ZaraDeVavivereHelper.PopUp(GameObject, coins);
        MachinePanel.OnPress(GameObject, "collect", Close);
        yield break;
    }
}
