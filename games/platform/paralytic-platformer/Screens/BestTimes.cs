/*
 * Builds the hidden panel of the three best times. The ranking it is given sits on this very
 * object, so JCP_RankingManager.Show can switch it on, and the labels made here are the ones the
 * ranking writes into.
 */
namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>The friends have arrived: paper rains, and their time stands among the three best.</summary>
sealed class BestTimes : SceneObject
{
    static readonly TextStyle line = Ui.Reading(460, 32) with { Align = SkiaSharp.SKTextAlign.Left, Weight = Weight.SemiBold };

    /// <summary>
    /// The three labels must be handed to the ranking before it writes: it passes over a missing
    /// label without a word.
    /// </summary>
    public BestTimes(JCP_RankingManager ranking, Action goOn) : base("Best times", active: false)
    {
        Add(ranking);
        Add(Ui.Dimmed(0.35f));
        Add(new SceneObject("Paper") { new PaperRain() });
        Add(new SceneObject("Board")
        {
            new PlayWhenShown(Sounds.Effect("party")),
            new Panel(640, 430, Texts.Get("best")),
            new PopIn(delay: 0.9f),                                  // first the child sees them stand there
            Row(1, 96, ranking.FirstRank = new Label("", line)),
            Row(2, 26, ranking.SecondRank = new Label("", line)),
            Row(3, -44, ranking.ThridRank = new Label("", line)),
            new WayOn(goOn, at: (0, -160), radius: 62),
        });
    }

    /// <summary>
    /// Place counts from 1, the medals from 0.
    /// </summary>
    static SceneObject Row(int place, float y, Label time) => new("Place", at: (0, y))
    {
        new Prop(Pictures.Medals[place - 1], at: (-214, 0)),
        new SceneObject("Time", at: (70, 0)) { time },
    };
}
