/*
 * Composes the small pictures that explain the game: the tutorial page, the goal on the level
 * panel and the arrival on the winning panel. Place, Priests and Bank are the building blocks,
 * made anew at each call, so several windows can show them at once. Only the tutorial plays a
 * story, and its nested Show drives that by a clock of its own, without the real game's obstacles
 * or state.
 */
namespace Kelmo.Games.RiverCrossing;

/// <summary>The game explained in small scenes: he walks, somebody comes out, he waits, and goes on.</summary>
static class Lesson
{
    const float Floor = -92, Crab = 20;

    public static List<SceneObject> Pages(PageTurner turner) =>
    [
        new TutorialPage(turner, Texts.Get("walk"), TutorialPage.Window(Shown())),
    ];

    /// <summary>Past whom he has to go, and who waits for him at the end of a level.</summary>
    public static SceneObject[] Goal(int level) =>
    [
        .. Place(),
        .. level == 0 ? Priests(x: 170) : Bank(x: 80),
        new Prop(Pictures.Hole, at: (-90, -104), scale: 0.7f),
        new SceneObject("Crab", at: (-90, -108), scale: 0.75f) { Pictures.Pincher.Moving(seconds: 0.7f) },
        new Prop(Pictures.Rim, at: (-90, -104), scale: 0.7f),
        new Person(Cast.Kiro, at: (-250, -110), scale: 1.05f),
        new SceneObject("Arrow", at: (-80, 66)) { new PointingArrow(-90) },
    ];

    /// <summary>He has made it, and they are glad.</summary>
    public static SceneObject[] Arrived(int level) => level == 0
        ? [.. Place(), .. Priests(x: 90), new Person(Cast.Kiro, at: (-190, -92), scale: 0.95f, Gesture.Cheer)]
        : [.. Place(), .. Bank(x: -30), new Person(Cast.Kiro, at: (10, -46), scale: 0.8f, Gesture.Cheer)];

    /// <summary>
    /// The ark is at x and the bearers 100 to either side: for the goal, x = 170 puts them at 270
    /// and 70.
    /// </summary>
    static SceneObject[] Priests(float x) =>
    [
        new Person(Cast.Priest, at: (x + 100, -92), scale: 0.82f, facesLeft: true),
        new Prop(Pictures.CarriedArk, at: (x, -62), scale: 0.66f),
        new Person(Cast.Priest, at: (x - 100, -97), scale: 0.82f, Gesture.Wave, facesLeft: true),
    ];

    static SceneObject[] Bank(float x) =>
    [
        new Prop(Pictures.FarBank, at: (x - 20, -146), scale: 0.72f),
        new Person(Cast.Nuva, at: (x + 130, -42), scale: 0.75f, Gesture.Cheer),
        new Person(Cast.Joshua, at: (x + 215, -40), scale: 0.75f, Gesture.Wave),
    ];

    static SceneObject[] Place() =>
    [
        new SceneObject("Land", at: (0, 20), scale: 0.62f)
        {
            new Prop(Pictures.Wall), new Prop(Pictures.Tint), new Prop(Pictures.Film), new Prop(Pictures.Sand),
        },
    ];

    /// <summary>
    /// One Show owns the walker, the crab and the stone, though they hang in different places of
    /// the list. It must itself be in the tree to get its frames, and it sits on "Kiro" because it
    /// moves that object's X.
    /// </summary>
    static SceneObject[] Shown()
    {
        var show = new Show();
        return
        [
            .. Place(),
            new Prop(Pictures.Hole, at: (Crab, Floor), scale: 0.75f),
            new SceneObject("Out of the sand", at: (Crab, Floor)) { new Clip(Shape.Box(-130, -200, 260, 201, 0)), show.Pincher },
            new Prop(Pictures.Rim, at: (Crab, Floor), scale: 0.75f), show.Stone,
            new SceneObject("Kiro", at: (0, Floor - 6), scale: 0.95f) { show.Walker, new Strides(show.Walker), show },
            new Prop(RoundButton.Look(Icon.Right, Denim, radius: 56), at: (-306, 16)),
            new SceneObject("Hand") { new PointingHand(new Vector2(-300, 6)) { PressesWhile = () => show.Walks } },
        ];
    }

    /// <summary>The finger lets go when the crab looks out, and presses again when it has gone.</summary>
    sealed class Show : Component
    {
        /// <summary>
        /// He covers the 85 units from From to Waits in about 0.65 seconds, so he stops just after
        /// the crab starts to come at 0.6. If one of these changes, check the others.
        /// </summary>
        const float From = -215, Waits = -130, To = 230, Speed = 130, Comes = 0.6f, Goes = 3.3f;

        float time;

        public FigureView Walker { get; } = new(Cast.Kiro) { Also = Strides.All };

        public SceneObject Pincher { get; } = new("Crab", at: (0, -100), scale: 0.95f) { Pictures.Pincher.Moving(seconds: 0.5f) };

        public SceneObject Stone { get; } = new Prop(Pictures.Stone, at: (Crab, Floor), scale: 0.75f);

        public bool Walks { get; private set; } = true;

        protected override void OnCreated() => Object.X = From;

        protected override void OnFrame()
        {
            time += Time.Delta;
            bool isOut = time is > Comes and < Goes;
            // The 100 units up or down take about 0.3 seconds at this pace, so the crab is fully
            // out at about 0.9 and gone at about 3.6.
            Pincher.Y = Smooth.Towards(Pincher.Y, isOut ? 0 : -100, 330 * Time.Delta);
            // The stone rides on the crab: at -100 it lies on Floor, at 0 it is lifted by 145 to
            // 53.
            Stone.Y = Floor + 1.45f * (100 + Pincher.Y);
            // Before Waits he walks freely; beyond it only after 3.7 seconds, when the crab is
            // down again. The hand reads the same flag, so finger and feet agree.
            Walks = Object.X < Waits || time > Goes + 0.4f;
            if (Walks) Object.X += Speed * Time.Delta;
            // Time must go back together with the place, else it would still be past 3.7 and he
            // would walk by without waiting.
            if (Object.X > To) (Object.X, time) = (From, 0);
        }
    }
}
