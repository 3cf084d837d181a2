namespace VELKRovav.goldfish;

/// <summary>One slot of a meter, on the figure that shows it.</summary>
public sealed class GoldFishBonusState : Component
{
    private const string Lit = "ysyi_loop";
    private const string Unlit = "ysyi2";

    /// <summary>The loop that it plays or is on its way to.</summary>
    public string nowspinename { get; private set; } = Unlit;

    public static GoldFishBonusState? Create(GameObject place) =>
        SpineAnimation.CreateSpineItem(Unlit, place, loop: true)?.GameObject.Add<GoldFishBonusState>();

    /// <summary>Shows the state without any animation.</summary>
    public void Show(bool isLit)
    {
        nowspinename = isLit ? Lit : Unlit;
        Get<Figure>()!.SetAnimation(0, nowspinename, true);
    }

    /// <summary>Lights up or goes out, unless it is so already.</summary>
    public void Turn(bool isLit)
    {
        string wanted = isLit ? Lit : Unlit;
        if (nowspinename == wanted)
        {
            return;
        }
        nowspinename = wanted;
        var figure = Get<Figure>()!;
        figure.SetAnimation(0, isLit ? "ysyi" : "ysyifan", false);
        figure.AddAnimation(0, wanted, true);
    }
}
