namespace Kelmo.Games.ParabolaJoioTrigo;

/// <summary>
/// Night on the field. Eleven holes light up one after the other, and each time a Grumo sets out with a sack of weeds. The
/// child taps the hole first, and wheat shoots up. Whoever has more holes in the end has won the level.
/// </summary>
public sealed class TaresRace : GameCard
{
    public override string Key => "tares-race";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "ParabolaJoioTrigoMain", MenuScene.Build },
        { "Tutorial", TutorialScene.Build },
        { "Game", GameScene.Build },
        { "LevelPreview", Panels.Preview },
        { "HUD", HudScene.Build },
        { "GameResult", Panels.Result },
        { "Victory", LastPicture.WithPhrase },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override bool TakesAnyTap => true;

    public override bool TellsAgain => true;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
