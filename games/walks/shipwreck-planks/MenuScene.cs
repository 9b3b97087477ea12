namespace Kelmo.Games.NaufragioDePaulo2;

/// <summary>The morning after the storm: Paul on a plank, and a shadow that would like to know him.</summary>
static class MenuScene
{
    public static readonly AudioClip Morning = Sounds.Music("calm-lake", new Dress(Shift: -2, Pace: 1.15, Lead: "oud"));

    public static void Build(Scene scene)
    {
        scene.Add(
            new SceneObject("Sea") { Pictures.Sea() },
            new SceneObject("Shark", at: (-250, -250), scale: 1.5f) { Pictures.SharkFromAbove() },
            new Prop(Pictures.Plank(Wreck.Lies.Upright, 1), at: (-440, 40), scale: 1.5f), new Prop(Pictures.Plank(Wreck.Lies.Flat, 0), at: (130, -190), scale: 2), new Prop(Pictures.Plank(Wreck.Lies.Upright, 3), at: (500, -60), scale: 1.5f),
            new Person(Cast.Paul, at: (130, -200), scale: 1.25f, Gesture.Wave),
            new StartMenu(new MenuController { m_nextScene = "NewGameplay", m_soundTrack = Morning }));
    }
}
