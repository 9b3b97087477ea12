namespace Kelmo.Games.Videira2;

/// <summary>How the game ends: the vine bursts with grapes, and below it the whole family sits in a full tub. Or a single drop comes.</summary>
static class LastPicture
{
    const float Seconds = 8, Fade = 1;

    public static void Build(Scene scene) => scene.Add(
        new Prop(Pictures.WideEarth),
        new Vine(at: (-330, Pictures.WideGrass), isLush: true), new Vine(at: (330, Pictures.WideGrass), isLush: true),
        new Person(Cast.Kiro, at: (-520, Pictures.WideGrass - 6), scale: 0.9f, Gesture.Cheer), new Person(Cast.Vinedresser, at: (520, Pictures.WideGrass - 6), scale: 0.9f, Gesture.Cheer),
        new Prop(Pictures.Cave, at: (0, -140), scale: 1.06f),
        new SceneObject("Tub", at: (0, -332), scale: 1.14f) { Moles.Party() });

    /// <summary>Out of the white comes what the child has done; then the party.</summary>
    public static void BeforeParty(Scene scene)
    {
        var white = new Cover(isClosed: true);
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(V2_AudioManager.m_gameTheme), new WhenShown(() => white.FadeTo(0, Fade)) },
            new Prop(Pictures.DeepEarth),
            new Vine(at: (0, Pictures.DeepGrass), isLush: true),
            new Prop(Pictures.Trunk(90), at: (0, Pictures.DeepGrass)),
            new Person(Cast.Kiro, at: (-190, Pictures.DeepGrass - 8), scale: 1.7f, Gesture.Cheer), new Person(Cast.Vinedresser, at: (190, Pictures.DeepGrass - 8), scale: 1.7f, Gesture.Cheer),
            new Prop(Pictures.Cave, at: (0, -392)),
            new SceneObject("Tub", at: (0, -574), scale: 1.12f) { Moles.Party() },
            new Foreground(Front.VineLeaves, Corner.Left), new Foreground(Front.VineLeaves, Corner.Right),
            new Canvas { new PartyAfter(Fade + Seconds), white });
    }

    public static Why OneDrop() => new(Why.Time,
        new Prop(Pictures.Soil), new Prop(Pictures.Room, at: (130, -6), scale: 1.7f),
        new SceneObject("Tub", at: (130, Why.Ground + 4), scale: 1.15f) { Moles.InTub() },
        new Prop(Pictures.Tap, at: (226, 44)));
}
