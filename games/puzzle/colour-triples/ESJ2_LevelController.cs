namespace Kelmo.Games.SauloJesus2;

/// <summary>What three equal panes bring about: their light falls on the wall and shows a part of the picture.</summary>
sealed class ESJ2_LevelController(HiddenPicture picture, LanternLight light) : Component
{
    const float Joy = 1.6f;

    public required FigureView[] People { get; init; }

    /// <param name="from">Where the three were in the world.</param>
    public void MakeAPoint(SignedColour colour, Vector2 from)
    {
        if (picture.UncoverOne() is Vector2 part) light.Shine(colour, from, part);
        foreach (FigureView person in People)
        {
            person.Do(Gesture.Cheer);
            person.Object.StopTweens();
            person.Object.Later(Joy, () => person.Do(Gesture.Idle));
        }
        ESJ2_UIController.instance.MakeAPointSoon();
    }
}
