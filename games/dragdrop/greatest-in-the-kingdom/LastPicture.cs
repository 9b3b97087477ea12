/*
 * Builds the closing scene: six kneeling people, added from the back row forward, around the last
 * person of Peoples on a pedestal. Build gives the picture alone; WithTitle calls it first and
 * then adds the music, the spoken title and the way on.
 */
using static Kelmo.Games.MaiorNoReinoDoCeu.MRC_PeopleSettings;

namespace Kelmo.Games.MaiorNoReinoDoCeu;

/// <summary>The big ones kneel around the smallest, who stands above them all and wears the king's crown: the child.</summary>
static class LastPicture
{
    const float Floor = -300;

    /// <summary>
    /// The index of an entry is also the index into Peoples, so there may not be more entries than
    /// people. Back is added to Floor: 112 gives a y of -188.
    /// </summary>
    static readonly (float X, float Back)[] places = [(-265, 0), (-420, 66), (-200, 112), (200, 112), (265, 0), (420, 66)];

    public static void Build(Scene scene) => scene.Add(
    [
        new Prop(Pictures.Stage),
        .. Enumerable.Range(0, places.Length).OrderByDescending(i => places[i].Back).Select(Kneeling),
        new Prop(Pictures.Honour, at: (0, -214)),
        new Person(Peoples[^1].Figurine.Person with { Head = Head.Crown, HatHasSlipped = true }, at: (0, -214), scale: 1.45f, Gesture.Cheer),
    ]);

    static Person Kneeling(int number)
    {
        var (x, back) = places[number];
        Figure person = Peoples[number].Figurine.Person;
        // The child wears the crown here, so the king kneels as a bareheaded copy, and the figure
        // in the shared list keeps its own.
        if (person.Head == Head.Crown) person = person with { Head = Head.None };
        return new(person, at: (x, Floor + back), scale: 1.45f, Gesture.Kneel, facesLeft: x > 0);
    }

    /// <summary>Seen first, before the child leads on to the party.</summary>
    public static void WithTitle(Scene scene)
    {
        Build(scene);
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(Sounds.Music("victory")) },
            new Canvas
            {
                new SceneObject("Title", at: Place.Top(84))
                {
                    new Label(Texts.Get("victory"), Ui.Title(52) with { Width = 1100, Lines = 1 }),
                    new SpokenText(Texts.Get("victory")), new PopIn(),
                },
                new PartyAfter(seconds: 3, byItself: false),
            });
    }
}
