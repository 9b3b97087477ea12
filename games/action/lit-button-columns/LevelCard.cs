namespace Kelmo.Games.SansaoEDalila;

/// <summary>What a level asks for: so many pushes, and the pillars as they are by now.</summary>
static class LevelCard
{
    const float Ground = -118, Size = 0.5f;

    /// <param name="goal">How many pushes.</param>
    public static SceneObject Make(int level, string text, Tally goal, Action begin, Action say) => new($"Card {level}", active: false)
    {
        Ui.Dimmed(0.35f),
        new TutorialPage(text, begin, say,
            TutorialPage.Window(
                new Prop(Pictures.Room, at: (0, 60), scale: 0.62f),
                new Prop(Pictures.Pillars[level], at: (-Size * Hall.PillarX, Ground), scale: Size), new Prop(Pictures.Pillars[level], at: (Size * Hall.PillarX, Ground), scale: Size, flip: true),
                new Person(Cast.Samson, at: (0, Ground), scale: 1.8f * Size, Pushing.Hold),
                goal),
            new SceneObject("Level", at: (-272, 70)) { new Label(Texts.Get("level") + (level + 1), Ui.Title(46)) }),
    };

    public static Tally Goal() => new(Pictures.LitButton, at: (280, 0));
}
