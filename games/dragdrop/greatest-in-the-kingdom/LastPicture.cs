using static Kelmo.Games.MaiorNoReinoDoCeu.MRC_PeopleSettings;

namespace Kelmo.Games.MaiorNoReinoDoCeu;

/// <summary>All the big ones kneel on the shelf around the smallest: the child.</summary>
static class LastPicture
{
    const float Middle = -60;

    static readonly float[] places = [-530, -388, -246, 126, 268, 410];

    public static void Build(Scene scene) => scene.Add(
    [
        new Prop(Pictures.WideShelf),
        .. places.Select((x, i) => new Person(Peoples[i].Figurine.Person, at: (x, -262 + i % 3 % 2 * 24), scale: 1.5f, Gesture.Kneel, facesLeft: x > Middle)),
        new Person(Peoples[^1].Figurine.Person with { Size = 0.78f, HeadSize = 1.2f }, at: (Middle, -230), scale: 1.4f, Gesture.Cheer),
    ]);

    /// <summary>Seen first, before the child leads on to the party.</summary>
    public static void WithTitle(Scene scene)
    {
        Build(scene);
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(Sounds.Music("victory")) },
            new Canvas
            {
                new SceneObject("Title", at: Place.Top(84)) { new Label(Texts.Get("victory"), Ui.Title(52) with { Width = 1100, Lines = 1 }), new SpokenText(Texts.Get("victory")), new PopIn() },
                new PartyAfter(seconds: 3, byItself: false),
            });
    }
}
