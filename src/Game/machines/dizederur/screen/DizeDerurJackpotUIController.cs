using System.Numerics;

namespace VELKRovav.dizederur;

public class DizeDerurJackpotUIController : JackpotMeterBar
{
    public override void InitJackpotText()
    {
        base.InitJackpotText();
        mini_text?.GameObject.Scale = new Vector2(.45f);
    }
}
