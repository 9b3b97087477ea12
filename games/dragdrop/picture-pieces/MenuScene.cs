namespace Kelmo.Games.GenteTaBiblia;

/// <summary>Somebody stands behind the sheet, and only the shadow is seen.</summary>
static class MenuScene
{
    public static void Build(Scene scene)
    {
        Figure[] people = [.. StoryLook.Now.People.Take(2)];
        scene.Add(
        [
            new Sheet(),
            .. people.Select((person, i) => new Prop(Ui.Silhouette(person.Picture(), Pictures.Shadow),
                at: (i * 560 - 280, -186), scale: 280 / person.Picture().Size.Y) { new Sway(2, 3 + i * 0.4f) }),
            new Prop(Pictures.Blanket),
            new Person(Cast.Kiro, at: (-490, -330), scale: 1.5f, Gesture.Wave),
            new Person(Cast.Nuva, at: (490, -330), scale: 1.5f),
            new StartMenu(new SelectionTheme()),
        ]);
    }
}
