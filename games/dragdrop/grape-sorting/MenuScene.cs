namespace Kelmo.Games.TrabalhadorVinha2;

/// <summary>The owner and Kiro beside the vat, in which feet stamp.</summary>
static class MenuScene
{
    public static void Build(Scene scene)
    {
        TV2_GrapeManager.Forget();
        scene.Add(
            Yard.Land(),
            Yard.Vat(at: (0, -335), scale: 1.1f),
            new Person(Cast.VineyardOwner, at: (-400, -310), scale: 1.5f, Gesture.Wave),
            new Person(Cast.Kiro, at: (400, -310), scale: 1.5f),
            new Prop(Kind.All[0].Barrel, at: (560, -330)),
            Yard.Leaves(),
            new StartMenu(new MenuController { m_nextScene = "TV2_Tutorial", m_soundTrack = Yard.Music }));
    }
}
