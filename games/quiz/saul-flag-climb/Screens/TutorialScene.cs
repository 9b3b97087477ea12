namespace Kelmo.Games.HistoriaSauloJesus1;

/// <summary>Listen and choose; what is right brings a flag, what is wrong costs a heart.</summary>
static class TutorialScene
{
    const float Ground = -112;

    /// <summary>Nobody asks for it in the game.</summary>
    static readonly Moment whoRides = new(new(-8, -46), pen => pen.At(0, 108, 1, () => Animals.Horse.Draw(pen)));

    public static void Build(Scene scene)
    {
        var tutorial = new PageTurner { AtEnd = () => Scenes.Load("SelectLevel") };
        Picture saul = Cast.Paul.Portrait(), grapes = Pen.Draw(pen => Things.Grapes(pen, Plum));
        var tick = new Prop(RoundButton.Look(Icon.Check, Olive, radius: 42), at: (306, 56));      // comes with the choice, as in the game
        Prop Land() => new(Wall.Lands[0], at: (-240, 110));
        tutorial.m_panels =
        [
            new TutorialPage(tutorial, Texts.Get("choose"), TutorialPage.Window(
                Land(),
                new Person(Cast.Nuva, at: (-326, Ground - 20), scale: 1.2f, facesLeft: false),
                MissingPiece.Still(whoRides, at: (-186, 0), scale: 0.82f),
                Card(saul, 10, isRight: true), Card(grapes, 160, isRight: false),
                new Prop(Pictures.Flag(0, saul), at: (10, Ground - 10), scale: 0.56f) { new Sway(3) }, new Prop(Why.Heart, at: (160, -78), scale: 0.66f) { new Sway(6) },
                tick, new SceneObject("Hand") { new PointingHand(new(40, 30), new(310, 40)) { Lifts = way => tick.Alpha = way.X > 0 ? 1 : 0 } })),
        ];
        scene.Add(new SceneObject("Music") { new BackgroundMusic(Wall.Music) }, Wall.LandOnScreen(), new Canvas { tutorial, tutorial.m_panels });
    }

    static Prop Card(Picture shown, float x, bool isRight) => new(Pictures.Card(shown, isRight), at: (x, 44), scale: 0.6f);
}
