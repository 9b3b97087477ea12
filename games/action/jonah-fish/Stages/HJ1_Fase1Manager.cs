namespace Kelmo.Games.HistoriaDeJonas1;

/// <summary>Ten fish that go to the left, then ten that go to the right.</summary>
sealed class HJ1_Fase1Manager() : HJ1_StageManager(Kind.Left, Kind.Right)
{
    /// <summary>Those left over are wrong as soon as the sign turns round: never more of them.</summary>
    const int MostWanted = 4;

    public override void InitGame()
    {
        base.InitGame();
        gameManager.Spawner.IsOpen = MayCome;
    }

    protected override void OnFull() => Call(Missing[0]);

    /// <summary>From the side where the wanted ones come from none may, as long as enough of them are on the way.</summary>
    bool MayCome(SceneObject from) =>
        from.WorldPosition.X < Camera.Position.X != (Wanted == Kind.Right)
        || Scenes.FindAll<HJ1_FishController>().Count(fish => IsWanted(fish) && !fish.HasPassed) < MostWanted;
}
