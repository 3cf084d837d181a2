/*
 * Builds the animated figures of the lobby's tile: coin heap, wheel, slot machine, timer plate and
 * two keys, along with two particle effects. The shapes and most motions come from LadderArt,
 * scaled down to fit the tile, so changes there show in the panel too. BuildKey makes both keys
 * from one pattern and tells them apart by a number.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.TimingBonus;

/// <summary>What moves on the lobby's tile of the timing bonus.</summary>
internal sealed class LadderInLobby() : BonusPackage("Lobby", "hall__")
{
    /// <summary>
    /// Centred on 0, 0, so that the keys grow and shrink about their middle. The timer's plate has
    /// the same size.
    /// </summary>
    private static readonly SKRect KeyBox = Shapes.Box(0, 0, 118, 52);

    protected override void Build()
    {
        var heap = Shapes.Box(0, -2, 108, 84);
        Character(FigureKey("bonus_coins"), """
            anim lobby_jinbi_loop2 3 loop
              heap.scale wave 1 1.03
            anim lobby_jinbi_loop3 1.3 loop
              use cheer heap
            """, new Limb("heap", heap, canvas => LadderArt.DrawHeap(canvas, heap, Material.Gold)));
        // The factor brings the wheel from 170 to about 95 high; the slot machine below becomes
        // about 88.
        Character(FigureKey("bonus_wheel"), LadderArt.WheelActs,
            [.. LadderArt.Wheel.Select(limb => limb.Placed(.56f, 0, 0))]);
        Character(FigureKey("bonus_slot"), LadderArt.SlotActs("laohuji_anniu"),
            [.. LadderArt.Slot.Select(limb => limb.Placed(.52f, -2, 0))]);
        Character(FigureKey("bonus_timer"), """
            anim lobby_anniu_loop3 2 loop
              plate.alpha wave 1 .85
            """, new Limb("plate", KeyBox, canvas =>
                Plaque.DrawDark(canvas, KeyBox, Cuts.Round(14), Material.Gold, 3, LadderArt.Verdigris)));
        // The empty number gives bonus_key and lobby_anniu_loop, while "2" gives bonus_key2 and
        // lobby_anniu_loop2.
        BuildKey("COLLECT", "", Material.Emerald);
        BuildKey("SPIN", "2", Material.Ruby);
        Particles("lunpan_guang", Halo(150, "#907030", loops: true, life: 1.6f));
        Particles("lunpan_lizi", Glitter(100, 90, 5));
    }

    private void BuildKey(string word, string number, Material color) => Character(FigureKey($"bonus_key{number}"), $"""
        anim lobby_anniu_loop{number} 1.2 loop
          key.scale wave 1 1.06
        anim lobby_anniu_dianji{number} .3
          key.scale 0:1 .3:.9 1:1~back
        """, new Limb("key", KeyBox, canvas =>
        {
            Kit.Button.Draw(canvas, KeyBox, KeyBox.Height / 2, color, Material.Gold);
            HouseStyle.WhiteText.Draw(canvas, word, Shapes.Box(0, -1, 92, 21));
        }));
}
