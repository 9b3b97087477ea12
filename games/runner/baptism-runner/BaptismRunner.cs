namespace Kelmo.Games.BatismoNuva;

/// <summary>
/// Nuva rides an ostrich through John's dry land, and a river comes with her. The child taps the lane to ride in, past cactuses and
/// rocks, and catches the five letters of Jesus' name.
/// </summary>
public sealed class BaptismRunner : GameCard
{
    static readonly LaneRun run = new()
    {
        Rider = Pictures.Nuva, RiderHeight = 350, RiderX = -5.2f, LostHeartAt = new Vector2(1.6f, 4.4f), Land = Pictures.Desert, Ground = Pictures.Ground,
        Dangers = [Pictures.Cactus, Pictures.Rocks, Pictures.Thistles],
        Letter = Pictures.Letter,
        Companions = () => [Pictures.River().Build()],
        Music = Sounds.Music("run", new Dress(Shift: -3, Pace: 1.05f, Lead: "ney")),
        Sad = LastPicture.HeadInTheSand,
        Won = _ => LoadingManager.Scene.Load("Congratulations", showLoading: false),
    };

    public override string Key => "baptism-runner";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Game", scene => run.BuildGame(scene, new BL2_NascimentoGameManager(), new BL2_NascimentoPlayer()) },
        { LaneTutorial.SceneKey, scene => run.BuildTutorial(scene, new BL2_TutorialController()) },
        { "Congratulations", scene => LaneVictory.Build(scene, LastPicture.Build, () => LaneManager.Score) },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new LaneFairPlayer();
}
