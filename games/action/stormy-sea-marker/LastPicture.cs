namespace Kelmo.Games.JesusAndaSobreAsAguas2;

/// <summary>Jesus holds Kiro in his arms on the calm sea, in the moonlight, and drops of spray fly.</summary>
static class LastPicture
{
    public static void Build(Scene scene)
    {
        scene.Add(new Seascape(0.15f, isStormy: false).All);
        scene.Add(new SceneObject("Hug", at: (-40, -318), scale: 2.6f) { new Pair(Cast.Jesus, Cast.Kiro, Touch.Hug).View() }, new Prop(Pictures.Spray));
    }
}
