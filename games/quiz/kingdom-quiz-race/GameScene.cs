/*
 * Puts the race together: it makes the gate, Grumo's tower, the cards, the child's token and the
 * panels, and joins them through the dispatcher of the game manager. A token dragged or sent to a
 * card leads to the tick or the way back, and both report to ui.OnConfirmAnswer. RevealAnswer then
 * lets the child cheer or not, and Grumo answer with a box. The constructor makes the parts in the
 * order they need each other, and only after it may All hang them into the scene.
 */
using Dravon.Mekto.UI;
using Kelmo.Games.MaiorDoReino2.Events;

namespace Kelmo.Games.MaiorDoReino2;

/// <summary>
/// In the middle the child grows in the gate, up to the star. On the left is the question, below it three answers, on the right
/// Grumo on his boxes.
/// </summary>
sealed class GameScene
{
    /// <summary>
    /// Cards are placed by their middle, a card's width and a gap of 18 apart.
    /// </summary>
    const float Ground = -146, GrumoAt = 500, Apart = MRC2_AnswerHolder.Width + 18, FirstCard = -442, Cards = -250;

    /// <summary>The child's face waits beside the cards.</summary>
    static readonly Vector2 home = new(424, -262), yes = new(560, -262);

    static readonly Template stars = Bursts.Stars();

    readonly MRC2_GameManager game = new();
    readonly MRC2_PlayerInfo player = MRC2_GameManager.s_playerInfo;
    readonly BoxTower tower = new(at: (GrumoAt, Ground));
    readonly HeartRow hearts = TopRow.Hearts(5);
    readonly AskedScene words = new();
    readonly Gateway gate;
    readonly MRC2_GrowthManager growth;
    readonly MRC2_AnswerHolder[] answers;
    readonly SceneObject[] cards, paws = [Paw(GrumoAt - 36), Paw(GrumoAt + 36)];
    readonly DragPiece piece;
    readonly MRC2_DraggableItem face;
    readonly SceneObject token, confirm;
    readonly MRC2_UIManager ui;

    GameScene()
    {
        EventDispatcher events = game.Dispatcher;
        gate = new Gateway(player.Figure, at: (104, Ground));
        // The growth manager knows nothing of the gate: it reports a height, and this passes it
        // on.
        growth = new(events) { Grow = height => gate.Height = height };
        gate.Grower.Add(growth);
        answers = [new(events), new(events), new(events)];
        cards = [.. answers.Select(Card)];
        // The cards must exist by now, as they are the targets. IsOpen reads ui, which is set only
        // further down, so it has to stay a function that is asked later.
        piece = new() { targets = cards, canLeave = true, size = 0.66f, homeSeconds = 0.3f, takenSound = null, runs = () => IsOpen };
        face = new(events, piece, answers);
        token = new("Token", at: (home.X, home.Y)) { new Image(player.Token) { Touchable = true }, piece, face };
        confirm = Confirm();
        // Comes last, because it takes the finished cards, hearts and panels.
        ui = new(game, growth)
        {
            m_confirmPopup = confirm, m_retryPopup = Lost(), m_questionDescription = words, m_answers = answers, Hearts = hearts,
            Verdict = new Verdict { Aside = new(412, -264), WordAt = new(86, 92) },          // above the arrow, clear of Grumo's feet
        };
        events.Subscribe<QuestionStart>(_ => gate.Do(Gesture.Idle));
        events.Subscribe<RevealAnswer>(_ => Reveal());
    }

    public static void Build(Scene scene) => scene.Add(new GameScene().All());

    /// <summary>
    /// ui.ReadAloud is bound right here, so this can't run before the constructor has set ui.
    /// </summary>
    SceneObject[] All() =>
    [
        gate, tower,
        new Prop(Pictures.Question, at: (-408, 78)), new SceneObject("Question", at: (-408, 78)) { words },
        new SceneObject("Answers") { cards },
        new SceneObject("Tokens") { Ways(), paws, token },
        new SceneObject("Play") { ui, new MRC2_BotController(game.Dispatcher, paws), game },         // after the child: it has been counted when it is shown
        new SceneObject("Help", order: 600) { IdleHelp.HowToChoose(Choices(), () => IsOpen && !ui.IsReading, right: NextStep) },
        new Canvas
        {
            TopRow.Pause(() => PauseModal.Show(null)), hearts,
            new SceneObject("Say again", at: (-572, 180)) { new RoundButton(Icon.Sound, Plum, ui.ReadAloud, radius: 40) { Sound = null } },
            confirm, Sure(), ui.Verdict, ui.m_retryPopup,
        },
    ];

    /// <summary>The child thinks, and may move its face.</summary>
    bool IsOpen => ui.IsOpen;

    /// <summary>The answers, and once the child's face lies on one of them, right or wrong, the tick.</summary>
    IEnumerable<SceneObject> Choices()
    {
        // While the tick is showing, the help points to it alone and no longer to the cards; the
        // way back isn't offered.
        foreach (SceneObject it in confirm.Active ? [confirm.Child("Yes")!] : cards) yield return it;
    }

    /// <summary>The right answer, then the tick.</summary>
    SceneObject NextStep()
    {
        // Each question needs a right answer among the three, or First throws.
        SceneObject right = answers.First(answer => answer.IsCorrect).Object;
        return piece.Place?.Object == right ? confirm.Child("Yes")! : right;
    }

    /// <summary>
    /// FairPlayer and the help reach cards through their objects; a tap does the same as dragging
    /// the face here, and like the drag it counts only while the child may choose.
    /// </summary>
    SceneObject Card(MRC2_AnswerHolder answer, int i) => new($"Answer {i + 1}", at: (FirstCard + i * Apart, Cards))
    {
        new Image(Pictures.Card) { Touchable = true }, new DropPlace { room = 3 }, answer,
        new Tap(() =>
        {
            if (IsOpen) face.SendTo(answer);
        }),
    };

    /// <summary>Grumo's, seen when he chooses.</summary>
    static SceneObject Paw(float x) => new Prop(Pictures.Paw, at: (x, Ground - 26), name: "Paw") { Alpha = 0 };

    /// <summary>Rays around the waiting face.</summary>
    SceneObject Ways()
    {
        var ways = new SceneObject("Ways", at: (home.X, home.Y)) { new Image(Pictures.Ways), new Beckon() };
        // The check sits on the outer object, not on the one it switches off. The rays show only
        // while the face waits at home, neither held nor on a card.
        return new("Ways out") { ways, new EachFrame(() => ways.Active = IsOpen && !piece.IsHeld && piece.Place is null) };
    }

    /// <summary>
    /// Runs before ui is set, so the buttons call it through lambdas. Handing over
    /// ui.OnConfirmAnswer directly would bind to null and throw.
    /// </summary>
    SceneObject Confirm()
    {
        // FairPlayer finds this button by its name, so the two must change together.
        var press = new SceneObject("Press")
        {
            new Beckon(), new RoundButton(Icon.Check, Olive, () => ui.OnConfirmAnswer(true), radius: 58) { Key = Key.Enter, Sound = null },
        };
        // Starts hidden. Its Active is also what Choices and Sure go by, and the name Yes is
        // looked up by Choices and NextStep.
        return new("Confirm", active: false)
        {
            new SceneObject("No", at: (home.X, home.Y))
            {
                new PopIn(seconds: 0.3f),
                new SceneObject("Back") { new RoundButton(Icon.Undo, Lake, () => ui.OnConfirmAnswer(false), radius: 44) { Sound = null } },
            },
            new SceneObject("Yes", at: (yes.X, yes.Y)) { new PopIn(seconds: 0.3f), press },
        };
    }

    /// <summary>The first time a voice says what the green button is for.</summary>
    SceneObject Sure()
    {
        var sure = new SceneObject("Sure?") { new SpokenText(Texts.Get("sure")) { Delay = 1.2f } };
        // Active only with the tick and only in question 1, so later questions go without the
        // voice.
        return new("Sure") { sure, new EachFrame(() => sure.Active = confirm.Active && game.Number == 1) };
    }

    EndPanel Lost() => new(
        Texts.Get("almost"), Texts.Get("lost"),
        again: game.OnRestart, leave: () => Scenes.Load(Yard.Name),
        why: new Why(Why.Hearts, Pictures.Cheater(player.Figure)));

    /// <summary>
    /// Gesture first, then stars after 0.4 seconds or a giggle at once, and after 0.9 seconds the
    /// tower, right or wrong.
    /// </summary>
    void Reveal()
    {
        gate.Do(growth.IsRight ? Gesture.Cheer : Gesture.Oops);
        if (growth.IsRight) gate.Later(0.4f, () => stars.Copy(at: gate.Crown));
        else tower.Giggle();
        // The height is read when the delay is over, not now, so the tower measures itself against
        // the child as it is then. For a height of 300 it wants 364: four boxes give 342, so it
        // stops at five with 376.
        gate.Later(0.9f, () => tower.Beat(gate.Height));
    }
}
