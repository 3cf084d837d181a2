using System.Numerics;
using VELKCom;

namespace VELKRovav.vozaviru;

internal static class VozaViruPopups
{
    /// <summary>Lets a popup of the respins spring open, as large as the reels are shown.</summary>
    public static PopupEffect Open(GameObject popup)
    {
        var effect = popup.Part("bg").Add<PopupEffect>();
        effect.SetAdaptation(ThemeControllerV2.Instance?.uiController?.GameObject.Parent?.Scale ?? Vector2.One);
        effect.Popup(null);
        RovavSoundPlayer.Instance?.Play("popup_open", popup);
        return effect;
    }

    /// <summary>Outlasts the popup, and isn't ended by the next step's own sound.</summary>
    public static void PlayClick() => RovavSoundPlayer.Instance?.Play("btn_click", VozaViruHelper.Instance?.GameObject);
}
