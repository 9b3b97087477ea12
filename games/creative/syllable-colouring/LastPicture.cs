namespace Kelmo.Games.RoziveZEdarad2;

/// <summary>All ribbons have become one carpet: Samson with long hair, and his lion. He is awake and likes it.</summary>
static class LastPicture
{
    public static void Build(Scene scene) => scene.Add(
        new Prop(Pictures.Garden),
        new Carpet(at: (20, -78), scale: 0.96f),
        new Person(Cast.Samson, at: (-505, -335), scale: 1.75f, Gesture.Cheer),
        new WoolCat(at: (330, -350), scale: 1.7f));
}
