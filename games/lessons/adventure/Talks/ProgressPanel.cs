/*
 * Builds the strip that shows level and experience, with a star bar when the caller wants one.
 * Make creates the labels and bars first, then hands the same objects both to the strip, which
 * places them, and to PanelLevelBehaviour, which receives them as its fields.
 */
namespace Brotevo;

/// <summary>A strip at the lower edge: Kiro's level, what he has learned, and his stars.</summary>
static class ProgressPanel
{
    static readonly AudioClip rises = Sounds.Effect("level-up");

    public static SceneObject Make(bool hasStars)
    {
        Label level = new("", new TextStyle(24, Cocoa, Weight.Bold)), experience = new("", new TextStyle(22, Milk, Weight.Bold) { Edge = 3, EdgeColour = Cocoa });
        // With stars the knowledge bar moves from x 40 to -20 to leave room on its right. The star
        // bar is made in both cases because the behaviour is given one, but without stars it is
        // never added to the strip.
        ProgressBar knowledge = new(at: (hasStars ? -20 : 40, 0), width: 190, height: 34, colour: Meadow), stars = new(at: (182, 0), width: 130, height: 34);
        var strip = new SceneObject("Level", at: Place.Bottom(45, 22))
        {
            new Image(Pen.Draw(pen => Wood.Box(pen, 540, 58, 29, Milk, 6, gleam: false))),
            new SceneObject("Number", at: (-192, 0)) { level },
            knowledge,
            new SceneObject("Experience", at: knowledge.Position) { experience },
        };
        if (hasStars)
        {
            strip.Add(stars);
            strip.Add(new Prop(Ui.Star, at: (112, 2), scale: 0.6f));
        }
        return new SceneObject("Progress")
        {
            new PanelLevelBehaviour
            {
                m_levelText = level,
                m_xpText = experience,
                m_xpFillImage = knowledge,
                m_starFillImage = stars,
                m_levelUp = rises,
                m_runningMode = [strip],
                m_quizMode = [strip],
            },
            strip,
        };
    }
}
