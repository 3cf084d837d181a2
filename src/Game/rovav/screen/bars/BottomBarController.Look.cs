using System.Numerics;

namespace VELKRovav;

/// <summary>Pictures and lights of the bar and its buttons.</summary>
public abstract partial class BottomBarController
{
    private const string Pictures = "rovav__themebase__slotsbase__texture__";
    private const string Effects = "rovav__themebase__";

    /// <summary>Seconds until an effect has burnt out.</summary>
    private const float EffectSeconds = 2;

    // By screen and game: spin button, the same pressed or switched off, stop button, the same pressed or switched off.
    private static readonly Dictionary<(bool IsPortrait, bool IsFree), string[]> ButtonPictures = new()
    {
        [(true, false)] =
        [
            "vertical__spin_btn_normal", "vertical__spin_btn_click",
            "vertical__stop_normal", "vertical__stop_disable",
        ],
        [(false, false)] =
        [
            "horizonal__spin_normal", "horizonal__spin_click",
            "horizonal__stop_normal", "horizonal__stop_disable",
        ],
        [(true, true)] =
        [
            "vertical__spin_btn_normal_free", "vertical__spin_btn_click_free",
            "vertical__stop_normal_free", "vertical__stop_btn_click_free",
        ],
        [(false, true)] =
        [
            "horizonal__spin_normal_free", "horizonal__spin_click_free",
            "horizonal__stop_normal_free", "horizonal__stop_click_free",
        ],
    };

    private Material? normal_spin_material;
    private Sprite? spin_button_mormal_sprite;

    public virtual void PlayMaxTotalBetEffect()
    {
        bool isPortrait = DynamicAdaptation.IsVertical();
        PlayEffect(
            "prefabs__particle__prefab__max_bet_zhadian" + (isPortrait ? "_shuping" : ""),
            label_total_Bet.GameObject.Parent!,
            isPortrait ? new Vector2(3.2f, 23.4f) : new Vector2(2.7f, -4));
    }

    public void PlayUnlockBetEffect() => PlayEffect(
        "prefabs__particle__prefab__unlock_bet__max_bat_shengji_shu", mButton_Max.GameObject, Vector2.Zero);

    private static void PlayEffect(string name, GameObject parent, Vector2 place)
    {
        if (ParticleManager.AddParticle(Effects + name, parent, place, isLocal: true) is { } particles)
        {
            particles.Play();
            particles.GameObject.Destroy(EffectSeconds);
        }
    }

    protected void SetButtonPictures(bool isFree)
    {
        string[] names = ButtonPictures[(DynamicAdaptation.IsVertical(), isFree)];
        // Machines may bring their own for the free game.
        Func<string, Sprite?> getPressed = isFree
            ? name => RovavResourcesLoader.GetSprite(Pictures + name)
            : GetBasePicture;
        SetPictures(mButton_Spin, GetBasePicture(names[0]), getPressed(names[1]));
        SetPictures(mButton_FastStop, GetBasePicture(names[2]), getPressed(names[3]));
    }

    private static Sprite? GetBasePicture(string name) =>
        RovavResourcesLoader.BaseResourcesLoader?.GetSprite(Pictures + name);

    private static void SetPictures(Button button, Sprite? normal, Sprite? pressed)
    {
        if (normal is null || button.Get<Image>() is not { } image)
        {
            return;
        }
        bool responds = button.IsInteractable;
        // Switched on, the button takes its old state's picture back; switched off, it shows the new one.
        button.IsInteractable = true;
        image.Sprite = normal;
        (button.PressedSprite, button.DisabledSprite) = (pressed, pressed);
        (button.HighlightedSprite, image.OverrideSprite) = (null, null);
        button.IsInteractable = responds;
    }

    /// <summary>A light that runs along the bar, behind its buttons.</summary>
    public void PlaySweepAnimation()
    {
        bool isPortrait = DynamicAdaptation.IsVertical();
        string name = isPortrait ? "play_shuping_saoguang_xia" : "play_hengban_saoguang_xia";
        if (RovavResourcesLoader.GetGameObject($"{Effects}sweepanimation__prefabs__{name}")?.Instantiate(
            GameObject) is { } light)
        {
            ParticleManager.AddParticle(light, 0);
            light.Position = new Vector2(0, GameObject.Size.Y / 2);
            light.SetAsFirstSibling();
            // On the bar's ground, which would hide half of it.
            GameObject.FindChild("strip")?.SetAsFirstSibling();
        }
    }

    /// <summary>The spin button invites to press it.</summary>
    public virtual void SpinButtonAddMaterial()
    {
        if (spin_button_Imge is not null && normal_spin_material is not null)
        {
            spin_button_Imge.Material = normal_spin_material;
        }
    }

    public void SpinButtonClearMaterial()
    {
        if (spin_button_Imge is null)
        {
            return;
        }
        spin_button_Imge.Material = null;
        // A free game has a picture of its own.
        if (!Session.IsFreeSpin() && !Session.IsInRespin())
        {
            spin_button_Imge.Sprite = spin_button_mormal_sprite ?? spin_button_Imge.Sprite;
        }
    }
}
