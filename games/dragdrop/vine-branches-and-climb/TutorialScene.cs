/*
 * Builds the pages shown before each half. ForBranches and ForClimb list the terms and moving
 * pictures of their pages; Build wraps them in a PageTurner that loads the game scene after the
 * last one. Becomes and Goes make the little loops: each hangs a function on an object that runs
 * every frame and works out the look from a time that wraps round.
 */
namespace Kelmo.Games.Videira1;

/// <summary>Two pages before each half of the game.</summary>
static class TutorialScene
{
    static readonly Picture wall = Pen.Draw(pen =>
        pen.Gradient(Shape.Box(-200, -210, 400, 420, 0), -200, 200, Mix(Lilac, Linen, 0.6f), Mix(Sand, Linen, 0.4f)));

    /// <summary>On a page the vine grows on the left, and a branch reaches from it over the picture.</summary>
    const float Vine = -150, Root = Vine + 146;

    /// <summary>
    /// On the time page the branch withers after 1.6 seconds and the heart sign follows at 2.2, so
    /// the loss is seen to come from the withering. Both loops last five seconds and so keep step.
    /// </summary>
    public static void ForBranches(Scene scene) => Build(scene, Pictures.CoolWall, "VR1_Game1",
        ("branches",
        [
            new Prop(Pictures.Trunk, at: (Vine, 0)), new Prop(Pictures.Shapes[0], at: (Root, 100), scale: 0.95f),
            TutorialPage.Carry(new Prop(Pictures.Branch(0, Health.Loose), at: (Root + 20, -90), scale: 0.95f), new(Root, 100)),
        ]),
        ("time",
        [
            .. Becomes(
                new Prop(Pictures.Branch(0, Health.Loose), at: (-10, 104), scale: 1),
                new Prop(Pictures.Branch(0, Health.Withered), at: (-10, 104), scale: 1), after: 1.6f),
            new Prop(Why.Time, at: (-86, -110), scale: 0.9f),
            .. Becomes(new SceneObject("Nothing yet"), new Prop(Why.Heart, at: (100, -110), scale: 1.1f), after: 2.2f),      // a whole heart beside a clock would say: wait
        ]));

    public static void ForClimb(Scene scene) => Build(scene, Pictures.SunnyWall, "VR1_Game2",
        ("dry",
        [
            new Prop(Pictures.Trunk, at: (Vine, 0)), Goes(new Prop(Pictures.DryBranch, at: (Root, 90), scale: 1.1f), to: new(Root, -320), turn: -30),
            .. Button(Pictures.Scissors, Sky),
        ]),
        ("grapes",
        [
            new Prop(Pictures.Trunk, at: (Vine, 0)), new Prop(Pictures.PickedBranch, at: (Root, 100), scale: 1.1f),
            .. Button(Pictures.Basket, Olive),
            Goes(new Prop(Pictures.Grapes, at: (Root + 34, -20), scale: 0.95f), to: new(66, -120), turn: 0),
        ]));

    /// <summary>Here nothing is carried: it is enough to press.</summary>
    static SceneObject[] Button(Picture sign, SKColor colour) =>
    [
        new Prop(Pictures.Card(sign, colour), at: (66, -112), scale: 0.8f), new SceneObject("Hand") { new PointingHand(new Vector2(66, -120)) },
    ];

    /// <summary>First this is seen and then that, again and again.</summary>
    static SceneObject[] Becomes(SceneObject first, SceneObject then, float after)
    {
        const float All = 5;
        float time = 0;
        // The first object drives both, so the two must be in the scene together. It is made
        // transparent, not inactive, and so its clock goes on.
        first.Add(new EachFrame(() =>
        {
            time = (time + Time.Delta) % All;
            (first.Alpha, then.Alpha) = time < after ? (1, 0) : (0, 1);
        }));
        return [first, then];
    }

    /// <summary>What becomes of a thing, again and again.</summary>
    static SceneObject Goes(SceneObject it, Vector2 to, float turn)
    {
        const float Rests = 2.4f, Moves = 0.7f, Gone = 0.5f;
        // Read once, here: the thing must already be at its starting place when it is passed in.
        Vector2 from = it.Position;
        float time = 0;
        it.Add(new EachFrame(() =>
        {
            // One round lasts 3.6 seconds, and the remainder carries over into the next.
            time = (time + Time.Delta) % (Rests + Moves + Gone);
            // Stays 0 for the first 2.4 seconds and is 1 from 3.1 on; at 2.75 it is 0.5.
            float part = Math.Clamp((time - Rests) / Moves, 0, 1);
            // Squared, so it starts slowly like something falling: halfway through the time it has
            // gone a quarter of the way.
            it.Position = Vector2.Lerp(from, to, part * part);
            it.Angle = turn * part;
            // Hidden on arrival, until the next round puts it back at the start.
            it.Alpha = part < 1 ? 1 : 0;
        }));
        return it;
    }

    static void Build(Scene scene, Picture behind, string next, params (string Term, SceneObject[] Things)[] pages)
    {
        // Made before its panels, because each page needs the turner in its constructor.
        var turner = new PageTurner { AtEnd = () => Scenes.Load(next) };
        turner.m_panels = [.. pages.Select(page =>
            new TutorialPage(turner, Texts.Get(page.Term), TutorialPage.Window([new Prop(wall), .. page.Things])))];
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(Tower.Music) },
            new Prop(Scenery.TallHeaven), new Prop(behind), new Prop(Pictures.Trunk),
            new Person(Cast.Kiro, at: (0, -600), scale: 2, Tower.Clings),
            new Canvas { turner, turner.m_panels });
    }
}
