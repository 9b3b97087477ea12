namespace Kelmo.Games.ServoImpiedoso;

/// <summary>A hand shows what to do, and lost hearts what to leave alone.</summary>
static class Lesson
{
    /// <summary>One still sees what was tapped.</summary>
    const float Caught = 0.4f;

    const float Height = -14;

    /// <summary>Blue is asked for: the blue papers are tapped, another one and a butterfly fly by.</summary>
    public static SceneObject Catch()
    {
        var count = new Tally(Pictures.Paper(SignedColour.Blue), at: (-270, 84), goal: 2);
        SceneObject first = Paper(SignedColour.Blue, -190), second = Paper(SignedColour.Blue, 240), firstTick = Tick(first), secondTick = Tick(second);
        SceneObject other = Paper(SignedColour.Pink, -50), butterfly = new("Butterfly", at: (96, Height - 6)) { new AnimalView(new Butterfly(Denim)) };
        other.Add(DangerSign.Over(height: 84));
        butterfly.Add(DangerSign.Over(height: 84));
        return new SceneObject("Catch")
        {
            TutorialPage.Window(new Prop(Pictures.Balcony, at: (0, 20), scale: 0.62f), count, first, firstTick, other, butterfly, second, secondTick),
            new GuidedHand(Show),
        };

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

    static SceneObject Paper(SignedColour colour, float x) => new("Paper", at: (x, Height)) { new Sway(4, 2), new Image(Pictures.Paper(colour)) };
}
