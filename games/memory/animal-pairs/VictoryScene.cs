namespace Kelmo.Games.ParesDeAnimais;

/// <summary>Everybody here has somebody: a picture to look at, then the party.</summary>
static class VictoryScene
{
    public static void Build(Scene scene)
    {
        LastPicture.Build(scene);
        scene.Add(new PairVictory(new OD1_Menu(), Texts.Get("end")));
    }
}
