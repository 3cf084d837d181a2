/*
 * Shows the pay table as a panel with one image per page, of which one is active at a time.
 * OnStart sets up the buttons and the configured look, then creates the pages, and finally hides
 * the panel until IsShow(true) is called. The look has to come first, since creating the pages
 * uses the frame name it reads. Next and Previous keep the page number in range and pass it to
 * Turn, which stores it and switches the images.
 */
using System.Numerics;

namespace VELKRovav;

/// <summary>The machine's pay table, one picture a page.</summary>
public class PayTableController : Component
{
    private const int Order = 1900;

    private static PayTableController? _instance;

    private Button m_BtnPrevious = null!;
    private Button m_BtnNext = null!;
    private Button m_BtnClose = null!;
    private GameObject panelParent = null!;
    private GameObject frameObj = null!;
    private string paytable_frame = "";

    public static PayTableController? Instance => _instance.OrNull();

    /// <summary>The page that is shown, from 1; it stays when the panel closes.</summary>
    public int m_PageIndex { get; private set; } = 1;

    public int m_PageCount { get; private set; }

    public List<Image> m_ItemsList { get; } = [];

    protected override void OnCreate() => _instance = this;

    protected override void OnDestroy() => _instance = null;

    protected override void OnStart()
    {
        InitGUI();
        InitItems();
        IsShow(false);
    }

    private void InitGUI()
    {
        UGUIOrder.AddUGUIOrder(GameObject).SetOrder(Order);
        if (!RovavClasses.GetDefault()!.IsNewMode())
        {
            GameObject.Scale = DynamicAdaptation.GetScaleVector3FullScreen(GameObject);
        }
        panelParent = GameObject.Part("PaytableParent");
        // A panel without a frame object of its own uses the pages' parent as the frame.
        frameObj = GameObject.Find("FrameImage") ?? panelParent;
        m_BtnPrevious = FindButton("Button_Back", Previous);
        m_BtnNext = FindButton("Button_Next", Next);
        m_BtnClose = FindButton("Button_Close", Close);
        ResetUI();
    }

    private Button FindButton(string name, Action onClick)
    {
        // The button must exist under ButtonsPos with this name; a missing Button component makes
        // the next line throw.
        var button = GameObject.Part("ButtonsPos/" + name).Get<Button>()!;
        button.Clicked += onClick;
        return button;
    }

    private void ResetUI()
    {
        if (ThemeConfigPool.GetCurrentConfig()?.PayTables is not { } look)
        {
            // Without a PayTables section the buttons keep the prefab's look, and the frame name
            // stays empty, so the frame isn't replaced either.
            return;
        }
        paytable_frame = JsonUtil.GetString(look, "Frame", "");
        float up = JsonUtil.GetFloat(look, "btn_offset_y");
        foreach (var (button, key) in ((Button, string)[])
            [(m_BtnClose, "Close"), (m_BtnPrevious, "Previous"), (m_BtnNext, "Next")])
        {
            if (paytable_frame != "")
            {
                button.GameObject.Position += new Vector2(0, up);
            }
            if (JsonUtil.GetJsonData(look, key) is { } data)
            {
                // The shared btn_offset_y takes the place of the section's own OffsetY, while
                // OffsetX still comes from the section.
                new PayTableConfig(data) { OffsetY = up }.ResetButton(button);
            }
        }
    }

    private void InitItems()
    {
        CreatePaytableImage(panelParent);
        // Taken from the list after it is filled; if the pages couldn't be loaded it is 0, and
        // Next and Previous then do nothing.
        m_PageCount = m_ItemsList.Count;
        BindPage(m_PageIndex);
        m_BtnPrevious.IsInteractable = m_PageIndex > 1;
    }

    private void CreatePaytableImage(GameObject panel)
    {
        if (RovavResourcesLoader.GetAnimation("paytable") is not { } pages)
        {
            LumexDebug.LogError("PayTable资源加载错误...");
            return;
        }
        // The frame is replaced only if the config names one, the frame object has an Image and
        // the theme's own loader contains the picture.
        if (paytable_frame != "" && frameObj.Get<Image>() is { } frame
            && RovavResourcesLoader.ThemeResourcesLoader?.Contains(paytable_frame) == true)
        {
            frame.OverrideSprite = RovavResourcesLoader.GetSprite(paytable_frame);
            frame.Color = Color.White;
            frame.SetNativeSize();
        }
        foreach (var page in pages)
        {
            var image = BasePrefabs.NewImage(panel);
            // The number is the list's count before adding, so names run from 0 although pages are
            // numbered from 1.
            image.GameObject.Name = $"{panel.Name}_paytable_{m_ItemsList.Count}";
            image.Sprite = image.OverrideSprite = page;
            image.SetNativeSize();
            m_ItemsList.Add(image);
        }
        // Moves the whole panel, not just the pages, in front of its siblings.
        GameObject.SetAsLastSibling();
    }

    public void IsShow(bool isShow)
    {
        if (isShow)
        {
            BaseSoundPlayer.Instance?.PlayPayTableOpen();
        }
        // Hiding only deactivates the object; pages and page number are kept for the next opening.
        GameObject.Active = isShow;
    }

    public void BindPage(int index)
    {
        // Pages count from 1 and the list from 0: index 2 activates m_ItemsList[1] and hides the
        // rest. Index 0 hides every page, and a negative index leaves them as they are.
        for (int i = 0; i < m_ItemsList.Count && index >= 0; i++)
        {
            m_ItemsList[i].GameObject.Active = index == i + 1;
        }
    }

    public void Next()
    {
        if (m_PageCount > 0)
        {
            // Stops at the last page: from 4 of 5 it goes to 5 and Next is disabled, and a further
            // call would turn to 5 again.
            Turn(Math.Min(m_PageIndex + 1, m_PageCount));
            m_BtnPrevious.IsInteractable = true;
            m_BtnNext.IsInteractable = m_PageIndex < m_PageCount;
        }
    }

    public void Previous()
    {
        if (m_PageCount > 0)
        {
            // Stops at page 1, where the button for going back is disabled below.
            Turn(Math.Max(m_PageIndex - 1, 1));
            m_BtnNext.IsInteractable = true;
            m_BtnPrevious.IsInteractable = m_PageIndex > 1;
        }
    }

    /// <summary>
    /// Doesn't check the range; both callers limit the page to 1 through m_PageCount first.
    /// </summary>
    private void Turn(int page)
    {
        m_PageIndex = page;
        BindPage(page);
        BaseSoundPlayer.Instance?.PlayPageClick();
    }

    public void Close()
    {
        BaseSoundPlayer.Instance?.PlayPayTableClose();
        IsShow(false);
    }
}
