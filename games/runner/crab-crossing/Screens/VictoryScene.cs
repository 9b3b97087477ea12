namespace Kelmo.Games.RiverCrossing;

/// <summary>He has climbed the bank and turns round: the river comes back, and the last crab surfs on it.</summary>
static class VictoryScene
{
    public static void Build(Scene scene)
    {
        LastPicture.Build(scene, closes: true);
        var menu = new TRJ2_Menu();
        var sign = new SpokenSign();
        scene.Add(new Canvas { menu, sign, new WayOn(menu.FinishGame, WayOn.Corner), TopRow.Home() });
        scene.Add(new SceneObject("Waves") { new PlayAtStart(Sounds.Effect("waves")), new WhenShown(() => sign.Show(Texts.Get("end"))) });
    }
}
