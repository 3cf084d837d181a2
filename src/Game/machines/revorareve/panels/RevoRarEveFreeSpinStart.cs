/*
 * OnCreate builds the panel and its button, SetWheelResult fills in the count for the chosen wheel
 * type, and the click ends in FreespinStart. Both later steps go through the wheel controller's
 * Instance, so the wheel must stay open until the click.
 */
namespace VELKRovav.revorareve;

/// <summary>Tells how many free spins the wheel has given. Its button sends the wheel away.</summary>
public class RevoRarEveFreeSpinStart : Component
{
    private static RevoRarEveWheelController Wheel => RevoRarEveWheelController.Instance!;

    protected override void OnCreate()
    {
        LitButton.AddTo(GameObject, "start_btn", "freespin_start", "start_button", FreespinStart);
        Props.PopUp(GameObject.Children[0]);
        RovavSoundPlayer.Instance?.PlayFreespinStart();
    }

    public void SetWheelResult(BonusWheelResult wheelResult) =>
        GameObject.Part("freespin_count").Get<Text>()!.Value =
            $"{wheelResult.WheelInfor(Wheel.resultList.SelectWheelType)}";

    public void FreespinStart()
    {
        Wheel.wheelDisplay.WheelMoveOutView();
        GameObject.Destroy();
    }
}
