using Painting;

namespace Kelmo.Games.DrawingAdvanced;

/// <summary>
/// The child paints on a wall with a brush, in any colour and width, and puts stickers on it. In the end the people of the week
/// stop in the street to look. Nobody can win or lose.
/// </summary>
public sealed class DrawingAdvanced : GameCard
{
    public override string Key => "drawing-advanced";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { FirstScreen.Name, scene => FirstScreen.Build(scene, Status(), [.. WallScene.Street(), new Prop(Pictures.Rainbow, at: (0, -232))]) },
        { FabricaMain.Name, scene => FabricaMain.Build(scene, Status(), WallScene.Street()) },
        { FabricaMain.FreeDrawing, WallScene.Build },
    };

    public override bool IsReadyFor(AppConstants.Theme theme) => ThemeBook.HasDrawings(theme);

    public override bool LetsAlone => true;

    public override IFairPlayer NewPlayer() => new FairPlayer();

    public static SceneObject Status() => DrawingHouse.Status("desert", new Dress(Shift: -3, Pace: 0.9, Lead: "guitar"));
}
