namespace Kelmo.Games.DanielNaCova;

/// <summary>Hangs up three pictures in any order, and judges which numbers they were given.</summary>
public sealed class DCL1_LevelController : Component
{
    const float LargeNumber = 1.5f, LargeRing = 1.18f, GrowSeconds = 1, LargeSeconds = 6;

    /// <summary>All nine, part by part.</summary>
    public required IReadOnlyList<SceneObject> scenes;
    public required IReadOnlyList<DCL1_DragButtons> buttons;

    public required IReadOnlyList<DCL1_ObjectInformation> buttonPlaces;
    public required Label levelBackground;

    public int scenesPerLevel = Moments.PerPart;

    readonly AudioClip verifySound = Sounds.Effect("sparkle"), correctAnswer = Sounds.Effect("level-up");

    Tween? shrinking;

    public static DCL1_LevelController instance => Scenes.Find<DCL1_LevelController>()!;

    /// <summary>The part, from 0 on; 3 when all are told.</summary>
    public int levelIndex { get; private set; }

    /// <summary>The numbers of this part.</summary>
    public IEnumerable<DCL1_DragButtons> Numbers => buttons.Skip(levelIndex * scenesPerLevel).Take(scenesPerLevel);

    /// <summary>Every picture has a number: they can be checked.</summary>
    public bool CanVerify => buttonPlaces.All(place => place.placed);

    public IEnumerable<Component> Wrong => buttonPlaces.Where(place => !place.IsRight).Select(place => place.Number!);

    public int GetLevelIndex() => levelIndex;

    public void CreateLevel()
    {
        Led.Level = levelIndex;
        levelBackground.Text = $"{Texts.Get("part")} {levelIndex + 1}/{scenes.Count / scenesPerLevel}";
        foreach (DCL1_ObjectInformation place in buttonPlaces) place.Place.Clear();
        foreach (SceneObject picture in scenes) picture.Active = false;
        foreach (DCL1_DragButtons number in buttons) number.Object.Active = Numbers.Contains(number);
        List<int> hung = [.. Enumerable.Range(levelIndex * scenesPerLevel, scenesPerLevel)];
        hung.Shuffle();
        for (int i = 0; i < hung.Count; i++)
        {
            buttonPlaces[i].id = hung[i] + 1;
            SceneObject picture = scenes[hung[i]];
            picture.MoveUnder(buttonPlaces[i].Object);
            picture.Position = GameScene.Above;
            picture.Active = true;
        }
    }

    /// <summary>A number has found a ring.</summary>
    public void Placed()
    {
        if (CanVerify) verifySound.Play();
    }

    /// <summary>What is right stays so; the wrong pictures shake with their numbers.</summary>
    public void VerifyAnswer()
    {
        foreach (DCL1_ObjectInformation place in buttonPlaces)
            if (place.IsRight) place.Number!.TurnGreen();
            else place.Object.ShakePosition(8, 1);
    }

    /// <summary>The wrong numbers come back.</summary>
    public void ResetLevel()
    {
        foreach (DCL1_ObjectInformation place in buttonPlaces)
            if (!place.IsRight) place.Place.Clear();
    }

    /// <summary>All are right.</summary>
    public void Win() => Object.Later(2, () =>
    {
        DCL1_UIController.instance.FinishLevel();
        levelIndex++;
        correctAnswer.Play();
    });

    /// <summary>For who asks for help: this goes there. A number that lies in its ring hides no more of the picture than the ring.</summary>
    public void Enlarge()
    {
        shrinking?.Stop();
        Resize(LargeNumber, LargeRing);
        shrinking = Object.Later(LargeSeconds, () => Resize(1, 1));
    }

    void Resize(float number, float ring)
    {
        foreach (DCL1_DragButtons it in buttons) it.Grow(it.Piece.Place is null ? number : ring, GrowSeconds);
        foreach (DCL1_ObjectInformation place in buttonPlaces) place.ring.ScaleTo(ring, GrowSeconds);
    }
}
