namespace Kelmo.Games.Nascimento.Shepherds;

/// <summary>
/// The angels have been here: Kiro rides a shaggy donkey over the shepherds' hills, down to the manger. Every sheep that he passes
/// wakes up and runs along. The child taps the lane to ride in, and catches the five letters of Jesus' name.
/// </summary>
public sealed class NativityRunner1 : GameCard
{
    static readonly LaneRun run = new()
    {
        Rider = Pictures.Kiro, RiderX = -3.6f, Land = Pictures.Hills, Ground = Pictures.Ground,
        Dangers = [Pictures.Hedge, Pictures.Wall, Pictures.Fire],
        Near = [Pictures.NearGrass, Pictures.NearPost],
        Letter = Pictures.Letter,
        Music = Sounds.Music("run", new Dress(Shift: 4, Lead: "flute")),
        Companions = () => [new SceneObject("Flock") { new Flock() }, AngelsLight.Build()],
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
