/*
 * Tints a machine's icon grey while it is pressed, and turns it white when the pointer is released
 * or leaves. Presses on a locked machine or a disabled button are ignored.
 */
using VELKModel;

namespace VELKRovav;

/// <summary>Darkens a machine's icon while it is pressed.</summary>
public sealed class ThemeIconOnButttonPressed : Component, IPointerDown, IPointerUp, IPointerExit
{
    private static readonly Color click_color = new(200 / 255f, 200 / 255f, 200 / 255f);

    private Button? clickBtn;
    private Image? theme_icon;
    private bool isLocked;
    private bool isDown;

    public void OnPointerDown(PointerEvent pointer)
    {
        if (clickBtn is { IsInteractable: true } && !isLocked)
        {
            isDown = true;
            SetColor(click_color);
        }
    }

    public void OnPointerUp(PointerEvent pointer) => Release();

    public void OnPointerExit(PointerEvent pointer) => Release();

    protected override void OnCreate()
    {
        clickBtn = Get<Button>();
        theme_icon = GameObject.Find("theme_icon")?.Get<Image>();
    }

    /// <summary>
    /// Read once, so the object must bear its machine's name by then. For an unknown name the
    /// comparison with null is false, and the icon counts as unlocked.
    /// </summary>
    protected override void OnStart() =>
        isLocked = UserData.user.Level < ThemeManager.GetInstance().GetThemeByName(GameObject.Name)?.UnlockLevel;

    private void Release()
    {
        // The pointer also leaves icons that weren't pressed. Whitening those would wipe out the
        // dark colour of a refusal in ThemeListBtnManager.
        if (isDown)
        {
            SetColor(Color.White);
        }
        isDown = false;
    }

    private void SetColor(Color color)
    {
        if (theme_icon is not null)
        {
            theme_icon.Color = color;
        }
    }
}
