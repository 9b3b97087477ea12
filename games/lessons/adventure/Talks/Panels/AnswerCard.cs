/*
 * Builds one answer of a question as a card to press, in two forms: a round picture with a plank
 * of words below it, or a large block with words alone. Make hands the card out inactive, with a
 * QuizOptionPanelBehaviour that holds its label, picture, button and verdicts, and whose LayOut
 * chooses the form. The parts share one label, so a new text reaches the button and the reading
 * voice without being passed on.
 */
using SkiaSharp;

namespace Brotevo;

/// <summary>
/// An answer as large as somebody who talks: a round picture, and below it the words and a button that reads them. Where nothing can
/// be drawn, the words stand on the whole card.
/// </summary>
sealed class AnswerCard
{
    /// <summary>
    /// Below counts upwards like the scene's positions; the pen counts downwards, so the drawing
    /// code uses -Below.
    /// </summary>
    const float Radius = 164, Wide = 376, High = 76, Below = -206, Block = 290;

    static readonly TextStyle small = Ui.Reading(Wide - 118, 32) with { Weight = Weight.SemiBold, Height = High - 12 },
        large = Ui.Reading(Wide - 60, 58) with { Weight = Weight.Bold, Height = Block - 110 };

    readonly Label words = new("", small);
    readonly Image picture = new();
    readonly SpokenText voice = new();
    readonly Face face, right = new(Meadow), wrong = new(Rose);
    readonly SceneObject text, aloud;
    readonly QuizOptionPanelBehaviour option;

    AnswerCard(SKColor colour)
    {
        // Must exist before the button is made, which takes the face itself and not the field.
        face = new(colour);
        text = new("Words") { words };
        aloud = new("Read aloud") { voice, new RoundButton(Icon.Sound, Plum, () => voice.Text = words.Text, radius: 32) { Sound = null } };
        // The button's action looks up option only when pressed, so it may refer to the object
        // that is still being built here.
        option = new()
        {
            LayOut = LayOut, m_text = words, m_picture = picture,
            m_answerButton = new("Button") { new AnswerButton(words, face, () => option!.OnClick()) },
            m_correctImage = Verdict(right, Ui.Right), m_wrongImage = Verdict(wrong, Ui.Wrong),
        };
    }

    /// <param name="at">The picture's middle.</param>
    public static SceneObject Make(Place at, SKColor colour)
    {
        var card = new AnswerCard(colour);
        return new("Answer", at, active: false) { card.option, card.All() };
    }

    SceneObject[] All() => [option.m_answerButton, option.m_correctImage, option.m_wrongImage, new("Picture") { picture }, text, aloud];

    /// <summary>Words alone lie in the middle of the card.</summary>
    void LayOut(bool isDrawn)
    {
        // The three faces change together, or a verdict would show another shape than the button
        // it replaces.
        face.IsDrawn = right.IsDrawn = wrong.IsDrawn = isDrawn;
        words.Style = isDrawn ? small : large;
        text.Position = isDrawn ? new Vector2(-34, Below) : new Vector2(0, 22);
        aloud.Position = isDrawn ? new Vector2(Wide / 2 - 46, Below) : new Vector2(0, 54 - Block / 2);
    }

    /// <summary>
    /// The seal sits on the rim at the upper left: 0.72 of 164 is about 118 each way, which is
    /// about 167 from the middle.
    /// </summary>
    static SceneObject Verdict(Face face, Picture seal) =>
        new("Verdict", active: false) { new FaceView(face), new Prop(seal, at: (-Radius * 0.72f, Radius * 0.72f), scale: 1.5f) };

    /// <summary>What the words and the picture lie on.</summary>
    sealed class Face(SKColor colour)
    {
        /// <summary>
        /// In each pair the first is at rest and the second pressed, as Now picks them.
        /// </summary>
        readonly Picture[] drawn = [Round(colour, 9), Round(colour, 3)], written = [Square(colour, 9), Square(colour, 3)];

        public bool IsDrawn { get; set; } = true;

        public IEnumerable<Picture> Pictures => [.. drawn, .. written];

        public Picture Now(bool isDown = false) => (IsDrawn ? drawn : written)[isDown ? 1 : 0];

        /// <summary>Around both, also where the hill inside is cut off.</summary>
        static readonly SKRect room = new(-Wide / 2 - 8, -Radius - 8, Wide / 2 + 8, High / 2 - Below + 24);

        /// <summary>
        /// A thinner lip moves the face down by as much as it loses: at rest 9 gives a shift of 0,
        /// pressed 3 gives 6. Shift and lip add up to 9 both times, so the lower rim stays still
        /// while the face sinks.
        /// </summary>
        static Picture Round(SKColor colour, float lip) => Pen.Draw(pen => pen.At(0, 9 - lip, 1, () =>
        {
            SKPath within = Shape.Oval(0, 0, Radius - 15, Radius - 15);
            pen.Mark(Shape.Oval(0, lip + 6, Radius + 4, Radius + 4), Clear(Plum, 0.25f));
            pen.Fill(Shape.Oval(0, lip, Radius, Radius), Shade(colour), 7);
            pen.Fill(Shape.Oval(0, 0, Radius, Radius), colour, 7);
            pen.Mark(within, Mix(Sky, Milk, 0.66f));
            pen.Inside(within, () => pen.Mark(Shape.Oval(0, Radius * 1.22f, Radius * 1.5f, Radius * 0.72f), Mix(Meadow, Milk, 0.45f)));
            pen.At(0, -Below, 1, () => Wood.Box(pen, Wide, High, High / 2, Mix(colour, Milk, 0.45f), lip));
        }), room);

        static Picture Square(SKColor colour, float lip) =>
            Pen.Draw(pen => pen.At(0, 9 - lip, 1, () => Wood.Box(pen, Wide, Block, 60, Mix(colour, Milk, 0.25f), lip)));
    }

    sealed class FaceView(Face face) : Visual
    {
        public override IEnumerable<Picture> Pictures => face.Pictures;

        public override SKRect Bounds => face.Now().Bounds;

        public override void Draw(Painter painter) => painter.Draw(face.Now(), Object, RestScale);
    }

    sealed class AnswerButton(Label words, Face face, Action onClick) : Button(onClick), IReadable
    {
        public string Text => words.Text;

        public override IEnumerable<Picture> Pictures => face.Pictures;

        public override SKRect Bounds => face.Now().Bounds;

        public override void Draw(Painter painter) => painter.Draw(face.Now(IsDown), Object, RestScale);
    }
}
