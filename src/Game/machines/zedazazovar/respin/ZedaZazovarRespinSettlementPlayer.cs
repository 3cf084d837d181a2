namespace VELKRovav.zedazazovar;

/// <summary>Never due: the series settles itself.</summary>
public class ZedaZazovarRespinSettlementPlayer : RespinSettlementPlayer;
