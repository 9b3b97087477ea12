namespace Kelmo.Games.TravessiaDoJordao1;

/// <summary>The first level: three people ask for something, one after the other.</summary>
public sealed class TRJ1_Fase1Manager : Component
{
    /// <summary>Counted from 1.</summary>
    public int currentSubLevel = 1;

    /// <summary>Who asks, with what he thinks of.</summary>
    public required IReadOnlyList<SceneObject> allCharacters;

    /// <summary>The things and the box of each task.</summary>
    public required IReadOnlyList<SceneObject> fixedPiecesSceneItem;

    public required TentFlap transitionImage;

    public required TRJ1_ChangeLetter letter;

    public void CallGoToNextStage()
    {
        currentSubLevel++;
        if (currentSubLevel > fixedPiecesSceneItem.Count) transitionImage.Close(TRJ1_GameManager.instance.GoToNextScene);
        else transitionImage.Pass(() =>
        {
            letter.ChangeLetter();
            for (int i = 0; i < fixedPiecesSceneItem.Count; i++) allCharacters[i].Active = fixedPiecesSceneItem[i].Active = i == currentSubLevel - 1;
        });
    }
}
