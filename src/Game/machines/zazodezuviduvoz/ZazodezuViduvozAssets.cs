namespace VELKRovav.zazodezuviduvoz;

/// <summary>Makes the machine's templates, labels and effects.</summary>
internal static class ZazodezuViduvozAssets
{
    private const string Root = "rovav__zazodezuviduvoz__";

    public static GameObject? Create(string prefab, GameObject? parent) =>
        RovavResourcesLoader.GetGameObject($"{Root}prefabs__{prefab}")?.Instantiate(parent);

    /// <summary>Places a template by the reels, then hands it to the object that shall draw it.</summary>
    public static GameObject? CreateByReels(string prefab, GameObject? parent)
    {
        var created = Create(prefab, PlayBarUIController.Instance?.basePanel);
        created?.SetParent(parent, keepWorldPlace: true);
        return created;
    }

    public static void DrawCoins(GameObject symbol, long coins) =>
        BonusLabels.DrawCoins(symbol, coins, RovavResourcesLoader.GetGameObject(Root + "prefabs__bonustext"));

    public static void DrawLabel(GameObject symbol, BonusFeature feature)
    {
        switch (feature.type)
        {
            case "TB":
                DrawCoins(symbol, feature.GetCoins());
                break;
            case "JP":
                BonusLabels.DrawJackpot(symbol, feature.reward,
                    $"{Root}base__jackpot_{feature.reward.ToLowerInvariant()}");
                break;
            default:
                BonusLabels.Clear(symbol);
                LumexDebug.LogError("featureType Not Define");
                break;
        }
    }

    /// <summary>Plays a figure once in the place of a picture.</summary>
    public static void Animate(Image? image, string name, float seconds = 1) =>
        SymbolAnimationBuilder.BuildSpineAnimation(image, name, removeMask: true)?.Play(seconds, 0, 1);

    /// <summary>Particles that go on for as long as their object lasts.</summary>
    public static ParticleEffect? Emit(string name, GameObject parent)
    {
        var effect = ParticleManager.AddParticle($"{Root}particle__{name}", parent);
        effect?.Play();
        return effect;
    }

    /// <summary>Particles that remove themselves once the last has faded.</summary>
    public static GameObject? Burst(string name, GameObject? parent)
    {
        var effect = parent != null ? Emit(name, parent) : null;
        effect?.GameObject.Destroy(effect.Lifetime);
        return effect?.GameObject;
    }
}
