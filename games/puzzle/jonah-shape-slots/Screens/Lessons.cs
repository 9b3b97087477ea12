namespace Kelmo.Games.JonasFormas;

/// <summary>Help in the middle of a level, to which a cross leads back. Opened again, they begin at the first one.</summary>
sealed class Lessons : SceneObject
{
    readonly SceneObject[] pages;
    readonly SceneObject back;
    readonly Action close;
    int shown;

    public Lessons((string Text, Func<SceneObject> Picture)[] pages, Action close) : base("Lessons")
    {
        this.close = close;
        TutorialPage[] all = [.. pages.Select(page => new TutorialPage(Texts.Get(page.Text), Next, say: null, page.Picture()))];
        foreach (TutorialPage page in all) page.LeadBack(close);
        Add(this.pages = all);
        Add(back = new SceneObject("Back", at: (-370, -262)) { new RoundButton(Icon.Back, Lake, () => Turn(shown - 1)) { Key = Key.Left } });
        Add(new WhenShown(() => Turn(0)));
    }

    /// <summary>First what this level asks for: which arrows count.</summary>
    public static (string Text, Func<SceneObject> Picture)[] Help(HJ2_LevelSettings settings) =>
        [.. settings.OtherColor is string other ? [Colour(settings, other)] : Array.Empty<(string, Func<SceneObject>)>(), .. settings.TwoColoured ? [Two(settings)] : Array.Empty<(string, Func<SceneObject>)>(), Lay(settings), Market(settings)];

    static (string Text, Func<SceneObject> Picture) Colour(HJ2_LevelSettings settings, string other) => ($"only.{settings.ColorType}", () => TutorialPage.Window(Floor(),
        Judged(new(Way.Up, settings.ColorType), -240, isRight: true), Judged(new(Way.Right, settings.ColorType), 0, isRight: true), Judged(new(Way.Right, other), 240, isRight: false)));

    static (string Text, Func<SceneObject> Picture) Two(HJ2_LevelSettings settings) => ("two", () => TwoColours(settings));

    static (string Text, Func<SceneObject> Picture) Lay(HJ2_LevelSettings settings) => ("lay", () => LayArrows(settings));

    static (string Text, Func<SceneObject> Picture) Market(HJ2_LevelSettings settings) => ("market", () => Exchange(settings));

    void Next()
    {
        if (shown + 1 < pages.Length) Turn(shown + 1);
        else close();
    }

    void Turn(int page)
    {
        shown = page;
        back.Active = page > 0;
        for (int i = 0; i < pages.Length; i++) pages[i].Active = i == page;
    }

    /// <summary>Two arrows are laid, and Jonah goes right and down.</summary>
    static SceneObject LayArrows(HJ2_LevelSettings settings)
    {
        const float PiecesAt = -10, Size = 0.66f;
        Vector2 start = new(-318, -6), corner = new(-90, -6), goal = new(-90, -126);
        var view = new FigureView(Cast.Jonah) { Also = Strides.All };
        SceneObject jonah = new("Jonah", start, scale: 0.68f) { view, new Strides(view) };
        Leg[] legs = [new(start, corner), new(corner, goal)];
        SceneObject[] slots = [.. legs.Select(leg => new Prop(Pictures.EmptySlot(settings.ColorType), leg.Middle, Size * 1.1f))];
        Piece[] pieces = [new(Way.Right, settings.ColorType), new(Way.Down, settings.ColorType)];
        SceneObject[] arrows = [.. pieces.Select((piece, i) => new Prop(Pictures.Of(piece), at: (70 + i * 240, PiecesAt), scale: Size))];
        Vector2[] homes = [.. arrows.Select(arrow => arrow.Position)];
        return TutorialPage.Window(Floor(), new SceneObject("Path") { legs }, new SceneObject("Slots") { slots },
            new SceneObject("Arrows") { arrows }, jonah, new GuidedHand(Play));

        IEnumerator<Wait> Play(GuidedHand hand)
        {
            jonah.Position = start;
            for (int i = 0; i < arrows.Length; i++) arrows[i].Position = homes[i];
            for (int i = 0; i < arrows.Length; i++)
            {
                legs[i].IsNext = true;
                yield return hand.Drag(arrows[i], slots[i]);
                legs[i].IsNext = false;
            }
            foreach (Vector2 place in new[] { corner, goal }) yield return jonah.SlideTo(place, 0.9f, Ease.Linear).InRealTime();
            yield return Wait.RealSeconds(1);
        }
    }

    /// <summary>The blue button brings others.</summary>
    static SceneObject Exchange(HJ2_LevelSettings settings)
    {
        SceneObject button = new("Button", at: (-260, 0)) { new Prop(SignButton.Look(Pictures.DrawNewArrows, Lake, radius: 66)) };
        string other = settings.OtherColor ?? settings.ColorType;
        Piece[] before = [new(Way.Up, other), new(Way.Left, other), new(Way.Down, other)], after = [new(Way.Right, settings.ColorType), new(Way.Down, other), new(Way.Up, settings.ColorType)];
        Image[] looks = [.. before.Select(piece => new Image(Pictures.Of(piece)))];
        SceneObject[] market = [.. looks.Select((look, i) => new SceneObject("Piece", at: (-40 + i * 150, 0), scale: 1.1f) { look })];
        return TutorialPage.Window(Floor(), button, new SceneObject("Market") { market }, new GuidedHand(Play));

        IEnumerator<Wait> Play(GuidedHand hand)
        {
            Show(before);
            yield return Wait.RealSeconds(0.6f);
            yield return hand.Tap(button, () => Show(after));
            yield return Wait.RealSeconds(1.4f);
        }

        void Show(Piece[] pieces)
        {
            for (int i = 0; i < looks.Length; i++) looks[i].Picture = Pictures.Of(pieces[i]);
        }
    }

    /// <summary>A piece with half of the right colour is right too.</summary>
    static SceneObject TwoColours(HJ2_LevelSettings settings) => TutorialPage.Window(Floor(),
        Judged(new(Way.Right, settings.ColorType), -240, isRight: true), Judged(new(Way.Right, settings.OtherColor!, settings.ColorType), 0, isRight: true), Judged(new(Way.Right, settings.OtherColor!), 240, isRight: false));

    /// <summary>With a tick, or a cross.</summary>
    static SceneObject Judged(Piece piece, float x, bool isRight) => new("Judged", at: (x, 0))
    {
        new Prop(Pictures.Of(piece), scale: 1.3f), new Prop(isRight ? Ui.Right : Ui.Wrong, at: (70, -62), scale: 1.3f) { new PopIn(0.8f) },
    };

    static SceneObject Floor() => new Prop(floor);

    static readonly Picture floor = Pen.Draw(pen => pen.Gradient(Shape.Box(-390, -140, 780, 280, 0), -140, 140, Mix(Rose, Milk, 0.5f), Mix(Linen, Rose, 0.3f)));
}
