using Dravon.Mekto;
using Dravon.Mekto.UI;
using Kelmo.Games.MaiorDoReino2.Events;

namespace Kelmo.Games.MaiorDoReino2;

/// <summary>In the middle the child grows in the gate, up to the star. On the left is the question, below it three answers, on the right Grumo on his boxes.</summary>
static class GameScene
{
    const float Ground = -146, Gate = 104, PostAt = Gate - 232, GrumoAt = 500, Apart = MRC2_AnswerHolder.Width + 18, FirstCard = -442, Cards = -250;

    /// <summary>The child's face waits beside the cards.</summary>
    static readonly Vector2 home = new(424, -262), yes = new(560, -262);

    static readonly Template stars = Bursts.Stars();

    public static void Build(Scene scene)
    {
        var game = new MRC2_GameManager();
        EventDispatcher events = game.Dispatcher;
        MRC2_PlayerInfo player = MRC2_GameManager.s_playerInfo;
        MRC2_UIManager ui = null!;

        var tower = new BoxTower(at: (GrumoAt, Ground));
        var look = new FigureView(player.Figure) { Also = [Gesture.Cheer, Gesture.Oops] };
        float own = -look.Bounds.Top;
        var notches = new Image(Pictures.GoldenNotches) { From = FillFrom.Bottom, Fill = 0 };
        var ruler = new Prop(Pictures.Ruler, at: (PostAt + 22, Ground));
        var child = new SceneObject("Child", at: (Gate, Ground)) { look };
        var growth = new MRC2_GrowthManager(events)
        {
            Grow = height =>
            {
                child.Scale = new Vector2(height / own);
                ruler.Y = Ground + height;
                notches.Fill = height / Pictures.PostHeight;
            },
        };
        child.Add(growth);

        MRC2_DraggableItem face = null!;
        MRC2_AnswerHolder[] answers = [new(events), new(events), new(events)];
        SceneObject[] cards = [.. answers.Select((answer, i) => new SceneObject($"Answer {i + 1}", at: (FirstCard + i * Apart, Cards))
        {
            new Image(Pictures.Card) { Touchable = true }, new Tap(() => { if (ui.IsOpen) face.SendTo(answer); }), new DropPlace { room = 3 }, answer,
        })];

        var piece = new DragPiece { targets = cards, canLeave = true, size = 0.66f, homeSeconds = 0.3f, takenSound = null, runs = () => ui.IsOpen };
        var token = new SceneObject("Token", at: (home.X, home.Y)) { new Image(player.Token) { Touchable = true }, piece, (face = new MRC2_DraggableItem(events, piece, answers)) };
        var ways = new SceneObject("Ways", at: (home.X, home.Y)) { new Image(Pictures.Ways), new Beckon() };
        SceneObject[] paws = [.. Enumerable.Range(0, 2).Select(i => new Prop(Pictures.Paw, at: (GrumoAt - 36 + i * 72, Ground - 26), name: "Paw") { Alpha = 0 })];

        var words = new AskedScene();
        var hearts = TopRow.Hearts(5);
        var sure = new SceneObject("Sure?") { new SpokenText(Texts.Get("sure")) { Delay = 1.2f }, new IdleHelp(() => new PointingHand(yes), first: 3) };
        var confirm = new SceneObject("Confirm", active: false)
        {
            new SceneObject("No", at: (home.X, home.Y)) { new PopIn(seconds: 0.3f), new SceneObject("Back") { new RoundButton(Icon.Undo, Lake, () => ui.OnConfirmAnswer(false), radius: 44) { Sound = null } } },
            new SceneObject("Yes", at: (yes.X, yes.Y)) { new PopIn(seconds: 0.3f), new SceneObject("Press") { new Beckon(), new RoundButton(Icon.Check, Olive, () => ui.OnConfirmAnswer(true), radius: 58) { Key = Key.Enter, Sound = null } } },
        };
        var retry = new EndPanel(Texts.Get("almost"), Texts.Get("lost"), again: game.OnRestart, leave: () => Scenes.Load(Yard.Name), why: new Why(Why.Hearts, Pictures.Cheater(player.Figure)));
        ui = new MRC2_UIManager(game, growth)
        {
            m_confirmPopup = confirm, m_retryPopup = retry, m_questionDescription = words, m_answers = answers, Hearts = hearts,
            Verdict = new Verdict { Aside = new(home.X, home.Y + 14) },
        };
        events.Subscribe<RevealAnswer>(_ =>
        {
            look.Do(growth.IsRight ? Gesture.Cheer : Gesture.Oops);
            if (growth.IsRight) child.Later(0.4f, () => stars.Copy(at: child.WorldPosition + new Vector2(0, child.Scale.Y * own)));
            else tower.Giggle();
            child.Later(0.9f, () => tower.Beat(child.Scale.Y * own));
        });
        events.Subscribe<QuestionStart>(_ => look.Do(Gesture.Idle));

        scene.Add(
            new Prop(Pictures.Gate, at: (Gate, Ground)), new Prop(Pictures.Post, at: (PostAt, Ground)), new SceneObject("Notches", at: (PostAt, Ground)) { notches }, new Prop(Ui.Star, at: (Gate, Ground + 296), scale: 1.4f) { new Beckon(every: 3) },
            ruler, child, tower,
            new Prop(Pictures.Question, at: (-408, 78)), new SceneObject("Question", at: (-408, 78)) { words },
            new SceneObject("Answers") { cards },
            new SceneObject("Tokens") { ways, paws, token, new EachFrame(() => ways.Active = ui.IsOpen && !piece.IsHeld && piece.Place is null) },
            new SceneObject("Play") { ui, new MRC2_BotController(events, paws), game },      // after the child: it has been counted when it is shown
            new SceneObject("Help", order: 600) { IdleHelp.HowToDrag([token], cards, () => ui.IsOpen && !confirm.Active && !ui.IsReading, fits: (_, card) => game.Number == 1 && card.Get<MRC2_AnswerHolder>().IsCorrect) },
            new Canvas
            {
                TopRow.Pause(() => PauseModal.Show(null)), hearts,
                new SceneObject("Say again", at: (-572, 180)) { new RoundButton(Icon.Sound, Plum, ui.ReadAloud, radius: 40) { Sound = null } },
                confirm, sure, ui.Verdict, retry, new EachFrame(() => sure.Active = confirm.Active && game.Number == 1),
            });
    }
}
