namespace Kelmo.Games.NaufragioDePaulo2;

/// <summary>The morning after the storm: Paul on a plank between the wreck and the beach, and a shark that would like to know him.</summary>
static class MenuScene
{
    public static readonly AudioClip Morning = Sounds.Music("calm-lake", new Dress(Shift: -2, Pace: 1.15, Lead: "oud"));

    public static void Build(Scene scene)
    {
        scene.Add(
            new SceneObject("Sea") { Sea.Water() }, new SceneObject("Fish", at: (60, 250)) { Sea.Fish() },
            new Prop(Pictures.BrokenShip, at: (-560, 30), scale: 1.15f), new Prop(Pictures.Shore, at: (410, 0)),
            new Prop(Above.Palm, at: (590, 120), scale: 2.6f),
            new SceneObject("Shark", at: (150, -290), scale: 1.1f) { SharkLook.Swimming() }, Sea.Barrel(new Vector2(-520, -290), 1.4f),
            new Prop(Pictures.Plank(Wreck.Lies.Flat, 0), at: (-200, -200), scale: 1.7f),
            new Prop(Pictures.Plank(Wreck.Lies.Flat, 1), at: (240, -90), scale: 1.3f),
            new Person(Cast.Paul, at: (-230, -200), scale: 1.7f, Gesture.Wave),
            new Person(Cast.Julius, at: (490, -110), scale: 1.25f, Gesture.Wave, facesLeft: true),
            new Person(Cast.Children[1], at: (570, -260), scale: 1.35f, Gesture.Cheer, facesLeft: true),
            new StartMenu(new MenuController { m_nextScene = "NewGameplay", m_soundTrack = Morning }));
    }
}
