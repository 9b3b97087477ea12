namespace Kelmo.Games.HistoriaDeJonas1;

/// <summary>Ten fish that go to the left, then ten that go to the right.</summary>
sealed class HJ1_Fase1Manager() : HJ1_StageManager(Kind.Left, Kind.Right)
{
    float played;

    public override void InitGame()
    {
        base.InitGame();
        gameManager.Spawner.IsOpen = IsHarmless;
    }

    protected override void OnFull() => Call(Missing[0]);

    protected override void OnFrame()
    {
        if (IsPlaying) played += Time.Delta;
    }

    /// <summary>In the first minute so few fish go the wrong way that wild taps lose nothing more than hearts.</summary>
    bool IsHarmless(SceneObject from)
    {
        bool goesRight = from.WorldPosition.X < Camera.Position.X;
        if (goesRight == (Wanted == Kind.Right)) return true;
        int wrong = Scenes.FindAll<HJ1_FishController>().Count(fish => !fish.alreadyClicked && !IsWanted(fish));
        return FirstMinute.MayHurt(played, gameManager.lifes, wrong);
    }
}
