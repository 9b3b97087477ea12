/*
 * Builds the turns behind the wheel's fields. OfWeek picks and orders six kinds, each with a sign
 * and a method that builds its scene when the field is played. Those methods draw their contents
 * from the ThemeBook, make the mini game with its pieces and texts, and hand all of it to Turn,
 * which adds the stage, the task and the help for the idle. Option and Card make what can be
 * tapped or carried. The right one is marked by a flag, a name or a target, not by its position,
 * so it may be shuffled freely.
 */
namespace Kelmo.Games.GiraGira;

/// <summary>What is behind a field of the wheel: its sign, and the turn itself, which gets a name.</summary>
sealed record TurnKind(Picture Sign, Func<string, SceneObject> Build);

/// <summary>
/// Makes the turns of a week out of what its theme knows: questions, things, scenes of the film. Each time others are drawn by lot.
/// </summary>
sealed class Turns(ThemeBook book, Theatre theatre)
{
    /// <summary>
    /// The first AlwaysThere kinds in the list of OfWeek are offered in each week; one of the
    /// others is left out.
    /// </summary>
    const int Fields = 6, AlwaysThere = 3, QuestionsInTurn = 3, LongestWord = 9;

    /// <summary>The height on which those stand who can be chosen.</summary>
    const float Podium = -168;

    static readonly AudioClip pick = Sounds.Effect("pop");

    int sets;

    /// <summary>
    /// Read whenever a turn is built, not when the wheel is, so it follows the age at that moment.
    /// </summary>
    static bool IsOlder => AppController.USER_AGE >= 4;

    static int Choices => IsOlder ? 4 : 3;

    /// <summary>Six of the seven kinds, in another order and without another one in each week.</summary>
    public IReadOnlyList<TurnKind> OfWeek()
    {
        // The order matters: the first three are the ones that can't be removed, and the tests
        // count on which week lacks which kind.
        List<TurnKind> kinds = [new(Signs.Questions, Questions), new(Signs.Picture, FindPicture), new(Signs.Shadow, FindShadow), new(Signs.Letters, Spell), new(Signs.Sequence, PutInOrder), new(Signs.Scene, FindScene), new(Signs.Fits, FitIn)];
        int week = (int)book.Theme.Theme;
        // 7 - 3 = 4 kinds take turns in being left out: week 24 removes index 3, the letters, and
        // week 27 index 6, the fitting.
        kinds.RemoveAt(AlwaysThere + week % (kinds.Count - AlwaysThere));
        // Steps of five around six places reach each kind once, as 5 and 6 share no divisor. Week
        // 24 gives the indices 0, 5, 4, 3, 2, 1, week 27 gives 3, 2, 1, 0, 5, 4.
        return [.. Enumerable.Range(0, Fields).Select(i => kinds[(i * 5 + week) % Fields])];
    }

    SceneObject Questions(string name)
    {
        // The same label goes to the game, which has the questions to write, and to the board,
        // which shows it.
        var words = new Label("", Ui.Reading(760, 36) with { Height = 96 });
        var game = new MiniGamePerguntas
        {
            question = Draw(book.QuestionsFor(AppController.USER_AGE), QuestionsInTurn), txtQuestion = words,
            introTextLocalized = Texts.Get("questions"), finalTextLocalized = "", GameSceneName = name,
        };
        return Turn(name, game, Board(new Panel(860, 136), words, game.SayAgain), IdleHelp.HowToChoose(game.Answers.Cards, () => game.Answers.IsOpen));
    }

    /// <summary>A question for small children, whose answers are pictures: here without their words.</summary>
    SceneObject FindPicture(string name)
    {
        // Asks for questions for the age of one, however old the child is, because this turn needs
        // answers with pictures. There must be at least one such question.
        Question question = Draw(book.QuestionsFor(1), 1)[0];
        var game = new MiniGameClickToSelect { introTextLocalized = question.Ask.Now, finalTextLocalized = "", GameSceneName = name };
        // A copy, so that shuffling leaves the book's own order alone.
        List<Answer> answers = [.. question.Answers];
        answers.Shuffle();
        // Centred around the middle: three answers stand at -330, 0 and 330. The height given here
        // is replaced, since onFoot puts them on the podium.
        SceneObject[] options = [.. answers.Select((it, i) => Option(it.Picture!, new((i - (answers.Count - 1) / 2f) * 330, 0), 250, it == question.Right, game.OnGameClicked, onFoot: true))];
        return Turn(name, game, Task(game), IdleHelp.HowToChoose(options, () => game.IsPlaying), [.. options.Select((it, i) => new Prop(Signs.Podium(answers[i].Text.Now), at: (it.X, Podium))), .. options]);
    }

    SceneObject FindShadow(string name)
    {
        List<Thing> things = AlikeThings();
        // AlikeThings puts the right one first, so it must be taken before the shuffle.
        Thing right = things[0];
        things.Shuffle();
        var game = new MiniGameQualASombra { introTextLocalized = Texts.Get("shadow"), finalTextLocalized = right.Sentence.Now, FinalSign = Ui.Centred(right.Picture, 108), GameSceneName = name };
        // The shadows share 700 units to the right of the lit thing. Four get 175 each, stand at
        // -92.5, 82.5, 257.5 and 432.5, and are 141 in size, so that a gap remains.
        float wide = 700f / things.Count;
        SceneObject[] shadows = [.. things.Select((it, i) => Option(Ui.Silhouette(it.Picture, Mix(Cocoa, Night, 0.4f)), new(170 + (i - (things.Count - 1) / 2f) * wide, -58), wide - 34, it == right, game.OnOptionSelected))];
        return Turn(name, game, Task(game), IdleHelp.HowToChoose(shadows, () => game.IsPlaying),
            [new Prop(Signs.Cloth, at: (170, -52)), new Prop(Signs.Spot, at: (-400, -60)), new Prop(Ui.Centred(right.Picture, 240), at: (-400, -50), name: "In the light"), .. shadows]);
    }

    SceneObject Spell(string name)
    {
        // Only words of three to nine letters, without spaces or hyphens, can be laid in boxes. If
        // the theme has none, its shortest word is taken, whatever is in it.
        Thing[] short_ = [.. book.Things.Where(it => it.Word.Now.Length is >= 3 and <= LongestWord && it.Word.Now.All(char.IsLetter))];
        Thing thing = Draw(short_.Length > 0 ? short_ : [book.Things.MinBy(it => it.Word.Now.Length)!], 1)[0];
        var word = new LetterRow(thing.Word.Now, at: (150, 60), width: 780);
        SceneObject letters = word.Letters(extra: IsOlder ? 2 : 0, at: (0, -150), width: 1000, height: 150);
        var drag = new DragDropController(letters.Children);
        // The points are the boxes, not the letters, so the two extra ones for older children
        // needn't be placed to win.
        var game = new MiniGameLigueAsLetras { m_dragDropController = drag, TotalPoints = word.Boxes.Count, introTextLocalized = Texts.Get("letters"), finalTextLocalized = thing.Sentence.Now, FinalSign = Ui.Centred(thing.Picture, 108), GameSceneName = name };
        return Turn(name, game, Task(game), IdleHelp.HowToDrag(letters.Children, word.Children, () => game.IsPlaying),
            new SceneObject("Drag") { drag }, new Prop(Signs.Spot, at: (-430, 40)), new Prop(Ui.Centred(thing.Picture, 220), at: (-430, 60)), word, letters);
    }

    SceneObject PutInOrder(string name)
    {
        int count = Choices, scenes = book.Film.Scenes.Count;
        float wide = 1140f / count, width = wide - 18, height = MathF.Min(166, width / 2.1f);
        // Spreads the pictures from the first scene to the last: of ten scenes, four cards show 0,
        // 3, 6 and 9, and three cards show 0, 4 and 9, as the division drops the rest.
        Picture[] stills = [.. Enumerable.Range(0, count).Select(i => Ui.Framed(book.Still(i * (scenes - 1) / (count - 1)), width, height, Milk))];
        Vector2 At(int i, float y) => new((i - (count - 1) / 2f) * wide, y);
        // A place takes a card by its name alone, so these names must match those given to the
        // cards below.
        SceneObject[] places = [.. stills.Select((_, i) => new SceneObject($"Place {i + 1}", at: At(i, 102)) { new DropPlace(it => it.Name == $"Scene {i + 1}"), new Image(Signs.Place(width, height, $"{i + 1}")) })];
        int[] order = [.. Enumerable.Range(0, count)];
        // Shuffles again if the story already lies in order, or there would be nothing to do.
        do order.Shuffle(); while (order.SequenceEqual(Enumerable.Range(0, count)));
        // The name holds the scene's number in the story, the position only its place in the
        // shuffled row.
        SceneObject[] cards = [.. order.Select((scene, i) => Card($"Scene {scene + 1}", stills[scene], At(i, -106), places))];
        var drag = new DragDropController(cards);
        var game = new MiniGameSequencia { m_dragDropController = drag, TotalPoints = count, introTextLocalized = Texts.Get("sequence"), finalTextLocalized = book.Film.TakeHome.Now, FinalSign = Ui.Centred(stills[^1], 118), GameSceneName = name };
        return Turn(name, game, Task(game), IdleHelp.HowToDrag(cards, places, () => game.IsPlaying), [new SceneObject("Drag") { drag }, .. places, .. cards]);
    }

    /// <summary>The narrator's words belong to one of several scenes.</summary>
    SceneObject FindScene(string name)
    {
        const float Width = 356, Height = 168;
        // Moments are numbered before the silent ones are dropped, so the number still leads to
        // the right still of the film.
        var told = book.Film.Scenes.SelectMany((scene, number) => scene.Moments.Select((moment, i) => (Scene: number, Moment: i + 1, moment.Words))).Where(it => it.Words is not null).ToArray();
        // The other two come from different scenes, one moment from each. Two pictures of the same
        // scene could both seem right.
        var first = told.GetRandomItem();
        (int Scene, int Moment, Term? Words)[] others = Draw([.. told.Where(it => it.Scene != first.Scene).DistinctBy(it => it.Scene)], 2);
        var place = new SceneObject("Place", at: (0, 86)) { new DropPlace(it => it.Name == "Right scene"), new Image(Signs.Place(Width, Height, "?")) };
        List<(int Scene, int Moment, Term? Words)> all = [first, .. others];
        all.Shuffle();
        // The cards stand at -376, 0 and 376, which reckons with three of them.
        SceneObject[] cards = [.. all.Select((it, i) => Card(it == first ? "Right scene" : "Scene", Ui.Framed(book.Still(it.Scene, it.Moment), Width, Height, Milk), new((i - 1) * 376, -122), [place]))];
        var drag = new DragDropControllerTwo(cards);
        var game = new MiniGameQualAImagem { dragDropControllerTwo = drag, introTextLocalized = string.Format(Texts.Get("scene"), first.Words!.Now), finalTextLocalized = "", GameSceneName = name };
        return Turn(name, game, Task(game), IdleHelp.HowToDrag(cards, [place], () => game.IsPlaying), [new SceneObject("Drag") { drag }, place, .. cards]);
    }

    SceneObject FitIn(string name)
    {
        List<Thing> things = AlikeThings();
        Thing right = things[0];
        // Place and right piece share this picture, so their outlines match exactly.
        Picture wanted = Ui.Centred(right.Picture, 210);
        var place = new ShapePlace(wanted, at: (0, 88));
        things.Shuffle();
        // The pieces lie there at 0.8 of their size, and 1 / 0.8 = 1.25 undoes that, which makes
        // the carried piece as large as its place.
        SceneObject[] pieces = [.. things.Select((it, i) => new SceneObject(it == right ? "Right thing" : "Thing", at: ((i - (things.Count - 1) / 2f) * (860f / things.Count), -142), scale: 0.8f)
        {
            new Image(it == right ? wanted : Ui.Centred(it.Picture, 210)) { Touchable = true }, new DragPiece { targets = [place], size = 1 / 0.8f },
        })];
        var drag = new DragDropControllerTwo(pieces);
        var game = new MiniGameQualEncaixa { dragDropControllerTwo = drag, introTextLocalized = Texts.Get("fits"), finalTextLocalized = right.Sentence.Now, FinalSign = Ui.Centred(right.Picture, 108), GameSceneName = name };
        return Turn(name, game, Task(game), IdleHelp.HowToDrag(pieces, [place], () => game.IsPlaying), [new SceneObject("Drag") { drag }, new Prop(Signs.Spot, at: (0, 60), scale: 1.1f), place, .. pieces]);
    }

    /// <summary>Some things by lot. For older children they look alike, so that the shape must be looked at closely.</summary>
    List<Thing> AlikeThings()
    {
        static float Slimness(Thing it) => it.Picture.Bounds.Width / it.Picture.Bounds.Height;
        Thing right = book.Things[Chance.Whole(0, book.Things.Count)];
        Thing[] others = [.. book.Things.Where(it => it != right)];
        // Keeps the five whose width to height comes closest and draws three of them, so the same
        // thing doesn't always bring the same company. Beside a thing of slimness 2, one of 1.8
        // goes before one of 0.5.
        if (IsOlder) others = [.. others.OrderBy(it => MathF.Abs(Slimness(it) - Slimness(right))).Take(Choices + 1)];
        // The right one must stay first, because the callers take it from there. Younger children
        // get two others out of all things.
        return [right, .. Draw(others, Choices - 1)];
    }

    static T[] Draw<T>(IReadOnlyList<T> from, int count)
    {
        // Shuffles a copy, so the book stays as it is and nothing is drawn twice. A short list
        // gives fewer than asked for, an empty one nothing, so whoever takes [0] needs at least
        // one.
        List<T> all = [.. from];
        all.Shuffle();
        return [.. all.Take(count)];
    }

    /// <summary>
    /// The name must be the one the game got as GameSceneName; each builder passes the same to
    /// both.
    /// </summary>
    SceneObject Turn(string name, MiniGameBase game, SceneObject task, IdleHelp help, params IEnumerable<SceneObject> things) => new Canvas(name, order: ShowScene.TurnOrder)
    {
        theatre.Stage(++sets), new SceneObject("On stage") { game, things }, task, new SceneObject("Help", order: 5) { help },
    };

    /// <summary>The task stays there to be read and heard again.</summary>
    static SceneObject Task(MiniGameBase game) => Board(new Panel(860, 90, text: game.introTextLocalized, foot: 30), null, () => GameManager.Instance.m_textModal.SayAgain());

    /// <summary>
    /// Without words, an inactive object with an empty label takes their place, so each board has
    /// the same three parts. The ear has no tap sound of its own, as it is there to speak.
    /// </summary>
    static SceneObject Board(Panel panel, Label? words, Action say) => new("Task", at: (20, 262))
    {
        new SceneObject("Board") { panel },
        new SceneObject("Words", active: words is not null) { words ?? new Label("", Ui.Reading(10)) },
        new SceneObject("Say again", at: (-486, 0)) { new RoundButton(Icon.Sound, Plum, say, radius: 44) { Sound = null } },
    };

    static SceneObject Option(Picture picture, Vector2 at, float size, bool isRight, Action<ClickItem> choose, bool onFoot = false)
    {
        Picture shown = Ui.Centred(picture, size);
        // Bottom is how far the centred picture reaches below its middle. With 125 the middle goes
        // to -168 + 125 = -43, and the feet stand on the podium at -168.
        if (onFoot) at.Y = Podium + shown.Bounds.Bottom;
        var item = new ClickItem { IsCorrect = isRight };
        return new SceneObject("Option", at) { item, new Tap(() => { pick.Play(); choose(item); }), new Image(shown) { Touchable = true } };
    }

    /// <summary>
    /// The piece may be let go over any of these places; which of them accepts it is decided by the
    /// DropPlace, which looks at the name.
    /// </summary>
    static SceneObject Card(string name, Picture picture, Vector2 at, IReadOnlyList<SceneObject> places) =>
        new(name, at) { new Image(picture) { Touchable = true }, new DragPiece { targets = places } };
}
