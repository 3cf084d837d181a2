/*
 * Writes a factor under each tier and lets the player's own one fly to the wheel. Init comes
 * first: it notes where the row rests and hangs the label and its sparkle on the player's tier.
 * VipShowAni0 then brings the row in and starts the flight, VipShowAni1 fades the label out, and
 * VipShowAni2 takes the row back. Without a tier the label is null, and only the row moves.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;
using VELKModel;
using VELKRovav;

namespace VELKFunction.Lobby.DailyBonus;

/// <summary>
/// The VIP tiers and what each multiplies the free wheel with; the player's own factor flies to the wheel.
/// </summary>
public sealed class DailyVipBonusDisplay : Component
{
    private const int VIP_COUNT = 9;
    private const string Parts = "wheeldaily__prefabs__";

    private Vector2 vipLevPos;
    private GameObject? viplabel;
    private GameObject? vipMoveAni;

    public void Init()
    {
        // Noted before VipShowAni0 moves the row, because VipShowAni2 returns to this height.
        vipLevPos = GameObject.Position;
        for (int level = 1; level <= VIP_COUNT; level++)
        {
            if (GameObject.Find($"viplev_{level}") is { } grade)
            {
                grade.Part("text").Get<Text>()!.Value = "X" + WriteMultiplier(level);
                grade.Scale = DynamicAdaptation.GetScaleUniform(grade, false);
            }
        }
        int own = UserData.vipData.GetVipLevel();
        viplabel = GameObject.Find("viplev");
        vipMoveAni = GameObject.Find(Parts + "vip_ptc_2");
        var fixedSparkle = GameObject.Find(Parts + "vip_ptc_1");
        if (GameObject.Find($"viplev_{own}") is not { } place || viplabel is null)
        {
            // Players without a tier have no factor to show.
            foreach (var part in (GameObject?[])[viplabel, vipMoveAni, fixedSparkle])
            {
                part?.Destroy();
            }
            // Both later steps test the label for null and then leave out the factor.
            viplabel = vipMoveAni = null;
            return;
        }
        viplabel.Get<Text>()!.Value = "*" + WriteMultiplier(own);
        viplabel.SetParent(place);
        // Relative to the new parent, so the label sits on the tier's own origin.
        viplabel.Position = Vector2.Zero;
        fixedSparkle?.SetParent(place);
        if (vipMoveAni is not null)
        {
            vipMoveAni.SetParent(place);
            vipMoveAni.Position = Vector2.Zero;
        }
    }

    /// <summary>The row comes in, and the player's factor flies to the wheel.</summary>
    public void VipShowAni0()
    {
        const float flySeconds = 1;
        GameObject.MoveYTo(0, .4f).SetDelay(.2f);
        if (viplabel == null)
        {
            return;
        }
        BaseSoundPlayer.Instance?.PlayDaliyBonusMultiple();
        foreach (var part in (GameObject?[])[viplabel, vipMoveAni])
        {
            if (part?.Parent is { } parent)
            {
                // To the middle of the screen, in a bow.
                var way = -part.WorldPosition;
                // The first point keeps 60% of the distance across but only 20% of the height.
                // From (-400, 200) the label heads for (-240, 40) and then (0, 0), which bends the
                // path.
                part.MoveAlong(
                    [parent.ToLocal(-way * new Vector2(.6f, .2f)), parent.ToLocal(Vector2.Zero)], flySeconds,
                    Ease.OutQuad);
            }
        }
        viplabel.ScaleTo(1.17f, flySeconds);
    }

    public void VipShowAni1()
    {
        if (viplabel != null)
        {
            // Completes the flight first, so that the label shrinks from its final place and size.
            viplabel!.KillTweens(complete: true);
            Painter.FadeOut(viplabel, 1);
            viplabel.ScaleTo(0, 1);
        }
    }

    /// <summary>The row goes again.</summary>
    public IEnumerator VipShowAni2()
    {
        yield return Wait.Seconds(3);
        GameObject.MoveYTo(vipLevPos.Y, 2);
        // As long as the move itself, so the routine ends, after five seconds in all, when the row
        // is back.
        yield return Wait.Seconds(2);
    }

    /// <summary>
    /// A benefit of 25 gives "1.25". Dividing by 100f keeps the fraction that whole numbers would
    /// lose, and the invariant culture keeps the decimal point.
    /// </summary>
    private static string WriteMultiplier(int level) =>
        (1 + UserData.wheelData.GetDailyBonusVipBenefits(level) / 100f).ToString(CultureInfo.InvariantCulture);
}
