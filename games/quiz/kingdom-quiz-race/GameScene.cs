using Dravon.Mekto;
using Dravon.Mekto.UI;
using Kelmo.Games.MaiorDoReino2.Events;

namespace Kelmo.Games.MaiorDoReino2;

/// <summary>On the left the child at the post and Grumo, on the right three friends of Jesus on a bench, each with an answer.</summary>
static class GameScene
{
    const float Bench = -182, Feet = -150, Middle = 252, Apart = MRC2_AnswerHolder.Width + 14, Cards = -96, Token = -292;

    static readonly Vector2 yes = new(510, -286);

    /// <summary>Nobody reads an oar or a net.</summary>
    static readonly Figure[] friends = [.. new[] { Cast.Andrew, Cast.James, Cast.John }.Select(friend => friend with { InRight = null, Size = 1 })];

    static readonly Template stars = Bursts.Stars();

    public static void Build(Scene scene)
    {
        var game = new MRC2_GameManager();
        EventDispatcher events = game.Dispatcher;
        MRC2_PlayerInfo player = MRC2_GameManager.s_playerInfo;
        MRC2_UIManager ui = null!;

        var tower = new BoxTower(at: (Yard.Grumo, Yard.Ground));
        var look = new FigureView(player.Figure) { Also = [Gesture.Cheer, Gesture.Oops] };
        float own = -look.Bounds.Top;
        var notches = new Image(Pictures.GoldenNotches) { From = FillFrom.Bottom, Fill = 0 };
        var ruler = new Prop(Pictures.Ruler, at: (Yard.Post + 24, Yard.Ground));
        var child = new SceneObject("Child", at: (Yard.Child, Yard.Ground)) { look };
        var growth = new MRC2_GrowthManager(events)
        {
            Grow = height =>
            {
                child.Scale = new Vector2(height / own);
                ruler.Y = Yard.Ground + height;
                notches.Fill = height / Pictures.PostHeight;
            },
        };
        child.Add(growth);

        Person[] holders = [.. friends.Select((friend, i) => new Person(friend, at: (Middle + (i - 1) * Apart, Feet), scale: 1.5f, also: [Gesture.Cheer], facesLeft: true))];
        MRC2_AnswerHolder[] answers = [.. holders.Select(holder => new MRC2_AnswerHolder(events, holder.View))];
        SceneObject[] cards = [.. answers.Select((answer, i) => new SceneObject($"Answer {i + 1}", at: (Middle + (i - 1) * Apart, Cards))
        {
            new Image(Pictures.Cards[i]) { Touchable = true }, new Tap(() => { if (ui.IsOpen) answer.Say(); }), new DropPlace { room = 3 }, answer,
        })];

        var piece = new DragPiece { targets = cards, canLeave = true, size = 0.66f, homeSeconds = 0.3f, takenSound = null, runs = () => ui.IsOpen };
        var token = new SceneObject("Token", at: (Middle, Token)) { new Image(player.Token) { Touchable = true }, piece, new MRC2_DraggableItem(events, piece, answers) };
        var ways = new SceneObject("Ways", at: (Middle, Token)) { new Image(Pictures.Ways), new Beckon() };
        SceneObject[] paws = [.. Enumerable.Range(0, 2).Select(i => new Prop(Pictures.Paw, at: (Yard.Grumo - 36 + i * 72, -306), name: "Paw"))];

        var words = new AskedWords(new TextStyle(38, Cocoa, Weight.SemiBold) { Width = 560, Height = 112 }, size: 104);
        var hearts = TopRow.Hearts(5);
        var progress = new Trail(game.m_quiz.Count, player.Token, at: Place.BottomLeft(74, 22));
        var sure = new SceneObject("Sure?") { new SpokenText(Texts.Get("sure")) { Delay = 1.2f }, new IdleHelp(() => new PointingHand(yes), first: 3) };
        var confirm = new SceneObject("Confirm", active: false)
        {
            new SceneObject("No", at: (380, -296)) { new PopIn(seconds: 0.3f), new SceneObject("Back") { new RoundButton(Icon.Undo, Lake, () => ui.OnConfirmAnswer(false), radius: 44) { Sound = null } } },
            new SceneObject("Yes", at: (yes.X, yes.Y)) { new PopIn(seconds: 0.3f), new SceneObject("Press") { new Beckon(), new RoundButton(Icon.Check, Olive, () => ui.OnConfirmAnswer(true), radius: 58) { Key = Key.Enter, Sound = null } } },
        };
        var retry = new EndPanel(Texts.Get("almost"), Texts.Get("lost"), again: game.OnRestart, leave: () => Scenes.Load(Yard.Name), why: new Why(Why.Hearts, Pictures.Cheater(player.Figure)));
        ui = new MRC2_UIManager(game, growth)
        {
            m_confirmPopup = confirm, m_retryPopup = retry, m_questionDescription = words, m_answers = answers, Hearts = hearts, Progress = progress,
            Verdict = new Verdict { Aside = new(Middle - Apart / 2 - 40, -254) },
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
            new SceneObject("Notches", at: (Yard.Post, Yard.Ground)) { notches }, ruler, child, tower,
            new Prop(Pictures.Bench, at: (Middle, Bench)),
            new SceneObject("Friends") { holders },
            new Prop(Pictures.Cloth, at: (Middle + 6, 242)), new SceneObject("Question", at: (Middle + 20, 236)) { words },
            new SceneObject("Answers") { cards },
            new SceneObject("Tokens") { ways, paws, token, new EachFrame(() => ways.Active = ui.IsOpen && !piece.IsHeld && piece.Place is null) },
            new SceneObject("Play") { ui, new MRC2_BotController(events, paws), game },      // after the child: it has been counted when it is shown
            Yard.Swing(),
            new SceneObject("Help", order: 600) { IdleHelp.HowToDrag([token], cards, () => ui.IsOpen && !confirm.Active && !ui.IsReading, fits: (_, _) => false) },
            new Canvas
            {
                TopRow.Pause(() => PauseModal.Show(null)), hearts, progress,
                new SceneObject("Say again", at: (Middle - 332, 238)) { new RoundButton(Icon.Sound, Plum, ui.ReadAloud, radius: 40) { Sound = null } },
                confirm, sure, ui.Verdict, retry, new EachFrame(() => sure.Active = confirm.Active && game.Number == 1),
            });
    }
}
