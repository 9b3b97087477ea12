namespace Kelmo.Games.JesusAndaSobreAsAguas2;

/// <summary>Two hands that hold each other, as large as the screen, with drops of spray.</summary>
static class LastPicture
{
    public static void Build(Scene scene)
    {
        scene.Add(new Seascape(0.15f, isStormy: false).All);
        scene.Add(new Prop(HeldHands.Together, at: (0, -100), scale: 1.1f), new Prop(HeldHands.Spray));
    }
}
