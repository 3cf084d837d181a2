namespace VELKPS;

/// <summary>
/// Numbered pages that the player leafs through with "btn_left" and "btn_right". Each showing starts at page 0, and
/// "btn_close" hides the panel.
/// </summary>
/// <param name="prefix">What the pages' names begin with.</param>
public abstract class PagedPanel(string prefix, int pages) : Component
{
    private int index;
    private GameObject? cur_Page;

    protected override void OnCreate() => BindButtons();

    protected override void OnEnable() => ShowPage(0);

    protected virtual void Close() => GameObject.Active = false;

    protected void BindButtons()
    {
        Bind("btn_left", () => ShowPage(index - 1));
        Bind("btn_right", () => ShowPage(index + 1));
        Bind("btn_close", Close);

        void Bind(string name, Action action) => GameObject.Part<Button>(name).OnClick(() =>
        {
            BaseSoundPlayer.Instance?.PlayPageClick();
            action();
        });
    }

    private void ShowPage(int page)
    {
        index = page;
        cur_Page?.Active = false;
        cur_Page = GameObject.Find(prefix + index);
        cur_Page?.Active = true;
        GameObject.Part("btn_left").Active = index > 0;
        GameObject.Part("btn_right").Active = index < pages - 1;
    }
}
