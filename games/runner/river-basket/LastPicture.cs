namespace Kelmo.Games.NascimentoDeMoises2;

/// <summary>Three women around the baby, who reaches for the princess's flower.</summary>
static class LastPicture
{
    public static void Build(Scene scene) => scene.Add(StoryPictures.Together());
}
