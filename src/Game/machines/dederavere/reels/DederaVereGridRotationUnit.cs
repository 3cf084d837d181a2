/*
 * Draws and animates the bonus symbol of one respin cell. InitThreeRotationCell and DrawBonus
 * serve a symbol that already lies in the cell, PlayAppearAnimation one that has just landed. Both
 * ways take their animations from GetLanding, so a change there affects held and new symbols
 * alike.
 */
namespace VELKRovav.dederavere;

/// <summary>A cell of the respins. All 35 turn, also those that are out of sight.</summary>
public class DederaVereGridRotationUnit : LinkGridRotationUnit
{
    public override void InitThreeRotationCell()
    {
        base.InitThreeRotationCell();
        if (ResultItemImage is { Item.symbol.ItemID: DederaVereSymbols.Pink or DederaVereSymbols.Blue } symbol)
        {
            DrawBonus(symbol);
        }
    }

    public override void DrawBonus(ItemImage symbol)
    {
        base.DrawBonus(symbol);
        // The sound is left out here, since a redrawn symbol hasn't landed.
        var (appear, loop, _) = GetLanding(symbol);
        symbol.GetFigure().PlayThenLoop(appear, loop);
        DederaVereHelper.View2SortBonus();
    }

    public override void PlayAppearAnimation()
    {
        // A cell that is empty or shows no bonus symbol stays still and silent.
        if (ResultItemImage is { } symbol && DederaVereSymbols.IsBonus(symbol.Item.symbol.ItemID))
        {
            var (appear, loop, sound) = GetLanding(symbol);
            this.Land(symbol, appear, loop);
            RovavSoundPlayer.Instance?.Play(sound, symbol.Image.GameObject);
        }
    }

    protected override int GetShownId(int id) => DederaVereSymbols.InCell(id, GetColumn());

    protected override (string Appear, string Loop, string Sound) GetLanding(ItemImage symbol) =>
        (symbol.Item.symbol.Appear_Animation!, symbol.Item.symbol.AnimationName!, "bonus_drop");
}
