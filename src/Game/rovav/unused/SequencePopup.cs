/*
 * Opens a panel first and its direct children after it, in their order. OnStart springs the panel,
 * collects and hides the children that are not excluded, then starts SequencePop, which brings
 * them in by the clock.
 */
using System.Collections;

namespace VELKRovav;

/// <summary>Springs a panel open, then its parts one after another.</summary>
public class SequencePopup : Component
{
    private const float SHOW_TIME = .5f;
    private const float WAIT_TIME = .3f;

    protected List<GameObject> objs { get; } = [];

    protected List<string> excludeObjsName { get; } = [];

    /// <param name="excludeObjsName">Parts, or the panel itself, that are there at once.</param>
    public static void InitSequencePopup(GameObject parent, string[]? excludeObjsName) =>
        parent.Add<SequencePopup>().InitPopup(excludeObjsName);

    /// <summary>
    /// Must run before OnStart, which reads the names. A list replaces the earlier names, while
    /// null leaves them as they are.
    /// </summary>
    public void InitPopup(string[]? excludeObjsName)
    {
        if (excludeObjsName is not null)
        {
            this.excludeObjsName.Clear();
            this.excludeObjsName.AddRange(excludeObjsName);
        }
    }

    protected override void OnStart()
    {
        if (GameObject.Children.Count == 0)
        {
            LumexDebug.LogError("There Is No Child In " + GameObject.Name);
            Destroy();
        }
        if (!excludeObjsName.Contains(GameObject.Name))
        {
            Popup.Popups(GameObject, SHOW_TIME, 0);
        }
        foreach (var part in GameObject.Children.Where(child => !excludeObjsName.Contains(child.Name)))
        {
            objs.Add(part);
            part.Active = false;
        }
        StartRoutine(SequencePop());
    }

    private IEnumerator SequencePop()
    {
        // The parts wait for the panel's own spring to end. Three parts then start at .5, .8 and
        // 1.1 seconds, so each .5 second spring overlaps the next.
        yield return Wait.RealSeconds(SHOW_TIME);
        foreach (var part in objs)
        {
            Popup.PopupsToOriginScale(part, SHOW_TIME, 0);
            yield return Wait.RealSeconds(WAIT_TIME);
        }
    }
}
