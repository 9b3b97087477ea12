namespace Kelmo.Games.ParesDeAnimais;

/// <summary>Heads in the grass, the shore before them, and all panels around the play.</summary>
static class GameScene
{
    const float Darkest = 0.55f;

    public static void Build(Scene scene)
    {
        var shore = new Shore();
        var grid = new SceneObject("Grid");
        Term[] won = Texts.Story("won");
        OD1_UIController ui = null!;
        ui = new OD1_UIController
        {
            shore = shore, grid = grid, wildSource = Sounds.Effect("birds"),
            levelVictory = [.. won.Select((text, level) => new EndPanel(Texts.Get("found"), text.Now, next: () => ui.goNextLevel(), shows: LastPicture.Next(level + 1)))],
            defeat = new EndPanel(Texts.Get("lost"), Texts.Get("lost.text"), again: () => ui.RestartLevel(), leave: () => ui.QuitGame(), why: LastPicture.Alone()),
        };
        scene.Add(
            new Prop(Pictures.Waterhole), Nightfall(() => 1 - (float)ui.sec / PairTable.Seconds), grid, shore,
            new Foreground(Front.Reeds, Corner.Left, Daylight.Evening, size: 0.42f), new Foreground(Front.Reeds, Corner.Right, Daylight.Evening, size: 0.42f),
            new SceneObject("Help", order: 5) { IdleHelp.HowToChoose(ui.Left, () => ui.IsFree && ui.First is null, most: 1) },
            new Canvas("Game") { ui, ui.Furniture(), OD1_TutorialAnim.Make(shore, ui.Begin) });
    }

    /// <summary>The evening passes with the clock. The heads in the grass stay bright.</summary>
    static SceneObject Nightfall(Func<float> part)
    {
        var dark = new SceneObject("Nightfall") { new Curtain(Night) { Touchable = false } };
        dark.Add(new EachFrame(() => dark.Alpha = Darkest * part()));
        return dark;
    }
}
