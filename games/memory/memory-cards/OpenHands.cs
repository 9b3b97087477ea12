namespace Kelmo.Games.ZOzizozOzAziradev1;

/// <summary>
/// Jesus among the cards. What a turned card shows comes to one of his hands, and the other one stays open and waits for the
/// same. If something else comes, both go back to their cards.
/// </summary>
public sealed class OpenHands : SceneObject
{
    const float Tall = 2.45f, Flight = 0.45f, Looks = 0.5f;

    /// <summary>Where his open hands are.</summary>
    static readonly Vector2[] places = [new(-170, -92), new(170, -92)];

    readonly IReadOnlyList<Picture> things;
    readonly List<(SceneObject Thing, SceneObject Card)> held = [];

    /// <param name="things">What the cards show, by their numbers.</param>
    public OpenHands(IReadOnlyList<Picture> things) : base("Hands")
    {
        this.things = things;
        Add(new Person(Cast.Jesus with { Mood = Mood.Happy }, at: (0, -338), scale: Tall, Gesture.Welcome, facesLeft: false));
    }

    /// <summary>Flies over from its card.</summary>
    public void Take(SceneObject card, int number)
    {
        if (held.Count == places.Length) Empty();
        var thing = new Prop(things[number], order: 1, name: "Held");
        Add(thing);
        thing.WorldPosition = card.WorldPosition;
        thing.MoveTo(places[held.Count], Flight, Ease.OutQuad);
        held.Add((thing, card));
    }

    /// <summary>They weren't the same.</summary>
    public void GiveBack()
    {
        var both = held.ToArray();
        held.Clear();
        foreach (var (thing, card) in both) thing.Later(Looks, () => thing.MoveTo(card.WorldPosition, Flight, Ease.InQuad).Then(thing.Destroy));
    }

    public void Empty()
    {
        foreach (var (thing, _) in held) thing.FadeTo(0, 0.3f).Then(thing.Destroy);
        held.Clear();
    }
}
