namespace Kelmo.Games.DrawingAdvanced;

/// <summary>Seen from the street: the child's picture is on the wall, and the people of the week stop to look at it.</summary>
static class LastPicture
{
    /// <summary>Above the painting there is room for the party's stars.</summary>
    const float Wide = 860, Ground = -340;

    public static SceneObject[] Of(Picture painting) =>
    [
        new Prop(StoryLook.Now.MildLand),
        new Prop(Pictures.HouseWall, at: (0, -30)),
        new SceneObject("Painting", at: (0, -34), scale: Wide / painting.Size.X) { new Image(painting) },
        new Prop(Pictures.Frieze, at: (0, -44)),
        .. Enumerable.Range(0, places.Length).Select(i =>
            new Person(StoryLook.Now.People[i], at: (places[i], Ground), scale: 1.1f, i % 2 == 0 ? Gesture.Point : Gesture.Cheer)),
    ];

    static readonly float[] places = [-570, 402, -464];
}
