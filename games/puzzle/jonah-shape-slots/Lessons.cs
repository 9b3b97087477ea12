/*
 * Turns tutorial pages over a level, one visible at a time. Objective and Help choose pairs of a
 * text key and a picture factory; the constructor makes a TutorialPage of each pair and hands it
 * Next, which turns on or, after the last page, runs the close callback. The animated pictures are
 * driven by local Play routines, which first put everything back to its start so that they can run
 * again, and which wait in real time.
 */
namespace Kelmo.Games.JonasFormas;

/// <summary>Pages over the level. Opened again, they begin at the first one.</summary>
sealed class Lessons : SceneObject
{
    /// <summary>
    /// Heights in the laying picture: the slots stand at High, and the arrows wait below them at
    /// Low - 14, which is -64.
    /// </summary>
    const float High = 60, Low = -50;

    readonly SceneObject[] pages;
    readonly Action close;
    /// <summary>
    /// Index of the visible page. Only Turn writes it, so it agrees with the active flags.
    /// </summary>
    int shown;

    public Lessons((string Text, Func<SceneObject> Picture)[] pages, Action close) : base("Lessons")
    {
        this.close = close;
        // The factories run here, so a picture is built only for a page that was chosen. The
        // spread fixes the result in an array; a lazy query would build new pages at each pass.
        this.pages = [.. pages.Select(page => new TutorialPage(Texts.Get(page.Text), Next, say: null, page.Picture()))];
        Add(this.pages);
        Add(new WhenShown(() => Turn(0)));
    }

    /// <summary>In the first level how it goes; later only what is new.</summary>
    public static (string Text, Func<SceneObject> Picture)[] Objective(int index, HJ2_LevelSettings settings) => index switch
    {
        0 => [Lay(settings), Market(settings)],
        1 => [("two", () => TwoColours(settings))],
        2 => [("fish", () => Fish(settings))],
        _ => [Lay(settings)],
    };

    public static (string Text, Func<SceneObject> Picture)[] Help(HJ2_LevelSettings settings) => [Lay(settings), Market(settings)];

    static (string Text, Func<SceneObject> Picture) Lay(HJ2_LevelSettings settings) => ("lay", () => LayArrows(settings));

    static (string Text, Func<SceneObject> Picture) Market(HJ2_LevelSettings settings) => ("market", () => Exchange(settings));

    /// <summary>
    /// With two pages, the first call goes from 0 to 1; at 1 the test 2 &lt; 2 fails and the
    /// lessons close.
    /// </summary>
    void Next()
    {
        if (shown + 1 < pages.Length) Turn(shown + 1);
        else close();
    }

    void Turn(int page)
    {
        shown = page;
        // Sets all flags and not just two, so it holds from whatever state the pages were in.
        for (int i = 0; i < pages.Length; i++) pages[i].Active = i == page;
    }

    /// <summary>Two arrows are laid, and Jonah goes right and down.</summary>
    static SceneObject LayArrows(HJ2_LevelSettings settings)
    {
        // From start to corner is 160 to the right, from corner to goal 94 down. These must agree
        // with the arrows Right and Down below, or Jonah would walk another way than they show.
        Vector2 start = new(-310, -14), corner = new(-150, -14), goal = new(-150, -108);
        var view = new FigureView(Cast.Jonah) { Also = Strides.All };
        SceneObject jonah = new("Jonah", start, scale: 0.62f) { view, new Strides(view) };
        SceneObject[] slots = [.. Enumerable.Range(0, 2).Select(i => new SceneObject("Slot", at: (40 + i * 110, High)) { new Prop(Pictures.EmptySlot(settings.ColorType), scale: 0.9f), new Prop(Pictures.Pebbles[i], at: (0, 50)) })];
        SceneObject[] arrows = [.. new[] { Way.Right, Way.Down }.Select((way, i) => new Prop(Pictures.Of(new(way, settings.ColorType)), at: (90 + i * 150, Low - 14), scale: 0.76f))];
        // Dragging moves the arrows, so their first places are kept for the next run.
        Vector2[] homes = [.. arrows.Select(arrow => arrow.Position)];
        return TutorialPage.Window(Floor(), Dots(start, corner, 5), Dots(corner, goal, 4), new Prop(Pictures.Pebbles[0], at: (-230, -14)), new Prop(Pictures.Pebbles[1], at: (-150, -62)),
            jonah, new SceneObject("Slots") { slots }, new SceneObject("Arrows") { arrows }, new GuidedHand(Play));

        // Places are reset first, then both arrows are laid in order, and only then does Jonah
        // walk; the last second lets the result be seen.
        IEnumerator<Wait> Play(GuidedHand hand)
        {
            jonah.Position = start;
            for (int i = 0; i < arrows.Length; i++) arrows[i].Position = homes[i];
            for (int i = 0; i < arrows.Length; i++) yield return hand.Drag(arrows[i], slots[i]);
            foreach (Vector2 place in new[] { corner, goal }) yield return jonah.SlideTo(place, 0.9f, Ease.Linear).InRealTime();
            yield return Wait.RealSeconds(1);
        }
    }

    /// <summary>The blue button brings others.</summary>
    static SceneObject Exchange(HJ2_LevelSettings settings)
    {
        SceneObject button = new("Button", at: (-260, 0)) { new Prop(RoundButton.Look(Icon.Refresh, Lake, radius: 62)) };
        // Before the tap no arrow has the level's colour; after it the first and the third have
        // it, so the gain can be seen.
        Piece[] before = [new(Way.Up, settings.OtherColor), new(Way.Left, settings.OtherColor), new(Way.Down, settings.OtherColor)],
            after = [new(Way.Right, settings.ColorType), new(Way.Down, settings.OtherColor), new(Way.Up, settings.ColorType)];
        // The images are kept so that Show can swap their pictures while the market objects stay
        // where they are.
        Image[] looks = [.. before.Select(piece => new Image(Pictures.Of(piece)))];
        SceneObject[] market = [.. looks.Select((look, i) => new SceneObject("Piece", at: (-40 + i * 150, 0), scale: 1.1f) { look })];
        return TutorialPage.Window(Floor(), button, new SceneObject("Market") { market }, new GuidedHand(Play));

        IEnumerator<Wait> Play(GuidedHand hand)
        {
            Show(before);
            yield return Wait.RealSeconds(0.6f);
            // The new pieces are handed over as the tap's action, so the change belongs to the tap
            // and not to a separate wait.
            yield return hand.Tap(button, () => Show(after));
            yield return Wait.RealSeconds(1.4f);
        }

        void Show(Piece[] pieces)
        {
            // Runs over the images, so the given row must have at least as many pieces as there
            // are images, here three.
            for (int i = 0; i < looks.Length; i++) looks[i].Picture = Pictures.Of(pieces[i]);
        }
    }

    /// <summary>A piece with half of the right colour is right too.</summary>
    static SceneObject TwoColours(HJ2_LevelSettings settings) => TutorialPage.Window(Floor(),
        Judged(new(Way.Right, settings.ColorType), -240, isRight: true), Judged(new(Way.Right, settings.OtherColor, settings.ColorType), 0, isRight: true), Judged(new(Way.Right, settings.OtherColor), 240, isRight: false));

    /// <summary>
    /// The verdict is given by the caller and not worked out from the settings. If the rule for
    /// fitting pieces changes, the calls must be changed by hand.
    /// </summary>
    static SceneObject Judged(Piece piece, float x, bool isRight) => new("Judged", at: (x, 0))
    {
        new Prop(Pictures.Of(piece), scale: 1.3f), new Prop(isRight ? Ui.Right : Ui.Wrong, at: (70, -62), scale: 1.3f) { new PopIn(0.8f) },
    };

    static SceneObject Fish(HJ2_LevelSettings settings) => TutorialPage.Window(new Prop(Ground.All[HJ2_LevelSettings.Sea], at: (-100, -80)),
        new Prop(Pictures.Of(new(Way.Left, settings.ColorType)), at: (240, 0), scale: 1.3f),
        new SceneObject("Jonah", at: (-60, 0), scale: 1) { new SceneObject("Look") { new Image(Pictures.JonahFish) { Flip = true }, new FloatBehavior { m_floatSpeed = 0.5f, m_offset = 12 } } },
        new SceneObject("Fish", at: (-290, -50), scale: 0.6f) { new AnimalView(Animals.OrangeFish) });

    static SceneObject Floor() => new Prop(floor);

    /// <summary>
    /// Drawn once and shared by the pages; Floor only wraps it in a new object.
    /// </summary>
    static readonly Picture floor = Pen.Draw(pen => pen.Gradient(Shape.Box(-390, -140, 780, 280, 0), -140, 140, Mix(Rose, Milk, 0.5f), Mix(Linen, Rose, 0.3f)));

    /// <summary>
    /// Makes count + 1 dots, with one on each end. From y -14 to -108 with count 4 they lie 23.5
    /// apart. Count must be above 0, since it divides.
    /// </summary>
    static SceneObject Dots(Vector2 from, Vector2 to, int count) => new("Dots") { Enumerable.Range(0, count + 1).Select(i => new Prop(Pictures.Dot, Vector2.Lerp(from, to, i / (float)count))) };
}
