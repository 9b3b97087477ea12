namespace Kelmo.Games.ParesNaArca;

/// <summary>The ark on the water at night. It rains, every window is lit, and everybody looks out.</summary>
static class MenuScene
{
    static readonly AudioClip rainyNight = Song("calm-lake"), lullaby = Song("lullaby");

    public static void Build(Scene scene)
    {
        scene.Add(new SceneObject("Manager") { new OD_GameManager { menuTheme = rainyNight, victoryTheme = lullaby, Title = Texts.All("title") } });
        scene.Add(Ark.Sea(isAsleep: false));
        scene.Add(new StartMenu(new OD_Menu()));
    }

    static AudioClip Song(string name) => Sounds.Music(name, new Dress(Shift: 2, Pace: 0.92, Lead: "whistle"));
}
