namespace Kelmo.Games.JesusAcalmaTempestade;

/// <summary>Lets the friends' boat drift to and fro far off.</summary>
public sealed class JAT1_ScenaryMovement : Swing;
