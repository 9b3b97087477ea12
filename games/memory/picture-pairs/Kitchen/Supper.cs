namespace Kelmo.Games.MesaPosta;

/// <summary>The people of the week behind their table. What is missing on it is there as a pale shape.</summary>
sealed class Supper : SceneObject
{
    const float Top = -46, Large = 1.25f, Board = -276, Flight = 0.45f;

    /// <summary>Things are a little larger here than on the shelf, and still leave the guests' faces free.</summary>
    const float Near = 1.05f;

    /// <summary>Where the guests stand, and how wide the things are spread.</summary>
    static readonly float[] seats = [-545, -345, -145, 55, 255];

    static readonly Template sparkle = Bursts.Stars();

    readonly Person[] guests;
    readonly SceneObject places = new("Places");
    IReadOnlyList<Picture> things = [];

    /// <param name="mood">What the guests do all the time.</param>
    public Supper(Gesture? mood = null) : base("Supper")
    {
        guests = [.. StoryLook.Now.People.Take(seats.Length).Select((who, i) => Guest(who, seats[i], mood))];
        Add([.. guests, new Prop(Pictures.Table), places]);
    }

    /// <summary>How many things are where they belong.</summary>
    public int Laid => places.Children.Count(place => place.Get<PSP1_PieceInfo>().pieceOrder != 0);

    public int Places => things.Count;

    public bool IsLaid => Laid == Places;

    public bool Misses(int order) => places.Children[order - 1].Get<PSP1_PieceInfo>().pieceOrder == 0;

    public void Expect(IReadOnlyList<Picture> all)
    {
        things = all;
        foreach (SceneObject old in places.Children.ToArray()) old.DestroyNow();
        float step = 860f / all.Count;
        places.Add(all.Select((thing, i) => new SceneObject("Place", at: (Shelf.Middle.X + (i - (all.Count - 1) / 2f) * step, Board + thing.Bounds.Height * Near / 2), scale: Near)
        {
            new PSP1_PieceInfo(), new Image(Pictures.Missing(thing)),
        }));
    }

    /// <summary>Nothing is missing any more.</summary>
    public void Spread(IReadOnlyList<Picture> all)
    {
        Expect(all);
        for (int i = 0; i < all.Count; i++) places.Children[i].Get<Image>().Picture = all[i];
    }

    /// <summary>Two equal things have been found. Who is served already has a second helping.</summary>
    public void Serve(int order, params Vector2[] from)
    {
        SceneObject place = places.Children[order - 1];
        place.Get<PSP1_PieceInfo>().pieceOrder = 1;
        foreach (Vector2 start in from)
        {
            var thing = new Prop(things[order - 1], name: "Served");
            Add(thing);
            thing.WorldPosition = start;
            thing.MoveTo(place.WorldPosition, Flight, Ease.InOutSine).Then(thing.Destroy);
        }
        this.Later(Flight, () =>
        {
            if (!place.Alive()) return;
            place.Get<Image>().Picture = things[order - 1];
            place.PunchScale(new Vector2(0.25f), 0.4f);
            sparkle.Copy(at: place.WorldPosition);
            guests.MinBy(guest => MathF.Abs(guest.X - place.X))!.View.Do(Gesture.Hop);
        });
    }

    /// <summary>Tall or small, all look over the table.</summary>
    static Person Guest(Figure who, float x, Gesture? mood)
    {
        Figure free = who with { InRight = null, InLeft = null, HeldBehind = false, Stance = Pose.Stand };
        float height = -free.Picture().Bounds.Top * Large;
        return new Person(free, at: (x, Top - height - MathF.Max(0, 250 - height) * 0.3f), Large, mood, also: [Gesture.Hop]);
    }
}
