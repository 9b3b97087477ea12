using Kelmo.Games.LessonPlatformer;

namespace Cinematics;

/// <summary>"memory": Peter remembers how he walked on the water. All of it is as in a dream.</summary>
sealed class PedroCinematic : CinematicBase
{
    const float Afloat = 0.5f, Near = 12;

    static readonly Picture dream = Pen.Draw(pen =>
    {
        var edge = SKPath.ParseSvgPathData("M-760 -440H760V440H-760Z");
        for (int i = 0; i < 5; i++) pen.Mark(edge.Minus(Shape.Oval(0, 0, 700 - i * 26, 420 - i * 22)), Clear(Milk, 0.2f));
    });

    readonly WaterWalk walk;
    readonly SceneObject haze = new Prop(dream);

    public PedroCinematic(Stage stage) : base(stage)
    {
        walk = new WaterWalk(stage, isDreamt: true);
        haze.Alpha = 0;
        const float Wider = 1.25f;                                    // so is the view meanwhile
        stage.Add(new SceneObject("Dream", scale: Wider * LevelScene.HalfHeight / 360, order: 700) { new Parallax(1), haze });
    }

    protected override IEnumerator<Wait> Tell()
    {
        haze.FadeTo(1, 1);
        yield return Wait.Seconds(1);
        SceneObject[] boats = [.. Beached()];
        foreach (SceneObject boat in boats) (boat.Order, boat.Y) = (Stage.AtSea, boat.Y + Afloat);
        yield return walk.JesusAppear(1);
        yield return Wait.Seconds(1);

        yield return NextMoment();
        yield return Wait.Seconds(2);
        yield return Flash(walk.PedroStepsOut);
        yield return walk.PedroWalks();
        yield return walk.JesusHolds();

        yield return NextMoment();
        yield return Wait.Seconds(3);
        yield return Flash(() =>
        {
            walk.AllAshore();
            foreach (SceneObject boat in boats) (boat.Order, boat.Y) = (Landmarks.Behind, boat.Y - Afloat);
            haze.Alpha = 0;
            walk.JesusGoes();                                          // he was remembered
        });
        yield return Wait.Seconds(1);
    }

    /// <summary>What stands on the beach where the water comes: it floats meanwhile, and isn't sunk.</summary>
    IEnumerable<SceneObject> Beached() =>
        Scenes.Objects().Where(it => it.Name == nameof(Landmark) && MathF.Abs(it.WorldPosition.X - Stage.At('c').X) < Near);
}
