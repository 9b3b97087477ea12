namespace Kelmo.Games.NascimentoDeMoises2;

/// <summary>The princess has found the basket; the sister and the mother are there too.</summary>
static class VictoryScene
{
    public static void Build(Scene scene) => scene.Add(new Canvas { new NM2_PapirusFinal() });
}
