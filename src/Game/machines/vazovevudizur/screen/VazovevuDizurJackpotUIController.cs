using System.Numerics;

namespace VELKRovav.vazovevudizur;

public class VazovevuDizurJackpotUIController : JackpotMeterBar
{
    public static VazovevuDizurJackpotUIController? Instance => instance as VazovevuDizurJackpotUIController;

    public override void InitJackpotText()
    {
        base.InitJackpotText();
        mini_text?.GameObject.Scale = new Vector2(.75f, .8f);
        minor_text?.GameObject.Scale = new Vector2(.85f);
    }
}
