/*
 * Builds the tutorial pages for a level's start and for its help, and turns them through the
 * inherited PageTurner. Objective gives the one page that is new in the level, Help a list without
 * repeats; both go through Of, which makes a sheet for each name with its text and its picture
 * from Shown. The animated pictures put their objects back at the start of each run and wait in
 * real time.
 */
namespace Kelmo.Games.JonasFormas;

/// <summary>Pages over a level. Opened again, they begin at the first one.</summary>
sealed class Lessons : PageTurner
{
    /// <summary>Before each level, what is new in it.</summary>
    static readonly string[] objectives = ["lay", "only", "fish", "two"];

    /// <summary>The level's page doesn't say which colour counts.</summary>
    public static bool TellsSomethingElse(int level) => level > 0 && objectives[level] != "only";

    /// <summary>
    /// A single page, so its end is at once the way into the level. The level number indexes the
    /// table, which needs an entry for each level.
    /// </summary>
    public static SceneObject Objective(int level, HJ2_LevelSettings settings, Action close) => Of([objectives[level]], settings, close, isHelp: false);

    /// <summary>Once more what is new, then all that has to be known; a cross leads back into the level.</summary>
    public static SceneObject Help(int level, HJ2_LevelSettings settings, Action close) =>
        Of([.. new[] { objectives[level], level > 0 ? "only" : "lay", "lay", "market" }.Distinct()], settings, close, isHelp: true);

    protected override void OnEnabled()
    {
        (m_loading, m_currentPanel) = (false, 0);
        // Shows the first panel and hides the rest, in line with the current panel that was just
        // set to 0.
        for (int i = 0; i < m_panels.Count; i++) m_panels[i].Active = i == 0;
    }

    /// <summary>
    /// Starts inactive, so the lessons stay hidden until the UI controller switches them on, and
    /// that is when OnEnabled sets the first page.
    /// </summary>
    static SceneObject Of(string[] pages, HJ2_LevelSettings settings, Action close, bool isHelp)
    {
        var turner = new Lessons { AtEnd = close };
        foreach (string page in pages)
        {
            // The text of "only" depends on the colour, as in only.Blue, so there must be a text
            // for the colour of each level that shows this page. Other names are text keys as they
            // are.
            var sheet = new TutorialPage(turner, Texts.Get(page == "only" ? $"only.{settings.ColorType}" : page), Shown(page, settings));
            if (isHelp) sheet.LeadBack(close);
            // Pages are turned in the order in which they are added, so the order of the names is
            // the order on screen.
            turner.m_panels.Add(sheet);
        }
        return new("Lessons", active: false) { turner, turner.m_panels };
    }

    /// <summary>
    /// "market" has no arm and falls to the last one. So would a new name, which would then show
    /// the exchange without any error.
    /// </summary>
    static SceneObject Shown(string page, HJ2_LevelSettings settings) => page switch
    {
        "lay" => LayArrows(settings),
        "only" => OneColour(settings),
        "fish" => Fish(settings),
        "two" => TwoColours(settings),
        _ => Exchange(settings),
    };

    /// <summary>Two arrows are laid, and Jonah goes right and down.</summary>
    static SceneObject LayArrows(HJ2_LevelSettings settings)
    {
        const float PiecesAt = -10, Size = 0.66f;
        Vector2 start = new(-318, -6), corner = new(-90, -6), goal = new(-90, -126);
        var view = new FigureView(Cast.Jonah) { Also = Strides.All };
        SceneObject jonah = new("Jonah", start, scale: 0.68f) { view, new Strides(view) };
        // The stretches use the same three points as the walk below, so path and walk can't drift
        // apart. The arrows Right and Down are written separately and must fit them.
        Leg[] legs = [new(start, corner), new(corner, goal)];
        // Each slot lies in the middle of its stretch, at (-204, -6) and (-90, -66), as in the
        // level, and is a tenth larger in scale than the arrows.
        SceneObject[] slots = [.. legs.Select(leg => new Prop(Pictures.EmptySlot(settings.ColorType), leg.Middle, Size * 1.1f))];
        Piece[] pieces = [new(Way.Right, settings.ColorType), new(Way.Down, settings.ColorType)];
        SceneObject[] arrows = [.. pieces.Select((piece, i) => new Prop(Pictures.Of(piece), at: (110 + i * 180, PiecesAt), scale: Size))];
        // Kept because dragging moves the arrows away from here.
        Vector2[] homes = [.. arrows.Select(arrow => arrow.Position)];
        return TutorialPage.Window(Floor(), new SceneObject("Path") { legs }, new SceneObject("Slots") { slots },
            new SceneObject("Arrows") { arrows }, jonah, new GuidedHand(Play));

        IEnumerator<Wait> Play(GuidedHand hand)
        {
            jonah.Position = start;
            for (int i = 0; i < arrows.Length; i++) arrows[i].Position = homes[i];
            for (int i = 0; i < arrows.Length; i++)
            {
                // The stretch shines only while its arrow is on the way, which ties the arrow to
                // the place it is meant for.
                legs[i].IsNext = true;
                yield return hand.Drag(arrows[i], slots[i]);
                legs[i].IsNext = false;
            }
            // Starts only when both arrows lie, as in the level, where the whole row is laid
            // before he goes.
            foreach (Vector2 place in new[] { corner, goal }) yield return jonah.SlideTo(place, 0.9f, Ease.Linear).InRealTime();
            yield return Wait.RealSeconds(1);
        }
    }

    /// <summary>The blue button brings others.</summary>
    static SceneObject Exchange(HJ2_LevelSettings settings)
    {
        SceneObject button = new("Button", at: (-260, 0)) { new Prop(SignButton.Look(Pictures.DrawNewArrows, Lake, radius: 66)) };
        // A level may have no second colour. Then its own colour stands in, so that the page can
        // still be drawn, and the old row looks no different in colour.
        string other = settings.OtherColor ?? settings.ColorType;
        // With a second colour, no old piece has the level's colour, and two of the three new ones
        // do.
        Piece[] before = [new(Way.Up, other), new(Way.Left, other), new(Way.Down, other)],
            after = [new(Way.Right, settings.ColorType), new(Way.Down, other), new(Way.Up, settings.ColorType)];
        Image[] looks = [.. before.Select(piece => new Image(Pictures.Of(piece)))];
        SceneObject[] market = [.. looks.Select((look, i) => new SceneObject("Piece", at: (-40 + i * 150, 0), scale: 1.1f) { look })];
        return TutorialPage.Window(Floor(), button, new SceneObject("Market") { market }, new GuidedHand(Play));

        IEnumerator<Wait> Play(GuidedHand hand)
        {
            Show(before);
            yield return Wait.RealSeconds(0.6f);
            // Show(after) runs as the action of the tap, so the pieces change with the button and
            // not after a guessed delay.
            yield return hand.Tap(button, () => Show(after));
            yield return Wait.RealSeconds(1.4f);
        }

        void Show(Piece[] pieces)
        {
            for (int i = 0; i < looks.Length; i++) looks[i].Picture = Pictures.Of(pieces[i]);
        }
    }

    /// <summary>
    /// Two arrows of different ways are both right and only the colour makes the third wrong, so it
    /// can't be read as a rule about direction. It needs settings with a second colour.
    /// </summary>
    static SceneObject OneColour(HJ2_LevelSettings settings) => TutorialPage.Window(Floor(),
        Judged(new(Way.Up, settings.ColorType), -240, isRight: true),
        Judged(new(Way.Right, settings.ColorType), 0, isRight: true),
        Judged(new(Way.Right, settings.OtherColor!), 240, isRight: false));

    /// <summary>Jonah has become a fish, and an arrow lets him swim back.</summary>
    static SceneObject Fish(HJ2_LevelSettings settings)
    {
        // He swims from x 250 to -250, which is what the Left arrow says; turning the way round
        // means changing the arrow and the flip too.
        Vector2 start = new(250, -30), goal = new(-250, -30);
        var leg = new Leg(start, goal);
        SceneObject jonah = new("Jonah", start, scale: 0.86f) { new Image(Pictures.JonahFish) { Flip = true } },
            slot = new Prop(Pictures.EmptySlot(settings.ColorType), leg.Middle, 0.9f),
            arrow = new Prop(Pictures.Of(new(Way.Left, settings.ColorType)), scale: 0.8f);
        return TutorialPage.Window(new Prop(Ground.All[HJ2_LevelSettings.Sea], at: (-100, -80)), leg, slot, arrow, jonah, new GuidedHand(Play));

        IEnumerator<Wait> Play(GuidedHand hand)
        {
            (jonah.Position, arrow.Position) = (start, leg.Middle + new Vector2(0, 96));
            // The arrow starts 96 above the slot, at (0, 66), and is laid before he moves.
            yield return hand.Drag(arrow, slot);
            // Hides the hand while he swims, so that it doesn't seem to pull him.
            hand.Alpha = 0;
            yield return jonah.SlideTo(goal, 1.4f, Ease.InOutSine).InRealTime();
            yield return Wait.RealSeconds(1);
        }
    }

    /// <summary>A piece with half of the right colour is right too.</summary>
    static SceneObject TwoColours(HJ2_LevelSettings settings) => TutorialPage.Window(Floor(),
        Judged(new(Way.Right, settings.ColorType), -240, isRight: true),
        Judged(new(Way.Right, settings.OtherColor!, settings.ColorType), 0, isRight: true),
        Judged(new(Way.Right, settings.OtherColor!), 240, isRight: false));

    /// <summary>With a tick, or a cross.</summary>
    static SceneObject Judged(Piece piece, float x, bool isRight) => new("Judged", at: (x, 0))
    {
        new Prop(Pictures.Of(piece), scale: 1.3f), new Prop(isRight ? Ui.Right : Ui.Wrong, at: (70, -62), scale: 1.3f) { new PopIn(0.8f) },
    };

    static SceneObject Floor() => new Prop(floor);

    /// <summary>
    /// Drawn once for the class and shared, while Floor makes a new object for each page.
    /// </summary>
    static readonly Picture floor = Pen.Draw(pen => pen.Gradient(Shape.Box(-390, -140, 780, 280, 0), -140, 140, Mix(Rose, Milk, 0.5f), Mix(Linen, Rose, 0.3f)));
}
