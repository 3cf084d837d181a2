/*
 * Dresses the cells of the bonus reel in three situations: the first filling, each later reset and
 * the arrival of a result. All three end in DrawSign, which lays a sign over the symbol. The first
 * two draw it by chance, while a result fixes it by its item ID.
 */
namespace VELKRovav.vazevurezoviri;

/// <summary>A cell of the bonus reel. Its firecrackers carry a sign: arrows or a question mark.</summary>
public class VazevurEzoviriGridRotationUnit : GridRotationUnit
{
    private const string Arrows = "rovav__vazevurezoviri__dynamicloadassets__jiantou";
    private const string Question = "rovav__vazevurezoviri__dynamicloadassets__wenhao";

    public override void InitThreeRotationCell()
    {
        base.InitThreeRotationCell();
        foreach (var cell in RotationCells)
        {
            // One draw settles both symbol and sign: below 5 is a blank, 5 to 7 a firecracker with
            // arrows, above 7 one with a question mark.
            int look = Chance.Next(1, 10);
            var image = cell.Get<Image>()!;
            ImageHelper.ReplaceSprite(
                image, GetSymbolSprite(look < 5 ? VazevurEzoviriSymbols.Blank : VazevurEzoviriSymbols.Firecracker));
            image.SetNativeSize();
            if (look >= 5)
            {
                DrawSign(image, look > 7 ? Question : Arrows);
            }
        }
    }

    public override void ResetSymbol(Image image, Item item)
    {
        base.ResetSymbol(image, item);
        if (item.symbol.ItemID != VazevurEzoviriSymbols.Blank)
        {
            DrawSign(image, Chance.NextSingle() > .5f ? Question : Arrows);
        }
    }

    public override void DoSomeThingWithResultSymbols(SpinResult? spinResult, ItemImage symbol)
    {
        int id = symbol.Item.symbol.ItemID;
        // The null check covers both IDs, since "or" joins the two patterns and not two
        // conditions.
        if (spinResult is not null && id is VazevurEzoviriSymbols.Arrows or VazevurEzoviriSymbols.Question)
        {
            DrawSign(symbol.Image, id == VazevurEzoviriSymbols.Arrows ? Arrows : Question);
        }
        base.DoSomeThingWithResultSymbols(spinResult, symbol);
    }

    private static void DrawSign(Image symbol, string key)
    {
        // The old sign must go first, or signs would pile up on an image that is dressed again.
        symbol.GameObject.DestroyChildrenNow();
        var sign = RovavPrefabs.NewImage(symbol.GameObject);
        sign.GameObject.Name = "fuhao";
        ImageHelper.ReplaceSprite(sign, RovavResourcesLoader.GetSprite(key));
        sign.SetNativeSize();
    }
}
