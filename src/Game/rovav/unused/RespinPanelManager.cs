namespace VELKRovav;

/// <summary>A panel over the respins. Templates carry it.</summary>
public class RespinPanelManager : MachinePanel;
