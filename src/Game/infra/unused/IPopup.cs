/*
 * Lets PopupController hand out, open and close popups through one type.
 */
namespace VELKPopup;

public interface IPopup
{
    void Open();

    void Close();

    void InitPopup(PopupType popup, int level, int order);
}
