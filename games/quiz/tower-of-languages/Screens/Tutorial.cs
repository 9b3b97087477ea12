/*
 * Makes the three pages shown before the first question: the story, how to choose a balloon, and
 * how to look a word up. Each is built by Page, hidden at first, and calls next when it is done.
 * Choose and LookUp act out their lesson with a GuidedHand, whose Play routine moves the props
 * step by step. The small builders at the end make props that several scenes share, all for word 0
 * of the lists.
 */
namespace Kelmo.Games.TorreDeBabel2;

/// <summary>What has happened here; that who looks the same speaks the same; that the book knows all words.</summary>
static class Tutorial
{
    /// <summary>
    /// Admired is how many seconds a result stays to be looked at.
    /// </summary>
    const float Ground = -176, Admired = 1.8f;

    /// <summary>What is asked for first, so that the game begins with what was just seen.</summary>
    static string Shown => Words.Wanted(0);

    /// <summary>Two who build the same tower, and neither understands the other.</summary>
    public static SceneObject Story(Action next) => Page("story", next,
    [
        new Prop(WordSigns.All[3], at: (0, Ground + 40), scale: 1.5f),
        Builder(0, -92, "en"), Builder(1, 92, "ja"),
    ]);

    /// <summary>
    /// A hand taps the balloon of the friend in the same clothes, and then the arrow: the balloon floats down to the child, who has
    /// what it has asked for. Somebody in other clothes hasn't understood it, and that costs a heart.
    /// </summary>
    public static SceneObject Choose(Words words, Action next)
    {
        const string Other = "es";
        // Heights of the two floors on which the friends stand; balloons and tower are placed by
        // them.
        const float Upper = 144, Lower = 40;
        // Where the balloon ends and the gift or the question mark appears, so that one seems to
        // turn into the other.
        Vector2 hands = new(40, -100);
        // Gestures that Play asks for later are named here beforehand.
        var child = new FigureView(Words.Speaker(Shown)) { Also = [Gesture.Wave, Gesture.Cheer, Gesture.Oops] };
        SceneObject wish = Wish(new(78, -110)), right = Balloon(words, Shown, default), wrong = Balloon(words, Other, default);
        SceneObject gift = new Prop(WordSigns.All[0], at: hands, scale: 1.3f) { new Prop(Ui.Right, at: (62, -34)) { new PopIn(0.2f, seconds: 0.25f) } };
        SceneObject unclear = new Prop(Pictures.Unclear, at: hands) { new Prop(Ui.LostHeart, at: (90, -6), scale: 1.7f) { new PopIn(0.2f, seconds: 0.25f) } };
        SceneObject send = new Prop(RoundButton.Look(Icon.Down, Olive, radius: 32)) { new PopIn(seconds: 0.3f) };
        // The tower is scaled so that its floors fit the friends: 104 * 3 / 738 is about 0.42, and
        // a floor of 246 becomes 104, the distance from Lower to Upper.
        return Page("choose", next,
        [
            new Prop(Pictures.Section, at: (0, Lower - 52), scale: (Upper - Lower) * 3 / Pictures.SectionHeight),
            Friend(Shown, Upper), Friend(Other, Lower),
            new SceneObject("Child", at: (-110, Ground - 10), scale: 0.95f) { child }, wish, gift, unclear, wrong, right, send, new GuidedHand(Play),
        ]);

        // Tweens and waits all run in real time, so they keep step with each other whatever the
        // game's own time does.
        IEnumerator<Wait> Play(GuidedHand hand)
        {
            // First the right balloon with its gift, then the wrong one with its lost heart; both
            // rounds take the same steps.
            foreach (var (balloon, brings, gesture) in new[] { (right, gift, Gesture.Cheer), (wrong, unclear, Gesture.Oops) })
            {
                // Must come before the arrow is placed, because it puts the balloon back where it
                // started: the right one at (66, 144) gives an arrow at (140, 102).
                Begin();
                send.Position = balloon.Position + new Vector2(74, -42);
                yield return hand.Tap(balloon, () => send.Active = true);
                yield return hand.Tap(send, () => send.Active = false);
                // Not waited for: the hand fades while the balloon is already sliding.
                hand.FadeTo(0, 0.1f).InRealTime();
                yield return balloon.SlideTo(hands, 0.9f, Ease.InOutSine).InRealTime();
                (balloon.Active, wish.Active, brings.Active) = (false, false, true);
                child.Do(gesture);
                yield return Wait.RealSeconds(Admired);
            }
        }

        // Undoes all that a round has changed, so the second round, or a new run, starts with both
        // balloons up and nothing in the child's hands.
        void Begin()
        {
            foreach (var (balloon, y) in new[] { (right, Upper), (wrong, Lower) }) (balloon.Position, balloon.Active) = (new(66, y), true);
            (wish.Active, gift.Active, unclear.Active, send.Active) = (true, false, false, false);
            child.Do(Gesture.Wave);
        }
    }

    /// <summary>Which of two balloons? A hand opens the book: there is what the child asks for, and the word that means it.</summary>
    public static SceneObject LookUp(Words words, Action next)
    {
        // Seconds for which two matching things are compared.
        const float Compared = 1.1f;
        Vector2 middle = new(0, -96);
        SceneObject wish = Wish(new(-30, 122), scale: 0.6f), closed = new Prop(Pictures.ClosedBook, middle, scale: 0.9f), open = Book(words, middle);
        SceneObject right = Balloon(words, Shown, new(116, 54)), wrong = Balloon(words, "es", new(116, 146)), tick = new Prop(Ui.Right, at: (50, 32), scale: 0.85f) { new PopIn(seconds: 0.25f) };
        // Replaces the 0.47 that Balloon gives, as two of them and the book share this page.
        right.Scale = wrong.Scale = new(0.41f);
        return Page("look", next, [new Person(Words.Speaker(Shown), at: (-132, 20), scale: 0.85f, Gesture.Wave), wish, wrong, right, tick, open, closed, new GuidedHand(Play)]);

        IEnumerator<Wait> Play(GuidedHand hand)
        {
            (closed.Active, open.Active, tick.Active, wrong.Alpha) = (true, false, false, 1);
            yield return hand.Tap(closed, () => (closed.Active, open.Active) = (false, true));
            hand.FadeTo(0, 0.1f).InRealTime();                        // it would lie on the word
            // First the sign in the wish and the same sign in the book, and only after that pause
            // the word.
            yield return Compare(wish, open.Child("Meaning")!);
            // The returned wait is dropped on purpose: the tick comes along with this comparison,
            // and the last wait of 1.1 + 1.8 = 2.9 seconds covers both.
            Compare(open.Child("Said")!, right);
            (tick.Active, wrong.Alpha) = (true, 0.4f);
            yield return Wait.RealSeconds(Compared + Admired);
        }

        static Wait Compare(params SceneObject[] alike)
        {
            // The punch follows each thing's own size, so all grow by the same share: 0.42 for the
            // word in the book at 1.4, and 0.123 for the balloon at 0.41.
            foreach (SceneObject same in alike) same.PunchScale(new(0.3f * same.Scale.X), 0.8f, vibrato: 4).InRealTime();
            return Wait.RealSeconds(Compared);
        }
    }

    /// <summary>
    /// The times grow with who, so the greetings come at 0.4 and 0.9 and the question marks at 1.4
    /// and 1.7: first both speak, then neither has understood.
    /// </summary>
    static SceneObject Builder(int who, float x, string greeting) => new("Builder", at: (x, 0))
    {
        new Person(Pictures.Builders[who] with { InRight = null }, at: (0, Ground), scale: 1.15f, who == 0 ? Gesture.Wave : Gesture.Think),
        new Prop(Ui.Language(greeting), at: (0, 82)) { new PopIn(0.4f + who * 0.5f), new Sway(4) },
        new Prop(Pictures.Unclear, at: (0, 156), scale: 0.6f) { new PopIn(1.4f + who * 0.3f) },
    };

    static SceneObject Wish(Vector2 at, float scale = 0.8f) => new("Wish", at, scale) { new Prop(Pictures.Sayings[Shown]), new Prop(WordSigns.All[0], scale: 1.2f) };

    /// <summary>
    /// LookUp finds Meaning and Said by these names, so a changed name breaks its animation.
    /// </summary>
    static SceneObject Book(Words words, Vector2 at) => new("Book", at, scale: 0.7f)
    {
        new Prop(Pictures.OpenBook), new Prop(WordSigns.All[0], at: (-120, 0), scale: 1.7f, name: "Meaning"),
        new Prop(Words.Face(Shown), at: (120, 70), scale: 1.1f), new SceneObject("Said", at: (120, -46), scale: 1.4f) { Balloon(words, Shown, default) },
    };

    static Prop Friend(string language, float y) => new(Words.Face(language), at: (-90, y));

    /// <summary>
    /// Carries the first word of that language's list, in the style of the real balloons.
    /// </summary>
    static SceneObject Balloon(Words words, string language, Vector2 at) => new("Balloon", at, scale: 0.47f)
    {
        new Prop(Pictures.Balloons[language]), new SceneObject("Word", at: (0, 4)) { new Label(words[language][0], TB2_Balloon.Written(0)) },
    };

    /// <summary>
    /// Stays hidden until the UI controller activates it. The scene's props are set in the page's
    /// window before the evening sky.
    /// </summary>
    static SceneObject Page(string term, Action next, SceneObject[] scene) => new("Page", active: false)
    {
        Ui.Dimmed(0.3f), new TutorialPage(Texts.Get(term), next, say: null, TutorialPage.Window([new Prop(Pictures.Evening, scale: 1.5f), .. scene])),
    };
}
