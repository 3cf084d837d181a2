namespace VELKRovav;

// How bonus symbols are drawn. No reply has one among its symbols, so each is laid over an ordinary one.
public partial class ThunderStorm
{
    public const string ImageName = "bonus_image";
    public const string TextName = "bonus_text";
    public const string FrameName = "bonus_frame";
    public const string MaskName = "respin_mask";

    private const int FrameLoops = 10_000;

    // Turning reels ask for these many times a second.
    private Template? TextTemplate => field ??= RovavResourcesLoader.GetGameObject(Path_Bonus_text);

    private Sprite? FrameSprite => field ??= RovavResourcesLoader.GetSprite(Path_lightning_frame);

    private Sprite? MaskSprite => field ??= RovavResourcesLoader.GetSprite(Path_black_frame);

    private Sprite? BonusSprite => RovavResourcesLoader.GetSymbolSprite(GetCurrentBonusId());

    /// <summary>A picture of its own size in the middle of an object.</summary>
    public static Image AddPicture(GameObject parent, string name, Sprite? sprite)
    {
        var image = RovavPrefabs.SpareImage(parent);
        (image.GameObject.Name, image.RenderAlpha) = (name, 1);
        ImageHelper.ReplaceSprite(image, sprite);
        image.SetNativeSize();
        return image;
    }

    public virtual string GetBet(long coins) => Painter.FormatDigit((ulong)coins, Isinteger: false);

    /// <summary>Hides the symbols of a column on which bonus symbols stand, and draws those in their place.</summary>
    public void DrawBonus(List<ItemImage> symbols, int column)
    {
        foreach (var cell in GetPostionInColumn(column))
        {
            var covered = symbols[cell.Row].Image.GameObject;
            Painter.FadeOutSelf(covered, 0);
            covered.FindChild(ImageName)?.DestroyNow();
            AddPicture(covered, ImageName, BonusSprite);
        }
    }

    /// <summary>Gives a symbol its value and its frame, if a bonus symbol has been placed on its cell.</summary>
    public virtual void CreateBuonus_Up(ItemImage symbol)
    {
        if (FindBonus(new(symbol.Column, symbol.Row)) is { } bonus)
        {
            Dress(symbol.Image.GameObject, bonus.coins);
        }
    }

    /// <summary>A bonus symbol that only passes by shows one bet or two.</summary>
    public virtual void CreateSymbolUp(Image image, int id)
    {
        if (IsBonus(id))
        {
            Dress(image.GameObject, ThemeSession.Instance.TotalBets * Chance.Next(1, 3));
        }
    }

    /// <summary>Turns the symbol of a single cell into a bonus symbol, if one has been placed there.</summary>
    public virtual void ReplaceBonus(ItemImage symbol)
    {
        if (FindBonus(new(symbol.Column, symbol.Row)) is not null)
        {
            ImageHelper.ReplaceSprite(symbol.Image, BonusSprite);
            symbol.Image.SetNativeSize();
            symbol.Image.GameObject.FindChild(MaskName)?.DestroyNow();
        }
    }

    public virtual void DrawItemMask(Image image) => AddPicture(image.GameObject, MaskName, MaskSprite);

    public virtual Text? CreateText(string name, GameObject parent, long coins)
    {
        var text = TextTemplate?.Instantiate(parent).Get<Text>();
        if (text is not null)
        {
            (text.GameObject.Name, text.Value) = (name, GetBet(coins));
        }
        return text;
    }

    public virtual void CreateBonusFrame(GameObject symbol)
    {
        var frame = AddPicture(symbol, FrameName, FrameSprite);
        frame.GameObject.SetAsFirstSibling();
        CreateAnimation(frame, "lightingframe", 0, FrameLoops);
    }

    private void Dress(GameObject symbol, long coins)
    {
        symbol.FindChild(TextName)?.DestroyNow();
        symbol.FindChild(FrameName)?.DestroyNow();
        CreateText(TextName, symbol, coins);
        CreateBonusFrame(symbol);
    }
}
