using SkiaSharp;
using Kelmo.Films;

namespace Kelmo.Games.Generics;

/// <summary>Somebody or something in a <see cref="SearchPicture"/>. The words of its line say what it does and how it answers.</summary>
public sealed class Inhabitant : SceneObject
{
    /// <summary>A grown-up of the art kit, in its units.</summary>
    const float GrownUp = 200;

    const float AnswerSeconds = 1.6f, SparkSize = 34, Sparkles = 5;

    static readonly Template sparkle = Bursts.Stars();

    readonly SceneObject look;
    readonly Visual view;
    readonly Gesture own = Gesture.Idle;
    readonly Gesture? gesture;
    readonly Template? thrown;
    readonly AudioClip sound;
    readonly string move;
    bool isBusy;

    internal Inhabitant(SearchLine line) : base(line.Name, line.Foot, line.Size / GrownUp)
    {
        IsSought = line.IsSought;
        var does = new Doings(line.Does);
        var answers = new Answers(line.Answers);
        (gesture, move) = (answers.Gesture, answers.Move);
        sound = Sounds.Effect(answers.Sound ?? (IsSought ? "star" : "pop"));
        if (answers.Thrown is string what) thrown = Bursts.Of(7, 300, 1, Ui.Centred(Wardrobe.Picture(what), SparkSize));
        if (Wardrobe.Knows(line.Name) || Wardrobe.Draws(line.Name) is false)
            switch (Wardrobe.Role(line.Name, 0))
            {
                case Figure person:
                    own = does.Gesture ?? Gesture.Idle;
                    gesture ??= move == "" ? Gesture.Hop : null;
                    var figure = new FigureView(does.Dress(person), own) { FacesLeft = does.IsLeft, Also = does.Way == default ? [] : Strides.All };
                    view = figure;
                    break;
                case Animal animal:
                    view = does.Moves ? does.Train(animal).Moving(does.IsLeft) : new AnimalView(does.Train(animal)) { FacesLeft = does.IsLeft };
                    break;
                default: view = Thing(); break;
            }
        else view = Thing();
        look = new SceneObject("Look") { view };
        look.Angle = does.Angle;
        if (does.Sway != 0) look.Add(new Sway(does.Sway, does.SwaySeconds));
        if (view is FigureView walker && does.Way != default) look.Add(new Strides(walker));
        Add(look);
        if (does.Way != default) Add(new WhenShown(() => this.SlideTo(Position + does.Way, does.WaySeconds, Ease.InOutSine).Again(back: true)));

        Visual Thing()
        {
            Picture = Wardrobe.Picture(line.Name);
            return new Image(Picture) { Flip = does.IsLeft };
        }
    }

    public bool IsSought { get; }

    public bool IsFound { get; private set; }

    /// <summary>What is seen of a thing, for its sign in the bar.</summary>
    public Picture? Picture { get; private set; }

    /// <summary>In the world.</summary>
    public Vector2 Middle => view.Middle;

    internal Area Room => view.Extent;

    /// <summary>It shines from now on, and answers like all others.</summary>
    internal void BeFound()
    {
        IsFound = true;
        sound.Play();
        sparkle.Copy(at: Middle);
        look.PunchScale(new Vector2(0.5f), 0.6f, vibrato: 4);
        SKRect room = view.Bounds;
        look.Add(new SceneObject("Sparkle", at: (room.MidX, -room.MidY)) { Particles.Sparkle(new Vector2(room.Width, room.Height), Sparkles, Bursts.Star) });
    }

    internal void Answer()
    {
        if (isBusy) return;
        isBusy = true;
        this.Later(AnswerSeconds, () => isBusy = false);
        sound.Play(0.7f);
        thrown?.Copy(at: Middle);
        if (view is FigureView person && gesture is not null)
        {
            person.Do(gesture);
            if (gesture.Loop) this.Later(AnswerSeconds, () => person.Do(own));
        }
        Move();
    }

    void Move()
    {
        float angle = look.Angle;
        switch (move)
        {
            case "spins": look.TurnTo(angle + 360, 0.7f, Ease.InOutQuad).Then(() => look.Angle = angle); break;
            case "shakes": look.ShakePosition(9, 0.7f, vibrato: 14); break;
            case "swells": look.PunchScale(new Vector2(0.35f), 0.8f, vibrato: 4); break;
            case "tumbles": look.TurnTo(angle + 80, 0.3f, Ease.InQuad).Then(() => look.TurnTo(angle, 0.7f, Ease.OutBack)); break;
            case "flies": look.SlideTo(new Vector2(0, 130), 0.6f, Ease.OutQuad).Then(() => look.SlideTo(default, 0.6f, Ease.InQuad)); break;
            case "": if (view is not FigureView) look.PunchPosition(new Vector2(0, 26), 0.5f, vibrato: 3); break;
        }
    }
}
