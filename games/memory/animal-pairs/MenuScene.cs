namespace Kelmo.Games.ParesDeAnimais;

/// <summary>The waterhole in the last sun: some are drinking already.</summary>
static class MenuScene
{
    static readonly AudioClip evening = Song("happy-walk"), together = Song("praise");

    public static void Build(Scene scene)
    {
        scene.Add(
            new SceneObject("Manager") { new OD1_GameManager { menuTheme = evening, victoryTheme = together, Title = Texts.All("title") } },
            new Prop(Pictures.Waterhole),
            Couple(Animals.Elephant, -370), Couple(Animals.Lion, 0), Couple(Animals.Giraffe, 370),
            new Foreground(Front.Reeds, Corner.Left, Daylight.Evening, size: 0.42f), new Foreground(Front.Reeds, Corner.Right, Daylight.Evening, size: 0.42f),
            new StartMenu(new OD1_Menu()));
    }

    static AudioClip Song(string name) => Sounds.Music(name, new Dress(Shift: 2, Pace: 0.9, Lead: "marimba"));

    static Drinkers Couple(Animal he, float x)
    {
        var couple = new Drinkers(OD1_LevelSettings.Of(he), width: 400, height: 230) { Position = new Vector2(x, Shore.Ground) };
        couple.Mirror();
        return couple;
    }
}
