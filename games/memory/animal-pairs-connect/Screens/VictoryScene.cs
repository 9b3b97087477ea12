namespace Kelmo.Games.ParesNaArca;

/// <summary>Listen: the ark snores. Then comes the party.</summary>
static class VictoryScene
{
    public static void Build(Scene scene)
    {
        LastPicture.Build(scene);
        scene.Add(new PairVictory(new OD_Menu(), Texts.Get("end")));
    }
}
