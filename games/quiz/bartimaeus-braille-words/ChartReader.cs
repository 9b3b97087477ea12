namespace Kelmo.Games.ACuraDoCegoBartimeu2;

/// <summary>How a letter is looked up: a hand goes from the word's first place to the same letter in the chart. The tablet with those dots the child finds by itself.</summary>
sealed class ChartReader(CCB2_GameController game, Mat mat, CCB2_BrailleController chart)
{
    const float Near = 30;

    /// <summary>It was seen to its end.</summary>
    public bool HasShown { get; private set; }

    /// <param name="help">Holds the hand.</param>
    public PointingHand Hand(SceneObject help)
    {
        SceneObject place = game.Word!.Boxes[0].Object;
        char letter = place.Name[^1];
        Vector2 way = help.ToOwn(chart.MiddleOf(letter)) - help.ToOwn(place.WorldPosition);
        return new PointingHand(help.ToOwn(place.WorldPosition), help.ToOwn(chart.MiddleOf(letter)))
        {
            Lifts = gone => mat.Shown = Vector2.Distance(gone, way) < Near ? letter : null, OnShown = () => HasShown = true,
        };
    }
}
