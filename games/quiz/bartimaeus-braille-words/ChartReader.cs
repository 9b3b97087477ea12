namespace Kelmo.Games.ACuraDoCegoBartimeu2;

/// <summary>How a letter is looked up: a hand goes from the word's first place to the same letter in the chart, and on to the tablet with those dots.</summary>
sealed class ChartReader(CCB2_GameController game, Mat mat, CCB2_BrailleController chart)
{
    const float Near = 30;

    /// <param name="help">Holds the hand.</param>
    public PointingHand Hand(SceneObject help)
    {
        SceneObject place = game.Word!.Boxes[0].Object;
        char letter = place.Name[^1];
        SceneObject tablet = game.Letters.First(it => it.Name[0] == letter);
        Vector2[] stops = [help.ToOwn(place.WorldPosition), help.ToOwn(chart.MiddleOf(letter)), help.ToOwn(tablet.WorldPosition)];
        return new PointingHand(stops) { Lifts = Light };

        // From the chart on both shine, so that one sees that their dots are the same.
        void Light(Vector2 way)
        {
            if (way == default) mat.Shown = null;
            else if (Vector2.Distance(stops[0] + way, stops[1]) < Near) mat.Shown = letter;
        }
    }
}
