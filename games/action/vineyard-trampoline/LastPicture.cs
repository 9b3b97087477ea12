namespace Kelmo.Games.TrabalhadoresVinha1;

/// <summary>All workers lie on the trampoline and hold their one coin up against the evening sun.</summary>
static class LastPicture
{
    public static void Build(Scene scene) => scene.Add(new Prop(Scenery.Vineyard.In(Daylight.Evening)), new Person(Pergola.Worker, at: (0, Pergola.Mat), scale: 1.1f, Gesture.Cheer));
}
