namespace Kelmo.Games.DoisFundamentos2;

/// <summary>Before the full tablets one child looks up to the light, and one helps another up: both commandments at once.</summary>
static class LastPicture
{
    public static void Build(Scene scene)
    {
        Words words = Words.Now;
        var mountain = new Foot(words.Land);
        var tablets = new SceneObject("Tablets", at: (-160, 0)) { new Prop(Pictures.Tablets) };
        for (int i = 0; i < words.All.Length; i++)
            tablets.Add(GameScene.Carved(words.All[i], at: ((i - 1.5f) * 194, 34)));
        scene.Add(
            mountain, new SceneObject("Answer") { new EachFrame(() => mountain.Answer(0.5f)) }, tablets,
            new SceneObject("Friends", at: (-150, -340), scale: 1.5f) { new Pair(Cast.Children[0], Cast.Children[1], Touch.Kneeling).View() },
            new Person(Cast.Children[4], at: (330, -330), scale: 2.1f, Gesture.Cheer));
    }

    /// <summary>Looked at first; then comes the party.</summary>
    public static void WithWords(Scene scene)
    {
        Build(scene);
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(Sounds.Music("victory")) },
            new Canvas { new PartyAfter(seconds: 9, words: Texts.Get("victory")) });
    }

    /// <summary>A letter that didn't belong there has fallen apart, and a child points at its empty box.</summary>
    public static Why Crumbled() => new(Pictures.Crumbled,
        new Prop(Scenery.Sinai, at: (0, 60), scale: 0.5f),
        new Person(Cast.Children[4] with { Mood = Mood.Sad }, at: (130, Why.Ground), scale: 1.15f, Gesture.Point, facesLeft: true));
}
