namespace Kelmo.Games.DeusDesconhecido2;

/// <summary>Looks after his wall. When something is wrong he slaps his forehead, and from then on a blue hand is on it.</summary>
sealed class Painter : Component
{
    static readonly Figure clean = new()
    {
        Skin = Honey, HairColour = Cocoa, Hair = Hair.Fringe, Beard = Beard.Moustache,
        Wear = Wear.Tunic, ShortSleeves = true, Cloth = Milk, Trim = Lake, Apron = Mix(Lake, Sky, 0.4f), Legs = Denim,
        InRight = Pictures.BlueHand, InLeft = Pictures.Brush,
    }, blue = clean with { OnHead = Pictures.PrintOfHand };

    /// <summary>Up, and it stays there for a while.</summary>
    static readonly Gesture slap = new(1.6f, 12, HandOnForehead) { Mood = Mood.Surprised };

    readonly FigureView before = View(clean), after = View(blue);
    readonly AudioClip slaps = Sounds.Effect("land");

    public static SceneObject Build(Place at, float scale, out Painter painter)
    {
        painter = new Painter();
        return new SceneObject("Painter", at, scale)
        {
            painter, new SceneObject("Before") { painter.before }, new SceneObject("After", active: false) { painter.after },
        };
    }

    /// <summary>Oh no, my painting!</summary>
    public void Slap()
    {
        Shown.Do(slap);
        Object.Later(0.2f, () => slaps.Play());
        Object.Later(slap.Seconds * 0.85f, () => (before.Object.Active, after.Object.Active) = (false, true));
    }

    public void Cheer(bool isWhole) => Shown.Do(isWhole ? Gesture.Cheer : Gesture.Idle);

    FigureView Shown => after.Object.Active ? after : before;

    static Pose HandOnForehead(float t, Pose own) =>
        Pose.Blend(own, own with { Right = new(14, -160), Tilt = -7, Bob = 2 }, MathF.Min(1, MathF.Min(t, 1 - t) * 8));

    static FigureView View(Figure figure) => new(figure) { Also = [slap, Gesture.Cheer] };
}
