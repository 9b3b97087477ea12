namespace Kelmo.Games.SabedoriaRavevod2;

/// <summary>The tutorial in front of a riddle: the clock waits for it. Who plays once more doesn't get it.</summary>
public sealed class SS2_CanvasController(SS2_Puzzle game) : Component
{
    public void StartTimer() => game.shouldStartTimer = true;

    public void DestroyCanvas() => Object.Destroy();

    protected override void OnFirstFrame() => game.shouldStartTimer = false;
}
