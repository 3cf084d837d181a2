namespace VELKRovav;

/// <summary>The symbols that pass by on turning reels.</summary>
public interface IResultBuilder
{
    Item RandomItem(int col);

    List<Item> RandomColumn(int col, int rows);
}
