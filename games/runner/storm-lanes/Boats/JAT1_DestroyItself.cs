namespace Kelmo.Games.JesusAcalmaTempestade;

/// <summary>Flashes at each hit, and ends the game after the last heart.</summary>
public sealed class JAT1_DestroyItself(Flash light) : HitFlash(light, isOver: () => JAT1_HudController.instance.GetLife() <= 0, lost: "GameOverModal");
