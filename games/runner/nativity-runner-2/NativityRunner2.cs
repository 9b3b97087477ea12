namespace Kelmo.Games.Nascimento.WiseMen;

/// <summary>
/// Kiro rides a camel with bells through the wise men's desert, after the star, and a king's carpet unrolls before him. The child taps
/// the lane to ride in, and catches the five letters of Jesus' name.
/// </summary>
public sealed class NativityRunner2 : GameCard
{
    static readonly LaneRun run = new()
    {
        Rider = Pictures.Kiro, RiderHeight = 350, RiderX = -4.6f, LostHeartAt = new Vector2(1.6f, 4.8f), RiderView = () => new BelledGallop(Pictures.Kiro),
        Land = Pictures.Dunes, Ground = Pictures.Ground,
        Dangers = [Pictures.Rocks, Pictures.Thorns, Pictures.Snake],
        Letter = Pictures.Letter,
        Music = Sounds.Music("desert", new Dress(Shift: 4, Pace: 1.14f, Lead: "flute")),
        Companions = () => [Pictures.Carpet().Build(), .. Caravan.Build()],
        Sad = LastPicture.CamelRests,
        Counter = () => new NJ2_StarCounter(),
    };

    public override string Key => "nativity-runner-2";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Game", scene => run.BuildGame(scene, new NJ2_NascimentoGameManager(), new NJ2_NascimentoPlayer()) },
        { LaneTutorial.SceneKey, scene => run.BuildTutorial(scene, new NJ2_TutorialController()) },
        { "Congratulations", scene => LaneVictory.Build(scene, LastPicture.Build, () => LaneStarCounter.instance?.GetStarCount() ?? 0) },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new LaneFairPlayer();
}
