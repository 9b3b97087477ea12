namespace Kelmo.Games.EliasEliseu2;

/// <summary>Kiro at the foot of the mountain, the dice as large as he is, and ravens who can hardly wait.</summary>
static class MenuScene
{
    static readonly AudioClip[] songs = [.. Enumerable.Range(0, 3).Select(i => Sounds.Music("laboratory", new Dress(Shift: i * 2 - 1, Pace: 1.02, Lead: "oud")))];

    public static void Build(Scene scene) => scene.Add(
        new SceneObject("Manager") { new EE2_GameManager { menuTheme = songs[0], levelSongs = songs, victoryTheme = Sounds.Music("praise") } },
        Mountain.Of(Board.Read()[0], 0), new Prop(Mountain.InFront, at: (0, -128)),
        new Person(Cast.Kiro, at: (-370, -300), scale: 1.6f, Gesture.Wave),
        new Prop(Pictures.Dice[0][4], at: (-110, -240), scale: 1.35f), new Prop(Pictures.Dice[1][2], at: (90, -250), scale: 1.15f),
        Raven((320, -290), 1.6f), Raven((520, -320), 1.3f),
        new StartMenu(new EE2_StartEndGame()));

    static SceneObject Raven(Place at, float scale) => new("Raven", at, scale) { new AnimalView(Animals.Raven) };
}
