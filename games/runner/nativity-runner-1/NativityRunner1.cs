namespace Kelmo.Games.Nascimento.Shepherds;

/// <summary>
/// Kiro rides a shaggy donkey over the shepherds' hills, down to the manger, and where he comes with the angel it gets bright. The child
/// taps the lane to ride in, and catches five sheep with the letters of Jesus' name, who run along.
/// </summary>
public sealed class NativityRunner1 : GameCard
{
    static readonly LaneRun run = new()
    {
        Rider = Pictures.Kiro, RiderHeight = 310, RiderX = -2.6f, LostHeartAt = new Vector2(1.6f, 4.2f), Land = Pictures.Hills, Ground = Pictures.Ground,
        Dangers = [Pictures.Hedge, Pictures.Wall, Pictures.Fire],
        Letter = Pictures.Letter, SmallLetter = Pictures.Wool,
        Music = Sounds.Music("run", new Dress(Shift: 4, Lead: "flute")),
        Companions = () => [Pictures.Path().Build(), new SceneObject("Flock") { new Flock() }, .. AngelsLight.Build()],
        Sad = LastPicture.DonkeySatDown,
        Counter = () => new BB1_StarCounter(),
    };

    public override string Key => "nativity-runner-1";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Game", scene => run.BuildGame(scene, new BB1_NascimentoGameManager(), new BB1_NascimentoPlayer()) },
        { LaneTutorial.SceneKey, scene => run.BuildTutorial(scene, new BB1_TutorialController()) },
        { "Congratulations", scene => LaneVictory.Build(scene, LastPicture.Build, () => LaneStarCounter.instance?.GetStarCount() ?? 0) },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new LaneFairPlayer();
}
