namespace Kelmo.Games.TravessiaDoJordao1;

/// <summary>The last level: twelve numbered stones in four boxes of three. Each stone is judged as soon as it lies there.</summary>
public sealed class TRJ1_Fase4Manager : Component
{
    const int PerBox = 3, Boxes = 4;

    /// <summary>By the number of the stone, from 1 on.</summary>
    public required IReadOnlyList<Picture> allNormalPieces, allGreenNumbers, allRedNumbers;

    public required Label greenText, redText;

    public required TentFlap transitionImage;

    public required IReadOnlyList<SceneObject> allSubLevels;

    public int currentSubLevel, correctCounts, incorrectCounts;

    readonly List<bool> firstCountList = [], secondCountList = [], thirdCountList = [], fourthCountList = [];

    public static TRJ1_Fase4Manager instance => Scenes.Find<TRJ1_Fase4Manager>()!;

    public void AddToCount(int list, bool right) => ListOf(list).Add(right);

    /// <summary>A full box is right, or it isn't.</summary>
    public void CheckIfFinishCount(int list)
    {
        List<bool> counted = ListOf(list);
        if (counted.Count < PerBox) return;
        if (counted.TrueForAll(isRight => isRight))
        {
            correctCounts++;
            counted.Clear();
        }
        else incorrectCounts++;
        UpdateText();
    }

    public void RightPiece(int number, Image image, int list)
    {
        CheckIfFinishCount(list);
        image.Picture = allGreenNumbers[number - 1];
    }

    public void IncorrectPiece(int number, Image image, int list)
    {
        CheckIfFinishCount(list);
        image.Picture = allRedNumbers[number - 1];
    }

    public void CleanPiece(int number, Image image) => image.Picture = allNormalPieces[number - 1];

    /// <summary>Only a wrong stone can be taken out. Its box isn't full any more.</summary>
    public void ClearListWhenReturnedToOriginalPosition(int list)
    {
        List<bool> counted = ListOf(list);
        bool wasFull = counted.Count >= PerBox;
        if (counted.Remove(false) && wasFull) incorrectCounts--;
        UpdateText();
    }

    public void UpdateText() => (greenText.Text, redText.Text) = ($"{correctCounts}/{Boxes}", $"{incorrectCounts}/{Boxes}");

    /// <summary>In the second task two boxes are full from the start.</summary>
    public void ClearTexts()
    {
        (correctCounts, incorrectCounts) = (currentSubLevel == 0 ? 0 : 2, 0);
        UpdateText();
    }

    public void ClearAllLists()
    {
        for (int list = 1; list <= Boxes; list++) ListOf(list).Clear();
    }

    public void NextLevelUIResolver()
    {
        if (currentSubLevel > 0)
        {
            transitionImage.Close(TRJ1_GameManager.instance.GoToNextScene);
            return;
        }
        currentSubLevel++;
        transitionImage.Pass(() =>
        {
            allSubLevels[0].Active = false;
            allSubLevels[1].Active = true;
            ClearAllLists();
            ClearTexts();
        });
    }

    protected override void OnFirstFrame() => ClearTexts();

    List<bool> ListOf(int list) => list switch { 2 => secondCountList, 3 => thirdCountList, 4 => fourthCountList, _ => firstCountList };
}
