using Kelmo.Utils;
using SkiaSharp;

namespace Kelmo.Games.Generics;

/// <summary>
/// Two to five answers as cards, in mixed order, and one verdict for each question. Then the game is told and decides how
/// to go on.
/// <code>
/// var answers = new AnswerCards(at: (0, -130)) { Confirms = true, OnJudged = isRight => Run(GoOn(isRight)) };
/// answers.Ask(question.Answers.Select((it, i) => (it.Text.Now, it.Picture, IsRight: i == 0)));
/// </code>
/// </summary>
public sealed class AnswerCards : SceneObject
{
    const float Gap = 22, WidestCard = 330, ButtonRoom = 150;

    /// <summary>Cards that don't count yet look so; each wakes while it is read, and all when they count.</summary>
    const float Asleep = 0.5f, Waking = 0.25f;

    readonly AudioClip right = Sounds.Effect("right"), wrong = Sounds.Effect("wrong"), chosen = Sounds.Effect("pop");
    readonly SpokenText voice = new() { WaitsToBeAsked = true };      // else it says the last answer again when the next ones are shown
    readonly SceneObject confirm;
    readonly float width, height;
    SceneObject? cards;
    (List<(string, Picture?, bool)> Answers, SceneObject Cards)? ahead;
    Card? choice, wished;
    readonly HashSet<SceneObject> heard = [];
    bool hasChosen;

    /// <param name="width">Room for all cards in a row.</param>
    public AnswerCards(Place at = default, float width = 1100, float height = 230) : base("Answers", at)
    {
        (this.width, this.height) = (width, height);
        confirm = new SceneObject("Confirm", at: (width / 2 - 30, 0), active: false)
        {
            new PopIn(seconds: 0.3f),
            new SceneObject("Press") { new Beckon(), new RoundButton(Icon.Check, Olive, Judge, radius: 58) { Key = Key.Enter, Sound = null } },
        };
        Add(voice);
        Add(confirm);
    }

    /// <summary>The first choice brings a green button, and may change until that is pressed. Else the first tap counts.</summary>
    public bool Confirms { get; init; }

    /// <summary>
    /// Where the first tap counts, all answers are read aloud before: who can't read must hear them first. Off for a game
    /// that reads them itself.
    /// </summary>
    public bool ReadsAll { get; init; } = true;

    /// <summary>A card counts as soon as it has been read, while the others are still to come. Else all of them do together.</summary>
    public bool CountsOnceHeard { get; init; }

    /// <summary>They are seen at once, and read aloud as soon as this is so: when the question has been said.</summary>
    public Func<bool>? ReadsAfter { get; init; }

    /// <summary>Off, the very first card that is chosen stays silent; from then on each says its words.</summary>
    public bool SaysFirst { get; init; } = true;

    /// <summary>LIKE THIS, for children who begin to read; the voice reads as ever.</summary>
    public bool InCapitals { get; init; }

    public required Action<bool> OnJudged { get; init; }

    /// <summary>Where a choice can still change: its words and its card, for a game that shows it elsewhere, too.</summary>
    public Action<string, SceneObject>? OnChosen { get; init; }

    /// <summary>Those of the question that is asked now.</summary>
    public IReadOnlyList<SceneObject> Cards => cards?.Children ?? [];

    /// <summary>
    /// For a helping hand, which shows that each can be chosen: asked anew, it knows the cards of that moment. Once one is chosen, right or
    /// wrong, it shows the button that confirms it.
    /// </summary>
    public IEnumerable<SceneObject> Shown
    {
        get
        {
            foreach (SceneObject it in confirm.Active ? [confirm] : Cards) yield return it;
        }
    }

    /// <summary>For a fair player.</summary>
    public SceneObject? Right => Cards.FirstOrDefault(card => card.Get<Card>().IsRight);

    /// <summary>What leads there now: its card, and once that is chosen the button that confirms it.</summary>
    public SceneObject? NextStep => choice?.IsRight == true ? confirm : Right;

    /// <summary>A tap counts now.</summary>
    public bool IsOpen { get; private set; }

    /// <summary>Shows the answers of the next question.</summary>
    public void Ask(IEnumerable<(string Text, Picture? Picture, bool IsRight)> answers)
    {
        var asked = answers.ToList();
        SceneObject shown = ahead is var (known, painted) && known.SequenceEqual(asked) ? painted : Build(asked);
        ahead = null;
        cards?.Destroy();
        Add(cards = shown);
        choice = wished = null;
        heard.Clear();
        confirm.Active = false;
        IsOpen = Confirms || !ReadsAll;
        if (IsOpen) return;
        foreach (SceneObject card in shown.Children) card.Alpha = Asleep;
        shown.Add(new Reader(this));
    }

    /// <summary>Has the next question's cards painted while this one is still asked: else they would come late.</summary>
    public void PaintAhead(IEnumerable<(string Text, Picture? Picture, bool IsRight)> answers)
    {
        var coming = answers.ToList();
        ahead = (coming, Build(coming));
        Scenes.PaintAhead(ahead.Value.Cards);
    }

    /// <summary>What is chosen now counts; nothing chosen is wrong. For a clock that has run out.</summary>
    public void Judge()
    {
        if (cards is null || cards.Deaf) return;
        cards.Find<Reader>()?.StopRoutines();
        voice.Hush();
        cards.Deaf = true;
        IsOpen = confirm.Active = false;
        bool isRight = choice?.IsRight == true;
        choice?.Show(isRight ? Card.Look.Right : Card.Look.Wrong);
        (isRight ? right : wrong).Play();
        OnJudged(isRight);
    }

    /// <summary>After a mistake: the one that would have been right gets its tick.</summary>
    public void ShowRight() => Right?.Get<Card>().Show(Card.Look.Right);

    SceneObject Build(IEnumerable<(string Text, Picture? Picture, bool IsRight)> answers)
    {
        var all = answers.ToList();                                   // mixed, and the caller's order stays
        all.Shuffle();
        float taken = Confirms ? ButtonRoom : 0;
        float wide = MathF.Min(WidestCard, (width - taken - Gap * (all.Count - 1)) / all.Count);
        float first = -(all.Count - 1) * (wide + Gap) / 2 - taken / 2;
        float letters = SizeOf(all.Max(it => it.Text.Length)), foot = all.Max(it => FootOf(it.Text, wide));
        return new SceneObject("Cards")
        {
            all.Select((it, i) => new SceneObject($"Answer {i + 1}", at: (first + i * (wide + Gap), 0))
            {
                new Card(it.Text, it.Picture, it.IsRight, Choose, wide, height, letters, foot, InCapitals),
            }),
        };
    }

    /// <summary>Of answers without pictures. Numbers fill their cards, and all answers to a question are written equally large.</summary>
    static float SizeOf(int longest) => longest switch { <= 2 => 140, <= 5 => 88, <= 8 => 60, _ => 40 };

    /// <summary>Words below a picture take as much of a card as they need; equal for all, so that the pictures stand in a row.</summary>
    float FootOf(string text, float wide) => MathF.Min(height * 0.32f, new TextBlock(InCapitals ? text.ToUpperInvariant() : text, Card.Words(wide)).Height + 12);

    void Choose(Card card)
    {
        if (!IsOpen && !heard.Contains(card.Object))
        {
            wished = card;
            chosen.Play(0.5f);
            return;
        }
        choice?.Show(Card.Look.Open);
        bool isSaid = SaysFirst || hasChosen;
        (choice, hasChosen) = (card, true);
        if (!Confirms)
        {
            Judge();
            return;
        }
        card.Show(Card.Look.Chosen);
        chosen.Play();
        OnChosen?.Invoke(card.Text, card.Object);
        if (isSaid) voice.Text = card.Text;
        confirm.Active = true;
    }

    /// <summary>Each card hops at its own words. One that is tapped meanwhile is read next.</summary>
    IEnumerator<Wait> ReadAloud()
    {
        if (ReadsAfter is not null) yield return Wait.Until(ReadsAfter);
        for (List<SceneObject> unheard = [.. Cards]; unheard.Count > 0;)
        {
            yield return Wait.Until(() => Time.Scale > 0);            // behind a pause nobody would see which one is meant
            SceneObject card = unheard.Find(it => it == wished?.Object) ?? unheard[0];
            unheard.Remove(card);
            card.FadeTo(1, Waking);
            card.Hop(18, 0.4f);
            voice.Text = card.Get<Card>().Text;
            yield return Wait.Until(() => !voice.IsSpeaking);
            if (CountsOnceHeard) heard.Add(card);
            else card.FadeTo(Asleep, Waking);
        }
        IsOpen = true;
        foreach (SceneObject card in Cards)
        {
            card.FadeTo(1, Waking);
            card.Hop(18, 0.4f);
        }
    }

    /// <summary>Begins when the cards are seen.</summary>
    sealed class Reader(AnswerCards answers) : Component
    {
        protected override void OnFirstFrame() => Run(answers.ReadAloud());
    }

    /// <summary>One card: a picture with a word, or words alone. What it is worth is shown by its rim and by a sign.</summary>
    sealed class Card(string text, Picture? picture, bool isRight, Action<Card> choose, float width, float height, float letters, float foot, bool capitals)
        : ToyButton(() => { }, (pen, down) => Draw(pen, capitals ? text.ToUpperInvariant() : text, picture, width, height, letters, foot, down)), IReadable
    {
        public enum Look { Open, Chosen, Right, Wrong }

        const float Lip = 8;

        readonly SceneObject rim = new("Rim", active: false);
        readonly SceneObject sign = new("Sign", at: (width / 2 - 18, height / 2 - 14), active: false) { new PopIn(seconds: 0.3f) };

        public string Text => text;

        public static TextStyle Words(float width) => new(32, Cocoa, Weight.SemiBold) { Width = width - 34 };

        public bool IsRight => isRight;

        public void Show(Look look)
        {
            rim.Active = look != Look.Open;
            sign.Active = look is Look.Right or Look.Wrong;
            if (look == Look.Open) return;
            rim.Find<Image>()!.Picture = Rims[look == Look.Chosen ? 0 : look == Look.Right ? 1 : 2];
            sign.Find<Image>()!.Picture = look == Look.Right ? Ui.Right : Ui.Wrong;
            if (look == Look.Wrong) Object.ShakePosition(8, 0.4f);
            else Object.PunchScale(new Vector2(0.07f), 0.4f, vibrato: 4);
        }

        Picture[] Rims { get; } =
        [
            .. new[] { Sun, Olive, Pomegranate }
                .Select(colour => Pen.Draw(pen => pen.Stroke(Shape.Box(-width / 2 - 3, -height / 2 - 3, width + 6, height + 6, 30), colour, 11))),
        ];

        public override IEnumerable<Picture> Pictures => [.. base.Pictures, .. Rims];

        protected override void OnCreated()
        {
            OnClick = () => choose(this);
            Sound = null;
            rim.Add(new Image(Rims[0]));
            sign.Add(new Image(Ui.Right));
            Object.Add(rim);
            Object.Add(sign);
        }

        static void Draw(Pen pen, string text, Picture? picture, float width, float height, float letters, float foot, bool down)
        {
            float sunk = down ? Lip * 0.75f : 0;
            pen.At(0, sunk, 1, () =>
            {
                Wood.Box(pen, width, height, 26, Milk, Lip - sunk, gleam: false);
                TextStyle style = Words(width);
                var words = new TextBlock(text, picture is null ? style with { Size = letters, Height = height - 24 } : style with { Height = foot });
                words.Draw(pen.Canvas, 0, picture is null ? 0 : height / 2 - 8 - foot / 2);
                if (picture is null) return;
                SKPath field = Shape.Box(12 - width / 2, 12 - height / 2, width - 24, height - foot - 26, 16);
                pen.Inlay(field, Mix(Sky, Milk, 0.35f), field, 4);
                SKRect room = field.Bounds, drawn = picture.Bounds;
                float scale = MathF.Min((room.Width - 48) / drawn.Width, (room.Height - 10) / drawn.Height);
                pen.At(room.MidX - drawn.MidX * scale, room.MidY - drawn.MidY * scale, scale, () => picture.Draw(pen.Canvas));
            });
        }
    }
}
