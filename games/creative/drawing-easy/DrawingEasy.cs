using Painting;

namespace Kelmo.Games.DrawingEasy;

/// <summary>
/// The child takes a pencil and colours one of the week's drawings and its phrase, tap by tap. In the end the drawing stands
/// up from the book. Nobody can win or lose.
/// </summary>
public sealed class DrawingEasy : GameCard
{
    public override string Key => "drawing-easy";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new SceneList(Key)
    {
        { FirstScreen.Name, scene => FirstScreen.Build(scene, Status(),
            [.. Outside.WithPencilsAround(), new Prop(Pictures.GameIcon, at: (0, -142), scale: 1.15f)]) },
        { FabricaMain.Name, scene => FabricaMain.Build(scene, Status(), Outside.WithPencilsAround()) },
    }.WithWeeks("Aula {0} Simple Drawing", SimpleScene.Build);

    public override bool IsReadyFor(AppConstants.Theme theme) => ThemeBook.HasDrawings(theme);

    public override bool LetsAlone => true;

    public override IFairPlayer NewPlayer() => new FairPlayer();

    public static SceneObject Status() => DrawingHouse.Status("lullaby", new Dress(Shift: 5, Pace: 1.12, Lead: "ukulele"));
}
