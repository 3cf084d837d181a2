/*
 * Builds the resource keys of the machine from a few prefixes, and wraps the steps for adding an
 * effect, adding a picture, swapping a picture and playing a sound. The helpers keep no state, and
 * what they make belongs to the parent that the caller passes. A new picture goes through the same
 * swap as an existing one, so both end up active and in their sprite's own size.
 */
namespace VELKRovav.vadavideza;

/// <summary>The keys of the machine's resources, and short ways to show them.</summary>
internal static class VadavIdezaAssets
{
    public const string Path_Agate = Prefabs + "agate";
    public const string Path_Explain = Prefabs + "explain";
    public const string Path_Jackpot_Win = Prefabs + "jackpot_win";
    public const string Path_Wild_Jackpot = Prefabs + "jackpot_bg";
    public const string Path_ptc_jackpot_upgrade = Effects + "jp_upgrade";
    public const string Path_ptc_gold_zhadian = Effects + "gold_zhadian";
    public const string Path_ptc_revolve = Effects + "vadavideza_xuanze_dianji2";
    public const string Path_ptc_speedup = Effects + "vadavideza_jiasuzhuan";
    public const string Path_ptc_speedup_right = Effects + "vadavideza_jiasuzhuan_right";
    public const string Path_ptc_upgrade_gold = Effects + "vadavideza_xuanze_gold";
    public const string Path_ptc_fire_frame = Effects + "fire_frame";
    public const string Path_ptc_choose_bet = Effects + "choose_bet";
    public const string Path_Selece_Free_Item_Di = FreePictures + "itemdi";
    public const string Path_sprite_select_di2 = FreePictures + "random_di2";
    public const string Path_sprite_way2 = FreePictures + "1024_ways";
    public const string Path_sprite_additional = FreePictures + "additional";
    public const string Path_sprite_awarded = FreePictures + "awarded";
    /// <summary>
    /// This prefix and the next are open to other classes, which finish keys at run time:
    /// FreePictures + "6_5_count" is the picture for six rows.
    /// </summary>
    public const string Pictures = "rovav__vadavideza__base__";
    public const string FreePictures = Pictures + "free__";

    private const string Prefabs = "rovav__vadavideza__prefabs__";
    private const string Effects = "rovav__vadavideza__particle__prefabs__";

    /// <summary>The effect plays at once, and lasts as long as its parent.</summary>
    public static GameObject? AddEffect(string key, GameObject? parent, System.Numerics.Vector2 place = default)
    {
        // Without a parent nothing is made and the caller gets null, so callers use the result
        // with a null check.
        var effect = parent is null ? null : ParticleManager.AddParticle(key, parent, place, isLocal: true);
        effect?.Play();
        return effect?.GameObject;
    }

    public static Image AddPicture(string name, string key, GameObject? parent)
    {
        // Touch is turned off so that the picture can't take a tap meant for something beneath it.
        var image = RovavPrefabs.NewImage(parent);
        (image.GameObject.Name, image.IsTouchable) = (name, false);
        ShowPicture(image.GameObject, key);
        return image;
    }

    /// <summary>Shows an object with another picture, in that picture's own size.</summary>
    public static void ShowPicture(GameObject target, string key)
    {
        // The target must carry an Image; without one the next line throws.
        var image = target.Get<Image>()!;
        image.Sprite = image.OverrideSprite = RovavResourcesLoader.GetSprite(key);
        // Comes after the sprite is set, because the native size is read from it.
        image.SetNativeSize();
        target.Active = true;
    }

    public static void PlaySound(string name, GameObject? source) => RovavSoundPlayer.Instance?.Play(name, source);
}
