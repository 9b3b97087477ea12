namespace Kelmo.Games.JardimDeSalomao;

/// <summary>The king shows what has been planted: a picture to look at, then the party.</summary>
static class VictoryScene
{
    public static void Build(Scene scene)
    {
        LastPicture.Build(scene);
        scene.Add(new PairVictory(new SS1_StartEndGame(), Texts.Get("end")));
    }
}
