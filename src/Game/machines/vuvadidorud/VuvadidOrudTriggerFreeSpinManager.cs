using System.Numerics;
using Rovav.Engine;

namespace VELKRovav.vuvadidorud;

/// <summary>Announces the free game over the base game, which gives way when the player starts.</summary>
public class VuvadidOrudTriggerFreeSpinManager : LinkTriggerFreeSpin
{
    /// <summary>Above the middle of the screen.</summary>
    private const float Height = 34;

    protected override string ButtonName => "button_5";

    protected override string CountName => "text_3";

    public override void Init()
    {
        base.Init();
        Body.Root.Position = new Vector2(0, Height);
        RovavMusicPlayer.Instance?.SetMusicVolumn();
        if (GameObject.Find(CountName) is { } count)
        {
            count.Scale = Vector2.Zero;
            count.ScaleTo(1, 1, Ease.OutBack);
            Painter.FadeInSelf(count, 1, 1);
        }
    }

    public override void Close()
    {
        base.Close();
        RovavMusicPlayer.Instance?.ResumeMusicVolumn();
        ChamgeFree();
    }

    public void ChamgeFree() => ThemeControllerV2.Instance?.BeginFreeGame();
}
