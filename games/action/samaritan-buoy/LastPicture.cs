namespace Kelmo.Games.OBomSamaritano;

/// <summary>Three sheep and three wolves under one blanket at the fire, and Kiro in the middle.</summary>
static class LastPicture
{
    public static void Build(Scene scene) => scene.Add(
        new Prop(River.Land.In(Daylight.Evening)),
        new Person(Cast.Kiro, at: (0, -230), scale: 1.4f, Gesture.Sit));
}
