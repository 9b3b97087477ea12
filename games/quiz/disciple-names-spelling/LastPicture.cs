/*
 * Shows the twelve and Jesus over the rail, as a picture alone or with music and the party. Build
 * adds the boat's parts from back to front, and WithWords calls it first and lays the rest over
 * it.
 */
namespace Kelmo.Games.DiscipulosDeJesus;

/// <summary>Seen from the water: the twelve look down at us over the rail, and Jesus between them.</summary>
static class LastPicture
{
    const float Near = 1.85f, Behind = 1.65f, Middle = 2.3f;

    /// <summary>
    /// Places pair with Cast.Disciples by index: the five in front take 0 to 4, the seven behind 5
    /// to 11. Another place needs another disciple, or the index runs past the end.
    /// </summary>
    static readonly float[] front = [-200, 200, -368, 368, -532], behind = [-112, 112, -276, 276, -436, 436, 575];

    public static void Build(Scene scene)
    {
        var boat = new SceneObject("Boat", at: (0, -112)) { new Prop(Pictures.Light, at: (0, 60), scale: 4) };
        for (int i = 0; i < behind.Length; i++) boat.Add(Crew.AtRail(Cast.Disciples[front.Length + i], behind[i], Behind, up: 140));
        for (int i = 0; i < front.Length; i++) boat.Add(Crew.AtRail(Cast.Disciples[i], front[i], Near));
        boat.Add(Crew.AtRail(Cast.Jesus, 0, Middle));
        boat.Add(new Prop(Pictures.Hull));
        // Hands come after the hull so that they lie on the rail.
        for (int i = 0; i < front.Length; i++) boat.Add(Crew.HandsOf(Cast.Disciples[i], front[i], Near));
        boat.Add(Crew.HandsOf(Cast.Jesus, 0, Middle));
        scene.Add(new Prop(Pictures.Sky), boat, new Prop(Pictures.Waves, at: Place.Bottom(58)));
    }

    /// <summary>Looked at first; then comes the party.</summary>
    public static void WithWords(Scene scene)
    {
        Build(scene);
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(Sounds.Music("victory")) },
            new Canvas { new PartyAfter(seconds: 9, words: Texts.Get("victory")) });
    }
}
