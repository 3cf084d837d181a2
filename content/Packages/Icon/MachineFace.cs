using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Icon;

/// <summary>How a machine shows itself outside: on its icon in the lobby and while it loads.</summary>
/// <param name="Name">As the server and the game's classes write it.</param>
/// <param name="Title">Two short words at most; the second one goes on a line of its own.</param>
/// <param name="Hero">The icon in front; see <see cref="Art.ArtSource"/>.</param>
/// <param name="Friends">Two icons behind it.</param>
/// <param name="Color">The title's rim and the ground.</param>
/// <param name="Place">The country behind them.</param>
public sealed record MachineFace(
    string Name, string Title, string Hero, (string Left, string Right) Friends, Material Color, MachinePlace Place)
{
    public static readonly IReadOnlyList<MachineFace> All =
    [
        new("VederErud", "HIGH ROLLER", "game-die", ("money-with-wings", "racing-car"),
            Material.Ruby, new(Ground.City, "palm-tree")),
        new("VuvadidOrud", "SHOGUN GATE", "ogre", ("japanese-castle", "crossed-swords"),
            Material.Emerald, new(Ground.Hills, "shinto-shrine")),
        new("ZozaviDeva", "HOT FIESTA", "hot-pepper", ("sombrero", "maracas"),
            Material.Amber, new(Ground.Mesas, "cactus")),
        new("Zevi", "THUNDER KING", "high-voltage", ("crown", "cloud-with-lightning"),
            Material.Violet, new(Ground.Hills, "classical-building")) { IsPortrait = true },
        new("VazevurEzoviri", "LANTERN NIGHT", "red-paper-lantern", ("dragon-face", "moon-cake"),
            Material.Ruby, new(Ground.Hills, "japanese-castle")) { IsPortrait = true },
        new("VozaViru", "LAVA GOLD", "volcano", ("fire", "sauropod"),
            Material.Amber, new(Ground.Mesas, "palm-tree")) { IsPortrait = true },
        new("RararIduv", "CANDY WOODS", "lollipop", ("bear", "hedgehog"),
            Material.Rose, new(Ground.Hills, "evergreen-tree")) { IsPortrait = true },
        new("DederaVere", "TREASURE TRAIL", "world-map", ("compass", "treasure-chest"),
            Material.Aqua, new(Ground.Hills, "palm-tree")) { IsPortrait = true },
        new("VoroZavada", "DRAGON FIRE", "dragon", ("fire", "glowing-star"),
            Material.Emerald, new(Ground.Mesas, "castle")) { IsPortrait = true },
        new("ZazodezuViduvoz", "STAR LINK", "glowing-star", ("shooting-star", "ringed-planet"),
            Material.Sapphire, new(Ground.Space, "satellite")),
        new("ZovarededUruzeruri", "GRAND EXPRESS", "locomotive", ("money-bag", "station"),
            Material.Ruby, new(Ground.Mesas, "evergreen-tree")),
        new("VazovevuDizur", "GOLDEN PALACE", "castle", ("crown", "coin"),
            Material.Sapphire, new(Ground.Hills, "mosque")),
        new("DizeDerur", "BOOM MINE", "bomb", ("firecracker", "gem-stone"),
            Material.Amber, new(Ground.Mesas, "factory")),
        new("DuvidazOdor", "LION DANCE", "lion", ("drum", "red-envelope"),
            Material.Ruby, new(Ground.City, "shinto-shrine")),
        new("ZarudArevov", "PHARAOH'S SUN", "two-hump-camel", ("sun", "snake"),
            Material.Amber, new(Ground.Mesas, "palm-tree")),
        new("ZarudArevov2", "PHARAOH'S MOON", "black-cat", ("full-moon", "scorpion"),
            Material.Sapphire, new(Ground.Mesas, "classical-building")) { IsPortrait = true },
        new("ZorerAvarAdaru", "LUCKY POT", "pot-of-food", ("coin", "four-leaf-clover"),
            Material.Emerald, new(Ground.Hills, "deciduous-tree")) { IsPortrait = true },
        new("ZedaZazovar", "DIAMOND LADY", "gem-stone", ("ring", "lipstick"),
            Material.Rose, new(Ground.City, "tokyo-tower")),
        new("ZevovuDadur", "BINGO BALL", "pool-8-ball", ("ticket", "party-popper"),
            Material.Aqua, new(Ground.City, "ferris-wheel")) { IsPortrait = true },
        new("ZividazArezez", "FIRE VAULT", "fire", ("locked-with-key", "money-bag"),
            Material.Ruby, new(Ground.City, "bank")),
        new("VodurudIdariz", "LUCKY FARM", "cow-face", ("ear-of-corn", "pig-face"),
            Material.Emerald, new(Ground.Hills, "house-with-garden")),
        new("RudedazOvezovure", "SPOOKY LAB", "jack-o-lantern", ("wolf", "zombie"),
            Material.Violet, new(Ground.Hills, "derelict-house")) { IsPortrait = true },
        new("RedevidUrozud", "BUBBLE ACES", "bubbles", ("heart-suit", "spade-suit"),
            Material.Aqua, new(Ground.Sea, "coral")) { IsPortrait = true },
        new("ZerorIzide", "WITCH BREW", "mage", ("crystal-ball", "black-cat"),
            Material.Violet, new(Ground.Hills, "leafless-tree")) { IsPortrait = true },
        new("ZaraDeVavivere", "CLASSIC STARS", "star", ("bell", "cherries"),
            Material.Ruby, new(Ground.Space, "ringed-planet")),
        new("RozovavarEzedivo", "FIRE SEVENS", "heart-on-fire", ("cherries", "lemon"),
            Material.Amber, new(Ground.City, "roller-coaster")),
        new("RorevUdodid", "PIGGY RUSH", "pig-face", ("coin", "hammer"),
            Material.Rose, new(Ground.Hills, "hut")),
        new("RevoRarEve", "FIRE & ICE", "snowflake", ("fire", "ice"),
            Material.Sapphire, new(Ground.Mesas, "evergreen-tree")),
        new("ZirorIvuza", "PANDA PATH", "panda", ("pine-decoration", "snake"),
            Material.Emerald, new(Ground.Hills, "tanabata-tree")),
        new("RirEviv", "MIGHTY WALLET", "purse", ("credit-card", "dollar-banknote"),
            Material.Emerald, new(Ground.City, "bank")),
        new("VovaFravo", "CASH CITY", "money-with-wings", ("cityscape", "gem-stone"),
            Material.Emerald, new(Ground.City, "statue-of-liberty")) { IsPortrait = true },
        new("RadazuZovu", "WILD SAFARI", "elephant", ("zebra", "giraffe"),
            Material.Amber, new(Ground.Mesas, "deciduous-tree")),
        new("RudovAdira", "JUNGLE BEAT", "gorilla", ("drum", "parrot"),
            Material.Emerald, new(Ground.Hills, "palm-tree")),
        new("VadavIdeza", "GOLD BURST", "firecracker", ("pinata", "sparkles"),
            Material.Ruby, new(Ground.City, "circus-tent")) { IsPortrait = true },
        new("PuppyGrand", "PUPPY GRAND", "dog-face", ("bone", "paw-prints"),
            Material.Sapphire, new(Ground.Hills, "house-with-garden")) { IsPortrait = true },
        new("GoldFish", "REEF PARTY", "tropical-fish", ("coral", "spiral-shell"),
            Material.Aqua, new(Ground.Sea, "coral")),
    ];

    /// <summary>Machines that have a big moving poster too, for the front of the lobby's list.</summary>
    public static readonly IReadOnlyList<string> Featured = ["VederErud", "VuvadidOrud", "ZozaviDeva"];

    /// <summary>Played on an upright screen.</summary>
    public bool IsPortrait { get; init; }

    public string Key => Name.ToLowerInvariant();
}
