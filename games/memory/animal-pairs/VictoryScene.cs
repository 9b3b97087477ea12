namespace Kelmo.Games.ParesDeAnimais;

/// <summary>Everybody here has somebody: a picture to look at, then the party.</summary>
static class VictoryScene
{
    public static void Build(Scene scene)
    {
        var menu = new OD1_Menu();
        var sign = new SpokenSign();
        LastPicture.Build(scene);
        scene.Add(new Canvas { menu, sign, new WhenShown(() => sign.Show(Texts.Get("end"))), TopRow.Home(), new SceneObject("On", WayOn.Corner) { new PopIn(2), new WayOn(menu.FinishGame, at: default) } });
    }
}
