/*
 * Opens, animates and shuts the door of the super game. PlayOpenDoor uncovers the wild and its
 * multiplier, PlayWin moves both, and PlayCloseDoor hides them again. While the door is shut the
 * four parts are inactive and the component's own Image stands in their place; while it is open
 * that Image is clear. VoroZavadaFreeUILogicController shuts the door as each spin starts, except
 * the first.
 */
using System.Collections;
using System.Numerics;
using static VELKRovav.vorozavada.VoroZavadaAssets;

namespace VELKRovav.vorozavada;

/// <summary>The super game's door over the third reel. Behind it stand the tall wild and its multiplier.</summary>
public sealed class LongDoor : Component
{
    private const string Parts = Prefix + "animation__";
    private const float BeatSeconds = .066f;

    /// <summary>The multiplier's size and angle, beat by beat: it rattles and grows.</summary>
    private static readonly (float Scale, float Degrees)[] Rattle =
    [
        (1, 0), (1, 0), (1, -4), (1.37f, -4),
        (1.37f, 4), (1.37f, -4), (1.37f, 4), (1.37f, -4), (1.37f, 4), (1.37f, -4), (1.37f, 4), (1.37f, -4),
        (1.54f, -4), (1.54f, 4), (1.54f, -4), (1.54f, 4), (1.54f, -4),
    ];

    private GameObject LongDoor_doorAni = null!;
    private GameObject LongDoor_bg = null!;
    private GameObject LongDoor_longwildAni = null!;
    private GameObject LongDoor_multiple = null!;

    public void PlayCloseDoor()
    {
        // A win's rattle that is still running would go on posing the multiplier while the door
        // closes.
        StopAllRoutines();
        StartRoutine(Close());
    }

    /// <summary>
    /// Nothing happens until the caller runs the returned routine. With times at 3 the text reads
    /// 3X.
    /// </summary>
    public IEnumerator PlayOpenDoor(int times)
    {
        LongDoor_multiple.Get<Text>()!.Value = $"{times}X";
        ShowParts(true);
        PlaySound("opendoor");
        Act(LongDoor_doorAni, "wild_1x3_door_off");
        Get<Image>()!.Color = Color.Clear;
        yield return Wait.Seconds(.2f);
        LongDoor_bg.Active = false;
    }

    /// <summary>The wild takes part in a win.</summary>
    public void PlayWin()
    {
        Act(LongDoor_longwildAni, "wild_1x3");
        StartRoutine(PlaySuperGameMultiple());
    }

    protected override void OnCreate()
    {
        LongDoor_doorAni = GameObject.Part(Parts + "door");
        LongDoor_bg = GameObject.Part(Parts + "doorbg");
        LongDoor_longwildAni = GameObject.Part(Parts + "longwild");
        LongDoor_multiple = GameObject.Part("multiple/multiple");
        ShowParts(false);
    }

    private void ShowParts(bool areShown) =>
        LongDoor_doorAni.Active = LongDoor_bg.Active = LongDoor_longwildAni.Active =
            LongDoor_multiple.Active = areShown;

    private void Pose(float scale, float degrees) =>
        (LongDoor_multiple.Scale, LongDoor_multiple.Rotation) = (new Vector2(scale), degrees);

    /// <summary>
    /// The Image turns white only after the closing animation has had its .56 seconds, in the same
    /// step that hides the parts, so that one takes over from the other without a gap.
    /// </summary>
    private IEnumerator Close()
    {
        Act(LongDoor_doorAni, "wild_1x3_door_on");
        Act(LongDoor_longwildAni, "wild_1x3_loop", loop: true);
        Pose(1, 0);
        yield return Wait.Seconds(.56f);
        Get<Image>()!.Color = Color.White;
        ShowParts(false);
    }

    /// <summary>
    /// The 17 beats of .066 seconds take about 1.12 seconds; with the .6 before them and the .1
    /// after, the whole runs for about 1.82.
    /// </summary>
    private IEnumerator PlaySuperGameMultiple()
    {
        Pose(1, 0);
        yield return Wait.Seconds(.6f);
        foreach (var (scale, degrees) in Rattle)
        {
            Pose(scale, degrees);
            yield return Wait.Seconds(BeatSeconds);
        }
        // The last beat leaves the multiplier at 1.54 and -4 degrees. Its size returns first, its
        // tilt a beat and a half later.
        LongDoor_multiple.Scale = Vector2.One;
        yield return Wait.Seconds(1.5f * BeatSeconds);
        Pose(1, 0);
    }
}
