using System.Numerics;

namespace VELKModel;

/// <summary>
/// Lets a horizontal <see cref="ScrollView"/> on the same object stop page by page; it can turn the pages by itself.
/// </summary>
public sealed class ScrollRectController : Component, IBeginDrag, IEndDrag
{
    /// <summary>A drag's last way counts for so much more of the whole.</summary>
    private const float SENSITIVITY = .15f;
    private const float SMOOTING = 10;

    /// <summary>Seconds until the next page turns by itself.</summary>
    private const float TIMEINTERVAL = 3;

    private float[] listPageValue = [0];
    private ScrollView? sRect;
    private int pageIndex;
    private bool isDrag = true;
    private bool needRoll;
    private float m_targetPos;
    private float beginDragPos;
    private float timer;
    private IReadOnlyList<GameObject> page_labels = [];

    /// <summary>Items on each page.</summary>
    public int pageCount { get; set; } = 1;

    public int currentIndex { get; private set; }

    private float Place
    {
        get => sRect?.NormalizedPosition.X ?? 0;
        set
        {
            if (sRect is not null)
            {
                sRect.NormalizedPosition = new Vector2(value, sRect.NormalizedPosition.Y);
            }
        }
    }

    protected override void OnCreate()
    {
        sRect = Get<ScrollView>();
        if (sRect is not null)
        {
            // This component moves it after a drag.
            sRect.HasMomentum = false;
        }
    }

    /// <param name="needRoll">Turn the pages by themselves.</param>
    /// <param name="page_labels">For each page what is shown while it is.</param>
    public void InitScrollRect(GameObject content, bool needRoll, IReadOnlyList<GameObject>? page_labels = null)
    {
        (this.needRoll, this.page_labels) = (needRoll, page_labels ?? []);
        pageIndex = content.Children.Count / pageCount - 1;
        listPageValue = [0, .. Enumerable.Range(1, Math.Max(0, pageIndex)).Select(page => (float)page / pageIndex)];
        isDrag = false;
        ShowLabel();
    }

    public void OnBeginDrag(PointerEvent eventData)
    {
        isDrag = true;
        beginDragPos = Place;
    }

    public void OnEndDrag(PointerEvent eventData)
    {
        isDrag = false;
        float endDragPos = Place + (Place > beginDragPos ? SENSITIVITY : -SENSITIVITY);
        GoTo(Array.IndexOf(listPageValue, listPageValue.MinBy(page => Math.Abs(page - endDragPos))));
        timer = 0;
        ShowLabel();
    }

    protected override void OnUpdate()
    {
        if (isDrag)
        {
            return;
        }
        Place = float.Lerp(Place, m_targetPos, Math.Min(1, Time.Delta * SMOOTING));
        if (Place - m_targetPos < .1f)
        {
            ShowLabel();
        }
        timer += needRoll ? Time.Delta : 0;
        if (timer > TIMEINTERVAL)
        {
            timer = 0;
            GoTo(currentIndex < listPageValue.Length - 1 ? currentIndex + 1 : 0);
        }
    }

    private void GoTo(int page) => (currentIndex, m_targetPos) = (page, listPageValue[page]);

    private void ShowLabel()
    {
        if (currentIndex < page_labels.Count)
        {
            for (int index = 0; index < page_labels.Count; index++)
            {
                page_labels[index].Active = index == currentIndex;
            }
        }
    }

    // The game doesn't use what follows; the names are given.

    public void InitScrollRect(GameObject content, bool needRoll, Button nextPage, Button prePage)
    {
        InitScrollRect(content, needRoll);
        nextPage.Clicked += BtnRightGo;
        prePage.Clicked += BtnLeftGo;
    }

    public void MovePage(int index)
    {
        if (index < 0 || index > pageIndex)
        {
            LumexDebug.LogErrorFormat("ScrollRectController MovePage index is out of range, index = {0}", index);
            return;
        }
        LumexDebug.LogFormat("ScrollRectController MovePage target index = {0}", index);
        GoTo(index);
    }

    public void BtnLeftGo() => GoTo(Math.Max(currentIndex - 1, 0));

    public void BtnRightGo() => GoTo(Math.Min(currentIndex + 1, listPageValue.Length - 1));
}
