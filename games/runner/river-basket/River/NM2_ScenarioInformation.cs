namespace Kelmo.Games.NascimentoDeMoises2;

/// <summary>Marks a piece of a bank: the basket can't go on to that side.</summary>
public sealed class NM2_ScenarioInformation : Component
{
    public bool left, rigth;
}
