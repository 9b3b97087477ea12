namespace Kelmo.Games.Marnova;

/// <summary>
/// A lesson in Doctor Ravevod's schoolroom: one question for each school subject, all about the week's story, whose land lies
/// outside the window and whose people look in.
/// </summary>
public sealed class SchoolSubjectQuiz : GameCard
{
    public override string Key => "school-subject-quiz";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new SceneList(Key) { { "Menu", MenuScene.Build } }.WithWeeks(MV_Menu.Classes, ClassScene.Build);

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
