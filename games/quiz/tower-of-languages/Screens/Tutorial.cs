namespace Kelmo.Games.TorreDeBabel2;

/// <summary>What has happened here. How to play is seen in the game.</summary>
static class Tutorial
{
    const float Ground = -118;

    static readonly string[] greetings = ["en", "ja", "ar", "de"];

    public static SceneObject Build(Action close) => new("Page", active: false)
    {
        Ui.Dimmed(0.3f),
        new TutorialPage(Texts.Get("story"), close, say: null, TutorialPage.Window(
        [
            new Prop(Pictures.Evening),
            .. Pictures.Builders.Select((builder, i) => new Person(builder with { InRight = null }, at: (-270 + i * 180, Ground), scale: 0.78f, Gesture.Wave)),
            .. greetings.Select((greeting, i) => new Prop(Ui.Language(greeting), at: (-270 + i * 180, 84), scale: 0.8f) { new PopIn(0.4f + i * 0.4f), new Sway(4) }),
        ])),
    };
}
