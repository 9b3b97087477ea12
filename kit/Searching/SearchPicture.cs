using Kelmo.Utils;

namespace Kelmo.Games.Generics;

/// <summary>
/// A crowded picture, 1280 by 720, read from a text with a line for each person, animal and thing; what comes later lies in front:
/// <code>
/// # name    x    y   size   what they do               : how they answer a tap
/// Martha   -230  40  180    left holds CookingPot      : bubbles oops throws Raindrop
/// find Loaf -60 -90  220    turned 20
/// </code>
/// The whole picture is one thing to tap, so nobody finds by trying what can be tapped. What is sought is found where a finger comes
/// down; all others answer when it is lifted without having moved the picture.
/// </summary>
public sealed class SearchPicture : SceneObject
{
    public static readonly Vector2 Whole = new(1280, 720);

    /// <summary>So far from its middle a thing can be hit, and so far a finger may slip in a tap.</summary>
    const float Reach = 44, Slip = 14;

    readonly Inhabitant[] all;

    public SearchPicture(IEnumerable<string> lines) : base("Picture")
    {
        all = [.. SearchLine.ReadAll(lines).Select(line => new Inhabitant(line))];
        Sought = [.. all.Where(it => it.IsSought)];
        Add(new TapArea(Whole.X, Whole.Y));
        Add(new Finger(this));
        Add(all);
    }

    /// <summary>In the order of the text.</summary>
    public IReadOnlyList<Inhabitant> Sought { get; }

    /// <summary>Told which of them was found.</summary>
    public Action<int>? OnFound { get; set; }

    /// <summary>Whether anything can be found now.</summary>
    public Func<bool> Runs { get; init; } = () => true;

    /// <summary>Still sought, and in sight.</summary>
    public Inhabitant? Next => Sought.FirstOrDefault(it => !it.IsFound && Camera.Area.Contains(it.Middle));

    /// <summary>For who doesn't know what to do: any of all that are in sight, other ones each time.</summary>
    public IEnumerable<SceneObject> SomeToTry()
    {
        const int Some = 6;
        Inhabitant[] seen = [.. all.Where(it => Camera.Area.Contains(it.Middle))];
        seen.Shuffle();
        foreach (Inhabitant it in seen.Take(Some)) yield return it;
    }

    /// <summary>Only the drawings, without building the picture.</summary>
    internal static IEnumerable<Picture> SoughtIn(IEnumerable<string> lines) =>
        SearchLine.ReadAll(lines).Where(line => line.IsSought).Select(line => Inhabitant.Drawing(line.Name));

    /// <summary>What is sought lies over all others, however much of it is covered.</summary>
    bool Find(Vector2 place)
    {
        Inhabitant? found = Sought.Where(it => !it.IsFound && IsNear(it.Middle, place)).MinBy(it => Vector2.DistanceSquared(it.Middle, place));
        if (found is null || !Runs()) return false;
        found.BeFound();
        OnFound?.Invoke(Array.IndexOf([.. Sought], found));
        return true;
    }

    /// <summary>
    /// Among those under the finger the one whose middle is nearest, seen from its size: a house in the back doesn't hear for the
    /// child before it.
    /// </summary>
    void Answer(Vector2 place)
    {
        all.Where(it => it.Room.Contains(place)).MinBy(it => ((place - it.Room.Middle) / it.Room.Size).LengthSquared())?.Answer();
    }

    static bool IsNear(Vector2 one, Vector2 other) => MathF.Max(MathF.Abs(one.X - other.X), MathF.Abs(one.Y - other.Y)) <= Reach;

    sealed class Finger(SearchPicture picture) : Component, IPressable, IClickable
    {
        bool hasFound;

        /// <summary>A second finger makes the picture larger and finds nothing.</summary>
        void IPressable.OnPress(Pointer pointer) => hasFound = Input.Touches.All(finger => finger == pointer || finger.WentDown) && picture.Find(pointer.Position);

        void IClickable.OnClick(Pointer pointer)
        {
            if (!hasFound && Vector2.Distance(pointer.PressedAt, pointer.ScreenPosition) < Slip) picture.Answer(pointer.Position);
        }
    }
}
