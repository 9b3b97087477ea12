using PlayerScripts;

namespace Kelmo.Games.LessonPlatformer;

/// <summary>Where the party is held: Kiro in his armour beside the last lamp.</summary>
static class LastPicture
{
    public static void Build(Scene scene) => scene.Add(
        new Prop(Scenery.Hills.In(Daylight.Dawn)),
        new SceneObject("Lamp", at: (-230, -290), scale: 1.5f) { new SceneObject("Glow", at: (30, 170)) { new Image(Looks.Glow) }, new Image(Looks.LitLamp) },
        new Person(PlayerLook.Kiro, at: (0, -290), scale: 1.7f, Gesture.Cheer));
}
