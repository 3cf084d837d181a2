using System.Numerics;

namespace VELKRovav;

/// <summary>The panel that mega and huge wins share, each with its own pictures.</summary>
public abstract class HugePanel : CelebrationPanel
{
    private const string Pictures = "rovav__themebase__animation__";

    protected override float Inset => 41;

    /// <summary>The pictures of the title's frame, the slogan and the light around them.</summary>
    protected abstract (string Frame, string Slogan, string Light) Look { get; }

    public override float GetAnimationTime() => GetMaximumPlayingTime() - 2;

    public override void PlayAnimation()
    {
        base.PlayAnimation();
        if (win_obj is not null)
        {
            PlayBigWinAnimation(win_obj);
        }
    }

    public override void PlayBigWin(GameObject bigWinObj)
    {
        var title = bigWinObj.Part("huge_win_image");
        SetBinWinPosition(bigWinObj);
        var board = bigWinObj.Part("huge_win_coins_image");
        FadeIn(board);
        Count(board.GetInChildren<Text>(includeHidden: true).First().GameObject);
        Show(title.Get<Image>()!, RovavResourcesLoader.GetSprite(Pictures + Look.Frame));
        Show(bigWinObj.Part("write").Get<Image>()!, RovavResourcesLoader.GetSprite(Pictures + Look.Slogan));
        Animate(bigWinObj, "light_anim", Look.Light, .4f, keepsLast: true);
        FadeIn(title);
        ParticleManager.SetParticle(bigWinObj, 0);
    }

    /// <summary>Only up or down; the title comes to the place.</summary>
    protected override void SetBinWinPosition(GameObject panel) =>
        panel.WorldPosition += new Vector2(0, FindPlace().Y - panel.Part("huge_win_image").WorldPosition.Y);
}
