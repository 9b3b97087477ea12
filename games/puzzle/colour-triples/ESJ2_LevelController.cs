namespace Kelmo.Games.SauloJesus2;

/// <summary>What three equal panes bring about: a part of the picture opens, and their colour stays on the street.</summary>
sealed class ESJ2_LevelController(HiddenPicture picture, Street street) : Component
{
    const float Joy = 1.6f;

    public required FigureView[] People { get; init; }

    public void MakeAPoint(SignedColour colour)
    {
        picture.UncoverOne();
        street.Shine(colour);
        foreach (FigureView person in People)
        {
            person.Do(Gesture.Cheer);
            person.Object.StopTweens();
            person.Object.Later(Joy, () => person.Do(Gesture.Idle));
        }
        ESJ2_UIController.instance.MakeAPointSoon();
    }
}
