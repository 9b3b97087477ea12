namespace Kelmo.Games.JovemRico;

/// <summary>What his answer leads to. After a no he is asked again: nobody has to stay alone.</summary>
static class ClosingScenes
{
    const float Ground = -310, Seconds = 5;

    public static void Happy(Scene scene)
    {
        BesideJesus(scene);
        scene.Add(new Canvas { Says("happy", new SpokenSign()), new PartyAfter(Seconds, arrow: 1) });
    }

    public static void Sad(Scene scene)
    {
        var sign = new SpokenSign();
        scene.Add(
            new Prop(Scenery.PalaceGarden.In(Daylight.Night)),
            new Prop(Pictures.Heap, at: (-400, Ground + 10), scale: 3.4f),
            new Prop(Pictures.Heap, at: (380, Ground), scale: 3),
            new Prop(Pictures.Bag, at: (110, Ground), scale: 2.6f),
            new Person(Cast.Kiro with { Mood = Mood.Sad }, at: (-50, Ground), scale: 1.9f, Gesture.Sit),
            new SceneObject("Music") { new BackgroundMusic(Sounds.Music("lullaby", new Dress(Shift: -4, Lead: "harp"))) },
            new Canvas { Says("alone", sign), new SceneObject("Next") { new OJR_FinalPartCanvas(sign, Seconds, "Question") }, TopRow.Home() });
    }

    /// <summary>The last heart is gone: he sits under his money, and the snake is still there.</summary>
    public static Why Buried() => new(Why.Hearts,
        new SceneObject("Land", at: (0, 30), scale: 0.62f) { new[] { Pictures.Roofs.Sky, Pictures.Roofs.Far, Pictures.Roofs.Middle }.Select(layer => new Prop(layer, at: (0, 60))) },
        new Prop(Pictures.Buried, at: (60, Why.Ground), scale: 0.9f),
        new SceneObject("Snake", at: (250, Why.Ground)) { Animals.Snake.View(flip: true) });

    /// <summary>A sentence along the upper edge, from the first moment on.</summary>
    static SceneObject Says(string term, SpokenSign sign) => new("Says") { sign, new WhenShown(() => sign.Show(Texts.Get(term))) };

    /// <summary>On the road, with empty hands and many friends.</summary>
    public static void BesideJesus(Scene scene) => scene.Add(
        new Prop(Scenery.RoadWithWell.In(Daylight.Dawn)),
        new Person(Cast.Crowd[2], at: (-470, Ground + 70), scale: 1.25f, Gesture.Cheer, facesLeft: false),
        new Person(Cast.Crowd[5], at: (-330, Ground + 60), scale: 1.25f, Gesture.Wave, facesLeft: false),
        new SceneObject("Together", at: (30, Ground), scale: 1.75f) { new Pair(Cast.Jesus, Cast.Kiro with { Mood = Mood.Laugh }, Touch.HandInHand).View() },
        new Person(Cast.PoorWoman, at: (330, Ground + 60), scale: 1.25f, Gesture.Cheer),
        new SceneObject("Dog", at: (450, Ground + 40), scale: 1.2f) { Animals.Dog.View(flip: true) });
}
