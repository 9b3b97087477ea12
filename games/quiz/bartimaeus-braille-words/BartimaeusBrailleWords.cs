namespace Kelmo.Games.ACuraDoCegoBartimeu2;

/// <summary>
/// Clay tablets lie on the mat of blind Bartimaeus, with letters made of dots: the child reads them with the chart and spells what he wanted, what he threw off and where it was. Then his eyes open.
/// </summary>
public sealed class BartimaeusBrailleWords : GameCard
{
    public override string Key => "bartimaeus-braille-words";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Tutorial", Tutorial.Build },
        { "Game", GameScene.Build },
        { Hint.SceneName, Hint.Build },
        { "Victory", LastPicture.WithWords },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new SpellingPlayer();
}
