/*
 * Builds the pages that teach the game, and the picture of each level's goal. In the moving page,
 * Shown puts one Show on Kiro's object, and that component leads the scene: it moves him, raises
 * and lowers the crab, and tells the hand through Walks when to press. Place makes new land
 * objects for each picture.
 */
namespace Kelmo.Games.RiverCrossing;

/// <summary>The game explained in small scenes: he walks, somebody comes out, he waits, and goes on.</summary>
static class Lesson
{
    const float Floor = -92, Crab = 20;

    public static List<SceneObject> Pages(PageTurner turner) =>
    [
        new TutorialPage(turner, Texts.Get("walk"), TutorialPage.Window(Shown())),
        new TutorialPage(turner, Texts.Get("pinch"), TutorialPage.Window(
        [
            .. Place(),
            new Person(Cast.Kiro, at: (-226, Floor), scale: 0.95f, Gesture.Stagger),
            new SceneObject("Crab", at: (-120, Floor), scale: 0.95f) { (Animals.Crab with { Temper = Temper.Sly }).Moving(seconds: 0.5f) },
            TutorialPage.LeadsTo((30, 0)), new Prop(Ui.LostHeart, at: (210, 0), scale: 2.6f) { new Sway(6) },
        ])),
    ];

    /// <summary>Whom he reaches at the end of a level.</summary>
    public static SceneObject[] Goal(int level) => level == 0
        ? [.. Place(), new Person(Cast.Kiro, at: (-250, -110), scale: 1.05f), new SceneObject("Arrow", at: (-110, -20)) { new PointingArrow(-90) },
            new Person(Cast.Priest, at: (265, -106), scale: 0.95f), new Prop(Pictures.CarriedArk, at: (155, -72), scale: 0.75f), new Person(Cast.Priest, at: (45, -112), scale: 0.95f)]
        : [.. Place(), new Prop(Pictures.FarBank, at: (40, -116), scale: 0.72f), new Person(Cast.Kiro, at: (-250, -110), scale: 1.05f), new SceneObject("Arrow", at: (-110, -20)) { new PointingArrow(-90) },
            new Person(Cast.Nuva, at: (210, -8), scale: 0.75f, Gesture.Cheer), new Person(Cast.Joshua, at: (300, -6), scale: 0.75f, Gesture.Wave)];

    static SceneObject[] Place() => [new SceneObject("Land", at: (0, 20), scale: 0.62f) { new Prop(Pictures.Wall), new Prop(Pictures.Film), new Prop(Pictures.Sand) }];

    static SceneObject[] Shown()
    {
        var show = new Show();
        // The order matters: the crab comes after the hole and before the rim, whose near edge
        // covers its foot.
        return
        [
            .. Place(),
            new Prop(Pictures.Hole, at: (Crab, Floor), scale: 0.75f),
            new SceneObject("Out of the sand", at: (Crab, Floor)) { new Clip(Shape.Box(-130, -200, 260, 201, 0)), show.Pincher },
            new Prop(Pictures.Rim, at: (Crab, Floor), scale: 0.75f),
            new SceneObject("Kiro", at: (0, Floor - 6), scale: 0.95f) { show.Walker, new Strides(show.Walker), show },
            new Prop(RoundButton.Look(Icon.Right, Denim, radius: 56), at: (306, -52)),
            new SceneObject("Hand") { new PointingHand(new Vector2(306, -60)) { PressesWhile = () => show.Walks } },
        ];
    }

    /// <summary>The finger lets go when the crab looks out, and presses again when it has gone.</summary>
    sealed class Show : Component
    {
        /// <summary>
        /// He reaches Waits after 200 / 130 = 1.5 seconds, with the crab out since 0.6. It sinks
        /// from 3.3, he goes on at 3.7 and needs 360 / 130 = 2.8 more to To: a round of about 6.5
        /// seconds.
        /// </summary>
        const float From = -330, Waits = -130, To = 230, Speed = 130, Comes = 0.6f, Goes = 3.3f;

        float time;

        public FigureView Walker { get; } = new(Cast.Kiro) { Also = Strides.All };

        public SceneObject Pincher { get; } = new("Crab", at: (0, -100), scale: 0.95f) { (Animals.Crab with { Temper = Temper.Sly }).Moving(seconds: 0.5f) };

        public bool Walks { get; private set; } = true;

        /// <summary>
        /// Replaces the X of 0 that Shown gives the object.
        /// </summary>
        protected override void OnCreated() => Object.X = From;

        protected override void OnFrame()
        {
            time += Time.Delta;
            bool isOut = time is > Comes and < Goes;
            // The way of 100 takes about 0.3 seconds; at -100 the clip in Shown hides the crab.
            Pincher.Y = Smooth.Towards(Pincher.Y, isOut ? 0 : -100, 330 * Time.Delta);
            // Up to Waits he walks whatever the time. Beyond it he needs the 0.4 seconds after
            // Goes, in which the crab gets fully down.
            Walks = Object.X < Waits || time > Goes + 0.4f;
            if (Walks) Object.X += Speed * Time.Delta;
            // Both go back together: with the old time he would walk past Waits without stopping.
            if (Object.X > To) (Object.X, time) = (From, 0);
        }
    }
}
