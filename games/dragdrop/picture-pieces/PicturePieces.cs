namespace Kelmo.Games.GenteTaBiblia;

/// <summary>
/// Night in a tent. A lamp behind the cloth throws shadows that draw themselves while the week's story is told; the child
/// holds the right glass before the lamp, and the shadow steps out in colour.
/// </summary>
public sealed class PicturePieces : GameCard
{
    public override string Key => "picture-pieces";

    public override Picture Icon => Pictures.GameIcon.Now;

    public override SceneList Scenes => new SceneList(Key) { { "GenteTaBibliaMain", MenuScene.Build } }.WithWeeks("Aula_{0}", LessonScene.Build);

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
