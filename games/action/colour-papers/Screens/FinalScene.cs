namespace Kelmo.Games.ServoImpiedoso;

/// <summary>The bills are torn, and what came of it.</summary>
static class FinalScene
{
    const float Fades = 1;

    public static void Build(Scene scene) => scene.Add(
        new Canvas { new StoryPages(Story.After(), StoryPictures.After(), atEnd: () => ScreenFade.Through(OSI_GameManager.Instance.FinishGame, Fades)) });
}
