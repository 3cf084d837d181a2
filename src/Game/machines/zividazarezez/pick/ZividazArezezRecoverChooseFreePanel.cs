using System.Collections;

namespace VELKRovav.zividazarezez;

/// <summary>A pick that the player has left: it is there at once, with the chillies that he has taken.</summary>
public class ZividazArezezRecoverChooseFreePanel : ZividazArezezChooseFreeSpinPanel
{
    protected override IEnumerator ChilliEnter()
    {
        choose_title.Position = TitlePlace;
        LightFires();
        BeginPicking();
        InitClickedBtn();
        yield break;
    }

    private void InitClickedBtn()
    {
        foreach (int index in StoredPicks.Restore(choose_info))
        {
            Take(index).Chilli.Active = false;
        }
    }
}
