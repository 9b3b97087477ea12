namespace Kelmo.Games.JesusAcalmaTempestade;

/// <summary>The boat lies keel up. Kiro sits on it, with a fish in his lap, and it rains.</summary>
static class GameOverScene
{
    public static void Build(Scene scene)
    {
        var over = new JAT1_GameOverController();
        scene.Add(
            new Prop(Scenery.StormySea), Weather.Rain(() => 1),
            new Canvas
            {
                over,
                new EndPanel(Texts.Get("over"), Texts.Get("over.text"),
                    again: over.Replay, leave: () => Scenes.Load(StormLanes.Main), why: Capsized()) { Active = true },
            });
    }

    static Why Capsized() => new(Why.Hearts,
        new Prop(Scenery.StormySea, at: (0, 30), scale: 0.5f),
        new Person(Cast.Kiro with { Mood = Mood.Sad }, at: (150, -46), scale: 1.05f, Gesture.Sit),
        new Prop(Pictures.Capsized, at: (150, -130), scale: 0.95f),
        new SceneObject("Fish", at: (150, -26), scale: 0.5f) { new AnimalView(Animals.OrangeFish) });
}
