namespace Kelmo.Games.GiraGira;

/// <summary>How the show ends: all who have cheered stand there and bow. Or the curtain is down, and Kiro looks out under it.</summary>
static class LastPicture
{
    public static void Build(Scene scene)
    {
        ThemeBook book = ThemeBook.Now;
        var theatre = new Theatre(book);
        Figure[] people = [.. Spectators.PeopleOf(book).Concat(Cast.Crowd).Distinct().Take(5).Select(who => who with { Mood = Mood.Laugh })];
        Animal[] animals = [.. Spectators.AnimalsOf(book).Concat([Animals.Camel, Animals.Sheep]).Distinct().Take(2)];
        scene.Add([.. theatre.Stage()]);
        scene.Add([.. people.Select((who, i) =>
            new Person(who, at: ((i < 3 ? -440 : -250) + i * 150, -258 + i % 2 * 30), scale: 1.2f) { new Bow(i * 0.15f) })]);
        scene.Add(
            Small(animals[0], x: -520, facesLeft: false), Small(animals[1], x: 190, facesLeft: true),
            new Person(Cast.Kiro, at: (26, -296), scale: 1.45f, Gesture.Cheer),
            new SceneObject("Caught", at: (470, -250), scale: 1.05f) { new Sway(6, 0.7f), (Animals.Grumo with { Temper = Temper.Surprised }).View(flip: true) },
            new Prop(Pictures.Door(theatre.Cloth), at: (1030, 0), flip: true));
    }

    /// <summary>In front, and low enough not to hide anybody.</summary>
    static SceneObject Small(Animal animal, float x, bool facesLeft) =>
        new("Animal", at: (x, -338), scale: 112 / animal.Standing.Bounds.Height) { new AnimalView(animal) { FacesLeft = facesLeft } };

    /// <summary>Torn paper hearts on their strings, and Kiro, who looks out under the curtain.</summary>
    public static Why CurtainDown(SKColor cloth) => new(TornHearts,
        new Prop(StoryLook.Now.MildLand, at: (0, 62), scale: 0.5f),
        new Person(Cast.Kiro with { Mood = Mood.Sad }, at: (155, Why.Ground - 12), scale: 1.2f, Gesture.Sit),
        new Prop(Lifted(cloth)));

    /// <summary>The hem of the curtain, which somebody has lifted a little.</summary>
    static Picture Lifted(SKColor cloth) => Pen.Draw(pen =>
    {
        SKPath hanging = Shape.Svg($"M-320 -130H320V74H262C238 74 236 -34 155 -34S72 74 48 74H-320Z");
        pen.Mark(hanging.Move(0, 8), Clear(Cocoa, 0.3f));
        pen.Mark(hanging, cloth);
        for (int fold = 0; fold < 12; fold++)
            pen.Mark(Shape.Limb(fold * 56 - 300, -130, fold * 56 - 303, -20, fold * 56 - 297, 90, 6, 15), Mix(cloth, Shade(cloth), 0.85f), hanging);
        pen.Stroke(Shape.Svg($"M-320 66H46C76 66 72 -40 155 -40S234 66 264 66H320"), Mix(Sun, Straw, 0.35f), 13);
    });

    public static Picture String(float length) => Pen.Draw(pen => pen.Stroke(Shape.Curve(0, -20, 2, length / 2, 0, length), Linen, 4));

    static readonly Picture TornHearts = Pen.Draw(pen =>
    {
        foreach (var (x, y) in new[] { (-84f, -8f), (0f, 22f), (84f, -4f) })
        {
            pen.Stroke(Shape.Curve(x, -130, x + 2, y - 60, x, y - 18), Linen, 4);
            pen.At(x, y, 1.5f, () => Ui.LostHeart.Draw(pen.Canvas));
        }
    });

    /// <summary>Bends down, and up again.</summary>
    sealed class Bow(float after) : Component
    {
        protected override void OnFirstFrame() =>
            Object.ScaleTo(Object.Scale * new Vector2(1.03f, 0.86f), 0.6f, Ease.InOutQuad).After(1 + after).Again(back: true);
    }
}
