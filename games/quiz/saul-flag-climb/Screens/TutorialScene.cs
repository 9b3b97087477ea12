namespace Kelmo.Games.HistoriaSauloJesus1;

/// <summary>Listen and choose; what is right brings a flag; what is wrong costs a heart.</summary>
static class TutorialScene
{
    const float Ground = -112;

    /// <summary>Nobody asks for it in the game.</summary>
    static readonly Moment whoRides = new(new(-8, -46), pen => pen.At(0, 108, 1, () => Animals.Horse.Draw(pen)));

    static readonly Picture saul = Cast.Paul.Portrait(), grapes = Pen.Draw(pen => Things.Grapes(pen, Plum));

    public static void Build(Scene scene)
    {
        var tutorial = new PageTurner { AtEnd = () => Scenes.Load("SelectLevel") };
        tutorial.m_panels = [Page("choose", Choose()), Page("right", Right()), Page("wrong", Wrong())];
        scene.Add(new SceneObject("Music") { new BackgroundMusic(Wall.Music) }, Wall.LandOnScreen(), new Canvas { tutorial, tutorial.m_panels });

        TutorialPage Page(string term, SceneObject[] shown) => new(tutorial, Texts.Get(term), TutorialPage.Window([new Prop(Wall.Lands[0], at: (-240, 110)), .. shown]));
    }

    /// <summary>A picture with a hole in it. A hand taps the card that belongs there, then the tick, which comes with the choice.</summary>
    static SceneObject[] Choose()
    {
        var tick = new Prop(RoundButton.Look(Icon.Check, Olive, radius: 46), at: (312, 0));
        return
        [
            new Person(Cast.Nuva, at: (-322, Ground - 14), scale: 1.2f, facesLeft: false), MissingPiece.Still(whoRides, at: (-176, -2), scale: 0.84f),
            Card(saul, 14), Card(grapes, 180), tick,
            new SceneObject("Hand") { new PointingHand(new(34, -30), new(316, -14)) { Lifts = way => tick.Alpha = way.X > 0 ? 1 : 0 } },
        ];
    }

    /// <summary>Kiro climbs up to the flag with the same picture; one is planted already.</summary>
    static SceneObject[] Right() =>
    [
        Card(saul, -270, isRight: true), TutorialPage.LeadsTo((-150, 0)),
        new Prop(Pictures.Flag(0, saul), at: (40, Ground + 10), scale: 1.1f) { new Sway(3) }, new Prop(Pictures.Holder, at: (40, Ground + 4), scale: 0.9f),
        new Prop(Pictures.Vine, at: (272, Ground - 20)), new Person(Cast.Kiro, at: (272, Ground + 14), scale: 1.3f, Gesture.Climb),
    ];

    static SceneObject[] Wrong() =>
    [
        Card(grapes, -270, isRight: false), TutorialPage.LeadsTo((-150, 0)),
        new Prop(Why.Heart, at: (44, 4), scale: 1.5f) { new Sway(6) }, new Person(Cast.Kiro with { Mood = Mood.Sad }, at: (260, Ground), scale: 1.4f),
    ];

    static Prop Card(Picture shown, float x, bool? isRight = null) => new(Pictures.Card(shown, isRight), at: (x, 0), scale: isRight is null ? 0.84f : 1);
}
