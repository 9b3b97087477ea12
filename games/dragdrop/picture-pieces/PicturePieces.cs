namespace Kelmo.Games.GenteTaBiblia;

/// <summary>
/// A sheet in the sun, and shadows on it that draw themselves while the week's story is told. The child sticks the right picture
/// onto its shadow, and out comes whoever stood behind.
/// </summary>
public sealed class PicturePieces : GameCard
{
    public override string Key => "picture-pieces";

    public override Picture Icon => Pictures.GameIcon.Now;

    public override SceneList Scenes => new SceneList(Key) { { "GenteTaBibliaMain", MenuScene.Build } }.WithWeeks("Aula_{0}", LessonScene.Build);

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
