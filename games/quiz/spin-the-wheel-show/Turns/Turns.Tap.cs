/*
 * Builds the turns that are decided by a tap: a few questions in a row, one question answered by
 * pictures, and a thing to be matched with its shadow. Each method draws what the turn is about
 * with DrawNew, so that the show doesn't repeat itself while anything new is left, makes a mini
 * game, and hands game, board, help and props to Turn, which puts them on a canvas. The two turns
 * with pictures make their choices through Option and their help through Choosing, which finds the
 * right one by its name.
 */
namespace Kelmo.Games.GiraGira;

// Turns in which something is chosen by a tap.
sealed partial class Turns
{
    const int QuestionsInTurn = 3;

    /// <summary>The height on which those stand who can be chosen.</summary>
    const float Podium = -168;

    /// <summary>
    /// Each question goes through DrawNew by itself, so the three differ as long as the book has
    /// three that aren't known yet; after that they may come again.
    /// </summary>
    SceneObject AskQuestions(string name)
    {
        var words = new AskedWords(Ui.Reading(790, 36) with { Height = 96 }, size: 100);
        var game = new MiniGamePerguntas
        {
            question = [.. Enumerable.Range(0, QuestionsInTurn).Select(_ => DrawNew(book.QuestionsFor(AppController.USER_AGE)))], txtQuestion = words,
            introTextLocalized = Texts.Get("questions"), finalTextLocalized = "", GameSceneName = name,
        };
        SceneObject board = Board(new Panel(860, 136), game.SayAgain);
        board.Add(new SceneObject("Words") { words });
        return Turn(game, board, IdleHelp.HowToChoose(game.Answers.Shown, () => game.Answers.IsOpen, right: () => game.Answers.Right));
    }

    /// <summary>A question for small children, whose answers are pictures.</summary>
    SceneObject FindPicture(string name)
    {
        // Asks for age 1, whatever USER_AGE is. The answers must have pictures, as they are used
        // below without a check.
        Question question = DrawNew(book.QuestionsFor(1));
        var game = new MiniGameClickToSelect { introTextLocalized = question.Ask.Now, finalTextLocalized = "", GameSceneName = name };
        var options = new List<SceneObject>();
        var podiums = new List<SceneObject>();
        foreach (Answer answer in Mixed(question.Answers))
        {
            // The number of options made so far is the index: three answers stand at -330, 0 and
            // 330. So exactly one option must be added in each pass.
            float x = Column(options.Count, question.Answers.Count, 330);
            Picture picture = Ui.Centred(answer.Picture!, 250);
            podiums.Add(new Prop(Signs.Podium(answer.Text.Now), at: (x, Podium)));
            // Lifts the picture by what lies below its centre, so its lower edge rests on the
            // podium: with a bottom of 125 it hangs at -168 + 125 = -43.
            options.Add(Option(picture, new(x, Podium + picture.Bounds.Bottom), answer == question.Right, game.OnGameClicked));
        }
        var words = new AskedWords(Ui.Reading(790, 40) with { Height = 92 }, size: 96);
        SceneObject board = Board(new Panel(860, 126), SayAgain);
        board.Add(new SceneObject("Words") { words, new WhenShown(() => words.Show(question, question.Ask.Now)) });
        return Turn(game, board, Choosing(options, game), [.. podiums, .. options]);
    }

    /// <summary>Something stands in the light, and several shadows are on a cloth.</summary>
    SceneObject FindShadow(string name)
    {
        const float Middle = 170, Room = 700, Apart = 34, High = 226;
        List<Thing> things = ThingsToTellApart();
        // ThingsToTellApart puts the wanted one first. Mixed shuffles a copy, so the order here
        // stays as it is.
        Thing wanted = things[0];
        // Four things get 175 each, and a shadow may fill 141 of it, the rest being the gap.
        float wide = Room / things.Count;
        var game = new MiniGameQualASombra
        {
            introTextLocalized = Texts.Get("shadow"), finalTextLocalized = wanted.Sentence.Now, FinalSign = wanted.Picture, GameSceneName = name,
        };
        SceneObject[] shadows = [.. Mixed(things).Select((it, i) =>
        {
            Picture shadow = Filling(Ui.Silhouette(it.Picture, Signs.Ink), wide - Apart, High);
            return Option(shadow, new(Middle + Column(i, things.Count, wide), -58), it == wanted, game.OnOptionSelected);
        })];
        // The cloth comes before the shadows, so that they lie on it and not behind it.
        return Turn(game, Task(game, Signs.Shadow), Choosing(shadows, game),
        [
            new Prop(Signs.Cloth, at: (Middle, -52)),
            new Prop(Signs.Spot, at: (-400, -60)), new Prop(Ui.Centred(wanted.Picture, 240), at: (-400, -50)), .. shadows,
        ]);
    }

    /// <summary>
    /// Relies on the name that Option gives: without an option called "Right", First throws as soon
    /// as the help asks for it.
    /// </summary>
    static IdleHelp Choosing(IEnumerable<SceneObject> options, MiniGameBase game) =>
        IdleHelp.HowToChoose(options, () => game.IsPlaying, right: () => options.First(option => option.Name == "Right"));

    /// <summary>As large as both allow: people are narrow, and may be higher than a sheep.</summary>
    static Picture Filling(Picture picture, float width, float height)
    {
        SkiaSharp.SKRect drawn = picture.Bounds;
        // The smaller factor keeps both limits, and the longer side turns it into one size. A
        // figure of 100 by 200 in 141 by 226 gets min(1.41, 1.13) * 200 = 226.
        return Ui.Centred(picture, MathF.Min(width / drawn.Width, height / drawn.Height) * MathF.Max(drawn.Width, drawn.Height));
    }

    /// <summary>
    /// The item in the scene is the same one that a tap hands to the game, so IsCorrect is judged
    /// on what was touched.
    /// </summary>
    static SceneObject Option(Picture picture, Vector2 at, bool isRight, Action<ClickItem> choose)
    {
        var item = new ClickItem { IsCorrect = isRight };
        return new SceneObject(isRight ? "Right" : "Wrong", at) { item, new Tap(() => choose(item)), new Image(picture) { Touchable = true } };
    }
}
