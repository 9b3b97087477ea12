namespace Kelmo.Games.HistoriaDeJonas1;

/// <summary>Ten fish that go to the left, then ten that go to the right.</summary>
sealed class HJ1_Fase1Manager() : HJ1_StageManager(Kind.Left, Kind.Right)
{
    float played;

    public override void InitGame()
    {
        base.InitGame();
        gameManager.Spawner.IsOpen = MayCome;
    }

    protected override void OnFull() => Call(Missing[0]);

    protected override void OnFrame()
    {
        if (IsPlaying) played += Time.Delta;
    }

    /// <summary>
    /// No more fish go the wanted way than are needed: else those left over would cost all hearts as soon as the sign turns round. And
    /// in the first minute so few go the other way that wild taps lose nothing but hearts.
    /// </summary>
    bool MayCome(SceneObject from)
    {
        bool isWanted = from.WorldPosition.X < Camera.Position.X == (Wanted == Kind.Right);
        int onTheWay = Scenes.FindAll<HJ1_FishController>().Count(fish => !fish.alreadyClicked && !fish.HasPassed && IsWanted(fish) == isWanted);
        return isWanted ? onTheWay < StillWanted : FirstMinute.MayHurt(played, gameManager.lifes, onTheWay);
    }
}
