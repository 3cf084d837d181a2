/*
 * Builds the row of machine icons: CreateIcon places the big ones, a separator, then pages of
 * eight small ones with separators between them. Each icon is made from a template, gets its
 * pictures, and is closed if its machine is out of play. Otherwise it may get a jackpot counter;
 * small ones also get a tag and a lock or download badge, while big ones swap their pictures for
 * animated figures. The templates come from OnStart in the class's other half, so CreateIcon must
 * run after they are loaded.
 */
using System.Collections;
using System.Numerics;
using VELKAss;
using VELKAss.Download;
using VELKModel;
using VELKRovav;

namespace VELKFunction.Lobby;

/// <summary>The machines' icons.</summary>
public partial class LobbySceneBase
{
    /// <summary>Machines taken out of play, in lower case.</summary>
    private static readonly string[] FixedThemeList = ["azadivuvarezedur"];

    private static Velk.addressable.ResourcesLoader_Theme? Icons => ResourcesLoaderPool.IconLoader;

    /// <summary>The place of the n-th small icon.</summary>
    public virtual Vector2 GetIconPosition(IReadOnlyList<Theme> list, int n, int sep, int startX)
    {
        // Four columns, two rows, then the next page. With sep 10 and startX 0, n = 9 is column 1
        // of page 1: 918 + 410 gives x = 1328, and 9 % 8 = 1 puts it in the upper row.
        int column = n % Columns;
        int[] offsets = [190, sep + 400, 2 * sep + 610, 3 * sep + 820];
        return new Vector2(
            startX + (Columns * sep + 878) * (n / IconsPerPage) + offsets[column],
            n % IconsPerPage < Columns ? 114 : -134);
    }

    protected void CreateIcon(IReadOnlyList<Theme> list, int sep, int startX)
    {
        if (ThemeManager.GetInstance().GetBigThemeList() is { Count: > 0 } bigList)
        {
            for (int i = 0; i < bigList.Count; i++)
            {
                CreateBigIcon(bigList[i], i);
            }
            // Moves the small icons behind the big ones. Three big icons take 280 + 2 * 280 = 840
            // units, which is the right edge of the last one.
            startX += 2 * x_offset + (bigList.Count - 1) * bigIconWidth;
        }
        CreateSeparator("hall__texture__icon_split_line", startX + 30);
        for (int n = 0; n < list.Count; n++)
        {
            // An empty entry makes no icon but keeps its number, so it leaves a gap and the icons
            // after it don't move up.
            if (list[n].Name == NullTheme)
            {
                continue;
            }
            var place = GetIconPosition(list, n, sep, startX);
            CreateSmallIcon(list[n], place);
            // Only after a page's eighth icon, and only if more entries follow: a list of 8 gets
            // no such line, one of 9 gets one.
            if (n % IconsPerPage == IconsPerPage - 1 && n != list.Count - 1)
            {
                CreateSeparator("hall__texture__icon_split_line2", (sep + 248) / 2 + place.X);
            }
        }
    }

    private void CreateSeparator(string picture, float x)
    {
        if (Place("hall__prefabs__vertical_bar", themeParent!, new Vector2(x, -4))?.Get<Image>() is { } bar)
        {
            bar.Sprite = Art?.GetSprite(picture);
            bar.SetNativeSize();
        }
    }

    private void CreateBigIcon(Theme theme, int index)
    {
        // As with the small icons, the skipped entry's place stays free, because the position
        // comes from the index.
        if (theme.Name == NullTheme || _bigIcon is null)
        {
            return;
        }
        var icon = _bigIcon.Instantiate(themeParent);
        icon.Name = theme.Name;
        icon.Position = new Vector2(x_offset + index * bigIconWidth, 0);
        if (Icons?.Contains(theme.GetIconName()) == true)
        {
            // Without a tag the frame and tag names end in an underscore; ShowPicture ignores
            // names the loader doesn't have.
            string tag = theme.Tag?.ToLowerInvariant() ?? "";
            ShowPicture(icon, "icon_image", theme.GetIconName());
            ShowPicture(icon, "icon_logo", theme.GetIconName() + "_logo");
            ShowPicture(icon, "icon_frame", "symbol__big_frame_" + tag);
            ShowPicture(icon, "icon_tag", "symbol__big_tag_" + tag);
        }
        // Checked before the jackpot and the animation, so a closed icon gets neither.
        if (IsOutOfPlay(theme))
        {
            CloseIcon(icon, theme);
            return;
        }
        AddJackpot(icon, theme, "hall__prefabs__fab_jackpot_big", new Vector2(0, 210));
        // The index staggers the start: the first icon begins at once, the second after 2 seconds,
        // the third after 4.
        StartRoutine(Animate(icon, theme.Name.ToLowerInvariant(), 2 * index));
    }

    private void CreateSmallIcon(Theme theme, Vector2 place)
    {
        if (_smallIcon is null)
        {
            return;
        }
        var icon = _smallIcon.Instantiate(themeParent);
        icon.Name = theme.Name;
        icon.Position = place;
        icon.Add<ThemeIconOnButttonPressed>();
        ShowPicture(icon, "theme_icon", theme.GetIconName());
        if (IsOutOfPlay(theme))
        {
            CloseIcon(icon, theme);
            return;
        }
        AddJackpot(icon, theme, "hall__prefabs__fab_jackpot_small", new Vector2(0, 101));
        // The tag is part of the template's name, so a new tag needs a template of that name in
        // lower case, or nothing is shown.
        if (!string.IsNullOrEmpty(theme.Tag))
        {
            Place("hall__prefabs__" + theme.Tag.ToLowerInvariant(), icon, new Vector2(-82, 100));
        }
        // Lock and download badge exclude each other: below the level there is only the lock. A
        // player exactly at UnlockLevel is let in, and gets the badge if the machine's resources
        // aren't ready.
        if (UserData.user.Level < theme.UnlockLevel)
        {
            Art?.GetGameObject("hall/prefabs/fab_lock_small")?.Instantiate(icon);
        }
        else if (!Theme.IsResourceReady(theme) && _downloadBadge?.Instantiate(icon) is { } badge)
        {
            // Machines with a scene of their own are fetched by another component than the rest.
            var download = ThemeSceneHelper.IsSceneTheme(theme.GetShortThemeNameLower())
                ? badge.Add<DownLoadSceneTheme>()
                : badge.Add<DownLoadTheme>();
            download.SetTheme(theme);
        }
    }

    /// <summary>
    /// Out of play if listed above or if no class can be built for its name. The list is compared
    /// with the lower-case short name, so entries must be in lower case.
    /// </summary>
    private static bool IsOutOfPlay(Theme theme) =>
        FixedThemeList.Contains(theme.GetShortThemeNameLower())
            || RovavClasses.BuildRovavClass(theme.PlayingName) is null;

    private static void CloseIcon(GameObject icon, Theme theme)
    {
        // Marks the theme itself and not just this icon, so the mark outlasts a rebuild of the
        // list.
        theme.SetFix(true);
        Art?.GetGameObject("hall/prefabs/fab_fixed_small")?.Instantiate(icon);
        icon.Get<Button>()!.IsInteractable = false;
    }

    private static void AddJackpot(GameObject icon, Theme theme, string template, Vector2 place)
    {
        // A base of 0 means there is no jackpot to show, and no counter is made.
        if (theme.LobbyJackpotInfo is { jackpot_base: not 0 } jackpot
            && Place(template, icon, place)?.Find("jackpot_text") is { } text)
        {
            text.Add<LobbyJackpot>().InitLobbyJackpot(jackpot.jackpot_base, jackpot.jackpot_step);
        }
    }

    /// <summary>
    /// Gives null if the art or the template is missing, so callers must go on with ?. or a
    /// pattern.
    /// </summary>
    private static GameObject? Place(string template, GameObject parent, Vector2 place)
    {
        var created = Art?.GetGameObject(template)?.Instantiate(parent);
        if (created is not null)
        {
            created.Position = place;
        }
        return created;
    }

    private static void ShowPicture(GameObject icon, string part, string picture)
    {
        // An unknown picture or part leaves the icon as its template made it.
        if (Icons?.Contains(picture) == true && icon.Find(part)?.Get<Image>() is { } image)
        {
            image.Sprite = Icons.GetSprite(picture);
            image.SetNativeSize();
        }
    }

    /// <summary>Figures take the pictures' places one after another, so that not all begin in one frame.</summary>
    private static IEnumerator Animate(GameObject icon, string name, float delay)
    {
        yield return Wait.Seconds(delay);
        if (icon.Find("icon_image") is not { } image || icon.Find("icon_logo") is not { } logo)
        {
            yield break;
        }
        var body = SpineAnimation.LobbyCreateSpineItem(name + "_loop", image, loop: true, isMask: false);
        // The frame between the two figures spreads the work of creating them.
        yield return null;
        Hide(body, image);
        var title = SpineAnimation.LobbyCreateSpineItem(name + "_logo", logo, loop: true, isMask: false);
        yield return null;
        Hide(title, logo);

        // Without its figure the picture stays.
        static void Hide(Figure? figure, GameObject picture)
        {
            if (figure is not null && picture.Get<Image>() is { } image)
            {
                // Only the colour is cleared. The object must stay active, since the figure was
                // created on it.
                image.Color = Color.Clear;
            }
        }
    }
}
