namespace Kelmo.Games.JesusAndaSobreAguas;

/// <summary>Kiro sits on the shark's nose, and both are startled.</summary>
static class GameOverScene
{
    public static void Build(Scene scene)
    {
        var over = new JAA1_GameOverController();
        scene.Add(
            new Prop(Pictures.Lake),
            new Canvas
            {
                over,
                new EndPanel(Texts.Get("over"), Texts.Get("over.text"), again: () => over.LoadScene("Game"), leave: () => over.LoadScene(WaterJump.Main), why: OnTheNose()) { Active = true },
            });
    }

    static Why OnTheNose() => new(Why.Hearts,
        new Prop(Pictures.Lake, at: (0, 30), scale: 0.5f),
        new Prop(Pictures.WholeShark, at: (160, -78), scale: 0.8f),
        new Person(Cast.Kiro with { Mood = Mood.Surprised }, at: (90, -62), scale: 0.95f, Gesture.Sit));
}
