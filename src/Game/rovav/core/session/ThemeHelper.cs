namespace VELKRovav;

/// <summary>Finds things on the open machine's screen. Machines derive their own.</summary>
public class ThemeHelper : Component
{
    public static ThemeHelper? Instance { get; private set; }

    public GameObject? TopView { get; private set; }

    protected override void OnCreate()
    {
        Instance = this;
        TopView = GameObject.Find("TopView");
    }

    protected override void OnDestroy() => Instance = null;

    /// <summary>One of the hidden objects that the scene keeps to be copied.</summary>
    public virtual GameObject? GetPoolObject(string objece_name) => GameObject.Find("object_pool")?.Find(objece_name);

    public virtual GameObject? GetTopViewPrefab(string popup_name) => TopView.OrNull()?.Find(popup_name);
}
