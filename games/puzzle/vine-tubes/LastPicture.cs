namespace Kelmo.Games.Videira2;

/// <summary>How the game ends: the vine bursts with grapes, and the whole family sits in a full tub. Or no water comes.</summary>
static class LastPicture
{
    const float Seconds = 8, Fade = 1;

    static readonly AudioClip finalTheme = Sounds.Music("praise", new Dress(Shift: 4, Lead: "kalimba"));

    public static void Build(Scene scene) => scene.Add(
        new Prop(Pictures.WideVineyard),
        new Prop(Pictures.LushVine, at: (-330, Pictures.WideGrass - 40)), new Prop(Pictures.LushVine, at: (330, Pictures.WideGrass - 40)),
        new Person(Cast.Kiro, at: (-440, -250), scale: 1.25f, Gesture.Cheer), new Person(Cast.Vinedresser, at: (440, -250), scale: 1.25f, Gesture.Cheer),
        new SceneObject("Tub", at: (0, -320), scale: 1.1f) { Moles.Party() });

    /// <summary>Out of the white comes what the child has done; then the party.</summary>
    public static void BeforeParty(Scene scene)
    {
        var white = new Cover(isClosed: true);
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(finalTheme), new WhenShown(() => white.FadeTo(0, Fade)) },
            new Prop(Pictures.Vineyard),
            new Prop(Pictures.LushVine, at: (0, -170), scale: 1.2f),
            new Person(Cast.Kiro, at: (-190, -310), scale: 1.7f, Gesture.Cheer), new Person(Cast.Vinedresser, at: (190, -310), scale: 1.7f, Gesture.Cheer),
            new SceneObject("Tub", at: (0, -560), scale: 1.15f) { Moles.Party() },
            new Foreground(Front.VineLeaves, Corner.Left), new Foreground(Front.VineLeaves, Corner.Right),
            new Canvas { new PartyAfter(Fade + Seconds), white });
    }

    /// <summary>The grapes are dry, and so is the tub.</summary>
    public static Why NoWater() => new(Why.Time,
        new SceneObject("Tub", at: (150, Why.Ground + 4), scale: 1.3f) { Moles.InTub() },
        new Prop(Pictures.DryGrapes, at: (250, 30)));
}
