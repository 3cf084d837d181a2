using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Icon;

/// <summary>How a machine shows itself outside: on its icon in the lobby and while it loads.</summary>
/// <param name="Name">As the server and the game's classes write it.</param>
/// <param name="Title">Two short words at most; the second one goes on a line of its own.</param>
/// <param name="Hero">The icon in front; see <see cref="Art.ArtSource"/>.</param>
/// <param name="Friends">Two icons behind it.</param>
/// <param name="Color">The title's rim and the ground.</param>
public sealed record MachineFace(string Name, string Title, string Hero, (string Left, string Right) Friends, Material Color)
{
    public static readonly IReadOnlyList<MachineFace> All =
    [
        new("VederErud", "HIGH ROLLER", "game-die", ("money-with-wings", "racing-car"), Material.Ruby),
        new("VuvadidOrud", "SHOGUN GATE", "ogre", ("japanese-castle", "crossed-swords"), Material.Emerald),
        new("ZozaviDeva", "HOT FIESTA", "hot-pepper", ("sombrero", "maracas"), Material.Amber),
        new("Zevi", "THUNDER KING", "high-voltage", ("crown", "cloud-with-lightning"), Material.Violet) { IsPortrait = true },
        new("VazevurEzoviri", "LANTERN NIGHT", "red-paper-lantern", ("dragon-face", "moon-cake"), Material.Ruby) { IsPortrait = true },
        new("VozaViru", "LAVA GOLD", "volcano", ("fire", "sauropod"), Material.Amber) { IsPortrait = true },
        new("RararIduv", "CANDY WOODS", "lollipop", ("bear", "hedgehog"), Material.Rose) { IsPortrait = true },
        new("DederaVere", "TREASURE TRAIL", "world-map", ("compass", "treasure-chest"), Material.Aqua) { IsPortrait = true },
        new("VoroZavada", "DRAGON FIRE", "dragon", ("fire", "glowing-star"), Material.Emerald) { IsPortrait = true },
        new("ZazodezuViduvoz", "STAR LINK", "glowing-star", ("shooting-star", "ringed-planet"), Material.Sapphire),
        new("ZovarededUruzeruri", "GRAND EXPRESS", "locomotive", ("money-bag", "station"), Material.Ruby),
        new("VazovevuDizur", "GOLDEN PALACE", "castle", ("crown", "coin"), Material.Sapphire),
        new("DizeDerur", "BOOM MINE", "bomb", ("firecracker", "gem-stone"), Material.Amber),
        new("DuvidazOdor", "LION DANCE", "lion", ("drum", "red-envelope"), Material.Ruby),
        new("ZarudArevov", "PHARAOH'S SUN", "two-hump-camel", ("sun", "snake"), Material.Amber),
        new("ZarudArevov2", "PHARAOH'S MOON", "black-cat", ("full-moon", "scorpion"), Material.Sapphire) { IsPortrait = true },
        new("ZorerAvarAdaru", "LUCKY POT", "pot-of-food", ("coin", "four-leaf-clover"), Material.Emerald) { IsPortrait = true },
        new("ZedaZazovar", "DIAMOND LADY", "gem-stone", ("ring", "lipstick"), Material.Rose),
        new("ZevovuDadur", "BINGO BALL", "pool-8-ball", ("ticket", "party-popper"), Material.Aqua) { IsPortrait = true },
        new("ZividazArezez", "FIRE VAULT", "fire", ("locked-with-key", "money-bag"), Material.Ruby),
        new("VodurudIdariz", "LUCKY FARM", "cow-face", ("ear-of-corn", "pig-face"), Material.Emerald),
        new("RudedazOvezovure", "SPOOKY LAB", "jack-o-lantern", ("wolf", "zombie"), Material.Violet) { IsPortrait = true },
        new("RedevidUrozud", "BUBBLE ACES", "bubbles", ("heart-suit", "spade-suit"), Material.Aqua) { IsPortrait = true },
        new("ZerorIzide", "WITCH BREW", "mage", ("crystal-ball", "black-cat"), Material.Violet) { IsPortrait = true },
        new("ZaraDeVavivere", "CLASSIC STARS", "star", ("bell", "cherries"), Material.Ruby),
        new("RozovavarEzedivo", "FIRE SEVENS", "heart-on-fire", ("cherries", "lemon"), Material.Amber),
        new("RorevUdodid", "PIGGY RUSH", "pig-face", ("coin", "hammer"), Material.Rose),
        new("RevoRarEve", "FIRE & ICE", "snowflake", ("fire", "ice"), Material.Sapphire),
        new("ZirorIvuza", "PANDA PATH", "panda", ("pine-decoration", "snake"), Material.Emerald),
        new("RirEviv", "MIGHTY WALLET", "purse", ("credit-card", "dollar-banknote"), Material.Emerald),
        new("VovaFravo", "CASH CITY", "money-with-wings", ("cityscape", "gem-stone"), Material.Emerald) { IsPortrait = true },
        new("RadazuZovu", "WILD SAFARI", "elephant", ("zebra", "giraffe"), Material.Amber),
        new("RudovAdira", "JUNGLE BEAT", "gorilla", ("drum", "parrot"), Material.Emerald),
        new("VadavIdeza", "GOLD BURST", "firecracker", ("pinata", "sparkles"), Material.Ruby) { IsPortrait = true },
        new("PuppyGrand", "PUPPY GRAND", "dog-face", ("bone", "paw-prints"), Material.Sapphire) { IsPortrait = true },
        new("GoldFish", "REEF PARTY", "tropical-fish", ("coral", "spiral-shell"), Material.Aqua),
    ];

    /// <summary>Played on an upright screen.</summary>
    public bool IsPortrait { get; init; }

    public string Key => Name.ToLowerInvariant();
}
