namespace Kelmo.Games.ServoImpiedoso;

/// <summary>A hand shows what to do.</summary>
static class Lesson
{
    /// <summary>One still sees what was tapped.</summary>
    const float Caught = 0.4f;

    /// <summary>Blue is asked for: the blue papers are tapped, the red one flies by.</summary>
    public static SceneObject Catch()
    {
        var count = new Tally(Pictures.Paper(SignedColour.Blue), at: (-270, 84), goal: 2);
        SceneObject first = Paper(SignedColour.Blue, -120), other = Paper(SignedColour.Pink, 70), second = Paper(SignedColour.Blue, 260), firstTick = Tick(first), secondTick = Tick(second);
        return new SceneObject("Catch") { TutorialPage.Window(Land(), count, first, firstTick, other, second, secondTick), new GuidedHand(Show) };

        IEnumerator<Wait> Show(GuidedHand hand)
        {
            (count.Count, first.Alpha, second.Alpha) = (0, 1, 1);
            firstTick.Active = secondTick.Active = false;
            yield return hand.Tap(first, () => Catch(first, firstTick));
            yield return hand.Tap(second, () => Catch(second, secondTick));
            yield return Wait.Seconds(0.8f);
        }

        void Catch(SceneObject paper, SceneObject tick)
        {
            (paper.Alpha, tick.Active) = (Caught, true);
            count.Count++;
        }
    }

    /// <summary>Stays where a paper was caught, so that the hand never points at nothing.</summary>
    static SceneObject Tick(SceneObject paper) => new Prop(Ui.Right, at: (paper.X, paper.Y), scale: 1.5f, name: "Tick", active: false) { new PopIn() };

    static Prop Land() => new(Pictures.Balcony, at: (0, 20), scale: 0.62f);

    static SceneObject Paper(SignedColour colour, float x) => new("Paper", at: (x, 18)) { new Sway(4, 2), new Image(Pictures.Paper(colour)) };
}
