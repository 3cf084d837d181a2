/*
 * Plays the collection of a spin's potions, jar by jar in the order of JarKind.All and one potion
 * at a time. For each potion, Collect has FlyBonus send a ball of light from the symbol to the
 * jar's next point, and then has the jar play its new level. The counts are only read here, since
 * they have been raised beforehand.
 */
using System.Collections;

namespace VELKRovav.rudedazovezovure;

/// <summary>Each potion that has landed shows its colour and flies into its jar.</summary>
public class RudedazOvezovureCollectFeature : MonsterFeaturePlayer
{
    private const float GatherSeconds = .5f;
    private const float FlightSeconds = 1;
    private const float BallStaysSeconds = .5f;

    private static RudedazOvezovurePlayBarUIController PlayBar => RudedazOvezovurePlayBarUIController.Instance!;

    protected override bool IsDue(RudedazOvezovureSpinResult result) => result.HasBonus;

    protected override IEnumerator Show(RudedazOvezovureSpinResult result)
    {
        foreach (var kind in JarKind.All)
        {
            yield return Collect(result, kind);
        }
        // PlayFadeoutBGM passes over a spin with potions, so the music is seen to here, unless a
        // respin follows.
        if (!result.haveRespin)
        {
            PlayBar.CollectBonusAfterFadeoutBGM(result);
        }
    }

    private static IEnumerator Collect(RudedazOvezovureSpinResult result, JarKind kind)
    {
        var jar = CollectFeatureManager.Instance![kind];
        var meters = Helper.MetersInUse;
        var potions = result.bonusFeatures.FindAll(bonus => bonus.type == kind.Type);

        // The count holds this spin's potions already.
        int level = meters[kind] - potions.Count;
        foreach (var potion in potions)
        {
            // With a count of 5 and two potions, level starts at 3: the first flies to point 3 and
            // shows level 4, the second flies to point 4 and shows level 5.
            yield return FlyBonus(Reels.GetItemImage(potion.col, potion.row), jar.GetPoint(level++), kind);

            // A new level can raise the bet by itself, and then the jars on the screen are those of another bet.
            if (result.Meters == Helper.MetersInUse)
            {
                yield return jar.PlayAnimationChain(level, meters.IsFull(kind));
            }
        }
    }

    private static IEnumerator FlyBonus(ItemImage? symbol, GameObject target, JarKind kind)
    {
        // Without a symbol there is no flight, but the caller still raises the level.
        if (symbol is null)
        {
            yield break;
        }
        PlayBar.SetItemImageOrder(symbol);
        var potion = symbol.Image.GameObject;
        var start = potion.WorldPosition;
        potion.GetInChildren<Figure>().FirstOrDefault().PlayThenLoop("bonus_" + kind.Color, "bonus_loop");
        RovavSoundPlayer.Instance?.Play("bonushittoend", PlayBar.GameObject);
        Helper.ShowEffect(RudedazOvezovureHelper.Particles + "bonus_xuli", potion, 1.5f);
        Helper.ShowEffect(RudedazOvezovureHelper.Particles + "bonus_bian", potion, 2);
        var gathering = new GameObject("gathering", PlayBar.basePanel) { WorldPosition = start };
        SpineAnimation.CreateSpineItem("huiju", gathering, false, true);
        gathering.Destroy(.8f);
        yield return Wait.Seconds(GatherSeconds);

        string name = $"{RudedazOvezovureHelper.Particles}guangqiu_{kind.Color}";
        if (Helper.ShowEffect(name, PlayBar.basePanel, FlightSeconds + BallStaysSeconds) is { } ball)
        {
            ball.WorldPosition = start;
            ball.MoveWorldTo(target.WorldPosition, FlightSeconds, Ease.OutQuad);
        }
        // Waits even if no ball was made, so the jar's turn comes at the same moment. The ball
        // lives 1 + .5 seconds and so rests at the jar for the last half second.
        yield return Wait.Seconds(FlightSeconds);
    }
}
