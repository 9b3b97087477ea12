/*
 * Turns a sign of the map into a thing beside the way, or into null, so that the caller can try
 * another meaning. Obstacle gives its things a collider, the tag "Obstacle" and Startled, and adds
 * their ways of moving. Doves and neighbours have no solid body but an ear from Near, which calls
 * their action when something on the friends' layer touches it.
 */
namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>Who lives along the way. Some are bumped into, the others are glad to see the friends.</summary>
static class Inhabitants
{
    /// <summary>A bee stings who jumps into it, and nobody who stands or runs.</summary>
    const float OverHeads = 3.2f;

    static readonly AudioClip coo = Sounds.Effect("dove"), cheer = Sounds.Effect("cheer");

    /// <summary>Few, as each of them is painted in many poses before the level opens.</summary>
    static readonly Figure[] neighbours = [Cast.Crowd[2], Cast.Crowd[4], Cast.Crowd[5]];

    /// <returns>Nothing if the sign means something else.</returns>
    public static SceneObject? Make(char sign, Vector2 at, int number) => sign switch
    {
        '&' => Obstacle("Thorns", at, new BoxCollider(new(0.7f, 0.7f), new(0, 0.4f)), new Prop(Pictures.Thorns, scale: Level.Pixel)),
        'g' => Obstacle("Goat", at, new BoxCollider(new(0.9f, 0.8f), new(0, 0.45f)), Alive(Animals.Goat, 0.85f), ToAndFro(2.5f, 0.7f)),
        'h' => Obstacle("Hen", at, new BoxCollider(new(0.5f, 0.5f), new(0, 0.35f)), Alive(Animals.Hen, 0.95f), ToAndFro(1.8f, 0.9f)),
        'b' => Obstacle("Bee", at + new Vector2(0, OverHeads), new CircleCollider(0.35f), new Prop(Pictures.Bee, scale: Level.Pixel),
            new JCP_Oscilate { Horizontal = 1.3f, Vertical = 0.6f, Frequency = 1.5f }, new JCP_FlipSprite()),
        'd' => Dove(at, number),
        'e' => new SceneObject("Butterfly", at + new Vector2(0, 0.6f), order: -1)
        {
            new JCP_Oscilate { Horizontal = 1.6f, Vertical = 0.4f, Frequency = 0.8f, Offset = number },
            Alive(number % 2 == 0 ? Animals.Butterfly : Animals.BlueButterfly, 0.4f),
        },
        'a' => Cheering(at, neighbours[number % neighbours.Length]),
        'A' => Cheering(at, Cast.FourFriends[number % 4]),
        _ => null,
    };

    static Component[] ToAndFro(float far, float frequency)
    {
        // Far counts to each side and the frequency is in radians a second: the goat with 2.5 and
        // 0.7 covers five units and needs 2π / 0.7, about 9 seconds, to go there and back.
        var way = new JCP_Oscilate { Horizontal = far, Frequency = frequency };
        // The player is looked up when the function is called, not while the level is built, so a
        // controller that comes later is found too. Without one the answer is null.
        return [way, new WaitsForHero(way, () => JCP_GameController.Instance?.m_player.Object)];
    }

    static SceneObject Alive(Animal animal, float size) => new("Look", scale: Level.Pixel * size) { new AnimalView(animal) };

    static SceneObject Obstacle(string name, Vector2 at, Collider body, SceneObject look, params Component[] ways)
    {
        // Startled takes Object.Children[0] for the look, so no other child object may be added
        // ahead of it.
        var it = new SceneObject(name, at, tag: "Obstacle", order: Level.BeforeFriends) { body, new Startled(), look };
        foreach (Component way in ways) it.Add(way);
        return it;
    }

    /// <summary>Flies up and away when the friends come.</summary>
    static SceneObject Dove(Vector2 at, int number)
    {
        SceneObject dove = new("Dove", at, order: -1) { Alive(Animals.Dove, 0.5f) };
        // Added only now, as the action needs the finished dove to move and destroy it.
        dove.Add(Near(2.4f, () =>
        {
            coo.Play(0.5f);
            // Flies 9, 10 or 11 units to the right, so that neighbouring doves part: number 7
            // gives 9 + 1 = 10. It is destroyed only when the flight has ended.
            dove.MoveTo(at + new Vector2(9 + number % 3, 9), 2.4f, Ease.InQuad).Then(dove.Destroy);
        }));
        return dove;
    }

    static SceneObject Cheering(Vector2 at, Figure person)
    {
        // Kept in a variable because the ear's action must reach the same view that is shown.
        var body = new FigureView(person) { Also = [Gesture.Cheer], FacesLeft = true };
        return new SceneObject("Neighbour", at, order: -1)
        {
            new SceneObject("Look", scale: Level.Pixel * 0.76f) { body },
            Near(3, () =>
            {
                body.Do(Gesture.Cheer);
                cheer.Play(0.4f);
            }),
        };
    }

    /// <summary>Notices the friends once.</summary>
    static SceneObject Near(float distance, Action act)
    {
        SceneObject ear = new("Ear", at: (0, 0.8f));
        // Not solid, so the friends walk through it and are only noticed.
        ear.Add(new CircleCollider(distance) { IsSolid = false });
        ear.Add(new JCP_TriggerEventCollider(() =>
        {
            // Switched off before the action runs, so that coming back doesn't set it off again.
            ear.Active = false;
            act();
        })
        { Layers = LayerMask.Of(Level.Friends) });
        return ear;
    }
}
