/*
 * Builds one inhabitant from its line and lets it answer taps. The constructor chooses a figure,
 * an animal or a plain image as the view and puts it into the child "Look". Answers move only that
 * child, while walking slides the whole object, so both can go on at once. Answer plays the sound,
 * throws something if the line says so, and starts gesture and movement; BeFound marks a find and
 * leaves a lasting sparkle.
 */
using System.Collections.Concurrent;
using Kelmo.Films;
using SkiaSharp;

namespace Kelmo.Games.Generics;

/// <summary>Somebody or something in a <see cref="SearchPicture"/>. The words of its line say what it does and how it answers a tap.</summary>
public sealed class Inhabitant : SceneObject
{
    /// <summary>A grown-up of the art kit, in its units.</summary>
    const float GrownUp = 200;

    /// <summary>
    /// Far is the reach of the clip: 400 to either side and 800 upwards from the foot.
    /// </summary>
    const float Far = 400, AnswerSeconds = 1.6f, SparkSize = 34, Sparkles = 5;

    /// <summary>Each thing once, so that a picture that comes again is painted already.</summary>
    static readonly ConcurrentDictionary<string, Picture> drawn = new();

    static readonly ConcurrentDictionary<string, Template> bursts = new();

    static readonly Template sparkle = Bursts.Stars();

    static readonly Picture ripples = Pen.Draw(pen =>
    {
        pen.Mark(Shape.Oval(0, 2, 66, 11), Clear(Milk, 0.55f));
        pen.Mark(Shape.Oval(0, 4, 52, 7), Mix(Lake, Sky, 0.6f));
    });

    readonly Doings does;
    readonly Answers answers;
    readonly Visual view;
    readonly SceneObject look;
    readonly Template? thrown;
    readonly AudioClip sound;
    /// <summary>
    /// True for AnswerSeconds after a tap; further taps are ignored meanwhile.
    /// </summary>
    bool isBusy;

    /// <summary>
    /// A size of 180 gives the scale 180 / 200 = 0.9, which also shrinks Sunk, but not Way, as that
    /// is added to the position outside.
    /// </summary>
    internal Inhabitant(SearchLine line) : base(line.Name, line.Foot, line.Size / GrownUp)
    {
        (does, answers, IsSought) = (new Doings(line.Does), new Answers(line.Answers), line.IsSought);
        sound = Sounds.Effect(answers.Sound ?? (IsSought ? "star" : "pop"));
        thrown = answers.Thrown is string what ? bursts.GetOrAdd(what, thing => Bursts.Of(7, 300, 1, Ui.Centred(Drawing(thing), SparkSize))) : null;
        // A name that the wardrobe doesn't know becomes a plain image. Gestures reach only
        // figures, and what is held or worn shows only on figures and a Grumo.
        view = (Wardrobe.Knows(Name) ? Wardrobe.Role(Name, 0) : null) switch
        {
            Figure person => new FigureView(does.Dress(person), does.Gesture) { FacesLeft = does.IsLeft, Also = does.Goes ? Strides.All : [] },
            Animal animal => new AnimalView(does.Train(animal)) { FacesLeft = does.IsLeft },
            _ => new Image(Drawing(Name)) { Flip = does.IsLeft },
        };
        // Sunk 20 puts the look 20 lower, and the clip below cuts off what is under the foot. Clip
        // and ripples belong to the outer object, or they would sink, turn and hop along.
        Add(look = new SceneObject("Look", at: (0, -does.Sunk)) { view });
        look.Angle = does.Angle;
        if (does.Sway != 0) look.Add(new Sway(does.Sway, does.SwaySeconds));
        if (does.Sunk > 0) Add(new Clip(Shape.Box(-Far, -2 * Far, 2 * Far, 2 * Far, 0)));
        if (does.IsWet) Add(new Prop(ripples));
        if (!does.Goes) return;
        if (view is FigureView walker) look.Add(new Strides(walker));
        Add(new WhenShown(() => this.SlideTo(Position + does.Way, does.WaySeconds, Ease.InOutSine).Again(back: true)));
    }

    public bool IsSought { get; }

    public bool IsFound { get; private set; }

    /// <summary>As it lies there, for its sign in the bar.</summary>
    public Picture Picture => Drawing(Name);

    /// <summary>In the world.</summary>
    public Vector2 Middle => view.Middle;

    internal Area Room => view.Extent;

    internal static Picture Drawing(string name) => drawn.GetOrAdd(name, Wardrobe.Picture);

    /// <summary>It shines from now on, and answers like all others.</summary>
    internal void BeFound()
    {
        IsFound = true;
        sound.Play();
        sparkle.Copy(at: Middle);
        look.PunchScale(new Vector2(0.5f), 0.6f, vibrato: 4);
        // Bounds count downwards and the scene upwards, hence the minus before MidY.
        SKRect room = view.Bounds;
        look.Add(new SceneObject("Sparkle", at: (room.MidX, -room.MidY)) { Particles.Sparkle(new Vector2(room.Width, room.Height), Sparkles, Bursts.Star) });
    }

    internal void Answer()
    {
        if (isBusy) return;
        isBusy = true;
        // Must outlast the longest movement, "flies" with 0.6 + 0.6 seconds. Otherwise Move would
        // take a place in mid-air for the place of rest.
        this.Later(AnswerSeconds, () => isBusy = false);
        sound.Play(0.7f);
        thrown?.Copy(at: Middle);
        if (view is FigureView person) Gesticulate(person);
        Move();
    }

    void Gesticulate(FigureView person)
    {
        // Without a gesture in its line a figure hops, unless another movement is named: "spins"
        // alone only turns the look, "wave spins" does both.
        if ((answers.Gesture ?? (answers.Move == "" ? Gesture.Hop : null)) is not Gesture gesture) return;
        person.Do(gesture);
        // A looping gesture wouldn't end by itself, so the figure goes back to what its line says,
        // or to Idle.
        if (gesture.Loop) this.Later(AnswerSeconds, () => person.Do(does.Gesture ?? Gesture.Idle));
    }

    void Move()
    {
        float angle = look.Angle;
        Vector2 rest = look.Position;
        switch (answers.Move)
        {
            // From 10 it turns to 370 and is then set to 10 again, so that the angle doesn't grow
            // with each tap.
            case "spins": look.TurnTo(angle + 360, 0.7f, Ease.InOutQuad).Then(() => look.Angle = angle); break;
            case "shakes": look.ShakePosition(9, 0.7f, vibrato: 14); break;
            case "swells": look.PunchScale(new Vector2(0.35f), 0.8f, vibrato: 4); break;
            case "tumbles": look.TurnTo(angle + 80, 0.3f, Ease.InQuad).Then(() => look.TurnTo(angle, 0.7f, Ease.OutBack)); break;
            case "flies": look.SlideTo(rest + new Vector2(0, 130), 0.6f, Ease.OutQuad).Then(() => look.SlideTo(rest, 0.6f, Ease.InQuad)); break;
            // Figures are left out here, since Gesticulate has already made them hop or do their
            // own gesture.
            case "" when view is not FigureView: look.PunchPosition(new Vector2(0, 26), 0.5f, vibrato: 3); break;
        }
    }
}
