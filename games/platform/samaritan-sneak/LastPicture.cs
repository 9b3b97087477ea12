namespace Kelmo.Games.OBomSamaritano2;

/// <summary>In the inn the hurt man lies in a soft bed, and the Samaritan lays two coins on the table.</summary>
static class LastPicture
{
    const float Ground = -310;

    public static void Build(Scene scene) => scene.Add(All());

    public static SceneObject All() => new("Inn")
    {
        new Prop(Scenery.House.In(Daylight.Evening)),
        new Prop(Pictures.Bed, at: (-330, Ground + 10)),
        new Person(Cast.HurtMan with { Mood = Mood.Happy }, at: (-400, Ground + 96), scale: 1.3f, Gesture.Sit, facesLeft: false),
        new Prop(Pictures.Blanket, at: (-330, Ground + 10)),
        new Person(Cast.Innkeeper, at: (330, Ground + 20), scale: 1.45f, Gesture.Glad),
        new Person(Pictures.Samaritan, at: (20, Ground + 20), scale: 1.5f, Gesture.Point, facesLeft: false),
        new Prop(Pictures.Table, at: (175, Ground - 20), scale: 1.5f),
    };
}
