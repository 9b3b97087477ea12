namespace Kelmo.Games.TorreDeBabel2;

/// <summary>What has happened here; that the book knows the word; that the balloon with this word is the right one.</summary>
static class Tutorial
{
    const float Ground = -118, Admired = 1.8f;

    static readonly string[] greetings = ["en", "ja", "ar", "de"];

    /// <summary>What is asked for first, so that the game begins with what was just seen.</summary>
    static string Shown => Words.Wanted(0);

    public static SceneObject Story(Action next) => Page("story", next,
    [
        .. Pictures.Builders.Select((builder, i) => new Person(builder with { InRight = null }, at: (-270 + i * 180, Ground), scale: 0.78f, Gesture.Wave)),
        .. greetings.Select((greeting, i) => new Prop(Ui.Language(greeting), at: (-270 + i * 180, 84), scale: 0.8f) { new PopIn(0.4f + i * 0.4f), new Sway(4) }),
    ]);

    /// <summary>A child asks for the sun. A hand opens the book, and there is the same sun, with its word.</summary>
    public static SceneObject LookUp(Words words, Action next)
    {
        SceneObject wish = Wish(), closed = new Prop(Pictures.ClosedBook, at: (196, 0), scale: 1.1f), open = Book(words, at: new(170, 0), scale: 0.78f);
        return Page("look", next, [new Person(Words.Speaker(Shown), at: (-292, Ground), scale: 1.2f, Gesture.Wave), wish, open, closed, new GuidedHand(Play)]);

        IEnumerator<Wait> Play(GuidedHand hand)
        {
            (closed.Active, open.Active) = (true, false);
            yield return hand.Tap(closed, () => (closed.Active, open.Active) = (false, true));
            hand.FadeTo(0, 0.1f).InRealTime();                        // it would lie on the word
            foreach (SceneObject sun in new[] { wish, open.Child("Meaning")! }) sun.PunchScale(new(0.3f), 0.8f, vibrato: 4).InRealTime();
            yield return Wait.RealSeconds(Admired);
        }
    }

    /// <summary>A hand taps the balloon that says what the book says. It floats down to the child, who has its sun.</summary>
    public static SceneObject Choose(Words words, Action next)
    {
        Vector2 home = new(312, -40), hands = new(-170, -34);
        var child = new FigureView(Words.Speaker(Shown)) { Also = [Gesture.Wave, Gesture.Cheer] };
        SceneObject wish = Wish(), right = Balloon(words, Shown, home), gift = new Prop(WordSigns.All[0], at: hands, scale: 1.1f), edge = new("Edge", at: (334, -64));
        return Page("choose", next,
        [
            Book(words, at: new(56, 0), scale: 0.48f),
            new SceneObject("Child", at: (-292, Ground), scale: 1.2f) { child }, wish, gift,
            Holder("al", y: 66), Holder(Shown, y: -40), Balloon(words, "al", at: new(312, 66)), right, edge, new GuidedHand(Play),
        ]);

        IEnumerator<Wait> Play(GuidedHand hand)
        {
            (right.Position, right.Active, wish.Active, gift.Active) = (home, true, true, false);
            child.Do(Gesture.Wave);
            yield return hand.Tap(edge);
            hand.FadeTo(0, 0.1f).InRealTime();
            yield return right.SlideTo(hands, 0.9f, Ease.InOutSine).InRealTime();
            (right.Active, wish.Active, gift.Active) = (false, false, true);
            child.Do(Gesture.Cheer);
            yield return Wait.RealSeconds(Admired);
        }
    }

    static SceneObject Wish() => new("Wish", at: (-146, 40), scale: 0.7f) { new Prop(Pictures.Sayings[Shown]), new Prop(WordSigns.All[0], scale: 1.2f) };

    static SceneObject Book(Words words, Vector2 at, float scale) => new("Book", at, scale)
    {
        new Prop(Pictures.OpenBook), new Prop(WordSigns.All[0], at: (-118, 0), scale: 1.6f, name: "Meaning"),
        new Prop(Words.Face(Shown), at: (118, 52)), new SceneObject("Word", at: (118, -50)) { new Label(words[Shown][0], new TextStyle(72, Cocoa, Weight.Bold) { Width = 200, Lines = 1 }) },
    };

    /// <summary>The same hat, the same words: who can't read finds the balloon by its child.</summary>
    static Prop Holder(string language, float y) => new(Words.Face(language), at: (213, y), scale: 0.66f);

    static SceneObject Balloon(Words words, string language, Vector2 at) => new("Balloon", at, scale: 0.45f)
    {
        new Prop(Pictures.Balloons[language]), new SceneObject("Word", at: (0, 4)) { new Label(words[language][0], TB2_Balloon.Written(0)) },
    };

    static SceneObject Page(string term, Action next, SceneObject[] scene) => new("Page", active: false)
    {
        Ui.Dimmed(0.3f), new TutorialPage(Texts.Get(term), next, say: null, TutorialPage.Window([new Prop(Pictures.Evening), .. scene])),
    };
}
