namespace Kelmo.Games.PreciosoPresente;

/// <summary>Words, light and friends around what was in the present.</summary>
static class FinalScene
{
    public static void Build(Scene scene) => scene.Add(new Canvas("Final")
    {
        new FinalSceneManager(),
        new SpokenText(Texts.Get("gift")) { Delay = 0.3f },
        new SceneObject("Light", at: (0, 20)) { Particles.Sparkle(new Vector2(860, 420), 16, Bursts.Star) },
        new Person(Cast.Kiro, at: (-430, -330), scale: 1.35f, Gesture.Cheer) { new PopIn(0.3f) },
        new Person(Cast.Nuva, at: (430, -330), scale: 1.35f, Gesture.Cheer) { new PopIn(0.5f) },
        new SceneObject("Words", at: Place.Bottom(100)) { new Label(Texts.Get("gift"), Ui.Title(58) with { Width = 550, Lines = 2 }), new PopIn() },
    });

    /// <summary>The most precious gift, small enough to be hidden behind the box.</summary>
    public static SceneObject HolyFamily(Vector2 at) => new("Gift", at)
    {
        new Prop(Pictures.Glow, at: (0, 122)),
        new Person(Cast.JosephOfNazareth with { InRight = null }, at: (-140, 0), scale: 1.15f),
        new Person(Cast.Mary, at: (140, 0), scale: 1.15f),
        new Prop(Pictures.Child, at: (0, -6), scale: 1.1f),
    };
}
