namespace Kelmo.Games.JesusAndaSobreAguas;

/// <summary>Flashes at each hit, and ends the game after the last heart.</summary>
public sealed class JAA1_DestroyItself(Flash light, string sceneGameOver)
    : HitFlash(light, isOver: () => JAA1_HudController.instance.GetLife() <= 0, sceneGameOver);
