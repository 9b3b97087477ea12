/*
 * Composes the pages shown before and after the game, as arrays in the order of telling. Before
 * builds its scenes from figures, scenery and bills; Pile and Whirl lay out the same paper
 * pictures, once as a heap and once in the air. After takes its pages from LastPicture and Story.
 * In both arrays the pages behind the first go through Later, which marks them as far off.
 */
namespace Kelmo.Games.ServoImpiedoso;

/// <summary>The pictures before and after the game.</summary>
static class StoryPictures
{
    const float Ground = -330;

    /// <summary>
    /// The index of a place is also the index into Pictures.Papers, so a place added here needs a
    /// picture at the same index.
    /// </summary>
    static readonly (float X, float Y)[] whirl = [(-320, 110), (400, 110), (-215, 20), (245, 90), (-385, -20), (320, -20), (-270, -120), (410, -130), (-400, -180), (280, -160)];

    public static SceneObject[] Before() =>
    [
        new("Owes")
        {
            new Prop(Scenery.Palace),
            new Person(Cast.King, at: (-350, Ground), scale: 1.6f, Gesture.Point),
            new Person(Cast.DebtorServant, at: (-90, Ground), scale: 1.5f, Gesture.Afraid),
            Pile(200),
        },
        Later(new("Is forgiven")
        {
            new Prop(Scenery.Palace),
            new Person(Cast.King with { Mood = Mood.Happy }, at: (-330, Ground), scale: 1.6f, Gesture.Welcome),
            new Person(Cast.DebtorServant, at: (-50, Ground), scale: 1.5f, Gesture.Cheer),
            Pile(230),
        }),
        Later(new("Blown away")
        {
            new Balcony(), Whirl(),
            new Person(Cast.King with { Mood = Mood.Surprised }, at: (-210, Ground), scale: 1.6f, Gesture.Welcome),
            new Person(Cast.DebtorServant, at: (120, Ground), scale: 1.5f, Gesture.Oops),
        }),
    ];

    public static SceneObject[] After() => [LastPicture.Torn(), Later(Story.Outside()), Later(LastPicture.Friends())];

    /// <summary>All bills in the air; the middle stays free.</summary>
    public static SceneObject Whirl() => new("Whirl")
    {
        whirl.Select((it, i) => new SceneObject("Paper", at: (it.X, it.Y), scale: 0.8f) { new Sway(14, 1.6f + i * 0.13f), new Image(Pictures.Papers[i]) }),
    };

    /// <summary>Bills as high as a man.</summary>
    static SceneObject Pile(float x) => new("Pile", at: (x, Ground + 40))
    {
        Enumerable.Range(0, 9).Select(i => new Prop(Pictures.Papers[i * 3 % 10], at: InPile(i), scale: 0.8f) { Angle = i * 37 % 40 - 20 }),
    };

    /// <summary>Of a bill in the pile: four lie below, then three, then two.</summary>
    static Vector2 InPile(int i) => i < 4 ? new(i * 74 - 111, 0) : i < 7 ? new((i - 4) * 74 - 74, 66) : new((i - 7) * 74 - 37, 132);

    /// <summary>
    /// Changes the page it is given and hands the same object back, so that it can be wrapped
    /// around a page in the middle of an array.
    /// </summary>
    static SceneObject Later(SceneObject page)
    {
        page.IsFarOff = true;
        return page;
    }
}
