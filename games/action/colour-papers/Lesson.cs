namespace Kelmo.Games.ServoImpiedoso;

/// <summary>A hand shows what to do, and what to leave alone.</summary>
static class Lesson
{
    /// <summary>Blue is asked for: the blue papers are tapped, the red one flies by.</summary>
    public static SceneObject Catch()
    {
        var count = new Tally(Pictures.Paper(SignedColour.Blue), at: (-270, 84), goal: 2);
        SceneObject first = Paper(SignedColour.Blue, -120), other = Paper(SignedColour.Pink, 70), second = Paper(SignedColour.Blue, 260);
        return new SceneObject("Catch") { TutorialPage.Window(Land(), count, first, other, second), new GuidedHand(Show) };

        IEnumerator<Wait> Show(GuidedHand hand)
        {
            (count.Count, first.Active, second.Active) = (0, true, true);
            yield return hand.Tap(first, () => Catch(first));
            yield return hand.Tap(second, () => Catch(second));
            yield return Wait.Seconds(0.8f);
        }

        void Catch(SceneObject paper)
        {
            paper.Active = false;
            count.Count++;
        }
    }

    /// <summary>A butterfly, and a paper that nobody asked for: each costs a heart.</summary>
    public static SceneObject Leave() => new("Leave")
    {
        TutorialPage.Window(Land(),
            new SceneObject("Butterfly", at: (-262, 4), scale: 1.3f) { new AnimalView(new Butterfly(Denim)) }, new Prop(Ui.Wrong, at: (-206, -62), scale: 1.3f),
            Paper(SignedColour.Pink, -88), new Prop(Ui.Wrong, at: (-36, -76), scale: 1.3f),
            TutorialPage.LeadsTo((50, -10), 0.9f),
            new Prop(Ui.LostHeart, at: (236, -6), scale: 2.6f) { new Sway(6) }),
    };

    static Prop Land() => new(Pictures.Balcony, at: (0, 20), scale: 0.62f);

    static SceneObject Paper(SignedColour colour, float x) => new("Paper", at: (x, -20)) { new Sway(4, 2), new Image(Pictures.Paper(colour)) };
}
