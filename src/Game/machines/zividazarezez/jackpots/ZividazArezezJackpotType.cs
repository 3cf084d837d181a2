namespace VELKRovav.zividazarezez;

/// <summary>The jackpots for five to nine burning chillies. Their names are a part of stored keys.</summary>
public enum ZividazArezezJackpotType
{
    none = 0,
    super_fire_5 = 1,
    super_fire_6 = 2,
    super_fire_7 = 3,
    super_fire_8 = 4,
    super_fire_9 = 5,
}
