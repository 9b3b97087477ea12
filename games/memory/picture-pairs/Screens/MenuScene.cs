namespace Kelmo.Games.MesaPosta;

/// <summary>The table is laid already.</summary>
static class MenuScene
{
    static readonly AudioClip supper = Song(1), hurry = Song(1.08), feast = Sounds.Music("praise", new Dress(Shift: 5, Pace: 0.9, Lead: "harp"));

    public static void Build(Scene scene)
    {
        var table = new Supper();
        table.Spread(PSP1_LevelSettings.All[1].Things);
        scene.Add(
            new SceneObject("Manager")
            {
                new PSP1_GameManager { levelSongs = [supper, supper, hurry, hurry], menuTheme = supper, victoryTheme = feast, Title = Texts.All("title") },
            },
            new Prop(StoryLook.Now.MildLand), table, new Person(Cast.Kiro, at: (0, -395), scale: 1.45f, Gesture.Wave),
            new StartMenu(new PSP1_StartEndGame()));
    }

    static AudioClip Song(double pace) => Sounds.Music("praise", new Dress(Shift: 2, Pace: pace, Lead: "clarinet"));
}
