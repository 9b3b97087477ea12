namespace MuralhasDeJerico2;

/// <summary>Israel camps around the road: tents, fires, priests with their horns, and people who cheer.</summary>
static class Camp
{
    const float Pixel = Field.Pixel;

    public static IEnumerable<SceneObject> Things(Field field) =>
    [
        .. field.PlacesOf('C').Select((at, i) =>
            new Prop(Pictures.Tents[i % Pictures.Tents.Length], at - new Vector2(0, 0.4f), Pixel, name: "Tent", order: Field.OrderAt(at.Y - 0.4f))),
        .. field.PlacesOf('f').Select(at => new Prop(Above.Campfire, at, 1.2f * Pixel, name: "Fire", order: Field.OrderAt(at.Y))),
        .. field.PlacesOf('P').Select(at => Somebody(Cast.PriestWithHorn, Gesture.Idle, at)),
        .. field.PlacesOf('I').Select((at, i) =>
            Somebody(Cast.Crowd[i * 3 % Cast.Crowd.Count] with { Mood = Mood.Laugh }, i % 2 == 0 ? Gesture.Cheer : Gesture.Wave, at)),
    ];

    static SceneObject Somebody(Figure who, Gesture gesture, Vector2 at) => new("Somebody", at - new Vector2(0, 0.4f), order: Field.OrderAt(at.Y - 0.4f))
    {
        new SceneObject("Look", scale: 0.65f * Pixel) { new FigureView(who, gesture) },
    };
}
