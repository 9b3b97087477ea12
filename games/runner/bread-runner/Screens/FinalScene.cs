namespace Kelmo.Games.MultiplicacaoDosPaes;

/// <summary>The whole hill has eaten. Row by row a hand is raised in thanks, up to Jesus.</summary>
static class FinalScene
{
    public static void Build(Scene scene)
    {
        var buttons = new MPP_Buttons();
        var hill = new Hill(meals: [Meal.Eaten, Meal.Thanked]);
        scene.Add(
            hill,
            MenuScene.Path(),
            new Person(Cast.Kiro, at: (-130, Track.Foot), scale: 1.9f, Gesture.Cheer),
            new SceneObject("Meal") { buttons, new SoundWhile(Sounds.Effect("crowd"), () => true) { Volume = 0.4f } },
            new Canvas { TopRow.Home(), new WayOn(buttons.congratsScene, WayOn.Corner), new SceneObject("Voice") { new SpokenText(Texts.Get("fed")) } });
        for (int i = 0; i < Hill.Rows; i++)
        {
            int row = i;
            hill.Later(0.8f + 0.45f * i, () => hill.Show(row, Meal.Thanked));
        }
    }
}
