namespace Kelmo.Games.GiraGira;

/// <summary>What is behind a field of the wheel: its sign, an example of what is done, and the turn itself, which gets a name.</summary>
sealed record TurnKind(Picture Sign, Func<SceneObject> Example, Func<string, SceneObject> Build);

/// <summary>
/// Makes the turns of a week out of what its theme knows: questions, things, scenes of the film. Each time others are drawn by lot.
/// </summary>
sealed partial class Turns(ThemeBook book, Theatre theatre)
{
    const int Fields = 6, AlwaysThere = 3;

    readonly HashSet<object> known = [];

    static bool IsOlder => AppController.USER_AGE >= 4;

    static int Choices => IsOlder ? 4 : 3;

    /// <summary>Six of the seven kinds, in another order and without another one in each week.</summary>
    public IReadOnlyList<TurnKind> OfWeek()
    {
        List<TurnKind> kinds =
        [
            new(Signs.Questions, Examples.Question, AskQuestions),
            new(Signs.Picture, Examples.Question, FindPicture),
            new(Signs.Shadow, Examples.Shadow, FindShadow),
            new(Signs.Letters, Examples.Letters, Spell),
            new(Signs.Sequence, Examples.Sequence, PutInOrder),
            new(Signs.Scene, Examples.Scene, FindScene),
            new(Signs.Fits, Examples.Fits, FitIn),
        ];
        int week = (int)book.Theme.Theme;
        kinds.RemoveAt(AlwaysThere + week % (kinds.Count - AlwaysThere));
        return [.. Enumerable.Range(0, Fields).Select(i => kinds[(i * 5 + week) % Fields])];
    }

    /// <summary>
    /// Some things by lot, the first of which is wanted. For older children they are alike, but nobody has to tell things apart whose
    /// shapes are nearly the same.
    /// </summary>
    List<Thing> ThingsToTellApart()
    {
        const float TooAlike = 0.77f;
        Thing wanted = DrawNew(book.Things);
        var outline = new Outline(wanted.Picture);
        var others = book.Things.Where(it => it != wanted)
            .Select(it => (Thing: it, Likeness: new Outline(it.Picture).Likeness(outline))).Where(it => it.Likeness < TooAlike);
        if (IsOlder) others = others.OrderByDescending(it => it.Likeness).Take(Choices + 1);
        return [wanted, .. Draw(others, Choices - 1).Select(it => it.Thing)];
    }

    /// <summary>One that no turn of this show was about.</summary>
    T DrawNew<T>(IEnumerable<T> from) where T : class
    {
        List<T> all = Mixed(from);
        T drawn = all.Find(it => !known.Contains(it)) ?? all[0];
        known.Add(drawn);
        return drawn;
    }

    static T[] Draw<T>(IEnumerable<T> from, int count) => [.. Mixed(from).Take(count)];

    static List<T> Mixed<T>(IEnumerable<T> from)
    {
        List<T> all = [.. from];
        all.Shuffle();
        return all;
    }

    /// <summary>The place of one of several that stand in a row around the middle.</summary>
    static float Column(int number, int count, float wide) => (number - (count - 1) / 2f) * wide;

    SceneObject Turn(MiniGameBase game, SceneObject task, IdleHelp help, params IEnumerable<SceneObject> things) =>
        new Canvas(game.GameSceneName, order: ShowScene.TurnOrder)
        {
            theatre.Stage(), new SceneObject("On stage") { game, things }, task, new SceneObject("Help", order: 5) { help },
        };

    /// <summary>The task stays there to be read and heard again, with its sign from the wheel.</summary>
    static SceneObject Task(MiniGameBase game, Picture sign)
    {
        SceneObject board = Board(new Panel(860, 90, text: game.introTextLocalized, foot: 30), SayAgain);
        board.Add(new Prop(sign, at: (-366, 0), scale: 0.86f));
        return board;
    }

    static void SayAgain() => GameManager.Instance.m_textModal.SayAgain();

    static SceneObject Board(Panel panel, Action say) => new("Task", at: (20, 262))
    {
        panel, new SceneObject("Say again", at: (-486, 0)) { new RoundButton(Icon.Sound, Plum, say, radius: 44) { Sound = null } },
    };
}
