namespace Kelmo.Games.HistoriaNaama2;

/// <summary>Phase 3: water puts out the fire, or comes down on Naaman. Whichever comes first.</summary>
public sealed class HN2_Fase3Manager : Component
{
    const float Hisses = 1;

    public required SceneObject fire;

    public List<Gate> gateDiagonalDragBehaviours = [];

    public bool fireIsGone, waterIsGone;

    public void WaterToFire()
    {
        if (waterIsGone || fireIsGone) return;
        Scenes.Find<HN2_GameManager>()!.waterDropSound.Play();
        Object.Later(Hisses, () => Fires.PutOut(fire));
        fireIsGone = true;
        Object.FindAbove<HN2_FaseManager>()!.AddToObstaclesDone();
        foreach (Gate gate in gateDiagonalDragBehaviours) gate.imRightMove = true;
    }

    public void WaterToPlayer()
    {
        if (fireIsGone || waterIsGone) return;
        Scenes.Find<HN2_GameManager>()!.waterDropSound.Play();
        waterIsGone = true;
        Object.FindAbove<HN2_FaseManager>()!.LoseLevel();
    }
}

/// <summary>Phase 4: who lives behind a wrong gate comes out.</summary>
public sealed class HN2_Fase4Manager : Component
{
    public List<SceneObject> snakes = [];

    public void MoveSnakeLeft() => Move(-1);

    public void MoveSnakeRight() => Move(1);

    void Move(int side)
    {
        Scenes.Find<HN2_GameManager>()!.snakeSound.Play(0.6f);
        foreach (SceneObject snake in snakes)
        {
            snake.Active = true;
            snake.Find<Image>()!.Flip = side < 0;
            snake.HopTo(new Vector2(snake.X + side * 90, Hill.Ground), 60, 0.7f);
        }
        Object.FindAbove<HN2_FaseManager>()!.LoseLevel();
    }
}

/// <summary>Phase 5: the river comes as far as the sluices let it. While both are open it falls on the fire.</summary>
public sealed class HN2_Fase5Manager : Component
{
    public required SceneObject fire;

    public List<Gate> gateClickBehaviours = [];

    /// <summary>The first sluice stands open at the beginning, the second one is shut; else there would be a way to get stuck.</summary>
    public bool waterIsClose1, waterIsClose2 = true, fireIsGone;

    public void WaterToFire()
    {
        if (waterIsClose1 || waterIsClose2 || fireIsGone) return;
        fireIsGone = true;
        Scenes.Find<HN2_GameManager>()!.waterDropSound.Play();
        Fires.PutOut(fire);
        foreach (Gate gate in gateClickBehaviours) gate.imRightMove = true;
    }
}

/// <summary>Phase 6: the rocks roll once, to the far side or down on Naaman.</summary>
public sealed class HN2_Fase6Manager : Component
{
    readonly FirstOnly alreadyMove = new();

    public required Action<bool> Roll;

    public void DropRocksRight()
    {
        if (alreadyMove.Take()) Roll(true);
    }

    public void DropRockInPlayer()
    {
        if (!alreadyMove.Take()) return;
        Roll(false);
        Object.FindAbove<HN2_FaseManager>()!.LoseLevel();
    }
}
