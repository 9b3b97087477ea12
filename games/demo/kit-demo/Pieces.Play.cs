/*
 * Makes the contents of three cards: a quiz, pages that type themselves out, and a board with a
 * pair of balls. Each method creates its components first, links them through fields and
 * callbacks, and only then places them in scene objects, because the same instances are needed in
 * both roles. The quiz also puts its pictures into the shared content library, where the quiz data
 * refers to them by key.
 */
using Dravon.Mekto;
using Dravon.Mekto.Fx;
using Dravon.Mekto.Quiz;

namespace Kelmo.Games.KitDemo;

static partial class Pieces
{
    /// <summary>Which animal is it? The pictures are content, the answers stand in data.</summary>
    static SceneObject[] Quiz()
    {
        // The order of this array ties things together: answer i, its button text and its place on
        // the card all use the same index. The names must also match the default options in
        // WhichAnimal.
        string[] animals = ["lion", "sheep", "dove"];
        // The options start empty and are handed to the quiz manager; the buttons only call
        // CheckOption on them.
        QuizOption[] answers = [.. animals.Select(_ => new QuizOption())];
        Image card = new(), picture = new();
        FxFeedbackAudioSource right = new(), wrong = new();
        FxFeedbackAudioSourceLocalizer rightVoice = new() { feedback = right }, wrongVoice = new() { feedback = wrong };
        var quiz = new QuizLevelManager
        {
            rootQuizData = new QuizData { thenSections = [WhichAnimal(animals)] },
            background = card, target = picture, options = [.. answers],
            voiceOverSuccess = rightVoice, voiceOverFail = wrongVoice,
            OnQuestionWrong = () => wrong.Play(),
            OnQuizFinished = _ => Scenes.Load("Pieces"),
        };
        // Set after the quiz is made, because the lambda uses the quiz itself. Only a right answer
        // asks for the next question, 0.8 seconds later; a wrong one just plays its sound.
        quiz.OnQuestionCorrect = () =>
        {
            right.Play();
            quiz.DelayToNextQuestion(0.8f);
        };
        return
        [
            new SceneObject("Card", at: (-110, -24)) { card, new SceneObject("Picture", at: (0, -44), scale: 0.66f) { picture } },
            new SceneObject("Quiz") { quiz, right, wrong, rightVoice, wrongVoice },
            new SceneObject("Answers")
            {
                answers.Select((answer, i) => new SceneObject(animals[i], at: (84, 24 - i * 44))
                {
                    answer, new PillButton(Texts.Get(animals[i]), Denim, answer.CheckOption, height: 36, least: 150),
                }),
            },
        ];
    }

    /// <summary>
    /// The pictures are offered before the data that names them is returned. The background key
    /// "quiz-card" must be the same in both places, and the animal pictures are stored under "img-"
    /// and the animal's name.
    /// </summary>
    static QuizData WhichAnimal(string[] animals)
    {
        Offer("img-lion", pen => Animals.Lion.Draw(pen));
        Offer("img-sheep", pen => Animals.Sheep.Draw(pen));
        Offer("img-dove", pen => Animals.Dove.Draw(pen));
        Offer("quiz-card", pen => pen.Mark(Shape.Box(-66, -54, 132, 108, 14), Mix(Sky, Milk, 0.4f)));
        return new QuizData
        {
            questions = [.. animals.Select(animal => new QuizQuestion(animal, animal))],
            customData = [new("background", "quiz-card"), new("default-options", """["lion", "sheep", "dove"]""")],
        };
    }

    static void Offer(string key, Action<Pen> draw)
    {
        // The library outlives the scene, so on a second visit the key may already be there; then
        // nothing is added and the picture isn't drawn again.
        if (!LoadingManager.Library.Has<Picture>(key)) LoadingManager.Library.Add(key, Pen.Draw(draw));
    }

    static SceneObject[] Typing()
    {
        var pages = new Pages();
        // Kept as an array in the pager, and the same array is placed under its object below, so
        // the pager turns the very panels that are seen.
        pages.m_panels = [.. new[] { "page-1", "page-2" }.Select(term => new SceneObject(term, at: (0, 22))
        {
            new Label(Texts.Get(term), Ui.Reading(340, 24) with { Align = SkiaSharp.SKTextAlign.Left }), new AutoType { m_letterPause = 0.04f },
        })];
        return
        [
            new SceneObject("Pages") { pages, pages.m_panels },
            new SceneObject("Back", at: (-50, -60)) { new RoundButton(Icon.Left, Lake, pages.LastPanel, radius: 26) },
            new SceneObject("Next", at: (50, -60)) { new RoundButton(Icon.Right, Olive, pages.NextPanel, radius: 26) },
        ];
    }

    /// <summary>Two balls on a board of cells, pushed and turned as one.</summary>
    static SceneObject[] Board()
    {
        // One cell's side is shared by the grid, the drawing and the path between the balls, so
        // the three stay in step.
        const float Cell = 34;
        var grid = new ActorGrid { gridCell = (0, 0, Cell, Cell), columns = 7, rows = 3 };
        var pair = new ActorSet();
        // The path runs from the pair's middle to one cell below it, so two balls along it can
        // fill neighbouring cells.
        var way = new SplineContainer(new Spline([default, new(0, -Cell)], straight: true));
        SceneObject[] balls =
        [
            .. new[] { Coral, Olive }.Select(colour =>
            {
                // The piece joins the set before its object is made. The image is both shown and
                // given to the HueShifter, which turns the red drawing into the ball's colour.
                var ball = new ActorGridPiece();
                ball.AddToSet(pair);
                var image = new Image(Pen.Draw(pen => pen.Fill(Shape.Oval(0, 0, 14, 14), new SKColor(220, 40, 40), 3)));
                return new SceneObject("Ball")
                {
                    ball, image, new HueShifter { renderers = [image], startingColor = true, startingColorValue = colour }, new CircleCollider(6),
                };
            }),
        ];
        // Finds the cell nearest to the pair and asks for the one beside it. Rows count downwards:
        // from column 3, row 0, the Down button asks for column 3, row 1. The grid decides whether
        // the move is possible.
        void Push(int x, int y)
        {
            var (column, row) = grid.GetNearGridIndex(pair.Object.WorldPosition);
            grid.TryMoveToCell(pair, column + x, row + y);
        }
        return
        [
            new SceneObject("Board", at: (-165, 26))
            {
                grid, new Image(Pen.Draw(pen => DrawCells(pen, grid, Cell))), new SceneObject("Pair") { pair, way }, balls,
            },
            new SceneObject("Left", at: (108, 20)) { new RoundButton(Icon.Left, Lake, () => Push(-1, 0), radius: 24) },
            new SceneObject("Right", at: (160, 20)) { new RoundButton(Icon.Right, Lake, () => Push(1, 0), radius: 24) },
            new SceneObject("Down", at: (108, -42)) { new RoundButton(Icon.Down, Lake, () => Push(0, 1), radius: 24) },
            new SceneObject("Turn", at: (160, -42))
            {
                new RoundButton(Icon.Replay, Apricot, () => grid.TryRotateCellTowards(pair, antiClockwise: true), radius: 24),
            },
        ];
    }

    static void DrawCells(Pen pen, ActorGrid grid, float cell)
    {
        // Walks the cells row by row. In a grid of seven columns, i = 8 gives column 1, row 1, so
        // with a cell of 34 the box begins at 18 and is 32 wide, which leaves a gap of 2 between
        // neighbours.
        for (int i = 0; i < grid.columns * grid.rows; i++)
            pen.Mark(Shape.Box(i % grid.columns * cell - cell / 2 + 1, i / grid.columns * cell - cell / 2 + 1, cell - 2, cell - 2, 6), Mix(Linen, Mushroom, 0.25f));
    }

    /// <summary>
    /// Goes round instead of stopping: after the last page it takes the same step back as the Back
    /// button, which with two pages leads to the first. A third page would need more than one step.
    /// </summary>
    sealed class Pages : PageTurner
    {
        /// <summary>Begins anew.</summary>
        protected override void OnLastPanelDone()
        {
            m_loading = false;
            LastPanel();
        }
    }
}
