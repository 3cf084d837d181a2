using System.Numerics;

namespace VELKRovav.vozaviru;

public class VozaViruJackpotUIController : JackpotMeterBar
{
    public override void InitJackpotText()
    {
        base.InitJackpotText();
        mini_text?.GameObject.Scale = new Vector2(.5f);
        minor_text?.GameObject.Scale = new Vector2(.5f);
    }
}
