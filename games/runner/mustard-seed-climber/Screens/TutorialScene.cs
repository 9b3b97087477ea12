/*
 * Builds the nine tutorial pages and hands them to one GM1_TutorialController, which turns them
 * and loads "Game" after the last. Each page has a method that returns its pictures, and the pages
 * on the branches share Trunk, a window on the tree. Three pages move by an EachFrame step:
 * Steering follows the taps of its hand, while Dodging and Followed work out from Time.Now where
 * things belong, so they repeat without counting anything.
 */
namespace Kelmo.Games.GraoMostarda1;

/// <summary>Three pages tell of the seed that became a tree, six show the way up.</summary>
static class TutorialScene
{
    /// <summary>
    /// Branch is the distance between two twigs in Trunk, so a figure at -Branch, 0 or Branch
    /// stands on one of them.
    /// </summary>
    const float Branch = 110, Feet = -104, GrumoFeet = -124;

    /// <summary>Seconds that somebody stays on a branch.</summary>
    const float Each = 1.8f;

    /// <summary>
    /// A copy with empty hands for the first two pages; Cast.Farmer itself stays as it is.
    /// </summary>
    static readonly Figure farmer = Cast.Farmer with { InRight = null, InLeft = null };

    public static void Build(Scene scene)
    {
        // The controller has to exist before its pages, since each page is given it; its m_panels
        // can only be filled afterwards.
        var tutorial = new GM1_TutorialController();
        // Steering and Pulled return whole arrays, which pass straight through as the params list;
        // the other methods return a single object.
        TutorialPage Page(string term, params SceneObject[] pictures) => new(tutorial, Texts.Get(term), pictures);
        tutorial.m_panels =
        [
            Page("seed", Seed()), Page("tree", Grown()), Page("nest", Nest()),
            Page("steer", Steering()), Page("snake", Dodging()), Page("bite", Bitten()),
            Page("shield", Pulled()), Page("grumo", Followed()), Page("clock", Arriving()),
        ];
        // The panels go onto the canvas as well as into the controller, and both hold the same
        // array.
        scene.Add(new Prop(Heights.Day), new Canvas { tutorial, tutorial.m_panels });
    }

    static SceneObject Seed() => TutorialPage.Window(
        new Prop(Scenery.Farm, at: (0, 40), scale: 0.62f),
        new Person(farmer, at: (-150, -118), scale: 1.1f, Gesture.Point, facesLeft: false),
        new Prop(Pictures.Glow, at: (130, -40), scale: 1.5f), new Prop(Pictures.Seed, at: (130, -60), scale: 1.15f));

    static SceneObject Grown() => TutorialPage.Window(
        new Prop(Scenery.Farm, at: (0, 40), scale: 0.62f),
        new Prop(Pictures.Seed, at: (-280, -76), scale: 0.85f), TutorialPage.LeadsTo(at: (-170, -40)),
        new Prop(Pictures.MustardTree, at: (120, -124), scale: 0.98f),
        new Person(farmer, at: (300, -118), scale: 0.62f, Gesture.Cheer));

    /// <summary>High above Nuva, who wants to go there.</summary>
    static SceneObject Nest() => Trunk(0, 760,
        LastPicture.Bed(new(Branch / 2, 24), 0.7f, new SceneObject("Birds")
        {
            new SceneObject("Dove", at: (-70, -16), scale: 1.1f) { new AnimalView(Animals.Dove with { Temper = Temper.Asleep }) },
            new SceneObject("Sparrow", at: (74, -8), scale: 1.1f) { new AnimalView(Animals.Sparrow with { Temper = Temper.Asleep }) { FacesLeft = true } },
        }),
        new Person(Cast.Nuva, at: (-220, -122), scale: 1.1f, Gesture.Cheer, facesLeft: false));

    /// <summary>A hand taps the arrows, and Nuva goes where they say.</summary>
    static SceneObject[] Steering()
    {
        // The right arrow's place comes first, to match the first tap below, which sends Nuva to
        // the right.
        var hand = new PointingHand(new(310, -12), new(-310, -12));
        SceneObject nuva = Nuva();
        // The frame step captures wasDown and goal, so they keep their values from one frame to
        // the next.
        bool wasDown = false;
        float goal = 0;
        return
        [
            Trunk(0, 480, nuva), Arrow(-310, Icon.Left), Arrow(310, Icon.Right),
            new SceneObject("Hand")
            {
                hand,
                new EachFrame(() =>
                {
                    // Only the frame in which the hand goes down changes the goal. Without wasDown
                    // it would flip on every frame of one press. The goal goes from 0 to 110, then
                    // back to 0.
                    if (hand.IsDown && !wasDown) goal = goal == 0 ? Branch : 0;
                    wasDown = hand.IsDown;
                    nuva.X = Smooth.Towards(nuva.X, goal, 700 * Time.RealDelta);
                }),
            },
        ];
    }

    /// <summary>A snake comes down, and Nuva leaves its branch in time; then one comes down the other.</summary>
    static SceneObject Dodging()
    {
        const float Above = 240, Below = -260, Leaves = 0.16f;
        SceneObject nuva = Nuva(), snake = new Prop(Pictures.Snake, scale: 0.8f);
        return Trunk(0, 760, nuva, snake, new SceneObject("Way")
        {
            new EachFrame(() =>
            {
                // One fall lasts 1.4 * 1.8 = 2.52 seconds. The whole part of falls chooses the
                // branch, even for -110 and odd for 0, and the fraction says how far down the
                // snake is. At 6.3 seconds falls is 2.5, so the snake is halfway down at -110,
                // with Y at -10.
                float falls = (float)Time.Now / (1.4f * Each), part = falls % 1, way = (int)falls % 2 == 0 ? -Branch : 0;
                snake.Position = new(way, float.Lerp(Above, Below, part));
                // For the first 0.16 of a fall, about 0.4 seconds, Nuva's goal is the snake's own
                // branch; then -Branch - way gives the other one, 0 for -110 and -110 for 0. The
                // next snake takes the branch she fled to, so she needn't move when it appears.
                nuva.X = Smooth.Towards(nuva.X, part < Leaves ? way : -Branch - way, 700 * Time.Delta);
            }),
        });
    }

    static SceneObject Bitten() => Trunk(0, 760,
        new Person(Cast.Nuva with { Mood = Mood.Sad }, at: (-Branch, Feet), scale: 1.12f), new Prop(Pictures.Snake, at: (-Branch, 116), scale: 0.8f),
        TutorialPage.LeadsTo(at: (40, 10)), new Prop(Ui.LostHeart, at: (260, 10), scale: 2.6f));

    /// <summary>
    /// The poses come from GM1_NuvaCollider, so a change to them there shows here too.
    /// </summary>
    static SceneObject[] Pulled() =>
    [
        Trunk(-195, 366, new Person(Cast.Nuva, at: (0, Feet - 16), scale: 0.9f, GM1_NuvaCollider.Climbs), new Prop(Pictures.Shield, at: (0, 84), scale: 0.6f)),
        Trunk(195, 366,
            Wind(-66, -20), Wind(66, -20), Wind(-140, 30), Wind(140, 30),
            new Person(Cast.Nuva, at: (0, Feet), scale: 0.9f, GM1_NuvaCollider.Flies)),
        TutorialPage.LeadsTo(at: (-40, 0)),
    ];

    /// <summary>What she does, he does a second later. Until then her prints show his way.</summary>
    static SceneObject Followed()
    {
        // Neighbours in this list are one branch apart, also from the last back to the first, so
        // each step is a move to the next branch.
        float[] ways = [-Branch, 0, Branch, 0];
        // The four prints lie at -42, -14, 14 and 42, evenly around 0, so setting prints.X to the
        // middle of two branches centres them between both.
        SceneObject prints = new("Prints", at: (0, -18))
        {
            Enumerable.Range(0, 4).Select(i => new Prop(Pictures.Track, at: (i * 28 - 42, i % 2 * 12), scale: 1.1f)),
        };
        SceneObject nuva = new Person(Cast.Nuva, at: (0, -12), scale: 0.76f, GM1_NuvaCollider.Climbs);
        SceneObject grumo = new("Grumo", at: (0, GrumoFeet), scale: 0.74f) { Pictures.Climber.Moving() };
        return Trunk(0, 760, nuva, grumo, prints, new SceneObject("Way")
        {
            new EachFrame(() =>
            {
                // steps counts stays of 1.8 seconds, and since is the seconds spent in the present
                // one. At 4.5 seconds steps is 2.5 and since is 0.9.
                float steps = (float)Time.Now / Each, since = steps % 1 * Each;
                // In step 2 she goes to ways[2], 110, from ways[1], 0. Adding Length - 1 instead
                // of taking 1 away keeps the index from being negative in step 0, where it gives
                // 3.
                float now = ways[(int)steps % ways.Length], before = ways[((int)steps + ways.Length - 1) % ways.Length];
                bool isAlone = since < GM1_GrumoBehavior.Behind;
                nuva.X = Smooth.Towards(nuva.X, now, 700 * Time.Delta);
                // Until Behind seconds have passed he keeps to her former branch, and the prints
                // show halfway between the two, at 55 in that step; then he follows and they
                // vanish.
                grumo.X = Smooth.Towards(grumo.X, isAlone ? before : now, 700 * Time.Delta);
                (prints.X, prints.Alpha) = ((now + before) / 2, isAlone ? 1 : 0);
            }),
        });
    }

    /// <summary>When the time is over, she sleeps at the top.</summary>
    static SceneObject Arriving() => TutorialPage.Window(
        new SceneObject("Top", at: (-40, 0), scale: 0.66f) { LastPicture.View() },
        new Prop(Ui.Seal(Icon.Clock, Plum, 60), at: (-290, 46), scale: 0.9f), new Prop(Ui.Right, at: (-236, 10)));

    static SceneObject Arrow(float x, Icon icon) => new Prop(RoundButton.Look(icon, Denim, 64), at: (x, 0));

    static SceneObject Wind(float x, float y) => new Prop(Pictures.Speed, at: (x, y), scale: 1.1f);

    /// <summary>
    /// Makes a new figure on each call, so Steering and Dodging can each move their own.
    /// </summary>
    static SceneObject Nuva() => new Person(Cast.Nuva, at: (0, Feet), scale: 1.12f, GM1_NuvaCollider.Climbs);

    /// <summary>A look at the tree with three of its branches.</summary>
    static SceneObject Trunk(float x, float width, params SceneObject[] things) => new("Tree", at: (x, 0))
    {
        new SceneWindow(width, TutorialPage.WindowHeight,
        [
            new Prop(Heights.Day, scale: 0.62f), new Prop(Heights.LowSun, scale: 0.42f),
            .. new[] { -Branch, 0, Branch }.Select(at => new Prop(Growing.LeftTwig, at: (at, 0), scale: 0.7f)),
            .. things,
        ]),
    };
}
